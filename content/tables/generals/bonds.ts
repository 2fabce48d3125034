/*
 * Turns one short list of nation and job bonds into two tables: the bonds with their texts, and
 * the buffs that they grant. Both walk the same list and take their ids from `buffId`, which is
 * what ties a bond's tier to its buff.
 */
import type { BuffKind, BuffRow } from './skillTypes.ts';
import type { BondRow, Job, Nation } from './types.ts';

interface Bond {
  who: string;
  nation?: Nation;
  job?: Job;
  kind: BuffKind;
  values: number[];
  /** "#" stands for the value. */
  gain: string;
}

/**
 * The order fixes the ids of bonds and buffs alike. `values` needs three entries, one for each
 * team size in `require`.
 */
const bonds: Bond[] = [
  { who: '魏国', nation: 1, kind: 'crit', values: [10, 15, 20], gain: '暴击率+#%' },
  { who: '蜀国', nation: 2, kind: 'attack', values: [10, 20, 30], gain: '攻击力+#%' },
  { who: '吴国', nation: 3, kind: 'skillcd', values: [10, 20, 30], gain: '技能CD-#%' },
  { who: '群雄', nation: 4, kind: 'attackspeed', values: [15, 25, 35], gain: '攻速+#%' },
  { who: '战士', job: 1, kind: 'critdmg', values: [10, 20, 30], gain: '暴击伤害+#%' },
  { who: '射手', job: 2, kind: 'rang', values: [10, 20, 30], gain: '射程+#' },
  { who: '策士', job: 3, kind: 'pdefence', values: [10, 15, 20], gain: '破甲+#%' },
];

/**
 * Each bond has a block of a hundred ids, with `tier` counted from 0: the third bond's middle tier
 * is 5301.
 */
const buffId = (index: number, tier: number) => 5100 + 100 * index + tier;

/**
 * The first two tiers are worded for the bond's own members, the third for everyone, which is why
 * the last `type` is 0.
 */
export const jbanList: BondRow[] = bonds.map(({ who, nation, job, values, gain }, index) => {
  const [low, middle, top] = values.map((value) => gain.replace('#', String(value)));
  const members = nation ? `所有${who}武将` : `所有${who}`;
  const everyone = job === 2 || job === 3 ? '全体武将' : '全体阵营武将';
  const kind = nation ?? job ?? 0;
  return {
    id: index + 1,
    nation: nation ?? 0,
    job: job ?? 0,
    require: [3, 4, 5],
    buff: values.map((_, tier) => buffId(index, tier)),
    type: [kind, kind, 0],
    Introduction: [who + low, who + middle, `全体${top}`],
    sIntroduction: [members + low, members + middle, everyone + top],
  };
});

export const bondBuffs: BuffRow[] = bonds.flatMap(({ who, kind, values }, index) =>
  values.map((value, tier) => ({ id: buffId(index, tier), name: `${who}羁绊`, type: kind, value, time: 0 }))
);
