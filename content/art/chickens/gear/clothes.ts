/** On the trunk. 0, 0 lies between the feet; the common egg reaches from -60 to 66 and up to -130. */
import { bar, blob, box, clipped, curve, form, join, oval, palette, patch, place, type Point, soft, star,
  strand, stroke } from '../../board/index.ts';
import { depth, worn } from './gear.ts';
import { badge, bomb, chick, combRed, cord, darkWood, flame, ironGrey, pot, rivet, scattered, steam,
  wood } from '../kit.ts';

/** Covers the lower front of an egg like cloth. */
const skirt = (top: number, colour: string, left = -40, right = 62) =>
  form(
    blob([
      [left, top + 8],
      [10, top + 14],
      [right - 2, top],
      [right, top + 22],
      [right - 14, -16],
      [12, -8],
      [left + 14, -13],
      [left - 2, top + 26],
    ]),
    colour,
  );
const strap = (colour: string) => cord(curve([-40, -78], [6, -50], [52, -28]), 7, colour);

const sailShape = blob([[-34, -236], [10, -222], [58, -176], [78, -120], [40, -112], [-34, -116]]);

export const clothes = {
  shellTrousers: worn(() =>
    join(
      form(
        soft([[-66, -58], [-50, -70], [-40, -48], [-26, -60], [-10, -34], [14, -44], [34, -34], [44, -54], [
          56,
          -68,
        ], [70, -58], [62, -20], [34, -6], [0, -3], [-38, -7], [-60, -22]], 4),
        '#fffaf0',
      ),
      stroke(curve([-30, -38], [-24, -28], [-32, -18]), 3),
      patch(oval(24, -22, 6, 5), '#e0c094'),
      patch(oval(-34, -26, 7, 5), '#e0c094'),
      patch(oval(-8, -18, 4, 3), '#e0c094'),
    )
  ),
  neckerchief: worn(() =>
    join(
      form(strand([[-30, -62], [-50, -66], [-66, -56]], [10, 15, 4]), combRed, 3),
      form(
        blob([[-40, -70], [-8, -56], [26, -54], [54, -64], [50, -52], [26, -40], [14, -28], [4, -42], [-30,
          -54]]),
        combRed,
      ),
    )
  ),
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
  knittingApron: worn(() =>
    join(
      skirt(-52, '#d8653f', -58, 84),
      form(soft([[-14, -34], [54, -36], [50, -9], [-8, -8]], 9), '#f0a05a', 3.2),
      place(chick(), 2, -24, 0, 0.88),
      place(chick(), 34, -26, 0, 0.8),
      form(soft([[-15, -32], [55, -34], [53, -23], [-12, -21]], 5), '#f7c07a', 3),
    )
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
  cookApron: worn(() =>
    join(
      skirt(-62, '#fdf8ea'),
      cord(curve([-42, -58], [10, -50], [62, -64]), 5, '#4fae7a'),
      form(
        blob([[22, -28], [14, -40], [4, -38], [4, -28], [22, -14], [40, -30], [38, -40], [28, -40]]),
        '#78c850',
        3,
      ),
    )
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
  target: worn(() =>
    join(
      ...(
        [
          [34, 26, '#fff6e6'],
          [25, 19, combRed],
          [16, 12, '#fff6e6'],
          [7.5, 6, combRed],
        ] as const
      ).map((
        [wide, high, colour],
        i,
      ) => (i ? patch(oval(14, -38, wide, high), colour) : form(oval(14, -38, wide, high), colour, 3))),
      place(
        join(
          bar('M0 0L34 -16', 4.5, '#f1d7a4'),
          form(soft([[28, -22], [46, -30], [42, -18], [48, -10], [32, -8]], 2), combRed, 2.6),
        ),
        22,
        -42,
      ),
      place(
        join(
          bar('M0 0L-30 -22', 4.5, '#f1d7a4'),
          form(soft([[-26, -26], [-40, -38], [-42, -24], [-48, -14], [-32, -12]], 2), '#5fb3d9', 2.6),
        ),
        -6,
        -30,
      ),
    )
  ),
  smithApron: worn(() =>
    join(
      skirt(-68, '#8a5434'),
      cord(curve([-42, -60], [12, -52], [62, -66]), 5, '#5f3625'),
      form(soft([[0, -44], [34, -46], [32, -24], [4, -23]], 4), '#a8683c', 3),
      scattered(() => rivet(palette.gold, 2.6), [4, -41], [30, -42]),
    )
  ),
  tornVest: worn(() =>
    join(
      form(
        soft(
          [[-46, -76], [-20, -58], [-14, -40], [-20, -28], [-10, -12], [-34, -14], [-54, -30], [-58, -56]],
          5,
        ),
        '#8d98aa',
      ),
      form(soft([[64, -72], [46, -58], [42, -42], [50, -32], [40, -16], [54, -24], [64, -46]], 5), '#8d98aa'),
    )
  ),
  overalls: worn(() =>
    join(
      skirt(-50, '#5d7fb8'),
      cord(curve([-38, -78], [-20, -60], [-12, -40]), 6, '#5d7fb8'),
      cord(curve([52, -80], [44, -60], [38, -42]), 6, '#5d7fb8'),
      place(rivet(), -12, -42),
      place(rivet(), 37, -43),
    )
  ),
  officerRobe: worn(() =>
    join(
      skirt(-62, '#b83238', -48, 66),
      stroke(curve([-20, -54], [14, -28], [12, -10]), 7, palette.gold),
      stroke(curve([48, -60], [30, -38], [14, -28]), 7, palette.gold),
      cord(curve([-50, -30], [10, -20], [62, -32]), 6, '#3f3344'),
      place(rivet(palette.gold, 7), 14, -22),
    )
  ),
  moneyBelt: worn(() =>
    join(
      cord(curve([-38, -34], [14, -24], [58, -38]), 6, '#2f7d5a'),
      form(blob([[-22, -40], [2, -46], [38, -44], [44, -22], [30, -6], [-6, -5], [-22, -18]]), '#3fae7f'),
      ...([[-12, -30], [6, -34], [25, -33], [2, -15], [23, -15]] as Point[]).map(([x, y]) =>
        place(
          join(
            stroke('M-4 -4V-8Q0 -13 4 -8V-4', 3.2),
            form(box(-6, -5, 12, 10, 3), palette.gold, 2.4),
            patch(oval(0, 0, 1.6), '#43201a'),
          ),
          x,
          y,
        )
      ),
    )
  ),
  /** Tasteless, but a pity to throw away. */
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
  bib: worn(() =>
    join(
      cord(curve([-40, -74], [12, -58], [70, -76]), 5, '#fff6e6'),
      form(
        blob([[-38, -66], [12, -56], [70, -68], [76, -40], [58, -14], [14, -6], [-30, -14], [-46, -38]]),
        '#fff6e6',
      ),
      form(strand([[2, -16], [10, -34], [20, -44]], [8, 10, 17]), '#d98a45', 3),
      form(oval(0, -13, 5), '#fff3dc', 2.4),
      patch(oval(46, -28, 8, 5), '#f2a23a', 0.8),
      patch(oval(-18, -36, 6, 4), combRed, 0.7),
    )
  ),
  bombRack: worn(() =>
    join(
      form(box(-58, -34, 140, 14, 6), ironGrey),
      ...[-42, -10, 24, 58].map((x, i) =>
        join(bar(`M${x} -24V-12`, 5, ironGrey), place(bomb(17, i % 2 ? '#5d4a6a' : '#4b3f5c'), x, 2))
      ),
    )
  ),
  flyerBelt: worn(() =>
    join(cord(curve([-60, -52], [12, -32], [84, -54]), 8, combRed), form(oval(20, -36, 11), palette.gold, 3))
  ),
  chilliCoat: worn(() =>
    join(
      skirt(-64, '#e2372f', -44, 64),
      ...([[-34, -50], [-8, -44], [20, -43], [46, -50], [-24, -28], [4, -22], [34, -26]] as Point[]).map((
        [x, y],
        i,
      ) =>
        form(
          strand([[x + 2, y - 10], [x + 8, y + 6], [x - 2, y + 22]], [20, 18, 3]),
          i % 3 === 1 ? '#f2542d' : '#d8322f',
          3,
        )
      ),
      form(blob([[-46, -66], [12, -52], [62, -66], [58, -54], [12, -40], [-44, -54]]), '#5fae45', 3),
    )
  ),
  chilliTail: worn(
    () =>
      join(
        form(
          strand([[-40, -40], [-74, -30], [-96, -52], [-92, -86], [-114, -104]], [40, 34, 26, 18, 4]),
          '#d8322f',
        ),
        ...([[-70, -50, -30], [-104, -62, -64], [-84, -92, -10]] as const).map(([x, y, turn]) =>
          place(form(strand([[0, 0], [2, -12], [8, -24]], [12, 10, 2]), '#5fae45', 2.8), x, y, turn)
        ),
      ),
    5,
    'plume',
    [-44, -44],
  ),
  lotusWrap: worn(() =>
    join(
      form(
        soft([[-58, -40], [-40, -52], [-20, -38], [2, -48], [22, -36], [44, -50], [66, -38], [56, -14], [14,
          -6], [-40, -12]], 6),
        '#5fae55',
      ),
      stroke('M-44 -42L-32 -14M-16 -36L-10 -10M22 -34L18 -10M46 -42L40 -14', 2.6, '#3f8545'),
      cord(curve([-56, -26], [6, -16], [62, -28]), 4, '#f1d7a4'),
    )
  ),
  knightPlate: worn(() =>
    join(
      skirt(-56, '#5f8fd6'),
      stroke(curve([-44, -30], [10, -20], [62, -32]), 3, '#3d64a8'),
      form(soft([[2, -50], [28, -51], [26, -30], [15, -20], [4, -30]], 4), '#ffd84f', 3),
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
