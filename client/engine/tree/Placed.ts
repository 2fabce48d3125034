import { Emitter } from '../Emitter.ts';
import { Matrix, type Point, RADIANS, type Rect } from '../geometry.ts';

/** The geometry of a node: place, size, turn and scale, and the way between its space and the world's. */
export abstract class Placed<Events> extends Emitter<Events> {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  /** Degrees counter-clockwise. */
  angle = 0;
  /** Where in its box the node's origin lies, as shares of its size from the lower left. */
  anchorX = 0.5;
  anchorY = 0.5;
  private boxWidth = 0;
  private boxHeight = 0;

  abstract get parent(): Placed<Events> | undefined;
  protected abstract resized(): void;

  get position(): Point {
    return { x: this.x, y: this.y };
  }

  set position({ x, y }: Point) {
    this.setPosition(x, y);
  }

  setPosition(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }

  get scale(): number {
    return this.scaleX;
  }

  set scale(scale: number) {
    this.scaleX = this.scaleY = scale;
  }

  get width(): number {
    return this.boxWidth;
  }

  set width(width: number) {
    this.setSize(width, this.boxHeight);
  }

  get height(): number {
    return this.boxHeight;
  }

  set height(height: number) {
    this.setSize(this.boxWidth, height);
  }

  setSize(width: number, height: number): void {
    if (width === this.boxWidth && height === this.boxHeight) return;
    this.boxWidth = width;
    this.boxHeight = height;
    this.resized();
  }

  /** The left edge of the node's box, in its own space. */
  get left(): number {
    return -this.anchorX * this.boxWidth;
  }

  /** The lower edge of the node's box, in its own space. */
  get bottom(): number {
    return -this.anchorY * this.boxHeight;
  }

  /** The node's box in its own space. */
  get box(): Rect {
    return { x: this.left, y: this.bottom, width: this.boxWidth, height: this.boxHeight };
  }

  /** The node's own box, without its children's, in the world. */
  getWorldBox(): Rect {
    return this.worldMatrix().around(this.box);
  }

  /** Converts a point of the node's own space, by default its origin, to the world. */
  toWorld(point: Point = { x: 0, y: 0 }): Point {
    return this.worldMatrix().apply(point);
  }

  /** Converts a point of the world to the node's own space. */
  toLocal(point: Point): Point {
    return this.worldMatrix().applyInverse(point);
  }

  /** Writes the node's matrix into `result`, given that of its parent. */
  placeWithin(outer: Matrix, result: Matrix): Matrix {
    const { x, y, scaleX, scaleY, angle } = this;
    if (angle === 0) return result.compose(outer, scaleX, 0, 0, scaleY, x, y);
    const cos = Math.cos(angle * RADIANS);
    const sin = Math.sin(angle * RADIANS);
    return result.compose(outer, cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, x, y);
  }

  private worldMatrix(): Matrix {
    const matrix = this.parent?.worldMatrix() ?? new Matrix();
    return this.placeWithin(matrix, matrix);
  }
}
