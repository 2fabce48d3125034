import { type Call, codeOf, encodeRequest, type ReplyOf, type RequestOf } from '#protocol/calls';
import type { Draft } from '#protocol/schema';
import { signResult } from '#protocol/signature';
import { g_WebSocket } from './g_WebSocket.ts';
import type { Failure } from './connection.ts';
import { signWord } from './settings.ts';

export type { Failure };

/**
 * Asks the server, by the name of a call. `replied` runs after the
 * reply's handlers have written the store. Where `failed` is given, exactly one of the two runs, and never at
 * once; the text of a refusal has been shown by then.
 */
export function request<C extends Call>(
  call: C,
  fields: RequestOf<C> | Draft<RequestOf<C>>,
  replied?: (reply: ReplyOf<C>) => void,
  failed?: (why: Failure) => void,
): void {
  const waiter = (replied || failed) && { callback: replied, failed };
  g_WebSocket.sendMessage(codeOf(call), encodeRequest(call, fields), waiter);
}

/** The `check` of a battle result with these numbers. */
export const signed = (...numbers: number[]): string => signResult(numbers, signWord());
