import type { Context } from '../../core/index.ts';
import { diligentTeam, ownedAt } from './diligent.ts';
import { addGeneral } from './roster.ts';
import { seat, seatCells } from './seats.ts';

/** A new player's only general, whom the tutorial seats. */
const FIRST_GENERAL = 1;

/** The best generals are seated and raised for the next stage; the others wait on the bench. */
export function prepareGenerals(context: Context, stage: number): void {
  if (stage === 0) return void addGeneral(context, FIRST_GENERAL);
  const { ids, level, rank, equipment } = diligentTeam(stage + 1);
  for (const { id } of ownedAt(stage + 1)) {
    const general = addGeneral(context, id);
    const place = ids.indexOf(id);
    if (place < 0) continue;
    general.level = level - 1;
    general.jjLevel = general.jjStarLv = rank;
    general.limitLv = level <= 100 ? Math.ceil(level / 20) * 20 : 100 * (rank + 1);
    general.equipList.fill(equipment);
    const [row, column] = seatCells[place];
    seat(context.account, id, row, column);
  }
}
