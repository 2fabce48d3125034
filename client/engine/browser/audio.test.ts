import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Sound } from '../assets/format.ts';
import type { AudioOut } from '../host.ts';
import { createAudio } from './audio.ts';

const warn = vi.hoisted(() => vi.fn());
vi.mock('../host.ts', () => ({ log: { warn } }));

/** In these tests the "samples" of a file are its name. */
class Source extends EventTarget {
  buffer = '';
  playing = false;
  connect = (next: unknown) => next;
  start = () => this.playing = true;
  stop = () => this.playing = false;
}

const param = () => ({ value: 0, setTargetAtTime() {} });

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
  decodeAudioData = async (file: string) => file;
  createGain = () => ({ gain: param(), connect() {} });
  createBufferSource = () => this.sources[this.sources.push(new Source()) - 1];
  createDynamicsCompressor = () => ({
    ...Object.fromEntries(['threshold', 'knee', 'ratio', 'attack', 'release'].map((name) => [name, param()])),
    connect() {},
  });
}

const effect = (name: string, seconds = 0.2): Sound => ({ takes: [name], seconds });
const music = (name: string): Sound => ({ takes: [name], seconds: 60, loopStart: 0.5 });
const [hit, hall, battle] = [effect('hit'), music('hall'), music('battle')];

let page: EventTarget & { hidden: boolean };
let audio: AudioOut;
let fetched: string[];
let online: boolean;

const settled = () => vi.advanceTimersByTimeAsync(1);
const heard = () => Context.current?.sources.filter(({ playing }) => playing).map(({ buffer }) => buffer);

async function touch() {
  page.dispatchEvent(new Event('pointerup'));
  await settled();
}

async function play(sound: Sound, secondsLater = 0.06) {
  if (Context.current) Context.current.currentTime += secondsLater;
  audio.playEffect(sound, 1, false);
  await settled();
}

beforeEach(() => {
  [fetched, online, Context.current] = [[], true, undefined];
  vi.useFakeTimers();
  vi.stubGlobal('document', page = Object.assign(new EventTarget(), { hidden: false }));
  vi.stubGlobal('AudioContext', Context);
  vi.stubGlobal('fetch', async (file: string) => {
    fetched.push(file);
    return { ok: online, blob: async () => ({ arrayBuffer: async () => file }) };
  });
  audio = createAudio('', (download) => void download());
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('nothing is fetched before the first touch; then the wanted music begins, and no other is fetched', async () => {
  for (const sound of [hit, hall, battle]) audio.prepare(sound);
  audio.playMusic(hall, 1);
  await play(hit);
  expect([fetched, Context.current]).toEqual([[], undefined]);
  await touch();
  expect(fetched).toEqual(['hall', 'hit']);
  expect(heard()).toEqual(['hall']);
  expect(Context.current?.sources[0]).toMatchObject({ loop: true, loopStart: 0.5, loopEnd: 60.5 });
});

test('only the newest music plays, and only it stays decoded', async () => {
  await touch();
  audio.playMusic(hall, 1);
  audio.playMusic(battle, 1);
  await settled();
  expect(heard()).toEqual(['battle']);
  for (const next of [battle, hall, battle]) {
    audio.playMusic(next, 1);
    await settled();
  }
  expect(heard()).toEqual(['battle']);
  expect(fetched).toEqual(['hall', 'battle', 'hall', 'battle']);
});

test('a hail of hits takes few voices and never cuts off a fanfare', async () => {
  await touch();
  await play(effect('fanfare', 2));
  for (let i = 0; i < 5; i++) await play(hit, 0);
  expect(heard()).toEqual(['fanfare', 'hit']);
  for (let i = 0; i < 5; i++) await play(hit);
  expect(heard()).toEqual(['fanfare', 'hit', 'hit', 'hit']);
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
  await play(hit);
  expect(heard()).toEqual(['hit']);
});
