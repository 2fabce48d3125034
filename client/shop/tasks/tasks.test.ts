/*
 * Plays the task window against a test server, from the tap on a button to the purse and the texts
 * on the screen. The tests prepare the account first, then act as the player does, and compare the
 * client's mirror with the server's account. They also cover the awkward moments: midnight, a slow
 * network, a closed window and a lost reply.
 */
import { expect, test } from 'vitest';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { session } from '#core/session';
import { ScrollView } from '#engine';
import { type Context, itemType, secondsADay } from '#server/core/index';
import { type Game, loseReply, startGame, tapEntry } from '#testing';
import { tasks } from './Task.ts';
import { ACHIEVEMENT_PAGE, UI_Task } from './UI_Task.ts';

/**
 * Returns only when a daily row is there, since the panel appears with the server's answer.
 */
function openTasks(prepare?: (context: Context) => void): Game {
  const game = startGame({ prepare });
  tapEntry(game, 'btn_task');
  return game.until(() => game.find('mrtaskItem'));
}

/** The texts of a list's rows, from the top down. */
const rowsOf = (game: Game, list = 'mrtaskItem') =>
  game.findAll(list).sort((one, other) => other.y - one.y).map((row) => game.texts(row).join(' '));

/**
 * Picks the button by the words of its row. The button's parent is the small node that holds the
 * buttons, and the parent of that is the row.
 */
const tapIn = (game: Game, words: string, button: string) =>
  game.tap(game.findAll(button).find((node) => game.sees(words, node.parent?.parent)) ?? words);

test('tasks give points, points open a chest, and claimed tasks go to the end', () => {
  // Five recruitments for a task that asks for two: the row must show 2/2, not 5/2.
  const game = openTasks((context) => context.bump('recruit', 5));
  const jade = g_DataMgr.pinfo.yxCoin;
  expect(rowsOf(game).slice(0, 2)).toEqual(['登录1次游戏 1/1 +5 领取', '进行2次招募 2/2 +15 领取']);
  tapIn(game, '招募', 'btn_lq').until(() => game.sees('任务活跃值+15'));
  tapIn(game, '登录', 'btn_lq');
  game.get('UItask/scroller').require(ScrollView).scrollTo(Infinity);
  expect(rowsOf(game.wait(0.2)).slice(-2)).toEqual(['登录1次游戏 1/1 +5 已领', '进行2次招募 2/2 +15 已领']);
  // The two claims gave 5 + 15 = 20 points, which reach one chest on the two tracks together. The
  // red dot stays for that chest alone.
  expect([game.findAll('kl').length, !!game.find('dailyRed')]).toEqual([1, true]);

  game.tap('todayProp_1');
  expect(g_DataMgr.pinfo.yxCoin).toBeGreaterThan(jade);
  expect(g_DataMgr.pinfo.yxCoin).toBe(game.account.items[itemType.yxCoin]);
  expect([game.find('kl'), game.find('dailyRed')]).toEqual([undefined, undefined]);
  // A claimed chest can still be tapped, but then it tells of its item instead of asking for the
  // award again.
  expect(game.tap('todayProp_1').find('UIItemTips')).toBeDefined();
});

test('a share counts once, and the red dot goes on following the tasks after it', () => {
  // With task 2 already claimed, the share is the only thing that can light the red dot, and
  // claiming it must put the dot out.
  const game = openTasks(({ account }) => account.tasks.day.claimed = [2]);
  tapIn(game, '分享', 'btn_qw');
  // The share has id 1, so its progress is at index 0. It must be 1 even if the share event is
  // heard more than once.
  expect([tasks.mrTaskArr[0], !!game.find('dailyRed')]).toEqual([1, true]);
  expect(tapIn(game, '分享', 'btn_lq').find('dailyRed')).toBeUndefined();
  game.edit((context) => context.bump('kill', 100));
  expect([game.wait(0.2).find('dailyRed'), rowsOf(game)[0]]).toEqual([
    expect.anything(),
    '击杀100只妖鸡 100/100 +10 领取',
  ]);
});

test('a task is listed only where it can be done, and its button leads there', () => {
  const game = openTasks();
  expect(game.sees('分享', 'UItask')).toBe(true);
  // One of the platforms without the sharing task. The list is filtered as it is drawn, so the
  // window is opened again.
  session.platformName = 'OPPO';
  UI_Task.show();
  expect(game.wait(0.5).sees('分享', 'UItask')).toBe(false);
  game.get('UItask/scroller').require(ScrollView).scrollTo(Infinity);
  game.wait(0.5);
  tapIn(game, '聚宝塔', 'btn_qw');
  // The task window has gone with its hold on the battle, and exactly one pause is left.
  expect([!!game.find('UIchuz'), game.find('UItask'), controllers.g_gameContol?._pauseCount]).toEqual([
    true,
    undefined,
    1,
  ]);
});

test('midnight redraws the open window, and the states arrive by id', () => {
  const game = openTasks((context) => context.bump('kill', 100));
  tapIn(game, '击杀', 'btn_lq');
  game.server.moveClock(secondsADay);
  game.until(() => game.texts('UItask').includes('0/100'));
  // Task 2 is finished again on the new day, while task 6, claimed the day before, is open with no
  // progress.
  expect([tasks.mrTaskStata[2], tasks.mrTaskStata[6], tasks.jfDayNum]).toEqual([1, 0, 0]);
});

test('an achievement is credited also when its window has closed, and a finished kind shows its last level', () => {
  const game = startGame({
    prepare(context) {
      context.bump('kill', 60);
      // This kind ends at level 30. With 31 as the next to claim there is no such row, and the row
      // before it is shown as claimed, 30/30.
      context.account.tasks.standings[5].level = 31;
    },
  });
  game.network.latency = 0.5;
  UI_Task.show(ACHIEVEMENT_PAGE);
  // The answer needs longer than 0.3 seconds at this latency, so the window must not be seen yet.
  expect(game.wait(0.3).find('UItask')).toBeUndefined();
  game.until(() => game.find('itemAch')).wait(0.3);
  expect(rowsOf(game, 'itemAch').at(-1)).toMatch(/^聚宝塔建到30层 30\/30 .* 已领$/);
  tapIn(game, '招募', 'btn_lq').until(() => game.sees('成就未完成'));

  const { coin } = g_DataMgr.pinfo;
  const level = tasks.cjTaskLv[7];
  tapIn(game, '击杀', 'btn_lq');
  // Closes the window while the claim is under way. The reply must still reach the purse and raise
  // the level of kind 7 by one.
  UIManager.hideAll();
  game.until(() => g_DataMgr.pinfo.coin > coin);
  expect([g_DataMgr.pinfo.coin, tasks.cjTaskLv[7]]).toEqual([game.account.items[itemType.coin], level + 1]);
});

test('an achievement whose reply was lost is in the purse when the connection is back', () => {
  const game = openTasks((context) => context.bump('kill', 5000)).tap('btn_achievementTask');
  const { coin } = g_DataMgr.pinfo;
  const level = tasks.cjTaskLv[7];
  // The server has counted the claim, but the client never hears of it. The record that comes with
  // the next login has to bring both the coins and the next level.
  loseReply(game, () => tapIn(game, '击杀', 'btn_lq'));
  expect(g_DataMgr.pinfo.coin).toBeGreaterThan(coin);
  expect([g_DataMgr.pinfo.coin, tasks.cjTaskLv[7]]).toEqual([game.account.items[itemType.coin], level + 1]);
});
