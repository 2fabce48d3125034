import { type Account, refuse } from '../../core/index.ts';
import { ownedGeneral } from './roster.ts';

/** The nine seats of every map as row and column, in the order in which a good player fills them. */
export const seatCells = [[3, 3], [5, 3], [7, 3], [5, 1], [5, 5], [3, 1], [3, 5], [7, 1], [7, 5]] as const;

/** Seats a general. The one who sat there takes his old seat, or leaves the field if there was none. */
export function seat(account: Account, id: number, posx: number, posy: number): void {
  ownedGeneral(account, id);
  if (!seatCells.some(([row, column]) => row === posx && column === posy)) refuse('这里不能上阵武将');
  const { seats } = account.generals;
  const own = seats.find((entry) => entry.id === id);
  const taken = seats.find((entry) => entry.posx === posx && entry.posy === posy);
  if (own) {
    if (taken) Object.assign(taken, { posx: own.posx, posy: own.posy });
    Object.assign(own, { posx, posy });
  } else if (taken) taken.id = id;
  else seats.push({ id, posx, posy });
}

export function unseat({ generals }: Account, id: number): void {
  if (!generals.seats.some((entry) => entry.id === id)) refuse('该武将未上阵');
  generals.seats = generals.seats.filter((entry) => entry.id !== id);
}
