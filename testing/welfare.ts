import type { MainButtonName } from '#core/mainEntries';
import { type Context, itemType } from '#server/core/index';
import { type Game, type GameOptions, startGame } from './game.ts';
import { tapEntry } from './mainScreen.ts';

/** Opens a feature for a player who has vouchers enough for all its packs. */
export function goShopping(button: MainButtonName, { prepare, ...options }: GameOptions = {}): Game {
  const prepareWithVouchers = (context: Context) => {
    context.grant([[itemType.voucher, 100_000]]);
    prepare?.(context);
  };
  return tapEntry(startGame({ account: 'stage30', prepare: prepareWithVouchers, ...options }), button).wait(
    0.5,
  );
}

/** Taps a price, agrees to pay it with vouchers, and takes the goods. */
export function buyWithVouchers(game: Game, button: Parameters<Game['tap']>[0] = 'btn_buy'): Game {
  game.tap(button).wait(0.3);
  if (game.find('btnOK')) game.tap('btnOK');
  return game.acceptReward().wait(0.3);
}
