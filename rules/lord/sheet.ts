/** The lord's seven stats for duels, and the power that they add up to. */
import type { LordBaseRow } from '#content/tables/lord/levels';
import type { Growth } from '#content/tables/rows';

/** The lord's stats, in the order of their attribute numbers, 1 to 7. */
export const lordStats = ['hp', 'atk', 'armor', 'crit', 'critdmg', 'penetrate', 'aspd'] as const;
export type LordStat = typeof lordStats[number];

/** The lord's stats, unrounded; `crit`, `critdmg` and `penetrate` are percent. */
export type LordSheet = Record<LordStat, number>;

/** Values by the attribute numbers of the table `enumeration`, in its units. */
export type LordAttributes = Readonly<Record<number, number | undefined>>;

/** What one thing that the lord wears or has learnt gives him. */
export interface LordBonus {
  stats?: Partial<LordSheet>;
  attributes?: LordAttributes;
}

/** Something that gives the lord a bonus. A share is always taken of the `base`, never of the running total. */
export type LordSource = (base: Readonly<LordSheet>) => LordBonus | undefined;

/** The attributes that add ten-thousandths of a stat's base value. */
export const shareAttributes: Partial<Record<LordStat, number>> = { hp: 16, atk: 17, armor: 18, aspd: 25 };

const MOST_CRIT = 100;

const powerWeights: LordSheet = { hp: 1, atk: 5, armor: 10, crit: 10, critdmg: 2, penetrate: 10, aspd: 3 };

export const isPercent = (stat: LordStat) => stat === 'crit' || stat === 'critdmg' || stat === 'penetrate';

export function baseSheet(row: LordBaseRow, level: number): LordSheet {
  const grown = ([base, perLevel]: Growth) => base + level * perLevel;
  const { hp, atk, armor, penetrate, crit, critdmg, aspd } = row;
  return {
    hp: grown(hp),
    atk: grown(atk),
    armor: grown(armor),
    penetrate: grown(penetrate),
    crit,
    critdmg,
    aspd,
  };
}

export function sumOfAttribute(bonuses: readonly LordBonus[], attribute: number): number {
  return bonuses.reduce((sum, { attributes }) => sum + (attributes?.[attribute] ?? 0), 0);
}

export function lordSheet(base: LordSheet, bonuses: readonly LordBonus[]): LordSheet {
  const sheet = { ...base };
  lordStats.forEach((stat, index) => {
    const share = shareAttributes[stat];
    for (const { stats } of bonuses) sheet[stat] += stats?.[stat] ?? 0;
    sheet[stat] += sumOfAttribute(bonuses, index + 1) / (isPercent(stat) ? 100 : 1);
    if (share) sheet[stat] += base[stat] * sumOfAttribute(bonuses, share) / 10_000;
  });
  sheet.crit = Math.min(sheet.crit, MOST_CRIT);
  return sheet;
}

/**
 * The power of these stats. It is a plain weighted sum, so that each piece of gear can add the power of its own stats.
 */
export function lordPower(stats: Partial<LordSheet>): number {
  return Math.floor(lordStats.reduce((power, stat) => power + powerWeights[stat] * (stats[stat] ?? 0), 0));
}

/** The attributes beyond the sheet that are plain values, like attack. All others are ten-thousandths. */
const plainAttributes = [9, 12, 13, 14];

/** What one piece of gear adds to the power, its attributes beyond the sheet included. */
export function bonusPower(base: LordSheet, bonus: LordBonus = {}): number {
  const shares = Object.values(shareAttributes);
  const beyond = Object.keys(bonus.attributes ?? {}).map(Number)
    .filter((attribute) => attribute > lordStats.length && !shares.includes(attribute))
    .map((attribute) => sumOfAttribute([bonus], attribute) * (plainAttributes.includes(attribute) ? 5 : 1));
  return lordPower(lordSheet(base, [bonus])) - lordPower(base)
    + beyond.reduce((sum, power) => sum + power, 0);
}

/** Percentages as titles and suits name them: the first three are of the base value, the others are added. */
export type LordPercents = Partial<
  Record<'hppro' | 'atkpro' | 'armorpro' | 'critpro' | 'critdmgpro' | 'penetratepro', number>
>;

export function statsOfPercents(base: LordSheet, percents: LordPercents, aspd = 0): LordSheet {
  const { hppro = 0, atkpro = 0, armorpro = 0, critpro = 0, critdmgpro = 0, penetratepro = 0 } = percents;
  return {
    hp: base.hp * hppro / 100,
    atk: base.atk * atkpro / 100,
    armor: base.armor * armorpro / 100,
    crit: critpro,
    critdmg: critdmgpro,
    penetrate: penetratepro,
    aspd,
  };
}

export function sumOfStats(parts: readonly Partial<LordSheet>[]): LordSheet {
  const total = (stat: LordStat) => parts.reduce((sum, part) => sum + (part[stat] ?? 0), 0);
  return Object.fromEntries(lordStats.map((stat) => [stat, total(stat)])) as LordSheet;
}
