import { generalNpc } from '#content/tables/generals/cast';
import type { Chance } from '#rules/chance';
import { KOI_PERCENT } from '#rules/generals/koiPond';
import { recruitOdds } from '#rules/recruiting';
import { drawGrade, type Drought } from '../guarantees.ts';

const { mythic, legend, epic, rare } = recruitOdds;

/** What makes one player's mythic draws differ from another's. */
export interface Luck {
  /** Raises their weight, in percent. */
  mythicBonus?: number;
  /** A general above the mythic quality joins them once he is owned. */
  owns?(id: number): boolean;
  koi?: number;
}

/** The id of a general. Within a quality all but the koi general are equally likely. */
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
