/** What replies mean for the player's items. Every reply and push is booked here, before anything else hears of it. */
import { log } from '#engine';
import { type Booked, type Booking, credit } from '#core/awards/credit';
import { pairsOf } from '#core/awards/format';
import type { Answer, Call, ReplyOf, RequestOf } from '#protocol/calls';
import { counterKeys } from '#rules/items';
import { connection } from './connection.ts';
import { noteChange } from './recordChanges.ts';

export type { Booked, Booking };

/** The request that a reply answers. For a push that nobody asked for, its fields are 0 and empty. */
export type AskedOf<A extends Answer> = A extends Call ? RequestOf<A> : undefined;

type Fields = Record<string, unknown>;

const meanings = new Map<Answer, (reply: never, asked: never) => Booking>();

/**
 * Says what the replies and pushes of a call give, take or state. Without a `gain`, the reply's `award` is the gain,
 * so a call that only has an `award` needs no line. A feature calls this once a call, as it loads.
 */
export function book<A extends Answer>(
  answers: A | readonly A[],
  meaning: (reply: ReplyOf<A>, asked: AskedOf<A>) => Booking,
): void {
  for (const answer of [answers].flat() as Answer[]) {
    if (meanings.has(answer)) throw new Error(`${answer} is booked twice`);
    meanings.set(answer, meaning);
  }
}

/** The meaning of a reply that gives and takes nothing, whatever its fields are called: a preview, a stored fight. */
export const nothing = (): Booking => ({ gain: [] });

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const counterNames = new Set(Object.values(counterKeys).map((key) => key.toLowerCase()));

/** Whether a field looks as if it moved items, though only `award` does so by itself. */
function needsMeaning([name, value]: [string, unknown]): boolean {
  if (typeof value === 'number') return value !== 0 && counterNames.has(name.toLowerCase());
  return name !== 'award' && /(cost|award|reward)$/i.test(name) && isRecord(value)
    && Object.keys(value).length > 0;
}

/**
 * Whether the answer's request was sent once, or `again` after a loss; `unasked` is a push. After a loss, the login has
 * brought what the request gave, if it had arrived.
 */
export type Asked = 'once' | 'again' | 'unasked';

export function bookReply(answer: Answer, reply: Fields, asked: unknown, how: Asked = 'once'): Booked {
  const meaning = meanings.get(answer);
  const forgotten = !meaning && Object.entries(reply).find(needsMeaning);
  if (forgotten)
    log.error(`Nothing says what "${forgotten[0]}" of ${answer} means: see book() in net/books.ts`);
  const { gain = isRecord(reply.award) ? reply.award : [], cost, balance } =
    meaning?.(reply as never, asked as never) ?? {};
  // Whether a pushed balance holds what the replies under way will name, nothing tells, so the purse is asked for.
  if (balance && how === 'unasked' && connection.pending.length > 0) noteChange('GetCoin');
  const isBooked = reply.repeat === true || (how === 'again' && reply.repeat === undefined);
  return isBooked ? { ...credit({ balance }), gain: pairsOf(gain) } : credit({ gain, cost, balance });
}
