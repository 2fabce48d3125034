/**
 * The connection itself: errors, heartbeat, tokens and the pushes that end a login. Behind them stand the calls that no
 * feature owns.
 */
import { type CounterKey, counterKeys } from '#rules/items';
import { int, json, message, optional, text, type Value } from '../schema.ts';
import { CommonAward } from './common.ts';

/** The request with the code `msgId` was refused; `error` is shown to the player. */
export const MsgError = message({ msgId: int, error: text });
export type MsgError = Value<typeof MsgError>;

export const ApplyHeartbeat = message({});
export const ReplyHeartbeat = message({ timestamp: int });

export const ApplyGetToken = message({
  code: text,
  name: text,
  headIcon: text,
  channel: text,
  dev: int,
  serverIndex: int,
  openId: text,
});
export const ReplyGetToken = message({ openId: text, token: text });

/** The login token was refused. */
export const LoginErr = message({ msgId: int });
export type LoginErr = Value<typeof LoginErr>;

/** `banDay` is the end of the ban in seconds. */
export const PushUserBan = message({ id: int, banDay: int });
export type PushUserBan = Value<typeof PushUserBan>;

export const PushUserAbnormal = message({});

/** Ends the connection, because the account has logged in elsewhere. */
export const PushCrowded = message({});

export const PushGameErrInfo = message({ msg: text });
export type PushGameErrInfo = Value<typeof PushGameErrInfo>;

export const ApplySetSource = message({ source: text });
export const ReplySetSource = message({});

export const ApplyNoviceGuide = message({ guideNum: int });
export const ReplyNoviceGuide = message({ guideNum: int });

export const ApplyGetCoin = message({});
/** The counters as they stand on the server. The reply may have any of them; one that is missing has not changed. */
export const ReplyGetCoin = message(
  Object.fromEntries(Object.values(counterKeys).map((key) => [key, optional(int)])) as Record<
    CounterKey,
    ReturnType<typeof optional<number>>
  >,
);

export const ReplyPowerChange = message({ power: int, zgPower: int });

export const ReplyCommonShowData = message({ award: CommonAward });

/** Reports that the game was launched from the share of the player `id` on the server `region`. */
export const ShareLaunch = json(100050, { request: { region: int, id: int } });
/** The same launch, reported for the sharer's invite tasks. */
export const InviteLaunch = json(100141, { request: { serverIndex: int, userId: int } });
