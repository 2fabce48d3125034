/** The browser's sound: silent and without a single download until the first touch, as browsers demand. */
import type { Sound } from '../assets/format.ts';
import type { AudioOut } from '../host.ts';
import { Mixer } from './Mixer.ts';
import { type InTurn, Samples } from './Samples.ts';

/** Browsers differ in which of these allows sound. */
const GESTURES = ['pointerdown', 'pointerup', 'touchend', 'keydown'];

/** An effect whose samples arrive later than this, in milliseconds, would sound like the next event's. */
const LATEST = 400;

interface Output {
  context: AudioContext;
  mixer: Mixer;
  samples: Samples;
}

interface Music {
  sound: Sound;
  volume: number;
}

class BrowserAudio implements AudioOut {
  private output: Output | undefined;
  /** The sounds that were announced before the first touch. */
  private readonly announced = new Set<Sound>();
  /** The music that is wanted. Until it can be heard, the piece before it plays on. */
  private music: Music | undefined;
  private silenceMusic: (() => void) | undefined;

  constructor(private readonly assetsUrl: string, private readonly inTurn: InTurn) {
    for (const gesture of GESTURES) document.addEventListener(gesture, () => this.wake(), true);
    document.addEventListener('visibilitychange', () => this.followPage());
  }

  prepare(sound: Sound): void {
    const { output } = this;
    if (!output) this.announced.add(sound);
    else if (sound.loopStart === undefined) output.samples.prepare(sound.takes);
    else output.samples.prepareMusic(sound.takes[0]);
  }

  playEffect(sound: Sound, volume: number, loop: boolean): () => void {
    if (!this.output || (document.hidden && !loop)) return () => {};
    const { mixer, samples } = this.output;
    const take = sound.takes[Math.floor(Math.random() * sound.takes.length)];
    const askedAt = performance.now();
    let wanted = true;
    let stop: (() => void) | undefined;
    samples.use(take, (buffer) => {
      const inTime = loop || performance.now() - askedAt < LATEST;
      if (wanted && inTime) stop = mixer.playEffect(sound, buffer, volume, loop);
    });
    return () => {
      wanted = false;
      stop?.();
    };
  }

  playMusic(sound: Sound, volume: number): void {
    this.music = { sound, volume };
    this.startMusic();
  }

  stopMusic(): void {
    this.silenceMusic?.();
    this.silenceMusic = this.music = undefined;
  }

  private startMusic(): void {
    const { music, output } = this;
    if (!music || !output) return;
    output.samples.useMusic(music.sound.takes[0], () => this.music === music, (buffer) => {
      this.silenceMusic?.();
      this.silenceMusic = output.mixer.playMusic(music.sound, buffer, music.volume);
    });
  }

  /** Wakes the sound, at every touch and not only the first: a phone call, too, puts the context to sleep. */
  private wake(): void {
    if (!this.output) {
      const context = new AudioContext();
      this.output = {
        context,
        mixer: new Mixer(context),
        samples: new Samples(context, this.assetsUrl, this.inTurn),
      };
      this.startMusic();
      for (const sound of this.announced) this.prepare(sound);
      this.announced.clear();
    }
    this.followPage();
  }

  private followPage(): void {
    const context = this.output?.context;
    // A browser that refuses is asked again at the next touch.
    (document.hidden ? context?.suspend() : context?.resume())?.catch(() => {});
  }
}

export const createAudio = (assetsUrl: string, inTurn: InTurn): AudioOut =>
  new BrowserAudio(assetsUrl, inTurn);
