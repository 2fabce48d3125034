/*
 * Plays the relic dig through requests on a test server whose clock the tests move by hand. The
 * helpers log a player in, bring him back on the same game some days later, and strike the next
 * unfinished tile. With them the tests check refusals, the opening of a whole floor, and what is
 * renewed by the day or the week. The last test runs an automatic digger for a week to show that
 * the event's economy lets a player without purchases reach a weekly goal.
 */
import { expect, test } from 'vitest';
import { digRows, relicLev, relicPickaxe, relicTask } from '#content/tables/events/dig';
import { tileStatus } from '#rules/dig';
import { type Items, itemType, secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { TestPlayer, testServer } from '../../testPlayer.ts';

const { tiePickaxe: iron, jinPickaxe: gold, oldCoin } = itemType;
const who = { serverIndex: preparedServers.stage1000 };

/**
 * Items are granted before the login. Passing an existing game makes the same player return to it,
 * which is how `daysLater` keeps his progress.
 */
function playerWith(items: Items = [], game = testServer()): TestPlayer {
  const player = new TestPlayer(game, who);
  game.edit((context) => context.grant(items), who);
  player.login();
  return player;
}

/**
 * The clock belongs to the game, so moves add up even when a test goes back to an earlier
 * `TestPlayer` of that game.
 */
function daysLater({ game }: TestPlayer, days: number): TestPlayer {
  game.moveClock(days * secondsADay);
  return playerWith([], game);
}

/**
 * Takes the first tile that is not finished, so repeated calls stay on a box until it opens.
 * Without such a tile the result is undefined, which ends the loops built on it.
 */
function strike(player: TestPlayer, goodsId: number) {
  const tile = player.ask('RelicDig', {}).relicTreasures.find(({ status }) => status !== tileStatus.finished);
  return tile && player.ask('DigTile', { position: tile.id, goodsId });
}

test('the printed odds run from those of the first level to those of the last', () => {
  expect(relicLev[0].showProbability).toEqual([30.43, 2.67, 0.13, 0.07, 0.03]);
  expect(relicLev[49].showProbability).toEqual([3.33, 5, 10, 8.33, 6.67]);
});

test.each<[string, (player: TestPlayer) => unknown]>([
  ['这里无法挖掘', (player) => player.ask('DigTile', { position: -1, goodsId: iron })],
  ['请先选择矿镐', (player) => player.ask('DigTile', { position: 0, goodsId: oldCoin })],
  ['金镐头不足', (player) => player.ask('DigTile', { position: 0, goodsId: gold })],
  ['任务尚未完成', (player) => player.ask('ClaimRelicTask', { id: 1 })],
])('refuses with "%s"', (text, cheat) => expect(() => cheat(playerWith())).toThrow(text));

test('a floor hides its boxes, pays each as it opens, and is left only when all are open', () => {
  const player = playerWith([[gold, 3]]);
  // Before the first stroke no tile may admit to a box or to hit points, or the client could tell
  // where to dig.
  expect(player.ask('RelicDig', {}).relicTreasures.filter(({ isBox, hp }) => isBox || hp)).toEqual([]);
  expect(player.ask('NextRelicFloor', {}).success).toBe(false);
  const boxes = { uncovered: 0, paid: 0 };
  for (let reply = strike(player, gold); reply; reply = strike(player, gold)) {
    if (reply.isBoxFirstTime) boxes.uncovered++;
    // A box takes several strokes, and those that leave it closed have an award without goods.
    // Counting awards with goods thus counts opened boxes.
    if (reply.isBox && reply.award.goods) boxes.paid++;
  }
  expect(boxes).toEqual({ uncovered: 10, paid: 10 });
  expect(player.ask('NextRelicFloor', {}).success).toBe(true);
  expect(player.ask('RelicDig', {})).toMatchObject({
    floor: 2,
    level: 2,
    taskProcesses: { 81: { num: 1 } },
  });
});

test('the free pickaxes are renewed each day and never add up, while bought ones stay', () => {
  const player = playerWith([[iron, 2]]);
  for (let stroke = 0; stroke < 14; stroke++) strike(player, iron);
  // The player starts with 2 pickaxes of his own and 3 free ones. Fourteen strokes at 10 a pickaxe
  // use up one and put 4 strokes on the next, which leaves 4 pickaxes and 6 strokes.
  expect(player.ask('RelicDig', {}).Hoe[iron]).toEqual({ Num: 4, Durable: 6 });
  // The first new day tops the 2 free ones up to 3 with a fresh pickaxe in use. The second finds
  // all 3 unused and adds none, so the total is 5 both times.
  expect(daysLater(daysLater(player, 1), 1).ask('RelicDig', {}).Hoe[iron]).toEqual({ Num: 5, Durable: 10 });
});

test('packs and daily tasks start again each day, the shop and the floor tasks each week', () => {
  const player = playerWith([[oldCoin, 900]]);
  player.ask('RelicExchange', { id: 43, num: 3 });
  player.game.edit((context) => {
    // Raises the floor counters without digging a floor, and the next statement writes the pack
    // count straight into the stored state, so no purchase is needed.
    context.bump('relicFloorLeft');
    Object.assign(context.account.activities.dig ?? {}, { payBox: { 48: 2 } });
  }, who);
  const counts = (later: TestPlayer) => {
    const { payBox, dailyTask, shop, taskProcesses } = later.ask('RelicDig', {});
    return {
      packs: payBox[48],
      floorsToday: dailyTask.at(-1)?.num,
      bought: shop[43],
      floors: taskProcesses[81]?.num,
    };
  };
  expect(counts(player)).toEqual({ packs: 2, floorsToday: 1, bought: 3, floors: 1 });
  // `toEqual` ignores undefined properties, so a key left out here says that the count is gone,
  // not that it is unchecked.
  expect(counts(daysLater(player, 1))).toEqual({ floorsToday: 0, bought: 3, floors: 1 });
  // The clock already stands one day on, so six more make a full week.
  expect(counts(daysLater(player, 6))).toEqual({ floorsToday: 0 });
});

/**
 * The shop rows that sell a pickaxe, found by matching what they give with the pickaxe table.
 */
const pickaxeOffers =
  digRows.offers?.filter(({ exchangeId }) => relicPickaxe.some(({ id }) => id === exchangeId)) ?? [];

/** How many steps a day of digging may take at most: far more than a day's pickaxes allow. */
const MOST_DEEDS = 5000;

/** Digs as the automatic mode does, with all pickaxes that the tasks pay and the old coins buy. */
function digADay(player: TestPlayer): void {
  // Each turn asks for the record afresh and does one deed. Rewards and offers come before
  // digging, since they may bring the pickaxes that keep the day going. The day ends when no task,
  // offer or pickaxe is left.
  for (let deeds = 0; deeds < MOST_DEEDS; deeds++) {
    const { Hoe, dailyTask, coin, shop, relicTreasures } = player.ask('RelicDig', {});
    const pickaxe = relicPickaxe.find(({ id }) => Hoe[id]);
    const tile = relicTreasures.find(({ status }) => status !== tileStatus.finished);
    // The task table is read by `id - 1`, so its rows must be in the order of their ids, starting
    // at 1.
    const task = dailyTask.find(({ id, num, finish }) => !finish && num >= relicTask[id - 1].jdNum);
    const offer = pickaxeOffers.find(({ id, exchangePrice, exchangeTimes }) =>
      coin >= exchangePrice && (shop[id] ?? 0) < exchangeTimes
    );
    if (task) player.ask('ClaimRelicTask', { id: task.id });
    else if (offer) player.ask('RelicExchange', { id: offer.id, num: 1 });
    else if (!pickaxe) return;
    else if (tile) player.ask('DigTile', { position: tile.id, goodsId: pickaxe.id });
    else player.ask('NextRelicFloor', {});
  }
  throw new Error('The day of digging never ends.');
}

test.each([1, 30])("from level %i, a player who pays nothing earns the week's first box", (level) => {
  // The server's clock starts on a Wednesday, so after these four days the digging begins on a Monday.
  let player = daysLater(playerWith(), 4);
  // This changes the level alone. The tiles of the current floor were buried at the login and stay
  // as they are, so the new level first shapes the next floor.
  player.game.edit(({ account }) => Object.assign(account.activities.dig?.own ?? {}, { level }), who);
  // The clock moves before each day's digging, and the new player is kept for the next turn. The
  // seven days run from Monday to Sunday, so the weekly floor count is not reset in between.
  for (let day = 0; day < 7; day++) digADay(player = daysLater(player, 1));
  expect(player.ask('RelicDig', {}).taskProcesses[81]?.num).toBeGreaterThanOrEqual(20);
});
