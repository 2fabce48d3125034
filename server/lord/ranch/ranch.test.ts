/*
 * Follows a player through the ranch: the daily visit, the throwing of ropes, renewals and the
 * shop. Most tests place horses, items or jade in the account beforehand, so that the outcome does
 * not hang on a random draw. The clock is moved by hand to reach a new day.
 */
import { expect, test } from 'vitest';
import { racetrack } from '#content/tables/lord/ranch';
import { type Context, itemType, secondsADay } from '../../core/index.ts';
import { TestPlayer } from '../../testPlayer.ts';

const WOODEN_HORSE = 501101;
const DI_LU = 501501;

/**
 * Stage 260 is the first at which the ranch is open. The caller's changes come after it and before
 * the login.
 */
function rancher(prepare: (context: Context) => void = () => {}): TestPlayer {
  const player = new TestPlayer();
  player.game.edit((context) => {
    context.account.gkNum = 260;
    prepare(context);
  });
  player.login();
  return player;
}

// The chances of the five qualities must come to 100 at every level; the list of levels that fail
// this is compared with an empty one, so a failure names them.
test('the odds of every level add up, and meet the rows from which they are derived', () => {
  expect(racetrack.filter(({ probability }) => probability.reduce((sum, odds) => sum + odds) !== 100))
    .toEqual([]);
  expect([1, 5, 20, 30].map((level) => racetrack[level - 1].probability))
    .toEqual([[90, 10, 0, 0, 0], [78, 20, 1, 1, 0], [13, 31, 30, 21, 5], [3, 5, 40, 37, 15]]);
});

test('a newcomer finds the wooden horse first, and every day gives five ropes once', () => {
  // One stage too early is refused, with the needed stage in the message.
  expect(() => rancher(({ account }) => account.gkNum = 259).ask('RanchData', {})).toThrow('260');
  const player = rancher();
  const first = player.ask('RanchData', {});
  expect(first.racecourseBuyStata).toHaveLength(10);
  expect(first.racecourseBuyStata[0]).toEqual({ id: WOODEN_HORSE, num: 20 });
  expect(player.ask('RanchData', {})).toEqual(first);
  expect(player.ask('GetCoin', {}).ropeNum).toBe(5);

  player.ask('Lasso', { horseId: 1, ropeId: 20 });
  player.game.moveClock(3 * secondsADay);
  const next = player.ask('RanchData', {});
  // Five ropes, less the one thrown, plus five for the new day make 9. Three days have passed, but
  // ropes are given only for the day of the visit.
  expect(player.ask('GetCoin', {}).ropeNum).toBe(9);
  expect(next.racecourseBuyStata.filter(({ num }) => num === 0)).toEqual([]);
  expect(next.horseTask.filter(({ num }) => num > 0)).toEqual([]);
});

test('a miss earns experience, a hit takes health, and the last hit brings brands and the mount', () => {
  const player = rancher((context) => {
    context.account.ranch.field = [{ id: WOODEN_HORSE, num: 20 }, { id: DI_LU, num: 60 }];
    context.grant([[20, 2], [21, 1]]);
  });
  // Place 0 is a miss: it brings the rope's 10 experience and an empty award.
  expect(player.ask('Lasso', { horseId: 0, ropeId: 20 })).toMatchObject({ racecourseExp: 10, award: {} });
  expect(player.ask('Lasso', { horseId: 2, ropeId: 20 }).racecourseChangeStata).toEqual({
    id: DI_LU,
    num: 40,
  });
  // The horse has 40 health left, which the stronger rope takes at once. Experience goes from 20
  // to 70, for the rope and the catch together.
  const caught = player.ask('Lasso', { horseId: 2, ropeId: 21 });
  expect(caught).toMatchObject({
    racecourseExp: 70,
    racecourseBuyStata: [{ num: 20 }, { num: 0 }],
    award: { silverHorseBrand: 15, horseData: [{ sID: DI_LU }] },
  });
  // Taking the id modulo 100 leaves its last two digits, 11 for task 110011.
  expect(caught.horseTask.filter(({ num }) => num > 0).map(({ id }) => id % 100)).toEqual([
    11,
    12,
    13,
    18,
    19,
    20,
  ]);

  expect(() => player.ask('Lasso', { horseId: 2, ropeId: 20 })).toThrow('已被捕获');
  // Horse 1 is still free, so this refusal is about the rope, of which the player has none.
  expect(() => player.ask('Lasso', { horseId: 1, ropeId: 22 })).toThrow('不足');
  expect(player.ask('ClaimRanchTask', { id: 110011 }).award).toEqual({ horseSoul: 50 });
  expect(() => player.ask('ClaimRanchTask', { id: 110011 })).toThrow('已领取');
  expect(() => player.ask('ClaimRanchTask', { id: 110012 })).toThrow('尚未完成');
});

test('renewals of the field cost jade, raise the ranch and run out', () => {
  const player = rancher(({ account }) => account.items[itemType.yxCoin] = 400);
  expect([1, 2, 3].map(() => player.ask('RenewRanch', {}).racecourseLv)).toEqual([1, 1, 2]);
  // The three renewals cost 100 jade each. The 100 left would pay for a fourth, so it is the daily
  // number that refuses it.
  expect(() => player.ask('RenewRanch', {})).toThrow('次数已用完');
  expect(player.login().yxCoin).toBe(100);
});

test('a slot sells once, and gives horse soul for a mount that needs no more shards', () => {
  const player = rancher((context) => {
    context.account.ranch.shop = [{ id: WOODEN_HORSE, num: 1 }];
    context.grant([[23, 200], [WOODEN_HORSE, 1]]);
    // At level 281 the granted mount has no further use for shards, so the shop pays 50 horse soul
    // in their place.
    context.account.lord.horses[0].sLv = 281;
  });
  expect(player.ask('BuyAtRanchShop', { id: 1 })).toMatchObject({
    copperHorseBrand: 100,
    award: { horseSoul: 50 },
  });
  expect(() => player.ask('BuyAtRanchShop', { id: 1 })).toThrow('售罄');
});

test('the shop renews for jade only where the build asks for that, and ropes have a quota', () => {
  const player = rancher();
  // Jade is set back to 9999 before each renewal, so what is missing afterwards is the price of
  // that one alone.
  const priceIn = (build?: string) => {
    player.game.edit(({ account }) => Object.assign(account, { build }).items[itemType.yxCoin] = 9999);
    player.ask('RenewRanchShop', {});
    return 9999 - (player.ask('GetCoin', {}).yxCoin ?? 0);
  };
  expect(['Brind', 'x7', undefined].map(priceIn)).toEqual([30, 0, 0]);
  // The three renewals above used up the day's number, the free ones included.
  expect(() => player.ask('RenewRanchShop', {})).toThrow('次数已用完');
  expect(player.ask('BuyRopes', { id: 20, num: 2 })).toMatchObject({
    yxCoin: 120,
    ropeBuyNum: 48,
    goldRopeBuyNum: 50,
  });
  // Two ropes bought leave 48 of the quota, so 49 is one too many.
  expect(() => player.ask('BuyRopes', { id: 20, num: 49 })).toThrow('限购');
});
