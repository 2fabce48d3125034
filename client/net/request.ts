import { type Call, codeOf, encodeRequest, type ReplyOf, type RequestOf } from '#protocol/calls';
import type { Draft } from '#protocol/schema';
import { signResult } from '#protocol/signature';
import type { Booked } from './books.ts';
import { g_WebSocket } from './g_WebSocket.ts';
import type { Failure } from './connection.ts';
import { signWord } from './settings.ts';

export type { Failure };

/**
 * Asks the server. `replied` runs after the reply was booked and its handlers have written the records, so it only
 * shows. `failed` only releases the screen: the text of a refusal has been shown, and after a loss the next login
 * puts the records right. Exactly one of the two runs, and never at once.
 */
export function request<C extends Call>(
  call: C,
  fields: RequestOf<C> | Draft<RequestOf<C>>,
  replied?: (reply: ReplyOf<C>, booked: Booked) => void,
  failed?: (why: Failure) => void,
): void {
  g_WebSocket.sendMessage(codeOf(call), encodeRequest(call, fields), { callback: replied, failed });
}

/** The `check` of a battle result with these numbers. */
export const signed = (...numbers: number[]): string => signResult(numbers, signWord());
