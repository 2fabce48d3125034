/*
 * Stages the capsule machine for the gallery. Each entry calls `open` for a game of its own, with
 * coins and turns prepared before the screen is entered, so no picture depends on another.
 */
import { type Gallery, startGame, tapEntry } from '#testing';
import { LUCKY_COIN } from './record.ts';

function open() {
  const game = startGame({
    account: 'stage600',
    prepare(context) {
      context.grant([[LUCKY_COIN, 380]]);
      context.bump('capsuleTurned', 120);
    },
  });
  return tapEntry(game, 'btn_twistEgg').wait(1);
}

export const gallery: Gallery = {
  'capsules-machine': open,
  'capsules-ten': () => open().tap('btn_ten').wait(0.55),
  'capsules-tasks': () => open().tap('UItwistEgg/btn_task').wait(1),
  'capsules-packs': () => open().tap('UItwistEgg/btn_buy').wait(1),
  'capsules-rank-rewards': () => open().tap('UItwistEgg/btn_rank').tap('btn_rankAward').wait(1),
};
