import { perRun, timers } from '#engine';
import { controllers } from '#core/controllers';
import { G_gameEvent } from '#core/G_gameEvent';
import { PDA } from '#core/PDA';
import { session } from '#core/session';
import { X } from '#core/X';
import type { ListReplies, Region, Role, ServerRecord } from '#protocol/serverList';
import { G_httpMsg } from './G_httpMsg.ts';
import { g_WebSocket } from './g_WebSocket.ts';
import { hostGlue } from './hostGlue.ts';
import { autoLoginId } from './settings.ts';

declare module '#core/PDA' {
  interface Features {
    Server: Data_Server;
  }
}

/** How the wish to enter a server ended. The connection is being opened only for "open". */
export type Entry =
  | { is: 'open'; server: ServerRecord }
  | { is: 'closed'; notice: string }
  | { is: 'broken'; message: string }
  | { is: 'unreachable' };

const RETRY_DELAY = 1;
/** The server index of the one server of a test service. */
const TEST_SERVER = 2;

/** The client of the server-list service. */
class Data_Server {
  /** The name of the server that was entered. */
  serverName = '';
  regionData: { regions: Region[]; newServer: ServerRecord } | undefined = undefined;
  /** The player's roles by server index. */
  playerInfo = new Map<number, Role>();
  private readonly serverData = new Map<number, ServerRecord[]>();

  get version(): string {
    const { platformName } = session;
    return platformName === 'wx'
      ? '1.2.18'
      : ['', 'x7', 'tapTap'].includes(platformName)
      ? '1.2.16'
      : '1.0.1';
  }

  /**
   * Asks the list service for its regions until it answers. A test service has none: then the connection to its one
   * server is being opened already.
   */
  getRegions(done: () => void, troubled?: () => void): void {
    this.insist('get_regions', { version: this.version }, ({ regions, newServer, url = '' }) => {
      if (regions) this.regionData = { regions, newServer };
      else {
        hostGlue.markTestServer();
        session.gameServerId = TEST_SERVER;
        this._initUrl(url);
      }
      done();
    }, troubled);
  }

  /** Opens the connection to a server. The newest one stands in for a server that the service fails on. */
  getServer(server: ServerRecord, done: (entry: Entry) => void): void {
    G_httpMsg.sendRequest('get_server', { id: server.id }, ({ data, refusal }) => {
      const newest = this.regionData?.newServer;
      if (data?.open) {
        session.gameServerId = server.id;
        this.serverName = server.name;
        this._initUrl(data.url);
        done({ is: 'open', server });
      } else if (data) done({ is: 'closed', notice: data.notice });
      else if (refusal === undefined) done({ is: 'unreachable' });
      else if (newest && newest.id !== server.id) this.getServer(newest, done);
      else done({ is: 'broken', message: refusal });
    });
  }

  getServerListByRegion(
    region: number,
    done: (servers: readonly ServerRecord[]) => void,
    troubled?: () => void,
  ): void {
    const known = this.serverData.get(region);
    if (known) return done(known);
    this.insist('get_server_data', { id: region }, ({ server_list }) => {
      this.serverData.set(region, server_list);
      done(server_list);
    }, troubled);
  }

  /** Finds a server by its region and id. The newest stands in for one that is no longer listed. */
  getServerDataByRegionAndId(
    region: number,
    id: number,
    done: (server: ServerRecord) => void,
    troubled?: () => void,
  ): void {
    const { regions = [], newServer } = this.regionData ?? {};
    const find = (servers: readonly ServerRecord[]) => {
      const server = servers.find((listed) => listed.id === id) ?? newServer;
      if (server) done(server);
    };
    // The service may refuse to list a region that it has no more, and would be asked for ever.
    if (regions.some((listed) => listed.id === region)) this.getServerListByRegion(region, find, troubled);
    else find([]);
  }

  /**
   * Fetches the player's roles. Calls back after the first attempt, whatever came of it; further ones only fill
   * `playerInfo`.
   */
  getLastLogin(done: () => void): void {
    this.playerInfo = new Map();
    const openid = session.platformName === '' ? autoLoginId() : X.getToken('openid');
    if (!openid) return done();
    const waiting = [done];
    const tell = () => waiting.pop()?.();
    this.insist('get_last_login', { openid }, ({ playerInfo }) => {
      this.playerInfo = new Map(playerInfo.map((role) => [role.serverIndex, role]));
      tell();
    }, tell);
  }

  private _initUrl(url: string): void {
    G_httpMsg.gameUrl = url;
    G_gameEvent.init();
    g_WebSocket.initSocket();
  }

  private insist<Path extends keyof ListReplies>(
    path: Path,
    fields: Record<string, string | number>,
    done: (data: ListReplies[Path]) => void,
    troubled?: () => void,
  ): void {
    G_httpMsg.sendRequest(path, fields, ({ data }) => {
      if (data) return done(data);
      timers.scheduleOnce(this, () => {
        // In the game nobody looks at the list any more.
        if (controllers._UIloadIng) this.insist(path, fields, done, troubled);
      }, RETRY_DELAY);
      troubled?.();
    });
  }
}

/** Unlike a feature's record, the list of servers stays when another player enters. */
export const serverList = PDA.Server = perRun(() => new Data_Server());
