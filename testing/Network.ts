import type { HttpRequest, HttpResponse, Socket, SocketListener } from '#engine';
import type { Clock } from './Clock.ts';

/** What the network needs of a server. */
export interface Peer {
  connect(
    send: (frame: Uint8Array) => void,
    close: () => void,
  ): { receive(bytes: Uint8Array): void; close(): void };
  http(method: string, url: string, body?: string): HttpResponse;
}

/** Sees a frame on its way and returns what arrives instead: nothing, something else, or several frames. */
export type Tamper = (frame: Uint8Array, code: number) => Uint8Array[];

const untouched: Tamper = (frame) => [frame];
const codeOf = (frame: Uint8Array) =>
  frame.length < 4 ? -1 : new DataView(frame.buffer, frame.byteOffset).getInt32(0);

/** The way between a headless client and a server in the same process, with all that can go wrong on it. */
export class Network {
  /** The seconds that a frame takes each way. */
  latency = 0;
  /** While false, nothing new connects. */
  up = true;
  toServer = untouched;
  toClient = untouched;
  /** Openings, frames and closings that are on their way. */
  inFlight = 0;
  private readonly open = new Map<SocketListener, () => void>();

  constructor(private readonly clock: Clock, public server?: Peer) {}

  /** Loses the server's frames with this code; without one, all. */
  swallow(lost?: number): void {
    this.toClient = (frame, code) => code === (lost ?? code) ? [] : [frame];
  }

  /** Lets the server's frames arrive again as they were sent. */
  mend(): void {
    this.toClient = untouched;
  }

  /** Ends all connections; what was on its way is lost. */
  cut(): void {
    for (const end of this.open.values()) end();
  }

  /** Hands the client a frame as if the server had sent it. */
  inject(frame: Uint8Array): void {
    for (const listener of this.open.keys()) listener.onMessage(frame);
  }

  socket(listener: SocketListener): Socket {
    const [toServer, toClient] = [this.lane(listener), this.lane(listener)];
    const end = () => {
      if (!this.open.delete(listener)) return;
      connection?.close();
      this.inFlight++;
      this.clock.after(0, () => {
        this.inFlight--;
        listener.onClose();
      });
    };
    const connection = !this.up ? undefined : this.server?.connect((sent) => {
      for (const frame of this.toClient(sent, codeOf(sent))) toClient(() => listener.onMessage(frame));
    }, () => toClient(end));
    this.open.set(listener, end);
    toClient(connection ? () => listener.onOpen() : end);
    return {
      send: (sent) =>
        this.toServer(sent, codeOf(sent)).forEach((frame) => toServer(() => connection?.receive(frame))),
      close: end,
    };
  }

  /** One direction of a connection. As on a real socket nothing overtakes, even when the latency falls. */
  private lane(listener: SocketListener): (arrive: () => void) => void {
    const queue: { isDue: boolean; arrive(): void }[] = [];
    return (arrive) => {
      const entry = { isDue: false, arrive };
      queue.push(entry);
      this.inFlight++;
      this.clock.after(this.latency, () => {
        entry.isDue = true;
        while (queue[0]?.isDue) {
          const first = queue.shift();
          this.inFlight--;
          if (this.open.has(listener)) first?.arrive();
        }
      });
    };
  }

  http(
    { method, url, body, timeoutSeconds = Infinity }: HttpRequest,
    done: (response: HttpResponse) => void,
  ): void {
    const way = 2 * this.latency;
    this.clock.after(Math.min(way, timeoutSeconds), () => {
      const arrives = this.up && way <= timeoutSeconds;
      done((arrives && this.server?.http(method, url, body)) || { status: 0, body: '' });
    });
  }
}
