/*
 * Builds the tower's gallery scenes from games with a prepared account, then drives them by taps
 * and drags to the wanted state. One scene skips the tower and shows `UI_JubaoTower` on a fresh
 * game.
 */
import { Tool } from '#core/Tool';
import { type Gallery, startGame } from '#testing';
import { UI_JubaoTower } from './UI_JubaoTower.ts';

/** The tower with so many floors, the lowest of which has worked longest. */
function tower(floors: number, level = 1) {
  const game = startGame({
    prepare(context) {
      const ids = Array.from({ length: floors }, (_, index) => index + 1);
      // At level 1, floor 1 has worked 12,000 seconds and floor 6 only 2,000; at level 20, floor
      // 30 has worked 8,000.
      context.account.floors.seats = ids.map((id) => ({
        id,
        level,
        since: context.now - Math.round(12_000 * level / id),
      }));
      context.grant([[3, 700], [4, 900]]);
    },
  });
  Tool.jumpTo(10201);
  return game.wait(1.6);
}

export const gallery: Gallery = {
  'floors-0': () => tower(0),
  'floors-2': () => tower(2),
  'floors-6': () => tower(6).drag({ x: 370, y: 300 }, { x: 370, y: 900 }, 2).wait(1),
  'floors-30': () => tower(30, 20),
  'floors-expand': () => tower(3).tap('kuoj'),
  'floors-built': () => tower(1).tap('kuoj').tap('btn_kuoj'),
  'floors-detail': () => tower(6).tap('btn_click'),
  'floors-detail-top': () => tower(30, 20).tap('btn_click'),
  'floors-bare': () => {
    startGame();
    UI_JubaoTower.show();
  },
  'floors-collect': () => tower(30, 20).tap('UIchuz/btn_lq'),
};
