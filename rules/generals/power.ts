/** The one number that sums a general up. */
import { generalPower } from '../power.ts';
import { wearsEquipment, wornPieces } from './growth.ts';
import type { GeneralTables, Raised } from './roster.ts';

const POWER_AN_EQUIP_LEVEL = 10;
const POWER_A_FORGING = 3000;

/** A general's power: that of his level and rank, plus what equipment and the worn skin add. */
export function totalPower(tables: GeneralTables, id: number, raised: Raised): number {
  const general = tables.general(id);
  const row = general && tables.statRow(general.jsArr + raised.jjLevel);
  if (!row) return 0;
  const equipment = (wearsEquipment(raised) ? wornPieces(tables, id, raised) : []).reduce(
    (sum, { level, forged }) => sum + POWER_AN_EQUIP_LEVEL * (level - 1) + POWER_A_FORGING * forged,
    0,
  );
  return generalPower(row, raised.level, raised.jjLevel) + equipment
    + (tables.skin(raised.curSkinId)?.fight ?? 0);
}
