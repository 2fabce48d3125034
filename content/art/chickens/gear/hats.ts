/** What chickens wear on their heads. 0, 0 lies between the eyes. */
import { bar, blob, curve, form, join, oval, palette, patch, place, type Point, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';
import { combRed, cord, quill, rivet, scattered, wood } from '../kit.ts';
import { hat } from './gear.ts';
import { band } from './masks.ts';

/**
 * The outline runs clockwise from the crown, down the right side, along the rim and back up the
 * left. The crown and the lowest rim point sit at x = 2, and the rim sags 7 below edge, so it
 * curves around the head. With top -54, wide 46 and edge -22, the right shoulder lands at 28.52,
 * -45, the side at 46, -34 and the rim's middle at 2, -15. Keep edge at least 22 below top: with
 * less, top + 9 drops beneath edge - 13 and the side of the dome folds back on itself.
 */
const dome = (top: number, colour: string, wide = 46, edge = -16) =>
  form(
    blob([
      [2, top],
      [wide * 0.62, top + 9],
      [wide, edge - 12],
      [wide + 2, edge],
      [2, edge + 7],
      [-wide, edge],
      [-wide + 2, edge - 13],
      [-wide * 0.6, top + 9],
    ]),
    colour,
  );

/**
 * The pod grows upwards from its root at 0, 0 and hooks to the right at the tip. Only the heights
 * follow length: 42 gives -16.8, -33.6 and -42, while the sideways steps 2, 8 and 18 and the
 * thicknesses stay the same, so a longer chilli looks slimmer and straighter. The stem cap is
 * painted last to cover the blunt root. Since the root is the origin, turn swings the pod around
 * its stem, and a caller's own place can set the root on a hood and turn it there. dragonHood does
 * just that and leaves turn at 0.
 */
const chilli = (length: number, colour = '#e2372f', turn = 0) =>
  place(
    join(
      form(
        strand([[0, 0], [2, -length * 0.4], [8, -length * 0.8], [18, -length]], [11, 15, 10, 2]),
        colour,
        3,
      ),
      form(oval(0, 2, 6, 5), '#4f9a3f', 2.6),
    ),
    0,
    0,
    turn,
  );

/**
 * Every hat rides on the face at depth 44, above the face at 40 and below horns at 46. The hat
 * helper takes no part or pivot, so bambooRotor spreads its result and adds both; its pivot 2, -60
 * lies on the line of the stalk, which stands at x = 2. Order inside a join hides loose ends:
 * knightHelmet paints its quills before the dome, and dragonHood its five back chillies before the
 * hood, so their roots vanish underneath. The hood's two green chillies come last and stand on
 * top. Bands follow the dome or cap they wrap, otherwise the cloth would cover them.
 */
export const hats = {
  bucket: hat(() =>
    place(
      join(
        cord('M-42 -14C-46 30 -20 52 8 50C34 48 48 22 44 -14', 3.4, '#d9dee6'),
        form(soft([[-36, -86], [36, -86], [48, -16], [-48, -16]], 8), wood),
        stroke('M-17 -82L-22 -20M0 -82L0 -18M17 -82L22 -20', 2.6, shadeOf(wood)),
        form(soft([[-39, -74], [39, -74], [41, -63], [-41, -63]], 3), '#9fb0c2', 3),
        form(soft([[-46, -34], [46, -34], [49, -22], [-49, -22]], 3), '#9fb0c2', 3),
      ),
      2,
      -2,
      -7,
    )
  ),
  wineCup: hat(() =>
    join(
      form(blob([[-20, -44], [24, -46], [20, -28], [2, -22], [-16, -27]]), '#fdf6ec', 3.2),
      stroke(curve([-17, -37], [2, -32], [21, -38]), 3.6, '#4f86c9'),
      form(oval(2, -46, 23, 7), '#fdf6ec', 3),
      patch(oval(2, -45, 18, 4.4), '#e0566a'),
      form(blob([[22, -50], [32, -52], [36, -42], [30, -38], [24, -42]]), '#e0566a', 2.4),
    )
  ),
  leatherCap: hat(() =>
    join(
      dome(-48, '#8a5434', 48, -14),
      stroke(curve([0, -46], [8, -34], [10, -12]), 3, '#5f3625'),
      form(blob([[-46, -22], [-32, -16], [-33, 12], [-43, 22], [-51, 4]]), '#8a5434', 3.2),
      rivet('#e9d3a6', 3),
    )
  ),
  bambooRotor: {
    ...hat(() =>
      join(
        dome(-50, '#f2d15c', 40, -22),
        bar(curve([2, -50], [2, -80]), 6, '#b98a3c'),
        form(blob([[2, -84], [-30, -94], [-74, -90], [-80, -82], [-50, -78], [2, -78]]), '#7fbf4f', 3.2),
        form(blob([[2, -84], [34, -82], [78, -92], [86, -84], [58, -74], [2, -78]]), '#a4d667', 3.2),
        place(rivet(combRed, 6), 2, -82),
      )
    ),
    part: 'plume',
    pivot: [2, -60] satisfies Point,
  },
  nightCap: hat(() =>
    join(
      form(
        blob([[-42, -18], [-34, -50], [-4, -70], [-34, -92], [-66, -84], [-70, -74], [-50, -76], [-40, -66], [
          6,
          -64,
        ], [38, -44], [46, -18], [2, -12]]),
        '#4d63b8',
      ),
      scattered(() => patch(soft(star(0, 0, 6, 2.8, 5), 1), palette.gold), [-14, -46], [12, -40], [26, -32]),
      band(-26, 13, '#fff6e6', 46),
      form(oval(-70, -76, 10), '#fff6e6', 3),
    )
  ),
  leafCap: hat(() =>
    join(
      dome(-52, '#fdf8ea', 43, -20),
      band(-30, 12, '#4fae7a', 45),
      form(strand([[2, -48], [20, -58], [30, -76]], [4, 19, 2]), '#78c850', 3),
      form(strand([[2, -48], [-16, -58], [-28, -72]], [4, 19, 2]), '#5fb04a', 3),
      stroke(curve([4, -50], [18, -60], [25, -70]), 2, '#3f7f3a'),
    )
  ),
  sprout: hat(() =>
    join(
      bar(curve([2, -36], [4, -52], [0, -62]), 5, '#8a5434'),
      form(strand([[0, -62], [14, -72], [30, -72]], [4, 17, 2]), '#78c850', 3),
      form(strand([[0, -62], [-12, -74], [-24, -74]], [4, 14, 2]), '#5fb04a', 3),
    )
  ),
  smithBand: hat(() =>
    join(
      form(strand([[-42, -24], [-62, -34], [-78, -26]], [9, 14, 4]), combRed, 3),
      form(strand([[-42, -22], [-62, -18], [-70, -4]], [9, 13, 4]), combRed, 3),
      band(-32, 14, combRed, 45),
    )
  ),
  whiteBand: hat(() =>
    join(
      form(strand([[-42, -24], [-64, -36], [-82, -28]], [9, 14, 4]), '#fff6e6', 3),
      form(strand([[-42, -22], [-66, -20], [-76, -4]], [9, 13, 4]), '#fff6e6', 3),
      band(-32, 14, '#fff6e6', 45),
      form(oval(8, -24, 8), combRed, 2.6),
    )
  ),
  minerHelmet: hat(() =>
    join(
      dome(-54, '#c98a3a', 46, -22),
      stroke(curve([2, -52], [6, -38], [6, -20]), 4, '#8a5428'),
      band(-30, 9, '#8a5428', 51),
      form(oval(14, -38, 14), '#d9dee6', 3.2),
      patch(oval(14, -38, 9), '#fff3b0'),
      patch(oval(17, -41, 3.4), '#ffffff'),
      stroke('M32 -52L41 -60M36 -38L48 -39M20 -58L23 -68', 4.5, '#fff3b0'),
    )
  ),
  officerHat: hat(() =>
    join(
      place(quill(64, combRed, 20), 18, -62, 18),
      form(
        soft([[-38, -24], [-34, -64], [-12, -74], [2, -62], [18, -76], [38, -64], [42, -24]], 9),
        '#3f3344',
      ),
      stroke(curve([-30, -46], [2, -40], [36, -46]), 3, '#6d5872'),
      band(-32, 13, palette.gold, 45),
      form(oval(12, -46, 9), combRed, 3),
      patch(oval(14, -48, 3), '#ffb3a0'),
    )
  ),
  peakedCap: hat(() =>
    join(
      dome(-52, '#c94a3a', 46, -20),
      band(-30, 10, '#7b2f33', 46),
      form(blob([[4, -22], [40, -28], [66, -16], [58, -9], [30, -10], [6, -14]]), '#4a3036', 3.2),
      form(oval(14, -36, 8), palette.gold, 2.6),
    )
  ),
  dragonHood: hat(() =>
    join(
      ...([[-46, 6, -112], [-48, -14, -92], [-44, -34, -66], [-28, -50, -42], [-8, -58, -20]] as const).map((
        [x, y, turn],
      ) => place(chilli(42), x, y, turn)),
      form(
        blob([[-44, -6], [-42, -40], [-10, -62], [34, -58], [64, -42], [78, -26], [70, -14], [40, -22], [2,
          -26], [-26, -18], [-36, 6]]),
        '#e2372f',
      ),
      form(oval(8, -50, 12, 11), '#fff6d8', 3),
      patch(oval(11, -49, 5), '#3b1a24'),
      form(oval(38, -47, 10, 9), '#fff6d8', 3),
      patch(oval(40, -46, 4), '#3b1a24'),
      patch(oval(66, -32, 3, 2.4), '#7a1f26'),
      patch(oval(74, -26, 2.4, 2), '#7a1f26'),
      form(soft([[36, -20], [44, -20], [40, -8]], 2), '#ffffff', 2.4),
      form(soft([[54, -20], [62, -18], [57, -7]], 2), '#ffffff', 2.4),
      place(chilli(50, '#5fae45'), -6, -58, -34),
      place(chilli(46, '#5fae45'), 30, -60, 4),
    )
  ),
  knightHelmet: hat(() =>
    join(
      place(quill(54, '#ffcf4a', 24), -6, -48, -34),
      place(quill(58, '#fff3dc', 22), 2, -48, -12),
      dome(-54, '#5f8fd6', 47, -18),
      form(soft([[-4, -54], [10, -55], [16, -16], [2, -4], [-2, -16]], 4), palette.gold, 3),
      band(-27, 9, palette.gold, 48),
    )
  ),
  lotusLeaf: hat(() =>
    join(
      form(
        blob([[-66, -26], [-54, -46], [-22, -58], [8, -62], [44, -54], [70, -32], [56, -22], [36, -28], [22,
          -16], [2, -26], [-20, -14], [-36, -26], [-54, -18]]),
        '#5fae55',
      ),
      stroke('M4 -58L-50 -30M4 -58L-18 -22M4 -58L20 -24M4 -58L56 -32', 2.8, '#3f8545'),
      bar(curve([4, -58], [8, -72], [0, -80]), 6, '#5fae55'),
    )
  ),
  courierCap: hat(() =>
    join(
      dome(-50, '#e2a93b', 45, -20),
      band(-30, 10, '#8a5434', 46),
      place(quill(40, '#fff3dc', 15), -26, -34, -30),
      form(oval(14, -34, 7), combRed, 2.6),
    )
  ),
  plateHat: hat(() =>
    place(
      join(
        form(oval(0, -44, 44, 12), '#fdf8ea'),
        patch(oval(0, -46, 30, 6.5), '#cfe0f2'),
        form(oval(-8, -54, 12, 9), '#e9b455', 3),
        form(strand([[4, -50], [16, -58], [28, -54]], [8, 11, 4]), '#5fae45', 2.8),
        form(oval(10, -50, 8, 6), combRed, 2.6),
      ),
      2,
      2,
      -6,
    )
  ),
} satisfies Record<string, ReturnType<typeof hat>>;
