/*
 * Plays through an avatar's failure, the pause after it and the second attempt, with a stubbed
 * `fetch` that counts its calls.
 */
import { startEngine } from '#testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Downloads } from '../browser/Downloads.ts';
import { Pages } from './Pages.ts';

// PixiJS loads in a browser only.
vi.mock('pixi.js', () => ({ Texture: { WHITE: { source: {} } }, ImageSource: class {} }));

const AVATAR = 'https://pictures.example/head.png';

test('an avatar that failed to load is fetched again when it is next shown, but not at once', async () => {
  const engine = startEngine();
  const pages = new Pages(new Downloads(''));
  let isOnline = false;
  let asked = 0;
  onTestFinished(() => void vi.unstubAllGlobals());
  vi.stubGlobal('fetch', () => {
    asked++;
    return isOnline ? Promise.resolve(new Response('')) : Promise.reject(new TypeError('offline'));
  });
  vi.stubGlobal('createImageBitmap', () => Promise.resolve({ width: 4, height: 4 }));
  const show = async () => {
    const shown = vi.fn();
    pages.prepare([AVATAR], shown);
    await vi.waitFor(() => {
      // An arrived bitmap becomes the page's `source` only in `upload`, so each attempt has to
      // call it.
      pages.upload();
      expect(shown).toHaveBeenCalled();
    });
    return shown.mock.calls[0][0] as boolean;
  };
  expect(await show()).toBe(false);
  isOnline = true;
  // Being online doesn't help yet: the page is still marked as failed, and `prepare` answers false
  // without another fetch.
  expect([await show(), asked]).toEqual([false, 1]);
  // One second more than the `RETRY` of 10.
  engine.wait(11);
  expect([await show(), asked]).toEqual([true, 2]);
});
