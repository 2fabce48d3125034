import { log, type Urgency } from '../host.ts';
import { download } from './Downloads.ts';

type Use = (buffer: AudioBuffer) => void;

/** Starts a download when the pictures have left room for it. */
export type InTurn = (download: () => Promise<unknown>, urgency: Urgency) => void;

/** The rate of the sound files. Decoded at the device's own, music would take half as much memory again. */
const FILE_RATE = 32_000;

/** What is softer than this before a sound begins is the silence that MP3 puts there. */
const SILENCE = 0.001;

/** Seconds until music that could not be had is asked for again: at first, and at most. */
const RETRY_SECONDS = [1, 16] as const;

function decoderFor(context: BaseAudioContext): BaseAudioContext {
  try {
    return new OfflineAudioContext(1, 1, FILE_RATE);
  } catch {
    // Older browsers refuse so low a rate.
    return context;
  }
}

/** Fetches and decodes sound files. Effects are small and stay; of the music only the newest piece is kept. */
export class Samples {
  private readonly decoder: BaseAudioContext;
  private readonly effects = new Map<string, AudioBuffer>();
  private readonly coming = new Map<string, Promise<AudioBuffer | undefined>>();
  /** Packs of effects, and pieces of music: compressed, they are small enough to stay. */
  private readonly files = new Map<string, Promise<Blob>>();
  private music: { file: string; buffer: AudioBuffer } | undefined;

  constructor(
    context: BaseAudioContext,
    private readonly assetsUrl: string,
    private readonly inTurn: InTurn,
  ) {
    this.decoder = decoderFor(context);
  }

  prepare(takes: readonly string[]): void {
    for (const take of takes) this.inTurn(() => this.load(take), 'idle');
  }

  /** Fetches a piece of music, but doesn't decode it yet. */
  prepareMusic(file: string): void {
    this.inTurn(() => this.contentOf(file).catch(() => this.forget(file)), 'idle');
  }

  /** Calls `use` with the samples of a take: at once if they are decoded, never if they can't be had. */
  use(take: string, use: Use): void {
    const buffer = this.effects.get(take);
    if (buffer) use(buffer);
    else void this.load(take).then((loaded) => loaded && use(loaded));
  }

  /** Calls `use` with the samples of a piece of music. Tries until it has them or nobody wants them any more. */
  useMusic(file: string, isWanted: () => boolean, use: Use, pause: number = RETRY_SECONDS[0]): void {
    if (this.music?.file === file) return use(this.music.buffer);
    this.inTurn(async () => {
      const buffer = isWanted() && await this.decode(file);
      if (!isWanted()) return;
      if (buffer) {
        this.music = { file, buffer };
        use(buffer);
      } else {
        const longer = Math.min(2 * pause, RETRY_SECONDS[1]);
        setTimeout(() => isWanted() && this.useMusic(file, isWanted, use, longer), pause * 1000);
      }
    }, 'soon');
  }

  private async load(take: string): Promise<AudioBuffer | undefined> {
    const buffer = !this.effects.has(take) && await this.decode(take);
    if (buffer && !this.effects.has(take)) this.effects.set(take, this.withoutSilence(buffer));
    return this.effects.get(take);
  }

  /** Decodes a take, once for all who ask meanwhile. A failure is not remembered: the next play tries again. */
  private decode(take: string): Promise<AudioBuffer | undefined> {
    const decoding = this.coming.get(take) ?? this.decodeAnew(take).finally(() => this.coming.delete(take));
    this.coming.set(take, decoding);
    return decoding;
  }

  private async decodeAnew(take: string): Promise<AudioBuffer | undefined> {
    try {
      const content = await this.contentOf(take);
      return await this.decoder.decodeAudioData(await content.arrayBuffer());
    } catch (error) {
      this.forget(take);
      log.warn(`The sound ${take} can't be had:`, error);
      return undefined;
    }
  }

  /** Cuts off the silence before a sound, unless the decoder has left it out by itself. */
  private withoutSilence(buffer: AudioBuffer): AudioBuffer {
    const samples = buffer.getChannelData(0);
    const start = samples.findIndex((sample) => Math.abs(sample) > SILENCE);
    if (start <= 0) return buffer;
    const sound = this.decoder.createBuffer(1, samples.length - start, buffer.sampleRate);
    sound.copyToChannel(samples.subarray(start), 0);
    return sound;
  }

  private async contentOf(take: string): Promise<Blob> {
    const [file, range] = take.split('#');
    const whole = this.files.get(file) ?? download(this.assetsUrl + file);
    this.files.set(file, whole);
    return range ? (await whole).slice(...range.split('-').map(Number)) : whole;
  }

  private forget(take: string): void {
    this.files.delete(take.split('#')[0]);
  }
}
