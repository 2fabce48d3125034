/*
 * Checks the rotation of the timed events, the registry of goods types, the content tables that
 * the kit reads, and the claiming of passes. The first tests compute straight from `rotation`, the
 * tables and the rules, without a server. The later ones build a test server, change a player
 * inside `edit` and, for the letters, move its clock until an event ends. The `earnings` table
 * drives that last test, one row for each event.
 */
import { expect, test } from 'vitest';
import { starReward } from '#content/tables/events/eggs';
import { eventLists } from '#content/tables/events/index';
import { activityList, activityPacks, activityTask, exchangeMall } from '#content/tables/events/kit';
import { xslAward } from '#content/tables/modes/invasion';
import { pkaward } from '#content/tables/pvp/arena';
import { kingBattle } from '#content/tables/pvp/kingRoad';
import { activityPlans, gradeAt, passThresholds } from '#rules/activities';
import { Calendar, startOfDay } from '../../core/calendar.ts';
import { type Context, type Feature, itemType, refuse, secondsADay } from '../../core/index.ts';
import { preparedServers, serverOf } from '../../core/servers.ts';
import { features } from '../../features.ts';
import { loggedIn, testServer } from '../../testPlayer.ts';
import { claimPass, defineActivity, freshPass, rotation } from './index.ts';

/**
 * Places the clock at the start of `serverDay` on a server that opened on day 1, and keeps the
 * events whose window is open. Day 21 gives dice (15 to 21), pavilion (18 to 22) and eggs (21 to
 * 27).
 */
function runningOn(serverDay: number): string[] {
  const calendar = new Calendar(startOfDay(serverDay), startOfDay(1));
  return Object.entries(rotation).filter(([, schedule]) => calendar.running(schedule)).map(([name]) => name);
}

test('one to three events run on every day', () => {
  // A hundred days cover the first week and more than four rounds of 21 days, so the seam between
  // two rounds is counted too.
  const counts = Array.from({ length: 100 }, (_, index) => runningOn(index + 1).length);
  expect(Math.min(...counts)).toBeGreaterThanOrEqual(1);
  expect(Math.max(...counts)).toBeLessThanOrEqual(3);
});

test('the prepared accounts between them begin in every event', () => {
  // `age` counts from 0 and server days from 1, hence `age + 1` below. Accounts below stage 20 are
  // left out.
  const unlocked = Object.values(preparedServers).flatMap((id) => serverOf(id) ?? []).filter(({ stage }) =>
    stage >= 20
  );
  expect(new Set(unlocked.flatMap(({ age }) => runningOn(age + 1)))).toEqual(new Set(Object.keys(rotation)));
});

test('a goods type has one seller', () => {
  const { goodsType } = activityPlans.eggs.packs!;
  const stall: Feature = { sells: { [goodsType]: { offer: () => refuse('已售完'), deliver: () => ({}) } } };
  // Eggs are already defined by the time this runs, so a second definition meets its own goods
  // types. It throws before the kit's lists change, which leaves them intact for the tests that
  // follow.
  expect(() => defineActivity('eggs', { title: '砸金蛋', fresh: () => ({}) })).toThrow(
    `goods type ${goodsType}`,
  );
  expect(() => testServer({ features: [...features, stall] })).toThrow(`goods type ${goodsType}`);
});

// Progress and purchases are recorded by id alone, and a task is claimed by id across all
// activities. Two groups sharing an id would share a count, and a claim would find only the first
// task.
test.each(Object.entries({ activityTask, activityPacks, exchangeMall, activityList }))(
  'the ids of %s are unique across its groups',
  (_name, rows) => expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length),
);

test.each([[3, 2], [4, 2], [5, 1], [7, 0]])(
  'in a window of %i days, 12 points are grade %i',
  (days, grade) => {
    // Each column serves a length of window, and its second numbers are totals, not steps. Three
    // or four days need 6 and 12, so 12 points reach grade 2; five days need 10 and 20, which
    // gives grade 1; seven need 16 and 32, which gives none.
    const rows = [{ yjExp: [[48, 6], [48, 10], [48, 16]] }, { yjExp: [[48, 12], [48, 20], [48, 32]] }];
    expect(gradeAt(passThresholds(rows, { startTime: 0, endTime: days * secondsADay }), 12)).toBe(grade);
  },
);

test('a pass pays each reached reward once, and the senior ones only after their purchase', () => {
  // Powers of ten let a sum tell which grades were paid.
  const rewards = [1, 10, 100].map((count) => ({ simpleReward: [[1, count]], seniorReward: [[2, count]] }));
  const claims = freshPass();
  testServer().edit((context) => {
    expect(claimPass(context, claims, rewards, 2, { grade: 2, lane: 'simpleReward' })).toEqual({ coin: 10 });
    expect(claimPass(context, claims, rewards, 2)).toEqual({ coin: 1 });
    expect(() => claimPass(context, claims, rewards, 2)).toThrow('没有可领取');
    claims.seniorBuy = true;
    // The reached 9 is cut to the three grades there are. The simple lane still owes 100, and the
    // senior lane owes 1 + 10 + 100 = 111.
    expect(claimPass(context, claims, rewards, 9)).toEqual({ coin: 100, yxCoin: 111 });
  });
});

/** What a player has earned in each event, and an item that he must find in its letter. */
const earnings: [string, keyof typeof preparedServers, (context: Context) => void, number][] = [
  ['秘境', 'stage8600', ({ account: { activities, items } }) => {
    items[itemType.wishExp] = 1e6;
    activities.secretArea!.pass.seniorBuy = true;
  }, eventLists.unchartedBattle[34].upAward[0][0]],
  ['砸金蛋', 'stage1000', ({ account: { activities } }) => {
    Object.assign(activities.eggs!.own as object, { smashes: 1e6 });
  }, starReward[0].reward[0]],
  ['王者之路', 'stage2000', ({ account: { activities, items } }) => {
    items[itemType.kingExp] = 60;
    activities.kingRoad!.pass.seniorBuy = true;
  }, kingBattle[0].seniorAward[0][0]],
  ['悬赏令', 'stage600', ({ account: { bountyPass } }) => {
    Object.assign(bountyPass, { exp: 1, seniorBuy: true });
  }, xslAward[0].Luxury[0][0]],
  ['天子令', 'stage300', ({ account: { arena } }) => {
    arena.season.pass.seniorBuy = true;
  }, pkaward.tzlAward[0].Luxury[0][0]],
  ['竞技场赛季', 'stage300', () => {}, pkaward.dwAward[0].rewardA[0][0]],
  ['限时活动', 'stage600', (context) => context.bump('arenaPoints', 1e6), itemType.yxCoin],
];

test.each(earnings)(
  'what was earned and not claimed in %s comes by one letter when it ends',
  (event, account, earn, item) => {
    const who = { serverIndex: preparedServers[account] };
    const server = testServer();
    const letters = () =>
      server.edit(
        ({ account: { mail } }) => mail.box.filter(({ title }) => title === `${event}未领奖励`),
        who,
      );
    loggedIn(server, who);
    server.edit(earn, who);
    expect(letters()).toEqual([]);
    // Events last for different numbers of days, so the clock moves one day at a time and stops at
    // the first letter.
    for (let days = 0; days < 31 && letters().length === 0; days++) server.moveClock(secondsADay);
    expect(letters()[0].Items.map(({ key }) => key)).toContain(item);
    // One more day shows that the event is not settled twice.
    server.moveClock(secondsADay);
    expect(letters()).toHaveLength(1);
  },
);
