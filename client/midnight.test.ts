/**
 * A window that stays open over midnight must not show yesterday's counts, prices and goods. So each stop of the tour
 * is used up, left open over midnight, and compared with the same windows opened anew.
 */
import { expect, test } from 'vitest';
import { Chance } from '#rules/chance';
import { startGame } from '#testing';
import { isFight, type Stop, stops } from '#testing/tour/stops';
import { openWindowTexts } from '#testing/windows';
import { enrich } from '#tools/soak/accounts';
import { Journal } from '#tools/soak/Journal';
import { Walk } from '#tools/soak/Walk';

type Account = keyof typeof stops;

/** The midnight after a Friday, in UTC+8. */
const midnight = Date.UTC(2026, 4, 1, 16);

/** What goes on by itself: what other players do, and what the floors make. */
const moving = /\/(bossHp\/label|power|score|detail|nickname|rank|place|output|base|production): /;
/** Countdowns that still run. */
const running = /\d*[1-9]\d*(:\d\d)+|\d+(:\d\d)*:(0[1-9]|[1-9]\d)/g;

/** What the windows say, without what changes from second to second. */
function windowsNow(): Record<string, string[]> {
  return Object.fromEntries(
    [...openWindowTexts()].map(([name, texts]) => [
      name,
      texts.filter((text) => !moving.test(text)).map((text) => text.replace(running, '#')),
    ]),
  );
}

for (const account of Object.keys(stops) as Account[]) {
  test.each(stops[account] as Stop[])(
    `on ${account}, %s left open over midnight is that of the new day`,
    (...stop) => {
      const [, opens, uses] = stop;
      const game = startGame({ account, now: midnight - 60_000, prepare: enrich });
      const walk = new Walk(game, account, new Chance(1), new Journal(), () => {});
      if (!isFight(stop)) {
        expect(walk.follow(`${opens} ${uses}`)).toBeUndefined();
        game.wait(5).reload();
      }
      expect(walk.follow(opens)).toBeUndefined();
      game.until(() => game.device.clock.now > midnight + 15_000, 80);
      const left = windowsNow();
      game.reload();
      expect(walk.follow(opens)).toBeUndefined();
      game.wait(3);
      expect(left).toEqual(windowsNow());
    },
  );
}
