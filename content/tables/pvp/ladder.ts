/** The cross-server ladder: its rewards of the day and of the season, and its two shops. */
import { type AwardPair, itemType } from '#rules/items';
import type { Places, RankReward } from '../rows.ts';

const { skinCoin, yxCoin, gloryCoin, universalFragment, expNum } = itemType;

/**
 * `rewards` unpacks these by position, so their order matters.
 */
type Amounts = [coins: number, glory: number, fragments: number];

// dprint-ignore
const brackets: [Places, day: Amounts, season: Amounts][] = [
  [[1], [1500, 500, 10], [6000, 2000, 150]],
  [[2], [1000, 400, 8], [5000, 1800, 120]],
  [[3], [800, 300, 5], [4000, 1600, 100]],
  [[4, 5], [700, 250, 4], [3000, 1400, 80]],
  [[6, 10], [600, 200, 3], [2500, 1200, 60]],
  [[11, 20], [500, 180, 2], [2000, 1000, 50]],
  [[21, 50], [400, 150, 2], [1500, 800, 40]],
  [[51, 100], [300, 120, 2], [1000, 600, 30]],
  [[101, 200], [200, 100, 1], [800, 400, 20]],
  [[201, 99_999], [100, 50, 1], [500, 200, 10]],
];

/**
 * Builds one reward table from `brackets`. `column` is the place in the bracket's tuple, 1 for the
 * day and 2 for the season, as place 0 holds the ranks. `coin` is the item type in which the first
 * amount is paid; the other two types are fixed. With 1 and `skinCoin`, first place gets 1500
 * `skinCoin`, 500 `gloryCoin` and 10 `universalFragment`.
 */
const rewards = (column: 1 | 2, coin: number): RankReward[] =>
  brackets.map((bracket, index) => {
    const [coins, glory, fragments] = bracket[column];
    return {
      id: index + 1,
      ranking: bracket[0],
      reward: [[coin, coins], [gloryCoin, glory], [universalFragment, fragments]],
    };
  });

export const kfdaily = rewards(1, skinCoin);
export const kfrankin = rewards(2, yxCoin);

/**
 * A loss still pays, at half of what a win does.
 */
export const ladderAwards: Record<'won' | 'lost' | 'like', AwardPair[]> = {
  won: [[gloryCoin, 20], [expNum, 1000]],
  lost: [[gloryCoin, 10], [expNum, 500]],
  like: [[gloryCoin, 20]],
};

export interface LadderOffer {
  id: number;
  name: string;
  propType: number;
  buyNum: number;
  price: number;
  /** Purchases a season. */
  quota: number;
}

const gloryOffers: [type: number, name: string, count: number, price: number, quota: number][] = [
  [301601, '屠龙刀', 1, 3000, 10],
  [301701, '黄金圣枪', 1, 3000, 10],
  [301801, '雷神之握', 1, 3000, 10],
  [301901, '天神之杖', 1, 6000, 3],
  [302001, '霜之哀伤', 1, 8000, 3],
  [302101, '灰烬之刃', 1, 8000, 3],
  [13, '金刚石', 90, 1200, 30],
  [11, '紫金陨铁', 1000, 300, 30],
  [12, '皮肤币', 50, 100, 30],
];

/**
 * The ids count from 1 in list order, so an offer inserted in the middle renumbers those after it.
 */
export const kfshop: LadderOffer[] = gloryOffers.map(([propType, name, buyNum, price, quota], index) => (
  { id: index + 1, name, propType, buyNum, price, quota }
));

// dprint-ignore
const generalOffers: [type: number, name: string, price: number][] = [
  [110, '赵云', 500], [123, '曹操', 500], [133, '太史慈', 500],
  [107, '吕布', 300], [109, '关羽', 300], [120, '许褚', 300], [127, '黄忠', 300], [136, '祝融', 300], [144, '孙策', 300],
  [152, '袁绍', 300], [113, '周瑜', 200], [125, '典韦', 200], [126, '诸葛亮', 200], [146, '水镜先生', 200],
  [147, '华佗', 200], [148, '颜良', 200], [150, '夏侯惇', 200], [151, '曹仁', 200],
];

/**
 * Counted from the top of `generalOffers`, so the order there decides who is marked: types 110,
 * 123 and 133 get `isLimit` 1, and the rest 0.
 */
const LIMITED_GENERALS = 3;

/**
 * Each offer is a single piece that can be bought once a season, hence the fixed `buyNum` and
 * `quota`.
 */
export const spshop: (LadderOffer & { isLimit: number })[] = generalOffers.map((
  [propType, name, price],
  index,
) => (
  { id: index + 1, name, propType, buyNum: 1, price, quota: 1, isLimit: Number(index < LIMITED_GENERALS) }
));
