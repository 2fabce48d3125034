/*
 * Plays battles of the challenge modes to their end and checks what is reported and what runs
 * next. The first group answers requests through standInReply; the others put fakes into
 * modeFeatures, or set the level list, and collect the calls in arrays. The helpers return the
 * fight so that steps can be chained. A test has to fill modeFeatures and the stores before start,
 * since the battle is set up from them.
 */
import type { LevelData } from '#content/tables/battle/types';
import { type Failed, GameMode, modeFeatures, type SharedBoss } from '#core/battleModes';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { developmentSignWord, signResult } from '#protocol/signature';
import { g_BOSSArr, g_yjrq } from '#rules/scriptTables';
import { Battle, battle, startGame } from '#testing';
import { standInReply } from '#testing/standIns';
import { describe, expect, it, vi } from 'vitest';

/**
 * One row that yields one enemy, so a single kill wins the level and the expected killNum stays
 * easy to count. Fields in more replace the defaults.
 */
const chicks = (id: number, more: Partial<LevelData> = {}): LevelData => ({
  id,
  lvArr1: [[1, 1, 0, 0]],
  ...more,
});

/**
 * The extra settings are spread last and so can replace the terrain, as the cavern test does with
 * maptype 8.
 */
function start(fight: Battle, gameModel: number, more = {}): Battle {
  fight.field.data({ gameModel, maptype: 1, ...more }).startGameBy();
  return fight;
}

/**
 * Deals each enemy exactly the health it has left, and does so again on every check, so enemies
 * that arrive later fall too. The callback returns nothing and therefore never ends the wait by
 * its own result.
 */
function slayAll(fight: Battle): Battle {
  return fight.until(() => {
    for (const enemy of fight.enemies) enemy.loseHealth(enemy._curHP);
  });
}

describe('against a server', () => {
  // Builds the expected signature from the numbers that the request itself carried. The order id,
  // killNum, maxHarm matters, as the signature covers them as a list.
  const signed = (id: number, { killNum, maxHarm }: { killNum: number; maxHarm: number }) =>
    signResult([id, killNum, maxHarm], developmentSignWord);

  it('a beaten challenge boss costs a try, and the screen that started it comes back once', () => {
    const game = startGame();
    const fight = new Battle(game);
    const endcall = vi.fn();
    const markDefeated = vi.fn();
    const asked = standInReply(game, 'BossResult', { bossId: 2, award: { coin: 5 } });
    modeFeatures.bossChallenge = { markDefeated };
    vv.gameMgr.curBoss = g_BOSSArr[1];
    // One try for boss 2, so the won battle must leave 0.
    g_DataMgr.signData.bossTZNum = { 2: 1 };
    slayAll(start(fight, GameMode.bossChallenge, { endcall }));
    game.until(() => game.find('gameOver'));
    expect(asked).toMatchObject([{ bossId: 2, killNum: 1, check: signed(2, asked[0]) }]);
    expect([g_DataMgr.signData.bossTZNum, markDefeated.mock.calls]).toEqual([{ 2: 0 }, [[2]]]);
    fight.field.setNextLevel(0);
    // A second start after the return to idle: endcall belongs to the finished battle and must not
    // run again.
    fight.field.startGJGame();
    expect(endcall).toHaveBeenCalledOnce();
  });

  it('a won trial leads to the next floor, with its own clock', () => {
    const game = startGame();
    const fight = new Battle(game);
    const asked = standInReply(game, 'TrialResult', { slId: 7, slBoxType: true, award: {} });
    Object.assign(vv.gameMgr, {
      curSLid: 7,
      slLevelList: [chicks(7, { timi: 30 }), chicks(8, { timi: 45 })],
    });
    slayAll(start(fight, GameMode.trial));
    game.until(() => game.find('gameOver'));
    expect(asked).toMatchObject([{ slId: 7, check: signed(7, asked[0]) }]);
    expect(g_DataMgr.starSaverData).toMatchObject({ slID: 8, slBoxType: true });
    // Without an argument this takes the floor that the result has moved on to: floor 8 with its
    // own 45 seconds, not the 30 of floor 7.
    fight.field.setNextLevel();
    expect([fight.field._levelData?.id, fight.field._playTime]).toEqual([8, 45]);
  });

  it('a cavern reports its kind and difficulty, and opens the next', () => {
    const game = startGame();
    const fight = new Battle(game);
    const { starSaverData } = g_DataMgr;
    const asked = standInReply(game, 'CavernResult', { id: 2, lv: 2, award: {} });
    // The roadhp of 14 must turn up as the health of the first entry in _lzArr.
    const row = { chapter: 'ygkd_1', roadhp: 14, mapArr: 8, order: 1, lock: 0, boss: 119, reward: [] };
    starSaverData.fbkd = { ...row, id: 5, difficulty: 2, lvArr1: [[1, 1, 0, 0]] };
    expect(start(fight, GameMode.cavern, { maptype: 8 }).field._lzArr[0]._curHP).toBe(14);
    slayAll(fight).player.until(() => game.find('gameOver'));
    // The row's own id, 5, must not be sent: both the request and its signature carry the kind, 2.
    expect(asked).toMatchObject([{ id: 2, lv: 2, check: signed(2, asked[0]) }]);
    expect(starSaverData).toMatchObject({ ygjkBar: [1, 0, 1], ygjkData: [2, 1, 2] });
  });
});

it.each([['an enemy stands', 0], ['the field is empty and a wave is still to come', 9]])(
  'a trial is lost when its real seconds are over while %s',
  (_, delay) => {
    const fight = battle({ speed: 2 });
    vv.gameMgr.slLevelList = [{ id: 1, timi: 5, lvArr1: [[5, 1, delay, 0]] }];
    // The level allows 5 seconds, and the loss must come at 5.0 although the battle runs at double
    // speed. The limit of 20 only leaves ample room.
    expect([start(fight, GameMode.trial).run(20).outcome, fight.seconds.toFixed(1)]).toEqual(['lost', '5.0']);
  },
);

describe('the war', () => {
  function war() {
    const fight = battle();
    const calls: string[] = [];
    const replies: (() => void)[] = [];
    let id = 1;
    // Logs the call and keeps its reply back, so that a test decides when the server answers and
    // can act in between.
    const ask = (call: string, reply: () => void) => void (calls.push(call), replies.push(reply));
    modeFeatures.war = {
      level: () => chicks(id, { maptype: 3 }),
      nation: () => 2,
      attack: () => 0,
      killMonster: (kind) => calls.push(`kind ${kind}`),
      combatVictory: ({ killNum }, done) => ask(`won ${killNum}`, () => done({ finish: false })),
      // The id rises before done runs, so that level() already gives the next level when the
      // battle asks for it.
      combatStart: (done) => ask('next', () => (id++, done())),
      combatEnd: ({ killNum }, done) => ask(`end ${killNum}`, done),
    };
    const answerAll = () => {
      // Loops until the queue is empty because an answer can bring a new request: answering a won
      // level leads to the call for the next one, which is answered in the same pass.
      while (replies.length > 0) replies.shift()?.();
    };
    return { fight: start(fight, GameMode.war), calls, answerAll };
  }

  it('goes from level to level, counting on, until one is lost', () => {
    const { fight, calls, answerAll } = war();
    // Two levels are won and the third is left to run without a kill, which loses it.
    for (const finish of [slayAll, slayAll, () => fight.run(60)]) {
      finish(fight);
      answerAll();
    }
    // Kills add up over the run: each level has one enemy, so the second win reports 2, and the
    // lost third level ends with the same 2.
    expect(calls).toEqual(['kind 1', 'won 1', 'next', 'kind 1', 'won 2', 'next', 'end 2']);
    expect([fight.field._curLevel, !!fight.player.find('gameOver')]).toEqual([3, true]);
  });

  it('ends the run after a won level when the player has left meanwhile', () => {
    const { fight, calls, answerAll } = war();
    // The player leaves while the answer to the won level is still held back. Once it comes, the
    // run must end with its one kill instead of asking for the next level.
    slayAll(fight).field.setGameOver(false);
    answerAll();
    expect(calls).toEqual(['kind 1', 'won 1', 'end 1']);
  });
});

describe('shared bosses', () => {
  function awaiting(kind: SharedBoss['kind'], speed = 1, monster = 100) {
    // The 77 is a leftover from an earlier fight. A report of 0 or 300 therefore proves that the
    // battle has written its own damage over it.
    const boss: SharedBoss = { kind, bossHp: 1000, bossMaxHp: 5000, attBossNum: 77 };
    const fight = battle({ speed });
    const reports: number[] = [];
    const showEnd = vi.fn();
    const feature = {
      boss: () => boss,
      level: () => g_yjrq[0],
      // Notes the damage and answers at once, so these tests need not wait for a reply.
      report: (_: unknown, done: () => void) => (reports.push(boss.attBossNum), done()),
      showEnd,
    };
    // Both modes share one fake, so the same arrays serve whichever of them the boss kind starts.
    Object.assign(modeFeatures, { invasion: feature, allianceBoss: feature });
    if (kind !== 'alliance') start(fight, GameMode.invasion);
    else
      start(fight, GameMode.allianceBoss, {
        curLevel: 1,
        levelData: { id: 1, lv: 9, lvArr1: [[monster, 1, 0]] },
      });
    return { fight, reports, showEnd };
  }

  function against(kind: SharedBoss['kind'], speed = 1) {
    const begun = awaiting(kind, speed);
    const { fight } = begun;
    // Waits until the boss is on the field, then takes 300 of its 1000 health: leaving now must
    // report 300, and killing it takes another 700.
    fight.until(() => fight.enemies.length).enemies[0].loseHealth(300);
    return begun;
  }

  it.each(['daily', 'world', 'alliance'] as const)(
    'leaving before the %s boss has come deals no damage',
    (kind) => {
      const { fight, reports } = awaiting(kind);
      // Half a second is too short for the boss to arrive, so there is nothing to count.
      fight.run(0.5).field.setGameOver(false);
      expect(reports).toEqual([0]);
    },
  );

  it('a daily boss that was killed counts whole, though its helpers get through', () => {
    const { fight, reports } = against('daily');
    const [boss] = fight.enemies;
    // The helper comes before the boss dies, so an enemy is still there after the kill and the
    // report has to wait for it.
    fight.spawn(1);
    boss.loseHealth(700);
    fight.until(() => reports.length);
    expect(reports).toEqual([1000]);
  });

  it("an alliance's boss that was killed counts whole, though her clones outlive her", () => {
    const { fight, reports } = awaiting('alliance', 1, 522);
    fight.until(() => fight.enemies.length === 3);
    // The blow is endless, yet the report must be 1000: damage counts no further than the health
    // with which the boss began.
    fight.enemies[0].loseHealth(Infinity);
    fight.until(() => fight.enemies.length === 2).field.setGameOver(false);
    expect(reports).toEqual([1000]);
  });

  it.each([[1, 45], [2, 23], [2.5, 18]])(
    'at speed %d a second of the clock takes %i steps',
    (speed, steps) => {
      const { fight, reports, showEnd } = against('alliance', speed);
      // Rooted, the boss cannot reach the lord, so the clock alone ends the battle.
      fight.enemies[0].hold('root', 999);
      // The clock has 120 seconds. At speed 1 each takes 45 steps, which makes 5400 steps or 90
      // seconds at 60 steps a second. At speed 2 the 22.5 steps round up to 23, at 2.5 they are
      // exactly 18.
      expect(Math.round(fight.run(200).seconds * 60)).toBe(120 * steps);
      expect([reports, showEnd.mock.calls.length, fight.field._isOver]).toEqual([[300], 1, true]);
    },
  );

  it("an alliance's boss that was killed is reported once", () => {
    const { fight, reports } = against('alliance');
    slayAll(fight);
    // The event arrives after the battle is decided and must not cause a second report.
    G.event.emit('bossId_change');
    expect(reports).toEqual([1000]);
  });

  it('the daily boss that reaches the lord is reported with its damage, and the idle battle runs', () => {
    const { fight, reports } = against('daily');
    // Nobody kills the boss here: it walks on to the lord, and the 300 dealt before must still be
    // reported.
    fight.until(() => fight.field.mode === GameMode.idle, 120).run(4);
    expect([reports, fight.field.running, fight.enemies.length]).toEqual([[300], true, 2]);
  });

  it('leaves no helper, shot or shared health to the idle battle', () => {
    const { fight } = against('world');
    const { field } = fight;
    const miner = fight.spawn(126);
    // Waits for helpers beside the boss and for the miner to be on the field, so that there is
    // something of each to clear away.
    fight.until(() => fight.enemies.length > 2 && miner.onField, 40).field.setGameOver(false);
    field.setNextLevel(0);
    // Two seconds into the idle battle no enemy of its own is expected yet, so anything found in
    // the three nodes would be left over from the boss fight.
    fight.run(2);
    const left = [field.monsterNode, field.gameNode, field.groundNode].flatMap(({ children }) => children);
    expect([left, fight.enemies, field.sharedBoss]).toEqual([[], [], undefined]);
  });

  it('the world boss ends on its own popup', () => {
    const { fight, reports, showEnd } = against('world');
    fight.field.setGameOver(false);
    // The enemies must be gone as soon as the popup is asked for, without a further step of the
    // battle.
    expect([reports, showEnd.mock.calls.length, fight.enemies]).toEqual([[300], 1, []]);
  });
});

it('a camp gate adds its difficulty, and a refused report leads to the idle battle', () => {
  const fight = battle();
  // Calls failed at once, as a refusing server would. The battle must then give up after this one
  // call instead of reporting again.
  const ctgGameOver = vi.fn((_result, _done, failed: Failed) => failed());
  modeFeatures.campGate = { current: () => ({ type: 1, level: 150, conf: chicks(150) }), ctgGameOver };
  // A short run brings the enemy onto the field; gate level 150 must give it an attack add-on of
  // 25.
  expect(start(fight, GameMode.campGate).run(0.1).enemies[0]._heroSxData._subAttackGK).toBe(25);
  fight.enemies[0].loseHealth(Infinity);
  fight.until(() => fight.field.mode === GameMode.idle).field.anew();
  expect([ctgGameOver.mock.calls.length, fight.player.wait(0.3).sees('战斗结算失败')]).toEqual([1, true]);
});
