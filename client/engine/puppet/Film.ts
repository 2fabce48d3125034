/** Poses as flat lists of pieces. A crowd walks through the same few poses, so each is worked out once. */
import { clamp } from '../geometry.ts';
import type { Collage } from '../views/View.ts';
import type { Clip } from './format.ts';
import type { Outfit } from './outfit.ts';
import { bend, moodOf, type Playing, STRIDE } from './pose.ts';

/** An effect can be split in two: what lies on the ground, and the rest. */
export type Layer = 'all' | 'below' | 'above';

let bent = new Float64Array(64 * STRIDE);

export function stillOf(
  { joints, pieces, frames }: Outfit,
  playing: readonly Playing[],
  aim: number,
  mirrored: boolean,
  layer: Layer,
): Collage {
  if (bent.length < joints.length * STRIDE) bent = new Float64Array(joints.length * STRIDE);
  bend(joints, playing, aim, mirrored, bent);
  const mood = moodOf(playing);
  const values: number[] = [];
  for (let index = 0; index < pieces.length; index++) {
    const piece = pieces[index];
    const at = piece.joint * STRIDE;
    const alpha = Math.min(1, bent[at + 6]);
    if (alpha < 0.01 || (piece.mood ? piece.mood !== mood : mood && piece.away.includes(mood))) continue;
    if (layer !== 'all' && (layer === 'below') !== piece.below) continue;
    const { left, top, width, height } = piece;
    const a = bent[at];
    const b = bent[at + 1];
    const c = bent[at + 2];
    const d = bent[at + 3];
    const tx = a * left + c * top + bent[at + 4];
    const ty = b * left + d * top + bent[at + 5];
    values.push(index, a * width, b * width, c * height, d * height, tx, ty, alpha);
  }
  return { frames, values };
}

const STILLS_A_SECOND = 60;
/**
 * The number of aims that are told apart, from straight up to straight down in steps of 15 degrees: finer than an eye
 * can tell an arm's aim.
 */
const AIMS = 13;
const AIM_STEP = 180 / (AIMS - 1);
/**
 * The most poses that are kept, in some thirty megabytes. Beyond that, all films are forgotten and made again as they
 * are played.
 */
const MOST_STILLS = 16_000;

const archive = { films: new WeakMap<Outfit, Film[]>(), stills: 0 };

/** One clip in one outfit. */
export class Film {
  private readonly aims: boolean;
  private readonly last: number;
  /** The poses that have been worked out, by aim, then by moment. */
  private readonly stills: (Collage | undefined)[];

  static of(outfit: Outfit, clip: Clip, mirrored: boolean, layer: Layer): Film {
    if (archive.stills > MOST_STILLS) Object.assign(archive, { films: new WeakMap(), stills: 0 });
    const films = archive.films.get(outfit) ?? [];
    let film = films.find((one) => one.clip === clip && one.mirrored === mirrored && one.layer === layer);
    if (!film) archive.films.set(outfit, [...films, film = new Film(outfit, clip, mirrored, layer)]);
    return film;
  }

  private constructor(
    readonly outfit: Outfit,
    readonly clip: Clip,
    readonly mirrored: boolean,
    readonly layer: Layer,
  ) {
    this.aims = Object.values(clip.tracks).some((keys) => keys.some(({ aim }) => aim));
    this.last = Math.max(1, Math.round(clip.seconds * STILLS_A_SECOND));
    this.stills = Array.from({ length: (this.last + 1) * (this.aims ? AIMS : 1) });
  }

  at(moment: number, aim: number): Collage {
    const frame = Math.round(moment * this.last);
    const row = this.aims ? Math.round((clamp(aim, -90, 90) + 90) / AIM_STEP) : 0;
    return this.stills[row * (this.last + 1) + frame] ??= this.expose(frame / this.last, row * AIM_STEP - 90);
  }

  private expose(moment: number, aim: number): Collage {
    archive.stills++;
    return stillOf(this.outfit, [{ clip: this.clip, moment }], aim, this.mirrored, this.layer);
  }
}
