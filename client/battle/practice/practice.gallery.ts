/*
 * Sets up still scenes of the skill show, each from a fresh game in which one general has fought
 * for some seconds.
 */
import { featureServices } from '#shared/featureServices';
import { type Gallery, startGame } from '#testing';

function watch(general: number, seconds: number) {
  const game = startGame();
  featureServices.showSkills?.(general);
  game.wait(seconds);
}

export const gallery: Gallery = {
  'practice-longest-text': () => watch(56, 6),
  'practice-warrior': () => watch(7, 5.3),
  'practice-archer': () => watch(53, 9),
  'practice-no-text': () => watch(1, 12),
};
