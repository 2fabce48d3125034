/** Other servers may offer more than the tables of this client know. */
import { expect, test } from 'vitest';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { refresh } from '#net/request';
import type { Answer, Call, ReplyOf } from '#protocol/calls';
import { featureServices } from '#shared/featureServices';
import { type Game, type GameOptions, startGame, tapEntry } from '#testing';
import { openHall } from '#testing/alliance';
import { changeAnswer } from '#testing/standIns';

/**
 * Must stay an id that no table holds, or the cases would prove nothing.
 */
const UNKNOWN = 999_999;
const unknownHorse = { id: UNKNOWN, num: 1 };

/**
 * Returns a function, so that the game starts inside its test and not while the table of cases is
 * being built.
 */
const jump = (account: GameOptions['account'], number: number) => () => {
  const game = startGame({ account });
  Tool.jumpTo(number);
  return game.wait(1);
};
const market = (tab: string) => () => tapEntry(startGame({ account: 'stage60' }), 'btn_heis').tap(tab);
const tower = () => tapEntry(startGame({ account: 'stage60' }), 'btn_cz').wait(0.5);

// Each case names a list in a reply, the call that fetches it, an entry to add, the cell that
// draws one entry, and the way to the screen. The added entry is a bare number where the list
// holds numbers, and otherwise an object with an id, key or type for the client not to know.
test.each<[list: string, call: Answer & Call, more: object | number, cell: string, open: () => Game]>([
  ['shopData', 'GetLeagueShopData', 1, 'offer', () => openHall().tap('btn_shop').wait(0.5)],
  ['pkShop', 'LadderShop', 1, 'offer', jump('stage600', 20004)],
  ['horseShopBuyStata', 'RanchShop', unknownHorse, 'stall', jump('stage300', 20007)],
  ['racecourseBuyStata', 'RanchData', unknownHorse, 'horse', jump('stage300', 20006)],
  ['horseTask', 'RanchData', unknownHorse, 'task', () => jump('stage300', 20006)().tap('btn_task')],
  ['hsGoodList', 'GetCurHsShopData', { propType: 199 }, 'good', market('btn_wjdu')],
  ['sbBuyStata', 'GetCurSbShopData', { key: UNKNOWN, value: 1 }, 'good', jump('stage1000', 10602)],
  ['AllLayerData', 'GetAllTowerTime', { id: UNKNOWN, lv: 1, seat: 99 }, 'czItem', tower],
  ['treasure', 'DragonTreasure', { cfgId: UNKNOWN }, 'treasure', () => {
    const game = tapEntry(startGame({ account: 'stage2000' }), 'btn_zt').tap('btn_zlbz');
    // The cells come only after a while, so the count must wait for the first of them.
    return game.until(() => game.find('treasure')).wait(0.5);
  }],
  ['starSoulShop', 'StarSoulShop', unknownHorse, 'offer', () => {
    const game = startGame({ account: 'stage2000' });
    // Opened through the shared service rather than by a button or a jump.
    featureServices.openStarSoulShop?.();
    return game.wait(1);
  }],
])('the rest of %s is shown when the server adds what the client lacks', (list, call, more, cell, open) => {
  const game = open();
  const shown = game.findAll(cell).length;
  // Without this an empty screen would pass, as none before equals none after.
  expect(shown).toBeGreaterThan(0);
  let told: Record<string, unknown[]> = {};
  refresh(call, {}, (reply) => told = reply as never);
  // The true reply is needed first, because the new answer is built from it.
  game.until(() => told[list]);
  // Keeps the entries already told and puts the unknown one last, so only that one can change the
  // outcome.
  changeAnswer(game, call, { [list]: [...told[list], more] } as Partial<ReplyOf<Answer>>);
  G.event.emit('loggedIn');
  refresh(call);
  // The same count shows both things: the unknown entry is left out, and it does not take the
  // known ones with it.
  expect(game.wait(0.5).findAll(cell)).toHaveLength(shown);
});
