import { describe, expect, test } from 'vitest';
import { developmentSignWord, signResult } from '#protocol/signature';
import { secondsADay } from '../core/index.ts';
import { TestPlayer } from '../testPlayer.ts';

function playerAt(stage: number): TestPlayer {
  const player = new TestPlayer();
  player.game.edit(({ account }) => account.gkNum = stage);
  player.login();
  return player;
}

const fight = { killNum: 7, maxHarm: 90 };
const signed = (...numbers: number[]) => ({
  ...fight,
  check: signResult([...numbers, 7, 90], developmentSignWord),
});

interface Mode {
  opensAt: number;
  start(player: TestPlayer, level: number): unknown;
  /** Reports a win at `level`, but with the signature for `signedLevel`. */
  report(player: TestPlayer, level: number, signedLevel: number): { award: unknown; repeat?: boolean };
}

const modes: Record<string, Mode> = {
  trial: {
    opensAt: 30,
    start: (player, slId) => player.ask('TryTrial', { slId }),
    report: (player, slId, as) => player.ask('TrialResult', { slId, ...signed(as) }),
  },
  boss: {
    opensAt: 60,
    start: (player, bossId) => player.ask('TryBoss', { bossId }),
    report: (player, bossId, as) => player.ask('BossResult', { bossId, ...signed(as) }),
  },
  cavern: {
    opensAt: 100,
    start: (player, lv) => player.ask('TryCavern', { id: 2, lv }),
    report: (player, lv, as) => player.ask('CavernResult', { id: 2, lv, ...signed(as) }),
  },
  gate: {
    opensAt: 1800,
    start: (player, level) => player.ask('StartGate', { type: 1, level }),
    report: (player, level, as) => player.ask('GateResult', { type: 1, level, ...signed(1, as) }),
  },
};

describe.each(Object.entries(modes))('the %s', (name, { opensAt, start, report }) => {
  test('starts nothing that is not open', () => {
    expect(() => start(playerAt(opensAt - 1), 1)).toThrow(String(opensAt));
    expect(() => start(playerAt(opensAt), 2)).toThrow();
  });

  test('pays once, for the signed result of the battle that it let start', () => {
    const player = playerAt(opensAt);
    const holdings = () => player.game.edit(({ account }) => [account.items, account.actions]);
    expect(() => report(player, 1, 1)).toThrow('战斗已失效');
    start(player, 1);
    expect(() => report(player, 2, 2)).toThrow('战斗已失效');
    expect(() => report(player, 1, 2)).toThrow('校验失败');
    const { award, repeat } = report(player, 1, 1);
    const afterFirst = holdings();
    const again = report(player, 1, 1);
    // Only the reply of a gate doesn't say whether the report was a repeated one.
    expect([repeat, again.repeat]).toEqual(name === 'gate' ? [undefined, undefined] : [false, true]);
    expect(afterFirst[1]).toMatchObject({ kill: 7 });
    expect(again.award).toEqual(award);
    expect(holdings()).toEqual(afterFirst);
  });
});

test("a boss's last try can't be both swept and fought, and returns at midnight", () => {
  const player = playerAt(60);
  const { start, report } = modes.boss;
  expect(() => player.ask('SweepBoss', { bossId: [[1, 1]] })).toThrow('请先挑战成功');
  start(player, 1);
  report(player, 1, 1);
  player.game.moveClock(secondsADay);
  start(player, 1);
  expect(() => player.ask('SweepBoss', { bossId: [[1, 2]] })).toThrow('次数不足');
  player.ask('SweepBoss', { bossId: [[1, 1]] });
  expect(() => report(player, 1, 1)).toThrow('次数不足');
});

test('a shut gate starts no battle, and a result names the gate that was started', () => {
  const player = playerAt(1800);
  expect(() => player.ask('StartGate', { type: 2, level: 1 })).toThrow('尚未开放');
  modes.gate.start(player, 1);
  expect(() => player.ask('GateResult', { type: 2, level: 1, ...signed(2, 1) })).toThrow('战斗已失效');
});

test.each([['ahead', 1, 2, 1], ['in a chest that is not bought', 1, 1, 2], ['of a later section', 2, 1, 1]])(
  'the road refuses a reward %s',
  (_, page, index, type) => {
    expect(() => playerAt(10).ask('YjzlGetAward', { page, index, type })).toThrow('没有可领取的奖励');
  },
);
