/** A frame as one list of quads, in batches of as many textures as one draw call can bind. */
import type { Frame } from '../assets/format.ts';
import { WHITE } from '../colour.ts';
import { Matrix, type Rect } from '../geometry.ts';
import { type ScenePainter, WHOLE_VIEW } from '../views/paintTree.ts';
import type { GlyphShape } from '../views/View.ts';
import type { Glyphs } from './Glyphs.ts';
import type { Page, Pages } from './Pages.ts';

/**
 * Where the values of a vertex stand, in 32-bit words. `position`: two floats. `uv`: two shares of 65535.
 * `colour`: four bytes. `look`: the bytes texture unit, grey, corner, and 127 × (1 + sweep). `clip`: left, bottom,
 * right and top in 16 bits each, counted in `CLIP_STEPS`. A quad's corners: top left, top right, then those below.
 */
export const VERTEX = { position: 0, uv: 2, colour: 3, look: 4, clip: 5, size: 7 };
export const QUAD_SIZE = VERTEX.size * 4;
export const CLIP_STEPS = 16;

/** Where a frame lies on its page, as shares. Kept on the frame itself: a look-up for each quad would cost more. */
const spot = Symbol('spot');
interface Spot {
  page: Page;
  u: number;
  v: number;
  /** 0 until the page's size is known. */
  width: number;
  height: number;
}

export interface Batch {
  /** Index of its first quad. */
  first: number;
  pages: Page[];
}

const place = new Matrix();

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
  private batchNumber = 0;
  private packedClip: Rect | undefined = undefined;
  private clipLow = 0;
  private clipHigh = 0;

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
    return this.spotOf(frame).page.source !== undefined;
  }

  picture(frame: Frame, place: Matrix, u0 = 0, v0 = 0, u1 = 1, v1 = 1, sweep = 1): void {
    const { page, u, v, width, height } = this.spotOf(frame);
    if (page.source)
      this.add(page, place, u + u0 * width, v + v0 * height, u + u1 * width, v + v1 * height, sweep);
  }

  glyph(character: string, shape: GlyphShape, x: number, y: number): void {
    const cell = this.glyphs.cell(character, shape), { size } = shape;
    place.compose(
      this.matrix,
      cell.width * size,
      0,
      0,
      -cell.height * size,
      x + cell.left * size,
      y - cell.top * size,
    );
    this.add(cell.page, place, cell.u0, cell.v0, cell.u1, cell.v1, 1);
  }

  private spotOf(frame: Frame & { [spot]?: Spot }): Spot {
    const known = frame[spot] ??= { page: this.pages.get(frame.page), u: 0, v: 0, width: 0, height: 0 };
    if (known.page.batch === this.batchNumber && known.width) return known;
    const { source } = this.pages.use(known.page);
    if (!source || known.width) return known;
    // A frame without a size on its page is the whole page.
    const [x, y, width, height] = frame.rect, { pixelWidth, pixelHeight } = source;
    return Object.assign(known, {
      u: x / pixelWidth,
      v: y / pixelHeight,
      width: width / pixelWidth || 1,
      height: height / pixelHeight || 1,
    });
  }

  private beginBatch(): void {
    this.batchNumber++;
    this.batches.push({ first: this.count, pages: [] });
  }

  private add(
    page: Page,
    { a, b, c, d, tx, ty }: Matrix,
    u0: number,
    v0: number,
    u1: number,
    v1: number,
    sweep: number,
  ) {
    const { x: left, y: bottom, width, height } = this.clip, right = left + width, top = bottom + height;
    const middleX = tx + (a + c) / 2, reachX = (Math.abs(a) + Math.abs(c)) / 2;
    const middleY = ty + (b + d) / 2, reachY = (Math.abs(b) + Math.abs(d)) / 2;
    if (
      middleX + reachX < left || middleX - reachX > right || middleY + reachY < bottom
      || middleY - reachY > top
    ) return;

    if (page.batch !== this.batchNumber) {
      if (this.batches[this.batches.length - 1].pages.length === this.units) this.beginBatch();
      page.batch = this.batchNumber;
      page.unit = this.batches[this.batches.length - 1].pages.push(page) - 1;
    }
    if ((this.count + 1) * QUAD_SIZE > this.floats.length) this.grow();

    if (this.clip !== this.packedClip) {
      this.packedClip = this.clip;
      this.clipLow = left * CLIP_STEPS | bottom * CLIP_STEPS << 16;
      this.clipHigh = right * CLIP_STEPS | top * CLIP_STEPS << 16;
    }

    const { floats, words, tint, clipLow, clipHigh } = this;
    const colour = (this.alpha * 255 << 24) | ((tint & 0xff) << 16) | (tint & 0xff00) | (tint >> 16);
    const look = page.unit | (this.gray ? 0x100 : 0) | (127 + 127 * sweep) << 24;
    for (let corner = 0, at = this.count++ * QUAD_SIZE; corner < 4; corner++, at += 7) {
      const across = corner & 1, down = corner >> 1;
      floats[at] = tx + a * across + c * down;
      floats[at + 1] = ty + b * across + d * down;
      words[at + 2] = (across ? u1 : u0) * 0xffff | (down ? v1 : v0) * 0xffff << 16;
      words[at + 3] = colour;
      words[at + 4] = look | corner << 16;
      words[at + 5] = clipLow;
      words[at + 6] = clipHigh;
    }
  }

  private grow(): void {
    const larger = new Int32Array(this.words.length * 2);
    larger.set(this.words);
    this.words = larger;
    this.floats = new Float32Array(larger.buffer);
  }
}
