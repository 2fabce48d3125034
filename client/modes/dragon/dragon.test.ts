/*
 * Plays the dragon treasure through its windows and checks what the player sees against the
 * client's data and the server's account. Each test opens a game of its own, and some then bend
 * the network, the answers or the clock to reach a rare case.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { refresh } from '#net/request';
import { codeOf } from '#protocol/calls';
import { itemType } from '#rules/items';
import { secondsADay } from '#server/core/index';
import { loseReply } from '#testing';
import { openDragon, skipTeamFight, tapAway } from '#testing/ladders';
import { changeAnswer } from '#testing/standIns';
import { expect, test } from 'vitest';
import { dragonBox } from './record.ts';

test('a raid with two friends pays once and is watched to its end; the friends rest until midnight', () => {
  const game = openDragon().tapNth('btn_raid', 0).wait(0.5);
  // The third tap exceeds the limit of two and changes nothing, which is why usedFriend holds two
  // below.
  for (const friend of [0, 1, 2]) game.tapNth('UIdragonFriend/btn_pick', friend);
  game.tap('btn_true').until(() => game.find('Overblock'), 120).wait(1);
  const { items } = game.account;
  expect(items[itemType.dragonScore]).toBeGreaterThan(0);
  // What the client has booked from the reply must agree with the account on the server.
  expect(g_DataMgr.pinfo).toMatchObject({
    dragonCoin: items[itemType.dragonCoin],
    dragonScore: items[itemType.dragonScore],
  });
  expect(dragonBox.record.usedFriend).toHaveLength(2);
  expect(tapAway(game).sees('已夺得')).toBe(true);
  // The first friend rests by now, so this tap brings the tip and does not pick him.
  game.tapNth('btn_raid', 1).wait(0.5).tapNth('UIdragonFriend/btn_pick', 0);
  expect(game.sees('好友一天只能上阵一次')).toBe(true);

  // A whole day passes midnight whatever the hour at which the test began.
  game.server.moveClock(secondsADay);
  game.until(() => !game.sees('休息中'));
  expect(dragonBox.record.treasure.filter(({ hasDefeated }) => hasDefeated)).toEqual([]);
});

test('whoever has no answer about his friends can still raid alone', () => {
  const game = openDragon();
  // Swallows the request for the friend list alone; other frames go through unchanged.
  game.network.toServer = (frame, code) => code === codeOf('FriendList') ? [] : [frame];
  game.tapNth('btn_raid', 0).wait(0.5);
  // A list without an answer must not be shown as an empty one.
  expect(game.sees('暂时没有好友')).toBe(false);
  skipTeamFight(game.tap('btn_true'));
});

test('a raid whose reply was lost is not offered again', () => {
  const game = openDragon().tapNth('btn_raid', 0).wait(0.5).tapNth('UIdragonFriend/btn_pick', 0);
  loseReply(game, () => game.tap('btn_true'));
  expect([game.find('UIdragonFriend'), game.sees('已夺得')]).toEqual([undefined, true]);
});

test('of two treasures of one kind, the second can be raided once the first is won', () => {
  const game = openDragon();
  const [first] = dragonBox.record.treasure;
  // Both carry the same cfgId, so only the place tells them apart. The power of 777 shows that the
  // window opened for the second.
  const treasure = [{ ...first, hasDefeated: true }, { ...first, power: 777 }];
  changeAnswer(game, 'DragonTreasure', { treasure });
  refresh('DragonTreasure');
  game.wait(0.5).tapNth('btn_raid', 1).wait(0.5);
  expect(game.sees('推荐777')).toBe(true);
});

test('a lost raid pays nothing and leaves the treasure', () => {
  const game = openDragon();
  // A lord of level 1 against the treasure with the highest power is there to lose the fight.
  game.edit(({ account }) => account.lord.level = 1);
  const strongest = dragonBox.record.treasure.map(({ power }) => power);
  skipTeamFight(game.tapNth('btn_raid', strongest.indexOf(Math.max(...strongest))).tap('btn_true'));
  expect(game.find('UILianmengPk/awards')).toBeUndefined();
  expect(tapAway(game).sees('已夺得')).toBe(false);
});

test('three renewals a day cost 300 jade each, and the shop sells for dragon coins', () => {
  const game = openDragon({
    prepare: (context) => context.grant([[itemType.yxCoin, 1200]]),
  });
  const { yxCoin, dragonCoin } = g_DataMgr.pinfo;
  // The 1200 granted would pay for a fourth renewal too, so it is the daily limit that stops it,
  // and 3 * 300 = 900 is spent.
  for (let taps = 0; taps < 4; taps++) game.tap('btn_refresh');
  expect(game.sees('今日次数:0/3')).toBe(true);
  game.tap('UIdragonBox/btn_shop').wait(0.5).tapNth('btn_buy', 3).tap('btn_add').tap('btn_true')
    .acceptReward();
  expect(g_DataMgr.pinfo).toMatchObject({ yxCoin: yxCoin - 900, dragonCoin: dragonCoin - 20 });
  expect(game.sees('限购（3/5）')).toBe(true);
});
