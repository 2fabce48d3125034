import type { CommonAward } from '#protocol/messages/common';
import type { AwardPair } from '#rules/items';
import type { Context } from '../../core/index.ts';

/** Draws a row `times` times by the rows' weights, and grants all prizes that came up. */
export const drawPrizes = (
  context: Context,
  rows: readonly { weight: number; prize: AwardPair }[],
  times: number,
): CommonAward =>
  context.grant(
    Array.from({ length: times }, () => context.chance.weighted(rows, ({ weight }) => weight).prize),
  );
