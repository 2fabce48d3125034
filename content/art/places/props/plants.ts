/** What grows near the ground. */
import { blob, curve, form, join, mix, oval, patch, place, type Point, shadeOf, soft, strand,
  stroke } from '../../board/index.ts';
import { darker, paler } from '../brush.ts';
import { cloud } from './foliage.ts';
import { type Thing, thing } from './thing.ts';

export const plants = {
  reeds: thing(
    58,
    0.6,
    ({ leaves }) =>
      join(
        ...[-34, -16, 2, 20, 38].map((x, i) =>
          form(
            strand([[x * 0.6, 4], [x, -60], [x * 1.7, -112 - (i * 23) % 40]], [9, 13, 3]),
            i % 2 ? leaves : shadeOf(leaves),
            3,
          )
        ),
        ...([[-10, -130], [18, -152]] as Point[]).map(([x, y]) =>
          join(
            stroke(`M${x * 0.5} 0L${x} ${y}`, 5, '#6f7a3c'),
            form(strand([[x, y + 34], [x, y + 14], [x, y - 8]], [13, 17, 13]), '#9a5a3a', 3),
          )
        ),
      ),
  ),
  lotus: thing(
    50,
    0.56,
    ({ blossom }) =>
      join(
        form(oval(-20, -4, 52, 18), '#5f9f6a'),
        form(oval(44, 8, 34, 13), '#7cb978'),
        stroke('M14 0V-40', 8, '#4f8a5a'),
        ...[[-62, 0.9], [62, 0.9], [-32, 1.06], [32, 1.06], [0, 1.15]].map(([turn, size]) =>
          place(
            form('M0 0Q-21 -22 0 -52Q21 -22 0 0Z', mix(blossom, '#ffffff', turn ? 0 : 0.25), 3),
            14,
            -34,
            turn,
            size,
          )
        ),
      ),
  ),
  cabbage: thing(
    56,
    0.44,
    () =>
      join(
        ...[-42, 4, 46].map((x, i) =>
          join(
            form(
              soft([
                [x - 27, -8],
                [x - 28, -28],
                [x - 12, -38],
                [x, -44],
                [x + 14, -38],
                [x + 28, -26],
                [x + 25, -8],
                [x, 4],
              ], 9),
              i % 2 ? '#8cc457' : '#a2d06b',
            ),
            form(oval(x + 1, -23, 13, 12), '#d6eda0', 3),
            stroke(curve([x - 5, -17], [x + 1, -25], [x + 8, -20]), 2.6, '#6fa84a'),
          )
        ),
      ),
  ),
  pumpkin: thing(
    58,
    0.5,
    () =>
      join(
        form(oval(-26, -24, 34, 27), '#e8893a'),
        form(oval(26, -24, 34, 27), '#e8893a'),
        form(oval(0, -25, 25, 31), '#f5a24a'),
        form(soft([[-6, -50], [-4, -68], [10, -70], [7, -50]], 3), '#6f8a3c', 3),
        form(strand([[8, -56], [34, -66], [52, -54]], [4, 20, 4]), '#7fb850', 3),
      ),
  ),
  toadstools: thing(
    60,
    0.5,
    ({ blossom }) =>
      join(
        ...([[-30, 0, 0.8], [18, 4, 1.2], [48, 0, 0.6]] as const).map(([x, y, size]) =>
          place(
            join(
              form(soft([[-8, 2], [-6, -30], [6, -30], [8, 2]], 4), '#fff0d8', 3),
              form(
                blob([[-32, -26], [-24, -48], [0, -60], [24, -48], [32, -26], [0, -20]]),
                mix(blossom, '#d8412f', 0.6),
              ),
              patch(oval(-10, -42, 6, 5), '#fff6e6'),
              patch(oval(12, -36, 5, 4), '#fff6e6'),
            ),
            x,
            y,
            0,
            size,
          )
        ),
      ),
  ),
  crystals: thing(
    42,
    0.62,
    ({ blossom, leaves }) =>
      join(
        ...([
          [-34, -24, 70, -18],
          [34, 18, 84, 16],
          [0, 2, 136, 2],
          [-14, 10, 54, -34],
          [22, 12, 48, 34],
        ] as const).map(([x, y, height, turn], i) =>
          place(
            join(
              form(
                soft([[-17, 4], [-20, -height * 0.66], [-2, -height], [18, -height * 0.7], [15, 4]], 3),
                i % 2 ? leaves : blossom,
              ),
              patch(soft([[3, -6], [4, -height * 0.84], [12, -height * 0.66], [10, -6]], 2), '#ffffff', 0.5),
            ),
            x,
            y * 0.3,
            turn,
          )
        ),
      ),
  ),
  bush: thing(
    52,
    0.56,
    ({ leaves, cover }) =>
      join(
        cloud([[-58, 2], [-62, -28], [-36, -52], [0, -62], [36, -50], [60, -24], [54, 2], [0, 7]], leaves),
        cover
          ? cloud([[-44, -36], [-20, -58], [14, -62], [40, -44], [10, -46], [-16, -40]], cover)
          : undefined,
        ...([[-30, -24], [8, -36], [32, -18]] as Point[]).map(([x, y]) =>
          form(oval(x, y, 6), '#e2483a', 2.6)
        ),
      ),
  ),
  tussock: thing(
    58,
    0.52,
    ({ grass }) =>
      join(
        ...[-40, -20, 0, 20, 40].map((x, i) =>
          form(
            strand([[x * 0.5, 4], [x * 0.9, -30], [x * 1.5, -58 - (i % 2) * 18]], [10, 14, 3]),
            i % 2 ? paler(grass, 0.2) : darker(grass, 0.2),
            3,
          )
        ),
      ),
  ),
} satisfies Record<string, Thing>;
