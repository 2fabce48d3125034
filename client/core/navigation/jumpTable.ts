import type { UnlockKey } from '#rules/unlocks';
import type { Condition } from './unlocks.ts';

/** Screens by the name of their class, popups by the name of their prefab, and the arena's scene. */
export type JumpTargetName =
  | 'UI_Zhaomu'
  | 'UI_Heishi'
  | 'UI_Shop'
  | 'UI_CrosssuitShop'
  | 'UI_shenShop'
  | 'UI_houseScens'
  | 'UI_HoserShop'
  | 'UI_PreciousDeposits'
  | 'UI_GoldenDragon'
  | 'UIchuz'
  | 'UIFriend'
  | 'UIgetCion'
  | 'UIchouj'
  | 'pk';

export type JumpPage = number | number[] | undefined;

export interface Jump {
  name: string;
  /** The window that opens. A jump without one only closes its caller. */
  target?: JumpTargetName;
  page?: JumpPage;
  condition?: Condition;
  unlock?: UnlockKey;
  /** Whether the target is open only between its event's start and end. */
  isEvent?: true;
  closesCaller?: true;
}

const afterTutorial = { guideNum: 36 };

const shop = (name: string, page?: JumpPage): Jump => ({
  name: `商城-${name}`,
  target: 'UI_Shop',
  page,
  condition: { gkNum: 5, offBuy: true },
});

/** A jump whose number is set aside for another window, and which leads to the gold exchange. */
const reserved = (name: string): Jump => ({
  name,
  target: 'UIgetCion',
  condition: afterTutorial,
  closesCaller: true,
});

export const jumps: Record<string, Jump | undefined> = {
  10000: { name: '主页面', closesCaller: true },
  10101: { name: '招募', target: 'UI_Zhaomu', closesCaller: true },
  10201: { name: '聚宝塔', target: 'UIchuz', closesCaller: true },
  10301: { name: '竞技场', target: 'pk', condition: { gkNum: 200 }, closesCaller: true },
  10401: { name: '好友', target: 'UIFriend', condition: { gkNum: 10 } },
  10501: { name: '点金', target: 'UIgetCion', condition: afterTutorial },
  10601: { name: '黑市', target: 'UI_Heishi', unlock: 'BlackMarket', closesCaller: true },
  10602: { name: '黑市-神兵兑换', target: 'UI_Heishi', page: 3, unlock: 'BlackMarket', closesCaller: true },
  10801: reserved('武将详情'),
  10901: reserved('武将列表'),
  11001: reserved('排行'),
  11101: reserved('主公'),
  11201: reserved('征战'),
  11301: reserved('签到'),
  11401: reserved('邮件'),
  11501: reserved('任务'),
  11502: reserved('成就'),
  11601: { name: '幸运抽奖', target: 'UIchouj' },
  20001: shop('妖鸡玉', 3),
  20002: shop('特权金卡'),
  20003: shop('基金商城', 1),
  20012: shop('代金券', [3, 1]),
  20004: { name: '跨服竞技商城', target: 'UI_CrosssuitShop' },
  20005: { name: '跨服竞技商城', target: 'UI_shenShop' },
  20006: { name: '马场', target: 'UI_houseScens', unlock: 'studfarm' },
  20007: { name: '马场商城', target: 'UI_HoserShop', unlock: 'studfarm' },
  20008: { name: '妖鸡宝藏', target: 'UI_PreciousDeposits', unlock: 'Precious', isEvent: true },
  20009: { name: '金龙送福', target: 'UI_GoldenDragon', unlock: 'Golden', isEvent: true },
};

/** The jump to the shop's page of jade. */
export const JADE_SHOP = 20001;
/** The jump to the shop's page of vouchers. */
export const VOUCHER_PAGE = 20012;
