/** What is written about a piece of equipment. */
import type { EquipRow, Job } from '#content/tables/generals/types';
import type { Delta } from '#core/growth/UI_UpdateSuccess';
import type { WornPiece } from '#rules/generals/growth';
import { pieceStats } from '#rules/generals/outfit';

const stats = [
  { stat: 'atk', label: '攻击', unit: '', key: 'atkpro', forging: 'foundryAtk' },
  { stat: 'critdmg', label: '爆伤', unit: '%', key: 'critdmgpro', forging: 'foundryCritdmg' },
  { stat: 'aspd', label: '攻速', unit: '%', key: 'aspdpro', forging: 'foundryAspd' },
  { stat: 'crit', label: '暴击', unit: '%', key: 'critpro', forging: 'foundryCrit' },
] as const;

/**
 * One line for each stat that the piece has. The slots show whole numbers; the details add decimals, in which every
 * level's gain can be seen.
 */
export function statLines({ row, level, forged }: WornPiece, decimals = 0): string[] {
  const values = pieceStats(row, level, forged);
  const scale = 10 ** decimals;
  return stats.filter(({ stat }) => row[stat].length).map(({ stat, label, unit }) =>
    `${label}+${Math.floor(values[stat] * scale + 1e-6) / scale}${unit}`
  );
}

/** What the step of forging after `forged` changes. */
export function forgingDeltas({ row, forged }: WornPiece): Delta[] {
  const gains = stats.filter(({ forging }) => row[forging].length).map(({ key, forging }): Delta => ({
    key,
    old: row[forging][forged - 1] ?? 0,
    new: row[forging][forged],
    showStr: key === 'aspdpro' ? '{1}' : '+{1}%',
  }));
  return [{ key: 'levelJJ', old: forged, new: forged + 1 }, ...gains];
}

const suitLooks: Record<number, [name: string, colour: string] | undefined> = {
  2: ['蓝色套装', '#2db8c4'],
  3: ['紫色套装', '#da23c2'],
  4: ['橙色套装', '#ebad17'],
  5: ['红色套装', '#ff1111'],
  6: ['紫彩套装', '#ff1111'],
  7: ['金彩套装', '#ff1111'],
  8: ['粉彩套装', '#ff1111'],
};

const fourPieces: Record<Job, (row: EquipRow) => string> = {
  1: ({ aspdB }) => `攻速+${aspdB}%`,
  2: ({ rangeB }) => `射程+${rangeB}`,
  3: ({ penetrateB }) => `破甲+${penetrateB}%`,
};

export interface Suit {
  title: string;
  colour: string;
  lines: string[];
}

/** The suit that a piece makes with others of its quality, if it does. */
export function suitOf(row: EquipRow, worn: readonly WornPiece[], job: Job): Suit | undefined {
  const look = suitLooks[row.quality];
  const count = worn.filter((piece) => piece.row.quality === row.quality).length;
  if (!look || count < 2) return undefined;
  const lines = [`二件套:攻击+${row.atkA}%(2/2)`, `四件套:${fourPieces[job](row)}(4/4)`];
  return { title: `${look[0]}(${count}/4)`, colour: look[1], lines: lines.slice(0, count === 4 ? 2 : 1) };
}
