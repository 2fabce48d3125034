/*
 * Plays whole battles without a screen and checks that the difficulty stays in its intended band,
 * from the tutorial stages up to bosses, caverns, trial floors and gates. Most tests take a team
 * from diligentAt for some stage, run the battle for a limited time and compare its outcome. Other
 * modes start through the field's data and startGameBy, after the shared state they need (current
 * boss, mode features, level lists) has been set. Many tests gather the cases that fail and expect
 * an empty list, so a failure names the culprits.
 */
import { unionboss } from '#content/tables/alliance/boss';
import { fbleve } from '#content/tables/modes/caverns';
import { GameMode, modeFeatures, type SharedBoss } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import { g_BOSSArr } from '#rules/scriptTables';
import { recommendedPower } from '#rules/stages';
import { unlocks } from '#rules/unlocks';
import { healthOf } from '#server/alliance/boss/strength';
import { preparedServers } from '#server/game';
import { gateConfig, stageOfGateLevel } from '#server/modes/gates/levels';
import { floorConfig, stageOfFloor } from '#server/modes/trial/floors';
import { Battle, battle, type BattleOptions, nextBattle, startGame } from '#testing';
import { diligentAt } from '#testing/balance';
import { describe, expect, it } from 'vitest';

/**
 * The battles share one player and are played in the order given, each for at most 180 seconds.
 */
function outcomes(battles: BattleOptions[]) {
  const { player } = battle();
  return battles.map((options) => nextBattle(player, options).run(180).outcome);
}

const count = (list: unknown[], value: unknown) => list.filter((entry) => entry === value).length;

it("lets the tutorial's generals win its stages as they come, without any raising", () => {
  const trio = { 0: 1, 1: 2, 2: 3 };
  // The index plus one is the stage: stage 1 is fought by general 1 alone, stage 2 by generals 1
  // and 3, and stages 3 to 7 by the trio.
  const teams: BattleOptions['seats'][] = [{ 0: 1 }, { 0: 1, 4: 3 }, trio, trio, trio, trio, trio];
  const { player } = battle();
  for (const seed of [1, 2, 3]) {
    const played = teams.map((seats, index) =>
      nextBattle(player, { stage: index + 1, seats, seed }).run(45).outcome
    );
    expect(played).toEqual(teams.map(() => 'won'));
  }
  // The same trio must fail at stage 10, so the tutorial's team can't carry the player on
  // unchanged.
  expect(nextBattle(player, { stage: 10, seats: trio }).run(60).outcome).toBe('lost');
});

it("has a swarm on the field when the second stage teaches the lord's skill", () => {
  const fight = battle({ stage: 2, seats: { 0: 1, 4: 3 } });
  // The two seconds count from the first enemy's arrival, not from the start of the battle.
  // Enemies that have already fallen don't count below.
  fight.until(() => fight.enemies.length).run(2);
  expect(fight.enemies.filter((enemy) => enemy._curHP > 0).length).toBeGreaterThanOrEqual(4);
});

it.each([[60, 46_000], [300, 226_000], [2100, 1_661_400], [8600, 4_327_000]])(
  'is won at stage %i with the power %i, and lost with half of it',
  (stage, power) => {
    // The table pins the power itself, so a changed formula fails here before its effect on the
    // battles is judged.
    expect(recommendedPower(stage)).toBe(power);
    // One battle in ten goes the other way by luck.
    const wins = (share: number) =>
      count(outcomes([1, 2, 3].map((seed) => ({ ...diligentAt(stage, share), seed }))), 'won');
    // Of three seeds, two wins are enough at full power, but half the power may not win even one.
    expect([wins(1) >= 2, wins(0.5)]).toEqual([true, 0]);
  },
);

it('lets the team of the stage that opens a challenge boss beat it', () => {
  const { player } = battle();
  const unbeaten = g_BOSSArr.filter((boss) => {
    const fight = nextBattle(player, diligentAt(boss.chapterA));
    // The boss is set before startGameBy, and afresh for each row, so that no battle meets the
    // boss of the row before.
    vv.gameMgr.curBoss = boss;
    fight.field.data({ gameModel: GameMode.bossChallenge, maptype: 1 }).startGameBy();
    return fight.run(120).outcome !== 'won';
  });
  expect(unbeaten.map(({ id }) => id)).toEqual([]);
});

it("lets an alliance's member wound each kind of its bosses, also a hurt one who could heal", () => {
  const { player } = battle();
  // The key is the first enemy of the row's first wave. Rows with the same key replace each other,
  // so the last row of each kind is the one that is fought.
  const kinds = new Map(unionboss.map((row) => [row.lvArr1[0][0], row]));
  const unharmed = [...kinds.values()].filter((row) => {
    const bossMaxHp = healthOf(row.id);
    // The boss starts at half its health, which leaves it room to heal. The battle gets this very
    // object, and attBossNum, read after the fight, must have risen above zero.
    const boss: SharedBoss = { kind: 'alliance', bossHp: bossMaxHp / 2, bossMaxHp, attBossNum: 0 };
    modeFeatures.allianceBoss = { boss: () => boss, report() {}, showEnd() {} };
    const fight = nextBattle(player, diligentAt(300));
    fight.field.data({ gameModel: GameMode.allianceBoss, maptype: row.maptype, levelData: row })
      .startGameBy();
    fight.run(120);
    return boss.attBossNum <= 0;
  });
  expect(unharmed.map(({ id, name }) => `${id} ${name}`)).toEqual([]);
});

it("lets the team of the stage that opens a cavern's difficulty win it", () => {
  const { player } = battle();
  const lost = fbleve.filter((row) => {
    // Each cavern is fought by the team of the stage in its lock field, the earliest team that is
    // meant to enter it.
    const fight = nextBattle(player, diligentAt(row.lock));
    g_DataMgr.starSaverData.fbkd = row;
    fight.field.data({ gameModel: GameMode.cavern, maptype: row.mapArr }).startGameBy();
    return fight.run(120).outcome !== 'won';
  });
  expect(lost.map(({ chapter }) => chapter)).toEqual([]);
});

describe('the ladders', () => {
  function trialOutcome(floor: number, team: BattleOptions) {
    const fight = battle(team);
    // The list holds nothing but the floor to be played, with its rewards emptied, and both floor
    // numbers are set to match before the mode starts.
    vv.gameMgr.slLevelList = [{ ...floorConfig(floor), reward: [] }];
    g_DataMgr.slID = vv.gameMgr.curSLid = floor;
    fight.field.data({ gameModel: GameMode.trial, maptype: 1 }).startGameBy();
    return fight.run(120).outcome;
  }

  function gateOutcome(type: number, level: number, team: BattleOptions) {
    const fight = battle(team);
    const conf = gateConfig(type, level);
    // The gate's mode gets its level through this feature, so it has to be replaced before
    // startGameBy. The end of the battle reports to an empty function.
    modeFeatures.campGate = { current: () => ({ type, level, conf }), ctgGameOver() {} };
    fight.field.data({ gameModel: GameMode.campGate, maptype: 1 }).startGameBy();
    return fight.run(120).outcome;
  }

  it("let the team that opens the trial spend the day's free tries on wins, but not climb for ever", () => {
    const team = diligentAt(unlocks.GoExpedition.gkNum);
    // Each floor is tried with the same team on a fresh battle, so a win on one floor doesn't
    // strengthen the team for the next.
    expect([1, 2, 3, 4, 5].filter((floor) => trialOutcome(floor, team) !== 'won')).toEqual([]);
    expect(trialOutcome(30, team)).toBe('lost');
  });

  it.each([1, 2, 3, 4])(
    'let the team that opens the gates win the first level of gate %i, but not the 150th',
    (type) => {
      const team = diligentAt(unlocks.CampGates.gkNum);
      expect([1, 150].map((level) => gateOutcome(type, level, team))).toEqual(['won', 'lost']);
    },
  );

  it('put no wall where the enemies gain resistances, nor at their tops', () => {
    // The team is that of the stage matching the level just below, with a share of 1.3. Floor
    // 1000, for example, is fought by the team for stageOfFloor(999).
    const teamFor = (stage: number) => diligentAt(Math.round(stage), 1.3);
    for (const floor of [1000, 2000, 5000, 9000, 12_000])
      expect(trialOutcome(floor, teamFor(stageOfFloor(floor - 1))), `floor ${floor}`).toBe('won');
    for (const level of [100, 200, 300])
      expect(gateOutcome(1, level, teamFor(stageOfGateLevel(level - 1))), `level ${level}`).toBe('won');
  });
});

it('keeps nine in ten of the stages between in that band', () => {
  // The stages grow by 16.5 percent a step, from 20 and 23 up to about 7,700, so low and high
  // stages weigh alike. Four misses in forty are the one in ten allowed.
  const stages = Array.from({ length: 40 }, (_, index) => Math.round(20 * 1.165 ** index));
  expect(count(outcomes(stages.map((stage) => diligentAt(stage))), 'lost')).toBeLessThanOrEqual(4);
  expect(count(outcomes(stages.map((stage) => diligentAt(stage, 0.5))), 'won')).toBeLessThanOrEqual(4);
});

it('has no stage that the best team of the tables cannot win', () => {
  const stages = [12_000, 20_000, 50_001, 100_004];
  expect(outcomes(stages.map((stage) => diligentAt(stage)))).toEqual(stages.map(() => 'won'));
});

/**
 * Object.keys yields plain strings, so the cast restores the account names that startGame expects.
 */
const accountNames = Object.keys(preparedServers) as (keyof typeof preparedServers)[];

it.each(accountNames.filter((name) => name !== 'new'))(
  'lets the prepared account %s win its next stage',
  (account) => {
    const fight = new Battle(startGame({ account }));
    // Open screens are closed first, since one of them can hold the battle, as the notice does.
    UIManager.hideAll();
    fight.field.startGame();
    expect(fight.run(120).outcome).toBe('won');
  },
);
