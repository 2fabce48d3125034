import { counterOf, generalOfType, isGeneral, isToken } from '#rules/items';
import { G } from '../G.ts';
import { hooks } from '../services.ts';
import { setPinfoBy } from '../store/counters.ts';
import { generalRecord, saveGeneralData } from '../store/generals.ts';
import type { PinfoChange } from '../store/pinfo.ts';
import type { AwardEntry } from './entry.ts';

function creditGeneral(id: number, copies: number): void {
  const record = generalRecord(id);
  if (!record) return;
  // However many copies come with it, the first award only makes the general the player's.
  if (!record.getType) saveGeneralData({ ...record, getType: 1 });
  else if (record.isDuiHuan) setPinfoBy({ jjCoin: copies * G.gc.hero[id].dhnum });
  else saveGeneralData({ ...record, chipNum: record.chipNum + copies });
}

/** Credits counters and generals: the one place that does. Other items came into the store when formatted. */
export function gotAward(entries: readonly AwardEntry[], multiplier = 1): void {
  const deltas: PinfoChange = {};
  for (const { propType, getNum } of entries) {
    const count = getNum * multiplier, key = counterOf(propType) ?? G.gc.Item[propType]?.sName;
    if (key) deltas[key] = (deltas[key] ?? 0) + count;
    else if (isGeneral(propType)) creditGeneral(generalOfType(propType), count);
    else if (isToken(propType)) hooks.emit('tokenAwarded');
  }
  setPinfoBy(deltas);
  if (entries.some(({ propType }) => isGeneral(propType))) G.event.emit('updatesx');
}
