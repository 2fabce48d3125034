/** Trees and bamboo. */
import { bar, blob, curve, form, join, mix, oval, palette, patch, place, type Point, shadeOf, soft, strand,
  stroke } from '../../board/index.ts';
import type { Look } from '../look.ts';
import { cloud } from './foliage.ts';
import { type Drawer, type Thing, thing } from './thing.ts';

const blossoms = (colour: string, spots: Point[]) =>
  join(
    ...spots.map(([x, y], i) =>
      join(
        ...[0, 72, 144, 216, 288].map((turn) =>
          place(patch(oval(0, -6, 4.6, 5.6), colour), x, y, turn + i * 20, 1.15)
        ),
        patch(oval(x, y, 3.2), palette.gold),
      )
    ),
  );
const crown: Point[] = [
  [-74, -144],
  [-44, -122],
  [-20, -198],
  [22, -220],
  [40, -184],
  [64, -146],
  [84, -122],
  [8, -168],
  [-36, -216],
];
const trunk = (colour = '#8a5240') =>
  form(
    soft([
      [-18, 4],
      [-13, -60],
      [-44, -112],
      [-30, -120],
      [-4, -92],
      [26, -128],
      [40, -118],
      [14, -60],
      [22, 4],
      [4, -4],
    ], 6),
    colour,
  );
const foliage = (colour: string) =>
  join(
    cloud(
      [[-104, -128], [-84, -176], [-40, -186], [-10, -166], [2, -120], [-40, -96], [-86, -98]],
      shadeOf(colour),
    ),
    cloud([[-8, -112], [0, -164], [40, -190], [88, -172], [106, -126], [78, -92], [30, -90]], colour),
    cloud(
      [[-64, -176], [-52, -226], [0, -252], [54, -228], [68, -180], [34, -148], [-30, -150]],
      mix(colour, '#ffffff', 0.16),
    ),
  );

const tree: Drawer = ({ leaves, blossom }: Look) =>
  join(
    trunk(),
    foliage(leaves),
    blossoms(blossom, crown),
    ...([[-50, -6], [-30, 10], [44, 4], [66, 12], [-72, 12]] as Point[]).map(([x, y]) =>
      patch(oval(x, y, 7, 4), blossom, 0.9)
    ),
  );

export const trees = {
  tree: thing(38, 0.64, tree),
  /** Peaches hang in it; one of them has been pecked at. */
  peachTree: thing(
    38,
    0.66,
    ({ leaves }) =>
      join(
        trunk(),
        foliage(leaves),
        blossoms('#ffe3ea', crown.slice(0, 5)),
        ...([[-60, -112], [20, -104], [70, -104], [36, -196]] as Point[]).map(([x, y]) =>
          join(
            form(
              blob([[x, y - 10], [x + 12, y - 14], [x + 19, y], [x, y + 19], [x - 19, y], [x - 12, y - 14]]),
              '#ff9a7f',
              3,
            ),
            patch(oval(x + 7, y - 4, 4, 5), '#ffe0c8'),
          )
        ),
      ),
  ),
  bamboo: thing(
    34,
    0.6,
    ({ leaves }) =>
      join(
        ...[-26, 0, 25].map((x, i) =>
          join(
            bar(curve([x, 2], [x + 3, -120], [x + 12 - i * 6, -228 + i * 18]), 14, '#86b05a'),
            ...[-50, -104, -158].map((y) => stroke(`M${x - 6} ${y}h15`, 3.4, '#4f7a3c')),
          )
        ),
        ...([
          [-30, -150, -74, -166],
          [-22, -196, -66, -226],
          [10, -210, 44, -250],
          [30, -170, 76, -186],
          [32, -120, 80, -118],
        ] as const).map(([x, y, tipX, tipY]) =>
          form(
            strand([[x, y], [(x + tipX) / 2, (y + tipY) / 2 - 6], [tipX, tipY]], [6, 19, 3]),
            mix('#79b155', leaves, 0.2),
            3,
          )
        ),
      ),
  ),
  pine: thing(
    38,
    0.62,
    ({ leaves, cover }) =>
      join(
        form(soft([[-13, 4], [-9, -60], [9, -60], [13, 4]], 4), '#7a4a3c'),
        ...[0, 1, 2].map((i) =>
          join(
            form(
              soft([
                [-84 + i * 18, -38 - i * 58],
                [0, -140 - i * 54],
                [84 - i * 18, -38 - i * 58],
                [40, -50 - i * 58],
                [0, -34 - i * 58],
                [-40, -50 - i * 58],
              ], 12),
              mix('#4d8074', leaves, 0.15 + i * 0.06),
            ),
            cover
              ? form(
                blob([
                  [-40 + i * 8, -84 - i * 58],
                  [0, -142 - i * 54],
                  [40 - i * 8, -86 - i * 58],
                  [20, -94 - i * 58],
                  [2, -82 - i * 58],
                  [-18, -96 - i * 58],
                ]),
                cover,
                3,
              )
              : undefined,
          )
        ),
      ),
  ),
  willow: thing(
    36,
    0.64,
    ({ leaves }) =>
      join(
        form(
          soft([
            [-18, 4],
            [-8, -90],
            [-34, -150],
            [-18, -158],
            [4, -120],
            [28, -160],
            [42, -150],
            [16, -80],
            [22, 4],
          ], 7),
          '#85604a',
        ),
        cloud(
          [[-84, -160], [-60, -214], [-6, -238], [54, -220], [86, -166], [40, -146], [-36, -146]],
          leaves,
        ),
        ...[-82, -58, -34, 36, 60, 84].map((x, i) =>
          form(
            strand([[x * 0.9, -176], [x, -120], [x * 1.04, -64 + (i * 13) % 34]], [15, 19, 5]),
            i % 2 ? leaves : shadeOf(leaves),
            3,
          )
        ),
      ),
  ),
  palm: thing(
    40,
    0.62,
    ({ leaves }) =>
      join(
        form(strand([[0, 4], [6, -70], [22, -140], [26, -190]], [30, 20, 17, 16]), '#a8734c'),
        ...[-30, -66, -102, -138].map((y, i) => stroke(`M${-6 + i * 5} ${y}l18 -3`, 3.4, '#7c4f36')),
        ...([[-58, -178], [-46, -234], [4, -262], [74, -250], [108, -206], [92, -160]] as Point[]).map((
          [x, y],
          i,
        ) =>
          form(
            strand([[26, -196], [(26 + x) / 2, (y - 196) / 2 - 20], [x, y]], [9, 30, 4]),
            i % 2 ? leaves : shadeOf(leaves),
          )
        ),
        ...[14, 34].map((x) => form(oval(x, -184, 10), '#c9743a', 3)),
      ),
  ),
  deadTree: thing(36, 0.64, ({ wall }) =>
    join(
      form(
        soft([
          [-22, 4],
          [-12, -70],
          [-54, -124],
          [-78, -126],
          [-80, -138],
          [-46, -140],
          [-8, -104],
          [-6, -170],
          [-22, -214],
          [-10, -218],
          [12, -176],
          [14, -116],
          [50, -150],
          [58, -196],
          [70, -192],
          [66, -142],
          [18, -78],
          [24, 4],
        ], 5),
        mix('#6a4a52', wall, 0.16),
      ),
      /* an owl that has seen it all */
      form(
        blob([[-58, -142], [-76, -160], [-72, -188], [-56, -184], [-40, -188], [-38, -160]]),
        '#c9a27c',
        3,
      ),
      ...[-65, -48].map((x) =>
        join(patch(oval(x, -170, 8), '#ffe9a0'), patch(oval(x + 1, -169, 3.6), '#43201a'))
      ),
      patch(soft([[-60, -165], [-53, -165], [-56, -157]], 1), '#f6a92c'),
    )),
} satisfies Record<string, Thing>;
