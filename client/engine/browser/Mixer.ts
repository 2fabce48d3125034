import type { Sound } from '../assets/format.ts';

const MOST_VOICES = 12;
const MOST_OF_A_KIND = 3;

/** The same sound twice within these seconds is heard as one, only louder and harsher. */
const SHORTEST_GAP = 0.08;

/** Seconds in which what is stopped dies away, so that it does not click. */
const EFFECT_FADE = 0.03;
const MUSIC_FADE = 0.4;

/** Beneath a fanfare the music plays at this volume, and takes so many seconds to return. */
const MUSIC_BENEATH = 0.35;
const MUSIC_RETURN = 1.5;

interface Voice {
  sound: Sound;
  startedAt: number;
  loop: boolean;
  stop(): void;
}

/** What each of so many effects keeps of its volume, so that a crowd is no louder than a few. */
const shareAmong = (voices: number) => voices < 3 ? 1 : 1 / Math.sqrt(voices - 1);

/** Keeps a hundred hits a second pleasant: few voices, and all of them through one limiter. */
export class Mixer {
  private readonly limiter: DynamicsCompressorNode;
  private readonly musicLevel: GainNode;
  /** The effects that sound now, the oldest first. */
  private readonly voices = new Set<Voice>();

  constructor(private readonly context: BaseAudioContext) {
    const limiter = this.limiter = context.createDynamicsCompressor();
    limiter.threshold.value = -9;
    limiter.knee.value = 4;
    limiter.ratio.value = 20;
    limiter.attack.value = 0.002;
    limiter.release.value = 0.15;
    limiter.connect(context.destination);
    this.musicLevel = context.createGain();
    this.musicLevel.connect(limiter);
  }

  /** Plays an effect, and returns the function that stops it; `undefined` if the effect was left out. */
  playEffect(sound: Sound, buffer: AudioBuffer, volume: number, loop: boolean): (() => void) | undefined {
    if (!loop && !this.makeRoomFor(sound)) return undefined;
    const level = sound.fanfare ? volume : volume * shareAmong(this.voices.size + 1);
    const { source, fadeOut } = this.connect(this.limiter, buffer, level, EFFECT_FADE);
    const stop = () => {
      if (this.voices.delete(voice)) fadeOut();
    };
    const voice: Voice = { sound, startedAt: this.context.currentTime, loop, stop };
    this.voices.add(voice);
    source.loop = loop;
    source.addEventListener('ended', () => this.voices.delete(voice));
    source.start();
    if (sound.fanfare) this.softenMusic(sound.seconds);
    return stop;
  }

  playMusic({ loopStart = 0, seconds }: Sound, buffer: AudioBuffer, volume: number): () => void {
    const { source, fadeOut } = this.connect(this.musicLevel, buffer, volume, MUSIC_FADE);
    source.loop = true;
    source.loopStart = loopStart;
    source.loopEnd = loopStart + seconds;
    source.start(0, loopStart);
    return fadeOut;
  }

  /**
   * Makes room for an effect, and tells whether it may sound. When all voices are taken, the oldest effect that is no
   * longer than the new one gives way: no hit cuts off a fanfare.
   */
  private makeRoomFor(sound: Sound): boolean {
    const passing = [...this.voices].filter(({ loop }) => !loop);
    const alike = passing.filter((voice) => voice.sound === sound);
    if (alike.some(({ startedAt }) => this.context.currentTime - startedAt < SHORTEST_GAP)) return false;
    if (alike.length >= MOST_OF_A_KIND) alike[0].stop();
    if (this.voices.size >= MOST_VOICES)
      passing.find((voice) => voice.sound.seconds <= sound.seconds)?.stop();
    return this.voices.size < MOST_VOICES;
  }

  private softenMusic(seconds: number): void {
    const { context: { currentTime }, musicLevel: { gain } } = this;
    gain.cancelScheduledValues(currentTime);
    gain.setTargetAtTime(MUSIC_BENEATH, currentTime, 0.05);
    gain.setTargetAtTime(1, currentTime + seconds, MUSIC_RETURN / 3);
  }

  private connect(bus: AudioNode, buffer: AudioBuffer, volume: number, fade: number) {
    const { context } = this;
    const source = context.createBufferSource();
    const level = context.createGain();
    source.buffer = buffer;
    level.gain.value = volume;
    source.connect(level).connect(bus);
    source.addEventListener('ended', () => level.disconnect());
    const fadeOut = () => {
      level.gain.setTargetAtTime(0, context.currentTime, fade / 5);
      source.stop(context.currentTime + fade);
    };
    return { source, fadeOut };
  }
}
