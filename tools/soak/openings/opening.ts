import type { Call, ReplyOf, RequestOf } from '#protocol/calls';
import type { Draft } from '#protocol/schema';
import type { Context } from '#server/core/context';
import type { Handler } from '#server/core/feature';
import { features } from '#server/features';

/**
 * Prepares the account and names the honest request. It finds the account of stage 2000 with full counters, at
 * `OPENING_TIME`.
 */
export type Opening<C extends Call = Call> = (context: Context) => Draft<RequestOf<C>>;
export type Openings = { [C in Call]?: Opening<C> };

/** A Friday, 20:00 in UTC+8: the camps fight, the world boss is there, and the alliances challenge each other. */
export const OPENING_TIME = Date.UTC(2026, 2, 6, 12);

/** Has another request answered first. */
export function ask<C extends Call>(context: Context, call: C, request: RequestOf<C>): ReplyOf<C> {
  const handler = features.map(({ handlers }) => handlers?.[call]).find(Boolean) as Handler<C>;
  const reply = handler(context, request);
  if (!reply) throw new Error(`${call} was not answered`);
  return reply;
}
