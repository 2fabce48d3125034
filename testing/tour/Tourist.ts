import type { Point } from '#engine';
import { codeOf } from '#protocol/calls';
import type { Tab } from '../browser.ts';
import { trayHandleOf, trayOver } from '../mainScreen.ts';
import { OUTSIDE_WINDOWS } from '../Player.ts';
import { describeScreen, placeToTap } from './inPage.ts';
import { type Stop, tapsOf } from './stops.ts';

/** How long he waits for a window to come to rest, a button to appear and a battle to end, in the game's seconds. */
const GLANCE = 0.5;
const PATIENCE = 15;
const LONGEST_BATTLE = 300;
/** How long he waits at least for what the page is still loading, in real seconds. */
const REAL_PATIENCE = 30;

/** What closes a window, a reward or a battle's end. */
const waysOut = [
  'getAward/btn_true',
  'gameOver/btn_true',
  'UIobtained/btn_true',
  'btn_ok',
  'btn_closedum',
  'btn_close',
  'btn_back',
];

/** Plays stops in a tab that is held, and moves the game's time on himself. */
export class Tourist {
  /** `clock` counts the game's time that he has skipped, by which the server goes too. */
  constructor(
    private readonly tab: Tab,
    private readonly clock: { seconds: number },
    private readonly look: (name: string) => Promise<void>,
  ) {}

  async visit([feature, opens, uses, call]: Stop): Promise<void> {
    const { page } = this.tab;
    await this.goHome();
    await this.follow(opens);
    await this.wait(1);
    await this.look(`${feature}-opened`);
    await page.evaluate(() => void requests.answered.splice(0));
    await this.follow(uses);
    const isAnswered = () => page.evaluate((code) => requests.answered.includes(code), codeOf(call));
    await this.until(`an answer to ${call}`, isAnswered, LONGEST_BATTLE);
    await this.wait(3);
    await this.look(`${feature}-used`);
  }

  /** Closes all that lies over the main screen, also what offers itself a moment later. */
  private async goHome(): Promise<void> {
    const isHome = async () => await this.placeOf('btn_levelStart') && await this.placeOf('btn_zg');
    await this.until('the main screen', async () => {
      if (await isHome()) {
        await this.wait(2);
        if (await isHome()) return true;
      }
      let place: Point | undefined;
      for (const way of waysOut) place ??= await this.placeOf(way);
      await this.tab.tapAt(place ?? OUTSIDE_WINDOWS);
      return false;
    }, LONGEST_BATTLE);
  }

  private async follow(taps: string): Promise<void> {
    for (const { target, text, isOptional } of tapsOf(taps)) {
      const cover = trayOver(target);
      if (cover && await this.placeOf(cover.plate)) await this.follow(cover.handle);
      const handle = trayHandleOf(target);
      if (handle && !await this.placeOf(target)) await this.follow(handle);
      if (isOptional && !await this.placeOf(target)) continue;
      await this.tab.tapAt(await this.until(target, () => this.placeOf(target), PATIENCE));
      if (text) await this.tab.type(text);
      await this.wait(GLANCE);
    }
  }

  private placeOf(target: string): Promise<Point | undefined> {
    return this.tab.page.evaluate(placeToTap, target);
  }

  private async until<T>(
    what: string,
    found: () => Promise<T | undefined | false>,
    seconds: number,
  ): Promise<T> {
    const end = this.clock.seconds + seconds;
    const realEnd = Date.now() + REAL_PATIENCE * 1000;
    for (; this.clock.seconds < end || Date.now() < realEnd; await this.wait(GLANCE)) {
      const result = await found();
      if (result) return result;
    }
    throw new Error(`Waited in vain for ${what}. Shown: ${await this.tab.page.evaluate(describeScreen)}`);
  }

  private async wait(seconds: number): Promise<void> {
    for (let left = seconds; left > 0; left -= GLANCE) {
      await this.untilIdle();
      await this.tab.skip(GLANCE);
      this.clock.seconds += GLANCE;
    }
    await this.untilIdle();
  }

  /** No time is skipped while a reply is on its way, or its time-out would run out on a slow machine. */
  private async untilIdle(): Promise<void> {
    while (await this.tab.page.evaluate(() => requests.waiting.length))
      await this.tab.page.waitForTimeout(20);
    await this.tab.untilShown();
  }
}
