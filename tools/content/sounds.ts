/** Samples become MP3 files, the one compressed format that every browser and host decodes. */
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Recording, Take } from '#content/recipes';
import type { Sound } from '#engine/assets/format';
import { hashOf, keep, remembered } from './cache.ts';
import { versionOf } from './sources.ts';

const version = versionOf('sounds.ts');

/** Seconds of a loop's end that are put before it, and of its beginning behind it. */
const loopMargin = 0.5;

const channelsOf = (take: Take): Float32Array[] => take instanceof Float32Array ? [take] : take;

/**
 * MP3 fades in and out, and decoders disagree on how much silence comes first. Within a file that runs on
 * beyond both ends, any stretch of the loop's length closes without a seam.
 */
export function runningOn(loop: Float32Array, margin: number): Float32Array {
  const lead = loop.length - margin % loop.length;
  return Float32Array.from({ length: loop.length + 2 * margin }, (_, i) => loop[(i + lead) % loop.length]);
}

/** Serves all sounds of a process, since to compile it takes as long as to encode a second of sound. */
let sharedEncoder: ReturnType<typeof createMp3Encoder> | undefined;

async function encoded(channels: Float32Array[], sampleRate: number): Promise<Buffer> {
  const encoder = await (sharedEncoder ??= createMp3Encoder());
  encoder.configure({ sampleRate, channels: channels.length === 1 ? 1 : 2, vbrQuality: 6 });
  // The encoder lends its own memory, so each result is copied before the next call.
  return Buffer.concat([Buffer.from(encoder.encode(channels)), Buffer.from(encoder.finalize())]);
}

export async function bakeSound({ sampleRate, takes, fanfare, loops = false }: Recording): Promise<Sound> {
  const samples = takes.map(channelsOf);
  const sound = await remembered(
    hashOf(version, `${sampleRate} ${loops} ${takes.length}`, ...samples.flat()),
    async () => {
      const margin = Math.round(loopMargin * sampleRate);
      const files: string[] = [];
      for (const channels of samples) {
        const whole = loops ? channels.map((channel) => runningOn(channel, margin)) : channels;
        files.push(keep('sounds', 'mp3', await encoded(whole, sampleRate)));
      }
      const seconds = Math.max(...samples.map(([first]) => first.length)) / sampleRate;
      return { takes: files, seconds, loopStart: loops ? loopMargin : undefined };
    },
  );
  return { ...sound, fanfare };
}
