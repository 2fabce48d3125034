/*
 * Joins the enemy groups into one table, sorted by id because the invaders' 125 to 135 fall amid
 * the mid bosses.
 */
import { bigBosses } from './bigBosses.ts';
import { chickens, summons } from './chickens.ts';
import { invaders, midBosses } from './midBosses.ts';

export type { EnemyRow } from './types.ts';

export const monstArr = [...chickens, ...midBosses, ...invaders, ...summons, ...bigBosses]
  .sort((a, b) => a.id - b.id);

export const monsterDocument = {
  id: 'attackType: 0 沿路行走, 1 破坏栅栏, 2 越过栅栏, 3 首领路线',
  monstArr,
};
