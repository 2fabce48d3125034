/** 曹仁: the fences beside his seat carry blades; his big skill makes them faster and stunning. */
import type { BuffRow } from '#content/tables/generals/skillTypes';
import type { Field } from '../../field.ts';
import { perUnit, skillRules } from '../../registry.ts';
import { buffRow } from '../../rows.ts';
import { type Cell, CellCode, type General } from '../../unit.ts';
import type { Genneral } from '../genneral.ts';
import { generalRules } from '../moments.ts';

const FENCE_KEEPER = 51;

/** By field: the fences that are armed, and the extra speed of their blades. */
const armouries = perUnit((): { roadZL: Cell[]; _skillZl: number } => ({ roadZL: [], _skillZl: 0 }));

function clearZLBuff(field: Field): void {
  for (const fence of armouries(field).roadZL.splice(0)) fence.setzl();
}

/** Arms the fences beside 曹仁, after the grid was laid or the generals have changed seats. */
export function rearmFences(field: Field): void {
  const keeper = field._szwjArr.find(({ _ID }) => _ID === FENCE_KEEPER);
  if (keeper) getRoad(keeper);
}

function getRoad(general: General): void {
  const { field, _roadTarget: seat } = general;
  const armoury = armouries(field);
  clearZLBuff(field);
  for (const column of [seat._col - 1, seat._col + 1]) {
    const cell: Cell | undefined = field._roadObjArr[seat._row][column];
    if (cell?._roadType !== CellCode.fence) continue;
    cell.setAtt(general, general._heroSxData._sLevel);
    armoury.roadZL.push(cell);
  }
  setZlStatus(general, armoury._skillZl);
}

export function setZlAttSpeed(field: Field): void {
  for (const fence of armouries(field).roadZL) fence.setZlSpeed();
}

function setZlStatus(general: General, charges: number): void {
  const armoury = armouries(general.field);
  armoury._skillZl = charges;
  for (const fence of armoury.roadZL) fence.setAttZlStatus(general, charges > 0, charges);
}

function boost(general: Genneral, buff: BuffRow): void {
  const stuns = (buff.buffId ?? []).filter((id) => buffRow(id)?.type === 'xy');
  for (const id of stuns) general.buffs.keep(id);
  setZlStatus(general, buff.num ?? 0);
  general.scheduleOnce(() => {
    for (const id of stuns) general.buffs.drop(id);
    setZlStatus(general, 0);
  }, buff.time / general.field.speedRate);
}

skillRules.define({
  [FENCE_KEEPER]: {
    // The blades copy his stats as the boost begins and ends: a step later, his own buff has come and gone.
    start({ general, buff }) {
      if (buff) general.scheduleOnce(() => boost(general, buff), 0);
    },
  },
});

generalRules.define({
  [FENCE_KEEPER]: {
    restated: getRoad,
    leaves({ field }) {
      clearZLBuff(field);
      armouries(field)._skillZl = 0;
    },
  },
});
