/**
 * A lost reply must leave no window behind the times: who still sees the old price, count or button pays twice, or is
 * refused. So each stop of the tour is used twice, and its windows must look the same with and without the loss.
 */
import { expect, test } from 'vitest';
import { Chance } from '#rules/chance';
import { breakAt, startGame } from '#testing';
import { isFight, type Stop, stops } from '#testing/tour/stops';
import { openWindowTexts } from '#testing/windows';
import { enrich } from '#tools/soak/accounts';
import { Journal } from '#tools/soak/Journal';
import { Walk } from '#tools/soak/Walk';

type Account = keyof typeof stops;

/** The stops after which a window may look different, and why. Fights that are shown at once are left out too. */
const exceptions: Record<string, string | undefined> = {
  chat: 'keeps what was typed',
  settings: 'keeps what was typed',
  dice: 'shows the throw itself',
  goldExchange: 'shows the gain itself',
  leaderboards: 'stays on its board',
  customPacks: 'buys only what the server knows to be chosen',
  technology: "the hall behind it tells the alliance's newest power",
  floors: 'stays open, with what the floors have made since',
  starSouls: 'stays open, with the soul that is worn by now',
  tokens: 'stays open, with the token that is worn by now',
};

/** A Friday evening, and the seconds after which the windows are compared. */
const now = Date.UTC(2026, 4, 1, 12, 1);
const SECONDS = 45;

function windowsAfter(account: Account, [, opens, uses, call]: Stop, isLost: boolean) {
  const game = startGame({ account, now, prepare: enrich });
  const walk = new Walk(game, account, new Chance(1), new Journal(), () => {});
  expect(walk.follow(opens)).toBeUndefined();
  game.wait(1);
  if (isLost) breakAt(call)(game);
  expect(walk.follow(uses)).toBeUndefined();
  game.until(() => game.device.clock.now > now + SECONDS * 1000, SECONDS);
  return openWindowTexts();
}

for (const account of Object.keys(stops) as Account[]) {
  const compared = stops[account].filter((stop: Stop) => !exceptions[stop[0]] && !isFight(stop)) as Stop[];
  test.each(compared)(`on ${account}, %s looks the same after a lost reply`, (...stop) => {
    const ordinary = windowsAfter(account, stop, false);
    // What only the reply shows, such as a reward, may be missing.
    for (const [name, lines] of windowsAfter(account, stop, true))
      expect(lines, name).toEqual(ordinary.get(name));
  });
}
