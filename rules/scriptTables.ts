/** The small tables that are built into the client and the server instead of shipping as files. */
import type { AwardPair } from './items.ts';

export { type BossRow, g_BOSSArr } from './bossChallenge.ts';
export { g_yjrq, g_yjrqSj, type InvaderRow } from './invasion.ts';

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

/** Jade for resetting the lord's skill points, by the resets made so far. */
export const g_pointRexh = upTo(6).map((id) => ({ id, resetting: 50 * id }));

export const skillResetPrice = (resets: number): number =>
  g_pointRexh[Math.min(resets, g_pointRexh.length - 1)].resetting;

// No window shows the next two tables, and nothing pays them: their claim `GetShareAward` has no code.

/** Rewards for inviting players. */
export const g_YQYLAward = upTo(10).map((id): { id: number; people: number; reward: AwardPair } => ({
  id,
  people: id,
  reward: [2, 30 * Math.min(id, 4)],
}));

const generalsForRecruits: Record<number, number> = { 10: 123, 20: 126 };

/** Rewards for bringing new players. */
export const g_YQzmAward = upTo(20).map((id): { id: number; people: number; reward: AwardPair[] } => ({
  id,
  people: id,
  reward: [[2, 120 * id], [generalsForRecruits[id] ?? 7, 1]],
}));
