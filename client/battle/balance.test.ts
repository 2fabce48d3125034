import { GameMode } from '#core/battleModes';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import { g_BOSSArr } from '#rules/scriptTables';
import { recommendedPower } from '#rules/stages';
import { Battle, battle, type BattleOptions, nextBattle, startGame } from '#testing';
import { diligentAt } from '#testing/balance';
import { expect, it } from 'vitest';

function outcomes(battles: BattleOptions[]) {
  const { player } = battle();
  return battles.map((options) => nextBattle(player, options).run(180).outcome);
}

const count = (list: unknown[], value: unknown) => list.filter((entry) => entry === value).length;

it("lets the tutorial's generals win its stages as they come, without any raising", () => {
  const trio = { 0: 1, 1: 2, 2: 3 };
  const teams: BattleOptions['seats'][] = [{ 0: 1 }, { 0: 1, 4: 3 }, trio, trio, trio, trio, trio];
  const { player } = battle();
  for (const seed of [1, 2, 3]) {
    const played = teams.map((seats, index) =>
      nextBattle(player, { stage: index + 1, seats, seed }).run(45).outcome
    );
    expect(played).toEqual(teams.map(() => 'won'));
  }
  expect(nextBattle(player, { stage: 10, seats: trio }).run(60).outcome).toBe('lost');
});

it("has a swarm on the field when the second stage teaches the lord's skill", () => {
  const fight = battle({ stage: 2, seats: { 0: 1, 4: 3 } });
  fight.until(() => fight.enemies.length).run(2);
  expect(fight.enemies.filter((enemy) => enemy._curHP > 0).length).toBeGreaterThanOrEqual(4);
});

it.each([[60, 46_000], [300, 226_000], [2100, 1_661_400], [8600, 4_327_000]])(
  'is won at stage %i with the power %i, and lost with half of it',
  (stage, power) => {
    expect(recommendedPower(stage)).toBe(power);
    expect(outcomes([diligentAt(stage), diligentAt(stage, 0.5)])).toEqual(['won', 'lost']);
  },
);

it('lets the team of the stage that opens a challenge boss beat it', () => {
  const { player } = battle();
  const unbeaten = g_BOSSArr.filter((boss) => {
    const fight = nextBattle(player, diligentAt(boss.chapterA));
    vv.gameMgr.curBoss = boss;
    fight.field.data({ gameModel: GameMode.bossChallenge, maptype: 1 }).startGameBy();
    return fight.run(120).outcome !== 'won';
  });
  expect(unbeaten.map(({ id }) => id)).toEqual([]);
});

it('keeps nine in ten of the stages between in that band', () => {
  const stages = Array.from({ length: 40 }, (_, index) => Math.round(20 * 1.165 ** index));
  expect(count(outcomes(stages.map((stage) => diligentAt(stage))), 'lost')).toBeLessThanOrEqual(4);
  expect(count(outcomes(stages.map((stage) => diligentAt(stage, 0.5))), 'won')).toBeLessThanOrEqual(4);
});

it.each(['afterTutorial', 'stage60', 'stage300', 'stage1000', 'stage2000', 'stage8600'] as const)(
  'lets the prepared account %s win its next stage',
  (account) => {
    const fight = new Battle(startGame({ account }));
    UIManager.hideAll();
    fight.field.startGame();
    expect(fight.run(120).outcome).toBe('won');
  },
);
