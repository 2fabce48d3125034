/** Whom a seed plays, where and when. */
import { counterKeys } from '#rules/items';
import type { Context } from '#server/core/context';
import { itemType } from '#server/core/awards';
import { preparedServers } from '#server/game';
import { ByteDanceDouble, WeChatDouble } from '#testing/hosts/index';

export type AccountName = keyof typeof preparedServers;

/** The prepared accounts, from the newest to the furthest. */
export const accountNames = Object.keys(preparedServers) as AccountName[];

/** Seeds go through the accounts in turn. With a focus they keep to the later half, for whom most is open. */
export function accountOf(seed: number, isFocused: boolean): AccountName {
  const names = accountNames.slice(isFocused ? accountNames.length / 2 : 0).reverse();
  return names[(seed - 1) % names.length];
}

/** The two hosts that bring windows and gifts of their own. */
export const hosts = {
  browser: () => undefined,
  wx: () => new WeChatDouble(),
  tt: () => new ByteDanceDouble(),
};
export type HostName = keyof typeof hosts;

const hostTurns: HostName[] = ['browser', 'browser', 'browser', 'wx', 'browser', 'browser', 'tt'];

export const hostOf = (seed: number, isFocused: boolean): HostName =>
  isFocused ? 'browser' : hostTurns[(seed - 1) % hostTurns.length];

const HOUR = 3_600_000;

/** Every third seed plays only on Friday evenings, when the camps' war runs and the world boss is there. */
export const playsEvenings = (seed: number): boolean => seed % 3 === 1;

/** Seeds begin on different days of the week and the month, and at different hours. */
export const startTimeOf = (seed: number): number =>
  playsEvenings(seed)
    ? Date.UTC(2026, 2, 6, 12) + seed % 5 * 7 * 24 * HOUR
    : Date.UTC(2026, 2, 4, 2) + (seed * 127 % 720) * HOUR;

const plenty: Record<number, number | undefined> = {
  [itemType.coin]: 1e9,
  [itemType.yxCoin]: 1e6,
  [itemType.voucher]: 1e6,
  [itemType.expNum]: 0,
};

/** Fills up every counter, so that the monkey can pay its way into everything. */
export function enrich(context: Context): void {
  for (const type of Object.keys(counterKeys).map(Number)) {
    context.grant([[type, Math.max(0, (plenty[type] ?? 20_000) - context.count(type))]]);
  }
}
