/*
 * Claims the stars of general 7 rank by rank and the milestone awards they open, then checks that
 * a reset doesn't let him earn the same stars again. The last test adds up the whole cast to show
 * that the final milestone can be reached.
 */
import { expect, test } from 'vitest';
import { generalNpc } from '#content/tables/generals/cast';
import { TOP_RANK } from '#rules/generals/growth';
import { catalogue } from '#content/tables/generals/recruit';
import { TestPlayer } from '../../testPlayer.ts';
import { addGeneral } from './roster.ts';

test('each rank gives its stars once, and each milestone its award', () => {
  const player = new TestPlayer();
  player.login();
  player.game.edit((context) => addGeneral(context, 7).jjLevel = 3);
  expect(() => player.ask('GetStar', { id: 63 })).toThrow('尚未拥有');
  expect(() => player.ask('GetStarAward', {})).toThrow('还差20');
  // Ranks 0 to 3 make four claims of 6 stars each.
  expect([0, 1, 2, 3].map(() => player.ask('GetStar', { id: 7 }).starNum)).toEqual([6, 12, 18, 24]);
  expect(() => player.ask('GetStar', { id: 7 })).toThrow('暂无星星');
  expect(player.ask('GetStarAward', {}).award.yxCoin).toBe(120);
  expect(() => player.ask('GetStarAward', {})).toThrow('还差56');
  player.ask('ResetGeneral', { id: 7 });
  player.ask('UpQuality', { id: 7 });
  // He is back at rank 1, but ranks 0 to 3 are already claimed.
  expect(() => player.ask('GetStar', { id: 7 })).toThrow('暂无星星');
  player.game.edit(({ account }) => account.handbook = { starNum: 30_000, sAwardID: 302 });
  expect(() => player.ask('GetStarAward', {})).toThrow('全部领取');
});

test('the whole cast at its highest rank reaches the last milestone', () => {
  const stars = generalNpc.reduce((sum, { quality }) => sum + quality * (TOP_RANK + 1), 0);
  expect(catalogue.at(-1)?.integral).toBe(25_000);
  expect(stars).toBeGreaterThanOrEqual(25_000);
});
