/*
 * Opens the leaderboards from their main entry and checks the own row, the captions and the player
 * cards, also while replies are lost or slow.
 */
import { startGame, tapEntry } from '#testing';
import { expect, test } from 'vitest';

test('each tab shows its own board with the player’s value, and a place or a row opens that player’s card', () => {
  const game = tapEntry(startGame({ account: 'stage300' }), 'btn_rank').wait(0.5);
  expect([game.texts('ownRow').includes('战力'), game.sees('已通关')]).toEqual([true, false]);
  game.tap('UIRank/btn_gk');
  expect(game.texts('ownRow')).toEqual(expect.arrayContaining(['关卡', '300']));
  expect(game.tap('player0').wait(0.5).sees('主公详情')).toBe(true);
  expect(game.tap('heroLook/btn_back').wait(0.5).tapNth('rankRow', 1).wait(0.5).sees('主公详情')).toBe(true);
});

test('while a board is on its way, the one on show keeps its caption', () => {
  const game = tapEntry(startGame({ account: 'stage300' }), 'btn_rank').wait(0.5);
  // The replies are lost, so neither tap may move the caption away from the first board.
  game.network.swallow();
  game.tap('UIRank/btn_gk').tap('btn_zgzl');
  expect(game.texts('ownRow')).toContain('战力');
});

test('on a slow line, the tab that was tapped last shows its board', () => {
  const game = tapEntry(startGame({ account: 'stage300' }), 'btn_rank').wait(0.5);
  game.network.latency = 0.5;
  // The stage board is chosen again after btn_zgzl, so a reply for btn_zgzl that arrives later
  // isn't drawn.
  game.tap('UIRank/btn_gk').tap('btn_zgzl').tap('btn_gk').wait(4);
  expect(game.texts('ownRow')).toContain('关卡');
});
