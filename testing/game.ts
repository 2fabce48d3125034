/** The whole client against a real server in the same process. */
import '#client/features';
import { g_DataMgr } from '#core/g_DataMgr';
import { selfOpeningOffers } from '#core/mainEntries';
import { boot, type Host, stage, STEP } from '#engine';
import type { Context } from '#server/core/context';
import { serverOf } from '#server/core/servers';
import { createGameServer, type GameServer, preparedServers } from '#server/game';
import { Clock } from './Clock.ts';
import { Device, noteError } from './Device.ts';
import { switchOn } from './engine.ts';
import type { HostDouble } from './hosts/HostDouble.ts';
import { Network } from './Network.ts';
import { Player } from './Player.ts';

export interface GameOptions {
  /** A prepared account; by default the one just after the tutorial. */
  account?: keyof typeof preparedServers;
  /** Changes the account before the page opens. */
  prepare?: (context: Context) => void;
  /** Lets the unread announcement pop up as the game opens. */
  announcement?: boolean;
  /** Lets the daily popups and the offers after a defeat open by themselves, as they do for a player. */
  offers?: boolean;
  seed?: number;
  /** Milliseconds since 1970. */
  now?: number;
  settings?: Host['settings'];
  /** The host or SDK in which the game runs, from '#testing/hosts/index'; a browser by default. */
  host?: HostDouble;
  /** What the device has stored. */
  storage?: Record<string, string>;
  /** The file of the server's database, for a server that is to be killed and started again. */
  database?: string;
}

export class Game extends Player {
  server: GameServer;
  readonly serverLog: string[] = [];
  readonly serverIndex: number;
  private steps = 0;

  /** Starts the server and prepares the account. No client runs until `openPage`. */
  constructor(private readonly options: GameOptions = {}) {
    const clock = new Clock(options.now);
    const network = new Network(clock);
    super(new Device(clock, network, { ...options.host?.settings, ...options.settings }), network);
    this.server = this.startServer();
    this.serverIndex = preparedServers[options.account ?? 'afterTutorial'];
    this.chooseServer();
    for (const [key, value] of Object.entries(options.storage ?? {})) this.device.stored.set(key, value);
    if (options.prepare) this.edit(options.prepare);
  }

  /** Makes the device remember the account's server as the one that was entered last. */
  chooseServer(): void {
    this.device.stored.set('LastLoginServer1', `${serverOf(this.serverIndex)?.region}_${this.serverIndex}`);
  }

  /** Reads or changes the player's account on the server, as a handler would; its pushes reach the client. */
  edit<T>(work: (context: Context) => T): T {
    return this.server.edit(work, { serverIndex: this.serverIndex, login: this.hostLogin() });
  }

  /** The user id for which the server takes the host's credential. */
  private hostLogin(): string | undefined {
    const { host } = this.options;
    return host
      && JSON.parse(this.server.http('GET', `/list/get_wx_openid?code=${host.credential}`).body).data.openid;
  }

  /** A copy of the account as the server holds it now. */
  get account(): Context['account'] {
    return this.edit(({ account }) => account);
  }

  /** Loads the page, or loads it anew; the device keeps its storage. */
  openPage(): this {
    this.device.closePage();
    this.device.runtime = this.options.host?.plugInto(this);
    switchOn(this, this.options.seed ?? 1);
    selfOpeningOffers.allowed = this.options.offers ?? false;
    boot(() => stage.loadScene('Loading'));
    return this;
  }

  /** Goes from the page's opening through the start panel into the scene "Game". */
  enter(): this {
    this.until(() => this.find('btn_start'));
    if (this.find('yjsjdi') && !this.find('Oncliktrue')) this.tap('yjsjdi');
    this.tap('btn_start').until(() => stage.scene.name === 'Game');
    if (this.options.announcement) return this.wait(0.5);
    // For the moment at which the main screen looks for an unread announcement, there is none.
    const notices = g_DataMgr.noticeData.splice(0);
    this.wait(0.5);
    g_DataMgr.noticeData.push(...notices);
    return this;
  }

  reload(): this {
    return this.openPage().enter();
  }

  killServer(): void {
    this.network.server = undefined;
    this.network.cut();
    this.server.close();
  }

  startServer(): GameServer {
    const { database, seed } = this.options;
    const log = (line: string) =>
      /^The (request \d+|end of a period) failed/.test(line) ? noteError(line) : this.serverLog.push(line);
    return this.server = this.network.server = createGameServer({
      database,
      seed,
      log,
      now: () => this.device.clock.now,
    });
  }

  override step(steps = 1): this {
    for (let i = 0; i < steps; i++) {
      if (++this.steps % (1 / STEP) === 0 && this.network.server) this.server.tick();
      super.step();
    }
    return this;
  }
}

/** A game whose page has just been opened. */
export const openGame = (options?: GameOptions) => new Game(options).openPage();

/** A game in the scene "Game", reached as a player reaches it. */
export const startGame = (options?: GameOptions) => openGame(options).enter();
