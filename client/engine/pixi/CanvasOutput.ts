/** Draws the quads on a 2D canvas, for browsers without a graphics card: only what has changed since the last frame. */
import { clamp, type Rect, VIEW } from '../geometry.ts';
import { Changes } from './Changes.ts';
import { BACKGROUND, type Output } from './Output.ts';
import { type Piece, Pieces } from './Pieces.ts';
import type { Quads } from './Quads.ts';
import { pixelAt, type Shape, ShapeReader } from './Shape.ts';

type Pen = CanvasRenderingContext2D;
type Place = [x: number, y: number, width: number, height: number];

/** The most pixels for a view unit: with more, each frame takes too long, and one hardly sees the difference. */
const MOST_DENSITY = 0.85;

/** Edges that are off by no more than this, in pixels, count as upright: turned pictures take several times as long. */
const STRAIGHT = 0.05;

export class CanvasOutput implements Output {
  density = 0;
  private readonly pen: Pen;
  /** Puts the pieces of a flat collage together, before the ground shines through them. */
  private readonly glass = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
  private readonly reader = new ShapeReader();
  private readonly pieces = new Pieces();
  private changes = new Changes(0, 0);

  constructor(canvas: HTMLCanvasElement, private readonly quads: Quads) {
    this.pen = canvas.getContext('2d', { alpha: false, willReadFrequently: true })!;
    this.setDensity(1);
    // A browser may empty the canvas of a page in the background.
    const drawAnew = () => void (this.changes = new Changes(canvas.width, canvas.height));
    canvas.addEventListener('contextrestored', drawAnew);
    document.addEventListener('visibilitychange', drawAnew);
  }

  /** Draws no more pixels than the page shows, since each costs time. `density` is for a canvas that is on no page. */
  setDensity(density: number): void {
    const { canvas } = this.pen;
    const shown = sizeOnPage(canvas);
    this.density = clamp(shown.height / VIEW.height || density, 0.1, MOST_DENSITY);
    const height = Math.round(VIEW.height * this.density);
    const width = height === shown.height ? shown.width : Math.round(VIEW.width * this.density);
    if (canvas.width === width && canvas.height === height) return;
    for (const { canvas } of [this.pen, this.glass]) Object.assign(canvas, { width, height });
    this.changes = new Changes(width, height);
  }

  draw(): void {
    const shapes = this.reader.read(this.quads, this.pen.canvas);
    this.pieces.beginFrame();
    const parts = this.changes.find(shapes);
    if (parts.length) this.redraw(parts, shapes.filter((shape) => parts.some((part) => shape.touches(part))));
  }

  private redraw(parts: Rect[], shapes: Shape[]): void {
    const { pen } = this;
    pen.save();
    clipTo(pen, parts);
    pen.fillStyle = BACKGROUND;
    pen.fillRect(0, 0, pen.canvas.width, pen.canvas.height);
    let clip: Rect | undefined;
    pen.save();
    for (let index = 0; index < shapes.length; index++) {
      const shape = shapes[index];
      if (shape.clip !== clip) {
        clip = shape.clip;
        pen.restore();
        pen.save();
        clipTo(pen, [clip]);
      }
      if (!shape.flat) {
        this.drawShape(pen, shape, shape.alpha);
        continue;
      }
      const first = index;
      while (shapes[index + 1]?.flat === shape.flat) index++;
      this.drawFlat(shapes.slice(first, index + 1));
    }
    pen.restore();
    pen.restore();
  }

  /** Draws a flat collage, whose pieces come front to back. */
  private drawFlat(shapes: Shape[]): void {
    const { glass, pen } = this;
    const { x, y, width, height } = boxAround(shapes);
    glass.clearRect(x, y, width, height);
    for (const shape of shapes.reverse()) this.drawShape(glass, shape, 1);
    pen.globalAlpha = shapes[0].alpha;
    pen.drawImage(glass.canvas, x, y, width, height, x, y, width, height);
  }

  private drawShape(pen: Pen, shape: Shape, alpha: number): void {
    const { a, b, c, d, x, y, sweep } = shape;
    const piece = this.pieces.get(shape);
    const isUpright = Math.abs(b) < STRAIGHT && Math.abs(c) < STRAIGHT && a > 0 && d > 0;
    pen.globalAlpha = alpha;
    if (isUpright && sweep >= 1) {
      const isCharacter = shape.isPlain && typeof piece !== 'string';
      return isCharacter ? stampCharacter(pen, piece, [x, y, a, d]) : stampUpright(pen, piece, [x, y, a, d]);
    }
    pen.save();
    pen.transform(a, b, c, d, x, y);
    if (sweep < 1) {
      pen.beginPath();
      pen.moveTo(0.5, 0.5);
      pen.arc(0.5, 0.5, 1, -Math.PI / 2, (2 * sweep - 0.5) * Math.PI, sweep < 0);
      pen.clip();
    }
    stamp(pen, piece, [0, 0, 1, 1]);
    pen.restore();
  }
}

/**
 * How many pixels of the device a canvas covers: none when it is on no page. Browsers round each edge, so the canvas can
 * be a pixel larger or smaller than its size says. With any other size its picture would be stretched, and text blurred.
 */
function sizeOnPage(canvas: HTMLCanvasElement): { width: number; height: number } {
  const { left, top, right, bottom } = canvas.getBoundingClientRect();
  // An edge in the middle of a pixel comes with a small error.
  const pixel = (edge: number) => Math.round(edge * devicePixelRatio + 0.001);
  return { width: pixel(right) - pixel(left), height: pixel(bottom) - pixel(top) };
}

function clipTo(pen: Pen, parts: Rect[]): void {
  pen.beginPath();
  for (const { x, y, width, height } of parts) pen.rect(x, y, width, height);
  pen.clip();
}

/** The pixels that some shapes may touch. */
function boxAround(shapes: Shape[]): Rect {
  const x = Math.min(...shapes.map(({ left }) => left));
  const y = Math.min(...shapes.map(({ top }) => top));
  const width = Math.max(...shapes.map(({ right }) => right)) - x;
  return { x, y, width, height: Math.max(...shapes.map(({ bottom }) => bottom)) - y };
}

/** Draws a piece, or an area of one colour. */
function stamp(pen: Pen, piece: Piece | string, place: Place): void {
  if (typeof piece !== 'string')
    return pen.drawImage(piece.image, piece.x, piece.y, piece.width, piece.height, ...place);
  pen.fillStyle = piece;
  pen.fillRect(...place);
}

/**
 * Covers the pixels whose middle lies in the picture, as WebGL does. Where pictures meet within a pixel, some browsers
 * would let the ground shine through both.
 */
function stampUpright(pen: Pen, piece: Piece | string, [x, y, width, height]: Place): void {
  const [left, right] = [pixelAt(x), pixelAt(x + width)];
  const [top, bottom] = [pixelAt(y), pixelAt(y + height)];
  const place: Place = [left, top, right - left, bottom - top];
  if (typeof piece === 'string') return stamp(pen, piece, place);
  const across = (pixel: number) => clamp((pixel - x) / width, 0, 1) * piece.width;
  const down = (pixel: number) => clamp((pixel - y) / height, 0, 1) * piece.height;
  const covered = {
    image: piece.image,
    x: piece.x + across(left),
    y: piece.y + down(top),
    width: across(right) - across(left),
    height: down(bottom) - down(top),
  };
  stamp(pen, covered, place);
}

/** Characters are sharp on whole pixels only, and in the size in which they were written. */
function stampCharacter(pen: Pen, piece: Piece, [x, y, width, height]: Place): void {
  const isAsWritten = Math.abs(piece.width - width) < 1 && Math.abs(piece.height - height) < 1;
  const size = isAsWritten ? piece : { width: Math.round(width), height: Math.round(height) };
  stamp(pen, piece, [pixelAt(x), pixelAt(y), size.width, size.height]);
}
