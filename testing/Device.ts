/** A device without a screen. All that would come later comes before a later step, so a game is synchronous. */
import type { Clock } from './Clock.ts';
import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { format } from 'node:util';
import {
  type Host,
  type HttpRequest,
  type HttpResponse,
  type LogLevel,
  type Socket,
  type SocketListener,
  type Sound,
  type TextEditing,
} from '#engine';
import type { Network } from './Network.ts';

export const assetsFolder = resolve('build/assets');

/** Manifests and puppets are never changed by the client, so all games of a process share them. */
const sharedFiles = new Map<string, unknown>();
/** Tables are changed, so each page parses its own. */
const tableTexts = new Map<string, string>();
const isTable = (file: string) => /samejson|gjson/.test(file);

function readAsset(file: string): unknown {
  if (sharedFiles.has(file)) return sharedFiles.get(file);
  const text = tableTexts.get(file) ?? readFileSync(join(assetsFolder, file), 'utf8');
  const value: unknown = JSON.parse(text);
  if (isTable(file)) tableTexts.set(file, text);
  else sharedFiles.set(file, value);
  return value;
}

/** Errors that were logged and that nobody has taken yet. A test that leaves one fails. */
const errors: string[] = [];
export const takeErrors = () => errors.splice(0);
export const noteError = (text: string) => errors.push(text);

/** Keeps the newest entries, so that a long game doesn't grow. */
function keep<T>(list: T[], entry: T): void {
  if (list.push(entry) > 400) list.splice(0, 200);
}

export class Device implements Host {
  readonly stored = new Map<string, string>();
  /** The infos and warnings that were logged. */
  readonly logged: string[] = [];
  readonly heard: Sound[] = [];
  music: Sound | undefined;
  editing: TextEditing | undefined;
  runtime: Host['runtime'];
  /** No picture, character or puppet is ever missing, unless a test says otherwise. */
  countMissing: Host['countMissing'];
  exited = false;
  /** Milliseconds by which the device's clock is ahead. */
  clockError = 0;
  /** Files for which this holds can't be loaded. */
  isUnreachable = (_file: string) => false;
  /** Counts the page loads: an answer that was meant for an earlier one is dropped. */
  private page = 0;

  readonly storage = {
    get: (key: string) => this.stored.get(key),
    set: (key: string, value: string) => void this.stored.set(key, value),
    remove: (key: string) => void this.stored.delete(key),
  };

  readonly audio = {
    prepare(_sound: Sound) {},
    playEffect: (sound: Sound) => {
      keep(this.heard, sound);
      return () => {};
    },
    playMusic: (sound: Sound) => void (this.music = sound),
    stopMusic: () => void (this.music = undefined),
  };

  constructor(
    readonly clock: Clock,
    private readonly network: Network,
    readonly settings: Host['settings'] = {},
  ) {}

  closePage(): void {
    this.page++;
    this.exited = false;
    this.editing = this.music = undefined;
    this.network.cut();
  }

  now(): number {
    return Math.round(this.clock.now + this.clockError);
  }

  log(level: LogLevel, ...values: unknown[]): void {
    keep(level === 'error' ? errors : this.logged, format(...values));
  }

  readJson(file: string, done: (value: unknown) => void): void {
    this.clock.after(0, this.onThisPage(() => done(this.isUnreachable(file) ? undefined : readAsset(file))));
  }

  preparePages(_pages: readonly string[], done: () => void): void {
    this.clock.after(0, this.onThisPage(done));
  }

  fetchAhead(_files: readonly string[]): void {}

  loadFonts(_fonts: unknown, done: (ok: boolean) => void): void {
    this.clock.after(0, this.onThisPage(() => done(true)));
  }

  socket(_url: string, listener: SocketListener): Socket {
    return this.network.socket({
      onOpen: this.onThisPage(() => listener.onOpen()),
      onMessage: this.onThisPage((bytes: Uint8Array) => listener.onMessage(bytes)),
      onClose: this.onThisPage(() => listener.onClose()),
    });
  }

  http(request: HttpRequest, done: (response: HttpResponse) => void): void {
    this.network.http(request, this.onThisPage(done));
  }

  editText(editing: TextEditing): () => void {
    this.editing = editing;
    return () => {
      if (this.editing !== editing) return;
      this.editing = undefined;
      editing.onEnd();
    };
  }

  exit(): void {
    this.exited = true;
  }

  /** Makes a callback that is dropped if the page has been closed meanwhile. */
  onThisPage<Values extends unknown[]>(callback: (...values: Values) => void) {
    const { page } = this;
    return (...values: Values) => {
      if (page === this.page) callback(...values);
    };
  }
}
