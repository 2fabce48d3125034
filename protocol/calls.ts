/**
 * Finds messages by their names. A JSON call has the name under which its message is exported. The protobuf
 * call "N" asks with the message `ApplyN` and is answered with `ReplyN`, but for the exceptions listed here.
 */
import { decodeJson, encodeFrame, encodeJson } from './frame.ts';
import * as messages from './messages/index.ts';
import { MsgType } from './MsgType.ts';
import type { Codec, Draft, Fields, JsonMessage } from './schema.ts';

export const irregularRequests = { YjzlGetAward: 'ApplYjzlGetAward' } as const;

export const irregularReplies = {
  None: 'MsgError',
  SetAutoResolve: 'ReplyAutoResolve',
  TryChapter: 'ReplyTryChapterEnd',
  JjWeaponry: 'ReplyJjWWeaponry',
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
type JsonBody<Name extends JsonName, Side extends string> = Messages[Name] extends
  { [S in Side]?: { parse(value: unknown): infer T } } ? T : never;

export type JsonName = {
  [Name in keyof Messages]: Messages[Name] extends { code: number } ? Name : never;
}[keyof Messages];
export type RequestName = After<'Apply', keyof Messages> | keyof typeof irregularRequests;
/** Every protobuf code may come from the server, as a reply or as a push. */
export type ReplyName = keyof typeof MsgType;

/** What a client can ask. */
export type Call = RequestName | JsonName;
/** What a server can say. */
export type Answer = ReplyName | JsonName;

export type RequestOf<C extends Call> = C extends JsonName ? JsonBody<C, 'request'>
  : C extends keyof typeof irregularRequests ? Decoded<typeof irregularRequests[C]>
  : Decoded<`Apply${C}`>;

export type ReplyOf<A extends Answer | Call> = A extends JsonName ? JsonBody<A, 'reply'>
  : A extends keyof typeof irregularReplies ? Decoded<typeof irregularReplies[A]>
  : Decoded<`Reply${A}`>;

/** What the server says unasked: for most messages the same as in a reply. */
export type PushOf<A extends Answer> = A extends JsonName ? JsonBody<A, 'push'> : ReplyOf<A>;

type AnyJsonMessage = JsonMessage<unknown, unknown, unknown>;

const codecs = new Map<string, Codec<unknown>>();
const jsonMessages = new Map<string, AnyJsonMessage>();
const jsonNames = new Map<number, JsonName>();
for (const [name, entry] of Object.entries<Codec<unknown> | AnyJsonMessage>(messages)) {
  if (!('code' in entry)) {
    codecs.set(name, entry);
    continue;
  }
  if (jsonNames.has(entry.code)) throw new Error(`The code ${entry.code} has two owners`);
  if (name in MsgType) throw new Error(`${name} names both a JSON and a protobuf call`);
  jsonMessages.set(name, entry);
  jsonNames.set(entry.code, name as JsonName);
}

const protobufCodes: Readonly<Record<string, number | string | undefined>> = MsgType;

/** The code under which a message travels; a name without one goes out under 0. */
export function codeOf(call: Call | Answer): number {
  return jsonMessages.get(call)?.code ?? Number(protobufCodes[call] ?? MsgType.None);
}

/** What a server says with this code, if the schema knows it. */
export function answerOf(code: number): Answer | undefined {
  return jsonNames.get(code) ?? MsgType[code] as ReplyName | undefined;
}

/** What a client asks with this code, if the schema knows it. */
export function callOf(code: number): Call | undefined {
  const name = answerOf(code);
  return name !== undefined && isCall(name) ? name : undefined;
}

export function isCall(name: string): name is Call {
  return sides.request(name) !== undefined;
}

export function isJsonName(name: string): name is JsonName {
  return jsonMessages.has(name);
}

const named = (irregular: Record<string, string>, prefix: string, name: string) =>
  codecs.get(irregular[name] ?? prefix + name);

const sides = {
  request: (name: string) => jsonMessages.get(name)?.request ?? named(irregularRequests, 'Apply', name),
  reply: (name: string) => jsonMessages.get(name)?.reply ?? named(irregularReplies, 'Reply', name),
  push: (name: string) => jsonMessages.get(name)?.push ?? named(irregularReplies, 'Reply', name),
};

function codecFor(side: keyof typeof sides, call: Call | Answer): Codec<unknown> {
  const codec = sides[side](call);
  if (!codec) throw new Error(`The schema has no ${side} for ${call}`);
  return codec;
}

/** Every call that has a code. */
export const allCalls = (): Call[] => [...Object.keys(MsgType), ...jsonMessages.keys()].filter(isCall);

export const requestFields = (call: Call): Fields => codecFor('request', call).fields;
export const replyFields = (answer: Answer): Fields => codecFor('reply', answer).fields;

export function encodeRequest<C extends Call>(
  call: C,
  fields: RequestOf<C> | Draft<RequestOf<C>>,
): Uint8Array {
  return isJsonName(call) ? encodeJson(fields) : codecFor('request', call).encode(fields);
}

/** @throws MalformedError */
export function decodeRequest<C extends Call>(call: C, payload: Uint8Array): RequestOf<C> {
  const codec = codecFor('request', call);
  return (isJsonName(call) ? codec.parse(decodeJson(payload)) : codec.decode(payload)) as RequestOf<C>;
}

function frameOf(side: 'reply' | 'push', answer: Answer | Call, body: unknown): Uint8Array {
  const codec = codecFor(side, answer);
  const told = codec.trim(body);
  return encodeFrame(codeOf(answer), isJsonName(answer) ? encodeJson(told) : codec.encode(told));
}

/** The whole frame of a reply. */
export function replyFrame<A extends Answer | Call>(
  answer: A,
  body: ReplyOf<A> | Draft<ReplyOf<A>>,
): Uint8Array {
  return frameOf('reply', answer, body);
}

/** The whole frame of a push. */
export function pushFrame<A extends Answer>(answer: A, body: PushOf<A> | Draft<PushOf<A>>): Uint8Array {
  return frameOf('push', answer, body);
}

function decodeTold(side: 'reply' | 'push', answer: Answer | Call, payload: Uint8Array): unknown {
  const codec = codecFor(side, answer);
  return isJsonName(answer) ? codec.parse(decodeJson(payload), true) : codec.decode(payload);
}

/** @throws MalformedError */
export const decodeReply = <A extends Answer | Call>(answer: A, payload: Uint8Array) =>
  decodeTold('reply', answer, payload) as ReplyOf<A>;

/** @throws MalformedError */
export const decodePush = <A extends Answer>(answer: A, payload: Uint8Array) =>
  decodeTold('push', answer, payload) as PushOf<A>;

/**
 * What a frame of the server is. Only its code and its fields tell, since a push and a reply can come in either order:
 * a `push` has its own form; a `signal` says no more than that a record has changed; all else reads like a `reply`.
 */
export function kindOf(answer: Answer, payload: Uint8Array, isAwaited: boolean): 'reply' | 'push' | 'signal' {
  const message = jsonMessages.get(answer);
  if (!message?.isSignal && !message?.pushHas) return 'reply';
  const body = decodeJson(payload);
  const has = (field: string) => typeof body === 'object' && body !== null && field in body;
  if (message.pushHas) return has(message.pushHas) ? 'push' : 'reply';
  return isAwaited && Object.keys(Object(body)).length > 0 ? 'reply' : 'signal';
}
