/** The server raises the lord's level with a push; the client then takes those levels' experience off its counter. */
import { g_DataMgr } from '#core/g_DataMgr';
import { hooks } from '#core/services';
import { vv } from '#core/vv';
import { perRun } from '#engine';

const books = perRun((): { paidUpTo?: number } => ({}));

// Another account, or this one afresh: its record holds what is left after all levels so far.
hooks.on('storeFilled', () => books.paidUpTo = undefined);

export function takeLevelsAsPaid(level: number): void {
  books.paidUpTo = level;
}

/** True when a level was paid for. The push may come before the award that holds its experience. */
export function payForLevels(): boolean {
  const { pinfo, zhugData } = g_DataMgr;
  const before = books.paidUpTo ??= zhugData.level;
  for (; books.paidUpTo < zhugData.level; books.paidUpTo++) {
    const { experience } = vv.gameMgr.zgList.zgList[books.paidUpTo - 1];
    if (pinfo.expNum < experience) break;
    g_DataMgr.setPinfoBy({ expNum: -experience });
  }
  return books.paidUpTo > before;
}
