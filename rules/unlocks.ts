/** Features by the main stages (`gkNum`) that open them. `offBuy`: only where purchases are offered. */
export const unlocks = {
  zhanxing: { name: '占星', gkNum: 2000 },
  tokens: { name: '令牌', gkNum: 1700 },
  SignIn: { name: '签到', gkNum: 11 },
  sevenDay: { name: '七日签到', gkNum: 18 },
  manghe: { name: '红卡盲盒', gkNum: 3 },
  Activity: { name: '限时活动', gkNum: 20 },
  JubaoTower: { name: '聚宝塔', gkNum: 3 },
  GoExpedition: { name: '征战', gkNum: 30 },
  Alliance: { name: '联盟', gkNum: 120 },
  CrossServiceChat: { name: '跨服聊天', gkNum: 120 },
  weapons: { name: '神兵', gkNum: 200 },
  assists: { name: '助阵', gkNum: 230 },
  elements: { name: '五行', gkNum: 1000 },
  wings: { name: '神翼', gkNum: 1750 },
  studfarm: { name: '马场', gkNum: 260 },
  Shop: { name: '商城', gkNum: 5 },
  FirstCharge: { name: '首充福利', gkNum: 5 },
  MengNew: { name: '萌新福袋', gkNum: 10 },
  Precious: { name: '妖鸡宝藏', gkNum: 20 },
  Golden: { name: '金龙送福', gkNum: 20 },
  Zillionaire: { name: '大富翁', gkNum: 20 },
  BlackMarket: { name: '黑市', gkNum: 20 },
  Journey: { name: '妖鸡征途', gkNum: 18 },
  LimitedTime: { name: '限时福利', gkNum: 15, offBuy: true },
} as const;

/**
 * The union follows the entries of `unlocks`, so adding or removing a feature changes it without a
 * second list to keep in step. Because of `as const`, each entry keeps its own exact type and
 * `offBuy` exists on `LimitedTime` alone. Code that holds an arbitrary `UnlockKey` must therefore
 * check for the field, as with `'offBuy' in entry`, before reading it.
 */
export type UnlockKey = keyof typeof unlocks;
