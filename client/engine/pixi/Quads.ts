/** A frame as one list of quads, in batches of as many textures as one draw call can bind. */
import type { Frame } from '../assets/format.ts';
import { WHITE } from '../colour.ts';
import { Matrix, type Rect } from '../geometry.ts';
import { type ScenePainter, WHOLE_VIEW } from '../views/paintTree.ts';
import { type Collage, COLLAGE_STRIDE, frontToBack, type GlyphShape } from '../views/View.ts';
import type { Glyphs } from './Glyphs.ts';
import { Page, type Pages } from './Pages.ts';
import { Stamp } from './Stamp.ts';

/**
 * Where the values of a vertex stand, in 32-bit words. `position`: two floats. `uv`: two shares of 65535.
 * `colour`: four bytes. `look`: the bytes texture unit, effects, corner, and 127 × (1 + sweep). A quad's corners: top
 * left, top right, then those below.
 */
export const VERTEX = { position: 0, uv: 2, colour: 3, look: 4, size: 5 };
export const QUAD_SIZE = VERTEX.size * 4;

/** The sweep of a whole picture, as a vertex has it. */
const UNSWEPT = 254;

/** Bits of the word `look`, as its first vertex has it. */
export const LOOK = { unit: 0xff, grey: 0x100, flat: 0x200 };

/** The quads of one draw call. */
export interface Batch {
  /** The index of the batch's first quad. */
  first: number;
  clip: Rect;
  /** Above 0 for the pieces of a flat collage, front to back: of those with one number, only the first is seen. */
  flat: number;
  /**
   * The pages that the quads are cut from, by texture unit, with gaps. Batches that differ only in their mask share
   * this list.
   */
  pages: (Page | undefined)[];
}

const place = new Matrix();
const part = new Stamp(new Page());

/** Places the quad that begins at the word `at`. */
function setCorners(floats: Float32Array, at: number, { a, b, c, d, tx, ty }: Matrix): void {
  floats[at] = tx;
  floats[at + 1] = ty;
  floats[at + 5] = tx + a;
  floats[at + 6] = ty + b;
  floats[at + 10] = tx + c;
  floats[at + 11] = ty + d;
  floats[at + 15] = tx + a + c;
  floats[at + 16] = ty + b + d;
}

export class Quads implements ScenePainter {
  matrix = new Matrix();
  alpha = 1;
  tint = WHITE;
  gray = false;
  flat = 0;
  clip = WHOLE_VIEW;

  count = 0;
  batches: Batch[] = [];
  floats = new Float32Array(2048 * QUAD_SIZE);
  words = new Int32Array(this.floats.buffer);
  private readonly stamps = new WeakMap<Frame, Stamp>();
  private readonly stampLists = new WeakMap<readonly Frame[], Stamp[]>();
  /** Counts the lists of pages, so that a page can tell whether it is in the newest. */
  private binding = 0;
  private readonly noPages: undefined[];
  private batch: Batch = { first: 0, clip: WHOLE_VIEW, flat: 0, pages: [] };
  private flats = 0;

  constructor(
    private readonly pages: Pages,
    private readonly glyphs: Glyphs,
    units: number,
  ) {
    this.noPages = Array.from({ length: units });
  }

  clear(): void {
    this.count = 0;
    this.batches = [];
    this.flats = 0;
    this.beginBinding();
  }

  has(frame: Frame): boolean {
    return this.isReady(this.stampOf(frame), frame);
  }

  picture(frame: Frame, place: Matrix, u0 = 0, v0 = 0, u1 = 1, v1 = 1, sweep = 1): void {
    const stamp = this.stampOf(frame);
    if (!this.isReady(stamp, frame)) return;
    const at = this.add(part.takePart(stamp, u0, v0, u1, v1), this.alpha * 255 | 0, 127 + 127 * sweep | 0);
    setCorners(this.floats, at, place);
  }

  collage(collage: Collage, place: Matrix, flat = false): void {
    if (!flat || this.alpha === 1) return this.pieces(collage, place);
    this.flat = ++this.flats;
    this.pieces(frontToBack(collage), place);
    this.flat = 0;
  }

  private pieces({ frames, values }: Collage, { a, b, c, d, tx, ty }: Matrix): void {
    const stamps = this.stampLists.get(frames) ?? this.listStamps(frames);
    const alpha = this.alpha * 255;
    for (let from = 0; from < values.length; from += COLLAGE_STRIDE) {
      const index = values[from] | 0;
      const stamp = stamps[index];
      if (!this.isReady(stamp, frames[index])) continue;
      const at = this.add(stamp, alpha * values[from + 7] | 0, UNSWEPT);
      // `place.compose` spelled out: most quads of a battle come this way.
      place.a = a * values[from + 1] + c * values[from + 2];
      place.b = b * values[from + 1] + d * values[from + 2];
      place.c = a * values[from + 3] + c * values[from + 4];
      place.d = b * values[from + 3] + d * values[from + 4];
      place.tx = a * values[from + 5] + c * values[from + 6] + tx;
      place.ty = b * values[from + 5] + d * values[from + 6] + ty;
      setCorners(this.floats, at, place);
    }
  }

  glyph(character: string, shape: GlyphShape, x: number, y: number): void {
    const cell = this.glyphs.cell(character, shape, this.matrix);
    if (!cell) return;
    const { stamp, left, top, width, height, isColoured } = cell;
    const { size, stroke } = shape;
    const { tint } = this;
    if (isColoured) {
      if (stroke > 0) return;
      this.tint = WHITE;
    }
    const at = this.add(stamp, this.alpha * 255 | 0, UNSWEPT);
    this.tint = tint;
    place.compose(this.matrix, width * size, 0, 0, -height * size, x + left * size, y - top * size);
    setCorners(this.floats, at, place);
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

  /** Whether a frame's pixels are there; asking fetches and keeps them. */
  private isReady(stamp: Stamp, frame: Frame): boolean {
    return (stamp.page.binding === this.binding && stamp.isCut) || this.ready(stamp, frame);
  }

  private ready(stamp: Stamp, frame: Frame): boolean {
    const { source } = this.pages.use(stamp.page);
    if (source && !stamp.isCut) stamp.cut(...frame.rect, source.pixelWidth, source.pixelHeight);
    return source !== undefined;
  }

  private beginBatch(pages: Batch['pages']): void {
    if (this.batches.at(-1)?.first === this.count) this.batches.pop();
    this.batches.push(this.batch = { first: this.count, clip: this.clip, flat: this.flat, pages });
  }

  private beginBinding(): void {
    this.binding++;
    this.beginBatch(this.noPages.slice());
  }

  /**
   * Gives a page a texture unit, the one that it had if that is free: binding a texture anew costs as much as many
   * quads.
   */
  private bind(page: Page): void {
    if (!this.batch.pages.includes(undefined)) this.beginBinding();
    const { pages } = this.batch;
    if (pages[page.unit]) page.unit = pages.lastIndexOf(undefined);
    pages[page.unit] = page;
    page.binding = this.binding;
  }

  /**
   * Adds a quad, which still lacks its place, and returns the word at which it begins. `alpha` and `sweep` are bytes.
   */
  private add({ page, u0, v0, u1, v1 }: Stamp, alpha: number, sweep: number): number {
    if (page.binding !== this.binding) this.bind(page);
    if (this.clip !== this.batch.clip || this.flat !== this.batch.flat) this.beginBatch(this.batch.pages);
    if ((this.count + 1) * QUAD_SIZE > this.floats.length) this.grow();
    const { words, tint } = this;
    const colour = alpha << 24 | (tint & 0xff) << 16 | tint & 0xff00 | tint >> 16;
    const look = page.unit | (this.gray ? LOOK.grey : 0) | (this.flat ? LOOK.flat : 0) | sweep << 24;
    const at = this.count++ * QUAD_SIZE;
    const top = v0 << 16;
    const bottom = v1 << 16;
    words[at + 2] = u0 | top;
    words[at + 3] = colour;
    words[at + 4] = look;
    words[at + 7] = u1 | top;
    words[at + 8] = colour;
    words[at + 9] = look | 1 << 16;
    words[at + 12] = u0 | bottom;
    words[at + 13] = colour;
    words[at + 14] = look | 2 << 16;
    words[at + 17] = u1 | bottom;
    words[at + 18] = colour;
    words[at + 19] = look | 3 << 16;
    return at;
  }

  private grow(): void {
    const larger = new Int32Array(this.words.length * 2);
    larger.set(this.words);
    this.words = larger;
    this.floats = new Float32Array(larger.buffer);
  }
}
