import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { desktop, launchBrowser, serveBuild, Tab } from '#testing/browser';

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

test('WebGL and the canvas fallback draw the same start panel', async () => {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  onTestFinished(() => Promise.all([browser.close(), server.close()]).then(() => {}));

  async function pixelsBy(renderer: string): Promise<number[]> {
    const tab = await Tab.open(browser, server.url, {
      device: desktop,
      settings: { renderer },
      lookedAt: true,
    });
    await tab.waitFor('btn_start');
    await tab.untilShown();
    await tab.page.evaluate(() => void (inspected!.run.running = false));
    await tab.skip(3);
    // The first frame asks for the pictures that are still missing.
    await tab.page.evaluate(() => inspected!.run.draw());
    await tab.page.waitForLoadState('networkidle');
    await tab.page.waitForTimeout(1000);
    const address = await tab.page.evaluate(
      () => (inspected!.run.draw(), document.querySelector('canvas')!.toDataURL()),
    );
    expect(tab.errors).toEqual([]);
    await tab.close();
    return [
      ...await sharp(Buffer.from(address.split(',')[1], 'base64')).resize(37, 80).removeAlpha().raw()
        .toBuffer(),
    ];
  }

  const [webgl, canvas] = [await pixelsBy('webgl'), await pixelsBy('canvas')], average = mean(webgl);
  expect(mean(webgl.map((value) => Math.abs(value - average))), 'it is not blank').toBeGreaterThan(30);
  expect(mean(webgl.map((value, i) => Math.abs(value - canvas[i])))).toBeLessThan(6);
});
