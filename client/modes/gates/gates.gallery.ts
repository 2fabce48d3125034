/*
 * Shows the gates window, and the pass from an earlier and a later account, each reached through
 * the challenge screen.
 */
import { type Gallery, type GameOptions, startGame } from '#testing';
import { openChallenge } from '#testing/expedition';

const openGates = (account: GameOptions['account']) => openChallenge(startGame({ account }), 'campGate');

export const gallery: Gallery = {
  'gates-four': () => openGates('stage2000'),
  'gates-pass': () => openGates('stage2000').tap('btn_tgbz'),
  'gates-pass-far': () => openGates('stage8600').tap('btn_tgbz'),
};
