/** What stands around a farm. */
import { bar, blob, box, curve, form, ink, join, lightOf, mirrored, mix, oval, patch, place, type Point,
  shadeOf, soft, stroke } from '../../board/index.ts';
import { darker } from '../brush.ts';
import { stoneOf, type Thing, thing, wood, woodDark } from './thing.ts';

const steam = (x: number, y: number) =>
  stroke(curve([x, y], [x - 8, y - 12], [x + 2, y - 22], [x - 4, y - 34]), 5, '#fff6e6');

export const village = {
  jar: thing(
    60,
    0.46,
    () =>
      join(
        form(blob(mirrored([[0, -82], [22, -80], [24, -70], [46, -44], [38, -8], [0, 2]])), '#a55a3c'),
        stroke(curve([-42, -50], [0, -42], [42, -50]), 4, '#7c3b2c'),
        form(blob(mirrored([[0, -98], [26, -90], [30, -76], [0, -70]])), '#d8412f'),
        form(soft([[-17, -48], [0, -62], [17, -48], [0, -26]], 3), '#ffe08a', 3),
      ),
  ),
  hay: thing(
    48,
    0.5,
    () =>
      join(
        form(
          blob([[-62, 0], [-58, -44], [-26, -78], [10, -84], [46, -58], [62, -8], [30, 5], [-30, 6]]),
          '#eebf58',
        ),
        ...([
          [-40, -30, -22, -44],
          [-10, -60, 8, -66],
          [14, -30, 34, -36],
          [-26, -10, -6, -14],
          [22, -56, 36, -50],
        ] as const).map(([x, y, endX, endY]) => stroke(curve([x, y], [endX, endY]), 4, '#b97c34')),
        bar('M34 -30L62 -112', 7, wood),
        ...[-12, 0, 12].map((x) => stroke(curve([62, -110], [64 + x, -118], [68 + x, -138]), 5, '#7d8794')),
      ),
  ),
  feast: thing(
    50,
    0.5,
    () =>
      join(
        form(box(-58, -24, 14, 30, 4), woodDark),
        form(box(44, -24, 14, 30, 4), woodDark),
        form(box(-70, -38, 140, 18, 6), '#a8552f'),
        form(oval(-8, -42, 46, 11), '#fff6e6', 3),
        form(
          blob([[-44, -50], [-40, -76], [-14, -92], [16, -84], [30, -62], [26, -46], [-8, -42]]),
          '#d9813a',
        ),
        form(blob([[14, -60], [30, -78], [44, -76], [40, -62], [26, -50]]), '#e3944a'),
        bar('M42 -72L56 -84', 7, '#fff3dc'),
        steam(-30, -104),
        steam(0, -108),
        form(box(50, -56, 16, 18, 4), '#4fc795', 3),
      ),
  ),
  /** Three cups for three brothers. */
  oathTable: thing(
    46,
    0.56,
    () =>
      join(
        form(box(-56, -30, 14, 36, 4), woodDark),
        form(box(42, -30, 14, 36, 4), woodDark),
        form(soft([[-70, -44], [70, -44], [62, -20], [-62, -20]], 5), '#d8412f'),
        form(box(-72, -54, 144, 15, 6), wood),
        ...['#3fae7f', '#5d4a6a', '#e9c04a'].map((colour, i) =>
          form(
            soft([[-54 + i * 30, -72], [-32 + i * 30, -72], [-37 + i * 30, -54], [-49 + i * 30, -54]], 3),
            colour,
            3,
          )
        ),
        form(
          blob(
            mirrored([[0, -96], [9, -94], [9, -82], [19, -68], [16, -54], [0, -53]]).map(([x, y]): Point => [
              x + 50,
              y,
            ]),
          ),
          '#a55a3c',
          3,
        ),
        form(box(44, -102, 13, 10, 3), '#d8412f', 3),
      ),
  ),
  /** It wears the enemy's face, and it works on nobody. */
  scarecrow: thing(
    46,
    0.6,
    () =>
      join(
        bar('M0 4V-120', 9, woodDark),
        bar('M-62 -102H62', 9, woodDark),
        form(
          soft([[-40, -112], [40, -112], [30, -44], [14, -52], [0, -40], [-14, -52], [-30, -44]], 5),
          '#5f8fa8',
        ),
        form(box(-34, -78, 68, 9, 3), '#d8412f', 3),
        ...[-64, 64].map((x) =>
          form(soft([[x - 9, -116], [x + 9, -116], [x + 11, -84], [x, -92], [x - 11, -84]], 2), '#eebf58', 3)
        ),
        form(oval(0, -142, 31, 28), '#fff0cf'),
        ...[-11, 11].map((x) => stroke(`M${x - 5} -152l10 10M${x + 5} -152l-10 10`, 4)),
        form(soft([[-10, -138], [10, -138], [0, -122]], 2), '#f6a92c', 3),
        form(soft([[-54, -160], [0, -200], [54, -160], [0, -152]], 7), '#e3b458'),
        form(soft([[-8, -192], [-4, -210], [3, -200], [10, -208], [10, -190]], 3), '#d8412f', 3),
      ),
  ),
  well: thing(
    44,
    0.58,
    ({ tiles, wall }) =>
      join(
        bar('M-44 -30V-118', 9, woodDark),
        bar('M44 -30V-118', 9, woodDark),
        bar('M-46 -86H46', 8, wood),
        stroke('M0 -86V-60', 4, '#e6c98c'),
        form(soft([[-14, -64], [14, -64], [10, -40], [-10, -40]], 3), '#b5733f', 3),
        form(blob(mirrored([[0, -46], [40, -42], [52, -30], [48, 0], [0, 8]])), stoneOf(wall)),
        stroke('M-40 -14h18M-8 -8h20M24 -20h16M-16 -28h16', 3.4, shadeOf(stoneOf(wall))),
        form(soft([[-70, -112], [-34, -146], [34, -146], [70, -112]], 8), tiles),
      ),
  ),
  coop: thing(
    42,
    0.58,
    ({ tiles }) =>
      join(
        form(box(-48, -72, 96, 76, 5), '#d59a5c'),
        form(soft([[-14, 4], [-14, -36], [0, -46], [14, -36], [14, 4]], 3), '#3a1c48', 3),
        stroke('M-44 -50h24M22 -50h22M-44 -26h20M24 -26h20', 3, '#a8703f'),
        form(soft([[-66, -66], [0, -122], [66, -66], [0, -74]], 7), tiles),
        /* to let */ place(
          join(form(box(-24, -11, 48, 22, 3), '#fff0cf', 3), stroke('M-15 0h30M-15 -5h18', 3, '#d8412f')),
          30,
          -84,
          12,
        ),
      ),
  ),
  stall: thing(
    38,
    0.62,
    () =>
      join(
        bar('M-58 4V-130', 8, woodDark),
        bar('M58 4V-130', 8, woodDark),
        form(box(-68, -52, 136, 56, 5), wood),
        form(box(-72, -62, 144, 15, 5), '#d59a5c'),
        ...[-42, -8, 26].map((x) =>
          form(blob([[x - 15, -64], [x - 10, -80], [x, -86], [x + 10, -80], [x + 15, -64]]), '#fff4e2', 3)
        ),
        steam(-8, -92),
        ...[0, 1, 2, 3, 4, 5].map((i) =>
          form(
            soft([
              [-66 + i * 22, -146],
              [-44 + i * 22, -146],
              [-41 + i * 25 - 3, -112],
              [-56 + i * 23.4, -102],
              [-72 + i * 24, -112],
            ], 4),
            i % 2 ? '#fff0cf' : '#e2483a',
            3,
          )
        ),
        form(box(-62, -152, 124, 11, 5), woodDark, 3),
      ),
  ),
  baskets: thing(
    56,
    0.52,
    () =>
      join(
        ...([[-30, 0, '#f08a5a'], [30, 4, '#e2483a']] as const).map(([x, y, fruit]) =>
          place(
            join(
              ...([[-16, -40], [0, -46], [16, -40], [-8, -36], [9, -35]] as Point[]).map(([fx, fy]) =>
                form(oval(fx, fy, 11), fruit, 3)
              ),
              form(soft([[-32, -34], [32, -34], [24, 2], [-24, 2]], 7), '#d8a85c'),
              stroke('M-27 -24H27M-25 -12H25', 3, '#a8703f'),
            ),
            x,
            y,
          )
        ),
      ),
  ),
  washing: thing(
    42,
    0.56,
    ({ blossom }) =>
      join(
        bar('M-62 4V-120', 8, woodDark),
        bar('M62 4V-120', 8, woodDark),
        stroke(curve([-62, -112], [0, -100], [62, -112]), 4, '#e6c98c'),
        form(soft([[-48, -108], [-8, -103], [-12, -62], [-22, -70], [-44, -60]], 4), '#5f8fd0'),
        /* the lord's festive underpants */ form(
          soft([[4, -103], [48, -108], [50, -70], [34, -66], [28, -82], [20, -64], [6, -66]], 4),
          '#fff0cf',
        ),
        ...([[16, -90], [38, -92], [40, -76], [14, -76]] as Point[]).map(([x, y]) =>
          patch(oval(x, y, 4), mix(blossom, '#d8412f', 0.6))
        ),
      ),
  ),
  millstone: thing(
    56,
    0.54,
    ({ wall }) =>
      join(
        form(blob(mirrored([[0, -34], [50, -28], [52, -6], [0, 6]])), shadeOf(stoneOf(wall))),
        form(oval(0, -32, 46, 16), stoneOf(wall)),
        form(blob(mirrored([[0, -60], [28, -56], [28, -38], [0, -32]])), lightOf(stoneOf(wall))),
        bar('M16 -50L66 -62', 8, wood),
        patch(oval(0, -55, 8, 4), ink),
      ),
  ),
  rock: thing(
    60,
    0.5,
    ({ grass, cover }) =>
      join(
        form(soft([[-52, 4], [-46, -34], [-16, -58], [22, -46], [50, -18], [54, 4]], 13), '#a9a0a6'),
        stroke(curve([-14, -40], [-4, -24], [-18, -12]), 3, '#7c7280'),
        patch(
          blob([[-48, -30], [-16, -56], [16, -46], [-8, -40], [-28, -26]]),
          cover ?? lightOf(grass),
          0.85,
        ),
      ),
  ),
  crag: thing(
    36,
    0.64,
    ({ wall, cover }) =>
      join(
        form(soft([[-66, 4], [-58, -80], [-30, -150], [4, -176], [30, -120], [20, 4]], 14), wall),
        form(soft([[-8, 4], [4, -70], [34, -104], [62, -66], [70, 4]], 13), lightOf(wall)),
        stroke(curve([-34, -110], [-22, -84], [-36, -58]), 3.4, darker(wall, 0.3)),
        cover
          ? form(blob([[-42, -120], [-24, -158], [4, -178], [24, -140], [6, -150], [-14, -132]]), cover, 3)
          : undefined,
      ),
  ),
} satisfies Record<string, Thing>;
