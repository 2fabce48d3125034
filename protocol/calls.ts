/**
 * Finds messages by what they are called. A `Call` is the name of a protobuf request or the code of a JSON
 * message; the request "N" is the message `ApplyN`, its reply `ReplyN`, but for the exceptions listed here.
 */
import { decodeJson, encodeFrame, encodeJson, isJsonCode } from './frame.ts';
import * as messages from './messages/index.ts';
import { MsgType } from './MsgType.ts';
import type { Codec, Draft, JsonMessage } from './schema.ts';

const irregularRequests = { YjzlGetAward: 'ApplYjzlGetAward' } as const;

const irregularReplies = {
  None: 'MsgError',
  SetAutoResolve: 'ReplyAutoResolve',
  TryChapter: 'ReplyTryChapterEnd',
  JjWeaponry: 'ReplyJjWWeaponry',
  Matching: 'ReplyZgCombat',
  FriendPk: 'ReplyZgCombat',
  NewMail: 'PushNewMail',
  UserBan: 'PushUserBan',
  UserAbnormal: 'PushUserAbnormal',
  BattlePassUp: 'PushBattlePassUp',
  PushAddFriend: 'PushAddFriend',
  DailyPay: 'PushDailyPay',
  DailyUpdate: 'PushDailyUpdate',
  GameErrInfo: 'PushGameErrInfo',
  Crowded: 'PushCrowded',
  LoginErrCode: 'LoginErr',
} as const;

type Messages = typeof messages;
type Decoded<Name> = Name extends keyof Messages
  ? Messages[Name] extends { decode(bytes: Uint8Array): infer T } ? T : never
  : never;
type After<Prefix extends string, Name> = Name extends `${Prefix}${infer Rest}` ? Rest : never;
type JsonMessages = {
  [Name in keyof Messages as Messages[Name] extends { code: infer Code extends number } ? Code : never]:
    Messages[Name];
};
type JsonBody<Code extends JsonCode, Side extends string> = JsonMessages[Code] extends
  Record<Side, { parse(value: unknown): infer T }> ? T : never;

export type JsonCode = keyof JsonMessages & number;
export type RequestName = After<'Apply', keyof Messages> | keyof typeof irregularRequests;
/** Every protobuf code may come from the server, as a reply or as a push. */
export type ReplyName = keyof typeof MsgType;

/** What a client can ask. */
export type Call = RequestName | JsonCode;
/** What a server can say. */
export type Answer = ReplyName | JsonCode;

export type RequestOf<C extends Call> = C extends JsonCode ? JsonBody<C, 'request'>
  : C extends keyof typeof irregularRequests ? Decoded<typeof irregularRequests[C]>
  : Decoded<`Apply${C}`>;

export type ReplyOf<A extends Answer | Call> = A extends JsonCode ? JsonBody<A, 'reply'>
  : A extends keyof typeof irregularReplies ? Decoded<typeof irregularReplies[A]>
  : Decoded<`Reply${A}`>;

const codecs = new Map<string, Codec<unknown>>();
const jsonMessages = new Map<number, JsonMessage<number, unknown, unknown>>();
for (
  const [name, entry] of Object.entries<Codec<unknown> | JsonMessage<number, unknown, unknown>>(messages)
) {
  if (!('code' in entry)) codecs.set(name, entry);
  else if (jsonMessages.has(entry.code)) throw new Error(`The code ${entry.code} has two owners`);
  else jsonMessages.set(entry.code, entry);
}

const codes: Readonly<Record<string, number | string | undefined>> = MsgType;

/** The code under which a message travels; a name without one goes out under 0. */
export function codeOf(call: Call | Answer): number {
  return typeof call === 'number' ? call : Number(codes[call] ?? MsgType.None);
}

export function replyNameOf(code: number): ReplyName | undefined {
  return MsgType[code] as ReplyName | undefined;
}

/** What a client asks with this code, if the schema knows it. */
export function callOf(code: number): Call | undefined {
  const call = isJsonCode(code) ? code : replyNameOf(code);
  return call !== undefined && sides.request(call) ? call as Call : undefined;
}

export function isRequestName(name: string): name is RequestName {
  return sides.request(name) !== undefined;
}

export function isKnownJsonCode(code: number): code is JsonCode {
  return jsonMessages.has(code);
}

const named = (irregular: Record<string, string>, prefix: string, name: string) =>
  codecs.get(irregular[name] ?? prefix + name);

const sides = {
  request: (call: string | number) =>
    typeof call === 'number' ? jsonMessages.get(call)?.request : named(irregularRequests, 'Apply', call),
  reply: (call: string | number) =>
    typeof call === 'number' ? jsonMessages.get(call)?.reply : named(irregularReplies, 'Reply', call),
};

function codecFor(side: keyof typeof sides, call: Call | Answer): Codec<unknown> {
  const codec = sides[side](call);
  if (!codec) throw new Error(`The schema has no ${side} for ${call}`);
  return codec;
}

function encode(side: keyof typeof sides, call: Call | Answer, body: unknown): Uint8Array {
  return typeof call === 'number' ? encodeJson(body) : codecFor(side, call).encode(body);
}

function decode<T>(side: keyof typeof sides, call: Call | Answer, payload: Uint8Array): T {
  const codec = codecFor(side, call);
  return (typeof call === 'number' ? codec.parse(decodeJson(payload)) : codec.decode(payload)) as T;
}

export function encodeRequest<C extends Call>(
  call: C,
  fields: RequestOf<C> | Draft<RequestOf<C>>,
): Uint8Array {
  return encode('request', call, fields);
}

/** @throws MalformedError */
export function decodeRequest<C extends Call>(call: C, payload: Uint8Array): RequestOf<C> {
  return decode('request', call, payload);
}

/** The whole frame of a reply or push. */
export function replyFrame<A extends Answer | Call>(answer: A, body: ReplyOf<A>): Uint8Array {
  return encodeFrame(codeOf(answer), encode('reply', answer, body));
}

/** @throws MalformedError */
export function decodeReply<A extends Answer | Call>(answer: A, payload: Uint8Array): ReplyOf<A> {
  return decode('reply', answer, payload);
}
