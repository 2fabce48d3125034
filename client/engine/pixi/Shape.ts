/** A frame's quads as a 2D canvas draws them: in its pixels, with y down. */
import type { TextureSource } from 'pixi.js';
import { type Rect, VIEW } from '../geometry.ts';
import { type Mark, mixed } from './Changes.ts';
import { type Batch, LOOK, QUAD_SIZE, type Quads, VERTEX } from './Quads.ts';

/** Places are compared in eighths of a pixel, since figures at rest breathe by less than anybody sees. */
const stepsOf = (length: number) => Math.round(8 * length);

export class Shape implements Mark {
  // The map from the unit square to the canvas.
  a = 0;
  b = 0;
  c = 0;
  d = 0;
  x = 0;
  y = 0;
  // The pixels that the shape may touch.
  left = 0;
  top = 0;
  right = 0;
  bottom = 0;
  clip: Rect = { x: 0, y: 0, width: 0, height: 0 };
  source!: TextureSource;
  /** A character or a plain area, and no picture from a file. */
  isPlain = false;
  /** The corners of its piece of the source, as vertices have them. */
  from = 0;
  to = 0;
  /** With red in the lowest byte. */
  tint = 0;
  alpha = 0;
  effects = 0;
  sweep = 0;
  flat = 0;
  /** Stands for all of the above. */
  number = 0;

  touches({ x, y, width, height }: Rect): boolean {
    return this.left < x + width && this.right > x && this.top < y + height && this.bottom > y;
  }

  /** Takes over the quad that begins at the word `at`. Tells whether it can be seen. */
  read({ floats, words }: Quads, at: number, { pages, flat }: Batch, clip: Rect, scale: Scale): boolean {
    const colour = words[at + VERTEX.colour];
    const look = words[at + VERTEX.look];
    const page = pages[look & LOOK.unit];
    if (!page?.source) return false;
    this.source = page.source;
    this.isPlain = !page.file;
    this.clip = clip;
    this.from = words[at + VERTEX.uv];
    this.to = words[at + 3 * VERTEX.size + VERTEX.uv];
    this.tint = colour & 0xffffff;
    this.alpha = (colour >>> 24) / 0xff;
    this.effects = look & (LOOK.grey | LOOK.flat);
    this.sweep = (look >>> 24) / 127 - 1;
    this.flat = flat;

    const right = at + VERTEX.size;
    const below = right + VERTEX.size;
    const x = this.x = floats[at] * scale.x;
    const y = this.y = (VIEW.height - floats[at + 1]) * scale.y;
    const a = this.a = (floats[right] - floats[at]) * scale.x;
    const b = this.b = (floats[at + 1] - floats[right + 1]) * scale.y;
    const c = this.c = (floats[below] - floats[at]) * scale.x;
    const d = this.d = (floats[at + 1] - floats[below + 1]) * scale.y;
    this.left = Math.max(clip.x, Math.floor(x + Math.min(0, a) + Math.min(0, c)) - 1);
    this.top = Math.max(clip.y, Math.floor(y + Math.min(0, b) + Math.min(0, d)) - 1);
    this.right = Math.min(clip.x + clip.width, Math.ceil(x + Math.max(0, a) + Math.max(0, c)) + 1);
    this.bottom = Math.min(clip.y + clip.height, Math.ceil(y + Math.max(0, b) + Math.max(0, d)) + 1);

    let number = mixed(look & ~LOOK.unit, this.source.uid);
    number = mixed(mixed(mixed(number, colour), this.from), this.to);
    number = mixed(mixed(number, clip.x << 16 | clip.y), clip.width << 16 | clip.height);
    // The pixels that an upright shape covers change at once, however small the step.
    number = mixed(mixed(number, pixelAt(x) << 16 | pixelAt(x + a)), pixelAt(y) << 16 | pixelAt(y + d));
    number = mixed(mixed(mixed(number, stepsOf(x)), stepsOf(a)), stepsOf(c));
    this.number = mixed(mixed(mixed(number, stepsOf(y)), stepsOf(b)), stepsOf(d));
    return this.alpha > 0 && this.left < this.right && this.top < this.bottom;
  }
}

/** The pixels of a view unit, across and down. */
interface Scale {
  x: number;
  y: number;
}

/**
 * The first pixel whose middle lies behind an edge. A picture and its mask may end in the middle of one pixel, and then
 * have to agree in spite of small errors.
 */
export const pixelAt = (edge: number) => Math.ceil(edge - 0.51);

function toPixels({ x, y, width, height }: Rect, scale: Scale): Rect {
  const left = pixelAt(x * scale.x);
  const top = pixelAt((VIEW.height - y - height) * scale.y);
  return {
    x: left,
    y: top,
    width: pixelAt((x + width) * scale.x) - left,
    height: pixelAt((VIEW.height - y) * scale.y) - top,
  };
}

export class ShapeReader {
  /** Used again for each frame, so that it makes no garbage. */
  private readonly kept: Shape[] = [];

  /** What can be seen of the quads, back to front, on a canvas of the given size. */
  read(quads: Quads, { width, height }: { width: number; height: number }): Shape[] {
    const { batches, count } = quads;
    const { kept } = this;
    const scale = { x: width / VIEW.width, y: height / VIEW.height };
    const seen: Shape[] = [];
    batches.forEach((batch, index) => {
      const clip = toPixels(batch.clip, scale);
      const end = batches[index + 1]?.first ?? count;
      for (let quad = batch.first; quad < end; quad++) {
        const shape = kept[quad] ??= new Shape();
        if (shape.read(quads, quad * QUAD_SIZE, batch, clip, scale)) seen.push(shape);
      }
    });
    return seen;
  }
}
