/** The player's generals and the loaded tables, as the formulas in `#rules/generals` read them. */
import { G } from '#core/G';
import { gameMgr } from '#core/managers/GameMgr';
import { generalRecord } from '#core/store/generals';
import { store } from '#core/store/records';
import type { GrowthTables } from '#rules/generals/growth';
import type { Roster } from '#rules/generals/roster';
import { type StatSources, statSources } from '#rules/generals/stats';
import { featureServices } from '../featureServices.ts';
import { featureBonus } from './statBonuses.ts';

export const tables: GrowthTables = {
  general: (id) => G.gc.hero[id],
  statRow: (id) => G.gc.sxList[id],
  skill: (id) => gameMgr.skillList.find((row) => row.id === id),
  buff: (id) => gameMgr.buffList.find((row) => row.id === id),
  skin: (id) => gameMgr.skin[id],
  suit: (id) => gameMgr.SkinSuit[id],
  equip: (id) => gameMgr.wjequip.find((row) => row.id === id),
  bonds: () => gameMgr.jpList,
  level: (shown) => G.gc.levelLimit[10_000 + shown],
  equipLevel: (level) => gameMgr.wjequipUplv[level - 1],
};

export const playerRoster = (): Roster => ({
  tables,
  seats: store.pinfo.curSZArr,
  raised(id) {
    const record = generalRecord(id);
    return record && { ...record, foundryDeplete: featureServices.forgeSteps?.(id) };
  },
});

/** All that goes into the stats of one of the player's generals now: for `battleStats` and `statSheet`. */
export const playerStatSources = (id: number): StatSources | undefined =>
  statSources(playerRoster(), id, ({ job, nation, aspd }) => featureBonus({ id, job, nation, aspd }));
