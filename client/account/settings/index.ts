/** The settings panel, renaming, and the perks and services of the hosts. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { defineMainEntry } from '#core/mainEntries';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { hostGlue } from '#net/hostGlue';
import { doShowDiscount } from '#platform/builds/publisher';
import { g_platformConfig } from '#platform/glue';
import { featureServices } from '#shared/featureServices';
import { gameClub } from './gameClub.ts';
import { review } from './review.ts';
import { set } from './set.ts';
import { sideBar } from './sideBar.ts';
import { UI_Collect } from './UI_Collect.tsx';
import { UI_GameHub } from './UI_GameHub.ts';
import { view_editName } from './view_editName.ts';
import { View_Side } from './View_Side.tsx';

/** Up to this step of the tutorial, the panel stays shut. */
const TUTORIAL_STEP = 33;

/**
 * The type side of registerPopups(set) below; both have to name the same class.
 */
declare module '#core/screens/popups' {
  interface Popups extends ByPath<set> {}
}

registerPopups(set);

// Lets other features open the renaming window through featureServices, without importing this
// folder.
featureServices.openRename = () => view_editName.show();

// The price is taken from the reply, so the amount booked is the one the server names.
book('SetUserInfo', ({ YxCoin }) => ({ cost: { yxCoin: YxCoin } }));
// Both values come from the server's message. The event goes out last, because the settings panel
// reads pinfo again when it hears it.
G_onMessage.on('SetUserInfo', ({ Name, HeadIcon }) => {
  g_DataMgr.pinfo.nickname = Name;
  g_DataMgr.pinfo.headIcon = HeadIcon;
  G.event.emit('renamed');
});
// The feedback form merely clears its field on the reply; the notice of success comes from here.
G_onMessage.on('SendFeedback', () => vv.configMgr.addTips('发送成功'));

defineMainEntry({
  name: 'btn_set',
  label: '设置',
  icon: 'gear',
  // At step 33 a click does nothing; from 34 on the panel opens.
  open: () => g_DataMgr.pinfo.guideNum > TUTORIAL_STEP && set.show(),
});
// Leads to the host's own conversation. The feedback form is reached from the settings panel
// instead.
defineMainEntry({ name: 'btn_gm', label: '客服', icon: 'chat', open: () => g_platformConfig.conversation() });
defineMainEntry({
  name: 'btn_fanli',
  label: '返利',
  icon: 'gift',
  // The SDK has that page on Android only.
  shown: () => hostGlue.system() === 'android',
  open: doShowDiscount,
});

defineMainEntry({
  name: 'btn_gameHub',
  label: '游戏圈',
  icon: 'friend',
  // The window opens from the callback, once the progress is read. It also opens when the player
  // refuses the permission, but not when the host or the server fails.
  open: () => gameClub.getGameHubData(() => UI_GameHub.show()),
  red: () => !review.miniGameGift,
  waits: true,
  events: ['perks_change'],
});

defineMainEntry({
  name: 'btn_vivoGame',
  label: '加桌面',
  icon: 'home',
  // Opens the same window as the club's entry with no club data read first; without the WeChat
  // runtime it shows the shortcut offer.
  open: () => UI_GameHub.show(),
  red: () => sideBar.ttSideBar !== 1,
  waits: true,
  events: ['perks_change'],
});

defineMainEntry({
  name: 'btn_side',
  label: '侧边栏',
  icon: 'gift',
  shown: () => sideBar.isOffered && sideBar.ttSideBar !== 1,
  open: () => View_Side.show(),
  // Needs no test for a taken gift, because the entry is not shown then.
  red: () => sideBar.isTrue,
  waits: true,
  events: ['perks_change'],
});

defineMainEntry({
  name: 'btn_Collect',
  label: '收藏有礼',
  icon: 'heart',
  // The CollectAward message sets this flag and emits perks_change, upon which the entry can
  // disappear.
  shown: () => !review.collected,
  open: () => UI_Collect.show(),
  events: ['perks_change'],
});
