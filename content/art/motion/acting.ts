/** The animator's tools: key poses in, clips out; what hangs and what stands up follows by itself. */
import { secondsAhead } from '#content/sound/effects/timing';
import type { Clip, Key, KeyEase, Pose } from '../board/index.ts';
import { followingTracks } from './followers.ts';

/** A key pose of the whole figure. Parts that it doesn't name are at rest; one may arrive in another way than the rest (`by`). */
export type Stance = Record<string, Partial<Pose> & { by?: KeyEase }>;
export type Beat = [at: number, stance: Stance, by?: KeyEase];

/** Lower and wider, or higher and narrower: the toy keeps its volume. */
export const squash = (high: number): Partial<Pose> => ({ high, wide: 1 + (1 - high) * 0.7 });

/** Several stances as one; later ones win part by part. */
export const mixed = (...stances: Stance[]): Stance => Object.assign({}, ...stances);

/** The same stance, but weaker or stronger. */
export function eased(stance: Stance, strength: number): Stance {
  const atRest = (field: string) => ['wide', 'high', 'alpha'].includes(field) ? 1 : 0;
  const scaled = (field: string, value: number | KeyEase) =>
    typeof value === 'number' ? atRest(field) + (value - atRest(field)) * strength : value;
  return Object.fromEntries(
    Object.entries(stance).map((
      [part, pose],
    ) => [
      part,
      Object.fromEntries(Object.entries(pose).map(([field, value]) => [field, scaled(field, value)])),
    ]),
  );
}

/** The same clip with some parts turning less: wings that are spread already need little. */
export function calmed(clip: Clip, parts: string[], share: number): Clip {
  const calm = (track: Key[]) => track.map((key) => ({ ...key, turn: (key.turn ?? 0) * share }));
  const tracks = Object.entries(clip.tracks).map((
    [part, track],
  ) => [part, parts.includes(part) ? calm(track) : track]);
  return { ...clip, tracks: Object.fromEntries(tracks) };
}

/** Several beats at equal distances, which go through some stances again and again. */
export const inTurn = (from: number, to: number, times: number, stances: Stance[], by?: KeyEase): Beat[] =>
  Array.from(
    { length: times },
    (_, i): Beat => [from + (to - from) * i / (times - 1), stances[i % stances.length], by],
  );

/** A quick quiver around a stance: effort before a blow, or rage. */
export function quiver(from: number, to: number, stance: Stance, times: number, reach = 3): Beat[] {
  const aside = (x: number): Stance => ({ ...stance, all: { ...stance.all, x: (stance.all?.x ?? 0) + x } });
  return inTurn(from, to, times + 1, [aside(-reach), aside(reach)], 'even');
}

/** Signs above the head (drawn in `marks.ts`): a stance that names one shows it, all others hide it. */
export const markNames = ['idea', 'sleep', 'dizzy', 'sweat', 'anger', 'note'] as const;
export type MarkName = typeof markNames[number];
export const mark = (name: MarkName, pose: Partial<Pose> = {}): Stance => ({ [name]: pose });
const absent: Partial<Pose> = { alpha: 0, wide: 0.3, high: 0.3, y: 14 };
const unnamed = (part: string) => markNames.some((name) => name === part) ? absent : {};

function tracksOf(beats: Beat[]): Clip['tracks'] {
  const parts = new Set(beats.flatMap(([, stance]) => Object.keys(stance)));
  return Object.fromEntries(
    [...parts].map(
      (part) => [
        part,
        beats.map(([at, stance, by]): Key => ({
          at: +at.toFixed(3),
          ...by && { by },
          ...stance[part] ?? unnamed(part),
        })),
      ],
    ),
  );
}

/** Faces that figures can make. */
export type MoodName = 'blink' | 'happy' | 'hurt' | 'dizzy';

export const withTracks = (clip: Clip, tracks: Clip['tracks']): Clip => ({
  ...clip,
  tracks: { ...clip.tracks, ...tracks },
});

/** A clip that starts and ends at rest, unless a beat stands at 0 or 1. At `blow` it raises `hit`. */
export function acted(seconds: number, beats: Beat[], blow?: number): Clip {
  const restAt = (at: number): Beat[] => beats.some(([moment]) => moment === at) ? [] : [[at, {}]];
  const clip: Clip = {
    seconds,
    tracks: tracksOf([...restAt(0), ...beats, ...restAt(1)]),
    events: blow === undefined ? undefined : [{ at: blow, name: 'hit' }],
  };
  return withTracks(clip, followingTracks(clip, false));
}

/** A clip whose last beat is its first. */
export function cycle(seconds: number, beats: Beat[]): Clip {
  const clip: Clip = { seconds, tracks: tracksOf(beats) };
  return withTracks(clip, followingTracks(clip, true));
}

/** A clip with faces: each from one moment to another. */
export const felt = (clip: Clip, ...moods: [name: MoodName, from: number, to: number][]): Clip => ({
  ...clip,
  moods: moods.flatMap(([name, from, to]) => [{ at: from, name }, { at: to }]),
});

/** What the rules do at a blow: strike, let one or several shots fly, or nothing that touches the other side. */
export type Blow = 'hit' | 'shoot' | 'shoot2' | 'shoot3' | 'shoot5' | 'buff';

/** The same clip raising `blow` at each of its blows. A sound starts ahead, so that it is loudest at the blow. */
export function raising(clip: Clip, blow: Blow, sound?: string): Clip {
  const events = clip.events?.flatMap(({ at }) => [
    ...sound ? [{ at: Math.max(0, at - secondsAhead(sound) / clip.seconds), name: `sound_${sound}` }] : [],
    { at, name: blow },
  ]);
  return { ...clip, events: events?.sort((one, other) => one.at - other.at) };
}

/** The same clip playing a sound at one moment more. */
export const sounding = (clip: Clip, at: number, sound: string): Clip => ({
  ...clip,
  events: [...clip.events ?? [], { at, name: `sound_${sound}` }].sort((one, other) => one.at - other.at),
});

/** One clip after the other; both begin and end at rest. */
export function chained(first: Clip, second: Clip): Clip {
  const seconds = first.seconds + second.seconds;
  const split = first.seconds / seconds;
  const inOrder = <Timed extends { at: number }>(early: Timed[] = [], late: Timed[] = []): Timed[] => [
    ...early.map((item) => ({ ...item, at: Math.min(1, item.at) * split })),
    ...late.map((item) => ({ ...item, at: split + item.at * (1 - split) })),
  ];
  const track = (name: string): Key[] => {
    const resting = [0, 1].map((at) => ({ at, ...unnamed(name) }));
    return inOrder(first.tracks[name] ?? resting, (second.tracks[name] ?? resting).slice(1));
  };
  const names = Object.keys({ ...first.tracks, ...second.tracks });
  return {
    seconds,
    tracks: Object.fromEntries(names.map((name) => [name, track(name)])),
    events: inOrder(first.events, second.events),
    moods: inOrder(first.moods, second.moods),
  };
}
