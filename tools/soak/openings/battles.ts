/** Results of fights that are running, replays of past ones, and what winning earns. */
import { PODIUM_PLACES } from '#rules/ladder';
import type { Context } from '#server/core/context';
import { ask, type Openings } from './opening.ts';

/** What the report of a fight says. It needs no signature here: the cheater signs whatever he likes. */
const result = { killNum: 10, maxHarm: 1000, check: '' };

/**
 * The trial right after the last one cleared: with 7 cleared, the request names slId 8.
 * TrialResult takes the same value for the start and for the report, so that both speak of one
 * trial.
 */
const nextTrial = ({ account }: Context) => ({ slId: account.trial.cleared + 1 });

/**
 * Picks the gate whose time window holds the present moment. The start belongs to the window and
 * the end doesn't, so where one window ends as the next begins, only the later one matches. The
 * request asks for one level above the one in the reply: 4 becomes 5. With no gate open, the
 * destructuring throws.
 */
function openGate(context: Context): { type: number; level: number } {
  const gates = Object.values(ask(context, 'CampGates', {}).data);
  const { type, level } = gates.find(({ startTime, endTime }) =>
    startTime <= context.now && context.now < endTime
  )!;
  return { type, level: level + 1 };
}

/** The next wave of the camps' war, for a player who has just joined a camp. */
function enlist(context: Context): { combatHistory: number } {
  ask(context, 'JoinCamp', { id: 1 });
  return { combatHistory: 1 };
}

/**
 * Skips the first PODIUM_PLACES rows and takes the next player who isn't the account itself. If no
 * such row is left, the destructuring throws.
 */
function ladderRival(context: Context): { targetServerIndex: number; targetUserId: number } {
  const { gameZgPkTopBasicData: rows } = ask(context, 'LadderOpponents', {});
  const { serverId, userID } = rows.slice(PODIUM_PLACES).find(({ userID }) => userID !== context.account.id)!;
  return { targetServerIndex: serverId, targetUserId: userID };
}

export const battleOpenings: Openings = {
  ChapterEnd: (context) => ({ gkId: ask(context, 'TryChapter', {}).gkNum, ...result }),

  TryTrial: nextTrial,
  TrialResult(context) {
    const floor = nextTrial(context);
    // The fight has to be started before its result is reported, and with the same request. The
    // other results below follow the same order.
    ask(context, 'TryTrial', floor);
    return { ...floor, ...result };
  },

  BossResult(context) {
    const boss = { bossId: 1 };
    ask(context, 'TryBoss', boss);
    return { ...boss, ...result };
  },
  SweepBoss: ({ account }) => ({ bossId: [[account.bossChallenge.defeated[0], 1]] }),

  CavernResult(context) {
    const cavern = { id: 1, lv: 1 };
    ask(context, 'TryCavern', cavern);
    return { ...cavern, ...result };
  },

  StartGate: openGate,
  GateResult(context) {
    const gate = openGate(context);
    ask(context, 'StartGate', gate);
    return { ...gate, ...result };
  },

  StartDailyBoss: (context) => ({ bossId: ask(context, 'DailyBoss', {}).bossId }),
  DailyBossResult(context) {
    const { bossId } = ask(context, 'DailyBoss', {});
    // The start needs the boss's id too, so it is learnt first and then used for both the start
    // and the report.
    ask(context, 'StartDailyBoss', { bossId });
    return { bossId, ...result, allHarm: 1e6 };
  },
  ClaimDailyBossBox({ account }) {
    // Written straight into the account, so that no fight has to be fought for the box.
    account.dailyBoss.harm = 1e9;
    return { id: 1 };
  },

  WorldBossResult(context) {
    // Here the reply to the start itself names the boss, so one call both begins the fight and
    // gives the id.
    return { bossId: ask(context, 'StartWorldBoss', {}).bossId, ...result, allHarm: 1e6 };
  },

  InspireCamp(context) {
    // Called only for the joining; the wave it returns isn't needed.
    enlist(context);
    return { type: 1 };
  },
  StartWarWave: enlist,
  WarWaveWon(context) {
    // Enlisting also joins the camp, so it is done once and its wave is kept for both the start
    // and the report.
    const wave = enlist(context);
    ask(context, 'StartWarWave', wave);
    return { ...wave, ...result, monsterKillData: [10, 0, 0] };
  },

  GetDailyAward({ account }) {
    account.arena.today.wins = 10;
    return { id: 1 };
  },
  GetZgPkHistoryVideo(context) {
    ask(context, 'Matching', {});
    return { id: ask(context, 'GetZgPkHistory', {}).history[0].id };
  },

  LadderChallenge: ladderRival,
  LadderReplay(context) {
    // A challenge comes first so that there is a fight to replay. Reading the id from an empty
    // history would throw.
    ask(context, 'LadderChallenge', ladderRival(context));
    return { id: ask(context, 'LadderHistory', {}).history[0].id };
  },

  KingReplay(context) {
    ask(context, 'KingMatch', {});
    return { timestamp: ask(context, 'KingHistory', {}).data[0].timestamp };
  },

  RaidTreasure(context) {
    return { id: ask(context, 'DragonTreasure', {}).treasure[0].cfgId, friendIds: [] };
  },
};
