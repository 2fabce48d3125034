/** Plumes, capes, beards and tails swing along with whatever carries them. */
import type { Clip, Key } from '../board/index.ts';

interface Follower {
  carriers: string[];
  stiff: number;
  damp: number;
  reach: number;
  hangs: 1 | -1;
}
const follower = (
  carriers: string[],
  stiff: number,
  reach: number,
  hangs: 1 | -1,
  damp = 0.28,
): Follower => ({ carriers, stiff, damp, reach, hangs });

/** Each is a small pendulum on its carriers. Plumes stand up (-1), capes hang down (1). */
const followers: Record<string, Follower> = {
  plume: follower(['all', 'body', 'head'], 13, 32, -1, 0.18),
  cape: follower(['all', 'body'], 11, 20, 1),
  hair: follower(['all', 'body', 'head'], 14, 9, 1),
  beard: follower(['all', 'body', 'head'], 16, 14, 1),
  tail: follower(['all', 'body'], 18, 20, -1, 0.2),
};

const samples = 14;

/** Near enough to what the player does, for a pendulum's purposes. */
function swayOf(track: Key[] | undefined, moment: number): { x: number; turn: number } {
  const to = track?.find(({ at }) => at >= moment);
  if (!track || !to) return { x: 0, turn: 0 };
  const from = track.findLast(({ at }) => at < moment) ?? to;
  const share = to === from ? 1 : (moment - from.at) / (to.at - from.at);
  const between = (start = 0, end = 0) => start + (end - start) * share * share * (3 - 2 * share);
  return { x: between(from.x, to.x), turn: between(from.turn, to.turn) };
}

/** Swings a pendulum along with the clip and writes down its turns. */
function trail(clip: Clip, loops: boolean, { carriers, stiff, damp, reach, hangs }: Follower): Key[] {
  const steps = Math.max(60, Math.round(clip.seconds * 240));
  const dt = clip.seconds / steps;
  const carried = Array.from(
    { length: steps + 1 },
    (_, i) =>
      carriers.map((name) => swayOf(clip.tracks[name], i / steps))
        .reduce((sum, pose) => ({ x: sum.x + pose.x, turn: sum.turn + pose.turn }), { x: 0, turn: 0 }),
  );
  const keys: Key[] = [];
  let lag = 0;
  let speed = 0;
  for (let round = loops ? 3 : 0; round >= 0; round--) {
    for (let i = 0; i <= steps; i++) {
      const near = (shift: number) =>
        carried[loops ? (i + shift + steps) % steps : Math.max(0, Math.min(steps, i + shift))];
      const jolt = (name: 'x' | 'turn') =>
        (near(2)[name] - 2 * near(0)[name] + near(-2)[name]) / (2 * dt) ** 2;
      speed += (-stiff * stiff * lag - 2 * damp * stiff * speed - jolt('turn') + hangs * jolt('x') * 0.35)
        * dt;
      lag += speed * dt;
      const at = i / steps;
      if (round === 0 && i % Math.ceil(steps / samples) === 0 || round === 0 && i === steps) {
        const home = loops ? 1 : Math.min(1, (1 - at) * 6);
        keys.push({
          at: +at.toFixed(3),
          by: 'even',
          turn: +(Math.tanh(lag / reach / 1.6) * reach * home).toFixed(1),
        });
      }
    }
  }
  if (loops) keys[keys.length - 1].turn = keys[0].turn;
  return keys;
}

/** Tracks for the followers that the clip doesn't move by itself, unless they would hardly stir. */
export function followingTracks(clip: Clip, loops: boolean): Clip['tracks'] {
  const tracks = Object.entries(followers).filter(([name]) => !clip.tracks[name]).map(([name, follows]) =>
    [name, trail(clip, loops, follows)] as const
  );
  return Object.fromEntries(tracks.filter(([, keys]) => keys.some(({ turn = 0 }) => Math.abs(turn) > 0.6)));
}
