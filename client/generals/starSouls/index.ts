/** Star souls: the bag, a general's slots, the codex, decomposition and the shop. */
import { PDA } from '#core/PDA';
import { vv } from '#core/vv';
import { unlocks } from '#rules/unlocks';
import { featureServices } from '#shared/featureServices';
import { generalEntries } from '#shared/generals/generalEntries';
import { areStarSoulsOpen, checkMingwenRed, slotEvents } from './slots.ts';
import { UI_DuihuanMW } from './UI_DuihuanMW.tsx';
import { UI_Mingwen } from './UI_Mingwen.ts';

featureServices.openStarSoulShop = () => UI_DuihuanMW.show();

generalEntries.push({
  name: 'btn_mingwen',
  label: '星魂',
  icon: 'starShard',
  shown: (id) => PDA.General.isHaveThisGeneral(id),
  locked: () => !areStarSoulsOpen(),
  open(wjID) {
    if (!areStarSoulsOpen()) vv.configMgr.addTips(`通关主线${unlocks.zhanxing.gkNum}关开启`);
    else UI_Mingwen.show({ wjID });
  },
  red: checkMingwenRed,
  events: slotEvents,
});
