import { Emitter, host, log, perRun, type Socket, stage, timers } from '#engine';
import { codeOf, type JsonName, type ReplyOf, type RequestOf } from '#protocol/calls';
import { decodeFrame, encodeFrame, encodeJson, isJsonCode } from '#protocol/frame';
import { MsgType } from '#protocol/MsgType';
import type { Draft } from '#protocol/schema';
import { MalformedError } from '#protocol/wire';
import { G_httpMsg } from './G_httpMsg.ts';
import { G_onMessage } from './G_onMessage.ts';
import { connection, type Failure, giveUp, type PendingRequest, type ReplyCallbacks } from './connection.ts';
import { MOST_RECONNECTS, overlays } from './overlays.ts';
import { permittedGameUrl } from './settings.ts';

// The times of the connection, in seconds.
const RESEND_GUARD = 5;
const WATCHDOG = 7;
const LAST_CHANCE = 1;
const HEARTBEAT = 20;
const RECONNECT_DELAY = 1;
const SWEEP = 1;
export const OVERDUE = 10;

/** The one request that may be repeated at once. */
const UNGUARDED = codeOf('CampWarCamps');
/** The codes that a server answers before the login. */
const beforeLogin: readonly number[] = [MsgType.Heartbeat, MsgType.GetToken, MsgType.Login];

type RequestOptions =
  & ReplyCallbacks
  & Pick<PendingRequest, 'inBackground' | 'isQuiet' | 'isPatient' | 'isAgain' | 'isStart'>;

const isSame = (one: Uint8Array, other: Uint8Array) =>
  one.length === other.length && one.every((byte, at) => byte === other[at]);

/** Tells that the socket has opened. A module adds its listener once, as it loads. */
export const socketEvents = new Emitter<{ open: void }>();

/** The one connection to the game server, kept alive by a heartbeat, a watchdog and reconnects. */
class Transport {
  private ws: Socket | undefined = undefined;
  private isOpen = false;

  /** Opens a connection to `G_httpMsg.gameUrl`, in place of the present one. */
  initSocket(): void {
    this.hangUp();
    connection.crowdedId = false;
    const socket: Socket = this.ws = host.socket(permittedGameUrl(G_httpMsg.gameUrl), {
      onOpen: () => socket === this.ws && this.open(),
      onMessage: (bytes) => socket === this.ws && this.onMessage(bytes),
      onClose: () => socket === this.ws && this.onClose(),
    });
    // A connection that neither opens nor fails counts as silent too.
    this.watch();
    if (timers.isScheduled(this, this.heartbeat)) return;
    timers.schedule(this, this.heartbeat, HEARTBEAT);
    timers.schedule(this, this._autoClear, SWEEP);
    stage.on('show', this.showLoss, this);
  }

  isDisconnect(): boolean {
    return !this.isOpen;
  }

  /** Gives up the connection and reconnects. */
  closeWeb(): void {
    log.warn('断开连接');
    this.onClose();
  }

  /** Closes the connection for good: nothing reconnects until the next `initSocket`. */
  returnLoadIng(): void {
    this.hangUp();
    connection.loadNum = 0;
    connection.hostLogin = undefined;
    overlays.endWait();
  }

  /** Sends an encoded request, and queues it for its reply. */
  sendMessage(code: number, payload: Uint8Array, options: RequestOptions = {}): void {
    const sent = this.sentAlready(code, payload);
    // A request that the client made by itself must not keep back a window that the player opens meanwhile: the window
    // waits for the same reply.
    if (sent) {
      sent.isQuiet &&= options.isQuiet;
      return void (sent.joined ??= []).push(options);
    }
    const failure = this.obstacleTo(code, options.isStart ? Infinity : RESEND_GUARD);
    // What only fetches a record is not dropped as a repetition, but waits for its turn. It doesn't wait for other codes,
    // which the server may leave unanswered.
    if (failure === 'repeated' && options.inBackground) {
      const again = () => this.sendMessage(code, payload, options);
      const earlier = connection.pending.filter((request) => request.code === code);
      return connection.afterReplies(again, undefined, () => options.failed?.('lost'), earlier);
    }
    if (failure) {
      // `failed` never runs at once: a caller may well answer a failure with the next request.
      if (options.failed) timers.scheduleOnce(options, () => options.failed?.(failure));
      return;
    }
    connection.pending.push({ ...options, code, payload, time: timers.now });
    if (!isJsonCode(code)) this.watch();
    this.ws?.send(encodeFrame(code, payload));
  }

  /** Sends a request in JSON. Without a callback, the reply is announced on `G.event` under its name. */
  send<Name extends JsonName>(
    name: Name,
    body: Draft<RequestOf<Name>>,
    callback?: (reply: ReplyOf<Name>) => void,
  ): void {
    this.sendMessage(codeOf(name), encodeJson(body), { callback });
  }

  private sentAlready(code: number, payload: Uint8Array): PendingRequest | undefined {
    return connection.pending.find((earlier) =>
      earlier.code === code && earlier.inBackground && isSame(earlier.payload, payload)
    );
  }

  private obstacleTo(code: number, guard: number): Failure | undefined {
    // The code 0 is that of all refusals, so a request without a code of its own could never be answered.
    if (code === MsgType.None) return 'refused';
    if (!this.isOpen || !(connection.loadOpen || beforeLogin.includes(code))) {
      log.warn('socket send error,readyState is not open');
      return 'lost';
    }
    const isRepeated = connection.pending.some((earlier) =>
      earlier.code === code && timers.now - earlier.time < guard
    );
    return isRepeated && code !== UNGUARDED ? 'repeated' : undefined;
  }

  private open(): void {
    this.isOpen = true;
    socketEvents.emit('open');
  }

  private onMessage(bytes: Uint8Array): void {
    connection.heardAt = timers.now;
    this.unwatch();
    try {
      const { code, payload } = decodeFrame(bytes);
      G_onMessage.getMessage(code, payload);
    } catch (error) {
      if (error instanceof MalformedError) log.warn(`Dropped a frame: ${error.message}`);
      else log.error(error);
    }
  }

  private onClose(): void {
    this.hangUp();
    if (connection.crowdedId) return;
    timers.scheduleOnce(this, this.weReconnect, RECONNECT_DELAY);
    this.showLoss();
  }

  /** Shows that the connection is lost. Runs also when the game comes to the foreground. */
  private showLoss(): void {
    const isLost = timers.isScheduled(this, this.weReconnect) || connection.loadNum > 0;
    if (isLost && connection.gameHide && !connection.crowdedId) overlays.creatLoad();
  }

  private weReconnect(): void {
    if (++connection.loadNum <= MOST_RECONNECTS) this.initSocket();
    else this.showLoss();
  }

  /** Closes the socket, and ends its events, its watchdog and the requests that wait on it. */
  private hangUp(): void {
    const socket = this.ws;
    this.ws = undefined;
    this.isOpen = connection.loadOpen = false;
    socket?.close();
    this.unwatch();
    timers.unschedule(this, this.weReconnect);
    connection.dropLater();
    connection.silences.clear();
    for (const request of connection.pending.splice(0)) giveUp(request, 'lost');
  }

  private heartbeat(): void {
    if (this.isOpen && connection.gameHide && !connection.crowdedId)
      this.sendMessage(MsgType.Heartbeat, new Uint8Array());
  }

  private watch(): void {
    timers.scheduleOnce(this, this.askForLife, WATCHDOG);
  }

  private unwatch(): void {
    timers.unschedule(this, this.askForLife);
    timers.unschedule(this, this.closeWeb);
  }

  private askForLife(): void {
    if (!connection.gameHide || connection.crowdedId) return;
    this.heartbeat();
    timers.scheduleOnce(this, this.closeWeb, LAST_CHANCE);
  }

  /**
   * A connection that talks but has swallowed the reply to a deed is renewed: the login tells what came of that. What
   * only fetches a record is asked again instead, since the server may not know it.
   */
  private _autoClear(): void {
    const { pending, silences, heardAt } = connection;
    const overdue = pending.filter(({ time }) => timers.now - time >= OVERDUE);
    if (overdue.length === 0) return;
    if (overdue.some(({ inBackground, isPatient }) => !inBackground && !isPatient)) return this.closeWeb();
    // Perhaps it isn't the server that is silent, but the connection that is dead. The watchdog waits for this answer.
    if (overdue.some(({ time }) => time > heardAt)) this.heartbeat();
    for (const request of overdue) {
      pending.splice(pending.indexOf(request), 1);
      if (request.inBackground) silences.set(request.code, (silences.get(request.code) ?? 0) + 1);
      giveUp(request, 'lost');
    }
    connection.runLater();
  }
}

export const g_WebSocket = perRun(() => new Transport());
