import { guideLine } from '#core/guide';
import { followTutorial, type Gallery, seesFinger, startGame } from '#testing';

// dprint-ignore
const pictured = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 24, 25, 26, 27, 28, 29, 33, 35, 36, 37, 38];

function playTo(step: number): void {
  const game = startGame({ account: 'new' });
  followTutorial(game, () => guideLine.listener?.shown === step && seesFinger(game));
  game.wait(3.5);
}

export const gallery: Gallery = Object.fromEntries(
  pictured.map((step) => [`tutorial-${String(step).padStart(2, '0')}`, () => playTo(step)]),
);
