/*
 * Tests what `createAudio` returns, from the announcement of a sound to the source that plays it,
 * without a browser. Names stand in for data: the stubbed `fetch` delivers a file's name as its
 * content, `Content` carries it to `decodeAudioData`, and the buffer made there ends up in a
 * `Source`. So `fetched`, `decoded` and `heard()` tell by name how far a sound has come. A test
 * has to call `touch()` before anything can sound, since there is no audio context until then.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Sound } from '../assets/format.ts';
import type { AudioOut } from '../host.ts';
import { createAudio } from './audio.ts';

/**
 * `vi.mock` is moved above the imports, so the mock function that its factory uses has to be
 * created just as early.
 */
const warn = vi.hoisted(() => vi.fn());
vi.mock('../host.ts', () => ({ log: { warn } }));

/** What a file holds once it is decoded. Only "late" begins with silence. */
class Decoded {
  samples: readonly number[];
  constructor(readonly file: string) {
    // 0.0005 lies below the threshold of 0.001, so "late" is cut at index 2. The others are loud
    // from index 0 and stay the same object, which keeps their name for `heard()`.
    this.samples = file === 'late' ? [0, 0.0005, 0.5, 0] : [0.5, 0];
  }
  getChannelData = () => Float32Array.from(this.samples);
  copyToChannel = (samples: Float32Array) => this.samples = [...samples];
}

/** Stands for a `Blob`: in these tests a file holds its own name. */
class Content {
  constructor(private readonly parts: [name: string]) {}
  arrayBuffer = async () => this.parts[0];
  /**
   * The name of a slice is spelled like the take it was cut for: bytes 2 to 9 of "hits" give
   * "hits#2-9".
   */
  slice = (from: number, to: number) => new Content([`${this.parts[0]}#${from}-${to}`]);
}

class Source extends EventTarget {
  buffer = new Decoded('');
  playing = false;
  volume: { value: number } | undefined;
  connect = (next: { gain: { value: number } }) => {
    // Keeps the gain object itself, so a test reads the volume that the mixer has set on it.
    this.volume = next.gain;
    return next;
  };
  start = () => this.playing = true;
  /**
   * Stops at once, whatever time is passed for the fade. No 'ended' event is ever sent, so an
   * effect holds its voice until the mixer stops it.
   */
  stop = () => this.playing = false;
}

/**
 * A scheduled change is only recorded and leaves `value` as it was.
 */
const param = () => ({ value: 0, setTargetAtTime: vi.fn(), cancelScheduledValues() {} });

class Context {
  static current: Context | undefined;
  currentTime = 0;
  state = 'suspended';
  sources: Source[] = [];
  constructor() {
    Context.current = this;
  }
  resume = async () => this.state = 'running';
  suspend = async () => this.state = 'suspended';
  decodeAudioData = async (file: string) => {
    decoded.push(file);
    return new Decoded(file);
  };
  createBuffer = () => new Decoded('trimmed');
  /** The volume controls that were made. The first is the music's. */
  gains: { gain: ReturnType<typeof param>; connect(): void }[] = [];
  /**
   * `push` returns the new length, so the index less one is the object just added.
   */
  createGain = () => this.gains[this.gains.push({ gain: param(), connect() {} }) - 1];
  createBufferSource = () => this.sources[this.sources.push(new Source()) - 1];
  createDynamicsCompressor = () => ({
    ...Object.fromEntries(['threshold', 'knee', 'ratio', 'attack', 'release'].map((name) => [name, param()])),
    connect() {},
  });
}

const effect = (name: string, seconds = 0.2): Sound => ({ takes: [name], seconds });
const music = (name: string): Sound => ({ takes: [name], seconds: 60, loopStart: 0.5 });
/** The hit is a part of a pack of effects. */
const [hit, hall, battle] = [effect('hits#2-9'), music('hall'), music('battle')];

let page: EventTarget & { hidden: boolean };
let audio: AudioOut;
let fetched: string[];
let decoded: string[];
let online: boolean;

/**
 * One millisecond lets the promises settle, yet stays far short of the first retry of music after
 * a second.
 */
const settled = () => vi.advanceTimersByTimeAsync(1);
const playing = () => Context.current?.sources.filter((source) => source.playing) ?? [];
const heard = () => playing().map(({ buffer }) => buffer.file);

async function touch() {
  page.dispatchEvent(new Event('pointerup'));
  await settled();
}

async function play(sound: Sound, secondsLater = 0.06) {
  // The default of 0.06 seconds is less than the mixer's shortest gap of 0.08, so of equal effects
  // in a row every other one is dropped.
  if (Context.current) Context.current.currentTime += secondsLater;
  audio.playEffect(sound, 1, false);
  await settled();
}

beforeEach(() => {
  [fetched, decoded, online, Context.current] = [[], [], true, undefined];
  warn.mockClear();
  vi.useFakeTimers();
  vi.stubGlobal('document', page = Object.assign(new EventTarget(), { hidden: false }));
  vi.stubGlobal('AudioContext', Context);
  vi.stubGlobal('Blob', Content);
  vi.stubGlobal('fetch', async (file: string) => {
    fetched.push(file);
    const body = new ReadableStream({
      start(controller) {
        controller.enqueue(file);
        controller.close();
      },
    });
    return { ok: online, headers: new Headers(), body };
  });
  // Work that should wait its turn starts at once here, so `fetched` shows the order in which the
  // audio code itself asks.
  audio = createAudio('', (download) => void download());
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('nothing is fetched before the first touch; then the wanted music comes before all that was announced', async () => {
  for (const sound of [hit, battle]) audio.prepare(sound);
  audio.playMusic(hall, 1);
  await play(hit);
  expect([fetched, Context.current]).toEqual([[], undefined]);
  await touch();
  // The pack is fetched whole, hence "hits" without its range. The hit asked for before the touch
  // is not made up afterwards.
  expect(fetched).toEqual(['hall', 'hits', 'battle']);
  expect(heard()).toEqual(['hall']);
  expect(Context.current?.sources[0]).toMatchObject({ loop: true, loopStart: 0.5, loopEnd: 60.5 });
});

test('music plays on until the next piece has come, and what was once fetched is not fetched again', async () => {
  await touch();
  audio.playMusic(hall, 1);
  await settled();
  audio.prepare(battle);
  await settled();
  expect([fetched, heard()]).toEqual([['hall', 'battle'], ['hall']]);
  // Only the newest piece stays decoded, so each change has to decode again, and the old piece
  // sounds until that is done.
  for (const next of [battle, hall, battle]) {
    audio.playMusic(next, 1);
    expect(heard()).toHaveLength(1);
    await settled();
    expect(heard()).toEqual(next.takes);
  }
  expect(fetched).toEqual(['hall', 'battle']);
});

test('of two pieces asked for at once only the newer is heard, and one asked for twice is decoded once', async () => {
  await touch();
  for (const piece of [hall, battle, battle]) audio.playMusic(piece, 1);
  await settled();
  expect(heard()).toEqual(battle.takes);
  // "hall" was already being decoded when "battle" replaced it, so it is finished but not played;
  // the second request for "battle" joins the decoding under way.
  expect(decoded).toEqual([...hall.takes, ...battle.takes]);
});

test('music that cannot be had is tried again until it comes, unless it has been stopped', async () => {
  await touch();
  audio.playMusic(hall, 1);
  await settled();
  online = false;
  audio.playMusic(battle, 1);
  await vi.advanceTimersByTimeAsync(5000);
  // One request for "hall" and three for "battle", at 0, 1 and 3 seconds. The pause doubles each
  // time, so the next try comes at 7 seconds, within the following wait.
  expect([fetched.length, heard()]).toEqual([4, ['hall']]);
  online = true;
  await vi.advanceTimersByTimeAsync(5000);
  expect(heard()).toEqual(battle.takes);
  online = false;
  audio.playMusic(music('arena'), 1);
  await settled();
  audio.stopMusic();
  online = true;
  await vi.advanceTimersByTimeAsync(60_000);
  expect(heard()).toEqual([]);
});

test('an effect begins with its sound, not with the silence of its file', async () => {
  await touch();
  await play(effect('late'));
  expect(playing()[0].buffer.samples).toEqual([0.5, 0]);
});

test('the more effects sound, the softer each begins; a fanfare keeps its volume, and the music gives way', async () => {
  await touch();
  for (let i = 0; i < 5; i++) await play(effect(`blow${i}`));
  const music = Context.current!.gains[0].gain;
  expect(music.setTargetAtTime).not.toHaveBeenCalled();
  await play({ ...effect('fanfare', 2), fanfare: true });
  // Up to two voices keep their full volume; from the third on it is 1/√(n − 1): 0.71, 0.58 and
  // 0.50 for three, four and five.
  expect(playing().map(({ volume }) => volume?.value.toFixed(2)))
    .toEqual(['1.00', '1.00', '0.71', '0.58', '0.50', '1.00']);
  expect(music.setTargetAtTime.mock.calls.map(([volume]) => volume)).toEqual([expect.closeTo(0.35), 1]);
});

test('a hail of hits takes few voices and never cuts off a fanfare', async () => {
  await touch();
  // This one lacks the `fanfare` mark: its 2 seconds alone protect it, since only an effect no
  // longer than the new one gives way.
  await play(effect('fanfare', 2));
  for (let i = 0; i < 5; i++) await play(hit, 0);
  expect(heard()).toEqual(['fanfare', 'hits#2-9']);
  // Hits at 0.12 and 0.24 seconds get through and make three; those at 0.06, 0.18 and 0.30 follow
  // the last one too closely.
  for (let i = 0; i < 5; i++) await play(hit);
  expect(heard()).toEqual(['fanfare', 'hits#2-9', 'hits#2-9', 'hits#2-9']);
  for (let i = 0; i < 30; i++) await play(effect(`blow${i}`));
  expect(heard()).toHaveLength(12);
  expect(heard()).toEqual(expect.arrayContaining(['fanfare', 'blow29']));
});

test('a hidden page rests, and does not catch up on what it missed', async () => {
  await touch();
  for (const hidden of [true, false]) {
    page.hidden = hidden;
    page.dispatchEvent(new Event('visibilitychange'));
    await play(effect(`hidden ${hidden}`));
    expect(Context.current?.state).toBe(hidden ? 'suspended' : 'running');
  }
  expect(heard()).toEqual(['hidden false']);
});

test('a loop that is stopped before its samples arrive never starts', async () => {
  await touch();
  // The returned function is called in the same step, before the promise of the samples can
  // settle.
  audio.playEffect(hit, 1, true)();
  await settled();
  expect(heard()).toEqual([]);
});

test('a failed download is reported and tried again', async () => {
  await touch();
  online = false;
  await play(hit);
  expect(warn).toHaveBeenCalledOnce();
  online = true;
  // The failed download was forgotten, and no voice was started that could hold this hit back.
  await play(hit);
  expect(heard()).toEqual(['hits#2-9']);
});
