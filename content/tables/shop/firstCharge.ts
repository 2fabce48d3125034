/** The first-charge box: six tiers, each bought once and paid out on three days. */
import { BOX_DAYS } from '#rules/firstCharge';
import { type AwardPair, generalOfSkin, generalType, itemType } from '#rules/items';
import { skinsFrom } from '../generals/skins.ts';
import { JADE_A_FEN, PARCEL, type Priced, priced, rowList } from '../rows.ts';

/** One day of a tier. */
export interface FirstChargeRow extends Priced {
  propType: number;
  describe: string;
  lvArr1: AwardPair[];
}

const { coin: gold, yxCoin: jade, zmCoin: recruits, jjCoin: souls } = itemType;

/**
 * Matched by position with the skins of the first charge, so every such skin needs an entry here.
 */
const tiers: [fen: number, describe: string][] = [
  [6, '买一个吕布，送一个*义父名额*。当心点用。'],
  [30, '赵云七进七出，*奶瓶*一滴没洒。'],
  [68, '貂蝉一来，月亮*自己下班*了。'],
  [128, '曹操说前面有梅林，*这回是真的*。'],
  [198, '丞相的木牛不吃草，*只吃妖鸡*。'],
  [328, '太史慈还在神亭，*等人接着打*。'],
];

export const novice = rowList(
  skinsFrom('firstCharge').flatMap((skin, tier) => {
    const [fen, describe] = tiers[tier];
    const general = generalType(generalOfSkin(skin));
    // One list for each day. At 30 fen they hold the general and 300 jade, then 5 recruits and
    // 60,000 gold, then the skin and 1500 souls.
    const days: AwardPair[][] = [
      [[general, 1], [jade, JADE_A_FEN * fen]],
      [[recruits, Math.ceil(fen / 6)], [gold, 2000 * fen]],
      [[skin, 1], [souls, 50 * fen]],
    ];
    // Only the first day carries the price; the later ones are rows at 0. The ids run on without
    // gaps as long as BOX_DAYS equals the number of lists in `days`.
    return days.map((lvArr1, day): FirstChargeRow => ({
      ...priced(BOX_DAYS * tier + day + 1, day === 0 ? fen : 0),
      propType: PARCEL,
      describe,
      lvArr1,
    }));
  }),
);
