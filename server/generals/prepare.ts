import { generalNpc } from '#content/tables/generals/cast';
import { TOP_LEVEL } from '#content/tables/generals/growth';
import type { Context } from '../core/index.ts';
import { addGeneral } from './roster.ts';
import { seat, seatCells } from './seats.ts';

const starters = [2, 3, 1];

/** The stage from which a diligent player has drawn the first general of a quality, and then one more. */
const draws = { 3: [4, 4], 4: [8, 10], 5: [20, 30], 6: [50, 90], 7: [600, 500] };

function ownedAt(stage: number) {
  return generalNpc.filter((row) => {
    const [first, every] = draws[row.quality];
    const place = generalNpc.filter(({ id, quality }) => quality === row.quality && id < row.id).length;
    return starters.includes(row.id) || stage >= first + place * every;
  });
}

/** The best generals are seated and levelled; the others wait on the bench. */
export function prepareGenerals(context: Context, stage: number): void {
  const owned = ownedAt(stage).sort((one, other) => other.quality - one.quality);
  const team = stage === 0 ? starters : owned.slice(0, seatCells.length).map(({ id }) => id);
  for (const { id } of owned) {
    const general = addGeneral(context, id);
    const place = team.indexOf(id);
    if (place < 0) continue;
    general.level = Math.min(Math.floor(stage * 0.9), TOP_LEVEL - 1);
    const shown = general.level + 1;
    general.jjLevel = general.jjStarLv = Math.floor((shown - 1) / 100);
    general.limitLv = shown <= 100 ? Math.ceil(shown / 20) * 20 : 100 * (general.jjLevel + 1);
    general.equipList.fill(Math.min(Math.floor(stage / 5), 560));
    const [row, column] = seatCells[place];
    seat(context.account, id, row, column);
  }
}
