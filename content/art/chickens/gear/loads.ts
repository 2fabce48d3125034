/** What chickens carry about, and what drips, hums or shines around them. */
import { bar, blob, box, clipped, curve, form, join, oval, palette, patch, place, soft, star, strand,
  stroke } from '../../board/index.ts';
import { badge, bomb, combRed, cord, darkWood, flame, ironGrey, pot, rivet, scattered, steam,
  wood } from '../kit.ts';
import { depth, worn } from './gear.ts';

const strap = (colour: string) => cord(curve([-40, -78], [6, -50], [52, -28]), 7, colour);

const sailShape = blob([[-34, -236], [10, -222], [58, -176], [78, -120], [40, -112], [-34, -116]]);

export const loads = {
  drips: worn(
    () =>
      join(
        ...([[-54, -20, 1], [-66, -52, 0.8], [72, -30, 0.9], [58, -96, 0.7], [-20, -4, 0.6]] as const).map((
          [x, y, size],
        ) =>
          place(
            form('M0 -14C6 -4 9 1 9 6C9 12 5 15 0 15C-5 15 -9 12 -9 6C-9 1 -6 -4 0 -14Z', '#8fd8f2', 2.8),
            x,
            y,
            0,
            size,
          )
        ),
      ),
    depth.front,
  ),
  puddle: {
    ...worn(
      () => join(patch(oval(4, 3, 76, 12), '#7fc4e2', 0.75), patch(oval(20, 0, 34, 4), '#d3f2fb', 0.8)),
      2,
    ),
    on: 'ground' as const,
  },
  potTower: worn(
    () =>
      join(
        strap(darkWood),
        place(
          join(
            place(steam(), 10, -92),
            place(pot(66, 34, '#5d6070', '#f2924a'), -3, -84, -5),
            place(pot(86, 42, '#6d7182', '#f2924a'), 4, -46, 4),
            place(pot(106, 52, '#5d6070', '#f2924a'), 0, 0, -3),
            form(oval(-14, -90, 12, 9), '#f28a2e', 3),
            form(strand([[10, -88], [20, -100], [32, -104]], [8, 10, 3]), '#78c850', 2.8),
            form(oval(4, -92, 10, 8), '#c98a55', 3),
          ),
          -22,
          -152,
          -5,
        ),
      ),
    depth.back,
  ),
  carryingStrap: worn(() => cord(curve([-46, -50], [8, -30], [64, -50]), 7, '#f1d7a4')),
  drum: worn(
    () =>
      join(
        cord(curve([-46, -70], [-40, -50], [-30, -38]), 6, darkWood),
        cord(curve([62, -70], [60, -54], [54, -40]), 6, darkWood),
        form(blob([[-32, -40], [56, -42], [62, -22], [52, -2], [12, 4], [-26, -1], [-38, -20]]), combRed),
        form(oval(12, -41, 46, 12), '#fff0cf'),
        patch(oval(12, -40, 32, 7), '#f2d9a5'),
        scattered(() => rivet(), [-26, -24], [-8, -17], [14, -15], [36, -18], [52, -25]),
      ),
    depth.front,
    'shield',
    [10, -34],
  ),
  banner: worn(
    () =>
      join(
        bar(curve([-38, -40], [-44, -150], [-46, -246]), 8, wood),
        form(
          blob([[-44, -238], [-10, -246], [26, -234], [62, -242], [56, -216], [66, -188], [28, -180], [-4,
            -192], [-44, -180]]),
          combRed,
        ),
        place(badge(19, '#fff0cf'), 10, -212),
        place(rivet(palette.gold, 7), -46, -248),
      ),
    depth.back,
    'cape',
    [-40, -60],
  ),
  yarn: {
    ...worn(() =>
      join(
        cord(curve([-44, -14], [-70, -2], [-96, -6]), 3, '#5fb3d9'),
        place(
          join(
            form(oval(0, 0, 18), '#5fb3d9'),
            stroke('M-12 -8Q0 -15 12 -6M-15 2Q0 -6 15 3M-10 11Q2 2 12 10', 3, '#a9dcf0'),
          ),
          -92,
          -16,
        ),
      )
    ),
    on: 'ground' as const,
  },
  sail: worn(
    () =>
      join(
        bar(curve([-34, -30], [-36, -240]), 8, wood),
        form(sailShape, '#fff6e6'),
        {
          rim: '',
          paint: clipped(
            'junk-sail',
            sailShape,
            patch(box(-40, -208, 130, 26, 1), '#35a79c').paint
              + patch(box(-40, -156, 130, 24, 1), '#35a79c').paint,
          ),
        },
        stroke(sailShape, 3.4),
        stroke('M-34 -207H28M-34 -182H52M-34 -156H66M-34 -132H74', 3.4, darkWood),
        form(soft([[-36, -246], [-74, -256], [-62, -244], [-74, -232], [-36, -234]], 3), combRed, 3),
      ),
    depth.back,
    'cape',
    [-34, -50],
  ),
  surfboard: {
    ...worn(
      () =>
        join(
          form(
            blob([[-96, -4], [-60, -10], [40, -9], [94, -16], [108, -22], [92, 4], [40, 12], [-60, 11]]),
            '#f2c25e',
          ),
          stroke(curve([-82, 1], [0, 2], [86, -6]), 4, '#35a79c'),
          form(
            blob([[-100, 10], [-112, -8], [-96, -16], [-84, -4], [-68, -10], [-58, 6], [-40, 4], [-34, 16], [
              -70,
              20,
            ]]),
            '#dff6f8',
            3,
          ),
          form(blob([[52, 14], [66, 0], [82, 8], [98, -2], [112, 12], [84, 20]]), '#dff6f8', 3),
        ),
      8,
    ),
    on: 'ground' as const,
  },
  tailFuse: worn(
    () =>
      join(
        cord(curve([-44, -46], [-72, -50], [-84, -74], [-70, -94]), 4, '#f2dfc0'),
        place(flame(), -68, -92, 8, 0.62),
        patch(soft(star(-68, -100, 6, 3, 6), 1), '#ffffff'),
      ),
    5,
    'plume',
    [-46, -46],
  ),
  fireTail: worn(
    () =>
      join(
        place(flame(), -42, -56, -108, 1.25),
        place(flame(), -40, -64, -78, 1.5),
        place(flame(), -34, -76, -44, 1.1),
      ),
    5,
    'plume',
    [-36, -60],
  ),
  bombBucket: worn(
    () =>
      place(
        join(
          place(bomb(14), -16, -38),
          place(bomb(14), 14, -40),
          place(bomb(13), 0, -48),
          form(soft([[-34, -36], [34, -36], [24, 12], [-24, 12]], 6), '#fff3dc'),
          patch(soft([[-20, -32], [-8, -32], [-8, 10], [-16, 10]], 1), combRed),
          patch(soft([[8, -32], [20, -32], [16, 10], [8, 10]], 1), combRed),
          form(box(-37, -40, 74, 10, 5), combRed, 3),
        ),
        -34,
        -18,
      ),
    depth.front,
  ),
  soupPot: worn(
    () =>
      place(
        join(
          place(steam(), -6, -30, 0, 0.9),
          pot(68, 42, '#fbe9c8'),
          patch(oval(0, 0, 30, 3), '#f6b24a'),
          form(blob([[0, 32], [-13, 19], [-8, 11], [0, 16], [8, 11], [13, 19]]), combRed, 2.8),
        ),
        -44,
        -46,
      ),
    depth.front,
    'shield',
    [-44, -30],
  ),
  eggSack: worn(
    () =>
      join(
        place(
          join(
            form(oval(-66, -102, 15, 18), '#d8e08a', 3),
            form(oval(-92, -96, 13, 16), '#c2d67f', 3),
            form(
              blob([[-40, -100], [-80, -94], [-112, -58], [-108, -18], [-60, -8], [-30, -30], [-28, -70]]),
              '#d8a872',
            ),
            form(
              blob([[-106, -94], [-70, -86], [-34, -98], [-38, -82], [-70, -74], [-104, -82]]),
              '#a8703f',
              3,
            ),
            stroke('M-92 -40l10 12M-82 -40l-10 12', 4, '#8a5a34'),
          ),
          0,
          0,
        ),
        stroke('M-102 -124q-7 -9 0 -17q7 -8 0 -17M-70 -130q-7 -9 0 -17', 4, '#8fae3f'),
      ),
    depth.back,
  ),
  /** Stuck through 鸡肋, the ribs that nobody finishes and nobody throws away. */
  chopsticks: worn(() =>
    join(bar(curve([10, -60], [84, -92]), 6, '#c9503f'), bar(curve([12, -50], [90, -72]), 6, '#c9503f'))
  ),
  hum: worn(
    () =>
      join(
        ...[0, 1].map((i) =>
          stroke(
            curve([-74 - i * 14, -112 - i * 8], [-84 - i * 15, -84], [-80 - i * 14, -58 + i * 8]),
            5,
            '#fff3c9',
          )
        ),
        ...[0, 1].map((i) =>
          stroke(
            curve([86 + i * 14, -112 - i * 8], [96 + i * 15, -84], [92 + i * 14, -58 + i * 8]),
            5,
            '#fff3c9',
          )
        ),
      ),
    depth.front,
  ),
  shine: worn(
    () =>
      join(
        ...([[-30, -96, 9], [48, -98, 11], [56, -24, 8], [-44, -30, 7]] as const).map(([x, y, size]) =>
          patch(soft(star(x, y, size * 1.3, size * 0.36, 4), 1), '#ffffff')
        ),
      ),
    depth.front,
  ),
  bombRack: worn(() =>
    join(
      form(box(-58, -34, 140, 14, 6), ironGrey),
      ...[-42, -10, 24, 58].map((x, i) =>
        join(bar(`M${x} -24V-12`, 5, ironGrey), place(bomb(17, i % 2 ? '#5d4a6a' : '#4b3f5c'), x, 2))
      ),
    )
  ),
  steamDome: worn(
    () =>
      join(
        patch(
          blob([[-62, -64], [-58, -120], [-24, -152], [14, -158], [52, -148], [80, -116], [82, -64], [10,
            -52]]),
          '#dff4ff',
          0.2,
        ),
        stroke(
          curve([-62, -64], [-58, -120], [-24, -152], [14, -158], [52, -148], [80, -116], [82, -64]),
          4.5,
        ),
        stroke(curve([-48, -84], [-44, -116], [-22, -138]), 7, '#ffffff'),
        patch(oval(-8, -145, 6, 4), '#ffffff'),
        stroke(curve([70, -80], [68, -104], [60, -120]), 4, '#ffffff'),
        form(oval(12, -164, 12, 10), '#4f86c9'),
        place(steam(), 14, -176, 0, 0.8),
      ),
    depth.front,
  ),
  steamPot: worn(
    () =>
      join(
        form(
          blob([[-64, -62], [10, -54], [84, -62], [88, -38], [66, -12], [10, -6], [-46, -12], [-68, -38]]),
          '#fdf8ea',
        ),
        stroke(curve([-62, -38], [-30, -28], [10, -24], [50, -28], [82, -38]), 5, '#4f86c9'),
        ...[-34, -4, 28, 58].map((x) => stroke(curve([x - 7, -18], [x, -24], [x + 7, -18]), 3.2, '#4f86c9')),
        form(blob([[-70, -68], [10, -58], [90, -68], [88, -56], [10, -46], [-68, -56]]), '#cfe0f2', 3.2),
        form(oval(-76, -42, 9, 11), '#cfe0f2', 3),
        form(oval(96, -42, 9, 11), '#cfe0f2', 3),
      ),
    depth.saddle + 22,
  ),
} satisfies Record<string, ReturnType<typeof worn>>;
