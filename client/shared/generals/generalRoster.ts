/** The player's generals and the loaded tables, as the formulas in `#rules/generals` read them. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { generalRecord } from '#core/store/generals';
import { vv } from '#core/vv';
import type { GrowthTables } from '#rules/generals/growth';
import type { Roster } from '#rules/generals/roster';
import { type StatSources, statSources } from '#rules/generals/stats';
import { featureServices } from '../featureServices.ts';
import { featureBonus } from './statBonuses.ts';

export const tables: GrowthTables = {
  general: (id) => G.gc.hero[id],
  statRow: (id) => G.gc.sxList[id],
  skill: (id) => vv.gameMgr.skillList.find((row) => row.id === id),
  buff: (id) => vv.gameMgr.buffList.find((row) => row.id === id),
  skin: (id) => vv.gameMgr.skin[id],
  suit: (id) => vv.gameMgr.SkinSuit[id],
  equip: (id) => vv.gameMgr.wjequip.find((row) => row.id === id),
  bonds: () => vv.gameMgr.jpList,
  level: (shown) => G.gc.levelLimit[10_000 + shown],
  equipLevel: (level) => vv.gameMgr.wjequipUplv[level - 1],
};

export const playerRoster = (): Roster => ({
  tables,
  // A newer server may seat generals whom this client doesn't know.
  seats: g_DataMgr.pinfo.curSZArr.filter(({ id }) => id in G.gc.hero),
  raised(id) {
    const record = generalRecord(id);
    return record && { ...record, foundryDeplete: featureServices.forgeSteps?.(id) };
  },
});

/** All that goes into the stats of one of the player's generals now: for `battleStats` and `statSheet`. */
export const playerStatSources = (id: number): StatSources | undefined =>
  statSources(playerRoster(), id, ({ job, nation, aspd }) => featureBonus({ id, job, nation, aspd }));
