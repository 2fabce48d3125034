import { perRun } from '#engine';

/** Why a request got no reply: the server said no, the line failed, or the same request is still on its way. */
export type Failure = 'refused' | 'lost' | 'repeated';

/** Whoever waits for the reply under a code. */
export interface Waiter {
  callback?(reply: unknown): void;
  failed?(why: Failure): void;
  /** When it began to wait, in the engine's seconds. */
  time: number;
}

/** The state of the line to the game server, for all to read. */
class Line {
  /** A frame has arrived since the line was last lost. */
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

  /** The server's time at which the store's daily counters were last filled. */
  dailyAsOf = 0;

  /** The resend guard: when each unanswered code was sent, in the engine's seconds. */
  readonly sendMsg = new Map<number, number>();
  /** At most one a code. */
  readonly _callbacks = new Map<number, Waiter>();

  /** The request under a code is over: it may be sent again, and its waiter is handed over. */
  settle(code: number): Waiter | undefined {
    const waiter = this._callbacks.get(code);
    this._callbacks.delete(code);
    this.sendMsg.delete(code);
    return waiter;
  }
}

export const line = perRun(() => new Line());
