/*
 * Checks in which order `Downloads` asks for files, when it gives one up and what a failure leaves
 * behind. The shared stub of `fetch` notes each request in `asked` and leaves it open until the
 * test calls its `answer`; the tests on statuses and silence put in stubs of their own. Fake
 * timers drive both the zero-delay timeout that moves the queue on and the one-second ticks that
 * count silence.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Downloads } from './Downloads.ts';

let asked: { file: string; cache?: string; answer: (text: string) => void }[];

const settled = () => vi.advanceTimersByTimeAsync(5);
const files = () => asked.map(({ file }) => file);
const text = (content: Blob) => content.text();

beforeEach(() => {
  asked = [];
  vi.useFakeTimers();
  vi.stubGlobal(
    'fetch',
    (file: string, { cache }: RequestInit) =>
      new Promise((respond) => asked.push({ file, cache, answer: (body) => respond(new Response(body)) })),
  );
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('what is needed goes first, then what is wanted soon, and no file is fetched twice', async () => {
  const downloads = new Downloads('');
  downloads.fetchAhead('shop', 'idle');
  downloads.fetchAhead('enemy', 'soon');
  void downloads.read('map', text);
  await settled();
  expect(files()).toEqual(['map']);

  asked[0].answer('');
  await settled();
  const shop = downloads.read('shop', text);
  // Index 1 is "enemy" and index 2 is "shop", which was already under way: `read` joins that
  // request instead of sending a fourth.
  asked[2].answer('shelves');
  expect(await shop).toBe('shelves');
  expect(files()).toEqual(['map', 'enemy', 'shop']);
});

test("a damaged file is asked for again, past the browser's cache", async () => {
  const downloads = new Downloads('');
  const read = () => downloads.read('table', (body) => text(body).then(JSON.parse));
  const first = read();
  asked[0].answer('<html>');
  await expect(first).rejects.toThrow(SyntaxError);
  // The refused copy was dropped and its name marked as suspect, which turns the cache mode into
  // 'reload'.
  const second = read();
  asked[1].answer('7');
  expect(await second).toBe(7);
  expect(asked.map(({ cache }) => cache)).toEqual([undefined, 'reload']);
});

test.each([[403, true], [404, true], [410, true], [500, false]])(
  'a file for which the server answers %i is no longer there: %s',
  async (status, isOutdated) => {
    const downloads = new Downloads('');
    vi.stubGlobal('fetch', () => Promise.resolve(new Response('', { status })));
    await expect(downloads.read('file', text)).rejects.toThrow();
    expect(downloads.isOutdated).toBe(isOutdated);
  },
);

test('a page that has slept for an hour goes on with its downloads', async () => {
  const downloads = new Downloads('');
  let answer!: (response: Response) => void;
  vi.stubGlobal('fetch', (_: string, { signal }: RequestInit) =>
    new Promise((done, fail) => {
      answer = done;
      signal!.addEventListener('abort', () => fail(signal!.reason));
    }));
  const content = downloads.read('file', text);
  const awake = performance.now();
  vi.spyOn(performance, 'now').mockImplementation(() => awake + 3_600_000);
  // The clock has jumped by an hour, but the watch ticks just once in this second, so it counts 1
  // silent second of 60.
  await vi.advanceTimersByTimeAsync(1000);
  answer(new Response('here'));
  expect(await content).toBe('here');
});

test('a file may take its time, and wait for others; it is given up when nothing has come for a minute', async () => {
  const downloads = new Downloads('');
  let music!: ReadableStreamDefaultController;
  vi.stubGlobal('fetch', (file: string, { signal }: RequestInit) =>
    file === 'music'
      ? Promise.resolve(new Response(new ReadableStream({ start: (controller) => music = controller })))
      : new Promise((_, fail) => signal!.addEventListener('abort', () => fail(signal!.reason))));
  const heard = downloads.read('music', text);
  const stuck = vi.fn();
  downloads.read('stuck', text).catch(stuck);
  // Eleven characters, 50 seconds apart: each piece that comes resets the silence of "stuck" too,
  // because arrivals are counted across all downloads.
  for (const note of 'do re mi fa') {
    await vi.advanceTimersByTimeAsync(50_000);
    music.enqueue(new TextEncoder().encode(note));
  }
  music.close();
  expect(await heard).toBe('do re mi fa');
  expect(stuck).not.toHaveBeenCalled();
  // The first tick still notices the last note and sets the count to 0; sixty more reach the limit
  // in the 61st second.
  await vi.advanceTimersByTimeAsync(62_000);
  expect(stuck).toHaveBeenCalled();
});
