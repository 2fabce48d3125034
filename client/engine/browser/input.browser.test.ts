/*
 * Drives the pointer and edit box code of input.ts in a browser with a touch screen, through
 * device events sent over its debugging protocol. openPage bundles the engine and input.ts into
 * the page; openField adds a scene and a touch function that turns lists of finger places into
 * touch events. The page counts clicks and keeps the ball in seen, which the tests read back at
 * the end. The tests of typing need openPage alone.
 */
import { buildSync } from 'esbuild';
import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import type * as engine from '#engine';
import { launchBrowser } from '#testing/browser';
import type * as inputs from './input.ts';

declare const game: typeof engine & typeof inputs;
/** What the page of a test notes. */
declare const seen: { clicks: number; ball: engine.Node };

/** A tablet's page with the game's own style, on which the game leaves a margin at both sides. */
async function openPage(): Promise<Page> {
  const browser = await launchBrowser();
  onTestFinished(() => browser.close());
  const page = await browser.newPage({ viewport: { width: 800, height: 1000 }, hasTouch: true });
  // Stays in memory until the page runs it, where globalName makes its exports the game that the
  // tests call.
  const [bundle] = buildSync({
    stdin: {
      contents: `export * from '#engine'; export * from './client/engine/browser/input.ts';`,
      resolveDir: '.',
    },
    bundle: true,
    format: 'iife',
    globalName: 'game',
    write: false,
  }).outputFiles;
  await page.setContent('<main><canvas></canvas></main>');
  await page.addStyleTag({ path: 'client/page/page.css' });
  await page.addScriptTag({ content: bundle.text });
  return page;
}

/** Lets the player type. */
const edit = (page: Page) =>
  page.evaluate(`game.editText(document.querySelector('canvas'), {
    box: { x: 0, y: 0, width: 300, height: 60 },
    value: '',
    kind: 'line',
    maxLength: 10,
    size: 30,
    colour: '#000000',
    align: 'left',
    onChange() {},
    onEnd() {},
  })`);

/** A page whose game has a button, and below that a ball that can be dragged. */
async function openField(): Promise<{ page: Page; touch: (...fingers: Fingers) => Promise<unknown> }> {
  const page = await openPage();
  await page.evaluate(() => {
    const { Clickable, Node, stage, listenToPointer } = game;
    const add = (y: number) => {
      const node = stage.scene.addChild(new Node());
      node.setSize(200, 100);
      node.setPosition(370, y);
      return node;
    };
    const ball = add(400);
    ball.on('touchmove', ({ x }) => ball.x = x);
    const button = add(1200);
    button.addComponent(new Clickable(1));
    button.on('click', () => seen.clicks++);
    Object.assign(globalThis, { seen: { clicks: 0, ball } });
    listenToPointer(document.querySelector('canvas')!);
  });
  const device = await page.context().newCDPSession(page);
  let before: { x: number; y: number; id: number }[] = [];
  const touch = (...fingers: Fingers) => {
    const points = fingers.map(([x, y], id) => ({ x, y, id }));
    // Fingers are known by their place in the list, so only the last ones can be lifted: after
    // touch(a, b), touch(a) ends finger 1 and leaves finger 0 down.
    const lifted = before.slice(points.length);
    const type = lifted.length ? 'touchEnd' : points.length > before.length ? 'touchStart' : 'touchMove';
    before = points;
    // A finger is lifted only when the end of its touch names it.
    return device.send('Input.dispatchTouchEvent', { type, touchPoints: lifted.length ? lifted : points });
  };
  return { page, touch };
}

type Place = [x: number, y: number];
/** Where the fingers are on the page, the first to come down first. */
type Fingers = Place[];

/**
 * The canvas is 740 / 1.6 = 462.5 pixels wide here, with 168.75 left at each side, and the game
 * counts y from the bottom. BUTTON is thus x (400 - 168.75) * 1.6 = 370 and y (1000 - 250) * 1.6 =
 * 1200, where openField puts its button.
 */
const MARGIN: Place = [60, 700];
const GROUND: Place = [250, 600];
const BUTTON: Place = [400, 250];
const BALL: Place = [400, 750];

test.each([['the margin', MARGIN], ['the ground', GROUND], ['something that can be dragged', BALL]])(
  'a finger that rests on %s leaves the taps to another',
  async (_, resting) => {
    const { page, touch } = await openField();
    await touch(resting);
    // Even a finger in the margin, which the canvas never hears of, makes this one non-primary, so
    // the press must count without being primary.
    await touch(resting, BUTTON);
    await touch(resting);
    await touch();
    expect(await page.evaluate(() => seen.clicks)).toBe(1);
  },
);

test('a finger that drags something is not disturbed by another', async () => {
  const { page, touch } = await openField();
  await touch(BALL);
  await touch([440, 750]);
  // The ball is being dragged by now, so this press is ignored. If it counted, the move to 480
  // would no longer reach the ball.
  await touch([440, 750], BUTTON);
  await touch([440, 750]);
  await touch([480, 750]);
  await touch();
  const [clicks, x] = await page.evaluate(() => [seen.clicks, seen.ball.x]);
  expect(clicks).toBe(0);
  expect(x).toBeCloseTo(370 + 80 * 1.6);
});

test('after a drag whose end was lost, the next tap counts', async () => {
  const { page, touch } = await openField();
  // Stopped at the window, the first pointerup never reaches the canvas. The next press is taken
  // all the same, because a lone finger is primary.
  await page.evaluate(() =>
    addEventListener('pointerup', (event) => event.stopPropagation(), { capture: true, once: true })
  );
  await touch(BALL);
  await touch([440, 750]);
  await touch();
  await touch(BUTTON);
  await touch();
  expect(await page.evaluate(() => seen.clicks)).toBe(1);
});

test('a tap counts where it began, though the page grows under it, as when a keyboard closes', async () => {
  const { page, touch } = await openField();
  const setWidth = (width: string) =>
    page.evaluate((value) => void (document.querySelector('main')!.style.width = value), width);
  await setWidth('300px');
  // On the narrow page this is the button. On the full one the same spot has y (1000 - 338) * 1.6
  // = 1059, below the button, so the click depends on the point kept from the press.
  await touch([400, 338]);
  await setWidth('');
  await touch();
  expect(await page.evaluate(() => seen.clicks)).toBe(1);
});

test('what is being typed grows with the page', async () => {
  const page = await openPage();
  await edit(page);
  const share = () =>
    page.evaluate(() =>
      parseFloat(getComputedStyle(document.querySelector('input')!).fontSize)
      / document.querySelector('canvas')!.clientWidth
    );
  const before = await share();
  await page.setViewportSize({ width: 800, height: 500 });
  expect(await share()).toBeCloseTo(before, 3);
  // The text takes 30 of the game's 740 units at both sizes: 18.75 pixels on a canvas of 462.5,
  // and half of each at half the height.
  expect(before).toBeCloseTo(30 / 740, 3);
});

test('Enter leaves an edit box, but not when it only takes the word of an input method', async () => {
  const page = await openPage();
  await edit(page);
  const keyboard = await page.context().newCDPSession(page);
  const typed = () => page.evaluate(() => document.querySelector('input')?.value);
  const enter = (windowsVirtualKeyCode: number) =>
    keyboard.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'Enter', windowsVirtualKeyCode });

  await keyboard.send('Input.imeSetComposition', { text: 'ni', selectionStart: 2, selectionEnd: 2 });
  await keyboard.send('Input.insertText', { text: '你' });
  // In Safari the composition is over by now, and this code alone tells that the input method had the key.
  await enter(229);
  expect(await typed()).toBe('你');
  await enter(13);
  expect(await typed()).toBeUndefined();
});
