/** The music. How to read the scores is written at the top of `notation.ts`. */
import { type Recipe, sound } from '#content/recipes';
import { lianmeng } from './alliance.ts';
import { uijjc } from './arena.ts';
import { gameBg } from './battle.ts';
import { boboji } from './chickenWalk.ts';
import { jjc } from './duel.ts';
import { hallBg } from './hall.ts';
import { newyear } from './newYear.ts';
import { renderPiece } from './performer.ts';
import { houser } from './ranch.ts';

/** The band plays nothing above a third of this. */
const sampleRate = 32_000;

export const pieces = { hallBg, lianmeng, houser, gameBg, jjc, uijjc, newyear, boboji };

export const recipes: Recipe[] = Object.entries(pieces).map(([name, piece]) =>
  sound('sound', name, () => ({ sampleRate, takes: [renderPiece(piece, sampleRate)], loops: true }))
);
