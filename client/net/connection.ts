import { perRun } from '#engine';
import type { Booked } from '#core/awards/credit';

/** Why a request got no reply: the server said no, the connection failed, or the same request is still on its way. */
export type Failure = 'refused' | 'lost' | 'repeated';

/** A request that is on its way. */
export interface Waiter {
  /** What was asked, as it was sent. */
  payload: Uint8Array;
  callback?(reply: unknown, booked: Booked): void;
  failed?(why: Failure): void;
  /** When it was sent, in the engine's seconds. */
  time: number;
}

/** The state of the connection to the game server, for all to read. */
class Connection {
  /** A frame has arrived since the connection was last lost. */
  loadOpen = false;
  /** Attempts to reconnect since the last frame. */
  loadNum = 0;
  /** The server or the platform ended the login: no heartbeat, no reconnect. */
  crowdedId = false;
  /** True while the game is *shown*. */
  gameHide = true;
  /** The next login of a host must exchange its credential for a token. */
  tokenFailure = false;
  /** The credential that a native SDK or OPPO handed over, and the SDK's user id. */
  xiaoqiTokenId = '';
  sdkCode: string | undefined = undefined;
  /** The highest single hit of the running battle. */
  DamageMax = 0;
  /** A payment order is in flight. */
  g_createOrder = false;

  /** The requests without an answer, oldest first. The server answers those of one code in their order. */
  readonly waiters: (Waiter & { code: number })[] = [];

  isWaitingFor(code: number): boolean {
    return this.waiters.some((waiter) => waiter.code === code);
  }

  /** Takes the oldest request of a code off the queue. */
  settle(code: number): Waiter | undefined {
    const at = this.waiters.findIndex((waiter) => waiter.code === code);
    return at < 0 ? undefined : this.waiters.splice(at, 1)[0];
  }
}

export const connection = perRun(() => new Connection());
