import type { Page } from './Pages.ts';

const WHOLE = 0xffff;

/** A rectangle of a page, in the vertices' own measure: whole numbers, which cost nothing to hand about. */
export class Stamp {
  u0 = 0;
  v0 = 0;
  u1 = 0;
  v1 = 0;

  constructor(public page: Page) {}

  /** Whether the rectangle is set. That takes the page's size, which comes with the file. */
  get isCut(): boolean {
    return this.u1 > 0;
  }

  /** Sets the rectangle in pixels of its page. Without a size, it is the whole page. */
  cut(x: number, y: number, width: number, height: number, pageWidth: number, pageHeight: number): this {
    this.u0 = x / pageWidth * WHOLE | 0;
    this.v0 = y / pageHeight * WHOLE | 0;
    this.u1 = (x + (width || pageWidth)) / pageWidth * WHOLE | 0;
    this.v1 = (y + (height || pageHeight)) / pageHeight * WHOLE | 0;
    return this;
  }

  /** Becomes the part of another stamp between the given shares. */
  takePart(whole: Stamp, u0: number, v0: number, u1: number, v1: number): this {
    const width = whole.u1 - whole.u0;
    const height = whole.v1 - whole.v0;
    this.page = whole.page;
    this.u0 = whole.u0 + u0 * width | 0;
    this.v0 = whole.v0 + v0 * height | 0;
    this.u1 = whole.u0 + u1 * width | 0;
    this.v1 = whole.v0 + v1 * height | 0;
    return this;
  }
}
