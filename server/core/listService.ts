/** The server-list service: which servers there are, and where each one listens. */
import { newestServer, noticeOf, regions, serverOf, type ServerRow, servers } from './servers.ts';
import type { Endpoint } from './feature.ts';
import type { World } from './world.ts';

interface ListReply {
  code: number;
  msg: string;
  data?: object;
}

const success = (data: object): ListReply => ({ code: 200, msg: '', data });
const failure = (msg: string): ListReply => ({ code: 400, msg });

/**
 * Closed and not yet opened servers look alike in the list; only the notice from `get_server`
 * tells them apart.
 */
const statusOf = { open: 0, full: 1, closed: 2, opensTomorrow: 2 };

/**
 * The time in the server's own time zone. Clients read it in that of their device, which is the same one, since they
 * come over the loopback address.
 */
function localTimeText(time: number): string {
  const date = new Date(time * 1000);
  // `toISOString` prints UTC, so the time is first moved by the zone's offset. At UTC+8 the offset
  // is -480 minutes, and subtracting it adds eight hours.
  const shifted = new Date(date.getTime() - date.getTimezoneOffset() * 60_000);
  return shifted.toISOString().slice(0, 19).replace('T', ' ');
}

function serverRecord(world: World, server: ServerRow) {
  const { id, name, region, state = 'open' } = server;
  return { id, name, region, status: statusOf[state], openTime: localTimeText(world.openingTime(server)) };
}

export const listEndpoints: Record<string, Endpoint<World>> = {
  'GET /list/get_regions': (world) => success({ regions, newServer: serverRecord(world, newestServer) }),

  'GET /list/get_server'(_world, fields, socketUrl) {
    // A missing id becomes 0 and a malformed one NaN; no server has either, so both end in the
    // failure below.
    const server = serverOf(Number(fields.get('id')));
    if (!server) return failure('服务器不存在');
    const notice = noticeOf(server);
    // A full server has no notice, so it still hands out the socket's address.
    return success(notice ? { open: 0, notice, url: '' } : { open: 1, notice: '', url: socketUrl });
  },

  'GET /list/get_server_data'(world, fields) {
    const listed = servers.filter(({ region }) => region === Number(fields.get('id')));
    return success({ server_list: listed.map((server) => serverRecord(world, server)) });
  },

  'GET /list/get_last_login'(world, fields) {
    // One entry for each server on which this login has an account; an unknown or missing openid
    // gives an empty list.
    const playerInfo = world.database.accountsOf(fields.get('openid') ?? '').map((account) => ({
      serverIndex: account.serverIndex,
      region: serverOf(account.serverIndex)?.region,
      nickName: account.name,
      power: account.power,
      updateTime: account.loginTime,
    }));
    return success({ playerInfo });
  },

  'GET /list/get_wx_openid'(world, fields) {
    const code = fields.get('code');
    return code ? success({ openid: world.tokens.openIdOf(code) }) : failure('缺少登录凭证');
  },

  'POST /list/subscribe'(world, fields) {
    const [openId, message] = [fields.get('openid'), fields.get('msgId')];
    if (!openId || !message) return failure('缺少订阅信息');
    // The fact's name holds only the openid, so a later subscription replaces the earlier one.
    world.database.setFact(`subscription of ${openId}`, message);
    return success({});
  },
};
