/*
 * Plays the dig through its real screens against a test server and compares what the player sees
 * with the client's record and the server's account. Most tests arrange the account in `prepare`,
 * enter by way of the manor, tap, and then wait with `until` for the outcome. `lastBox` makes a
 * floor that is one box short of complete, so that a few taps reach its end.
 */
import { expect, test } from 'vitest';
import { heldOf } from '#kit';
import { codeOf } from '#protocol/calls';
import { TILES_A_FLOOR, tileStatus } from '#rules/dig';
import { type Context, type Items, secondsADay } from '#server/core/index';
import { followFinger, type Game, seesFinger, startGame, tapEntry } from '#testing';
import { COMPASS, OLD_COIN, pickaxes, relic } from './record.ts';

const [iron, silver, gold] = pickaxes;

/** A floor on which only the first box is left, buried, with so many hit points. */
const lastBox = (hp: number, items: Items = [[iron, 3], [COMPASS, 1]]) => (context: Context) => {
  // Ten tiles hold boxes and nine of those are finished, so opening tile 0 completes the floor.
  const tiles = Array.from(
    { length: TILES_A_FLOOR },
    (_, index) => ({
      status: index ? tileStatus.finished : tileStatus.buried,
      quality: index < 10 ? 1 : 0,
      hp: index ? 0 : hp,
    }),
  );
  Object.assign(context.account.activities.dig?.own ?? {}, { tiles });
  // Only the listed counts are replaced; an item left out keeps what the account had. Taking a
  // kind away therefore needs an explicit 0, as in `[iron, 0]`.
  Object.assign(context.account.items, Object.fromEntries(items));
};

const inTheRelic = (prepare?: (context: Context) => void) =>
  tapEntry(startGame({ account: 'stage1000', prepare }), 'btn_manor').tap('btn_yiji').wait(0.5);

function expectPurseAsOnServer({ account: { items } }: Game): void {
  const types = [OLD_COIN, COMPASS, ...pickaxes];
  // The client keeps its own counts, so a cost booked twice or missed shows up here. An item the
  // server has no entry for counts as 0.
  expect(types.map(heldOf)).toEqual(types.map((type) => items[type] ?? 0));
}

test('the lesson spends a compass, and leads to a box and through opening it', () => {
  const game = startGame({ account: 'stage1000', prepare: ({ account }) => account.guideNum = 322 });
  // Four steps are followed, 322 to 325, with a pause after each before the finger is looked for
  // again.
  for (let step = 322; step <= 325; step++) game.until(() => followFinger(game)).wait(0.5);
  game.acceptReward();
  expect({ step: game.account.guideNum, compasses: heldOf(COMPASS), opened: relic.openedBoxes })
    .toEqual({ step: 327, compasses: 2, opened: 1 });
  expect(seesFinger(game)).toBe(false);
});

test('a box is uncovered by one tap and opened by the next, and then the door leads on', () => {
  const game = inTheRelic(lastBox(30)).tapNth('tile', 0);
  // Full hit points show that the first tap only uncovers the box and doesn't harm it.
  game.until(() => game.sees('30/30', 'tableView'));
  // The one box left is already in view, so the compass has nothing to find and says so.
  expect(game.tap('btn_tanbao').sees('已找到全部宝箱')).toBe(true);
  expect(game.find('btn_next')).toBeUndefined();

  game.tapNth('tile', 0).acceptReward();
  expect(game.sees('耐久：6/10')).toBe(true);
  game.tap('btn_next').until(() => game.sees('遗迹第2层'));
  expect(game.sees('本层宝箱：0/10')).toBe(true);
  expectPurseAsOnServer(game);
});

test('automatic digging begun during a walk goes on to the next floor, and holds the way out', () => {
  // Tile 29 is already dug and far from the door, so the tap only sets off a walk, during which
  // the automatic digging is switched on.
  const game = inTheRelic(lastBox(30, [[iron, 0], [silver, 1]])).tapNth('tile', 29).tap('btn_autoTrue');
  expect(game.tap('UIrelic/btn_back').sees('请先暂停自动')).toBe(true);
  // Reaching floor 2 isn't enough: its first tile must change too, which shows that the digging
  // went on there.
  game.until(
    () => relic.record.floor === 2 && relic.record.relicTreasures[0].status !== tileStatus.buried,
    20,
  );
});

test('automatic digging takes the next kind of pickaxe, and stops when none is left', () => {
  const game = inTheRelic((context) => {
    // With 9000 hit points the box outlasts both pickaxes, which are set as nearly worn out.
    lastBox(9000, [[iron, 1], [gold, 1]])(context);
    Object.assign(context.account.activities.dig?.own ?? {}, { wear: { [iron]: 9, [gold]: 28 } });
  });
  game.tap('btn_autoTrue').until(() => game.sees('道具不足'));
  // Iron and gold together have taken off 9000 - 8800 = 200.
  expect(relic.record.relicTreasures[0].hp).toBe(8800);
  expect(game.find('btn_autoTrue')).toBeDefined();
});

test('after a lost reply the same tile can be dug again', () => {
  const game = inTheRelic(lastBox(10));
  game.network.swallow(codeOf('DigTile'));
  // The lost dig still counts on the server. A buried box needs one dig to uncover it and one to
  // open it, yet here the award comes after a single answered tap.
  game.tapNth('tile', 0).wait(20).network.mend();
  game.tapNth('tile', 0).acceptReward();
  expectPurseAsOnServer(game);
});

test('a weekly box shows what it holds until it can be claimed', () => {
  // Twenty floors make a weekly task ready. Ready boxes go by another name, so this tap meets one
  // that can't be claimed yet.
  const game = inTheRelic((context) => context.bump('relicFloorLeft', 20)).tapNth('btn_week', 0);
  expect(game.find('awardtips')).toBeDefined();
  game.tap('UIrelic/tips').tap('btn_weekReady').acceptReward();
  expect(game.sees('已领取')).toBe(true);
  expect(heldOf(OLD_COIN)).toBe(500);
});

test("the week runs out by the server's clock", () => {
  const game = inTheRelic();
  // Takes the first number in the text, which has to be the hours: 100 must become 76 after a day.
  const hoursLeft = () => Number(/\d+/.exec(game.texts('weektime').join()));
  const before = hoursLeft();
  // Only the server's clock moves, so the display can't drop by 24 if it counts by the client's
  // own.
  game.server.moveClock(secondsADay);
  game.network.cut();
  game.until(() => hoursLeft() === before - 24);
});

test('a floor is shown whole, however many tiles the server gives it', () => {
  const game = inTheRelic();
  const [tile] = relic.record.relicTreasures;
  // First many tiles, then few, so that both adding nodes and removing them is tried.
  for (const count of [45, 12]) {
    relic.update({ relicTreasures: Array.from({ length: count }, (_, id) => ({ ...tile, id })) });
    expect(game.findAll('UIrelic/tile')).toHaveLength(count);
  }
});
