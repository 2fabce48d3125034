/** Poses as flat lists of pieces. A crowd walks through the same few poses, so each is worked out once. */
import type { Frame } from '../assets/format.ts';
import { Matrix } from '../geometry.ts';
import type { Clip } from './format.ts';
import type { Outfit } from './outfit.ts';
import { bend, moodOf, type Playing, STRIDE } from './pose.ts';

/** Numbers that a piece takes in a still: its matrix, its opacity, and 1 if it lies on the ground. */
export const PIECE = 8;

/** The pieces that are seen, in drawing order; each matrix takes the unit square to the figure's space. */
export interface Still {
  frames: Frame[];
  values: number[];
}

let bent = new Float64Array(64 * STRIDE);
const origin = new Matrix(), place = new Matrix();

export function stillOf(
  { joints, pieces }: Outfit,
  playing: readonly Playing[],
  aim: number,
  mirrored: boolean,
): Still {
  if (bent.length < joints.length * STRIDE) bent = new Float64Array(joints.length * STRIDE);
  bend(joints, playing, aim, mirrored, bent);
  const mood = moodOf(playing), still: Still = { frames: [], values: [] };
  for (const { piece, joint } of pieces) {
    const at = joint * STRIDE, alpha = Math.min(1, bent[at + 6]), { width, height } = piece.frame;
    if (alpha < 0.01 || (piece.mood ? piece.mood !== mood : mood && piece.away?.includes(mood))) continue;
    place.compose(origin, bent[at], bent[at + 1], bent[at + 2], bent[at + 3], bent[at + 4], bent[at + 5]);
    const { a, b, c, d, tx, ty } = place.compose(
      place,
      width,
      0,
      0,
      height,
      piece.x - width / 2,
      piece.y - height / 2,
    );
    still.frames.push(piece.frame);
    still.values.push(a, b, c, d, tx, ty, alpha, piece.below ? 1 : 0);
  }
  return still;
}

const STILLS_A_SECOND = 60;
/** Some twenty megabytes. Beyond that, all films are forgotten and made again as they are played. */
const MOST_STILLS = 12_000;

const archive = { films: new WeakMap<Outfit, Film[]>(), stills: 0 };

/** One clip in one outfit. */
export class Film {
  /** Its poses depend on the aim, so they can't be kept while there is one. */
  readonly aims: boolean;
  private readonly last: number;
  private readonly stills: (Still | undefined)[];

  static of(outfit: Outfit, clip: Clip, mirrored: boolean): Film {
    if (archive.stills > MOST_STILLS) Object.assign(archive, { films: new WeakMap(), stills: 0 });
    const films = archive.films.get(outfit) ?? [];
    let film = films.find((one) => one.clip === clip && one.mirrored === mirrored);
    if (!film) archive.films.set(outfit, [...films, film = new Film(outfit, clip, mirrored)]);
    return film;
  }

  private constructor(readonly outfit: Outfit, readonly clip: Clip, readonly mirrored: boolean) {
    this.aims = Object.values(clip.tracks).some((keys) => keys.some(({ aim }) => aim));
    this.last = Math.max(1, Math.round(clip.seconds * STILLS_A_SECOND));
    this.stills = Array.from({ length: this.last + 1 });
  }

  at(moment: number): Still {
    const index = Math.round(moment * this.last);
    return this.stills[index] ??= this.expose(index / this.last);
  }

  private expose(moment: number): Still {
    archive.stills++;
    return stillOf(this.outfit, [{ clip: this.clip, moment }], 0, this.mirrored);
  }
}
