/** The black market. `glv` is the weight with which a row is drawn. */
import { EXCHANGE_PRICE, exchangeRowAt } from '#rules/goldExchange';
import { type AwardPair, generalOfSkin, generalType, itemType, lordSkinAward } from '#rules/items';
import { videoPrice } from '#rules/videos';
import { generalNpc } from '../generals/cast.ts';
import { generalSkin, skinsFrom } from '../generals/skins.ts';
import { itemName } from '../items/index.ts';
import { buyGold } from './goldExchange.ts';
import { lordSkins } from '../lord/skins.ts';
import { weaponry, zgEquipList } from '../lord/weapons.ts';

/** An offer of the black market. */
export interface MarketRow<Price> {
  id: number;
  propType: number;
  intro: string;
  getNum: number;
  price: Price;
}

const { coin: gold, yxCoin: jade, ztCoin: stone, mcCoin: wood, jjCoin: souls, zmCoin: recruits } = itemType;
const { zbCoin: gearStones, pkCoin: tickets, relicCoin: iron, skinCoin, adamaCoin: diamonds } = itemType;

/**
 * How much of a material a jade buys at a stage. Gold follows the gold exchange; the others follow what the stages pay,
 * of which a stage's worth comes to thirty jade.
 */
const aJadeBuys: Partial<Record<number, (stage: number) => number>> = {
  [gold]: (stage) => exchangeRowAt(buyGold, stage).once / EXCHANGE_PRICE,
  [stone]: (stage) => 0.6 * stage ** 0.6,
  [wood]: (stage) => 1.2 * stage ** 0.6,
  [souls]: (stage) => (100 + 2 * stage) / 150,
};

/** What a gift is worth in jade. */
const GIFT = 10;

/** The amount in which a special is offered at a stage: that of its row, until a jade buys more. */
export function amountAt({ propType, getNum, price: [, jade] }: MarketRow<AwardPair>, stage: number): number {
  const amount = (aJadeBuys[propType]?.(stage) ?? 0) * (jade || GIFT);
  return Math.max(getNum, Number(Math.round(amount).toPrecision(2)));
}

/**
 * What the specials are drawn from. Those at no price are the gifts, of which one heads the page. The amounts are the
 * least.
 */
const specials: [item: AwardPair, price: number, weight: number, stage: number][] = [
  [[jade, 10], 0, 30, 0],
  [[gold, 2000], 0, 40, 0],
  [[souls, 50], 0, 30, 0],
  [[gold, 6000], 20, 100, 0],
  [[gold, 30_000], 90, 60, 0],
  [[stone, 150], 30, 80, 0],
  [[wood, 150], 30, 80, 0],
  [[souls, 200], 30, 100, 0],
  [[souls, 1000], 140, 60, 0],
  [[gearStones, 100], 40, 100, 0],
  [[gearStones, 500], 180, 60, 0],
  [[recruits, 1], 180, 80, 0],
  [[recruits, 5], 850, 40, 0],
  [[skinCoin, 20], 80, 50, 30],
  [[52, 1], 300, 40, 30],
  [[53, 1], 600, 20, 60],
  [[gold, 200_000], 500, 50, 150],
  [[tickets, 1], 20, 50, 200],
  [[iron, 30], 120, 70, 200],
  [[diamonds, 10], 160, 70, 300],
  [[stone, 2000], 360, 50, 300],
  [[wood, 2000], 360, 50, 300],
];

/** The daily specials; `level` is the stage from which one is offered. */
export const shopArr = specials.map((
  [[propType, getNum], price, glv, level],
  index,
): MarketRow<AwardPair> & { glv: number; level: number } => ({
  id: index + 1,
  propType,
  intro: lordSkins.find(({ id }) => lordSkinAward(id) === propType)?.name ?? itemName(propType),
  getNum,
  price: [jade, price],
  glv,
  level,
}));

const generalTiers = [
  { price: 398, discount: 358, discount1: 318, glv: 100, generals: [1, 2, 3, 14, 15, 21, 42, 43] },
  { price: 1498, discount: 1348, discount1: 1198, glv: 70, generals: [4, 5, 8, 11, 12, 17, 18, 22, 30, 31] },
  { price: 6998, discount: 6298, discount1: 5598, glv: 40, generals: [6, 16, 19, 24, 32, 34, 37, 38, 39] },
  { price: 15988, discount: 14389, discount1: 12790, glv: 10, generals: [7, 9, 10, 13, 20, 23, 25, 26, 27] },
];

/** Generals' cards, for soul coins. */
export const heisArr = generalTiers
  .flatMap(({ generals, ...terms }) => generals.map((general) => ({ general, terms })))
  .map(({ general, terms }, index) => ({
    id: index + 1,
    propType: generalType(general),
    intro: generalNpc[general - 1].name,
    getNum: 1,
    ...terms,
  }));

/** The prices of the skins, by the quality of the wearer. */
const skinPrices: Record<number, number> = { 3: 1500, 4: 1800, 6: 3200 };

export const heishiSkin = skinsFrom('market').map((skin, index): MarketRow<AwardPair> => {
  const wearer = generalNpc[generalOfSkin(skin) - 1];
  return {
    id: index + 1,
    propType: skin,
    intro: `${wearer.name}-${generalSkin.find(({ id }) => id === skin)?.name}`,
    getNum: 1,
    price: [jade, skinPrices[wearer.quality]],
  };
});

const weaponWeights: Record<number, number> = { 3: 100, 4: 80, 5: 50, 6: 25, 7: 8 };

/** Every weapon but the best, for four times the diamonds that its shard breaks into. Row n shows the picture n. */
export const exchanges = zgEquipList.slice(0, -1).map(({ id: propType, name, quality }, index) => ({
  id: index + 1,
  propType,
  name,
  getNum: 1,
  glv: weaponWeights[quality],
  price: [diamonds, 4 * weaponry.find(({ id }) => id === propType)!.dhnum] as AwardPair,
}));

/** What a refresh costs where there are no videos. */
export const shopUpdate = [{ id: 1, price: videoPrice }];
