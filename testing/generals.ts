/** Games in which the player has a general just so. */
import { addGeneral, type OwnedGeneral } from '#server/generals/roster/roster';
import { seat, seatCells } from '#server/generals/roster/seats';
import { featureServices } from '#shared/featureServices';
import { Battle, controller } from './battle.ts';
import { type Game, type GameOptions, startGame } from './game.ts';

export interface GeneralOptions extends Partial<OwnedGeneral> {
  /** Counters by item type, in place of those of the account. */
  items?: Record<number, number>;
  /** Further generals, by their ids. */
  others?: Record<number, Partial<OwnedGeneral>>;
}

/** The general, fresh but for `fields`, sits on the middle seat. The player has no others but those named. */
export function gameWithGeneral(id: number, { items, others, ...fields }: GeneralOptions = {}): Game {
  return startGame({
    prepare(context) {
      const { account } = context;
      Object.assign(account.generals, { owned: {}, seats: [] });
      for (const [key, changes] of Object.entries({ ...others, [id]: fields })) {
        Object.assign(addGeneral(context, Number(key)), changes);
      }
      Object.assign(account.items, items);
      seat(account, id, 5, 3);
    },
  });
}

/** Like `gameWithGeneral`, with the general's window open, as after a tap on him. */
export function generalWindow(id: number, options?: GeneralOptions): Game {
  const game = gameWithGeneral(id, options);
  featureServices.openGeneral?.(id);
  return game.until(() => game.find('UIgeneral')).wait(0.3);
}

/** The stats with which a general on the field fights now. */
export const seated = (game: Game, id: number) => ({ ...new Battle(game).general(id)._heroSxData });

/** A game in which these generals are seated, and no others. */
export function gameWithTeam(ids: readonly number[]): Game {
  return startGame({
    prepare(context) {
      const { account } = context;
      account.generals.seats = [];
      ids.forEach((id, place) => {
        const [row, column] = seatCells[place];
        if (!account.generals.owned[id]) addGeneral(context, id);
        seat(account, id, row, column);
      });
    },
  });
}

export const tapSeat = (game: Game, row: number, column: number): Game =>
  game.tapAt(controller()._roadObjArr[row][column].node.toWorld());

/** The window of a seated general of the account at stage 2000, which holds star souls and tokens. */
export function veteranWindow(prepare?: GameOptions['prepare']): { game: Game; id: number } {
  const game = startGame({ account: 'stage2000', prepare });
  const [{ id }] = game.account.generals.seats;
  featureServices.openGeneral?.(id);
  return { game: game.until(() => game.find('UIgeneral')).wait(0.3), id };
}
