/** The lord's mounts: their record, their share in his sheet, and their tab in his window. */
import { lordLook } from '#core/lordLook';
import { UIManager } from '#core/screens/UIManager';
import { onLogin } from '#net/login';
import { lordWindow } from '#shared/lord/lordWindow';
import { zuoqi } from './record.ts';
import { UIzuoqi } from './UIzuoqi.tsx';

onLogin(() => lordLook.mount = () => zuoqi.equipHorse);

lordWindow.sources.add(() => zuoqi.ridden && { stats: zuoqi.statsOf(zuoqi.equipHorse) });

lordWindow.tabs.set('btn_zuoqi', {
  show: ({ parent, owner }) => UIManager.showView(UIzuoqi, { parent, owner, key: 'mounts' }),
  red: () => zuoqi.zuoqiRed(),
  waits: false,
  events: ['horseSoul_change'],
});
