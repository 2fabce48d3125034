/** The ways into a general's window. Each first asks the server for his record. */
import { g_prefabPath } from '#core/resPath';
import { UIManager } from '#core/screens/UIManager';
import { refresh } from '#net/request';

/** The open type of a window that a tap on a seated general opened. */
export const FROM_SEAT = 1;

export function openGeneral(id: number, type?: typeof FROM_SEAT, onClose?: () => void): void {
  refresh('GetGeneral', { id }, () => {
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
