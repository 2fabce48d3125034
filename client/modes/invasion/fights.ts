/** One fight against an invader, from its request to its result. */
import { type FightResult, GameMode, modeFeatures, type SharedBoss } from '#core/battleModes';
import type { Screen } from '#core/screens/Screen';
import { vv } from '#core/vv';
import { refresh, reportResult, signed } from '#net/request';
import { askForFight, startModeBattle } from '#shared/expedition/index';
import { type InvaderKind, invaders, invasion } from './record.ts';
import { UI_DailyBossEnd, UI_sjbossEnd } from './results.tsx';

/** Prepares a fight against the boss as the start's reply left it: what the battle needs, and the report's fields. */
function meet(kind: InvaderKind, poll?: SharedBoss['poll']) {
  const { bossId, bossHp, bossMaxHp } = invasion[kind];
  // Boss ids count from 1 and rows from 0, so boss 1 is row 0.
  const row = invaders[kind][bossId - 1];
  // One object serves the whole fight. The battle gets it through `boss()`, and `reportOf` reads
  // `attBossNum` from it at the end, so making a new one on each call would report the starting 0.
  const boss: SharedBoss = { kind, name: row.name, bossHp, bossMaxHp, attBossNum: 0, poll };
  // `level` gives out a shallow copy, so a field that the battle overwrites doesn't change the
  // shared table row.
  return {
    row,
    battle: { boss: () => boss, level: () => ({ ...row }) },
    settings: { gameModel: GameMode.invasion, maptype: row.mapArr },
    reportOf: ({ killNum, maxHarm }: FightResult) => (
      {
        bossId,
        killNum,
        maxHarm,
        check: signed(bossId, killNum, maxHarm),
        allHarm: Math.floor(boss.attBossNum),
      }
    ),
  };
}

export function challengeDailyBoss(screen: Screen<unknown>): void {
  // The former best is kept from before the fight, since the result's reply raises the one in the
  // record. Compared with that, no fight could be seen as a new best.
  const { bossId, bossMaxHarm: formerBest } = invasion.daily;
  const begin = () => {
    const { row, battle, settings, reportOf } = meet('daily');
    // This stays undefined until the report is answered, and `endcall` then shows no result.
    let end: { allHarm: number; isMax: boolean } | undefined;
    modeFeatures.invasion = {
      ...battle,
      report: (result, done, failed) =>
        reportResult(result, 'DailyBossResult', reportOf(result), ({ allHarm, bossMaxHarm }) => {
          // The comparison is strict: with a former best of 500, a reply of 500 is no record and
          // 501 is one. `end` is set before `done`, so the result is ready for whatever closes the
          // fight.
          end = { allHarm, isMax: bossMaxHarm > formerBest };
          done();
        }, failed),
      // Nothing here, since the daily boss's result is shown over its own window.
      showEnd() {},
    };
    startModeBattle(screen, {
      ...settings,
      endcall() {
        refresh('DailyBoss');
        if (end) UI_DailyBossEnd.show({ row, ...end });
      },
    });
  };
  askForFight({
    call: 'StartDailyBoss',
    fields: { bossId },
    record: 'DailyBoss',
    // This is a function so that the fatigue is read when it is asked for, not fixed at the tap.
    tries: () => invasion.daily.tiredNum,
    begin,
  });
}

export function challengeWorldBoss(screen: Screen<unknown>): void {
  // Both refusals come before anything is sent, and a closed boss is reported ahead of spent
  // tries.
  if (!invasion.world.isOpen) return vv.configMgr.addTips('未到开放时间');
  if (invasion.world.worldBossCombatNum <= 0) return vv.configMgr.addTips('世界BOSS挑战次数已用尽');
  const begin = () => {
    // Other players wound this boss as well, so the fight gets a `poll` that fetches the shared
    // health. The daily fight passes none.
    const { battle, settings, reportOf } = meet(
      'world',
      (answer) => refresh('WorldBossHealth', {}, ({ bossHp }) => answer(bossHp)),
    );
    let end: UI_sjbossEnd['data'] | undefined;
    modeFeatures.invasion = {
      ...battle,
      report: (result, done, failed) =>
        reportResult(result, 'WorldBossResult', reportOf(result), (reply) => {
          end = reply;
          done();
        }, failed),
      // Unlike the daily result, this one is shown from the fight itself, and only if the report
      // was answered. `endcall` is left with fetching the boss anew.
      showEnd: () => end && UI_sjbossEnd.show(end),
    };
    startModeBattle(screen, { ...settings, endcall: () => refresh('WorldBoss') });
  };
  askForFight({
    call: 'StartWorldBoss',
    fields: {},
    record: 'WorldBoss',
    tries: () => invasion.world.worldBossCombatNum,
    begin,
  });
}
