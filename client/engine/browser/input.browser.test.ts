import { buildSync } from 'esbuild';
import { expect, onTestFinished, test } from 'vitest';
import { launchBrowser } from '#testing/browser';
import type { editText } from './input.ts';

declare const input: { editText: typeof editText };

test('Enter leaves an edit box, but not when it only takes the word of an input method', async () => {
  const browser = await launchBrowser();
  onTestFinished(() => browser.close());
  const page = await browser.newPage();
  const [bundle] = buildSync({
    entryPoints: ['client/engine/browser/input.ts'],
    bundle: true,
    format: 'iife',
    globalName: 'input',
    write: false,
  }).outputFiles;
  await page.setContent('<canvas></canvas>');
  await page.addScriptTag({ content: bundle.text });
  await page.evaluate(() =>
    input.editText(document.querySelector('canvas')!, {
      box: { x: 0, y: 0, width: 300, height: 60 },
      value: '',
      kind: 'line',
      maxLength: 10,
      size: 30,
      colour: '#000000',
      align: 'left',
      onChange() {},
      onEnd() {},
    })
  );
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
