/** Pictures as a 2D canvas can draw them: tinted, grey and smaller ones are computed once, and kept. */
import type { TextureSource } from 'pixi.js';
import { WHITE } from '../colour.ts';
import { clamp } from '../geometry.ts';
import { LOOK } from './Quads.ts';
import type { Shape } from './Shape.ts';

/** What is cut out of a picture. */
export interface Piece {
  image: CanvasImageSource;
  x: number;
  y: number;
  width: number;
  height: number;
}

interface KeptPiece extends Piece {
  source: TextureSource;
  /** The memory that its own canvas takes, in pixels. */
  cost: number;
  /** The frame that last showed it. */
  lastUse: number;
}

/** What a canvas takes beside its pixels, in pixels. */
const CANVAS_COST = 6000;
/** When more than this is kept, what has not been shown for some frames goes. */
const MOST_PIXELS = 30_000_000;
const PATIENCE = 300;

/** Pictures that are shown smaller than this are halved before, or they would shimmer. */
const LEAST_SCALE = 0.4;
const MOST_HALVINGS = 5;

/** Changes pixels of four bytes as the shader does: tints them, takes their colours, and drops a flat's faint ones. */
function dye(pixels: Uint8ClampedArray, { tint, effects }: Shape): void {
  const shares = [tint & 0xff, tint >> 8 & 0xff, tint >> 16].map((byte) => byte / 0xff);
  for (let at = 0; at < pixels.length; at += 4) {
    const red = pixels[at] * shares[0];
    const green = pixels[at + 1] * shares[1];
    const blue = pixels[at + 2] * shares[2];
    const grey = effects & LOOK.grey ? 0.3 * red + 0.59 * green + 0.11 * blue : undefined;
    pixels[at] = grey ?? red;
    pixels[at + 1] = grey ?? green;
    pixels[at + 2] = grey ?? blue;
    if (effects & LOOK.flat && pixels[at + 3] < 0x80) pixels[at + 3] = 0;
  }
}

/** Copies a piece to a canvas of its own. */
function copy(
  { image, x, y, width, height }: Piece,
  scale = 1,
): { piece: Piece; pen: CanvasRenderingContext2D } {
  const canvas = document.createElement('canvas');
  const size = { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
  const pen = Object.assign(canvas, size).getContext('2d', { willReadFrequently: true })!;
  pen.drawImage(image, x, y, width, height, 0, 0, size.width, size.height);
  return { piece: { image: canvas, x: 0, y: 0, ...size }, pen };
}

export class Pieces {
  private readonly kept = new Map<string, KeptPiece>();
  private pixels = 0;
  private frame = 0;

  /** Makes room before a frame is drawn. */
  beginFrame(): void {
    this.frame++;
    const isFull = this.pixels >= MOST_PIXELS;
    for (const [key, { source, cost, lastUse }] of this.kept) {
      if (!source.destroyed && !(isFull && this.frame - lastUse >= PATIENCE)) continue;
      this.kept.delete(key);
      this.pixels -= cost;
    }
  }

  /** What a shape is drawn with: a piece of a picture, or a colour. */
  get(shape: Shape): Piece | string {
    const { source, from, to, tint, effects, isPlain } = shape;
    if (isPlain && source.pixelWidth === 1) {
      const pixel = Uint8ClampedArray.of(0xff, 0xff, 0xff, 0xff);
      dye(pixel, shape);
      return `rgb(${pixel.subarray(0, 3).join()})`;
    }
    const halvings = halvingsOf(shape);
    const key = `${source.uid} ${from} ${to} ${tint} ${effects} ${halvings}`;
    let piece = this.kept.get(key);
    if (!piece) {
      const made = make(shape, halvings);
      const cost = made.image === source.resource ? 0 : made.width * made.height + CANVAS_COST;
      this.kept.set(key, piece = { ...made, source, cost, lastUse: 0 });
      this.pixels += cost;
    }
    piece.lastUse = this.frame;
    return piece;
  }
}

function make(shape: Shape, halvings: number): Piece {
  let piece = cut(shape);
  while (halvings-- > 0) ({ piece } = copy(piece, 0.5));
  if (shape.tint === WHITE && !shape.effects) return piece;
  const { piece: dyed, pen } = copy(piece);
  const pixels = pen.getImageData(0, 0, dyed.width, dyed.height);
  dye(pixels.data, shape);
  pen.putImageData(pixels, 0, 0);
  return dyed;
}

/** The piece of the source that lies between a shape's corners. */
function cut({ source: { pixelWidth, pixelHeight, resource }, from, to }: Shape): Piece {
  const across = (corner: number) => Math.round((corner & 0xffff) / 0xffff * pixelWidth);
  const down = (corner: number) => Math.round((corner >>> 16) / 0xffff * pixelHeight);
  const x = across(from);
  const y = down(from);
  return { image: resource, x, y, width: Math.max(1, across(to) - x), height: Math.max(1, down(to) - y) };
}

function halvingsOf({ source, from, to, a, b, c, d }: Shape): number {
  const width = ((to & 0xffff) - (from & 0xffff)) / 0xffff * source.pixelWidth;
  const height = ((to >>> 16) - (from >>> 16)) / 0xffff * source.pixelHeight;
  const scale = Math.min(Math.hypot(a, b) / width, Math.hypot(c, d) / height);
  return clamp(Math.ceil(Math.log2(LEAST_SCALE / scale)) || 0, 0, MOST_HALVINGS);
}
