import { perRun, timers, touch } from '#engine';
import { type Call, codeOf, encodeRequest, type ReplyOf, type RequestOf } from '#protocol/calls';
import type { Draft } from '#protocol/schema';
import { signResult } from '#protocol/signature';
import type { Booked } from './books.ts';
import { connection, type Failure, type PendingRequest } from './connection.ts';
import { g_WebSocket, OVERDUE } from './g_WebSocket.ts';
import { signWord } from './settings.ts';

export type { Failure };

type Replied<C extends Call> = (reply: ReplyOf<C>, booked: Booked) => void;
type Failed = (why: Failure) => void;

/** A way to ask, which the transport treats by its `traits`. */
const asking =
  (traits: Pick<PendingRequest, 'isStart' | 'isPatient' | 'isQuiet'>) =>
  <C extends Call>(
    call: C,
    fields: RequestOf<C> | Draft<RequestOf<C>>,
    replied?: Replied<C>,
    failed?: Failed,
  ): void =>
    g_WebSocket.sendMessage(codeOf(call), encodeRequest(call, fields), {
      ...traits,
      callback: replied,
      failed,
    });

/**
 * Asks the server. `replied` runs after the reply was booked and its handlers have written the records, so it only
 * shows. `failed` only releases the screen: the text of a refusal has been shown, and after a loss the next login
 * puts the records right. Exactly one of the two runs, and never at once.
 */
export const request = asking({});

/** Asks for a fight. However slow the line is, another tap asks for no second one while the first is on its way. */
export const requestFight = asking({ isStart: true });

/** Like `request`, for what may be answered late or by a push: silence ends in 'lost', and renews nothing. */
export const requestPatiently = asking({ isPatient: true });

/** Tells the server something that the player needn't know of: neither its silence nor its refusal is shown. */
export const notify = asking({ isPatient: true, isQuiet: true });

/** Has one more login tell what counts, once the requests on their way are answered. */
export function loginAgain(): void {
  connection.afterReplies(() => g_WebSocket.closeWeb(), 'loginAgain');
}

/**
 * Sends a battle's result again, after its reply was lost with the connection. The login since has brought what it gave,
 * if it arrived then. Whether it did, our own server says in the reply's `repeat`. On any other, the award is shown but
 * not booked, and one more login tells what counts.
 */
export function requestAgain<C extends Call>(
  call: C,
  fields: RequestOf<C> | Draft<RequestOf<C>>,
  replied?: Replied<C>,
  failed?: Failed,
): void {
  g_WebSocket.sendMessage(codeOf(call), encodeRequest(call, fields), {
    callback(reply: ReplyOf<C>, booked: Booked) {
      replied?.(reply, booked);
      const isOurs = typeof (reply as { repeat?: unknown }).repeat === 'boolean';
      if (!isOurs) loginAgain();
    },
    failed,
    isAgain: true,
  });
}

/** Reports a fight, whose result says whether it has been reported before. */
export function reportResult<C extends Call>(
  { isAgain }: { isAgain?: boolean },
  call: C,
  fields: RequestOf<C> | Draft<RequestOf<C>>,
  replied?: Replied<C>,
  failed?: Failed,
): void {
  (isAgain ? requestAgain : request)(call, fields, replied, failed);
}

/** The owners of the timers by which records are asked for again. */
const retries = perRun(() => ({ byCall: new Map<Call, object>() }));

/**
 * Asks again for a record that the server has withheld: first when the request is overdue, then ever less often. One
 * that was lost with the connection comes with the next login.
 */
function retry(call: Call, ask: () => void): void {
  const silences = connection.silences.get(codeOf(call));
  if (!silences) return;
  const owner = retries.byCall.get(call) ?? {};
  retries.byCall.set(call, owner);
  timers.unscheduleAll(owner);
  const isStillSilent = () => connection.silences.has(codeOf(call));
  timers.scheduleOnce(owner, () => isStillSilent() && ask(), OVERDUE * (2 ** (silences - 1) - 1));
}

/**
 * Asks for a record: at a login, on a push, as a window opens. The server may be older than this client and not know
 * it. So its silence does no harm, and its refusal is shown only where a tap of the player has led here.
 */
export function refresh<C extends Call>(
  call: C,
  fields?: RequestOf<C> | Draft<RequestOf<C>>,
  replied?: Replied<C>,
  failed?: Failed,
): void {
  const isAskedFor = touch.isAtWork;
  g_WebSocket.sendMessage(codeOf(call), encodeRequest(call, fields ?? {} as Draft<RequestOf<C>>), {
    inBackground: true,
    isQuiet: !isAskedFor,
    callback: replied && touch.carry(replied),
    failed(why) {
      // No window opens long after a tap, and who hears of the failure no longer waits for the reply.
      const late = isAskedFor || failed ? undefined : replied;
      if (why === 'lost') retry(call, () => refresh(call, fields, late));
      failed?.(why);
    },
  });
}

/** The `check` of a battle result with these numbers. */
export const signed = (...numbers: number[]): string => signResult(numbers, signWord());
