/** Tails, around the rump. */
import { blob, curve, form, join, mix, shadeOf, soft, strand, stroke } from '../board/index.ts';

/**
 * Each tail is rooted a little to the right of 0 and runs to negative x, so a new one should keep
 * its root there to meet the rump.
 */
export const tails = {
  fan: (colour: string) =>
    join(
      ...([[-46, -6, 18, 23], [-40, -36, 18, 24], [-20, -60, 17, 22]] as const).map(([x, y, root, wide]) =>
        form(strand([[10, 6], [x * 0.5 - 2, y * 0.5 - 4], [x, y]], [root, wide, 7]), colour)
      ),
    ),
  // Each plume climbs to top before it drops to its tip: the first passes -57.6, -70 and ends at
  // -74.88, -4. Every second one is tinted, which keeps neighbours apart.
  sickle: (colour: string) =>
    join(
      ...([[-72, -4, -70], [-64, -32, -84], [-44, -54, -90], [-22, -62, -80]] as const).map((
        [x, y, top],
        i,
      ) =>
        form(
          strand([[12, 8], [x * 0.42, top * 0.74], [x * 0.8, top], [x * 1.04, y]], [18, 22, 20, 5]),
          i % 2 ? mix(colour, '#2f7d74', 0.45) : colour,
        )
      ),
    ),
  stub: (colour: string) =>
    form(soft([[8, 10], [-18, 8], [-12, -2], [-26, -10], [-8, -12], [-10, -26], [10, -14]], 4), colour),
  // The middle point lies above the straight line to the tip, so the feather arches before it
  // hangs: for -40, 30 it is -24, 1.
  droop: (colour: string) =>
    join(
      ...([[-40, 30], [-48, 12], [-38, -6]] as const).map(([x, y]) =>
        form(strand([[10, 0], [x * 0.6, y * 0.3 - 8], [x, y]], [16, 17, 5]), colour)
      ),
    ),
  /** Two plumes that curl over the back. */
  curl: (colour: string) =>
    join(
      form(strand([[12, 8], [-16, -8], [-34, -28], [-34, -52], [-18, -54]], [16, 19, 18, 14, 5]), colour),
      form(strand([[10, 12], [-22, 4], [-46, -8], [-56, -28], [-44, -38]], [15, 18, 17, 13, 5]), colour),
    ),
  puff: (colour: string) =>
    form(
      blob([[10, 10], [-12, 14], [-30, 6], [-40, -10], [-34, -28], [-18, -34], [-4, -30], [10, -14]]),
      colour,
    ),
  last: (colour: string) =>
    join(
      form(strand([[4, 4], [-16, -22], [-14, -52], [-30, -74]], [6, 18, 22, 5]), colour),
      stroke(curve([0, -4], [-14, -26], [-16, -54]), 2.4, shadeOf(colour)),
    ),
  // An empty drawing lets a caller treat a bird without a tail like the others.
  none: () => join(),
};

export type TailName = keyof typeof tails;
