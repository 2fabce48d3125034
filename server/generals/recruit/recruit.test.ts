/*
 * Checks recruiting at two levels. Long seeded runs of `drawGeneral` test the odds and the
 * guarantees, while requests through a `TestPlayer` test prices, the free draw, the tutorial's
 * card and refusals.
 */
import { expect, test } from 'vitest';
import { generalNpc } from '#content/tables/generals/cast';
import { Chance } from '#rules/chance';
import { type Context, secondsADay } from '../../core/index.ts';
import { TestPlayer } from '../../testPlayer.ts';
import { guaranteed as owed } from '../guarantees.ts';
import { drawGeneral } from './draws.ts';

const qualityOf = new Map(generalNpc.map(({ id, quality }) => [id, quality]));

function drawMany(seed: number) {
  const chance = new Chance(seed);
  const drought = { maxPeak: 0, minPeak: 0 };
  return Array.from({ length: 100_000 }, () => {
    // Asked before the draw, because `drawGeneral` changes `drought`.
    const guaranteed = owed([{ within: 20 }, { within: 10 }], drought) !== undefined;
    const id = drawGeneral(chance, drought);
    return { id, quality: qualityOf.get(id), guaranteed };
  });
}

test.each([1, 2, 3])('with seed %i the printed odds hold, and no guarantee is ever late', (seed) => {
  const draws = drawMany(seed);
  // Draws owed by a guarantee would raise the share of the top grades above the printed odds.
  const free = draws.filter(({ guaranteed }) => !guaranteed);
  for (const [quality, printed] of [[6, 0.02], [5, 0.08], [4, 0.3], [3, 0.6]]) {
    const share = free.filter((draw) => draw.quality === quality).length / free.length;
    // Allows four standard deviations of a share: for odds of 0.02 over 50,000 draws that is about
    // 0.0025.
    expect(Math.abs(share - printed)).toBeLessThan(4 * Math.sqrt(printed * (1 - printed) / free.length));
  }
  const longestWaitFor = (quality: number) => {
    const places = draws.flatMap((draw, place) => draw.quality === quality ? place : []);
    // Starting from -1 makes a hit on the very first draw a wait of 1; hits at places 4 and 14 are
    // a wait of 10.
    return Math.max(...places.map((place, index) => place - (places[index - 1] ?? -1)));
  };
  // Equality also proves that the guarantees do step in, since the longest waits reach the limits
  // exactly.
  expect([longestWaitFor(6), longestWaitFor(5)]).toEqual([20, 10]);
  // Without `Luck` nobody above quality 6 can come, but everyone else must turn up.
  expect(new Set(draws.map(({ id }) => id)).size).toBe(
    generalNpc.filter(({ quality }) => quality < 7).length,
  );
});

function playerWith(change: (account: Context['account']) => void): TestPlayer {
  const player = new TestPlayer();
  player.login();
  player.game.edit(({ account }) => change(account));
  return player;
}

const one = { recruitType: 1 };
const ten = { recruitType: 2 };

test('one draw a day is free, and a ten draw never uses it up', () => {
  const player = playerWith(({ items }) => items[7] = 10);
  const draw = (request: typeof one) => {
    const { zmCoin, generalList } = player.ask('Recruit', request);
    return { zmCoin, cards: generalList.reduce((sum, { chipNum }) => sum + chipNum, 0) };
  };
  // The ten draw uses up all ten tokens, so the single one after it can only succeed for free.
  expect([draw(ten), draw(one)]).toEqual([{ zmCoin: 10, cards: 10 }, { zmCoin: 0, cards: 1 }]);
  expect(() => player.ask('Recruit', one)).toThrow('招募令不足');
  player.game.moveClock(secondsADay);
  expect(player.ask('Recruit', one).zmCoin).toBe(0);
  // 10 + 1 + 1 cards; the refused draw isn't counted.
  expect(player.game.edit(({ account }) => account.actions.recruit)).toBe(12);
});

test('only the first draw of the tutorial is fixed', () => {
  const player = playerWith((account) => Object.assign(account, { guideNum: 2, items: { 7: 10 } }));
  expect(player.ask('Recruit', one).generalList).toEqual([{ wjId: 3, chipNum: 1 }]);
  // The tutorial step alone no longer fixes the card, because one has now been drawn.
  expect(player.ask('Recruit', ten).generalList.some(({ wjId }) => wjId !== 3)).toBe(true);
});

test('what cannot be paid or does not exist is refused, and costs nothing', () => {
  // Nine tokens are one short of a ten draw, and 500 jade pays for two tokens at 240 but not for
  // three.
  const player = playerWith((account) => account.items = { 2: 500, 7: 9 });
  expect(() => player.ask('Recruit', ten)).toThrow('招募令不足');
  expect(() => player.ask('Recruit', { recruitType: 3 })).toThrow('没有这种');
  for (const num of [0, -1]) expect(() => player.ask('BuyRecruit', { num })).toThrow('不能为零');
  for (const num of [3, Number.MAX_SAFE_INTEGER])
    expect(() => player.ask('BuyRecruit', { num })).toThrow('不足');
  expect(player.ask('BuyRecruit', { num: 2 })).toEqual({ num: 2, yxCoin: 480 });
  // The totals show that the refusals took nothing: 500 - 480 = 20 and 9 + 2 = 11.
  expect(player.game.edit(({ account }) => account.items)).toEqual({ 2: 20, 7: 11 });
});
