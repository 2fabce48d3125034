import { log, type Urgency } from '../host.ts';
import { download } from './Downloads.ts';

type Use = (buffer: AudioBuffer) => void;

/** Starts a download when the pictures have left room for it. */
export type InTurn = (download: () => Promise<unknown>, urgency: Urgency) => void;

/** Fetches and decodes sound files. Effects are small and stay; of the music only the newest piece is kept. */
export class Samples {
  private readonly decoded = new Map<string, AudioBuffer>();
  private readonly coming = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly packs = new Map<string, Promise<ArrayBuffer>>();
  private musicFile: string | undefined;

  constructor(
    private readonly context: BaseAudioContext,
    private readonly assetsUrl: string,
    private readonly inTurn: InTurn,
  ) {}

  prepare(files: readonly string[]): void {
    for (const file of files) this.inTurn(() => this.load(file), 'idle');
  }

  /** At once if the file is decoded, never if it can't be had. */
  use(file: string, use: Use): void {
    const buffer = this.decoded.get(file);
    if (buffer) use(buffer);
    else void this.load(file).then((loaded) => loaded && use(loaded));
  }

  useMusic(file: string, use: Use): void {
    if (this.musicFile && this.musicFile !== file) this.decoded.delete(this.musicFile);
    this.musicFile = file;
    const known = this.decoded.get(file);
    if (known) return use(known);
    this.inTurn(async () => {
      const buffer = this.musicFile === file && await this.load(file);
      if (buffer && this.musicFile === file) use(buffer);
      else if (this.musicFile !== file) this.decoded.delete(file);
    }, 'soon');
  }

  private async load(file: string): Promise<AudioBuffer | undefined> {
    const known = this.decoded.get(file);
    if (known) return known;
    const loading = this.coming.get(file) ?? this.fetch(file).finally(() => this.coming.delete(file));
    this.coming.set(file, loading);
    return loading;
  }

  /** A failure is not remembered: the next play tries again. */
  private async fetch(file: string): Promise<AudioBuffer | undefined> {
    try {
      const buffer = await this.context.decodeAudioData(await this.bytesOf(file));
      this.decoded.set(file, buffer);
      return buffer;
    } catch (error) {
      log.warn(`The sound ${file} can't be had:`, error);
      return undefined;
    }
  }

  private async bytesOf(take: string): Promise<ArrayBuffer> {
    const [file, range] = take.split('#');
    if (!range) return this.read(file);
    const pack = this.packs.get(file) ?? this.read(file);
    this.packs.set(file, pack);
    pack.catch(() => this.packs.delete(file));
    return (await pack).slice(...range.split('-').map(Number));
  }

  private async read(file: string): Promise<ArrayBuffer> {
    return (await download(this.assetsUrl + file)).arrayBuffer();
  }
}
