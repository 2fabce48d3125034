/** The ways into a general's window. Each first asks the server for his record. */
import { g_prefabPath } from '#core/resPath';
import { UIManager } from '#core/screens/UIManager';
import { perRun } from '#engine';
import { refresh } from '#net/request';

/** The open type of a window that a tap on a seated general opened. */
export const FROM_SEAT = 1;

/** The general who was asked for last. On a slow line, only his window opens. */
const wanted = perRun(() => ({ id: 0 }));

export function openGeneral(id: number, type?: typeof FROM_SEAT, onClose?: () => void): void {
  wanted.id = id;
  refresh('GetGeneral', { id }, () => {
    if (id !== wanted.id) return;
    UIManager.showPrefab(g_prefabPath.UIgeneral, (popup) => {
      popup.closeCallback = onClose;
      popup.initWJinfo(id, type);
    });
  });
}

/** Opens the window of any general of the table, for other windows. */
export const UI_General = {
  show: ({ wjId, onClose }: { wjId: number; onClose?: () => void }) => openGeneral(wjId, undefined, onClose),
};
