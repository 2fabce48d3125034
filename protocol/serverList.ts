/** The `data` of the server-list service's replies, by path. */
import { type Codec, int, list, message, optional, text, type Value } from './schema.ts';

/** `status` 1 is full. `openTime` is written as "2024-05-03 09:05:07", in the time zone of the device. */
export const ServerRecord = message({ id: int, name: text, region: int, status: int, openTime: text });
export type ServerRecord = Value<typeof ServerRecord>;

export const Region = message({ id: int, name: text });
export type Region = Value<typeof Region>;

/** The player's account on one server. Some services write `updateTime` in seconds, others as "2024-05-03 09:05:07". */
export const Role = message({ serverIndex: int, region: int, nickName: text, power: int, updateTime: text });
export type Role = Value<typeof Role>;

const replies = {
  /** A test service gives the `url` of a game server in place of regions. */
  get_regions: message({ regions: optional(list(Region)), newServer: ServerRecord, url: optional(text) }),
  get_server: message({ open: int, notice: text, url: text }),
  get_server_data: message({ server_list: list(ServerRecord) }),
  get_last_login: message({ playerInfo: list(Role) }),
  get_wx_openid: message({ openid: text }),
  subscribe: message({}),
};

export type ListReplies = { [Path in keyof typeof replies]: Value<typeof replies[Path]> };
export const listReplies: { [Path in keyof ListReplies]: Pick<Codec<ListReplies[Path]>, 'parse'> } = replies;
