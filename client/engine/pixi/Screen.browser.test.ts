import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { desktop, launchBrowser, serveBuild, Tab } from '#testing/browser';

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

test('WebGL and a 2D canvas draw the same start panel, also after the browser took their pixels', async () => {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  onTestFinished(() => Promise.all([browser.close(), server.close()]).then(() => {}));

  /** With `losesContext`, the canvas's is taken away and given back, as phones do it in the background. */
  async function pixelsBy(renderer: string, losesContext = false): Promise<number[]> {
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
    if (losesContext) {
      await tab.page.evaluate(async () => {
        const canvas = document.querySelector('canvas')!;
        const pen = canvas.getContext('2d');
        if (pen) {
          pen.reset();
          return canvas.dispatchEvent(new Event('contextrestored'));
        }
        const context = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
        const happens = (name: string) => new Promise((done) => canvas.addEventListener(name, done));
        inspected!.run.draw();
        const lost = happens('webglcontextlost');
        const restored = happens('webglcontextrestored');
        context.loseContext();
        await lost;
        // A browser gives nothing back before all have heard of the loss.
        await new Promise((later) => setTimeout(later, 100));
        context.restoreContext();
        await restored;
      });
    }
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

  const webgl = await pixelsBy('webgl');
  const average = mean(webgl);
  expect(mean(webgl.map((value) => Math.abs(value - average))), 'it is not blank').toBeGreaterThan(30);
  for (
    const other of [await pixelsBy('webgl', true), await pixelsBy('canvas'), await pixelsBy('canvas', true)]
  )
    expect(mean(webgl.map((value, i) => Math.abs(value - other[i])))).toBeLessThan(6);
});
