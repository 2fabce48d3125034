/** Stands between the network and the server, and makes the faults. It aims at requests that change something. */
import { connection } from '#net/connection';
import { type Call, callOf, decodeRequest } from '#protocol/calls';
import { decodeFrame } from '#protocol/frame';
import type { Chance } from '#rules/chance';
import type { Account } from '#server/core/account';
import { dayOf, secondsAnHour, startOfDay } from '#server/core/calendar';
import type { Database } from '#server/core/database';
import type { Game } from '#testing';
import type { Peer } from '#testing/Network';
import type { Specimen } from './Cheater.ts';
import type { Journal } from './Journal.ts';
import { isSameState, readState, type ServerState } from './serverState.ts';
import { print } from './values.ts';

/** One request on its way through the server. */
interface Exchange {
  /** Lets the server answer; returns the reply, followed by the pushes. */
  serve(): Uint8Array[];
  deliver(frames: Uint8Array[]): void;
  /** Ends the connection behind what was delivered. */
  close(): void;
  /** Has the connection carry nothing from now on, without telling anybody. */
  silence(): void;
  /** The code that request and reply share. */
  code: number;
}

type Fault = (exchange: Exchange, saboteur: Saboteur) => void;

const faults: Record<string, Fault> = {
  'request lost': ({ code }, saboteur) => saboteur.loseFrames(code),
  'request cut off': ({ close }) => close(),
  'reply lost': ({ serve, deliver, code }, saboteur) => {
    deliver(serve().slice(1));
    saboteur.loseFrames(code);
  },
  'reply cut off': ({ serve, close }) => {
    serve();
    close();
  },
  'pushes cut off': ({ serve, deliver, close }) => {
    deliver(serve().slice(0, 1));
    close();
  },
  'connection silent': ({ serve, silence }, saboteur) => {
    serve();
    silence();
    saboteur.loseFrames();
  },
  'connection slow': ({ serve, deliver }, saboteur) => {
    saboteur.slowDown();
    deliver(serve());
  },
  'server restarted': ({ serve }, saboteur) => {
    serve();
    saboteur.restartServer();
  },
  'another device logs in': ({ serve, deliver }, saboteur) => {
    deliver(serve());
    saboteur.displace();
  },
  'page reloaded': ({ serve, silence }, saboteur) => {
    serve();
    silence();
    saboteur.wantsReload = true;
  },
  'midnight before the request': ({ serve, deliver }, saboteur) => {
    saboteur.passMidnight();
    deliver(serve());
  },
  'midnight while cut off': ({ serve, close }, saboteur) => {
    serve();
    close();
    saboteur.passMidnight();
  },
};

/** How often a request meets a fault, in percent: often enough that a round spends its faults, and early. */
const AIM = { changing: 50, unknown: 25, reading: 3 };

export class Saboteur implements Peer {
  /** The faults that the saboteur may still make. */
  allowance = 0;
  wantsReload = false;
  /** How many days a midnight may bring. */
  leaps = [1, 1, 1, 2, 7];
  /** Of each call the first request that changed something, or else the first. */
  readonly specimens = new Map<Call, Specimen>();
  private readonly changing = new Set<Call>();
  private database!: Database;
  private login = '';
  private loginFrame: Uint8Array | undefined;
  /** The number of delays and outages that are not over. */
  private troubles = 0;
  /** All frames are lost, or those of some codes were, which the client must notice. */
  private isSilent = false;
  private readonly unanswered = new Set<number>();

  constructor(
    private readonly game: Game,
    private readonly chance: Chance,
    private readonly journal: Journal,
  ) {
    this.stepIn();
  }

  /** No fault is at work and nothing is on its way. */
  get isCalm(): boolean {
    return this.unrest === undefined;
  }

  /** What keeps the connection from being calm. */
  get unrest(): string | undefined {
    if (this.troubles) return 'A delay or an outage goes on';
    if (this.hasToNotice || connection.silences.size) return 'The client has not made up for a lost frame';
    if (this.wantsReload) return 'The page is being reloaded';
    if (this.game.network.inFlight) return 'Frames are on their way';
    return connection.loadOpen ? undefined : 'The client has no connection';
  }

  get isServerUp(): boolean {
    return this.game.network.server !== undefined;
  }

  /** The server's data. This and `account` read without a transaction, which might reset the day or push. */
  get state(): ServerState {
    return readState(this.database);
  }

  get account(): Account | undefined {
    return this.database.account({ login: this.login, serverIndex: this.game.serverIndex });
  }

  /**
   * Whether the client has yet to notice a lost frame. A push of the same code stands for a lost reply, and the
   * records must then be right without a new connection.
   */
  private get hasToNotice(): boolean {
    for (const code of this.unanswered) if (!connection.isWaitingFor(code)) this.unanswered.delete(code);
    return this.isSilent || this.unanswered.size > 0;
  }

  http(method: string, url: string, body?: string) {
    return this.game.server.http(method, url, body);
  }

  connect(send: (frame: Uint8Array) => void, close: () => void): ReturnType<Peer['connect']> {
    let answers: Uint8Array[] | undefined;
    let isDead = false;
    const deliver = (frames: Uint8Array[]) => {
      if (!isDead) frames.forEach(send);
    };
    const connection = this.game.server.connect((frame) => {
      if (answers) answers.push(frame);
      else deliver([frame]);
    }, close);
    const serve = (bytes: Uint8Array) => {
      const frames = answers = [];
      connection.receive(bytes);
      answers = undefined;
      return frames;
    };
    const silence = () => isDead = true;
    this.isSilent = false;
    this.unanswered.clear();
    return {
      receive: (bytes) => {
        if (isDead) return;
        this.meddle(bytes, {
          serve: () => serve(bytes),
          deliver,
          silence,
          close() {
            silence();
            close();
          },
        });
      },
      close: () => connection.close(),
    };
  }

  private meddle(bytes: Uint8Array, exchange: Omit<Exchange, 'code'>): void {
    const { code, payload } = decodeFrame(bytes);
    const call = callOf(code);
    if (!call || call === 'Heartbeat') return exchange.deliver(exchange.serve());
    const body = decodeRequest(call, payload);
    const isLogin = call === 'Login' || call === 'GetToken';
    this.journal.note(`  asks ${call} ${print(body)}`);
    if (call === 'Login') this.loginFrame = bytes;
    const serve = () => {
      if (isLogin || this.changing.has(call)) return exchange.serve();
      const specimen = { call, body, state: this.state, now: this.game.device.clock.now };
      const frames = exchange.serve();
      if (!isSameState(specimen.state, this.state)) this.changing.add(call);
      if (this.changing.has(call) || !this.specimens.has(call)) this.specimens.set(call, specimen);
      return frames;
    };
    const isKnown = isLogin || this.specimens.has(call);
    const aim = this.changing.has(call) ? AIM.changing : isKnown ? AIM.reading : AIM.unknown;
    if (this.allowance <= 0 || !this.chance.percent(aim)) return exchange.deliver(serve());
    const [name, fault] = this.chance.pick(Object.entries(faults));
    this.allowance--;
    this.journal.fault(`${name}: ${call}`);
    fault({ ...exchange, serve, code }, this);
  }

  // ---- What faults are made of

  /**
   * Notes that a frame with this code was lost, and without a code all frames: the client must renew the connection, or
   * ask for a record again.
   */
  loseFrames(code?: number): void {
    if (code === undefined) this.isSilent = true;
    else this.unanswered.add(code);
  }

  slowDown(): void {
    const { network } = this.game;
    network.latency = this.chance.pick([0.3, 1, 3, 4]);
    this.lastsFor(this.chance.int(3, 15), () => network.latency = 0);
  }

  /** Logs the same player in by another connection. The client says so, stands still and can only be left. */
  displace(): void {
    if (this.loginFrame) this.game.server.connect(() => {}, () => {}).receive(this.loginFrame);
  }

  restartServer(): void {
    this.game.killServer();
    this.lastsFor(this.chance.int(0, 5), () => {
      this.game.startServer();
      this.stepIn();
    });
  }

  /** Has the world's clock leap to just after midnight, as it does for a device that has slept. */
  passMidnight(days = this.chance.pick(this.leaps)): void {
    const { clock } = this.game.device;
    clock.now = (startOfDay(dayOf(clock.now / 1000) + days) + 1) * 1000;
  }

  /** Has the clock leap to 20:00 of the same day, unless it is later. Tells whether it did. */
  awaitEvening(): boolean {
    const { clock } = this.game.device;
    const evening = (startOfDay(dayOf(clock.now / 1000)) + 20 * secondsAnHour) * 1000;
    if (clock.now >= evening) return false;
    clock.now = evening;
    return true;
  }

  private lastsFor(seconds: number, end: () => void): void {
    this.troubles++;
    this.game.device.clock.after(seconds, () => {
      this.troubles--;
      end();
    });
  }

  private stepIn(): void {
    const { database, account } = this.game.edit((context) => context);
    this.database = database;
    this.login = account.login;
    this.game.network.server = this;
  }
}
