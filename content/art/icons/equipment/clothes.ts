/** What generals wear, in eight tiers each. */
import { blob, box, form, join, lightOf, mirrored, mix, oval, patch, place, shadeOf, soft, strand,
  stroke } from '../../board/index.ts';
import { bothSides, dark, gleam, leaning, sparkle } from '../pieces.ts';
import { type Drawer, flames, halo, jewel, wings } from './tiers.ts';

export const clothes: Drawer = (level, { main, trim, gem, cloth }) =>
  join(
    halo(level),
    leaning(
      join(
        level >= 6
          && form(blob(mirrored([[0, -34], [30, -30], [44, 40], [22, 36], [0, 42]])), shadeOf(cloth)),
        form(
          soft([
            [-16, -36],
            [-34, -30],
            [-46, 0],
            [-30, 7],
            [-24, -8],
            [-27, 42],
            [27, 42],
            [24, -8],
            [30, 7],
            [46, 0],
            [34, -30],
            [16, -36],
            [0, -26],
          ], 6),
          cloth,
        ),
        level >= 3
          ? join(
            form(blob(mirrored([[0, -22], [18, -27], [25, -6], [22, 16], [0, 20]])), main),
            stroke('M-20 -4Q0 4 20 -4M-19 6Q0 14 19 6', 2.8, shadeOf(main)),
          )
          : stroke('M-14 -33L5 -2M14 -33L-4 -10', 7, trim),
        level === 1
          && join(patch(box(8, 20, 13, 12, 2), lightOf(main)), stroke(box(8, 20, 13, 12, 2), 2.4, trim)),
        form(box(-27, 14, 54, 10, 4), trim, 3),
        level >= 4
          && bothSides((side) =>
            form(blob([[side * 16, -34], [side * 36, -39], [side * 50, -18], [side * 33, -10]]), main)
          ),
        wings(level, 35, -27, 0.42, trim),
        flames(level, [[-33, -35], [33, -35]], '#ffb23f'),
        jewel(level, 0, -10, gem, 8),
        form(oval(0, 19, 7.5), level > 1 ? trim : main, 3),
        level > 2 && gleam('M13 -20L17 -18', 4),
      ),
      0,
      0.94,
      0,
      -1,
    ),
  );
export const helmet: Drawer = (level, { main, trim, gem, cloth }) =>
  join(
    halo(level),
    leaning(
      join(
        level >= 4 && form(strand([[0, -28], [-10, -50], [-30, -48], [-40, -26]], [8, 14, 15, 3]), cloth),
        level >= 5
          && bothSides((side) =>
            form(
              strand([[side * 28, -8], [side * 44, -16], [side * 46, -40]], [16, 14, 2]),
              level === 5 ? trim : mix(trim, '#fff6e2', 0.3),
            )
          ),
        flames(level, [[-15, -31], [15, -31]], '#ffb23f'),
        level >= 2
          && form(
            soft([[-34, 4], [34, 4], [37, 38], [20, 42], [15, 20], [-15, 20], [-20, 42], [-37, 38]], 6),
            cloth,
          ),
        form(blob(mirrored([[0, -34], [26, -26], [38, 4], [36, 16], [0, 12]])), main),
        stroke('M0 -32V6', 3.4, shadeOf(main)),
        form(
          blob(mirrored(
            level === 1
              ? [[0, 2], [30, 4], [46, 18], [28, 22], [0, 21]]
              : [[0, -3], [26, 0], [42, 14], [24, 15], [0, 10]],
          )),
          trim,
          3,
        ),
        level >= 3 && form(oval(0, -36, 6), trim, 3),
        jewel(level, 0, -4, gem, 9),
        gleam('M14 -23Q23 -17 27 -8', 4.6),
      ),
      -4,
      0.96,
      0,
      3,
    ),
  );
export const boots: Drawer = (level, { main, trim, gem, cloth }) => {
  const boot = join(
    level >= 5
      && join(
        ...[0, 1, 2].slice(0, level - 3).map((i) =>
          form(
            strand([[-14, -14 + i * 8], [-28, -20 + i * 9], [-42 + i * 4, -32 + i * 11]], [9, 13, 3]),
            trim,
            3,
          )
        ),
      ),
    form(
      soft(
        level === 1
          ? [[-18, -8], [10, -8], [14, 8], [38, 14], [40, 30], [-20, 30]]
          : [[-18, -38], [14, -38], [13, 4], [36, 12], level >= 6 ? [48, 2] : [42, 18], [40, 30], [-20, 30]],
        7,
      ),
      level > 2 ? main : cloth,
    ),
    form(box(-23, 26, 66, 10, 4), dark(trim), 3),
    form(
      soft(
        level === 1
          ? [[-21, -14], [13, -14], [13, -4], [-21, -4]]
          : [[-22, -44], [18, -44], [16, -29], [-20, -29]],
        4,
      ),
      trim,
      3,
    ),
    level > 1 && stroke('M-16 4Q0 10 12 4', 3.4, shadeOf(main)),
    jewel(level, -2, -14, gem, 8),
    level > 3 && form(oval(30, 19, 5), trim, 3),
    gleam(level === 1 ? 'M24 14L30 16' : 'M7 -22V-8', 4),
  );
  return join(
    halo(level),
    leaning(
      join(
        flames(level, [[-24, 22], [-34, 30]], '#ffb23f'),
        place(boot, -9, -7, 0, 0.84),
        place(boot, 5, 8, 0, 0.9),
      ),
      0,
      0.98,
      level === 1 ? -3 : 0,
      level === 1 ? -6 : 0,
    ),
    level === 8 && sparkle(34, -32, 9),
  );
};
