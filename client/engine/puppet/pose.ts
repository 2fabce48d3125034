/** Bends a skin's joints as clips say. Plain arithmetic in the drawing board's terms: y down, clockwise. */
import { RADIANS } from '../geometry.ts';
import type { Clip, Joint, Key, KeyEase, Pose } from './format.ts';

const eases: Record<KeyEase, (share: number) => number> = {
  soft: (share) => share * share * (3 - 2 * share),
  snap: (share) => 1 - (1 - share) ** 3,
  fall: (share) => share * share,
  spring: (share) => 1 + 2.9 * (share - 1) ** 3 + 1.9 * (share - 1) ** 2,
  even: (share) => share,
  cut: (share) => share < 1 ? 0 : 1,
};

/** A key with nothing left out: all of one shape, which keeps posing fast. */
interface FullKey extends Pose {
  at: number;
  ease: (share: number) => number;
}

const fullKey = (
  { at, by = 'soft', x = 0, y = 0, turn = 0, wide = 1, high = 1, alpha = 1, aim = 0, fixed = 0 }: Key,
) => ({ at, ease: eases[by], x, y, turn, wide, high, alpha, aim, fixed }) satisfies FullKey;

const REST = [fullKey({ at: 0 })];
const compiled = new WeakMap<Clip, Map<string, FullKey[]>>();

function tracksOf(clip: Clip): Map<string, FullKey[]> {
  let tracks = compiled.get(clip);
  if (!tracks) {
    tracks = new Map(
      Object.entries(clip.tracks).map(([joint, keys]) => [joint, keys.length ? keys.map(fullKey) : REST]),
    );
    compiled.set(clip, tracks);
  }
  return tracks;
}

/** A clip at a moment from 0 to 1. */
export interface Playing {
  readonly clip: Clip;
  readonly moment: number;
}

/** Numbers that a joint takes in the result of `bend`: its matrix a, b, c, d, tx, ty, then its opacity. */
export const STRIDE = 7;

/**
 * Writes the matrices of all joints into `result`. Of several clips, the last that has keys for a joint
 * moves it. `aim` is the angle to the target: -90 above, 0 beside, 90 below.
 */
export function bend(
  joints: readonly Joint[],
  playing: readonly Playing[],
  aim: number,
  mirrored: boolean,
  result: Float64Array,
): void {
  const tracks = playing.map(({ clip }) => tracksOf(clip));
  for (let i = 0; i < joints.length; i++) {
    const joint = joints[i];
    let layer = playing.length;
    let found: FullKey[] | undefined;
    while (!found && --layer >= 0) found = tracks[layer].get(joint.name);
    const keys = found ?? REST;
    const moment = found ? playing[layer].moment : 0;
    let next = 0;
    while (next < keys.length - 1 && keys[next].at < moment) next++;
    const to = keys[next];
    const from = keys[Math.max(0, next - 1)];
    const t = to.ease(to.at > from.at ? Math.min(1, Math.max(0, (moment - from.at) / (to.at - from.at))) : 1);
    const s = 1 - t;

    const turn = from.turn * s + to.turn * t + (joint.turn ?? 0) + (from.aim * s + to.aim * t) * aim
      + (from.fixed * s + to.fixed * t) * (joint.usual ?? 0);
    const cos = Math.cos(turn * RADIANS);
    const sin = Math.sin(turn * RADIANS);
    const wide = from.wide * s + to.wide * t;
    const high = from.high * s + to.high * t;
    const px = joint.pivot[0];
    const py = joint.pivot[1];
    const c = -sin * high;
    const d = cos * high;
    let a = cos * wide;
    let b = sin * wide;
    let tx = px + from.x * s + to.x * t - a * px - c * py;
    let ty = py + from.y * s + to.y * t - b * px - d * py;
    if (joint.shift) {
      tx += joint.shift[0];
      ty += joint.shift[1];
    }
    if (mirrored && joint.readable !== undefined) {
      tx += 2 * joint.readable * a;
      ty += 2 * joint.readable * b;
      a = -a;
      b = -b;
    }

    const at = i * STRIDE;
    const up = joint.parent * STRIDE;
    const root = up < 0;
    const pa = root ? 1 : result[up];
    const pb = root ? 0 : result[up + 1];
    const pc = root ? 0 : result[up + 2];
    const pd = root ? 1 : result[up + 3];
    result[at] = pa * a + pc * b;
    result[at + 1] = pb * a + pd * b;
    result[at + 2] = pa * c + pc * d;
    result[at + 3] = pb * c + pd * d;
    result[at + 4] = pa * tx + pc * ty + (root ? 0 : result[up + 4]);
    result[at + 5] = pb * tx + pd * ty + (root ? 0 : result[up + 5]);
    result[at + 6] = joint.hidden && !found
      ? 0
      : (from.alpha * s + to.alpha * t) * (root ? 1 : result[up + 6]);
  }
}

/** The face that the clips want, if not the figure's own. */
export function moodOf(playing: readonly Playing[]): string | undefined {
  let name: string | undefined;
  for (const { clip, moment } of playing)
    for (const mood of clip.moods ?? []) if (mood.at <= moment) name = mood.name;
  return name;
}
