/** The recruit hall, its draws and the reveal of their cards. */
import { defineQuantityPurchase } from '#core/dialogs/UI_BuyAlert';
import { defineMainEntry } from '#core/mainEntries';
import { isCalling } from '#core/redDots';
import { defineScreenJump } from '#core/navigation/windows';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { Tool } from '#core/Tool';
import { request } from '#net/request';
import { RECRUIT_TOKEN } from '#rules/recruiting';
import { featureServices } from '#shared/featureServices';
import { HallPage, hallPages, recruitPanels } from '#shared/generals/recruitHall';
import { canDrawOne, hasFreeDraw } from './draws.ts';
import { getCard } from './reveal/getCard.ts';
import { getNCard } from './reveal/getNCard.tsx';
import { UI_Zhaomu } from './UI_Zhaomu.tsx';
import { UIzhaomu } from './UIzhaomu.ts';
import { zhgl } from './zhgl.tsx';

/**
 * Lists the same three classes as registerPopups below, so that lookups by path are typed; a new
 * popup belongs in both.
 */
declare module '#core/screens/popups' {
  interface Popups extends ByPath<getCard | getNCard | zhgl> {}
}

registerPopups(getCard, getNCard, zhgl);
defineScreenJump('UI_Zhaomu', UI_Zhaomu);
// Without `red` and `events`, this page's tab falls back to false and shows no dot.
hallPages.set(HallPage.recruit, { view: UIzhaomu });
// Lets other features open the hall through the shared services, without importing this one.
featureServices.openRecruitHall = (page) => UI_Zhaomu.show(page);

defineQuantityPurchase(RECRUIT_TOKEN, (num, bought) =>
  request('BuyRecruit', { num }, (reply) => {
    // Shows the number that the reply confirms, not the one asked for.
    Tool.showAward([[RECRUIT_TOKEN, reply.num]]);
    bought();
  }));

defineMainEntry({
  name: 'btn_zm',
  label: '招募',
  icon: 'recruit',
  open: () => UI_Zhaomu.show(),
  red: () => canDrawOne() || recruitPanels.some(({ red }) => red?.()),
  // Narrower than `red`: tokens in hand light the dot but do not count here. With 5 tokens and no
  // free draw, only a calling panel makes this true.
  waits: () => hasFreeDraw() || recruitPanels.some(isCalling),
  // A getter, since a panel's feature may load after this one.
  get events() {
    return [
      'recruit_change',
      'updatesx',
      'PushDailyUpdate',
      ...recruitPanels.flatMap(({ events = [] }) => events),
    ] as const;
  },
});
