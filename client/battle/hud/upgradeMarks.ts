import { g_DataMgr, type GeneralRecord } from '#core/g_DataMgr';
import { tables } from '#shared/generals/generalRoster';
import { Tool } from '#core/Tool';
import { equipStep, levelStep, rankCost, type Step, wearsEquipment } from '#rules/generals/growth';
import type { General } from '../../units/unit.ts';

const canTake = (step: Step) => (step.kind === 'level' || step.kind === 'break') && Tool.isEnough(step.cost);

function canRaise(record: GeneralRecord): boolean {
  const { id, level, jjLevel, chipNum, equipList } = record;
  const cards = rankCost(tables, id, jjLevel);
  return canTake(levelStep(tables, level, jjLevel))
    || (cards > 0 && chipNum >= cards)
    || (wearsEquipment(record)
      && equipList.some((piece) => canTake(equipStep(tables, piece || 1, level))));
}

/** Marks the seated generals whom the player can make stronger now. */
export function checkSZWJ(generals: readonly General[]): void {
  for (const general of generals) {
    const record = g_DataMgr.generalRecord(general._ID);
    if (record) general.showUpgradeMark(canRaise(record));
  }
}

/** Whether the gold is enough for a level of everybody whom gold alone can raise. */
export function canRaiseAll(generals: readonly General[]): boolean {
  const steps = generals.flatMap(({ _ID }) => {
    const record = g_DataMgr.generalRecord(_ID);
    return record ? levelStep(tables, record.level, record.jjLevel) : [];
  });
  const prices = steps.flatMap((step) => step.kind === 'level' ? step.cost[1] : []);
  return prices.length > 0 && prices.reduce((sum, price) => sum + price) <= g_DataMgr.pinfo.coin;
}

/** From this level on, a general's reset gives back enough to raise others by. */
const WORTH_A_RESET = 100;

/** Whether one general has had nearly all the gold: he is three times as high as the others are on average. */
export function isLopsided(generals: readonly General[]): boolean {
  const levels = generals.map(({ _ID }) => (g_DataMgr.generalRecord(_ID)?.level ?? 0) + 1);
  const highest = Math.max(...levels);
  const others = levels.reduce((sum, level) => sum + level, -highest) / (levels.length - 1);
  return highest >= WORTH_A_RESET && highest > 3 * others;
}
