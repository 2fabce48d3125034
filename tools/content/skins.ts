/** Cuts figures into the pieces of a puppet. */
import { silhouette } from '#content/art/board/art';
import type { Figure, Part } from '#content/art/board/figures';
import type { Joint, Piece, Skin } from '#engine/puppet/format';
import { type Bitmap, difference, extentOf, rasterise, trimmed } from './bitmaps.ts';
import { hashOf, remembered } from './cache.ts';
import { facesKey } from './faces.ts';
import { placeTogether } from './pages.ts';
import { versionOf } from './sources.ts';

const version = versionOf('skins.ts') + facesKey;

export interface SkinOrder {
  figure: Figure;
  /** Pixels for one unit of the figure. */
  density: number;
  /** The faces that some clip asks for. */
  moods: string[];
}

/** All rims lie beneath all paint, so that a figure has one outline however it moves. */
const paintOrder = 1000;

/** Strokes and blurs reach this far beyond a drawing's extent. */
const margin = 14;

const rounded = (value: number) => +value.toFixed(2);

/** The joints of a figure, parents before children. Parts that share a name share the joint of the first. */
function jointsOf({ parts }: Figure): Joint[] {
  const joints: Joint[] = [{ name: 'all', parent: -1, pivot: [0, 0] }];
  const indexOf = (name: string | undefined): number => {
    const known = joints.findIndex((joint) => joint.name === name);
    const part = parts.find((other) => other.name === name);
    if (known >= 0 || !part) return Math.max(0, known);
    const { pivot: [x, y], turn, shift, usual, readable, hidden } = part;
    const parent = part.grounded ? -1 : part.parent === name ? 0 : indexOf(part.parent);
    return joints.push({
      name: part.name,
      parent,
      pivot: [rounded(x), rounded(y)],
      turn,
      shift,
      usual,
      readable,
      hidden,
    }) - 1;
  };
  for (const { name } of parts) indexOf(name);
  return joints;
}

interface Cut {
  bitmap: Bitmap;
  x: number;
  y: number;
}

/**
 * Cuts a drawing out. With `beneath`, it cuts only what differs from that one, or nothing if that would not cover it.
 */
function cut(svg: string, density: number, beneath?: string): Cut | undefined {
  const extent = extentOf(svg);
  if (!extent) return undefined;
  const wholePixels = (units: number) => Math.ceil((units + 2 * margin) * density) / density;
  const box = {
    x: Math.floor(extent.x - margin),
    y: Math.floor(extent.y - margin),
    width: wholePixels(extent.width),
    height: wholePixels(extent.height),
  };
  const whole = rasterise(svg, box, density);
  const shown = beneath ? difference(rasterise(beneath, box, density), whole) : whole;
  const bitmap = shown && trimmed(shown);
  return bitmap && {
    bitmap,
    x: rounded(box.x + (bitmap.x + bitmap.width / 2) / density),
    y: rounded(box.y + (bitmap.y + bitmap.height / 2) / density),
  };
}

type LoosePiece = Omit<Piece, 'frame'> & Cut;

function piecesOf(part: Part, { density, moods }: SkinOrder): LoosePiece[] {
  const { name: joint, slot = joint, z, below, art } = part;
  const pieces: LoosePiece[] = [];
  const add = (found: Cut | undefined, more: Pick<Piece, 'order' | 'mood' | 'away'>) =>
    found && pieces.push({ slot, joint, below, ...found, ...more });

  const away: string[] = [];
  for (const [mood, { paint }] of Object.entries(part.moods ?? {}).filter(([name]) => moods.includes(name))) {
    const patch = cut(paint, density, art.paint);
    if (!patch) away.push(mood);
    add(patch ?? cut(paint, density), { order: paintOrder + z + 0.01, mood });
  }
  add(cut(art.rim && silhouette(art.rim), density), { order: z });
  add(cut(art.paint, density), { order: paintOrder + z, away: away.length > 0 ? away : undefined });
  return pieces;
}

/** The skins of one call share their pages. */
export function bakeSkins(orders: SkinOrder[]): Promise<Skin[]> {
  return remembered(hashOf(version, JSON.stringify(orders)), async () => {
    const loose = orders.map((order) =>
      order.figure.parts.flatMap((part) => piecesOf(part, order)).sort((one, other) =>
        one.order - other.order
      )
    );
    const places = await placeTogether(loose.flat().map(({ bitmap }) => bitmap));
    let next = 0;
    return orders.map(({ figure, density }, i): Skin => ({
      joints: jointsOf(figure),
      pieces: loose[i].map(({ bitmap: { width, height }, ...piece }) => ({
        ...piece,
        frame: { ...places[next++], width: rounded(width / density), height: rounded(height / density) },
      })),
    }));
  });
}
