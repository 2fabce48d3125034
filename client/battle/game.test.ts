/*
 * Plays battles on simulated time and checks what the controller makes of them. A test sets up a
 * field with `battle`, moves the clock with `run` or `wait`, and then reads the enemies, the
 * outcome or the pause flag. The wave tests put one stage of their own into `levelList` and start
 * it with `startGame`, so their data passes the checks in `startGameBy`.
 */
import { vv } from '#core/vv';
import { timers } from '#engine';
import { type Battle, battle, controller, nextBattle } from '#testing';
import { diligentAt } from '#testing/balance';
import { startIn, WeChatDouble } from '#testing/hosts/index';
import { describe, expect, it } from 'vitest';

/**
 * An entry holds enemy, level, delay in seconds and lane; only the delay varies here.
 */
const chick = (delay: number) => [1, 1, delay, 0];

function startWaves(fight: Battle, level: object): Battle {
  vv.gameMgr.levelList = [{ id: 1, maptype: 1, ...level }];
  fight.field.startGame();
  return fight;
}

describe('waves', () => {
  it.each([1, 2.5])('come by the real clock at speed %d, each after the last of the one before', (speed) => {
    const fight = startWaves(battle({ speed }), {
      lvArr1: [chick(1), chick(2), chick(1)],
      lvArr2: [chick(1)],
    });
    // The running totals are 0.9, 1.1, 2.1, 2.9 and 3.1 seconds. Delays count from the start of
    // their wave, so two chicks come at 1 and one at 2. The second wave counts from that last one
    // and brings its chick at 3.
    const counts = [0.9, 0.2, 1, 0.8, 0.2].map((seconds) => fight.run(seconds).enemies.length);
    expect(counts).toEqual([0, 2, 3, 3, 4]);
  });

  it('wait during a pause, and the battle is not won between two of them', () => {
    const fight = battle({ wave: [chick(0), chick(3)] }).run(1);
    fight.enemies[0].loseHealth(Infinity);
    fight.field.setPause(true);
    fight.run(5).field.setPause(false);
    // Only unpaused time counts: 1 + 1.9 = 2.9 seconds, just short of the chick at 3. The field is
    // empty, but `checkField` also asks for spent waves.
    expect([fight.run(1.9).enemies.length, fight.outcome]).toEqual([0, undefined]);
    expect(fight.run(0.2).enemies).toHaveLength(1);
  });

  it('take the short form with a level for all, wrapped entries, and an empty entry as the call for the next', () => {
    const fight = startWaves(battle(), { lv: 11, lvArr1: [[]], lvArr2: [{ value: [1, 0.5, 1] }] }).run(0.6);
    expect(fight.enemies.map(({ _maxHP, node }) => [_maxHP, node.x > 0])).toEqual([[358, true]]);
  });

  it('announce a boss', () => {
    expect(battle({ wave: [chick(1)] }).player.find('bossAni')).toBeUndefined();
    expect(battle({ wave: [[100, 1, 1, 0]] }).player.find('bossAni')).toBeDefined();
  });

  it('drop a chicken without a row and go on', () => {
    // `createMonster` gets no unit for enemy 77 and, as the number is below 100, does not drop the
    // battle.
    expect(battle({ seats: { 0: 1 }, wave: [chick(0), [77, 1, 9, 0]] }).run(20).outcome).toBe('won');
  });

  it.each([['no waves', {}], ['a boss without a row', { lvArr1: [[177, 1, 0, 0]] }]])(
    'lead back to the idle battle with %s',
    (_, level) => {
      // Without waves `startGameBy` gives up before `begin`; boss 177 is missed only when it
      // should spawn. Both end in `dropBattle`.
      const fight = startWaves(battle(), level).run(0.5);
      expect([fight.field.mode, fight.outcome, fight.player.sees('关卡数据异常')]).toEqual([
        0,
        undefined,
        true,
      ]);
    },
  );
});

it('idles with a pair of chicks every three seconds, who cost nothing and count for nothing', () => {
  const fight = battle({ stage: 0 });
  fight.field.startGJGame();
  expect(fight.run(6.5).enemies).toHaveLength(4);
  // The idle battle has no setting, so `setGameOver` returns before it makes an outcome.
  expect([fight.run(60).outcome, fight.field._zgHero._curHP]).toEqual([undefined, 1]);
  expect(nextBattle(fight.player, { stage: 0, seats: { 0: 1 } }).run(20).field.g_skillNum).toBe(0);
});

it('is lost with the first chicken that reaches the lord', () => {
  const fight = battle({ wave: [chick(0), chick(5)] }).run(60);
  expect([fight.outcome, fight.enemies, !!fight.player.find('gameOver')]).toEqual(['lost', [], true]);
});

it('stands still until the last popup has closed, which also ends a plain pause', () => {
  const { field } = battle();
  const pausedAfter = (...calls: boolean[]) =>
    calls.map((on) => (field.setPauseByui(on), field._isGamePause));
  // The count goes 1, 2, 1, 0, 0, 1, 0. Without the stop at 0 the surplus close would leave -1,
  // and the next window would not pause the battle.
  expect(pausedAfter(true, true, false, false, false, true, false)).toEqual(
    [true, true, true, false, false, true, false],
  );
  field.setPause(true);
  // `setPauseByui` sets the flag from the count alone, so the last window to close overrides the
  // plain pause.
  expect(pausedAfter(true, false)).toEqual([true, false]);
});

it('plays the same battle from the same seed', () => {
  const story = (seed: number) => {
    const fight = battle({ ...diligentAt(300), seed }).run(14);
    return fight.enemies.map(({ _monsterId, _curHP, node }) => [_monsterId, _curHP, node.x, node.y]);
  };
  expect(story(5)).toEqual(story(5));
  expect(story(5)).not.toEqual(story(6));
});

it('leaves nothing of a battle behind, won, lost or left', () => {
  const team = Object.fromEntries([13, 23, 36, 39, 48, 51, 56, 60, 63].entries());
  const fight = battle({ stage: 450, seats: team, level: 500, rank: 7 });
  const { field, player } = fight;
  // Stopping the idle waves and waiting 45 seconds lets what is still running finish, so that only
  // lasting nodes and timers are counted.
  const census = () => {
    field.startGJGame();
    field.waves.stop();
    player.wait(45);
    let nodes = 0;
    field.nodes.monsterNode.parent?.walk(() => nodes++);
    return { nodes, timers: timers.count };
  };
  const play = (seconds: number) => {
    field.startGame();
    fight.run(seconds).field.setGameOver(false);
    return census();
  };
  const first = play(90);
  for (const seconds of [4, 9, 15, 90]) expect(play(seconds)).toEqual(first);
});

it('waits with a battle that starts while a general is being dragged', () => {
  const fight = battle({ stage: 0, seats: { 4: 1 } });
  fight.field.setChangeNode(true);
  fight.field.startGame();
  expect(fight.run(5).enemies).toEqual([]);
  fight.field.setChangeNode(false);
  expect(fight.run(1.1).enemies).toHaveLength(1);
});

it('waits with a battle that starts behind an open window, and a general let go there does not set it off', () => {
  const { field, player } = battle({ stage: 0, seats: { 4: 1 } });
  // This raises the count to 1 before the start. From then on `setPause(false)`, whether from
  // `begin` or from letting the general go, still leaves the battle paused.
  field.setPauseByui(true);
  field.startGame();
  const startsAfter = (act: () => void) => (act(), player.wait(1.1), field._monsterArr.length > 0);
  expect([
    startsAfter(() => field.setChangeNode(true)),
    startsAfter(() => field.setChangeNode(false)),
    startsAfter(() => field.setPauseByui(false)),
  ]).toEqual([false, false, true]);
});

it.each([['windows', true], ['android', false]])(
  'in WeChat on %s, a battle that crawls is halted until the player says so: %s',
  (platform, halts) => {
    const wx = new WeChatDouble();
    const info = wx.systemInfo();
    wx.systemInfo = () => ({ ...info, platform });
    const player = startIn(wx).tap('btn_levelStart');
    expect(player.wait(4.5).sees('游戏已暂停')).toBe(false);
    // These are as many steps as 4.5 seconds at 60 a second, but the device clock is pushed
    // further off at each one.
    for (let step = 0; step < 4.5 * 60; step++) player.step().device.clockError += 200;
    expect([player.sees('游戏已暂停'), controller().running]).toEqual([halts, !halts]);
    if (halts) player.tapText('确定');
    expect(controller().running).toBe(true);
  },
);
