/*
 * Drives the egg smash through requests, from the first day of one window to the start of the
 * next. A player is given items before he logs in, acts, and returns after the shared clock has
 * moved. The tests compare whole records, count pushes and read the mailbox, and so check that
 * refusals leave no trace, that changes are announced once, and that each count lasts for its day
 * or its window.
 */
import { expect, test } from 'vitest';
import { activityPlans } from '#rules/activities';
import { type Items, itemType, secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { ROUND_DAYS } from '../../shared/activity/rotation.ts';
import { TestPlayer, testServer } from '../../testPlayer.ts';

const { luckyEggCoin: hammer, medalEgg: goldStar, voucher } = itemType;
const who = { serverIndex: preparedServers.stage8600 };
const LOGIN_TASK = '9';
const HAMMER_TASK = '16';
const CHEAPEST_PACK = { goodsType: activityPlans.eggs.packs?.goodsType, goodsId: 8 };

/** A player on the first day of the event, who holds these items. */
function playerWith(items: Items): TestPlayer {
  const player = new TestPlayer(testServer(), who);
  player.game.edit((context) => context.grant(items), who);
  player.login();
  return player;
}

/**
 * A second login on the same game, because the tests look at what a returning player finds:
 * renewed tasks, letters and the next record.
 */
function daysLater(player: TestPlayer, days: number): TestPlayer {
  player.game.moveClock(days * secondsADay);
  const again = new TestPlayer(player.game, who);
  again.login();
  return again;
}

const lettersOf = (player: TestPlayer, title: string) =>
  player.ask('GetAllMail', {}).mailData.filter((letter) => letter.title === title);

// The items granted below set the limits: 9 hammers are one short of ten, and 59 stars do not pay
// for three of item 16. Asking for 21 is refused for the purchase limit although the stars fall
// short as well, so the limit is checked first. `__proto__` must count as an unknown task, not
// find what objects inherit.
test.each<[string, (player: TestPlayer) => unknown]>([
  ['只能砸一次或十次', (player) => player.ask('HitEgg', { times: -1 })],
  ['金锤不足', (player) => player.ask('HitEgg', { times: 10 })],
  ['积分不足', (player) => player.ask('EggPointsReward', { id: 1 })],
  ['任务尚未完成', (player) => player.ask('ClaimActivityTask', { taskId: HAMMER_TASK })],
  ['任务不存在', (player) => player.ask('ClaimActivityTask', { taskId: '__proto__' })],
  ['购买数量有误', (player) => player.ask('EggExchange', { id: 16, num: -1 })],
  ['超出限购次数', (player) => player.ask('EggExchange', { id: 16, num: 21 })],
  ['妖鸡金星不足', (player) => player.ask('EggExchange', { id: 16, num: 3 })],
  ['商品不存在', (player) => player.ask('EggExchange', { id: 1, num: 1 })],
])('refuses with "%s" and changes nothing', (text, cheat) => {
  const player = playerWith([[hammer, 9], [goldStar, 59]]);
  const before = player.ask('SmashEggs', {});
  expect(() => cheat(player)).toThrow(text);
  // The whole record is compared, so a handler that changes state before a later step refuses must
  // leave nothing behind.
  expect(player.ask('SmashEggs', {})).toEqual(before);
});

test('every change is followed by one push, and a request for the record by none', () => {
  const player = playerWith([[hammer, 10]]);
  player.ask('HitEgg', { times: 10 });
  // The request changes the hammers, the points and a task, yet one push covers them all.
  expect(player.heard('SmashEggs')).toHaveLength(1);
  const record = player.ask('SmashEggs', {});
  expect(record).toMatchObject({
    drawTimes: 10,
    luckyEggCoin: 0,
    taskProcesses: { [HAMMER_TASK]: { num: 5 } },
  });
  // Still the one push from the hit: asking for the record is answered by the reply alone.
  expect(player.heard('SmashEggs')).toHaveLength(1);
});

test('tasks are claimed once a day, while packs and points rewards count for the whole window', () => {
  let player = playerWith([[voucher, 1000], [hammer, 80]]);
  // These helpers read the variable `player` when called, so after it is reassigned below they act
  // for the player of the next day.
  const claimTask = () => player.ask('ClaimActivityTask', { taskId: LOGIN_TASK });
  const claimReward = () => player.ask('EggPointsReward', { id: 1 });
  const buyPack = () => player.ask('VoucherPurchase', CHEAPEST_PACK);
  for (let round = 0; round < 8; round++) player.ask('HitEgg', { times: 10 });
  // Two purchases use up the pack's limit, which the next day must not renew.
  for (const request of [claimTask, claimReward, buyPack, buyPack]) request();
  expect(claimTask).toThrow('已领取');

  player = daysLater(player, 1);
  expect(claimTask().award.yxCoin).toBe(20);
  expect(claimReward).toThrow('已领取');
  expect(buyPack).toThrow('售罄');
});

test('after a window the ranking pays, and the record is the next one, clean but for the hammers', () => {
  const first = playerWith([[hammer, 13], [goldStar, 50]]);
  const { startTime } = first.ask('SmashEggs', {});
  first.ask('HitEgg', { times: 10 });
  first.ask('EggExchange', { id: 16, num: 1 });

  // The window lasts seven days, so it has just closed and the record already shows the start of
  // the next round.
  const between = daysLater(first, 7);
  const record = between.ask('SmashEggs', {});
  expect(record).toMatchObject({
    startTime: startTime + ROUND_DAYS * secondsADay,
    drawTimes: 0,
    medal: 0,
    luckyEggCoin: 3,
  });
  // Both maps must be empty together: neither purchases nor task progress may pass into the next
  // round. The 3 hammers are what is left of 13 after ten hits.
  expect({ ...record.shop, ...record.taskProcesses }).toEqual({});
  expect(() => between.ask('HitEgg', { times: 1 })).toThrow('活动暂未开启');
  expect(lettersOf(between, '砸金蛋排行奖励')).toHaveLength(1);
  expect(lettersOf(between, '砸金蛋开张了')).toHaveLength(1);

  // The rest of the round brings the clock to the opening of the next window, which sends a second
  // welcome letter.
  const next = daysLater(between, ROUND_DAYS - 7);
  expect(lettersOf(next, '砸金蛋开张了')).toHaveLength(2);
  // The ranking starts anew too, so a player without points in this window has rank 0.
  expect(next.ask('EggRank', {}).userRank).toBe(0);
});
