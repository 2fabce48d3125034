/*
 * Plays the purchase dialog in a started game. `offer` opens it over known holdings; the tests
 * then type and tap, and check the field, the total and what reached `buyCall`.
 */
import { expect, test, vi } from 'vitest';
import { Label } from '#engine';
import { itemType } from '#rules/items';
import { startGame } from '#testing';
import { type QuantityOffer, UI_BuyAlert } from './UI_BuyAlert.ts';

const { yxCoin, jjCoin, zmCoin } = itemType;

/** A shop's offer for 10 soul coins a piece, to a player with 35 of them and plenty of jade. */
function offer(terms: Partial<QuantityOffer>) {
  const game = startGame({
    prepare: ({ account }) => Object.assign(account.items, { [jjCoin]: 35, [yxCoin]: 9999 }),
  });
  const buyCall = vi.fn<(quantity: number) => void>();
  UI_BuyAlert.show({ propId: zmCoin, shop: true, costPropId: jjCoin, singlePrice: 10, buyCall, ...terms });
  return { game, buyCall };
}

// 50 is cut to the limit of 3. Text that is not a whole number of at least 1 leaves the 2
// standing, and the end of the edit writes it back into the field.
test.each([['50', 3], ['abc', 2], ['1.5', 2], ['0', 2], ['-1', 2], ['', 2], ['1', 1]])(
  'typing "%s" over a 2, with at most 3, buys %i',
  (text, bought) => {
    const { game, buyCall } = offer({ targetNum: 2, maxBuyNum: 3 });
    expect(game.type('Putnum', text).get('Putnum').getString()).toBe(String(bought));
    game.tap('btn_true');
    // The jade stays at 9999 because the dialog takes no payment itself: it hands the quantity to
    // `buyCall` and closes.
    expect([buyCall.mock.calls, game.find('UIBuyAlert'), game.account.items[yxCoin]]).toEqual([
      [[bought]],
      undefined,
      9999,
    ]);
  },
);

test('without a limit, 1 and the holdings of the paying item are the bounds', () => {
  const { game, buyCall } = offer({ maxBuyNum: 0 });
  const total = () => [
    game.get('UIBuyAlert/price').getString(),
    game.get('UIBuyAlert/price').require(Label).style.colour,
  ];
  expect(game.tap('btn_sub').sees('购买数量不能为零！')).toBe(true);
  // From 1, two taps reach 3 for 30 coins; the third would need 40 of the 35 held and changes
  // nothing.
  game.tap('btn_add').tap('btn_add').tap('btn_add');
  expect(total()).toEqual(['x30', '#ffffff']);
  // Typing is not bound by the holdings: 4 is accepted, its total of 40 turns red, and confirming
  // is refused.
  game.type('Putnum', '4').tap('btn_true');
  expect([total(), buyCall.mock.calls]).toEqual([['x40', '#ff0000'], []]);
});
