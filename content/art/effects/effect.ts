/**
 * Effects are puppets like everyone else: drawings with keys. A burst has the clip `animation`; what lasts
 * has `appear`, `loop` and `disappear`. They are drawn in the units of figures, for a common chicken.
 */
import { type Art, type Clip, drawn, finer, type Key, mapValues, type Part, place,
  type Point } from '../board/index.ts';

export interface Effect {
  parts: Part[];
  clips: Record<string, Clip>;
}

interface Layered extends Art {
  layer?: 'ground' | 'behind';
}

/** One drawing around 0, 0: its keys, then its place, size and turn at rest. */
export type Sprite = [art: Layered, keys?: Key[], at?: Point, size?: number, turn?: number];

/** A drawing that has keys for each clip in which it is seen. */
export type Actor = [art: Layered, acts: Record<string, Key[]>, at?: Point, size?: number, turn?: number];

type Happening = [at: number, name: string];
type Act = [seconds: number, ...events: Happening[]];

/** How flat a circle on the ground looks. */
export const slant = 0.42;

export const still: Key[] = [{ at: 0 }];

export const painted = (paint: string): Art => ({ rim: '', paint });

/** Drawn as seen from above; it is shown lying on the ground. */
export const lying = (art: Art): Layered => ({ ...painted(art.paint), layer: 'ground' });

/** Upright, but drawn before the fighter: faces stay free. */
export const behind = (art: Art): Layered => ({ ...art, layer: 'behind' });

/** For art that is drawn where it belongs: it turns and grows around the pin. */
export const pinned = (art: Art, [x, y]: Point, keys?: Key[]): Sprite => [place(art, -x, -y), keys, [x, y]];

export const around = (count: number, draw: (angle: number, i: number) => Sprite, from = 0): Sprite[] =>
  Array.from({ length: count }, (_, i) => draw(from + i * 360 / count, i));

export const backToFront = ([, , one = [0, 0]]: Sprite, [, , other = [0, 0]]: Sprite) => one[1] - other[1];

export const shifted = (keys: Key[], [x, y]: Point): Key[] =>
  x || y ? keys.map((key) => ({ ...key, x: (key.x ?? 0) + x, y: (key.y ?? 0) + y })) : keys;

/**
 * The joints of one actor, each with its keys by clip. Place and turn are left to the joints, so that the
 * twenty flames of a fire are one picture. What turns on the ground hangs on a joint that flattens it.
 */
function jointsOf([art, acts, at = [0, 0], size = 1, turn = 0]: Actor, z: number): [Part, Actor[1]][] {
  const name = `p${z}`;
  const whole = painted(drawn(place(size > 1.2 ? finer(art, 1 / size ** 0.7) : art, 0, 0, 0, size)));
  const part: Part = { name, z, pivot: [0, 0], art: whole, turn, below: art.layer !== undefined };
  const placed = mapValues(acts, (keys) => shifted(keys, at));
  if (art.layer !== 'ground') return [[part, placed]];
  if (!Object.values(acts).flat().some((key) => key.turn)) {
    return [[{ ...part, art: painted(`<g transform="scale(1 ${slant})">${whole.paint}</g>`) }, placed]];
  }
  const ground: Part = { name: `${name}ground`, z, pivot: [0, 0], art: painted('') };
  const flat = mapValues(acts, () => shifted([{ at: 0, high: slant }], at));
  return [[ground, flat], [{ ...part, parent: ground.name }, acts]];
}

/** One puppet with several clips. */
export function acting(actors: Actor[], acts: Record<string, Act>): Effect {
  const joints = actors.flatMap(jointsOf);
  const names = Object.keys(acts);
  return {
    parts: joints.map(([part, own]) => ({ ...part, hidden: names.some((name) => !own[name]) })),
    clips: mapValues(acts, ([seconds, ...events], name) => ({
      seconds,
      tracks: Object.fromEntries(
        joints.filter(([, own]) => own[name]).map(([part, own]) => [part.name, own[name]]),
      ),
      ...events.length > 0
        && { events: events.map(([at, cue]) => ({ at, name: cue })).sort((one, other) => one.at - other.at) },
    })),
  };
}

/** `events` tell the game when the blow lands and what to play: `hit`, `sound_…`. */
export const burst = (seconds: number, sprites: Sprite[], ...events: Happening[]): Effect =>
  acting(sprites.map(([art, keys = still, ...rest]): Actor => [art, { animation: keys }, ...rest]), {
    animation: [seconds, ...events],
  });

interface Lasting {
  /** How each piece leaves; without it the whole goes up in a puff of nothing. */
  leave?: (i: number) => Key[];
  /** Of every round of the loop. */
  events?: Happening[];
}

/** Springs into being, goes on as its keys say, and leaves. */
export function lasting(seconds: number, sprites: Sprite[], { leave, events = [] }: Lasting = {}): Effect {
  const actors = sprites.map(([art, loop = still, ...rest], i): Actor => {
    const waiting = [{ ...loop[0], at: 0 }];
    return [art, { appear: waiting, loop, disappear: leave?.(i) ?? waiting }, ...rest];
  });
  const effect = acting(actors, {
    appear: [0.25],
    loop: [seconds, ...events],
    disappear: [leave ? 0.5 : 0.25],
  });
  const { appear, disappear } = effect.clips;
  appear.tracks.all = [{ at: 0, wide: 0.2, high: 0.2, alpha: 0 }, { at: 1, by: 'spring' }];
  if (!leave) disappear.tracks.all = [{ at: 0 }, { at: 1, wide: 1.25, high: 1.25, alpha: 0, by: 'fall' }];
  return effect;
}
