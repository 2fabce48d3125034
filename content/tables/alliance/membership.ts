/** An alliance's levels and its shop. */
import type { LimitedOfferRow } from '../rows.ts';

/** `exp` fills the level; the last has none. */
export const unionlv = [1, 2, 3, 4, 5, 6, 7, 8, 10, 0].map((thousands, index) => ({
  id: index + 1,
  exp: 1000 * thousands,
  people: 15 + 2 * index,
}));

const goods: [propType: number, intro: string, getNum: number, price: number, quota: number][] = [
  [28, '神话武将卡', 1, 500, 7],
  [29, '武将随机卡', 1, 300, 15],
  [31, '星魂碎片', 100, 100, 100],
  [12, '皮肤币', 200, 60, 50],
  [19, '金币宝箱', 1, 60, 20],
  [152, '袁绍', 1, 800, 5],
  [113, '周瑜', 1, 800, 5],
  [125, '典韦', 1, 800, 5],
];

/** Prices in medals, and quotas by the week. */
export const unionstore = goods.map(([propType, intro, getNum, price, quota], index): LimitedOfferRow => ({
  id: index + 1,
  propType,
  intro,
  getNum,
  price,
  quota,
}));
