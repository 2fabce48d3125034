/** All that the engine needs of the world outside. `browser/` fills it for players, `testing/` for tests. */
import type { DrawingNeeds, Font, FontName, Sound } from './assets/format.ts';
import type { Rect } from './geometry.ts';

export type LogLevel = 'info' | 'warn' | 'error';

/** How soon a file that is fetched ahead will be needed: it is about to be shown, or only might be. */
export type Urgency = 'soon' | 'idle';

export interface KeyValueStorage {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
}

export interface SocketListener {
  onOpen(): void;
  onMessage(bytes: Uint8Array): void;
  /** Called once, however the connection ended or failed to begin. */
  onClose(): void;
}

export interface Socket {
  send(bytes: Uint8Array): void;
  close(): void;
}

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  body?: string;
  headers?: Record<string, string>;
  timeoutSeconds?: number;
}

export interface HttpResponse {
  /** 0 when no answer came. */
  status: number;
  body: string;
}

export interface AudioOut {
  /** A hint that the sound will be wanted soon. */
  prepare(sound: Sound): void;
  /** Plays an effect, and returns the function that stops it. */
  playEffect(sound: Sound, volume: number, loop: boolean): () => void;
  /** Plays a piece in a loop, in place of the music before it, which goes on until the new piece can be heard. */
  playMusic(sound: Sound, volume: number): void;
  stopMusic(): void;
}

export interface TextEditing {
  value: string;
  maxLength: number;
  kind: 'line' | 'lines' | 'number';
  /** Where the text stands in the view. */
  box: Rect;
  size: number;
  colour: string;
  align: 'left' | 'center' | 'right';
  onChange(value: string): void;
  onEnd(): void;
}

export interface Host {
  /** The build's settings, such as the addresses of services. */
  settings: Readonly<Record<string, string | undefined>>;
  storage: KeyValueStorage;
  audio: AudioOut;
  /** The device's clock in milliseconds. */
  now(): number;
  log(level: LogLevel, ...values: unknown[]): void;
  /** Reads a JSON file of the assets folder. `done` gets `undefined` when it can't be had, and never runs at once. */
  readJson(file: string, done: (value: unknown) => void): void;
  /** Gets the pixels of these picture files ready to be drawn. Only a picture from an address can fail. */
  preparePages(pages: readonly string[], done: (loaded?: boolean) => void): void;
  /** Fetches files when nothing else is on its way. Pictures that are wanted "soon" are also made ready. */
  fetchAhead(files: readonly string[], urgency: Urgency): void;
  /**
   * How many of these pictures, characters and puppets can't be drawn yet; asking fetches and keeps them. A host that
   * draws nothing needn't say.
   */
  countMissing?(needs: DrawingNeeds): number;
  loadFonts(fonts: Record<FontName, Font>, done: (ok: boolean) => void): void;
  socket(url: string, listener: SocketListener): Socket;
  http(request: HttpRequest, done: (response: HttpResponse) => void): void;
  /** Lets the player type. Returns the function that ends the typing. */
  editText(editing: TextEditing): () => void;
  /** Opens the page anew if that alone can bring the file that failed last, and tells whether it does. */
  reloadIfOutdated?(): boolean;
  /** Ends the game. */
  exit(): void;
}

export let host: Host;

export function setHost(next: Host): void {
  host = next;
}

/** An `error` is a fault of ours: tests, the gallery and the robot fail on it. A bad connection is only a `warn`. */
export const log = {
  info: (...values: unknown[]) => host.log('info', ...values),
  warn: (...values: unknown[]) => host.log('warn', ...values),
  error: (...values: unknown[]) => host.log('error', ...values),
};

/** Does something for one component or feature, whose fault is logged and leaves the others alone. */
export function guarded(callback: () => void, owner?: object): void {
  try {
    callback.call(owner);
  } catch (error) {
    log.error(error);
  }
}
