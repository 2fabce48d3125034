/** A frame as one list of quads, in batches of as many textures as one draw call can bind. */
import type { Frame } from '../assets/format.ts';
import { WHITE } from '../colour.ts';
import { Matrix, type Rect } from '../geometry.ts';
import { type ScenePainter, WHOLE_VIEW } from '../views/paintTree.ts';
import { type Collage, COLLAGE_STRIDE, type GlyphShape } from '../views/View.ts';
import type { Glyphs } from './Glyphs.ts';
import { Page, type Pages } from './Pages.ts';
import { Stamp } from './Stamp.ts';

/**
 * Where the values of a vertex stand, in 32-bit words. `position`: two floats. `uv`: two shares of 65535.
 * `colour`: four bytes. `look`: the bytes texture unit, grey, corner, and 127 × (1 + sweep). `clip`: left, bottom,
 * right and top in 16 bits each, counted in `CLIP_STEPS`. A quad's corners: top left, top right, then those below.
 */
export const VERTEX = { position: 0, uv: 2, colour: 3, look: 4, clip: 5, size: 7 };
export const QUAD_SIZE = VERTEX.size * 4;
export const CLIP_STEPS = 16;

/** The sweep of a whole picture, as a vertex has it. */
const UNSWEPT = 254;

export interface Batch {
  /** Index of its first quad. */
  first: number;
  pages: Page[];
}

const place = new Matrix(), part = new Stamp(new Page());

export class Quads implements ScenePainter {
  matrix = new Matrix();
  alpha = 1;
  tint = WHITE;
  gray = false;
  clip = WHOLE_VIEW;

  count = 0;
  batches: Batch[] = [];
  floats = new Float32Array(2048 * QUAD_SIZE);
  words = new Int32Array(this.floats.buffer);
  private readonly stamps = new WeakMap<Frame, Stamp>();
  private readonly stampLists = new WeakMap<readonly Frame[], Stamp[]>();
  private batchNumber = 0;
  /** `packedClip` as a vertex has it. */
  private readonly clipWords = new Int32Array(2);
  private packedClip: Rect | undefined = undefined;

  constructor(
    private readonly pages: Pages,
    private readonly glyphs: Glyphs,
    private readonly units: number,
  ) {}

  clear(): void {
    this.count = 0;
    this.batches = [];
    this.beginBatch();
  }

  has(frame: Frame): boolean {
    return this.isReady(this.stampOf(frame), frame);
  }

  picture(frame: Frame, place: Matrix, u0 = 0, v0 = 0, u1 = 1, v1 = 1, sweep = 1): void {
    const stamp = this.stampOf(frame);
    if (!this.isReady(stamp, frame)) return;
    this.add(part.takePart(stamp, u0, v0, u1, v1), place, this.alpha * 255 | 0, 127 + 127 * sweep | 0);
  }

  collage({ frames, values }: Collage, outer: Matrix): void {
    const stamps = this.stampLists.get(frames) ?? this.listStamps(frames), alpha = this.alpha * 255;
    for (let at = 0; at < values.length; at += COLLAGE_STRIDE) {
      const index = values[at] | 0, stamp = stamps[index];
      if (!this.isReady(stamp, frames[index])) continue;
      place.compose(
        outer,
        values[at + 1],
        values[at + 2],
        values[at + 3],
        values[at + 4],
        values[at + 5],
        values[at + 6],
      );
      this.add(stamp, place, alpha * values[at + 7] | 0, UNSWEPT);
    }
  }

  glyph(character: string, shape: GlyphShape, x: number, y: number): void {
    const { stamp, left, top, width, height } = this.glyphs.cell(character, shape), { size } = shape;
    place.compose(this.matrix, width * size, 0, 0, -height * size, x + left * size, y - top * size);
    this.add(stamp, place, this.alpha * 255 | 0, UNSWEPT);
  }

  private stampOf(frame: Frame): Stamp {
    let stamp = this.stamps.get(frame);
    if (!stamp) this.stamps.set(frame, stamp = new Stamp(this.pages.get(frame.page)));
    return stamp;
  }

  private listStamps(frames: readonly Frame[]): Stamp[] {
    const stamps = frames.map((frame) => this.stampOf(frame));
    this.stampLists.set(frames, stamps);
    return stamps;
  }

  /** Whether its pixels are there; asking fetches and keeps them. */
  private isReady(stamp: Stamp, frame: Frame): boolean {
    return (stamp.page.batch === this.batchNumber && stamp.isCut) || this.ready(stamp, frame);
  }

  private ready(stamp: Stamp, frame: Frame): boolean {
    const { source } = this.pages.use(stamp.page);
    if (source && !stamp.isCut) stamp.cut(...frame.rect, source.pixelWidth, source.pixelHeight);
    return source !== undefined;
  }

  private beginBatch(): void {
    this.batchNumber++;
    this.batches.push({ first: this.count, pages: [] });
  }

  private bind(page: Page): void {
    if (this.batches[this.batches.length - 1].pages.length === this.units) this.beginBatch();
    page.batch = this.batchNumber;
    page.unit = this.batches[this.batches.length - 1].pages.push(page) - 1;
  }

  private packClip(): void {
    const { x, y, width, height } = this.packedClip = this.clip;
    this.clipWords[0] = x * CLIP_STEPS | y * CLIP_STEPS << 16;
    this.clipWords[1] = (x + width) * CLIP_STEPS | (y + height) * CLIP_STEPS << 16;
  }

  /** `alpha` and `sweep` are bytes. This runs for every quad of every frame, so its four corners are spelled out. */
  private add(
    { page, u0, v0, u1, v1 }: Stamp,
    { a, b, c, d, tx, ty }: Matrix,
    alpha: number,
    sweep: number,
  ): void {
    if (page.batch !== this.batchNumber) this.bind(page);
    if (this.clip !== this.packedClip) this.packClip();
    if ((this.count + 1) * QUAD_SIZE > this.floats.length) this.grow();
    const { floats, words, tint } = this, clipLow = this.clipWords[0], clipHigh = this.clipWords[1];
    const colour = alpha << 24 | (tint & 0xff) << 16 | tint & 0xff00 | tint >> 16;
    const look = page.unit | (this.gray ? 0x100 : 0) | sweep << 24;
    const at = this.count++ * QUAD_SIZE, top = v0 << 16, bottom = v1 << 16;
    floats[at] = tx;
    floats[at + 1] = ty;
    words[at + 2] = u0 | top;
    floats[at + 7] = tx + a;
    floats[at + 8] = ty + b;
    words[at + 9] = u1 | top;
    floats[at + 14] = tx + c;
    floats[at + 15] = ty + d;
    words[at + 16] = u0 | bottom;
    floats[at + 21] = tx + a + c;
    floats[at + 22] = ty + b + d;
    words[at + 23] = u1 | bottom;
    words[at + 3] =
      words[at + 10] =
      words[at + 17] =
      words[at + 24] =
        colour;
    words[at + 4] = look;
    words[at + 11] = look | 1 << 16;
    words[at + 18] = look | 2 << 16;
    words[at + 25] = look | 3 << 16;
    words[at + 5] =
      words[at + 12] =
      words[at + 19] =
      words[at + 26] =
        clipLow;
    words[at + 6] =
      words[at + 13] =
      words[at + 20] =
      words[at + 27] =
        clipHigh;
  }

  private grow(): void {
    const larger = new Int32Array(this.words.length * 2);
    larger.set(this.words);
    this.words = larger;
    this.floats = new Float32Array(larger.buffer);
  }
}
