/** A frame as one list of quads, in batches of as many textures as one draw call can bind. */
import type { Frame } from '../assets/format.ts';
import { WHITE } from '../colour.ts';
import { Matrix } from '../geometry.ts';
import { type ScenePainter, WHOLE_VIEW } from '../views/paintTree.ts';
import type { GlyphShape } from '../views/View.ts';
import type { Glyphs } from './Glyphs.ts';
import type { Page, Pages } from './Pages.ts';

/** Where the values of a vertex stand, in 32-bit words. A quad's corners: top left, top right, then below. */
export const VERTEX = {
  position: 0,
  uv: 2,
  colour: 4,
  unit: 5,
  gray: 6,
  sweep: 7,
  corner: 8,
  clip: 10,
  size: 14,
};
export const QUAD_SIZE = VERTEX.size * 4;
const VERTEX_SIZE = VERTEX.size;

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
  words = new Uint32Array(this.floats.buffer);
  private batchNumber = 0;
  private lastFile: string | undefined = undefined;
  private lastPage: Page | undefined = undefined;

  constructor(
    private readonly pages: Pages,
    private readonly glyphs: Glyphs,
    private readonly units: number,
  ) {}

  clear(): void {
    this.count = 0;
    this.batches = [];
    this.lastFile = undefined;
    this.beginBatch();
  }

  has(frame: Frame): boolean {
    return this.pageOf(frame).source !== undefined;
  }

  picture(frame: Frame, place: Matrix, u0 = 0, v0 = 0, u1 = 1, v1 = 1, sweep = 1): void {
    const page = this.pageOf(frame), { source } = page, { rect } = frame;
    if (!source) return;
    // A frame without a size on its page is the whole page.
    const x = rect[0] / source.pixelWidth, width = rect[2] / source.pixelWidth || 1;
    const y = rect[1] / source.pixelHeight, height = rect[3] / source.pixelHeight || 1;
    this.add(page, place, x + u0 * width, y + v0 * height, x + u1 * width, y + v1 * height, sweep);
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

  private pageOf({ page: file }: Frame): Page {
    if (file === this.lastFile && this.lastPage) return this.lastPage;
    this.lastFile = file;
    return this.lastPage = this.pages.use(file);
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

    const { floats, words, tint } = this, gray = this.gray ? 1 : 0;
    const colour = (this.alpha * 255 << 24) | ((tint & 0xff) << 16) | (tint & 0xff00) | (tint >> 16);
    for (let corner = 0, at = this.count++ * QUAD_SIZE; corner < 4; corner++, at += VERTEX_SIZE) {
      const across = corner & 1, down = corner >> 1;
      floats[at] = tx + a * across + c * down;
      floats[at + 1] = ty + b * across + d * down;
      floats[at + 2] = across ? u1 : u0;
      floats[at + 3] = down ? v1 : v0;
      words[at + 4] = colour;
      floats[at + 5] = page.unit;
      floats[at + 6] = gray;
      floats[at + 7] = sweep;
      floats[at + 8] = across;
      floats[at + 9] = down;
      floats[at + 10] = left;
      floats[at + 11] = bottom;
      floats[at + 12] = right;
      floats[at + 13] = top;
    }
  }

  private grow(): void {
    const larger = new Uint32Array(this.words.length * 2);
    larger.set(this.words);
    this.words = larger;
    this.floats = new Float32Array(larger.buffer);
  }
}
