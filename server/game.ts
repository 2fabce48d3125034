/** The game server without a transport: synchronous, so that tests play against it in the same process. */
import { developmentAnalyticsSecret } from '#protocol/analytics';
import { developmentSignWord } from '#protocol/signature';
import { Chance } from '#rules/chance';
import { clockEndpoints } from './core/clockService.ts';
import type { Context } from './core/context.ts';
import { type AccountKey, Database } from './core/database.ts';
import { listEndpoints } from './core/listService.ts';
import type { Feature } from './core/feature.ts';
import { newestServer } from './core/servers.ts';
import { sameAccount, Session } from './core/session.ts';
import { World } from './core/world.ts';
import { features as allFeatures } from './features.ts';

export { newestServer, preparedServers } from './core/servers.ts';

export interface GameServerOptions {
  /** The database's file, or ":memory:". */
  database?: string;
  /** The clock, in milliseconds since 1970. */
  now?: () => number;
  seed?: number;
  log?: (line: string) => void;
  signWord?: string;
  analyticsSecret?: string;
  features?: readonly Feature[];
}

/** The server's end of a connection. */
export interface Connection {
  receive(bytes: Uint8Array): void;
  /** Tells the server that the connection is gone. */
  close(): void;
}

/**
 * Names an account. What is left out is as in a browser that has chosen nothing: the login "1" on the newest server.
 */
export type Who = Partial<AccountKey>;

export const socketPath = '/line';

export type GameServer = ReturnType<typeof createGameServer>;

export function createGameServer(options: GameServerOptions = {}) {
  const {
    now = Date.now,
    seed = 1,
    log = console.log,
    signWord = developmentSignWord,
    features = allFeatures,
  } = options;
  const database = new Database(options.database ?? ':memory:', log);
  const world = new World(
    database,
    features,
    new Chance(seed),
    signWord,
    options.analyticsSecret ?? developmentAnalyticsSecret,
    now,
    log,
  );
  const endpoints = new Map(
    [listEndpoints, clockEndpoints(leap), ...features.map((feature) => feature.endpoints ?? {})].flatMap((
      table,
    ) => Object.entries(table)),
  );
  const sessions = new Set<Session>();

  /** Reads or changes an account as a handler would, making it if need be. Pushes reach a player who is online. */
  function edit<T>(
    work: (context: Context) => T,
    { login = '1', serverIndex = newestServer.id }: Who = {},
  ): T {
    const key = { login, serverIndex };
    const session = [...sessions].find((candidate) => sameAccount(candidate.key, key));
    return session ? session.change(key, work) : world.change(key, work).result;
  }

  /**
   * Finishes the periods that have ended, and brings the daily reset to those online. To be called every second or so.
   */
  function tick(): void {
    world.finishPeriods();
    for (const session of sessions) {
      try {
        session.tick();
      } catch (error) {
        // One account's fault must not keep the others in yesterday.
        log(`A daily reset failed: ${error instanceof Error ? error.stack : String(error)}`);
      }
    }
  }

  function moveClock(seconds: number): void {
    world.moveClock(seconds);
    tick();
  }

  /** Moves the clock while people play. A client reads the time as it logs in, so all are made to reconnect. */
  function leap(seconds: number): number {
    moveClock(seconds);
    for (const session of sessions) session.end();
    return world.now;
  }

  function connect(send: (frame: Uint8Array) => void, close: () => void): Connection {
    const session = new Session(world, sessions, { send, close }, log);
    return { receive: (bytes) => session.receive(bytes), close: () => session.drop() };
  }

  const serves = (method: string, path: string): boolean => endpoints.has(`${method} ${path}`);

  /**
   * Answers for the list service and the features' endpoints. Clients are told that the socket is where `url` leads,
   * and as secure.
   */
  function http(method: string, url: string, body = ''): { status: number; body: string } {
    const { host, pathname, protocol, searchParams } = new URL(url, 'http://localhost');
    const endpoint = endpoints.get(`${method} ${pathname}`);
    if (!endpoint) return { status: 404, body: JSON.stringify({ code: 404, msg: 'not found' }) };
    const fields = method === 'GET' ? searchParams : new URLSearchParams(body);
    const socketUrl = `${protocol === 'https:' ? 'wss' : 'ws'}://${host}${socketPath}`;
    return { status: 200, body: JSON.stringify(endpoint(world, fields, socketUrl)) };
  }

  function close(): void {
    for (const session of sessions) session.end();
    database.close();
  }

  return { connect, serves, http, edit, moveClock, tick, close };
}
