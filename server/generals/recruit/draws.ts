import { generalNpc } from '#content/tables/generals/cast';
import type { Chance } from '#rules/chance';
import { recruitOdds } from '#rules/recruiting';

/** Draws in a row that gave no mythic general (`maxPeak`), and no legendary one (`minPeak`). */
export interface Drought {
  maxPeak: number;
  minPeak: number;
}

const { mythic, legend } = recruitOdds;

export function guaranteedQuality({ maxPeak, minPeak }: Drought): number | undefined {
  const untilMythic = mythic.within - maxPeak, untilLegend = legend.within - minPeak;
  if (untilMythic <= 1) return mythic.quality;
  // One card cannot keep both promises, so where they would meet, the lesser is kept a draw early.
  return untilLegend <= 1 || (untilLegend === 2 && untilMythic === 2) ? legend.quality : undefined;
}

/** Counts a drawn quality towards the guarantees. */
export function countDraw(drought: Drought, quality: number): void {
  drought.maxPeak = quality === mythic.quality ? 0 : drought.maxPeak + 1;
  drought.minPeak = quality === legend.quality ? 0 : drought.minPeak + 1;
}

/** The id of a general; within a quality all are equally likely. `mythicBonus` raises that weight, in percent. */
export function drawGeneral(chance: Chance, drought: Drought, mythicBonus = 0): number {
  const weightOf = (odds: { percent: number }) =>
    odds.percent * (odds === mythic ? 1 + mythicBonus / 100 : 1);
  const quality = guaranteedQuality(drought)
    ?? chance.weighted(Object.values(recruitOdds), weightOf).quality;
  countDraw(drought, quality);
  return chance.pick(generalNpc.filter((general) => general.quality === quality)).id;
}
