/*
 * Plays the eleventh stage to its win and checks that page and server agree afterwards, whatever
 * happens to the messages in between. winStage takes a callback that runs once the battle has been
 * started, so a test can slow the line, break it at a chosen message or change the account before
 * the win is reported. expectBooksToAgree then compares the page's numbers with the server's.
 */
import { lordLevels } from '#content/tables/lord/levels';
import { g_DataMgr } from '#core/g_DataMgr';
import { replyFrame } from '#protocol/calls';
import { MsgType } from '#protocol/MsgType';
import { itemType } from '#server/core/index';
import { breakAt, breakBefore, controller, type Game, startGame } from '#testing';
import { hidePrivateFields } from '#testing/plainServer';
import { expect, it } from 'vitest';

/** The eleventh stage, played up to the moment in which its last chicken has left the field. */
function winStage(before?: (game: Game) => void): Game {
  const game = startGame({ prepare: ({ account }) => account.guideNum = 40 }).tap('btn_levelStart');
  before?.(game);
  // The enemies are struck down again at every check, as new ones may have come onto the field
  // since the last. The loop ends once the battle has an outcome.
  return game.until(() => {
    for (const enemy of controller()._monsterArr) enemy.loseHealth(Infinity);
    return controller().outcome;
  }, 30);
}

function expectBooksToAgree(game: Game): void {
  const { gkNum, coin } = g_DataMgr.pinfo;
  expect({ gkNum, coin }).toEqual({ gkNum: 11, ...game.edit((context) => context.counters('coin')) });
  // A win booked twice would read 2 here, even if page and server agreed on the coins.
  expect(game.account.actions.stageCleared).toBe(1);
}

it('reports a won stage, is paid, and goes on to the next on its own terrain', () => {
  const game = winStage();
  game.until(() => game.find('gameOver')).wait(1);
  expectBooksToAgree(game);
  expect(g_DataMgr.pinfo.expNum).toBe(game.edit((context) => context.counters('expNum').expNum));
  game.tap('btn_next').until(() => controller()._curLevel === 12);
  expect([controller().running, controller().g_skillNum, game.find('gameOver')]).toEqual([
    true,
    0,
    undefined,
  ]);
});

it('lets no loss overtake a win that is on its way', () => {
  const game = winStage(({ network }) => network.latency = 0.5);
  // The win's report is still on the slow line when this loss is declared, and the win must stand.
  controller().setGameOver(false);
  game.until(() => game.find('gameOver')).wait(1);
  expectBooksToAgree(game);
});

it('repeats a win whose reply was lost after the reconnect, and is paid once', () => {
  const game = winStage(breakAt('ChapterEnd'));
  game.until(() => game.find('gameOver')).wait(1);
  expectBooksToAgree(game);
});

it.each([['report', breakBefore], ['reply', breakAt]])(
  "is paid once for a win whose %s was lost, on a server that doesn't say whether it counts",
  (_, breaks) => {
    const game = winStage((started) => {
      hidePrivateFields(started);
      breaks('ChapterEnd')(started);
    });
    game.until(() => game.find('gameOver')).wait(5);
    expectBooksToAgree(game);
    expect(game.find('gameOver')).toBeDefined();
  },
);

it('keeps a win that the server refuses to hear of twice', () => {
  const game = winStage(breakAt('ChapterEnd'));
  const { network } = game;
  // Set only after the first report, whose answer was lost. The repeated one is caught before it
  // reaches the server and answered with a refusal, so the books can only agree if the page gets
  // the win's outcome some other way.
  network.toServer = (frame, code) => {
    if (code !== MsgType.ChapterEnd) return [frame];
    network.inject(replyFrame('None', { msgId: code, error: '已经结算' }));
    return [];
  };
  game.until(() => game.sees('已经结算')).wait(1);
  expectBooksToAgree(game);
  // The page is back in the idle battle, mode 0, without the message that the settlement failed.
  expect([controller().mode, game.sees('战斗结算失败')]).toEqual([0, false]);
});

it("brings the lord's level up to date when its push went down with the connection", () => {
  const game = winStage((started) => {
    const { lord } = started.account;
    // One point short of the next level, so the experience from this win is enough to raise the
    // lord.
    const lacking = lordLevels[lord.level - 1].experience - 1;
    // The assignment sets the server's count and yields the same number for the page, so both
    // start out equal.
    g_DataMgr.pinfo.expNum = started.edit(({ account }) => account.items[itemType.expNum] = lacking);
    breakAt('ChapterEnd')(started);
  });
  const before = g_DataMgr.zhugData.level;
  game.until(() => game.find('gameOver')).wait(1);
  const { level, talent } = game.account.lord;
  expect(level).toBeGreaterThan(before);
  expect(g_DataMgr.zhugData).toMatchObject({ level, skillPoint: talent });
  expect(g_DataMgr.pinfo.expNum).toBe(game.edit((context) => context.counters('expNum').expNum));
});

it.each(['GetGkConfig', 'TryChapter'] as const)(
  'goes on to the next stage though the answer to %s was lost',
  (lost) => {
    const game = winStage(breakAt(lost));
    game.until(() => game.find('gameOver')).wait(1);
    expectBooksToAgree(game);
    game.tap('btn_next').until(() => controller()._curLevel === 12 && controller().running);
  },
);

it('returns to the idle battle when the result is refused', () => {
  // With no stage noted as tried, the server turns the result down.
  const game = winStage((started) => started.edit(({ account }) => account.battle.tried = 0));
  game.until(() => controller().mode === 0);
  // The stage doesn't count: gkNum stays at 10, and the idle battle is running.
  expect([g_DataMgr.pinfo.gkNum, controller().running]).toEqual([10, true]);
});
