/** Where a seated general's stats come from, and what the lord adds to them. */
import type { BuffKind } from '#content/tables/generals/skillTypes';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { playerRoster, playerStatSources } from '#shared/generals/generalRoster';
import { addBonusSource } from '#shared/generals/statBonuses';
import { vv } from '#core/vv';
import { type BonusStat, noBonus } from '#rules/generals/bonus';
import { type Raised, unraised } from '#rules/generals/roster';
import { type StatSources, statSources } from '#rules/generals/stats';
import { buffRow, buffsAt, skillRow } from '../rows.ts';

/** A general as the practice field shows him: at the last level of rank 40, in the player's equipment and skins. */
const fullyRaised = (id: number): Raised => ({
  ...playerRoster().raised(id) ?? unraised,
  level: 4099,
  jjLevel: 40,
});

export function sourcesOf(id: number, showcase: boolean): StatSources {
  const sources = showcase
    ? statSources({ tables: playerRoster().tables, seats: [], raised: fullyRaised }, id)
    : playerStatSources(id);
  if (!sources) throw new Error(`The general ${id} has no stats for its rank.`);
  return showcase ? { ...sources, bonus: noBonus() } : sources;
}

/** What the lord's aura skills raise, by skill id. */
const auraStats: Record<number, BonusStat | undefined> = { 8: 'critdmg', 9: 'critNum', 10: '_pj' };

addBonusSource((bonus) => {
  const { zSkillList, zgList } = vv.gameMgr;
  for (const { id, sx } of zSkillList) {
    const stat = auraStats[id];
    const level = g_DataMgr.zhugData.skillLvMap[id];
    if (stat && level) bonus[stat] += zgList.zgSSXList.find((row) => row.id === sx + level)?.attack ?? 0;
  }
});

/** What the buffs of the lord's skin raise. */
const skinStats: Partial<Record<BuffKind, BonusStat>> = {
  attack: 'attackNum',
  subCd: 'CDreductionpro',
  skillDistance: 'range',
  critdmg: 'critdmg',
};

addBonusSource((bonus, { job }) => {
  const skin = controllers.g_gameContol?._zgHero && vv.gameMgr.skinList[g_DataMgr.zhugData.skinID];
  const skill = skin && skillRow(skin.Skill);
  if (!skill?.job?.includes(job)) return;
  for (const buff of buffsAt(skill.buffid, 0).map(buffRow)) {
    const stat = buff && skinStats[buff.type];
    if (stat) bonus[stat] += buff.value;
  }
});
