/*
 * Scripts the scenes of the dice board and its windows, each in a fresh game that opens at the
 * board with items in the purse. The waits choose the moment that a scene shows.
 */
import { itemType } from '#rules/items';
import { type Gallery, startGame, tapEntry } from '#testing';
import { FIXED_DIE, MEDAL, RANDOM_DIE } from './record.ts';

function open() {
  const game = startGame({
    account: 'stage1000',
    prepare: (context) =>
      context.grant([[RANDOM_DIE, 999], [FIXED_DIE, 12], [MEDAL, 356], [itemType.diceScore, 70]]),
  });
  return tapEntry(game, 'btn_zillionaire').wait(0.5);
}

/**
 * A fixed die makes every run alike. From the start, a five leads to cell 6, an event cell, which
 * the scenes of the event need.
 */
const throwFive = () => open().tap('btn_fixedDice').tap('point5').tap('btn_confirm');

export const gallery: Gallery = {
  'dice-board': open,
  'dice-walking': () => throwFive().wait(1.6),
  'dice-points': () => open().tap('btn_fixedDice').tap('point3').wait(0.5),
  'dice-event': () => throwFive().wait(5).acceptReward(),
  'dice-odds': () => throwFive().wait(5).acceptReward().tap('btn_event').wait(0.5),
  'dice-tasks': () => open().tap('btn_dailyTask').wait(1),
  'dice-laps': () => open().tap('btn_lapRunner').wait(1),
  'dice-pass': () => open().tap('btn_plutocracy').wait(1),
  'dice-shop': () => open().tap('btn_creditsExchange').wait(1),
  'dice-packs': () => open().tap('btn_regalGift').wait(1),
};
