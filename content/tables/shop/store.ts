/** The shop: top-ups, privilege cards, VIP levels, funds and packs. */
import type { AwardPair } from '#rules/items';
import { type FundDocumentName, fundDocumentNames, type RowList } from '#rules/tables';
import { noRows, numbered, type PackRow, type Priced, priced, rowList } from '../rows.ts';

export interface TopUpRow extends Priced {
  propType: number;
  getNum: number;
  /** The bonus of the first purchase (B) and of every later one (A). */
  getNumB: number;
  getNumA: number;
}

export const payShop = [600, 3000, 9800, 19800, 32800, 64800].map((price, index): TopUpRow => ({
  ...priced(index + 1, price),
  propType: 2,
  getNum: price / 10,
  getNumB: price / 5,
  getNumA: 10 * Math.round(price / 300),
}));

/** A voucher is worth a hundredth of a yuan. */
export const vouchersShop = [100, 300, 600, 1800, 2500, 3000, 6000, 9800, 19800, 32800, 64800, 99800, 199800]
  .map(
    (price, index): TopUpRow => ({
      ...priced(index + 1, price),
      propType: 49,
      getNum: price,
      getNumB: 0,
      getNumA: 0,
    }),
  );

export interface PrivilegeCardRow extends Priced {
  propType: number;
  name: string;
  /** Days that it lasts; -1 for ever. */
  timi: number;
  /** What it gives at once, and every day (A). */
  reward: AwardPair[];
  rewardA: AwardPair[];
  text: string;
}

export const privilegeCard: PrivilegeCardRow[] = [
  {
    ...priced(1, 9800),
    propType: 8,
    name: '尊享终身卡',
    timi: -1,
    reward: [[2, 980], [7, 10]],
    rewardA: [[2, 100]],
    text: '永久免看广告，战斗可开2.5倍速',
  },
  {
    ...priced(2, 3000),
    propType: 8,
    name: '尊享月卡',
    timi: 30,
    reward: [[2, 300], [7, 3]],
    rewardA: [[2, 100]],
    text: '免看广告30次，战斗可开2倍速',
  },
  {
    ...priced(3, 600),
    propType: 8,
    name: '尊享周卡',
    timi: 7,
    reward: [[2, 60], [7, 1]],
    rewardA: [[2, 60]],
    text: '免看广告10次，战斗可开2倍速',
  },
];

export interface WelfareCardRow {
  id: number;
  neme: string;
  time: number;
  rewardA: AwardPair[];
}

export const welfareCard: WelfareCardRow = { id: 1, neme: '福利卡', time: 1, rewardA: [[2, 20], [1, 5000]] };

/** What a VIP level adds; the first, fourth and fifth in percent. */
export type Privileges = [
  towerYield: number,
  marketRefreshes: number,
  wheelDraws: number,
  stageGold: number,
  mythicWeight: number,
  friends: number,
  arenaTickets: number,
  goldExchanges: number,
  bossTries: number,
];

export interface VipRow {
  id: number;
  level: number;
  priceShows: string;
  experience: number;
  article: AwardPair[];
  privilege: Privileges;
}

export const vipLv = numbered(30, (level): VipRow => {
  const yuan = 6 * level ** 2 * Math.ceil(level / 5);
  const every = (levels: number) => Math.floor(level / levels);
  return {
    id: level,
    level,
    priceShows: `${yuan}元`,
    experience: 100 * yuan,
    article: [[2, 100 * level], [7, 2 * level], [1, 50000 * level]],
    privilege: [
      5 * (level - 1) + 5 * Math.max(0, level - 13),
      Math.ceil(level / 3),
      every(2),
      2 * level,
      5 * every(5),
      level,
      every(3),
      level,
      level >= 5 ? 2 : level >= 3 ? 1 : 0,
    ],
  };
});

export interface FundRow extends Priced {
  /** The stage to reach. */
  level: number;
  reward: AwardPair;
}

export const funds = Object.fromEntries(
  fundDocumentNames.map((name) => [name, rowList<FundRow>()]),
) as Record<FundDocumentName, RowList<FundRow>>;

/** `type` is the period: 1 day, 2 week, 3 month, 4 for ever. */
export const chest = noRows<PackRow & { propType: number; type: number; describe: string; level: number }>();

export const accumulate = rowList<{ id: number; money: number; days: number; reward: AwardPair }>();
