export interface Point {
  x: number;
  y: number;
}

/** `x`, `y` is the lower left corner. */
export interface Rect extends Point {
  width: number;
  height: number;
}

/** The design view. World space has its origin in the lower left corner. */
export const VIEW = { width: 740, height: 1600 } as const;

export const RADIANS = Math.PI / 180;

export const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));

export const lerp = (from: number, to: number, share: number) => from + (to - from) * share;

export const distance = (a: Point, b: Point) => Math.sqrt((a.x - b.x) ** 2 + (a.y - b.y) ** 2);

export const contains = (rect: Rect, { x, y }: Point) =>
  x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;

export const intersects = (a: Rect, b: Rect) =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

export const centreOf = (rect: Rect): Point => ({ x: rect.x + rect.width / 2, y: rect.y + rect.height / 2 });

/** What two rectangles share; without size when they share nothing. */
export function overlapOf(a: Rect, b: Rect): Rect {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  const width = Math.max(0, Math.min(a.x + a.width, b.x + b.width) - x);
  return { x, y, width, height: Math.max(0, Math.min(a.y + a.height, b.y + b.height) - y) };
}

/** An affine map: x' = a·x + c·y + tx, y' = b·x + d·y + ty. Its operations change it in place. */
export class Matrix {
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;

  /** Makes this matrix the given map followed by `outer`, which may be this matrix itself. */
  compose(outer: Matrix, a: number, b: number, c: number, d: number, tx: number, ty: number): this {
    const { a: oa, b: ob, c: oc, d: od } = outer;
    this.tx = oa * tx + oc * ty + outer.tx;
    this.ty = ob * tx + od * ty + outer.ty;
    this.a = oa * a + oc * b;
    this.b = ob * a + od * b;
    this.c = oa * c + oc * d;
    this.d = ob * c + od * d;
    return this;
  }

  apply({ x, y }: Point): Point {
    return { x: this.a * x + this.c * y + this.tx, y: this.b * x + this.d * y + this.ty };
  }

  applyInverse(point: Point): Point {
    const x = point.x - this.tx;
    const y = point.y - this.ty;
    const area = this.a * this.d - this.b * this.c;
    return { x: (this.d * x - this.c * y) / area, y: (this.a * y - this.b * x) / area };
  }

  /** The smallest upright rectangle around the image of `rect`. */
  around({ x, y, width, height }: Rect): Rect {
    const centre = this.apply({ x: x + width / 2, y: y + height / 2 });
    const across = Math.abs(this.a * width) + Math.abs(this.c * height);
    const up = Math.abs(this.b * width) + Math.abs(this.d * height);
    return { x: centre.x - across / 2, y: centre.y - up / 2, width: across, height: up };
  }
}
