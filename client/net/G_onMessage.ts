import { Emitter } from '#engine';
import { G } from '#core/G';
import { G_gameEvent } from '#core/G_gameEvent';
import {
  type Answer,
  answerOf,
  decodeReply,
  decodeRequest,
  encodeRequest,
  isCall,
  isJsonName,
  type JsonName,
  type ReplyName,
  type ReplyOf,
} from '#protocol/calls';
import { isJsonCode } from '#protocol/frame';
import { MalformedError } from '#protocol/wire';
import { type AskedOf, bookReply } from './books.ts';
import { connection } from './connection.ts';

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

/** The dispatcher's side of the buses, which carry what only the code of a frame can tell. */
type Untyped = { emit(name: string, value: unknown): void };
const untyped = (bus: Untyped) => bus;

function askedOf(name: Answer, payload: Uint8Array | undefined): unknown {
  return isCall(name) ? decodeRequest(name, payload ?? encodeRequest(name, {})) : undefined;
}

/** Each reply is booked; then goes to its handlers, which write the records; then to its event and to whoever asked. */
export const G_onMessage = {
  /** Adds a handler of a call's replies and pushes. A feature does this once, as it loads. */
  on<Name extends Answer>(name: Name, handler: (reply: ReplyOf<Name>, asked: AskedOf<Name>) => void): void {
    msgHandle.on(name, ([reply, asked]) => handler(reply, asked));
  },

  /** @throws MalformedError */
  getMessage(code: number, payload: Uint8Array): void {
    const name = answerOf(code);
    if (!name && isJsonCode(code)) throw new MalformedError(`no message has the code ${code}`);
    if (!name) return G_gameEvent.emit(`MsgType_${code}`, payload);
    // Whoever waits for a reply that can't be read goes on waiting, until the transport gives it up.
    const reply = decodeReply(name, payload), waiter = connection.settle(code);
    const asked = askedOf(name, waiter?.payload), booked = bookReply(name, reply, asked);

    untyped(msgHandle).emit(name, [reply, asked]);
    if (isJsonName(name)) {
      if (!waiter?.callback) untyped(G.event).emit(name, reply);
    } else if (generic.has(name)) G_gameEvent.emit(`MsgType_${code}`, payload);
    else if (!quiet.has(name)) untyped(G_gameEvent).emit(name, reply);
    waiter?.callback?.(reply, booked);
  },
};
