/*
 * Plays the pavilion through its buttons and checks what the player then sees and holds. Each test
 * opens a game of its own with a number of keys and, where needed, a changed record. Two tests
 * also compare the client's purse with the server's, which shows that the costs booked on the
 * client agree with what the server took.
 */
import { expect, test } from 'vitest';
import { heldOf } from '#kit';
import { itemType } from '#rules/items';
import { cellStatus } from '#rules/pavilion';
import { openPavilion, purses } from '#testing';
import { KEY, pavilion, TOKEN } from './record.ts';

test('a touch needs no choice and pays once; without a key it offers the packs', () => {
  // The one key pays for cell 7 and brings one token. Cell 8 then finds no key, and the packs
  // window opens instead.
  const game = openPavilion(1).tapNth('btn_cell', 7).acceptReward();
  expect({ keys: heldOf(KEY), tokens: heldOf(TOKEN) }).toEqual({ keys: 0, tokens: 1 });
  expect(purses(game).client).toEqual(purses(game).server);
  expect(game.tapNth('btn_cell', 8).find('UIhiddenBuy')).toBeDefined();
});

test('the automatic mode needs a choice, keeps it from floor to floor, and stops on a tenth', () => {
  const game = openPavilion(50, { floor: 8 });
  expect(game.tap('btn_auto').sees('请先选择大奖')).toBe(true);
  game.tap('btn_choose').tapNth('btn_choice', 0).tap('btn_sure').tap('btn_auto');
  // The button can be found again once the run has ended, so this waits for the stop on floor 10,
  // two floors above the start.
  game.until(() => game.find('btn_auto'), 40);
  expect(game.texts('UIhiddenArtifact/title')).toEqual(['藏宝阁10层']);
  expect(game.find('btn_choose/add')).toBeDefined();
  expect(purses(game).client).toEqual(purses(game).server);
});

test('the ruler marks four cells, once a floor', () => {
  // The ruler is used up from 2 to 1 here, so the later refusal comes from the once-a-floor rule
  // and not from an empty stock.
  const game = openPavilion(1, { ruler: 2, finalTreasure: itemType.zmCoin }).tap('btn_ruler').tap('btnOK');
  expect(pavilion.record.treasure.filter(({ status }) => status === cellStatus.marked)).toHaveLength(4);
  expect(game.texts('rulers')).toEqual(['x1']);
  expect(game.tap('btn_ruler').sees('本层已使用寻龙尺')).toBe(true);
  expect(game.tap('btn_auto').find('btnOK')).toBeDefined();
});

// The title counts within a hundred: 105 reads 5 and 130 reads 30, while 200 reads 100 and not 0.
test.each([[105, '藏宝阁5层', 0], [130, '藏宝阁30层', 6], [200, '藏宝阁100层', 0]])(
  'floor %i reads %s and locks %i prizes',
  (floor, title, locks) => {
    const game = openPavilion(0, { floor }).tap('btn_choose');
    expect(game.sees(title)).toBe(true);
    expect(game.texts('choices').filter((text) => text.endsWith('层解锁'))).toHaveLength(locks);
    // The corner lies outside the dialog, so the tap lands on `block`, which hides the chooser.
    game.tapAt({ x: 20, y: 20 }).wait(0.2);
    expect(game.find('choices')).toBeUndefined();
  },
);
