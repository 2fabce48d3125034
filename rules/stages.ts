/** How the main stages grow. The curves have no end: past their last point they go on as they were going. */

export const stagesInChapter = 30;

export const chapterOf = (stage: number) => Math.ceil(stage / stagesInChapter);

/** Every tenth stage has a box, whose award can be claimed a second time. */
export const hasBox = (stage: number) => stage > 0 && stage % 10 === 0;

type Curve = readonly (readonly [at: number, value: number])[];

/** The value of a curve. Between two points it grows as a power of the place: a straight line on logarithmic paper. */
export function valueAt(curve: Curve, at: number): number {
  const beyond = curve.findIndex(([place]) => place >= at);
  const next = beyond < 0 ? curve.length - 1 : Math.max(1, beyond);
  const [[from, low], [to, high]] = [curve[next - 1], curve[next]];
  return low * (at / from) ** (Math.log(high / low) / Math.log(to / from));
}

/**
 * The powers that the stages ask for. The gifts for beginners make the first chapter steep. From stage 60 on, these are
 * the powers that the boss challenge recommends at the stages that open its bosses.
 */
const powers: Curve = [
  [1, 350],
  [3, 1100],
  [10, 9000],
  [15, 21_000],
  [20, 25_000],
  [30, 34_000],
  [60, 46_000],
  [120, 103_000],
  [300, 226_000],
  [900, 595_000],
  [2100, 1_661_400],
  [4600, 2_994_000],
  [8600, 4_327_000],
];

/** A team of this power wins the stage; one of half as much loses it. */
export const recommendedPower = (stage: number) => Math.round(valueAt(powers, stage));
