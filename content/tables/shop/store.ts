/** The shop: top-ups, privilege cards, VIP levels and the rewards for paying. */
import { type AwardPair, itemType } from '#rules/items';
import { skinsFrom } from '../generals/skins.ts';
import { JADE_A_FEN, numbered, PARCEL, type Priced, priced, rowList } from '../rows.ts';

const { coin: gold, yxCoin: jade, jjCoin: souls, zmCoin: recruits, zbCoin: gearStones } = itemType;
/** A random mythic general, drawn as it is granted. */
const mythicCard = 28;

export interface TopUpRow extends Priced {
  propType: number;
  getNum: number;
  /** The bonus of the first purchase (B) and of every later one (A). */
  getNumB: number;
  getNumA: number;
}

export const payShop = [[6, 20], [30, 110], [98, 380], [198, 800], [328, 1400], [648, 3000]].map((
  [price, bonus],
  index,
): TopUpRow => ({
  ...priced(index + 1, price),
  propType: jade,
  getNum: JADE_A_FEN * price,
  getNumB: 2 * JADE_A_FEN * price,
  getNumA: bonus,
}));

/** A voucher is worth a hundredth of a yuan. */
export const vouchersShop = [100, 300, 600, 1800, 2500, 3000, 6000, 9800, 19800, 32800, 64800, 99800, 199800]
  .map(
    (price, index): TopUpRow => ({
      ...priced(index + 1, price),
      propType: itemType.voucher,
      getNum: price,
      getNumB: 0,
      getNumA: 0,
    }),
  );

export interface PrivilegeCardRow extends Priced {
  propType: number;
  name: string;
  /** The days that the card lasts; -1 for ever. */
  timi: number;
  /** What the card gives at once, and every day (A). */
  reward: AwardPair[];
  rewardA: AwardPair[];
  text: string;
}

export const privilegeCard: PrivilegeCardRow[] = [
  {
    ...priced(1, 198),
    propType: PARCEL,
    name: '尊享终身卡',
    timi: -1,
    reward: [[jade, 1980], [recruits, 10]],
    rewardA: [[jade, 100], [recruits, 1]],
    text: '激活享永久权益',
  },
  {
    ...priced(2, 30),
    propType: PARCEL,
    name: '尊享月卡',
    timi: 30,
    reward: [[jade, 300], [recruits, 3]],
    rewardA: [[jade, 100]],
    text: '激活享限时权益',
  },
  {
    ...priced(3, 12),
    propType: PARCEL,
    name: '尊享周卡',
    timi: 7,
    reward: [[jade, 120], [recruits, 1]],
    rewardA: [[jade, 60]],
    text: '激活享限时权益',
  },
];

export interface WelfareCardRow {
  id: number;
  neme: string;
  time: number;
  rewardA: AwardPair[];
}

export const welfareCard: WelfareCardRow = {
  id: 1,
  neme: '福利卡',
  time: 1,
  rewardA: [[jade, 20], [gold, 2000]],
};

export interface VipRow {
  id: number;
  level: number;
  priceShows: string;
  /** The fen that a player must have paid. */
  experience: number;
  article: AwardPair[];
  /** The privileges of the level, in the order of `privilegeNames`. */
  privilege: number[];
}

export const vipLv = numbered(30, (level): VipRow => {
  const fen = 6 * level ** 2 * Math.ceil(level / 5);
  const skin = level % 3 === 0 ? skinsFrom('vip')[level / 3 - 2] : undefined;
  const every = (levels: number) => Math.floor(level / levels);
  return {
    id: level,
    level,
    priceShows: priced(level, fen).PriceShows,
    experience: fen,
    article: [skin ? [skin, 1] : [gold, 20_000 * level], [jade, 100 * level], [recruits, 2 * level]],
    privilege: [
      5 * (level - 1) + 5 * Math.max(0, level - 13),
      Math.ceil(level / 3),
      every(2),
      2 * level,
      5 * every(5),
      level,
      every(3),
      5 * level,
      level >= 5 ? 2 : level >= 3 ? 1 : 0,
    ],
  };
});

/** `days` days of one month, on each of which `money` yuan or more were paid. */
export interface CumulativeRow {
  id: number;
  money: number;
  days: number;
  reward: AwardPair;
}

export const accumulate = rowList(numbered(30, (days): CumulativeRow => {
  const week = Math.ceil(days / 5);
  const rewards: AwardPair[] = [
    [mythicCard, week],
    [recruits, 5 + 5 * week],
    [souls, 5000 * week],
    [gearStones, 3000 * week],
    [jade, 1000 * week],
  ];
  return { id: days, money: 6, days, reward: rewards[days % 5] };
}));
