import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { launchBrowser, serveBuild, Tab } from '#testing/browser';

/**
 * Pages, and how large the canvas is there. WebGL has at least a pixel for each unit of the view; a 2D canvas has just
 * the page's pixels, and never as many as the view has units.
 */
const screens = {
  small: { device: { viewport: { width: 1366, height: 768 } }, webgl: '740x1600', canvas: '356x768' },
  dense: {
    device: { viewport: { width: 1280, height: 960 }, deviceScaleFactor: 2 },
    webgl: '888x1920',
    canvas: '629x1360',
  },
};

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

test('WebGL and a 2D canvas draw the same start panel, also after the browser took their pixels', async () => {
  const [server, browser] = await Promise.all([serveBuild(), launchBrowser()]);
  onTestFinished(() => Promise.all([browser.close(), server.close()]).then(() => {}));

  /** With `losesContext`, the canvas's is taken away and given back, as phones do it in the background. */
  async function pixelsBy(renderer: 'webgl' | 'canvas', losesContext = false): Promise<number[]> {
    const { device, [renderer]: size } = screens[losesContext ? 'dense' : 'small'];
    const tab = await Tab.open(browser, server.url, {
      device,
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
    const [drawn, address] = await tab.page.evaluate(() => {
      inspected!.run.draw();
      const canvas = document.querySelector('canvas')!;
      return [`${canvas.width}x${canvas.height}`, canvas.toDataURL()];
    });
    expect(tab.errors).toEqual([]);
    expect(drawn).toBe(size);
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
