import { monstArr } from '#content/tables/enemies/index';
import { developmentSignWord, signResult } from '#protocol/signature';
import { itemType } from '#rules/items';
import { describe, expect, it } from 'vitest';
import { TestPlayer } from '../testPlayer.ts';
import { stageConfig } from './stages/index.ts';

function playerAfter(stages: number): TestPlayer {
  const player = new TestPlayer();
  player.game.edit(({ account }) => account.gkNum = stages);
  player.login();
  return player;
}

const report = (player: TestPlayer, gkId: number, again = false, word = developmentSignWord) =>
  player.ask('ChapterEnd', { again, gkId, killNum: 7, maxHarm: 90, check: signResult([gkId, 7, 90], word) });

const coinsOf = (player: TestPlayer) => player.game.edit((context) => context.counters('coin').coin);

describe('results', () => {
  it('pays a stage that was tried, counts its kills and raises the lord', () => {
    const player = playerAfter(9);
    const before = coinsOf(player);
    expect(player.ask('TryChapter', {})).toMatchObject({ gkNum: 10, gkConfig: { id: 10, chapter: 1 } });
    player.game.edit((context) => context.grant([[itemType.expNum, 90]]));
    const { gkNum, award } = report(player, 10);
    expect([gkNum, coinsOf(player)]).toEqual([10, before + (award.coin ?? NaN)]);
    expect(player.heard('PlayerUpgrade')).toHaveLength(1);
    expect(player.game.edit(({ account }) => account.actions)).toMatchObject({ kill: 7, stageCleared: 1 });
  });

  it('brings the lord to level 5, which opens his window, by stage 7', () => {
    const player = new TestPlayer();
    player.login();
    for (let stage = 1; stage <= 7; stage++) {
      player.ask('TryChapter', {});
      report(player, stage);
    }
    expect(player.game.edit(({ account }) => account.lord.level)).toBe(5);
  });

  it('refuses a wrong signature, a stage that was not tried and one out of turn', () => {
    const player = playerAfter(4);
    expect(() => report(player, 5)).toThrow('关卡进度异常');
    player.ask('TryChapter', {});
    expect(() => report(player, 5, false, 'wrongs')).toThrow('校验失败');
    for (const stage of [3, 4, 6]) expect(() => report(player, stage)).toThrow('关卡进度异常');
    expect(() => player.ask('GetGkConfig', { gkNum: 6 })).toThrow('尚未开启');
  });

  it('answers a repeated report alike, and pays it once', () => {
    const player = playerAfter(4);
    player.ask('TryChapter', {});
    const first = report(player, 5);
    const coins = coinsOf(player);
    expect([report(player, 5), coinsOf(player)]).toEqual([{ ...first, repeat: true }, coins]);
  });

  it('pays the second claim once, and only for the box of the stage just won', () => {
    const player = playerAfter(9);
    expect(() => report(player, 10, true)).toThrow('宝箱');
    player.ask('TryChapter', {});
    const { award } = report(player, 10);
    expect(report(player, 10, true).award).toEqual(award);
    expect(() => report(player, 10, true)).toThrow('宝箱');
    player.ask('TryChapter', {});
    report(player, 11);
    expect(() => report(player, 11, true)).toThrow('宝箱');
  });

  it('keeps the highest hit, within a bound', () => {
    const player = playerAfter(0);
    for (const HarmValue of [50, 900, 70])
      player.ask('HarmUpdate', { harmType: 1, harmIndex: HarmValue, HarmValue });
    expect(player.game.edit(({ account }) => account.battle.highestHit)).toMatchObject({
      harmIndex: 900,
      value: 900,
    });
    player.ask('HarmUpdate', { HarmValue: Number.MAX_SAFE_INTEGER });
    expect(player.game.edit(({ account }) => account.battle.highestHit.value)).toBe(1e13);
  });
});

describe('a stage that is started again and again', () => {
  const wave = ({ lvArr1 }: { lvArr1: { value: number[] }[] }) => lvArr1.map(({ value }) => value);
  const levels = (config: Parameters<typeof wave>[0]) => wave(config).map(([, level]) => level);
  const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one);
  const start = (player: TestPlayer) => player.ask('TryChapter', {}).gkConfig;

  it('gives way from the fourth time on, in levels alone, and regains its strength with the wins', () => {
    const player = playerAfter(19);
    const whole = stageConfig(20);
    const strengths = Array.from({ length: 14 }, () => sum(levels(start(player))));
    expect(strengths.slice(0, 3)).toEqual(Array(3).fill(sum(levels(whole))));
    const row = strengths.slice(2, 8);
    expect(row).toEqual([...new Set(row)].sort((a, b) => b - a));
    const weakest = start(player);
    const rest = (config: typeof weakest) => wave(config).map(([enemy, , ...when]) => [enemy, ...when]);
    expect(rest(weakest)).toEqual(rest(whole));
    expect(player.ask('GetGkConfig', { gkNum: 20 }).gkConfig).toEqual(whole);

    for (let stage = 20; stage < 28; stage++) {
      report(player, stage);
      start(player);
    }
    expect(start(player)).toEqual(stageConfig(28));
  });

  it('yields nothing from stage 100 on', () => {
    expect(
      [99, 100, 500].map((stage) => sum(levels(stageConfig(stage, 10))) / sum(levels(stageConfig(stage)))),
    )
      .toEqual([expect.closeTo(0.98, 1), 1, 1]);
  });

  it('does so for an account from before such starts were counted', () => {
    const player = playerAfter(19);
    player.game.edit(({ account }) => Reflect.deleteProperty(account.battle, 'starts'));
    for (let tries = 1; tries < 5; tries++) start(player);
    expect(start(player)).toEqual(stageConfig(20, 5));
  });
});

describe('stages', () => {
  const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);
  const enemiesOf = (stage: number) => stageConfig(stage).lvArr1.map(({ value }) => value[0]);

  it('let chickens come one by one, and leave a boss room on both sides', () => {
    for (let stage = 4; stage <= 300; stage++) {
      const wave = stageConfig(stage).lvArr1.map(({ value: [enemy, , delay] }) => ({ enemy, delay }));
      wave.slice(1).forEach((behind, index) => {
        const ahead = wave[index];
        const least = Math.max(ahead.enemy, behind.enemy) >= 100 ? 2 : 0.6;
        expect(behind.delay - ahead.delay, `stage ${stage}, arrival ${index + 1}`).toBeGreaterThan(least);
      });
    }
  });

  it('bring every chicken, mid boss and fallen general in time, a boss on every fifth', () => {
    const met = new Set(upTo(600).flatMap(enemiesOf));
    const expected = monstArr.filter(({ id, type }) => !type && id < 520 && id !== 498 && id !== 499);
    expect([...met].sort((a, b) => a - b)).toEqual(expected.map(({ id }) => id));
    expect(upTo(60).filter((stage) => Math.max(...enemiesOf(stage)) >= 100)).toEqual(
      upTo(12).map((n) => 5 * n),
    );
  });

  it('differ within any ten in a row', () => {
    const looks = upTo(400).map((stage) => `${stageConfig(stage).maptype} ${enemiesOf(stage)}`);
    for (const first of upTo(390)) expect(new Set(looks.slice(first, first + 10)).size).toBe(10);
  });

  it('have no end, and levels that the wire carries exactly', () => {
    for (const stage of [8600, 32_611, 100_000]) {
      for (const { value: [, level] } of stageConfig(stage).lvArr1)
        expect(Math.fround(level) / level).toBeCloseTo(1);
    }
  });
});
