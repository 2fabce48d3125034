/** The two players behind `vv.gameMgr`, through which features ask for all sound. */
import { assets, host, log, perRun, type Sound, timers } from '#engine';
import { SOUNDVOICENUM } from '../util/constants.ts';
import { cache } from '../util/storage.ts';

/** The player's two switches. `vv.gameMgr` shows them under the same names. */
export const switches = perRun(() => ({ musicValue: true, soundValue: true }));

const LOAD_DELAY = 0.5;

const clipName = (path: string) => path.slice(path.lastIndexOf('/') + 1);

const findClip = (name: string) => assets.get('sound', 'sound', name);

/** The music: one track at a time, looping. The old one plays until the new one can be heard. */
export const AudioMgr = {
  play(clip: string | Sound, volume = 1): void {
    if (!assets.hasBundle('sound')) return;
    const sound = typeof clip === 'string' ? findClip(clip) : clip;
    if (sound) return host.audio.playMusic(sound, volume);
    log.warn('There is no music', clip);
    AudioMgr.stop();
  },

  stop(): void {
    host.audio.stopMusic();
  },
};

/** Reads a switch from the device. Anything but "0" is on; what is neither "0" nor "1" is written anew. */
function readSwitch(key: 'musicVolume' | 'soundVolume'): boolean {
  if (cache(key) === '0') return false;
  cache(key, 1);
  return true;
}

class EffectsPlayer {
  /** Loaded clips by their path, such as "sound/click". */
  private readonly g_clips = new Map<string, Sound>();

  /** Reads the switches from the device. */
  init(): void {
    switches.musicValue = readSwitch('musicVolume');
    switches.soundValue = readSwitch('soundVolume');
  }

  playBGMusic(path: string, _loop?: boolean, volume?: number): void {
    AudioMgr.play(clipName(path), volume);
  }

  /** Returns what stops the effect, also while its clip still loads. */
  playEffect(path: string, volume = 1, loop = false): () => void {
    let stopped = false;
    let stop: (() => void) | undefined;
    const play = (clip: Sound) => {
      if (!stopped) stop = host.audio.playEffect(clip, SOUNDVOICENUM * (volume || 1), loop);
    };
    const clip = this.g_clips.get(path);
    if (clip) play(clip);
    else this.loadAudios(path, play);
    return () => {
      stopped = true;
      stop?.();
    };
  }

  /**
   * Makes a clip ready to play, and calls back. Nothing happens before the bundle "sound" is loaded, or for a clip that
   * it lacks.
   */
  loadAudios(path: string, loaded?: (clip: Sound) => void): void {
    const clip = findClip(clipName(path));
    if (!clip) return;
    host.audio.prepare(clip);
    timers.scheduleOnce(this, () => {
      this.g_clips.set(path, clip);
      loaded?.(clip);
    }, LOAD_DELAY);
  }
}

export const audioMgr = perRun(() => new EffectsPlayer());
