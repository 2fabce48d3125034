import { Emitter } from '#engine';
import { G } from '#core/G';
import { G_gameEvent } from '#core/G_gameEvent';
import {
  type Answer,
  answerOf,
  decodeReply,
  isJsonName,
  type JsonName,
  type ReplyName,
  type ReplyOf,
} from '#protocol/calls';
import { isJsonCode } from '#protocol/frame';
import { MalformedError } from '#protocol/wire';
import { line } from './connection.ts';

/** These have no reply event: they are announced with their bytes, for `sendRequest`. */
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

/** These are announced by their handlers under other names or in another form, or not at all. */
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

export type GenericName = typeof genericReplies[number];
type Replies = { [Name in Answer]: ReplyOf<Name> };
type ReplyEvents = Omit<Replies, JsonName | GenericName | typeof quietReplies[number]>;
type JsonEvents = Pick<Replies, JsonName>;

declare module '#core/events' {
  interface SceneEvents extends ReplyEvents {
    [rawReply: `MsgType_${number}`]: Uint8Array;
  }
  interface GameEvents extends JsonEvents {}
}

const generic = new Set<ReplyName | undefined>([...genericReplies, undefined]);
const quiet = new Set<ReplyName>(quietReplies);
const msgHandle = new Emitter<Replies>();

/** The dispatcher's side of the buses, which carry what only the code of a frame can tell. */
type Untyped = { emit(name: string, value: unknown): void };
const untyped = (bus: Untyped) => bus;

/** Each reply goes to its handlers, which write the store; then to its event; then to whoever asked. */
export const G_onMessage = {
  /** Adds a handler of a reply or push. A room does this once, as it loads. */
  on<Name extends Answer>(name: Name, handler: (reply: Replies[Name]) => void): void {
    msgHandle.on(name, handler);
  },

  /** @throws MalformedError */
  getMessage(code: number, payload: Uint8Array): void {
    const name = answerOf(code);
    if (!name && isJsonCode(code)) throw new MalformedError(`no message has the code ${code}`);
    line.sendMsg.delete(code);
    // Whoever waits for a reply that can't be read goes on waiting, until the transport gives it up.
    const reply = name && decodeReply(name, payload), waiter = line.settle(code);

    if (name) untyped(msgHandle).emit(name, reply);
    if (name && isJsonName(name)) {
      if (!waiter?.callback) untyped(G.event).emit(name, reply);
    } else if (generic.has(name)) G_gameEvent.emit(`MsgType_${code}`, payload);
    else if (name && !quiet.has(name)) untyped(G_gameEvent).emit(name, reply);
    waiter?.callback?.(reply);
  },
};
