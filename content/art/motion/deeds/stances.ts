/** The words in which the key poses of a fight are written. They face right. */
import type { Clip } from '../../board/index.ts';
import { acted, type Beat, mixed, squash, type Stance } from '../acting.ts';
import { usualStance } from '../stance.ts';

export interface Deeds {
  attack: Clip;
  skill: Clip;
  idle2: Clip;
}

export const stand: Stance = {};

/** Arms keep their direction in the yard, however far the body leans. */
function steadied(stance: Stance): Stance {
  const lean = (stance.all?.turn ?? 0) + (stance.body?.turn ?? 0);
  const held = (['armL', 'armR'] as const).filter((arm) => stance[arm]?.turn !== undefined);
  return mixed(
    stance,
    ...held.map((arm) => ({ [arm]: { ...stance[arm], turn: (stance[arm].turn ?? 0) - lean } })),
  );
}

export const act = (seconds: number, beats: Beat[], blow?: number): Clip =>
  acted(seconds, beats.map(([at, stance, by]): Beat => [at, steadied(stance), by]), blow);

/** Where arm and weapon point, as on a clock face in degrees: 0 up, 90 right, 180 down. `aim` follows the target. */
export function wield(arm: number, tip: number, { x = 0, y = 0, aim = 0 } = {}): Stance {
  const turn = arm - usualStance.armR;
  return { armR: { turn, x, y, aim, fixed: 1 }, weapon: { turn: tip - usualStance.weapon - turn, fixed: 1 } };
}

export const free = (arm: number, x = 0, y = 0): Stance => ({
  armL: { turn: arm - usualStance.armL, x, y, fixed: 1 },
});

/** The whole body: lean forward, step, crouch (below 1) or stretch (above 1), and the head's own turn. */
export const torso = (lean: number, x = 0, high = 1, nod = -lean * 0.6, y = 0): Stance => ({
  all: { x, y, ...squash(high) },
  body: { turn: lean, aim: 0.08 },
  head: { turn: nod, aim: 0.1 },
});

export const legs = (left: number, right: number, liftLeft = 0, liftRight = 0): Stance => ({
  legL: { x: left, y: -liftLeft },
  legR: { x: right, y: -liftRight },
});

const atLips: Stance = { armR: { x: -4, y: -6, turn: 4 }, weapon: { turn: 2 } };

export const blow = (lean: number, high: number, x = 0, y = 0): Stance =>
  mixed(torso(lean, x, high, lean * 0.4, y), atLips, free(138, 0, -20));
