/** Replies may say less, or more, than those of the server beside this client. */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { heldOf } from '#kit';
import { pushFrame } from '#protocol/calls';
import { itemType } from '#rules/items';
import { ownedGeneral, powerOf } from '#server/generals/roster/roster';
import { startGame, tapEntry } from '#testing';
import { generalWindow } from '#testing/generals';
import { changeAnswer } from '#testing/standIns';

test('the free draw of astrology costs nothing, though the reply names a price', () => {
  const game = startGame({
    account: 'stage2000',
    prepare: ({ account }) => account.items[itemType.astrologyCoin] = 3,
  });
  changeAnswer(game, 'DrawStarSouls', { astrologyCoin: 1 });
  tapEntry(game, 'btn_zm').tap('btn_xinghun').wait(0.3);
  game.tap('btn_once').wait(0.5);
  expect(heldOf(itemType.astrologyCoin)).toBe(3);
  game.until(() => game.find('panel_one/mingwen'), 2).tap('UIGetXinghun/bg').tap('btn_once').wait(0.5);
  expect(heldOf(itemType.astrologyCoin)).toBe(2);
});

test('a push of tokens leaves the refining stones alone, and an empty one the tokens too', () => {
  const game = startGame({ account: 'stage2000' });
  const { heroTokenMap } = PDA.heroToken;
  for (const push of [{ heroTokenMap }, {}]) game.network.inject(pushFrame('HeroToken', push));
  game.wait(0.5);
  expect([PDA.heroToken.heroTokenMap, heldOf(itemType.tokenStone)]).toEqual([heroTokenMap, 1000]);
});

test('a forging that is silent about the power leaves the window with the right one', () => {
  const game = generalWindow(9, {
    level: 699,
    jjLevel: 6,
    limitLv: 700,
    equipList: [640, 640, 640, 640],
    items: { 2000: 5000 },
  });
  changeAnswer(game, 'ForgeEquip', { power: 0 });
  game.tap('btn_equip').tap('equip_1').tap('btn_equipsz').wait(0.5);
  const general = ownedGeneral(game.account, 9);
  expect([general.foundryDeplete, g_DataMgr.generalRecord(9)?.power]).toEqual([
    [1, 0, 0, 0],
    powerOf(general),
  ]);
});
