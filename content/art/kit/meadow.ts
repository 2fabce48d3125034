/** A painting in the colours of the paper: a hen and her chicks on their way home. */
import type { Drawing } from '../../recipes.ts';
import { blob, box, group, mix, oval, palette, soft } from '../board/index.ts';
import { drawMany } from '../places/brush.ts';
import { fill, line, piece } from './surfaces.ts';

/**
 * Halfway between the two papers, for what lies at the back.
 */
const far = mix(palette.paper, palette.paperDark, 0.5);
/**
 * Used for the ground, and again for eyes and wing, which therefore look like gaps in the figures.
 */
const near = palette.paperDark;
/**
 * The painting's own soft brown, not the ink of the board that other drawings import.
 */
const ink = mix(palette.paperDark, palette.wood, 0.26);

/** She walks to the right, with her feet at 0, 0. */
const hen = (x: number, y: number) =>
  group(
    line('M-8 -12L-12 0h13M12 -12L16 0h13', 4, ink)
      + fill(blob([[-26, -26], [-64, -44], [-76, -60], [-60, -66], [-24, -46]]), ink)
      + fill(blob([[-24, -36], [-54, -68], [-56, -86], [-42, -84], [-14, -48]]), ink)
      + fill(
        blob([[-38, -36], [-8, -42], [14, -56], [20, -78], [46, -78], [46, -50], [36, -22], [8, -8], [-24,
          -13]]),
        ink,
      )
      + fill(oval(33, -80, 15), ink) + fill(oval(24, -96, 6), ink) + fill(oval(33, -99, 7), ink)
      + fill(oval(42, -94, 5), ink) + fill(oval(47, -66, 4, 7), ink)
      + fill(soft([[46, -84], [61, -78], [46, -73]], 2), ink)
      + fill(oval(37, -83, 3), near) + fill(blob([[-22, -34], [4, -38], [14, -26], [-6, -18]]), near),
    x,
    y,
  );

/**
 * Like the hen it faces right and stands with its feet at 0, 0, so both can be set on the ground
 * by one point.
 */
const chick = (x: number, y: number) =>
  group(
    line('M-4 -6V0h6M6 -6V0h6', 3, ink) + fill(oval(0, -15, 15, 12), ink) + fill(oval(10, -29, 11), ink)
      + fill(soft([[18, -32], [28, -28], [18, -24]], 1), ink) + fill(oval(13, -31, 2), near),
    x,
    y,
  );

/**
 * The stem is at 0, 0, so a turn swings the leaf around the place where it grows.
 */
const leaf = (x: number, y: number, turn: number) =>
  group(fill(blob([[0, 0], [20, -7], [46, 0], [20, 7]]), ink), x, y, 1, turn);

/**
 * At a height of 168 there are four joints, 42 apart and 39 long, with gaps of 3 between them.
 * Four leaves follow from y -142 downwards in steps of 26, in turn to the left and to the right,
 * and one more sits on the tip. The foot stays at y 214 whatever the lean.
 */
const bamboo = (x: number, height: number, lean: number) =>
  group(
    drawMany(4, (i) => fill(box(-5, -height * (i + 1) / 4, 10, height / 4 - 3, 3), ink))
      + drawMany(Math.floor(height / 34), (i) => leaf(0, 26 - height + 26 * i, i % 2 ? 24 : 152))
      + leaf(0, -height, -50),
    x,
    214,
    1,
    lean,
  );

/**
 * Painted from back to front: disc, hills, ground, then the figures. Their feet at 220 and 222
 * fall inside the ground. The hen has the largest x because they walk to the right and the chicks
 * follow her.
 */
export const meadow = (): Drawing =>
  piece(
    560,
    250,
    0,
    fill(oval(132, 64, 38), far),
    fill(blob([[60, 226], [140, 122], [220, 164], [330, 104], [440, 166], [500, 226], [280, 236]]), far),
    fill(
      blob([[6, 228], [150, 202], [290, 210], [430, 198], [554, 226], [420, 244], [280, 248], [130, 244]]),
      near,
    ),
    bamboo(462, 168, 3),
    bamboo(500, 120, 10),
    hen(330, 220),
    chick(244, 220),
    chick(198, 222),
    chick(122, 222),
  );
