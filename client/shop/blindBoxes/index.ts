/** The blind boxes. */
import { defineMainEntry } from '#core/mainEntries';
import { manghe } from './record.ts';
import { BOX_PUPPET, UI_Manghe } from './UI_Manghe.tsx';

defineMainEntry({
  name: 'btn_manghe',
  label: '红卡盲盒',
  icon: 'chest',
  picture: () => ({ puppet: BOX_PUPPET, clip: manghe.checkMainRed() ? 'a2' : 'a1' }),
  open: () => UI_Manghe.show(),
  shown: () => manghe.level !== undefined,
  note: () =>
    manghe.checkMainRed() ? { text: '可领取', good: true } : { text: `通关${manghe.level}关\n领取` },
  events: ['blindBoxIndex_change'],
});
