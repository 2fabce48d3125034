/** A frame of a headless game as plain data, which the real renderer can draw in a browser. */
import type { Frame, GlyphShape, Rect } from '#engine';
import { type Collage, COLLAGE_STRIDE, frontToBack } from '#engine/views/View';
import { Matrix } from '#engine/geometry';
import { type ScenePainter, WHOLE_VIEW } from '#engine/views/paintTree';

type Numbers = Pick<Matrix, 'a' | 'b' | 'c' | 'd' | 'tx' | 'ty'>;

/**
 * One drawing call together with the painter's state at that moment, so that it can be drawn again
 * without knowing the calls before it. `'frame' in stroke` tells a picture from a glyph.
 */
export type Stroke =
  & { matrix: Numbers; alpha: number; tint: number; gray: boolean; flat: number; clip: Rect }
  & ({ frame: Frame; part: number[] } | { character: string; shape: GlyphShape; x: number; y: number });

export type GlyphStroke = Extract<Stroke, { character: string }>;

/**
 * Draws nothing, but notes each call. Whoever paints sets the public fields first, and `state`
 * copies them into the stroke.
 */
export class Recorder implements ScenePainter {
  matrix = new Matrix();
  alpha = 1;
  tint = 0;
  gray = false;
  flat = 0;
  clip = WHOLE_VIEW;
  private flats = 0;
  readonly strokes: Stroke[] = [];

  has(): boolean {
    return true;
  }

  picture(frame: Frame, place: Matrix, ...part: number[]): void {
    this.strokes.push({ ...this.state(place), frame, part });
  }

  collage(collage: Collage, place: Matrix, flat = false): void {
    const isGlass = flat && this.alpha < 1;
    const { frames, values } = isGlass ? frontToBack(collage) : collage;
    // The pieces of one translucent flat collage share a number, counted from 1, which sets them
    // apart from those of the next collage. 0 stands for no such group, so it is set back after
    // the loop.
    if (isGlass) this.flat = ++this.flats;
    for (let at = 0; at < values.length; at += COLLAGE_STRIDE) {
      // A piece's own alpha multiplies the painter's: 0.5 in a collage drawn at 0.5 gives 0.25.
      const [index, a, b, c, d, tx, ty, alpha] = values.slice(at, at + COLLAGE_STRIDE);
      const matrix = new Matrix().compose(place, a, b, c, d, tx, ty);
      this.strokes.push({ ...this.state(matrix), alpha: this.alpha * alpha, frame: frames[index], part: [] });
    }
    this.flat = 0;
  }

  glyph(character: string, shape: GlyphShape, x: number, y: number): void {
    this.strokes.push({ ...this.state(this.matrix), character, shape: { ...shape }, x, y });
  }

  private state({ a, b, c, d, tx, ty }: Matrix) {
    return {
      matrix: { a, b, c, d, tx, ty },
      alpha: this.alpha,
      tint: this.tint,
      gray: this.gray,
      flat: this.flat,
      clip: this.clip,
    };
  }
}

export function replay(strokes: Stroke[], painter: ScenePainter): void {
  for (const stroke of strokes) {
    const { alpha, tint, gray, flat, clip } = stroke;
    // After JSON the matrix is a plain object without methods, so its numbers go into a real one.
    const matrix = Object.assign(new Matrix(), stroke.matrix);
    // Each new mask begins a draw call, and JSON has made copies of them all.
    if (JSON.stringify(clip) !== JSON.stringify(painter.clip)) painter.clip = clip;
    Object.assign(painter, { matrix, alpha, tint, gray, flat });
    if ('frame' in stroke) painter.picture(stroke.frame, matrix, ...stroke.part);
    else painter.glyph(stroke.character, stroke.shape, stroke.x, stroke.y);
  }
}
