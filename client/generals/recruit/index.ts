/** The recruit hall, its draws and the reveal of their cards. */
import { defineQuantityPurchase } from '#core/dialogs/UI_BuyAlert';
import { defineMainEntry } from '#core/mainEntries';
import { defineScreenJump } from '#core/navigation/windows';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { Tool } from '#core/Tool';
import { request } from '#net/request';
import { RECRUIT_TOKEN } from '#rules/recruiting';
import { canDrawOne } from './draws.ts';
import { getCard } from './reveal/getCard.ts';
import { getNCard } from './reveal/getNCard.tsx';
import { UI_Zhaomu } from './UI_Zhaomu.tsx';
import { zhgl } from './zhgl.tsx';

declare module '#core/screens/popups' {
  interface Popups extends ByPath<getCard | getNCard | zhgl> {}
}

registerPopups(getCard, getNCard, zhgl);
defineScreenJump('UI_Zhaomu', UI_Zhaomu);

defineQuantityPurchase(RECRUIT_TOKEN, (num, bought) =>
  request('BuyRecruit', { num }, (reply) => {
    Tool.showAward([[RECRUIT_TOKEN, reply.num]]);
    bought();
  }));

defineMainEntry({
  name: 'btn_zm',
  label: '招募',
  icon: 'recruit',
  open: () => UI_Zhaomu.show(),
  red: canDrawOne,
  events: ['recruit_change', 'updatesx', 'PushDailyUpdate'],
});
