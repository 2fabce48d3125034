/** The cross-server ladder: its rewards of the day and of the season, and its two shops. */
import { noRows, type RankReward } from '../rows.ts';

interface LadderOffer {
  id: number;
  name: string;
  propType: number;
  buyNum: number;
  price: number;
}

export const kfdaily = noRows<RankReward>();

export const kfrankin = noRows<RankReward>();

export const kfshop = noRows<LadderOffer & { quota: number }>();

export const spshop = noRows<LadderOffer & { isLimit: number }>();
