import { assets } from '../assets/assets.ts';
import type { Frame } from '../assets/format.ts';
import { clamp, Matrix } from '../geometry.ts';
import { log } from '../host.ts';
import { type Painter, View } from './View.ts';

/** The side from which a bar fills, or the way in which a ring does, from the top. */
export type Fill = 'left' | 'right' | 'bottom' | 'top' | 'clockwise' | 'counterclockwise';

/**
 * `natural`: the node takes each frame's size. `stretch`: the frame fills the node's box, as a nine-slice
 * if it has borders. `contain`: the frame is as large as fits into the box, undistorted.
 */
export type Sizing = 'natural' | 'stretch' | 'contain';

/** A frame, or its path for `assets.frame`. */
export type Picture = Frame | string;

/** Plain white, to be tinted: veils, lines, bars. */
export const BLANK: Frame = { page: '', rect: [0, 0, 0, 0], width: 1, height: 1 };

/** A whole picture from an address, such as a player's avatar. Give its node a size. */
export const frameAt = (url: string): Frame => ({ page: url, rect: [0, 0, 0, 0], width: 100, height: 100 });

const place = new Matrix();

/** The cuts through a picture along one axis: where they lie in the node's space and in the frame. */
class Cuts {
  readonly at = [0, 0, 0, 0];
  readonly share = [0, 0, 0, 1];

  set(from: number, length: number, natural: number, first: number, last: number, bleed: number): this {
    const sliced = first + last > 0;
    // Borders shrink together when the box is smaller than they are.
    const scale = sliced ? Math.min(1, length / (first + last)) : length / natural;
    const { at, share } = this;
    const whole = natural + 2 * bleed;
    at[0] = from - bleed * scale;
    at[3] = from + length + bleed * scale;
    at[1] = sliced ? from + first * scale : at[0];
    at[2] = sliced ? from + length - last * scale : at[3];
    share[1] = sliced ? (bleed + first) / whole : 0;
    share[2] = sliced ? 1 - (bleed + last) / whole : 1;
    return this;
  }

  /** The share of the frame at a place within the strip `i`. */
  shareAt(i: number, position: number): number {
    const { at, share } = this;
    return share[i] + (share[i + 1] - share[i]) * (position - at[i]) / (at[i + 1] - at[i]);
  }
}

const across = new Cuts();
const down = new Cuts();
const UNSLICED = [0, 0, 0, 0];

export class Sprite extends View {
  fill: Fill | undefined = undefined;
  /** How much of a filled sprite is shown, 0 to 1. */
  progress = 1;
  private shown: Frame | undefined = undefined;

  constructor(picture?: Picture, public sizing: Sizing = 'natural') {
    super();
    this.shown = resolve(picture);
  }

  override onAttach(): void {
    super.onAttach();
    this.show(this.shown);
  }

  get frame(): Frame | undefined {
    return this.shown;
  }

  /** A path that no loaded bundle has is logged as an error. */
  show(picture: Picture | undefined): void {
    const frame = this.shown = resolve(picture);
    if (frame && this.sizing === 'natural') this.node.setSize(frame.width, frame.height);
  }

  paint(painter: Painter): void {
    const { shown: frame, node, fill } = this;
    if (!frame) return;
    let { width, height } = node;
    if (this.sizing === 'contain') {
      const scale = Math.min(width / frame.width, height / frame.height);
      width = frame.width * scale;
      height = frame.height * scale;
    }
    // Rows are counted downwards, as in the picture.
    const left = node.left + (node.width - width) / 2;
    const top = -(node.bottom + (node.height + height) / 2);
    const slice = frame.slice ?? UNSLICED;
    const bleed = frame.bleed ?? 0;
    if (!fill && slice === UNSLICED && !bleed) {
      return painter.picture(frame, place.compose(painter.matrix, width, 0, 0, -height, left, -top));
    }
    across.set(left, width, frame.width, slice[3], slice[1], bleed);
    down.set(top, height, frame.height, slice[0], slice[2], bleed);

    const progress = fill ? clamp(this.progress || 0, 0, 1) : 1;
    const cut = progress < 1;
    if (progress === 0) return;
    const minX = cut && fill === 'right' ? left + width * (1 - progress) : -Infinity;
    const maxX = cut && fill === 'left' ? left + width * progress : Infinity;
    const minY = cut && fill === 'bottom' ? top + height * (1 - progress) : -Infinity;
    const maxY = cut && fill === 'top' ? top + height * progress : Infinity;
    const sweep = fill === 'clockwise' ? progress : cut && fill === 'counterclockwise' ? -progress : 1;
    for (let row = 0; row < 3; row++) {
      const y0 = Math.max(minY, down.at[row]);
      const y1 = Math.min(maxY, down.at[row + 1]);
      for (let column = 0; column < 3 && y1 > y0; column++) {
        const x0 = Math.max(minX, across.at[column]);
        const x1 = Math.min(maxX, across.at[column + 1]);
        if (!(x1 > x0)) continue;
        place.compose(painter.matrix, x1 - x0, 0, 0, y0 - y1, x0, -y0);
        const u0 = across.shareAt(column, x0);
        const u1 = across.shareAt(column, x1);
        painter.picture(frame, place, u0, down.shareAt(row, y0), u1, down.shareAt(row, y1), sweep);
      }
    }
  }
}

function resolve(picture: Picture | undefined): Frame | undefined {
  if (typeof picture !== 'string') return picture;
  const frame = assets.frame(picture);
  if (!frame) log.error(`The picture "${picture}" is missing.`);
  return frame;
}
