import { guarded, perRun, timers } from '#engine';
import type { Booked } from '#core/awards/credit';

/** Why a request got no reply: the server said no, the connection failed, or the same request is still on its way. */
export type Failure = 'refused' | 'lost' | 'repeated';

/** The callbacks of whoever waits for a reply. */
export interface ReplyCallbacks {
  callback?(reply: unknown, booked: Booked): void;
  failed?(why: Failure): void;
}

/** A request that is on its way. */
export interface PendingRequest extends ReplyCallbacks {
  code: number;
  /** The encoded request, as it was sent. */
  payload: Uint8Array;
  /** When the request was sent, in the engine's seconds. */
  time: number;
  /** The request only fetches a record: without an answer it is made again, and the connection stays as it is. */
  inBackground?: boolean;
  /** The player hasn't asked for this, so he isn't told when the server refuses it. */
  isQuiet?: boolean;
  /** The server may take its time: without an answer the request fails, and the connection stays as it is. */
  isPatient?: boolean;
  /**
   * The request starts a fight. It isn't repeated while it is unanswered: a tap on a slow line would pay for a second
   * fight.
   */
  isStart?: boolean;
  /** The request was sent before, over a connection that broke before the reply came. */
  isAgain?: boolean;
  /** The callbacks of others who have asked the same since. */
  joined?: ReplyCallbacks[];
}

/** Work that waits until the requests in `before` are answered. */
interface Later {
  /** Of several works with one name, only the latest is done. */
  name?: string;
  before: PendingRequest[];
  work(): void;
  /** Runs in place of the work if the connection is lost first. */
  lost?(): void;
}

/** A login at a host or SDK, where perhaps a person types. */
export interface HostLogin {
  /** When the login began, in the engine's seconds. */
  since: number;
  /** Ends the login without a credential. `why` is what the player is told. */
  failed(why?: string): void;
}

/** The state of the connection to the game server, for all to read. */
class Connection {
  /** The server has accepted the login on this connection. */
  loadOpen = false;
  /** Attempts to reconnect since the last login. */
  loadNum = 0;
  /** When the latest frame came, in the engine's seconds. */
  heardAt = 0;
  /** The login that is open at the host or SDK. A new connection goes on waiting for it. */
  hostLogin: HostLogin | undefined = undefined;
  /** The server or the platform ended the login: no heartbeat, no reconnect. */
  crowdedId = false;
  /** True while the game is *shown*. */
  gameHide = true;
  /** The credential of the host's next login must be exchanged for a token. */
  tokenFailure = false;
  /** The credential that a native SDK or OPPO handed over, and the SDK's user id. */
  xiaoqiTokenId = '';
  sdkCode: string | undefined = undefined;
  /** The highest single hit of the running battle. */
  DamageMax = 0;
  /** A payment order is in flight. */
  g_createOrder = false;

  /** The requests without an answer, oldest first. The server answers those of one code in their order. */
  readonly pending: PendingRequest[] = [];
  /** How often in a row the server has left a background request unanswered, by its code. */
  readonly silences = new Map<number, number>();
  private later: Later[] = [];

  isWaitingFor(code: number): boolean {
    return this.pending.some((request) => request.code === code);
  }

  /** Takes the oldest request of a code off the queue. */
  settle(code: number): PendingRequest | undefined {
    this.silences.delete(code);
    const at = this.pending.findIndex((request) => request.code === code);
    return at < 0 ? undefined : this.pending.splice(at, 1)[0];
  }

  /**
   * Runs `work` when the requests in `before`, by default all that are now on their way, have been answered, and never
   * at once. After a loss it doesn't run, but `lost` does: the next login tells more.
   */
  afterReplies(work: () => void, name?: string, lost?: () => void, before = [...this.pending]): void {
    if (name) this.later = this.later.filter((entry) => entry.name !== name);
    this.later.push({ name, before, work, lost });
    if (this.pending.length === 0) timers.scheduleOnce(this, this.runLater);
  }

  runLater(): void {
    const isDue = ({ before }: Later) => !before.some((request) => this.pending.includes(request));
    const due = this.later.filter(isDue);
    this.later = this.later.filter((entry) => !due.includes(entry));
    for (const { work } of due) work();
  }

  dropLater(): void {
    for (const { lost } of this.later.splice(0)) guarded(() => lost?.());
  }
}

/** Tells all who wait for a request's reply that there will be none. */
export function giveUp({ joined = [], ...request }: PendingRequest, why: Failure): void {
  for (const { failed } of [request, ...joined]) guarded(() => failed?.(why));
}

export const connection = perRun(() => new Connection());
