/** The lord's mounts: their record, their share in his sheet, and their tab in his window. */
import { G } from '#core/G';
import { lordLook } from '#core/lordLook';
import { UIManager } from '#core/screens/UIManager';
import { onLogin } from '#net/login';
import { lordWindow } from '#shared/lord/lordWindow';
import { zuoqi } from './record.ts';
import { UIzuoqi } from './UIzuoqi.tsx';

// On a mount that only a newer client could draw, the lord stands on his own feet.
onLogin(() => lordLook.mount = () => zuoqi.equipHorse in G.gc.mount ? zuoqi.equipHorse : 0);

lordWindow.sources.add(() => zuoqi.ridden && { stats: zuoqi.statsOf(zuoqi.equipHorse) });

lordWindow.tabs.set('btn_zuoqi', {
  show: ({ parent, owner }) => UIManager.showView(UIzuoqi, { parent, owner, key: 'mounts' }),
  red: () => zuoqi.zuoqiRed(),
  waits: false,
  events: ['horseSoul_change'],
});
