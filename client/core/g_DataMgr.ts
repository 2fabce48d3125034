import { setPinfoBy, setPinfoTo } from './store/counters.ts';
import { updataTimeData } from './store/dailyUpdate.ts';
import { getUITC, saveNoticeData, saveTs, saveUITC, setBuyJump } from './store/device.ts';
import { generalRecord, initSaveGeneralData, saveGeneralArr, saveGeneralData } from './store/generals.ts';
import { initSaveData, refreshSaveData } from './store/login.ts';
import { type Store, store } from './store/records.ts';
import { setPinfoSbBy } from './store/weapons.ts';

export { g_Data, type GeneralPatch, type GeneralRecord } from './store/records.ts';

const operations = {
  initSaveData,
  refreshSaveData,
  updataTimeData,
  setPinfoBy,
  setPinfoTo,
  setPinfoSbBy,
  generalRecord,
  initSaveGeneralData,
  saveGeneralArr,
  saveGeneralData,
  getUITC,
  saveUITC,
  saveNoticeData,
  saveTs,
  setBuyJump,

  /** The trial's next floor: another name for `starSaverData.slID`. */
  get slID(): number {
    return store.starSaverData.slID;
  },
  set slID(floor: number) {
    store.starSaverData.slID = floor;
  },
};

/**
 * The client's mirror of the player's state on the server. Screens read it directly. The operations lie on
 * its prototype, where a new run leaves them alone.
 */
export const g_DataMgr: Store & typeof operations = Object.setPrototypeOf(store, operations);
