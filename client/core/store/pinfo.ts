/** The player-info record: identity, progress, and every counter under its key. */
import type { Knapsack, Weaponry } from '#protocol/messages/common';
import type { CurSZData } from '#protocol/messages/generals/roster';
import { type CounterKey, counterKeys } from '#rules/items';

const noCounters = Object.fromEntries(Object.values(counterKeys).map((key) => [key, 0])) as Record<
  CounterKey,
  number
>;

const progress = {
  playerId: 0,
  level: 1,
  power: 0,
  /** Main stages cleared. */
  gkNum: 0,
  /** The tutorial's step. */
  guideNum: 0,
  createTime: 0,
  loginTime: 0,
  curjsChapeterId: 1,
  /** The wish pool: 0 not opened, -2 opened with nobody chosen, otherwise the chosen general. */
  xycWj: 0,
  /** The number of the novice task that the main screen shows. */
  xsTaskNum: 0,
  /** The progress of that task. */
  xsTaskCount: 0,
  /** 1 if orders are finished without payment, as for a development login. */
  skipPay: 1,
  /** When not 0, the main screen opens the expedition hub again as it loads. */
  zhengtIndex: 0,
};

export type PinfoNumberKey = CounterKey | keyof typeof progress;

/** Amounts to add, or new values. */
export type PinfoChange = Partial<Record<PinfoNumberKey, number>>;

export interface Pinfo extends Record<PinfoNumberKey, number> {
  nickname: string;
  /** The address of the player's portrait; empty for the usual one. */
  headIcon: string;
  /** The seated generals. */
  curSZArr: CurSZData[];
  isOpenNewTask: boolean;
  /** Whether purchases are offered. */
  offBuy: 0 | 1 | true;
  /** The lord's skins. */
  knapsack: Knapsack[];
  /** The divine weapons, each under the id of its present rank. */
  weaponry: Weaponry[];
  /** Whether recruiting skips the cards' animation. */
  zhaomuJunmp: boolean;
  /** The offers that popped up in this run. */
  dayUItc: Record<'mxlb' | 'xsfl' | 'scfl' | 'mrfl', boolean>;
  /** Whether purchases with vouchers no longer ask for a confirmation today. */
  isBuyJump: boolean;
}

export const newPinfo = (): Pinfo => ({
  ...noCounters,
  ...progress,
  nickname: '塔防',
  headIcon: '',
  curSZArr: [],
  isOpenNewTask: false,
  offBuy: true,
  knapsack: [],
  weaponry: [],
  zhaomuJunmp: false,
  dayUItc: { mxlb: false, xsfl: false, scfl: false, mrfl: false },
  isBuyJump: false,
});
