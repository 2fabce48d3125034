/** What each rank of a general unlocks. */
import type { Quality } from '#content/tables/generals/types';
import { G } from '#core/G';

export interface RankSkill {
  rank: number;
  kind: string;
  icon: string;
  text: string;
  /** One of the general's own skills, not a bonus of the kind that all get. */
  isOwn: boolean;
}

const RANKS = [0, 1, 3, 5, 7, 10, 13, 16, 19, 22, 25, 30, 35, 40, 45, 50, 55, 60];

/** The last rank at which a quality learns a skill of its own. */
export const lastSkillRank: Record<Quality, number> = { 3: 0, 4: 1, 5: 5, 6: 7, 7: 7 };

/** The kinds of skill that come at rank 0, at rank 1, and at the ranks after it. */
export const skillKinds = ['被动技能', '天赋技能', '无双技能'];

export function skillsOf(id: number): RankSkill[] {
  const texts = G.gc.wjSkillStr[id];
  const { quality } = G.gc.hero[id];
  return RANKS.flatMap((rank) => {
    const text = texts[`order${rank}`];
    const icon = texts[`icon${rank}`];
    const isOwn = rank <= lastSkillRank[quality];
    const kind = isOwn ? skillKinds[Math.min(rank, 2)] : '进阶加成';
    return text && icon ? { rank, kind, icon, text, isOwn } : [];
  });
}

/** Marks the numbers in a text, so that a rich `Prose` lets them stand out. */
export const withRedNumbers = (text: string) => text.replace(/\+?\d+(\.\d+)?%?/g, '*$&*');
