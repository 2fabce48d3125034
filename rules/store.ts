/** What client and server agree on about the shop: VIP privileges, cards, funds and sprees. */
import { type FundKind, fundKinds, fundTiers } from './tables.ts';

/** The state of a VIP level's reward, and of a day of cumulative pay. */
export const rewardState = { ahead: 0, due: 1, taken: 2 } as const;

/** What a VIP level adds, in the order of its row's `privilege`. Tower, stage gold and mythic weight are percentages. */
export const privilegeNames = [
  'towerYield',
  'marketRefreshes',
  'wheelDraws',
  'stageGold',
  'mythicWeight',
  'friends',
  'arenaTickets',
  'goldExchanges',
  'bossTries',
] as const;
export type Privileges = Record<typeof privilegeNames[number], number>;

/** The privileges of a VIP level. All are 0 at level 0. */
export function privilegesAt(rows: readonly { privilege: readonly number[] }[], level: number): Privileges {
  const values = rows[level - 1]?.privilege ?? [];
  return Object.fromEntries(privilegeNames.map((name, index) => [name, values[index] ?? 0])) as Privileges;
}

/** Stands for a count of days or of ad skips that has no end. */
export const UNLIMITED = -1;

/** The cards by their ids, each with its two fields in the records. `skips` are the videos that it spares a day. */
export const cards = [
  { id: 1, days: 'perCardNum', taken: 'perCardGet', lasts: UNLIMITED, skips: UNLIMITED },
  { id: 2, days: 'monthCardNum', taken: 'monthCardGet', lasts: 30, skips: 30 },
  { id: 3, days: 'weekCardNum', taken: 'weekCardGet', lasts: 7, skips: 10 },
] as const;
export type Card = typeof cards[number];
export type CardRecord = Record<Card['days'], number> & Record<Card['taken'], boolean>;

/** The `vType` with which the free card is claimed. */
export const WELFARE_CARD = 4;

export const addSkips = (skips: number, more: number): number =>
  skips === UNLIMITED || more === UNLIMITED ? UNLIMITED : skips + more;

export const opensKoiPond = ({ perCardNum, monthCardNum }: CardRecord): boolean =>
  perCardNum !== 0 || monthCardNum > 0;

/** Why a card can't be bought while it is held, by its id. */
export const stillHeld: Record<Card['id'], string> = {
  1: '已拥有尊享终身卡',
  2: '当前月卡还未到期',
  3: '当前周卡还未到期',
};

/** A fund's record has a number for each tier: 0 until it is bought, then a bit for each row that is unclaimed. */
export const fundRecords = { fund: 'jjCoinFund', cutter: 'relicCoinFund', strengthen: 'zbCoinFund' } as const;
export const FUND_ROWS = 24;
/**
 * The number of a tier that was just bought. It has a bit above those of the rows, by which the tier stays bought when
 * all rows are claimed.
 */
export const FRESH_TIER = 2 ** (FUND_ROWS + 1) - 1;

const bitOf = (rowId: number) => 1 << (rowId - 1);
export const isUnclaimed = (tier: number, rowId: number): boolean => tier > 0 && (tier & bitOf(rowId)) !== 0;
export const withClaimed = (tier: number, rowId: number): number => tier & ~bitOf(rowId);

export const fundGoodsId = (kind: FundKind, tier: number): number =>
  tier + { fund: 0, cutter: 30, strengthen: tier <= 7 ? 60 : 63 }[kind];

export const fundTierSoldAs = (goodsId: number) =>
  fundKinds.flatMap((kind) => fundTiers.map((_, index) => ({ kind, tier: index + 1 })))
    .find(({ kind, tier }) => fundGoodsId(kind, tier) === goodsId);

export const spreeTypes = { daily: 1, weekly: 2, monthly: 3, permanent: 4 } as const;
export const FREE_SPREE = 1001;

/** Where a spree's count stands in `paySpree`. */
export const spreePlace = (id: number) => ({ list: Math.floor(id / 1000) - 1, index: id % 1000 - 1 });
