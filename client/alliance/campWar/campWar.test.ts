/*
 * Plays the war through the client's own windows and checks both what the player sees and what the
 * server's account holds. A typical test joins a camp with `joinWar`, fights through
 * `fightChallenge` and `endBattle`, and jumps in time by moving the server's clock and reloading.
 * Days are those of UTC+8, and the dates follow the war's week: it begins on Friday, closes as
 * Saturday ends, and pays its prizes on Sunday at 22:00.
 */
import { expect, test } from 'vitest';
import { eventRows } from '#content/tables/shop/newServer';
import { modeFeatures } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { codeOf } from '#protocol/calls';
import { encodeFrame, encodeJson } from '#protocol/frame';
import { board, membersOf, ranked } from '#server/alliance/campWar/camps';
import { LAST_WAVE, pointsUpTo } from '#server/alliance/campWar/waves';
import { itemType, secondsADay, secondsAnHour } from '#server/core/index';
import { breakAt, controller, type Game, startGame } from '#testing';
import { endBattle, fightChallenge, fridayEvening, joinWar, openChallenge } from '#testing/expedition';

/** Friday, 5 January 2024, 0:00 in UTC+8. */
const warBegins = Date.UTC(2024, 0, 4, 16);

/**
 * Forces the win of the present wave and returns once the title of the next is seen, so the caller
 * can go on with `wave + 1`.
 */
function winWave(game: Game, wave: number): void {
  controller().setGameOver(true);
  game.until(() => game.sees(`妖鸡浪潮  第${wave + 1}波`)).wait(0.5);
}

/**
 * The reload makes the client log in at the new time. The steps of several calls add up.
 */
function later(game: Game, seconds: number): Game {
  game.server.moveClock(seconds);
  return openChallenge(game.reload(), 'war');
}

test('a run of several waves costs one challenge and counts in full, and the next goes on from the wave reached', () => {
  const game = fightChallenge(joinWar({ now: warBegins + 60_000 }), 'war');
  for (const wave of [1, 2]) {
    // The wave's number serves as the kind of enemy: 1 counts as a minion and 2 as an elite, which
    // gives the 1, 1 and 0 in the report.
    modeFeatures.war?.killMonster(wave);
    winWave(game, wave);
  }
  const report = endBattle(game, false).get('gameOver/panel_tongji').nameMap();
  const figures = ['label_jindu', 'label_jifen', 'label_louluo', 'label_jingying', 'label_boss'];
  expect(figures.map((name) => report[name].getString())).toEqual(['第2波', '736', '1', '1', '0']);
  expect(report.label_zongRank.getString()).toMatch(/^第\d+名$/);
  game.tap('gameOver/btn_true').wait(0.5);
  expect(game.texts('UIThreeCountry/progress')).toEqual(['当前进度：第2波', '剩余次数（4/5）']);
  expect(game.account.actions.warPoints).toBe(736);
  const scores = game.edit((context) => ranked(membersOf(context)).map(({ score }) => score));
  expect(scores, 'the ranking, in which nobody else has a wave yet').toEqual([736]);
  expect(fightChallenge(game, 'war').sees('妖鸡浪潮  第3波')).toBe(true);
  // A run takes its challenge at the start: 4 were left, so 3 remain although this run has not won
  // a wave yet.
  expect(game.account.campWar.challenges).toBe(3);
});

test('the commander of each fifth wave counts as a boss', () => {
  const game = joinWar();
  // With 4 waves cleared the next run begins at wave 5. The reload below lets the client learn of
  // it.
  game.edit(({ account }) => account.campWar.cleared = 4);
  fightChallenge(openChallenge(game.reload(), 'war'), 'war');
  game.until(() => {
    for (const enemy of controller()._monsterArr) enemy.loseHealth(enemy._curHP);
    return game.sees('妖鸡浪潮  第6波');
  }, 60);
  expect(endBattle(game, false).get('gameOver/label_boss').getString()).toBe('1');
});

test("one war has the points for every goal of a new server's week", () => {
  // A goal without `jdNum` counts as infinite, so a change in the table's shape fails the test
  // instead of passing unnoticed.
  const targets = eventRows('week', 9).map((goal) => 'jdNum' in goal ? goal.jdNum : Infinity);
  expect(pointsUpTo(LAST_WAVE)).toBeGreaterThanOrEqual(Math.max(...targets));
});

test("another server's level has its own number, wrapped enemies and further waves, and is won all the same", () => {
  // One enemy is wrapped in `value` and the others are bare lists, so both forms are tried. The
  // three entries are the three spawns awaited below.
  const hegemonyLevel = {
    id: 77,
    maptype: 1,
    lvArr1: [{ value: [1, 1, 0, 0] }, [1, 1, 0.1, 1]],
    lvArr2: [[2, 1, 0.1, 0]],
  };
  const game = joinWar();
  const code = codeOf('StartWarWave');
  // The answer to `StartWarWave` is swapped for this level; other frames pass as they are.
  game.network.toClient = (frame, sent) => [
    sent === code ? encodeFrame(code, encodeJson({ hegemonyLevel })) : frame,
  ];
  fightChallenge(game, 'war').until(() => controller().waves.spawned === 3);
  winWave(game, 1);
  expect(game.account.campWar.cleared).toBe(1);
});

test("inspiring costs its price, raises the camp's attack, and makes news without the name's markup", () => {
  const game = joinWar({
    prepare(context) {
      context.account.name = '<b>鸡';
      context.grant([[itemType.yxCoin, 200]]);
    },
  });
  const jade = g_DataMgr.pinfo.yxCoin;
  // Takes the first run of digits from the text, so a label like 攻击力×6% gives 6.
  const attack = () => Number(/\d+/.exec(game.texts('camp2/attack').join())?.[0]);
  const before = attack();
  game.tap('btn_inspire').tap('btn_inspire2').tap('btnOK').wait(0.5);
  expect({ paid: jade - g_DataMgr.pinfo.yxCoin, gained: attack() - before }).toEqual({
    paid: 200,
    gained: 6,
  });
  // The angle brackets are dropped from the name, so `<b>鸡` appears as `b鸡`.
  expect(game.texts('ticker').join()).toContain('b鸡');
});

test('a camp whose ranking was lost on its way never shows the rows of another', () => {
  const game = joinWar();
  game.tap('btn_rank');
  const rows = () => game.texts('UISanRank/ranks').join();
  // The comma expression waits first and reads the rows afterwards.
  const first = (game.wait(0.5), rows());
  breakAt('CampWarRanking')(game);
  game.tap('UISanRank/btn_shu').until(() => rows() !== first, 1);
  // A long text means that rows have arrived, so the comparison below can't be passed by an empty
  // list.
  game.until(() => rows().length > 100, 20);
  expect(rows()).not.toBe(first);
});

test('the rewards spell out the places that they are for', () => {
  const game = joinWar().tap('btn_rewards').wait(0.5);
  expect(game.texts('UISanJiangli')).toEqual(expect.arrayContaining(['第1名', '3-10名']));
});

test('outside its days the war takes nobody', () => {
  const game = openChallenge(
    startGame({ account: 'stage2000', now: fridayEvening - 1000 * secondsADay }),
    'war',
  );
  expect(game.tap('btn_start').sees('未到开启时间哦~')).toBe(true);
  expect(game.tap('btn_inspire').sees('您尚未加入阵营')).toBe(true);
});

test('a war that closes during a wave ends the run', () => {
  // This is 23:59:48 on a Saturday in UTC+8, twelve seconds before the day ends and the war with
  // it.
  const game = fightChallenge(joinWar({ now: Date.UTC(2024, 0, 6, 15, 59, 48) }), 'war');
  game.until(() => game.find('gameOver/btn_true'), 15).wait(0.6).tap('gameOver/btn_true').wait(0.5);
  expect(game.tap('btn_start').sees('未到开启时间哦~')).toBe(true);
});

test('on Sunday at 22:00 the best is paid, and is the star until the next war asks for a camp again', () => {
  const game = joinWar({ prepare: ({ account }) => account.name = '鸡王' });
  // Points put straight on the board make the player the best without a fight.
  game.edit((context) => board.add(context, 20_000));
  const letters = () => JSON.stringify(game.account.mail);
  // Counted from Friday evening, the steps reach 49 hours, when nothing is paid yet, then 50, when
  // the prizes are out, and then 170, when it is Friday again and a new war has cleared the camp.
  later(game, 2 * secondsADay + secondsAnHour);
  expect(letters()).not.toContain('三国争霸奖励');
  expect(later(game, secondsAnHour).texts('starName')).toEqual(['鸡王']);
  expect(letters()).toMatch(/三国争霸奖励/);
  expect(letters()).toMatch(/明星玩家奖励/);
  expect(game.account.titles.reported.warFirst).toBe(1);
  expect(later(game, 5 * secondsADay).texts('btn_start')).toEqual(['加入阵营']);
});
