/** Figures and clips become the documents that the engine plays. */
import type { PuppetDrawing } from '#content/recipes';
import type { Clip, PuppetData, Skin } from '#engine/puppet/format';
import { usualDensity } from './bitmaps.ts';
import { bakeSkins, type SkinOrder } from './skins.ts';

function ordersOf({ skins, clips, scale, density = usualDensity }: PuppetDrawing): SkinOrder[] {
  const moods = new Set(
    Object.values(clips).flatMap((clip) => clip.moods?.flatMap(({ name }) => name ?? []) ?? []),
  );
  // The moods are sorted because bakeSkins hashes the orders as JSON, so another order of the same
  // names would miss its cache.
  return Object.values(skins).map((figure) => ({
    figure,
    density: density * scale,
    moods: [...moods].sort(),
  }));
}

function boundsOf({ joints, pieces }: Skin, scale: number): PuppetData['bounds'] {
  const shown = pieces.filter((piece) => !joints.find(({ name }) => name === piece.joint)?.hidden);
  // Without pieces, Math.min would give Infinity, which JSON writes as null.
  if (shown.length === 0) return [0, 0, 0, 0];
  const across = shown.flatMap(({ x, frame }) => [x - frame.width / 2, x + frame.width / 2]);
  // Pieces are placed by their centres with y growing downwards, while bounds grow upwards: y 10
  // and height 4 span -12 to -8.
  const up = shown.flatMap(({ y, frame }) => [-y - frame.height / 2, -y + frame.height / 2]);
  const inView = (units: number) => Math.round(units * scale);
  return [
    inView(Math.min(...across)),
    inView(Math.min(...up)),
    inView(Math.max(...across)),
    inView(Math.max(...up)),
  ];
}

/** Clips are written for whole families; tracks for joints that none of these skins has would only be carried along. */
function fitted(clip: Clip, skins: Skin[]): Clip {
  const moves = (name: string) => skins.some(({ joints }) => joints.some((joint) => joint.name === name));
  return { ...clip, tracks: Object.fromEntries(Object.entries(clip.tracks).filter(([name]) => moves(name))) };
}

/**
 * The skins must come in the order of the drawing's skin keys, since they are paired by index. The
 * first alone sets the bounds.
 */
function documentOf(drawing: PuppetDrawing, skins: Skin[]): string {
  const data: PuppetData = {
    scale: drawing.scale,
    bounds: boundsOf(skins[0], drawing.scale),
    skins: Object.fromEntries(Object.keys(drawing.skins).map((name, i) => [name, skins[i]])),
    clips: Object.fromEntries(
      Object.entries(drawing.clips).map(([name, clip]) => [name, fitted(clip, skins)]),
    ),
  };
  return JSON.stringify(data, (_, value) => typeof value === 'number' ? +value.toFixed(3) : value);
}

export async function bakePuppet(drawing: PuppetDrawing): Promise<string> {
  const skins: Skin[] = [];
  // One call for each figure gives each its own pages and cache entry, whereas bakeTroupe lets all
  // drawings share pages.
  for (const order of ordersOf(drawing)) skins.push(...await bakeSkins([order]));
  return documentOf(drawing, skins);
}

export async function bakeTroupe(drawings: PuppetDrawing[]): Promise<string[]> {
  const skins = await bakeSkins(drawings.flatMap(ordersOf));
  // Each splice takes a drawing's skins off the front, so the order must match that of the orders:
  // after a drawing with 2 skins, the next starts at former index 2.
  return drawings.map((drawing) => documentOf(drawing, skins.splice(0, Object.keys(drawing.skins).length)));
}
