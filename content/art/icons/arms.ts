/** Arms and armour as signs for a value or a job. */
import { blob, form, join, mirrored, oval, palette, type Point, soft, star, strand,
  stroke } from '../board/index.ts';
import { weapons } from '../generals/weapons/index.ts';
import { gleam, type Icon, leaning } from './pieces.ts';

export const arms = {
  sword: () => leaning(weapons.sword('#dfe8f2'), 38, 0.84, -24, 28),
  bow: () => leaning(weapons.bow('#d0623a'), -38, 0.62),
  fan: () => leaning(weapons.fan(palette.white), 6, 0.96, -3, 29),
  spear: () => leaning(weapons.halberd('#e8e0f7'), 36, 0.58, -22, 28),
  shield: () =>
    leaning(
      join(
        form(soft([[-36, -36], [0, -46], [36, -36], [34, 10], [0, 46], [-34, 10]], 9), '#3d74b8'),
        stroke(soft([[-26, -27], [0, -34], [26, -27], [24, 6], [0, 33], [-24, 6]], 7), 4, palette.gold),
        form(soft(star(0, -2, 18, 8, 5), 3), palette.gold, 3),
        gleam('M20 -34L29 -30', 4.6),
      ),
      6,
    ),
  armour: () =>
    join(
      form(
        blob(mirrored([[0, -26], [16, -38], [42, -34], [44, -12], [30, -8], [30, 36], [0, 42]])),
        '#8fa2b8',
      ),
      ...[6, 20, 33].map((y) =>
        stroke(Array.from({ length: 4 }, (_, i) => `M${-28 + i * 14} ${y - 8}q7 9 14 0`).join(''), 2.8)
      ),
      form(oval(0, -10, 10), palette.gold, 3),
      gleam('M28 -28L36 -26', 5),
    ),
  helmet: () =>
    join(
      form(strand([[0, -30], [-14, -48], [-34, -42], [-42, -22]], [7, 13, 13, 3]), '#e2483a'),
      form(blob(mirrored([[0, -34], [28, -24], [38, 10], [34, 34], [22, 30], [20, 10], [0, 6]])), '#8fa2b8'),
      form(blob(mirrored([[0, -4], [24, 0], [40, 14], [22, 13], [0, 8]])), palette.gold, 3),
      gleam('M14 -24Q22 -19 25 -12', 5),
    ),
  crown: () =>
    leaning(
      join(
        form(soft([[-36, 28], [-44, -22], [-18, 0], [0, -36], [18, 0], [44, -22], [36, 28]], 5), '#ffc93f'),
        form(oval(0, 10, 8), '#e2483a', 3),
        ...[-20, 20].map((x) => form(oval(x, 14, 5), '#4fc795', 2.6)),
        ...([[-44, -24], [0, -38], [44, -24]] as Point[]).map(([x, y]) => form(oval(x, y, 6), '#ff8a7a', 3)),
      ),
      -5,
    ),
} satisfies Record<string, Icon>;
