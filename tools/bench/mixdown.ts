/** A page that plays what a headless game has heard through the game's own mixer, faster than anyone could listen. */
import { secondsToPeak } from '#content/sound/mastering';
import type { Sound } from '#engine';
import { Mixer } from '#engine/browser/Mixer';
import { Samples } from '#engine/browser/Samples';
import { integratedLoudness } from './lufs.ts';

export interface Play {
  /** Seconds from the beginning. */
  at: number;
  sound: Sound;
  /** The file of one of the sound's takes. */
  take: string;
}

declare global {
  /** Plays sounds as the game does, and gives their loudness in LUFS. */
  var loudnessOf: (plays: Play[], seconds: number) => Promise<number>;
  /** Seconds from the beginning of a take, as it is played, to its loudest moment. */
  var secondsToPeakOf: (take: string) => Promise<number>;
}

const RATE = 44_100;
/** The seconds of a block: an offline context can be halted only between its blocks. */
const BLOCK = 128 / RATE;

const samplesFor = (context: BaseAudioContext) =>
  new Samples(context, '/assets/', (download) => void download());
const decoded = (samples: Samples, take: string) =>
  new Promise<AudioBuffer>((loaded) => samples.use(take, loaded));

globalThis.loudnessOf = async (plays, seconds) => {
  const context = new OfflineAudioContext(2, seconds * RATE, RATE);
  const mixer = new Mixer(context);
  const samples = samplesFor(context);
  const blocks = new Map<number, Play[]>();
  for (const play of plays) {
    await decoded(samples, play.take);
    const block = 1 + Math.floor(play.at / BLOCK);
    const together = blocks.get(block) ?? [];
    blocks.set(block, together);
    together.push(play);
  }
  const start = ({ sound, take }: Play) =>
    samples.use(take, (buffer) => {
      if (sound.loopStart === undefined) mixer.playEffect(sound, buffer, 1, false);
      else mixer.playMusic(sound, buffer, 1);
    });
  for (const [block, together] of blocks) {
    void context.suspend(block * BLOCK).then(() => {
      together.forEach(start);
      return context.resume();
    });
  }
  const mix = await context.startRendering();
  return integratedLoudness([mix.getChannelData(0), mix.getChannelData(1)], RATE);
};

const samples = samplesFor(new OfflineAudioContext(1, 1, RATE));

globalThis.secondsToPeakOf = async (take) => {
  const buffer = await decoded(samples, take);
  return secondsToPeak(buffer.getChannelData(0), buffer.sampleRate);
};
