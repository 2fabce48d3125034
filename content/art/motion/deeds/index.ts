/**
 * How generals fight, by what they hold. Stances face right; the blow is a held key pose.
 * Each manner has `attack`, `skill` (larger, with a pause before the blow) and its joke, `idle2`.
 */
import { felt } from '../acting.ts';
import { bash, chop, punch, swing, thrust } from './melee.ts';
import { hurl, shoot } from './missiles.ts';
import { cast, drink, pipe, play } from './spells.ts';

/** With the faces that belong to it: effort, pride, and a cut thumb. */
export const deeds = {
  thrust: { ...thrust, idle2: felt(thrust.idle2, ['happy', 0.56, 0.96]) },
  swing: { ...swing, idle2: felt(swing.idle2, ['hurt', 0.46, 0.86]) },
  chop: {
    ...chop,
    skill: felt(chop.skill, ['hurt', 0.22, 0.5]),
    idle2: felt(chop.idle2, ['hurt', 0.4, 0.68]),
  },
  shoot: { ...shoot, idle2: felt(shoot.idle2, ['happy', 0.42, 0.94]) },
  throw: { ...hurl, idle2: felt(hurl.idle2, ['happy', 0.86, 1.1]) },
  cast: {
    ...cast,
    skill: felt(cast.skill, ['blink', 0.16, 0.56]),
    idle2: felt(cast.idle2, ['blink', 0.14, 0.38], ['happy', 0.56, 0.94]),
  },
  play: {
    ...play,
    skill: felt(play.skill, ['happy', 0.2, 0.94]),
    idle2: felt(play.idle2, ['happy', 0.2, 0.9]),
  },
  pipe: {
    ...pipe,
    skill: felt(pipe.skill, ['blink', 0.2, 0.54]),
    idle2: felt(pipe.idle2, ['blink', 0.14, 0.8]),
  },
  drink: { ...drink, idle2: felt(drink.idle2, ['happy', 0.1, 0.46], ['dizzy', 0.6, 0.94]) },
  punch: { ...punch, skill: felt(punch.skill, ['hurt', 0.14, 0.36]) },
  bash: {
    ...bash,
    skill: felt(bash.skill, ['hurt', 0.2, 0.5]),
    idle2: felt(bash.idle2, ['hurt', 0.72, 0.92]),
  },
};

export type Manner = keyof typeof deeds;

/** What is heard at the blow. */
export const soundOfManner: Record<Manner, string> = {
  thrust: 'ci',
  swing: 'swag1',
  chop: 'swag2',
  shoot: 'shejian',
  throw: 'swag3',
  cast: 'swag3',
  play: 'hitding',
  pipe: 'swag3',
  drink: 'shui',
  punch: 'swag2',
  bash: 'hitdun',
};
