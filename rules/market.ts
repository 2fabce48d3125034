/** What client and server agree on about the black market. */
import type { Chance } from './chance.ts';

/** The stage that opens the market's button, which comes earlier than the jumps to the market. */
export const MARKET_STAGE = 16;
export const WEAPONS_STAGE = 300;
export const DAILY_REFRESHES = 4;

/** The states of a page of specials or generals, however few goods it has: 0 on offer, 1 bought. */
export const freshStates = (): number[] => Array.from({ length: 10 }, () => 0);

/** The price of a general's card at a position of its page. The first costs a fifth less, the second a tenth. */
export const priceAt = (
  good: { price: number; discount: number; discount1: number },
  position: number,
): number => [good.discount1, good.discount][position] ?? good.price;

/** Up to `count` different rows, each drawn by its weight `glv`. */
export function drawGoods<Row extends { glv: number }>(
  chance: Chance,
  rows: readonly Row[],
  count: number,
): Row[] {
  const left = new Set(rows.filter(({ glv }) => glv > 0));
  const drawn: Row[] = [];
  while (drawn.length < count && left.size > 0) {
    const row = chance.weighted([...left], ({ glv }) => glv);
    left.delete(row);
    drawn.push(row);
  }
  return drawn;
}
