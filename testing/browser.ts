/** The built client in a real browser, against a real server on a free port. */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import type { UIManager } from '#core/screens/UIManager';
import { type Node, type stage, type touch, VIEW } from '#engine';
import type { BrowserRun } from '#engine/browser/run';
import { serverOf } from '#server/core/servers';
import { preparedServers } from '#server/game';
import { listen, type Listening, type ListenOptions } from '#server/listen';
import { distFolder } from '#tools/folders';

declare global {
  /** The game's insides, in a page that was opened with the setting `inspect`. */
  var inspected:
    | { run: BrowserRun; stage: typeof stage; touch: typeof touch; windows: typeof UIManager }
    | undefined;
}

export { launchBrowser } from '#tools/browser';

export const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
};
export const desktop: BrowserContextOptions = { viewport: { width: 1280, height: 800 } };

/** Serves the client that was built for this run of the tests or benchmarks; `dist/` outside of such a run. */
export const serveBuild = (options: Partial<ListenOptions> = {}): Promise<Listening> =>
  listen({ port: 0, staticDirs: [process.env.TRIAL_BUILD ?? distFolder], log() {}, ...options });

/**
 * Without a graphics card, filling pixels takes all the processors. With this, WebGL does all else, but draws into a
 * small corner. Masks keep their full-size places, so lists look blank in that corner.
 */
const FEW_PIXELS = `{
  const { prototype } = WebGL2RenderingContext, { viewport } = prototype;
  prototype.viewport = function() { viewport.call(this, 0, 0, 37, 80); };
}`;

export interface TabOptions {
  /** Draws the whole picture, for a tab that is looked at. */
  lookedAt?: boolean;
  account?: keyof typeof preparedServers;
  device?: BrowserContextOptions;
  settings?: Record<string, string>;
}

export class Tab {
  /** What the page threw, or logged as an error. */
  readonly errors: string[] = [];

  private constructor(readonly page: Page, public byTouch: boolean) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    page.on('console', (message) => message.type() === 'error' && this.errors.push(message.text()));
  }

  /** Without a `url` the tab stays blank, so that routes can be set first. */
  static async open(browser: Browser, url?: string, options: TabOptions = {}): Promise<Tab> {
    const { account = 'afterTutorial', device = phone, settings } = options;
    const id = preparedServers[account];
    const page = await (await browser.newContext(device)).newPage();
    // The script is a text, since a function would carry the helpers of whatever compiled it into the page.
    await page.addInitScript(`
      globalThis.__name = (value) => value;
      localStorage.LastLoginServer1 ??= '${serverOf(id)?.region}_${id}';
      let given;
      Object.defineProperty(globalThis, 'gameSettings', {
        get: () => ({ ...given, ...${JSON.stringify({ inspect: '1', renderer: 'webgl', ...settings })} }),
        set: (settings) => given = settings,
      });`);
    if (!options.lookedAt) await page.addInitScript(FEW_PIXELS);
    const tab = new Tab(page, !!device.hasTouch);
    if (url) await page.goto(url);
    return tab;
  }

  /** The middle, in the world, of the front-most shown node that has this name or text. */
  placeOf(nameOrText: string): Promise<{ x: number; y: number } | undefined> {
    return this.page.evaluate((wanted) => {
      let found: Node | undefined;
      globalThis.inspected?.stage.scene.walk((node) => {
        const text = node.view && Reflect.get(node.view, 'plainText');
        if (node.activeInHierarchy && (node.name === wanted || text === wanted)) found = node;
      });
      const box = found?.getWorldBox();
      return box && { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    }, nameOrText);
  }

  async waitFor(nameOrText: string, seconds = 60): Promise<{ x: number; y: number }> {
    for (const end = Date.now() + seconds * 1000; Date.now() < end; await this.page.waitForTimeout(100)) {
      const place = await this.placeOf(nameOrText);
      if (place) return place;
    }
    throw new Error(`"${nameOrText}" was not shown within ${seconds} s. Errors: ${this.errors.join('\n')}`);
  }

  /**
   * Where a point of the world lies on the page. A script looks for the canvas, since a locator gives up on a page
   * that draws slowly.
   */
  async onPage(point: { x: number; y: number }): Promise<[x: number, y: number]> {
    const box = await this.page.evaluate(() => {
      const { x, y, width, height } = document.querySelector('canvas')!.getBoundingClientRect();
      return { x, y, width, height };
    });
    return [box.x + point.x / VIEW.width * box.width, box.y + (1 - point.y / VIEW.height) * box.height];
  }

  /** Taps with a real finger or mouse, once the window has come to rest. */
  async tap(nameOrText: string): Promise<void> {
    await this.waitFor(nameOrText);
    await this.untilShown();
    await this.skip(0.5);
    await this.tapAt(await this.waitFor(nameOrText));
  }

  /** Taps, and then waits out the buttons' debounce, which counts real time. */
  async tapAt(place: { x: number; y: number }): Promise<void> {
    const point = await this.onPage(place);
    await (this.byTouch ? this.page.touchscreen.tap(...point) : this.page.mouse.click(...point));
    await this.page.waitForTimeout(250);
  }

  /** Types into the edit box that has just been tapped, and leaves it. */
  async type(text: string): Promise<void> {
    await this.page.keyboard.insertText(text);
    await this.page.locator('.typing').blur();
  }

  /** Waits until neither the scene nor a window waits for its pictures. */
  async untilShown(): Promise<void> {
    const isShown = () => {
      const { stage, windows } = globalThis.inspected!;
      return ![stage.scene, ...windows.getLayerNode()?.children ?? []].some((node) => node.awaitsPictures);
    };
    while (!await this.page.evaluate(isShown)) await this.skip(0.05).then(() => this.page.waitForTimeout(50));
  }

  /**
   * Steps the game on without drawing: a browser without a graphics card draws few frames a second. It pauses after
   * each second, since a page that reads no reply for long gives up its connection.
   */
  async skip(seconds: number): Promise<void> {
    await this.page.evaluate((steps) => {
      while (steps-- > 0) globalThis.inspected?.stage.step();
    }, Math.min(seconds, 1) * 60);
    if (seconds <= 1) return;
    await this.page.waitForTimeout(15);
    await this.skip(seconds - 1);
  }

  /**
   * Holds the game, or lets it go. A held game moves only by `skip`, so that no time-out runs out on a slow machine.
   */
  hold(isHeld = true): Promise<void> {
    return this.page.evaluate(
      (running) => void Object.assign(globalThis.inspected!.run, { running }),
      !isHeld,
    );
  }

  /** Draws a frame of a held game, once all its pictures have arrived. */
  async draw(): Promise<void> {
    await this.page.waitForFunction(() => !inspected!.run.missingIn(inspected!.stage.scene), null, {
      polling: 50,
      timeout: 60_000,
    });
    await this.page.evaluate(() => inspected!.run.draw());
  }

  /** Closes the notice, and whatever offers itself after it. */
  async closeOffers(): Promise<void> {
    while (await this.placeOf('btn_back')) {
      await this.tap('btn_back');
      await this.skip(1);
    }
  }

  /** Goes through the start panel into the scene "Game". */
  async enter(): Promise<void> {
    await this.waitFor('btn_start');
    if (!await this.placeOf('Oncliktrue')) await this.tap('yjsjdi');
    await this.tap('btn_start');
    await this.waitFor('Game');
    await this.untilShown();
  }

  close(): Promise<void> {
    return this.page.context().close();
  }
}
