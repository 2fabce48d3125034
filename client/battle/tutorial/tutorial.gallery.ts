/*
 * Registers pictures of chosen tutorial steps, each taken after a wait of 3.5, and two scenes that
 * need further play.
 */
import { battle, followFinger, type Gallery, playToStep, seesFinger } from '#testing';

const pictured = [0, 1, 3, 7, 8, 9, 11, 12, 14, 24, 25, 27, 28, 29, 35, 37];

/**
 * Padding to two digits turns step 3 into `tutorial-03`.
 */
export const gallery: Gallery = {
  ...Object.fromEntries(
    pictured.map((step) => [`tutorial-${String(step).padStart(2, '0')}`, () => playToStep(step).wait(3.5)]),
  ),

  /** The tip names the general whom the achievement gave. */
  'tutorial-15': () => followFinger(playToStep(14)),

  'tutorial-chase'() {
    const { player } = battle({ stage: 3, seats: { 0: 1, 1: 3, 2: 2 }, wave: [[1, 500, 0, 1]] });
    player.until(() => seesFinger(player), 60);
  },
};
