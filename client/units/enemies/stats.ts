import type { EnemyRow } from '#content/tables/enemies/types';
import type { EnemyStats } from '../records.ts';
import type { AddOns } from './difficulty.ts';

export const isPlain = (id: number) => id < 100;
export const isBigBoss = (id: number) => id >= 500;
/** One of the bosses of the daily and the weekly invasion. */
export const isInvader = (row: EnemyRow) => row.type === 1;

/** An enemy's stats at its level. */
export function updataSxByLv(row: EnemyRow, level: number, addOns: AddOns): EnemyStats {
  const step = Math.max(0, level - 1);
  return {
    hp: row.hp[0] + row.hp[1] * step,
    armor: row.armor * (isBigBoss(row.id) ? level : step),
    movespeed: row.movespeed + row.movespeed * addOns.speed / 100,
    ampA: row.ampA,
    aspd: row.aspd,
    range: row.range,
    roadatk: row.roadatk,
    _subAttackGK: addOns.reduction,
    _subCritGK: addOns.critResistance,
    _buffArr: [],
  };
}
