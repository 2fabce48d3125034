/** What the timed events share: their packs, their passes, and their end. */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { MainButtonName } from '#core/mainEntries';
import { heldOf } from '#kit';
import { itemType, secondsADay } from '#server/core/index';
import { type GameOptions, openPavilion, purses, startGame, tapEntry } from '#testing';
import { buyWithVouchers, goShopping } from '#testing/welfare';

type Account = GameOptions['account'];

test.each<[MainButtonName, Account, door: string, left: string]>([
  ['btn_uncharted', 'stage8600', 'UIsecretArea/btn_buy', '限购次数1/2'],
  ['btn_hidden', 'stage1000', 'UIhiddenArtifact/btn_buy', '限购次数1/2'],
  ['btn_golden', 'stage600', 'UIGoldenDragon/btn_buy', '限购次数9/10'],
  ['btn_precious', 'stage600', 'UIPreciousDeposits/btn_buy', '今日限购: 9/10'],
  ['btn_sevenRank', 'stage30', 'btn_pack', '限购次数9/10'],
  ['btn_zillionaire', 'stage1000', 'btn_regalGift', '限购次数9/10'],
  ['btn_boboji', 'stage2000', 'btn_ceremony', '限购次数9/10'],
  ['btn_twistEgg', 'stage600', 'UItwistEgg/btn_buy', '限购次数9/10'],
])('a pack of %s is delivered, and counted once', (button, account, door, left) => {
  const game = goShopping(button, { account }).tap(door).wait(0.5);
  expect(game.sees(left)).toBe(false);
  buyWithVouchers(game, game.findAll('pack/btn_buy')[0]);
  expect(game.sees(left)).toBe(true);
  expect(purses(game).client).toEqual(purses(game).server);
});

test.each<[MainButtonName, Account, door: string, left: string]>([
  ['btn_precious', 'stage600', 'UIPreciousDeposits/btn_buy', '今日限购: 10/10'],
  ['btn_sevenRank', 'stage30', 'btn_pack', '限购次数9/10'],
])('midnight renews only daily limits: %s', (button, account, door, left) => {
  const game = goShopping(button, { account }).tap(door).wait(0.5);
  buyWithVouchers(game, game.findAll('pack/btn_buy')[0]).server.moveClock(secondsADay);
  expect(game.wait(10).sees(left)).toBe(true);
});

test.each([
  ['the dig', 'btn_yiji', 'weektime'],
  ["the dig's shop", 'btn_yiji btn_shop', 'UIrelicShop/time'],
  ["the pond's shop", 'btn_yutang btn_shop', 'UIfishShop/time'],
])("the week of %s ends with the device's own Monday", (_what, taps, label) => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  onTestFinished(() => void vi.unstubAllEnvs());
  const lateOnSunday = Date.parse('2026-11-15T23:00+01:00');
  const game = tapEntry(startGame({ account: 'stage2000', now: lateOnSunday }), 'btn_manor');
  for (const button of taps.split(' ')) game.tap(button).wait(0.5);
  expect(game.texts(label).join()).toMatch(/(^|\D)0:59:\d\d/);
});

test.each<[MainButtonName, Account, door: string, price: string, points: number]>([
  ['btn_uncharted', 'stage8600', 'btn_pass', '9.98￥', itemType.wishExp],
  ['btn_zillionaire', 'stage1000', 'btn_plutocracy', '12.8￥', itemType.diceScore],
])(
  'the senior pass of %s opens the grade that was reached before',
  (button, account, door, price, points) => {
    const game = goShopping(button, { account, prepare: (context) => context.grant([[points, 16]]) });
    game.tap(door).wait(0.5).tap('btn_getAll').acceptReward();
    expect(game.find('seniorReward/btn_get')).toBeUndefined();

    game.tapText(price).tap('btnOK').until(() => game.find('seniorReward/btn_get'));
    expect(game.sees(price)).toBe(false);
    game.wait(0.5).tap('seniorReward/btn_get').acceptReward();
    expect(game.find('seniorReward/btn_get')).toBeUndefined();
    expect(purses(game).client).toEqual(purses(game).server);
  },
);

test.each<[MainButtonName, Account, coin: number]>([
  ['btn_Smasheggs', 'stage8600', itemType.luckyEggCoin],
  ['btn_golden', 'stage600', itemType.firecrackers],
])(
  'the screen of %s leads to the letter with its first coins, until that is claimed',
  (button, account, coin) => {
    const game = tapEntry(startGame({ account }), button).wait(0.5);
    expect(heldOf(coin)).toBe(0);
    game.tap('giftLetter').wait(0.5).tap('btn_getAll').acceptReward();
    expect(heldOf(coin)).toBeGreaterThan(0);
    expect(game.tap('UIEmail/btn_back').find('giftLetter')).toBeUndefined();
  },
);

test("a list that is open at the event's end does not count down to the end of the next", () => {
  const game = openPavilion(0).tap('UIhiddenArtifact/btn_task').wait(0.5);
  game.server.moveClock(5 * secondsADay);
  game.until(() => !game.find('UIhiddenArtifact')).wait(1);
  expect(game.texts('UIhiddenTask/time').join()).toMatch(/^剩余时间: 0+:00:00$/);
});
