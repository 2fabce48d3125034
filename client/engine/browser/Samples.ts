import { log } from '../host.ts';

type Use = (buffer: AudioBuffer) => void;

/** How many sounds are fetched at a time; the rest of the bandwidth is left to the pictures. */
const LANES = 2;

/** Fetches and decodes sound files. Effects are small and stay; of the music only the newest piece is kept. */
export class Samples {
  private readonly decoded = new Map<string, AudioBuffer>();
  private readonly coming = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly waiting: string[] = [];
  private lanes = 0;
  private musicFile: string | undefined;

  constructor(private readonly context: BaseAudioContext, private readonly assetsUrl: string) {}

  prepare(files: readonly string[]): void {
    this.waiting.push(...files);
    while (this.lanes < LANES && this.waiting.length > 0) void this.workOff();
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
    this.use(file, (buffer) => {
      if (this.musicFile === file) use(buffer);
      else this.decoded.delete(file);
    });
  }

  private async workOff(): Promise<void> {
    this.lanes++;
    for (let file = this.waiting.shift(); file; file = this.waiting.shift())
      if (!this.decoded.has(file)) await this.load(file);
    this.lanes--;
  }

  private load(file: string): Promise<AudioBuffer | undefined> {
    const loading = this.coming.get(file) ?? this.download(file).finally(() => this.coming.delete(file));
    this.coming.set(file, loading);
    return loading;
  }

  /** A failure is not remembered: the next play tries again. */
  private async download(file: string): Promise<AudioBuffer | undefined> {
    try {
      const response = await fetch(this.assetsUrl + file);
      if (!response.ok) throw new Error(`status ${response.status}`);
      const buffer = await this.context.decodeAudioData(await response.arrayBuffer());
      this.decoded.set(file, buffer);
      return buffer;
    } catch (error) {
      log.warn(`The sound ${file} can't be had:`, error);
      return undefined;
    }
  }
}
