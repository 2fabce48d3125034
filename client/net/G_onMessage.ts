import { Emitter, perRun } from '#engine';
import { credit } from '#core/awards/credit';
import { G } from '#core/G';
import { G_gameEvent } from '#core/G_gameEvent';
import {
  type Answer,
  answerOf,
  decodePush,
  decodeReply,
  decodeRequest,
  encodeRequest,
  isCall,
  isJsonName,
  type JsonName,
  kindOf,
  type PushOf,
  type ReplyName,
  type ReplyOf,
} from '#protocol/calls';
import { isJsonCode } from '#protocol/frame';
import { MalformedError } from '#protocol/wire';
import { type AskedOf, bookReply } from './books.ts';
import { connection, type PendingRequest } from './connection.ts';
import { noteChange } from './recordChanges.ts';

/** Replies without an event of their own: they are announced with their bytes. */
const genericReplies = [
  'GetAchievementAward',
  'YjzlGetAward',
  'GetDailyTaskAward',
  'GetActiveAward',
  'GetCurTaskData',
  'GetAchievementData',
  'GetValueFund',
  'AddSpeed',
  'GetNewbieBox',
  'CommonShowData',
  'ResetGeneralEquip',
  'FriendList',
  'FriendFindRecommend',
  'AddFriend',
  'PushAddFriend',
  'RefuseAllAddFriend',
  'DelFriend',
  'GetFriendRecommendList',
  'GetDayActiveAward',
  'GetDailyPayAward',
  'SetSource',
  'GetCurSbShopData',
  'UpdateSbShopData',
  'BuySbShopData',
  'ResolveWeaponry',
  'WxUpdatePay',
] as const satisfies ReplyName[];

/** Replies that are announced by their handlers under other names or in another form, or not at all. */
const quietReplies = [
  'None',
  'Login',
  'Heartbeat',
  'GetToken',
  'LoginErrCode',
  'UserAbnormal',
  'Crowded',
  'GameErrInfo',
  'PayFail',
  'CreateOrder',
  'CancelOrder',
  'FinishOrder',
  'NewMail',
  'DailyUpdate',
  'DailyPay',
  'PushVipUp',
  'BattlePassUp',
  'PowerChange',
  'Recruit',
  'PlayerUpgrade',
  'PutOnSkin',
  'NoviceGuide',
  'HarmUpdate',
  'GetCoin',
  'UpdateH5Order',
  'JjWeaponry',
  'UpWeaponry',
  'ResetWeaponry',
  'GetGkConfig',
  'GetAllMail',
] as const satisfies ReplyName[];

type GenericName = typeof genericReplies[number];
type Replies = { [Name in Answer]: ReplyOf<Name> };
type ReplyEvents = Omit<Replies, JsonName | GenericName | typeof quietReplies[number]>;
type JsonEvents = Pick<Replies, JsonName>;

declare module '#core/events' {
  interface SceneEvents extends ReplyEvents {
    [rawReply: `MsgType_${number}`]: Uint8Array;
  }
  interface GameEvents extends JsonEvents {}
}

const generic = new Set<ReplyName>(genericReplies);
const quiet = new Set<ReplyName>(quietReplies);
const msgHandle = new Emitter<Record<Answer, [reply: never, asked: never]>>();
const pushHandle = new Emitter<Record<Answer, never>>();
/** The calls whose latest request was settled by an empty record, and which are therefore asked once more. */
const doubted = perRun(() => new Set<Answer>());

/**
 * A bus as the dispatcher sees it. Which name and value belong together, only the code of a frame tells, so the
 * compiler can't.
 */
type Untyped = { emit(name: string, value: unknown): void };
const untyped = (bus: Untyped) => bus;

function askedOf(name: Answer, request: PendingRequest | undefined): unknown {
  return isCall(name) ? decodeRequest(name, request?.payload ?? encodeRequest(name, {})) : undefined;
}

/** Each reply is booked; then goes to its handlers, which write the records; then to its event and to whoever asked. */
export const G_onMessage = {
  /** Adds a handler of a call's replies, and of pushes that look like them. A feature does this once, as it loads. */
  on<Name extends Answer>(name: Name, handler: (reply: ReplyOf<Name>, asked: AskedOf<Name>) => void): void {
    msgHandle.on(name, ([reply, asked]) => handler(reply, asked));
  },

  /** Adds a handler of pushes that have a form of their own, unlike the call's reply. */
  onPush<Name extends Answer>(name: Name, handler: (push: PushOf<Name>) => void): void {
    pushHandle.on(name, handler);
  },

  /** Reads the message of a frame, and hands it to its handlers and to whoever asked. @throws MalformedError */
  getMessage(code: number, payload: Uint8Array): void {
    const name = answerOf(code);
    if (!name && isJsonCode(code)) throw new MalformedError(`no message has the code ${code}`);
    if (!name) return G_gameEvent.emit(`MsgType_${code}`, payload);
    const isAwaited = connection.isWaitingFor(code);
    const kind = kindOf(name, payload, isAwaited);
    if (kind === 'push') untyped(pushHandle).emit(name, decodePush(name, payload));
    if (kind === 'signal' && !isAwaited) noteChange(name);
    // A server may answer with a push alone, so an awaited push settles the request. If it has only overtaken the
    // reply, the reply then comes as if unasked.
    else if (kind !== 'push' || isAwaited) this.settle(name, code, payload, kind !== 'reply');
    // The reply that a signal has overtaken may be lost, so the record is asked for again. A second empty one is the answer.
    if (kind !== 'signal') doubted.delete(name);
    else if (isAwaited && !doubted.delete(name)) {
      doubted.add(name);
      noteChange(name);
    }
    connection.runLater();
  },

  settle(name: Answer, code: number, payload: Uint8Array, isPush: boolean): void {
    // Whoever waits for a reply that can't be read goes on waiting, until the transport gives it up.
    const reply = decodeReply(name, payload);
    const request = connection.settle(code);
    const asked = askedOf(name, request);
    const how = !request ? 'unasked' : request.isAgain ? 'again' : 'once';
    // A push has had its handler, and an empty record may be a signal that has overtaken the reply: neither is booked.
    const booked = isPush ? credit({}) : bookReply(name, reply, asked, how);
    if (!isPush) untyped(msgHandle).emit(name, [reply, asked]);

    const callers = [request, ...request?.joined ?? []].flatMap((caller) => caller?.callback ? [caller] : []);
    if (isJsonName(name)) {
      if (callers.length === 0) untyped(G.event).emit(name, reply);
    } else if (generic.has(name)) G_gameEvent.emit(`MsgType_${code}`, payload);
    else if (!quiet.has(name)) untyped(G_gameEvent).emit(name, reply);
    for (const caller of callers) caller.callback?.(reply, booked);
  },
};
