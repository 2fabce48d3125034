/** Opens the secret area, the pavilion, the lanterns or the boxes, on a prepared account that has the event. */
import type { MainButtonName } from '#core/navigation/mainButtons';
import { heldOf } from '#kit';
import type { ActivityName } from '#rules/activities';
import { type CounterKey, itemType } from '#rules/items';
import { type Game, type GameOptions, startGame } from './game.ts';
import { tapEntry } from './mainScreen.ts';

/**
 * Makes the function that opens an event. The player holds `held` of its draw item, and `own` is written into the
 * server's record of the event.
 */
const opener =
  (name: ActivityName, account: GameOptions['account'], button: MainButtonName, item: CounterKey) =>
  (held: number, own: object = {}): Game => {
    const game = startGame({
      account,
      prepare({ account: { items, activities } }) {
        items[itemType[item]] = held;
        Object.assign(activities[name]?.own ?? {}, own);
      },
    });
    return tapEntry(game, button).wait(0.5);
  };

export const openSecretArea = opener('secretArea', 'stage8600', 'btn_uncharted', 'wishStone');
export const openPavilion = opener('pavilion', 'stage1000', 'btn_hidden', 'xhKeys');
export const openLanterns = opener('lanterns', 'stage600', 'btn_golden', 'firecrackers');
export const openBoxes = opener('treasureBoxes', 'stage600', 'btn_precious', 'treasureCoin');

/** Every counter as the client and as the server have it, for a test to compare. */
export function purses({ account: { items } }: Game): { client: number[]; server: number[] } {
  const types = Object.values(itemType).filter((type) => type !== itemType.expNum);
  return { client: types.map(heldOf), server: types.map((type) => items[type] ?? 0) };
}
