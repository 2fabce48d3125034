/*
 * Plays daily tasks, activity chests and achievements through a test player, and checks the table
 * of achievement levels. Deeds are bumped or account fields set inside `game.edit`, after which
 * the pushes show in the player's frames; claims go through `ask` like a client's calls. Time
 * passes only when a test moves the clock.
 */
import { expect, test } from 'vitest';
import { achievementLevels } from '#content/tables/shop/achievements';
import { Mission } from '#content/tables/shop/tasks';
import { type Action, secondsADay } from '../../core/index.ts';
import { TestPlayer } from '../../testPlayer.ts';

function newPlayer(): TestPlayer {
  const player = new TestPlayer();
  player.login();
  return player;
}

function pushesOf(player: TestPlayer, action: Action, times: number) {
  // Earlier frames are dropped, so the result holds just what this one bump pushed.
  player.frames = [];
  player.game.edit((context) => context.bump(action, times));
  return player.heard('DailyTaskChange');
}

test('a daily task is pushed until it is finished, and gives its points once', () => {
  const player = newPlayer();
  expect(pushesOf(player, 'kill', 70)).toEqual([{ id: 6, num: 70, finish: false }]);
  expect(() => player.ask('GetDailyTaskAward', { id: 6 })).toThrow('任务未完成');
  // The pushed `num` is the gain, not the total. The target is 100, so of the second 70 kills
  // `Math.min(70, 100 - 70)` counts 30.
  expect(pushesOf(player, 'kill', 70)).toEqual([{ id: 6, num: 30, finish: true }]);
  expect(player.ask('GetDailyTaskAward', { id: 6 })).toMatchObject({ jfDayNum: 10, jfNum: 10 });
  expect(pushesOf(player, 'kill', 70)).toEqual([]);
  expect(() => player.ask('GetDailyTaskAward', { id: 6 })).toThrow('已经领取');
  expect(() => player.ask('GetDailyTaskAward', { id: Mission.length + 1 })).toThrow('不存在');
});

test('a task that is added in the middle of a day counts from then on', () => {
  const player = newPlayer();
  // Keeps the counts of ids 1 to 9, so task 10 has no entry and must start from 0.
  player.game.edit(({ account }) => account.tasks.day.progress.splice(9));
  expect(pushesOf(player, 'floorCollected', 1)).toEqual([{ id: 10, num: 1, finish: true }]);
});

test('a chest opens once at its points; the day turns at midnight, the week on Monday', () => {
  const player = newPlayer();
  player.game.edit(({ account: { tasks } }) => tasks.day.points = tasks.week.points = 100);
  expect(player.ask('GetDayActiveAward', { id: 2 }).jfDaylqArr).toEqual([0, 2, 0, 0, 0]);
  expect(() => player.ask('GetDayActiveAward', { id: 2 })).toThrow('已经领取');
  expect(() => player.ask('GetActiveAward', { id: 2 })).toThrow('活跃值不足');
  player.ask('GetActiveAward', { id: 1 });

  // Four days on it is still the same week: the day's points and chests are gone, the week's
  // remain. One more day brings Monday.
  player.game.moveClock(4 * secondsADay);
  const sunday = player.ask('GetCurTaskData', {});
  expect([sunday.jfDayNum, sunday.jfDaylqArr[1], sunday.jfNum, sunday.jflqArr[0]]).toEqual([0, 0, 100, 2]);
  player.game.moveClock(secondsADay);
  const monday = player.ask('GetCurTaskData', {});
  expect([monday.jfNum, monday.jflqArr[0]]).toEqual([0, 0]);
});

test('the first achievement of a new account is that of stage 2, and brings general 2', () => {
  const player = newPlayer();
  player.game.edit(({ account }) => account.gkNum = 2);
  // The id is the kind's base, 2000, plus the level to claim, 1.
  expect(player.heard('AchievementChange')).toContainEqual({ id: 2001, num: 2, finish: true });
  expect(player.ask('GetAchievementData', {}).cjTaskStata.find(({ value }) => value)?.key).toBe(2);
  const { award, cjTaskArr } = player.ask('GetAchievementAward', { id: 2 });
  // The first kind adds up `level - 1` over all kinds, so this claim takes it from 0 to 1.
  expect([award.generalList, cjTaskArr[0]]).toEqual([[{ wjId: 2, chipNum: 1 }], 1]);
  expect(() => player.ask('GetAchievementAward', { id: 2 })).toThrow('成就未完成');
});

test('a level that a general has had counts after his reset', () => {
  const player = newPlayer();
  // Each level needs its own edit, since progress is noted when an edit settles. The first stores
  // a best of 10 (level 9 + 1), which the reset to 0 can't lower.
  for (const level of [9, 0]) {
    player.game.edit((context) => {
      context.grant([[101, 1]]);
      Object.assign(context.account.generals.owned[1] ?? {}, { level });
    });
  }
  expect(player.ask('GetAchievementAward', { id: 9 }).award.jjCoin).toBeGreaterThan(0);
});

test('the progress of a kind whose levels are all claimed stands still, since no push could tell it', () => {
  const player = newPlayer();
  const recruits = () => player.ask('GetAchievementData', {}).cjTaskArr[3];
  player.game.edit((context) => context.bump('recruit', 5000));
  // No row exists for level 49, so the best of 5000 from the edit before is kept although the
  // deeds now number 5001.
  player.game.edit(({ account }) => account.tasks.standings[3].level = 49);
  player.game.edit((context) => context.bump('recruit'));
  expect(recruits()).toBe(5000);
});

test('every level asks for more than the one before, gives something, and stays within its kind', () => {
  const faulty = achievementLevels.filter(({ id, name, jdNum, Reward: [, count] }, index) => {
    const before = achievementLevels[index - 1];
    // Ids ending in 001 begin a kind and skip the comparison, which also keeps the first row from
    // reading a missing `before`.
    return count < 1 || (id % 1000 !== 1 && (before.name !== name || before.jdNum >= jdNum));
  });
  expect(faulty).toEqual([]);
});
