import { generalNpc } from '#content/tables/generals/cast';
import type { Chance } from '#rules/chance';
import { recruitOdds } from '#rules/recruiting';
import { drawGrade, type Drought } from '../guarantees.ts';

const { mythic, legend, epic, rare } = recruitOdds;

/** So many percent of the mythic draws give the koi general outright; he also has his share of the others. */
const KOI_PERCENT = 50;

/** What makes one player's mythic draws differ from another's. */
export interface Luck {
  /** By how many percent the weight of a mythic draw is raised. */
  mythicBonus?: number;
  /**
   * Whether the player owns a general. One above the mythic quality can come with a mythic draw only once he is owned.
   */
  owns?(id: number): boolean;
  koi?: number;
}

/** Draws a general, and returns his id. Within a quality all but the koi general are equally likely. */
export function drawGeneral(
  chance: Chance,
  drought: Drought,
  { mythicBonus = 0, owns, koi }: Luck = {},
): number {
  const grade = drawGrade<{ quality: number; percent: number }>(
    chance,
    [mythic, legend, epic, rare],
    drought,
    (odds) => odds.percent * (odds === mythic ? 1 + mythicBonus / 100 : 1),
  );
  const isMythic = grade === mythic;
  if (isMythic && koi && chance.percent(KOI_PERCENT)) return koi;
  const candidates = generalNpc.filter(({ id, quality }) =>
    quality === grade.quality || (isMythic && quality > grade.quality && owns?.(id))
  );
  return chance.pick(candidates).id;
}
