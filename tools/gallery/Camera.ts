/*
 * Turns the current scene into a PNG and a lookup of its colours. The scene is painted into a
 * recorder in this process, and the strokes go as JSON to a browser page that draws them and
 * returns the image. The page has to be opened first, and its errors gather between shots until
 * the next photo takes them.
 */
import { build } from 'esbuild';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import sharp from 'sharp';
import { clamp, type Point, stage, VIEW } from '#engine';
import { paintTree } from '#engine/views/paintTree';
import { launchBrowser } from '../browser.ts';
import { forBrowsers } from '../client.ts';
import { buildFolder } from '../folders.ts';
import { Recorder } from './recording.ts';

export interface Photo {
  /** The colour at a point of the world, as 0xrrggbb. */
  colourAt(point: Point): number;
  /** What the browser has logged since the photo before. */
  errors: string[];
}

/** Takes pictures of the headless game that runs in this process, with the real renderer in a real browser. */
export class Camera {
  private readonly errors: string[] = [];

  private constructor(private readonly browser: Browser, private readonly page: Page) {
    // Listening starts before open loads the page, so errors from loading reach the first photo.
    page.on('pageerror', (error) => this.errors.push(error.message));
    page.on('console', (message) => message.type() === 'error' && this.errors.push(message.text()));
  }

  static async open(renderer: 'webgl' | 'canvas' = 'webgl'): Promise<Camera> {
    const [browser, { outputFiles }] = await Promise.all([
      launchBrowser(),
      build({ ...forBrowsers, entryPoints: ['tools/gallery/page.ts'], write: false }),
    ]);
    const page = await browser.newPage();
    const camera = new Camera(browser, page);
    // These routes answer in place of a server, so they must stand before goto. Any path but the
    // script and the assets gets the HTML.
    await page.route('**/*', (route) => {
      const { pathname } = new URL(route.request().url());
      if (pathname.startsWith('/assets/')) return route.fulfill({ path: join(buildFolder, pathname) });
      if (pathname === '/page.js')
        return route.fulfill({ contentType: 'text/javascript', body: outputFiles[0].text });
      return route.fulfill({
        contentType: 'text/html',
        body: '<meta charset="utf-8"><script type="module" src="page.js"></script>',
      });
    });
    await page.goto(`http://localhost/?${renderer}`);
    return camera;
  }

  /** Writes what the game shows now as a PNG file. */
  async shoot(file: string): Promise<Photo> {
    const recorder = new Recorder();
    paintTree(stage.scene, recorder);
    // The callback runs in the page, where develop is a global. It gives a data URL, whose part
    // after the comma is the PNG.
    const address = await this.page.evaluate((strokes) => develop(strokes), JSON.stringify(recorder.strokes));
    const png = Buffer.from(address.split(',')[1], 'base64');
    writeFileSync(file, png);
    const { data, info: { width, height, channels } } = await sharp(png).raw().toBuffer({
      resolveWithObject: true,
    });
    // A share of exactly 1 would fall one past the end: with 100 pixels, it gives 100, clamped to
    // 99.
    const pixel = (share: number, count: number) => clamp(Math.floor(share * count), 0, count - 1);
    return {
      // World y grows upwards but rows run from the top, hence 1 - y. Three bytes are read as red,
      // green and blue, without any alpha.
      colourAt: ({ x, y }) =>
        data.readUIntBE(
          (pixel(1 - y / VIEW.height, height) * width + pixel(x / VIEW.width, width)) * channels,
          3,
        ),
      errors: this.errors.splice(0),
    };
  }

  close(): Promise<void> {
    return this.browser.close();
  }
}
