/*
 * Checks the two races of the ranking, first with a slow network and then with the player's own
 * row and a bought pack.
 */
import { expect, test } from 'vitest';
import { itemType } from '#rules/items';
import { startGame, tapEntry } from '#testing';

test('a race that is chosen before the first list has come shows its own', () => {
  const game = startGame({ account: 'stage150' });
  // The delay leaves time to tap the second tab before the first list arrives, which must then be
  // ignored.
  game.network.latency = 0.5;
  tapEntry(game, 'btn_sevenRank').tap('btn_stage').wait(3);
  expect(game.texts('ranks').join()).toContain('关卡');
});

test('each race shows the player his own place and score, and a pack counts down', () => {
  const game = startGame({
    account: 'stage150',
    // 128 vouchers pay for one pack of 1.28元, and that purchase takes its limit from 10 to 9.
    prepare: (context) => context.grant([[itemType.voucher, 128]]),
  });
  tapEntry(game, 'btn_sevenRank').wait(0.5);
  expect(game.texts('ownRow')).toContain('战力');
  expect(game.texts('ownRow')).not.toContain('未上榜');
  game.tap('btn_stage');
  expect(game.texts('ownRow')).toEqual(expect.arrayContaining(['关卡', String(game.account.gkNum)]));

  game.tap('btn_pack').tapText('1.28元').tap('btnOK').acceptReward();
  expect(game.sees('限购次数9/10')).toBe(true);
});
