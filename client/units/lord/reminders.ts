/** What the lord reminds the player of, and when. The numbers of the speeches are rows of `zgSpeekStr`. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { FIRST_SKIN, skinCost } from '#rules/lord/skins';
import { levelTableOf } from '#rules/lord/weapons';
import { canRaise, learntLevel } from '#shared/lord/lordSkills';
import { vv } from '#core/vv';
import { wornSkin } from './rows.ts';

const SEATS = 9;
const WEAPONS_FROM_STAGE = 200;
const GREETING = { second: 3, speech: 13 };

/**
 * Looks up the worn skin's level in the knapsack, then the price of raising it from there. A skin
 * that isn't in the knapsack, or a level without a price row, gives false, and so does a cost of
 * 0.
 */
function canRaiseSkin(): boolean {
  const { pinfo, zhugData } = g_DataMgr;
  const skin = wornSkin();
  const level = pinfo.knapsack.find(({ gID }) => gID === skin?.id)?.glv;
  const row = vv.gameMgr.skinUpExpend.find(({ id }) => id === level);
  if (!skin || skin.id === FIRST_SKIN || !row) return false;
  const cost = skinCost(row, skin);
  return cost > 0 && cost <= pinfo.skinCoin && zhugData.level >= row.lock;
}

/** Whether a seat is free for a general whom the player has. */
export function hasIdleGenerals(): boolean {
  const seated = g_DataMgr.pinfo.curSZArr.length;
  return seated < SEATS && g_DataMgr.generalSaveArr.filter(({ getType }) => getType === 1).length > seated;
}

function weaponWantsCare(): boolean {
  const { pinfo, zhugData } = g_DataMgr;
  if (pinfo.gkNum < WEAPONS_FROM_STAGE) return false;
  // A weapon's id grows with `JjLevel`, while `relicId` names the id at `JjLevel` 1: id 103 at
  // `JjLevel` 3 matches a `relicId` of 101.
  const worn = pinfo.weaponry.find(({ WeaponryId, JjLevel }) =>
    WeaponryId - JjLevel + 1 === zhugData.relicId
  );
  if (!worn) return true;
  const rank = G.gc.heroEquip[worn.WeaponryId];
  const row = rank && vv.gameMgr[levelTableOf(rank.quality)].find(({ id }) => id === worn.Level);
  const cost = row?.levelcost[1];
  return !!row && !!cost && cost <= pinfo.relicCoin && zhugData.level >= row.lock;
}

const canLearnSkill = () =>
  vv.gameMgr.zSkillList.some((row) => row.unlock <= g_DataMgr.zhugData.level && learntLevel(row) === 0);

const reminders: [every: number, speech: number, applies?: () => boolean][] = [
  [5, 8, canRaiseSkin],
  [8, 4, hasIdleGenerals],
  [10, 5, () => vv.gameMgr.zSkillList.some(canRaise)],
  [13, 9, weaponWantsCare],
  [15, 7, canLearnSkill],
  [20, 6, () => g_DataMgr.pinfo.yxCoin < 200],
  [25, 1, () => g_DataMgr.pinfo.coin < 500],
  [25, 10],
  [30, 14],
  [35, 15],
  [50, 11],
  [75, 12],
];

/** The speech for that second of the lord's life; of several, the last. */
export function reminderAt(second: number): number | undefined {
  if (second === GREETING.second) return GREETING.speech;
  // The search runs from the end of the list, so its order is the priority. At second 40 the
  // periods 20, 10, 8 and 5 fit and are tried in that order, until a condition holds: speech 6, 5,
  // 4 or 8. A second that no period divides, such as 7, gives undefined.
  return reminders.findLast(([every, , applies]) => second % every === 0 && (applies?.() ?? true))?.[1];
}
