/*
 * Shows each of the three caverns at a different difficulty, for the gallery.
 */
import { type Gallery, type GameOptions, startGame } from '#testing';
import { openChallenge } from '#testing/expedition';

const openCaverns = (account: GameOptions['account']) => openChallenge(startGame({ account }), 'cavern');

/**
 * The waits of 0.5 seconds outlast the boss's spring of 0.35 seconds.
 */
export const gallery: Gallery = {
  'caverns-gold': () => openCaverns('stage150'),
  'caverns-crystal': () => openCaverns('stage2000').tap('btn_yjkd').tap('btn_right').wait(0.5),
  'caverns-battlefield': () =>
    openCaverns('stage2000').tap('btn_ygzc').tap('btn_right').tap('btn_right').wait(0.5),
};
