import type { AwardPair } from '#rules/items';
import { numbered } from '../rows.ts';
import { Refinement } from './tokenSkills.ts';

export interface TokenRow {
  id: number;
  name: string;
  star: number;
  /** The kind into which tokens of this one are merged; 0 for the last. */
  nextOrder: number;
  /** What a token adds to its wearer's stats: to the attack a percentage, to the next four as much as it says. */
  atk: number;
  aspd: number;
  range: number;
  penetrate: number;
  crit: number;
  /** The most refined skills that a token carries. */
  skillMax: number;
  /** The tokens that are merged into one of this kind. */
  craftingCost: AwardPair | [];
  /** The groups of `Refinement` that refining draws from, and their weights. */
  skillGroup: number[];
  appearOdds: number[];
}

type Stats = [atk: number, aspd: number, range: number, penetrate: number, crit: number];

const kinds: [name: string, Stats, skillMax: number][] = [
  ['黑铁令牌', [5, 0, 0, 0, 0], 0],
  ['青铜令牌', [10, 10, 0, 0, 0], 0],
  ['黄金虎符', [15, 15, 0, 0, 0], 1],
  ['朱雀令牌', [20, 20, 0, 10, 0], 1],
  ['玄武令牌', [30, 25, 0, 15, 0], 2],
  ['圣龙令牌', [40, 30, 10, 20, 5], 2],
  ['帝王圣令', [60, 40, 20, 30, 10], 3],
];

/**
 * The weights of the refinement groups, by `skillMax`: the more skills a token carries, the rarer each of the rare
 * ones.
 */
const odds = [
  [0, 0, 0, 0, 0, 0, 0, 0],
  [3, 2000, 1000, 500, 800, 300, 4, 8],
  [2, 2000, 1000, 500, 800, 300, 3, 6],
  [1, 2000, 1000, 500, 800, 300, 2, 4],
];

export const token = kinds.map(([name, [atk, aspd, range, penetrate, crit], skillMax], index): TokenRow => {
  const id = 3000 + index;
  return {
    id,
    name,
    star: index + 1,
    nextOrder: index + 1 < kinds.length ? id + 1 : 0,
    ...{ atk, aspd, range, penetrate, crit, skillMax },
    craftingCost: index ? [id - 1, 5] : [],
    skillGroup: numbered(8, (group) => 100 + group),
    appearOdds: odds[skillMax],
  };
});

export const tokenKindOf = (id: number): TokenRow => token[id - token[0].id];

export const tokenTables = { token, Refinement };
