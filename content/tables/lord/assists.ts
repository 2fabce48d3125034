/** The generals who assist the lord. */
import { generalNpc } from '../generals/cast.ts';
import type { Growth } from '../rows.ts';

type AssistStat = 'hp' | 'atk' | 'armor' | 'crit' | 'critdmg' | 'penetrate' | 'aspd';

/** What an assisting general of one kind gives the lord. */
export interface AssistRow extends Record<AssistStat, Growth> {
  id: number;
  job: number;
  star: number;
  nation: number;
}

/** A general lends one stat for his job and one for his nation: these, times his quality's weight. */
const byJob: [AssistStat, Growth][] = [['hp', [200, 60]], ['atk', [30, 9]], ['armor', [16, 5]]];
const byNation: [AssistStat, Growth][] = [
  ['crit', [0.25, 0.05]],
  ['critdmg', [1, 0.25]],
  ['penetrate', [0.25, 0.05]],
  ['aspd', [1, 0.2]],
];
const weightOf = (quality: number) => [1, 1, 1.5, 2, 3, 4, 6][quality - 1];

const kinds = new Map(
  generalNpc.map((general) => [[general.job, general.quality, general.nation].join(), general]),
);

export const assistboost = [...kinds.values()].map(({ job, quality, nation }, index): AssistRow => {
  const none: Growth = [0, 0];
  const lent = [byJob[job - 1], byNation[nation - 1]].map(([stat, growth]) => [
    stat,
    growth.map((value) => Math.round(100 * value * weightOf(quality)) / 100),
  ]);
  return {
    id: index + 1,
    job,
    star: quality,
    nation,
    ...{ hp: none, atk: none, armor: none, crit: none, critdmg: none, penetrate: none, aspd: none },
    ...Object.fromEntries(lent),
  };
});

/** `chains` is the lord's level that opens the slot. The first is open to everybody who has come so far. */
export const assistRestrict = [1, 100, 150, 200, 300, 400].map((chains, index) => ({
  id: index + 1,
  chains,
}));
