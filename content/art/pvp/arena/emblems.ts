/** The arena's six tiers: it begins with an egg in the straw and ends with a phoenix. */
import { type Art, bar, blob, form, ink, join, lightOf, mirrored, oval, patch, place, type Point, soft, star,
  strand, stroke } from '../../board/index.ts';
import { bothSides, face, gleam, sparkle } from '../../icons/pieces.ts';

/**
 * Composes six badges around 0, 0 from shared bird parts, with later parts covering earlier ones.
 * The head, comb, eyes and beak make up a bird, or a plainer chick, and shield sets that hero on a
 * plate between feathers. The order of the exported list is the order of the tiers, and each step
 * up adds feathers, sterner brows or ornaments.
 */
const beak = (size: number) =>
  form(soft([[-9 * size, 4], [9 * size, 4], [0, 4 + 12 * size]], 3), '#f79a2b', 3);

/**
 * Brows slope down towards the beak, more steeply as the number grows: 5 puts the outer end at -17
 * and the inner at -8.5. Zero leaves them out. The white glint is shifted the same way in both
 * eyes, as from one light.
 */
const eyes = (gap: number, brows = 0) =>
  bothSides((side) =>
    join(
      patch(oval(side * gap, -3, 4.8, 6.2), ink),
      patch(oval(side * gap + 2, -5.4, 1.8), '#ffffff'),
      brows > 0 && stroke(`M${side * (gap + 8)} ${-12 - brows}L${side * (gap - 6)} ${brows / 2 - 11}`, 4),
    )
  );

/**
 * Its ends at y -10 lie inside the head, which is drawn afterwards and hides them.
 */
const comb: Point[] = [[-13, -10], [-17, -26], [-6, -21], [0, -34], [7, -21], [17, -26], [13, -10]];
const head = blob([[0, -24], [21, -10], [25, 12], [14, 26], [-14, 26], [-25, 12], [-21, -10]]);

/**
 * Whatever is passed as `behind` goes first, so the comb and head cover its foot.
 */
const bird = (feathers: string, brows: number, behind?: Art) =>
  join(
    behind,
    form(soft(comb, 3), '#e2483a', 3),
    form(head, feathers),
    eyes(11, brows),
    beak(1),
    bothSides((side) => patch(oval(side * 18, 8, 5, 3.4), '#f2604e', 0.5)),
  );

const chick = join(
  form(head, '#ffdc5e'),
  stroke('M0 -24Q-5 -34 -11 -32M0 -24Q3 -36 9 -36', 4),
  eyes(9),
  beak(0.8),
);
const crown = form(
  soft([[-18, -24], [-25, -46], [-10, -35], [0, -50], [10, -35], [25, -46], [18, -24]], 4),
  '#ffe27a',
);
/**
 * The root is near 0, 0, so copies turned about that point spread into a fan.
 */
const plume = join(
  form(strand([[0, -10], [0, -32], [0, -52]], [8, 14, 6]), '#ff8a3c', 3),
  patch(oval(0, -43, 3.4, 5), '#5fd0f0'),
);

/**
 * Each further feather starts 10 higher and points more steeply: the first ends at 49, 2 and the
 * fourth at 40, -37.
 */
const wings = (feathers: number, colour: string) =>
  bothSides((side) =>
    join(...Array.from({ length: feathers }, (_, i) =>
      form(
        strand(
          [[side * 26, 22 - i * 10], [side * (41 - i), 14 - i * 12], [side * (49 - i * 3), 2 - i * 13]],
          [13, 14, 3],
        ),
        colour,
        3,
      )))
  );

/**
 * Feathers start at x 26, inside the plate, which therefore has to be drawn over them.
 */
function shield(colour: string, trim: string, feathers: number, hero: Art): Art {
  const outline = soft([[-33, -24], [0, -33], [33, -24], [31, 14], [0, 42], [-31, 14]], 9);
  return join(
    wings(feathers, lightOf(trim)),
    form(outline, colour),
    place(stroke(outline, 3.6, trim), 0, 0, 0, 0.84),
    place(hero, 0, 0, 0, 0.8),
  );
}

/**
 * The egg reaches down to y 20, and the front straw, drawn later, covers its lower end.
 */
const nest = join(
  ...[-34, -20, 20, 34].map((x, i) => bar(`M${x * 0.7} 20L${x * 1.25} ${i % 3 ? -2 : 10}`, 4, '#e8c86a')),
  form(blob(mirrored([[0, -39], [17, -24], [23, -2], [15, 16], [0, 20]])), '#fff3dc'),
  face(0, -10, 0.8, 'sleepy'),
  form(blob([[-40, 12], [-20, 19], [0, 15], [20, 19], [40, 12], [31, 35], [0, 41], [-31, 35]]), '#d9b45a'),
  stroke('M-28 22L-16 33M-6 22L4 35M12 34L28 21', 3, '#a87a2f'),
);

/** Each about 100 across, around 0, 0. */
export const emblems: Art[] = [
  nest,
  shield('#b9713f', '#6fa43a', 1, chick),
  shield('#e8934e', '#3f9a88', 2, bird('#ffe9c9', 0)),
  join(shield('#b9c9dc', '#5f7fae', 3, bird('#ffffff', 3)), gleam('M20 -22L25 -17', 4)),
  join(shield('#ffc23a', '#c9702a', 4, bird('#ff6f52', 4, crown)), sparkle(36, -34, 8)),
  join(
    form(soft(star(0, -2, 49, 40, 14), 3), '#ffe9a0', 3),
    shield(
      '#e2483a',
      '#ffd45c',
      4,
      bird('#ffd23f', 5, join(...[-40, -20, 0, 20, 40].map((turn) => place(plume, 0, 4, turn)))),
    ),
    sparkle(36, -34, 8),
  ),
];
