/** Packs whose contents the player chooses, and the weekly rebate tasks. */
import { type AwardPair, itemType } from '#rules/items';
import { numbered, priced } from '../rows.ts';
import { worth } from './packValue.ts';

export interface CustomPackRow {
  id: number;
  name: string;
  price: number;
  showPrice: string;
  buyNum: number;
  fixedReward: AwardPair;
  /** The offers of the first and of the second slot. */
  RewardSet1: AwardPair[];
  RewardSet2: AwardPair[];
}

const { yxCoin: jade, jjCoin: souls, zbCoin: whetstones, horseSoul, relicCoin: iron, voucher, zmCoin } =
  itemType;

const freePack: CustomPackRow = {
  id: 1,
  name: '免费礼包',
  price: 0,
  showPrice: '0元',
  buyNum: 1,
  fixedReward: [jade, 100],
  RewardSet1: [[souls, 2000], [whetstones, 1000]],
  RewardSet2: [[horseSoul, 1000], [iron, 1000]],
};

export const customizePacks = [
  freePack,
  ...[128, 328, 648, 998, 998, 1998, 2998].map((price, step): CustomPackRow => {
    const { id, PriceShows: showPrice } = priced(step + 2, price);
    return {
      id,
      name: `${showPrice}礼包`,
      price,
      showPrice,
      buyNum: 1,
      fixedReward: worth(price, step, jade)[0],
      RewardSet1: worth(price, step, souls, whetstones),
      RewardSet2: worth(price, step, horseSoul, iron),
    };
  }),
];

/** `value` is the target in points, of which every fen spent brings one. */
export const purposeWeek = numbered(
  5,
  (id): { id: number; content: string; value: number; reward: AwardPair[] } => ({
    id,
    content: `每周获得${10_000 * id}积分`,
    value: 10_000 * id,
    reward: [[voucher, 200 + 100 * id], [zmCoin, 20 * id]],
  }),
);
