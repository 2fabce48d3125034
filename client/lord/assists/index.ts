/** The generals who assist the lord: a tab of his window, and the picker for a slot. */
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { assistSlot } from '#rules/lord/assists';
import { lordWindow } from '#shared/lord/lordWindow';
import { assistTotals } from './record.ts';
import { wjAssist } from './wjAssist.tsx';

lordWindow.tabs.set('btn_assist', {
  show: ({ parent, owner }) => UIManager.showView(wjAssist, { parent, owner, key: 'assists' }),
  red: () => g_DataMgr.zhugData.generalCheer.includes(assistSlot.empty),
  waits: false,
});

lordWindow.sources.add(() => ({ stats: assistTotals() }));
