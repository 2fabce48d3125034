import {
  type Answer,
  type Call,
  codeOf,
  decodePush,
  decodeReply,
  encodeRequest,
  type PushOf,
  type ReplyOf,
  type RequestOf,
} from '#protocol/calls';
import { decodeFrame, encodeFrame, type Frame } from '#protocol/frame';
import type { ReplyLogin } from '#protocol/messages/login';
import type { Draft } from '#protocol/schema';
import {
  type Connection,
  createGameServer,
  type GameServer,
  type GameServerOptions,
  newestServer,
  type Who,
} from './game.ts';
import { Refusal } from './core/refusal.ts';

/** The time at which a test server's clock stands: noon on Wednesday, 3 January 2024, in UTC+8. */
export const testNoon = Date.UTC(2024, 0, 3, 4);

/** A server in memory whose clock stands still; `lines` gets its log. */
export function testServer(options: GameServerOptions = {}, lines: string[] = []): GameServer {
  return createGameServer({ now: () => testNoon, log: (line) => lines.push(line), ...options });
}

/** Speaks the protocol to a server, for tests of its features that need no client. */
export class TestPlayer {
  readonly connection: Connection;
  /** The frames since the last request. */
  frames: Frame[] = [];
  closed = false;

  constructor(readonly game: GameServer = testServer(), private readonly who: Who = {}) {
    this.connection = game.connect((bytes) => this.frames.push(decodeFrame(bytes)), () => this.closed = true);
  }

  login(): ReplyLogin {
    return this.ask('Login', {
      token: this.who.login ?? '1',
      serverIndex: this.who.serverIndex ?? newestServer.id,
    });
  }

  send<C extends Call>(call: C, fields: Draft<RequestOf<C>>): void {
    this.frames = [];
    this.connection.receive(encodeFrame(codeOf(call), encodeRequest(call, fields)));
  }

  /** Sends a request and returns the reply; a refusal is thrown with its text. */
  ask<C extends Call>(call: C, fields: Draft<RequestOf<C>>): ReplyOf<C> {
    this.send(call, fields);
    for (const { error } of this.heard('None')) throw new Refusal(error);
    const [reply] = this.heard(call);
    if (!reply) throw new Error(`${call} was not answered`);
    return reply;
  }

  /** The messages that came under this code since the last request, read as replies. */
  heard<A extends Answer | Call>(answer: A): ReplyOf<A>[] {
    return this.payloadsOf(answer).map((payload) => decodeReply(answer, payload));
  }

  /** The same messages, read as pushes, for a code whose pushes have a form of their own. */
  pushed<A extends Answer>(answer: A): PushOf<A>[] {
    return this.payloadsOf(answer).map((payload) => decodePush(answer, payload));
  }

  private payloadsOf(answer: Answer | Call): Uint8Array[] {
    return this.frames.filter(({ code }) => code === codeOf(answer)).map(({ payload }) => payload);
  }
}

export function loggedIn(...options: ConstructorParameters<typeof TestPlayer>): TestPlayer {
  const player = new TestPlayer(...options);
  player.login();
  return player;
}
