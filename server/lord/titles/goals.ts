/** How far a player has come towards each title. This is measured on his account, so what he did earlier counts. */
import type { TitleRow } from '#content/tables/lord/titles';
import { generalOfType } from '#rules/items';
import { type TitleGoal, titleGoals } from '#rules/lord/titles';
import type { Account } from '../../core/index.ts';
import { rowOf } from '../../generals/roster/roster.ts';

/** The goals of which other features report. */
export type ReportedGoal = 'worldBossKill' | 'warFirst' | 'ladderFirst';

declare module '../../core/account.ts' {
  interface Account {
    titles: {
      /** The worn title, or 0. */
      worn: number;
      /** The second at which each owned title ends, or 0 for never. */
      owned: Record<number, number>;
      claimed: number[];
      reported: Partial<Record<ReportedGoal, number>>;
    };
  }
}

type Measure = (account: Account, numbers: number[]) => number;

const MYTHICAL = 6;
const PEERLESS = 7;

const ofQuality = ({ generals }: Account, quality: number, rank = 0) =>
  Object.values(generals.owned)
    .filter((general) => general && general.jjLevel >= rank && rowOf(general.wjId).quality === quality)
    .length;

const measures: Record<TitleGoal, Measure> = {
  kills: ({ actions }) => actions.kill ?? 0,
  stage: ({ gkNum }) => gkNum,
  named: ({ generals }, types) => types.filter((type) => generals.owned[generalOfType(type)]).length,
  generals: ({ generals }) => Object.keys(generals.owned).length,
  mythical: (account, [, rank]) => ofQuality(account, MYTHICAL, rank),
  peerless: (account) => ofQuality(account, PEERLESS),
  titles: ({ titles }) => Object.keys(titles.owned).length,
  arenaGrade: ({ arena }) => arena.bestGrade,
  arenaWin: ({ actions }) => actions.arenaWin ?? 0,
  worldBossKill: ({ titles }) => titles.reported.worldBossKill ?? 0,
  // A first place is not a state: its title is handed over when it is reported.
  warFirst: () => 0,
  ladderFirst: () => 0,
};

const byType = new Map<number, Measure>(
  Object.entries(titleGoals).map(([goal, type]) => [type, measures[goal as TitleGoal]]),
);

export const progressOf = (account: Account, { type, jdNum }: TitleRow): number =>
  byType.get(type)?.(account, jdNum) ?? 0;
