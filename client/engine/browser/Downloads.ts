/** The one way by which the files of the assets folder come, so that what is needed now never waits for the rest. */
import type { Urgency } from '../host.ts';

/** When nothing has come for so long, a file has failed, or the loading bar might wait for ever. */
const SILENT_SECONDS = 60;

/** The statuses with which servers and stores of files answer for one that they don't have. */
const MISSING = [403, 404, 410];

/** So many files are fetched ahead at a time: enough to fill a connection, few enough to get out of the way. */
const LANES = 3;

/** How many pieces have come, of all downloads: on a slow line a file may wait long for its turn behind the others. */
let arrivals = 0;

export async function download(url: string, cache?: RequestCache): Promise<Blob> {
  const abortion = new AbortController();
  let heard = arrivals;
  let silence = 0;
  // Seconds are counted, not read from the clock: a page that has slept for long has missed nothing.
  const watch = setInterval(() => {
    silence = arrivals === heard ? silence + 1 : 0;
    heard = arrivals;
    if (silence >= SILENT_SECONDS) abortion.abort();
  }, 1000);
  try {
    const response = await fetch(url, { cache, signal: abortion.signal });
    if (!response.ok) throw new Error(`${response.status} for ${url}`, { cause: response.status });
    const parts: BlobPart[] = [];
    const reader = response.body!.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      parts.push(part.value);
      arrivals++;
    }
    return new Blob(parts, { type: response.headers.get('Content-Type') ?? '' });
  } finally {
    clearInterval(watch);
  }
}

export class Downloads {
  /** How often a file that was needed could not be had. */
  failures = 0;
  /** Whether the last such file is no longer on the server, as those of an older build are some time after a deploy. */
  isOutdated = false;
  /**
   * The files that were fetched. Compressed, they are small enough to stay: a texture that was freed comes back
   * without the network.
   */
  private readonly files = new Map<string, Promise<Blob>>();
  /** Files of which the browser's cache may hold a damaged copy. */
  private readonly suspect = new Set<string>();
  private readonly queues: Record<Urgency, (() => Promise<unknown>)[]> = { soon: [], idle: [] };
  private needed = 0;
  private busyLanes = 0;

  constructor(private readonly assetsUrl: string) {}

  /** Fetches a file at once. One that `decode` refuses is fetched anew the next time. */
  async read<Value>(file: string, decode: (content: Blob) => Promise<Value>): Promise<Value> {
    this.needed++;
    try {
      return await decode(await this.contentOf(file));
    } catch (error) {
      this.failures++;
      this.isOutdated = error instanceof Error && MISSING.some((status) => status === error.cause);
      this.forget(file);
      throw error;
    } finally {
      this.needed--;
      this.advance();
    }
  }

  /** Fetches a file in its turn. A failure is left to whoever needs the file. */
  fetchAhead(file: string, urgency: Urgency, arrived?: () => void): void {
    this.inTurn(() => this.contentOf(file).then(arrived, () => this.forget(file)), urgency);
  }

  /** Starts a download when nothing that is needed now is on its way. `work` must not reject. */
  inTurn(work: () => Promise<unknown>, urgency: Urgency): void {
    this.queues[urgency].push(work);
    this.advance();
  }

  private advance(): void {
    // The queue moves on a little later, when the present step has asked for all that it needs now.
    setTimeout(() => {
      while (this.needed === 0 && this.busyLanes < LANES) {
        const work = this.queues.soon.shift() ?? this.queues.idle.shift();
        if (!work) return;
        this.busyLanes++;
        void work().finally(() => {
          this.busyLanes--;
          this.advance();
        });
      }
    });
  }

  private contentOf(file: string): Promise<Blob> {
    const content = this.files.get(file)
      ?? download(this.assetsUrl + file, this.suspect.has(file) ? 'reload' : undefined);
    this.files.set(file, content);
    return content;
  }

  private forget(file: string): void {
    this.files.delete(file);
    this.suspect.add(file);
  }
}
