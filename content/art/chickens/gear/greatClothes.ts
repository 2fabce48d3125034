/** What the great ones wear and drag along. 0, 0 lies between the feet; a boss is some 200 wide and 250 high. */
import { bar, blob, box, curve, form, ink, join, oval, palette, patch, place, type Point, soft, strand,
  stroke } from '../../board/index.ts';
import { depth, ride, worn } from './gear.ts';
import { badge, beakGold, bothSides, chick, coin, combRed, cord, darkWood, pole, rivet, scattered,
  wood } from '../kit.ts';

/** The flags that generals of the opera carry on their backs. */
const backFlag = (turn: number, colour: string, side: 1 | -1 = turn < 0 ? -1 : 1) =>
  place(
    join(
      pole(-190, 10, darkWood, 9),
      form(soft([[side * 3, -186], [side * 3, -92], [side * 84, -158]], 7), colour),
      form(
        soft([[side * 3, -186], [side * 84, -158], [side * 76, -150], [side * 8, -172]], 3),
        palette.gold,
        3,
      ),
      place(badge(15, '#fff0cf'), side * 26, -146, -turn),
      form(soft([[0, -216], [10, -190], [-10, -190]], 2), '#d9e2ee', 3),
    ),
    6,
    -132,
    turn,
  );

/**
 * Links alternate by index: even ones are 10 wide and odd ones 5, both 7 high, which reads as
 * links seen flat and then edge on. Each is also turned by i * 13, so link 0 lies straight and
 * link 8 of the long chain is turned by 104. Every link is stroked twice on the same oval, first
 * at 8 and then at 3.6 in grey, which leaves a rim of (8 - 3.6) / 2 = 2.2 on either side. The
 * index starts again at 0 with each call, so a second chain begins with a wide, unturned link
 * whatever the first one ended on.
 */
const chainLinks = (...points: Point[]) =>
  join(
    ...points.map(([x, y], i) =>
      place(
        join(stroke(oval(0, 0, i % 2 ? 5 : 10, 7), 8), stroke(oval(0, 0, i % 2 ? 5 : 10, 7), 3.6, '#aab3c4')),
        x,
        y,
        i * 13,
      )
    ),
  );

/** A bunny slipper. Even the dark has cold feet. */
const slipper = (x: number) =>
  join(
    form(strand([[x + 6, -14], [x - 4, -30], [x - 14, -38]], [9, 11, 5]), '#ffb3c7', 3),
    form(strand([[x + 14, -14], [x + 12, -32], [x + 6, -42]], [9, 11, 5]), '#ffb3c7', 3),
    form(
      blob([[x - 26, -8], [x - 8, -20], [x + 22, -18], [x + 36, -4], [x + 26, 9], [x - 18, 9]]),
      '#ffb3c7',
    ),
    patch(oval(x + 16, -6, 2.8, 3.6), '#43201a'),
    patch(oval(x + 28, -5, 2.4, 3.2), '#43201a'),
    patch(oval(x + 24, 1, 3, 2.2), '#d8507a'),
  );

/** Flames lick outwards on both sides of a cape. */
const capeOfFlames = (share: number): Point[] =>
  ([[-30, -170], [60, -170], [104, -150], [146, -182], [138, -134], [176, -138], [150, -92], [184, -84], [152,
    -50], [178, -28], [136, 2], [60, -6], [0, 4], [-60, -4], [-118, 6], [-158, -22], [-134, -44], [-172, -72],
    [-136, -90], [-162, -134], [-122, -134], [-124, -182], [-84, -152]] as Point[]).map(([x, y]) => [
      8 + (x - 8) * share,
      -10 + (y + 10) * share,
    ]);

/**
 * Three overlapping lobes surround 0, 0, and the yellow heart comes last so that it lies over the
 * places where they meet. Because the lobes are drawn around the origin, size scales the kernel
 * about its own middle and x, y remain its position: at 1.2 the top lobe grows from 9 to 10.8 and
 * its offset from -6 to -7.2. The turn is fixed at 0, so kernels differ only in place and size.
 */
const popped = (x: number, y: number, size = 1) =>
  place(
    join(
      form(oval(-7, 2, 8), '#fff6dc', 3),
      form(oval(7, 3, 8), '#fff6dc', 3),
      form(oval(1, -6, 9), '#fff6dc', 3),
      patch(oval(0, 3, 4, 3), '#f2b23a'),
    ),
    x,
    y,
    0,
    size,
  );

/**
 * Depth decides what covers what. Capes lie at 4, with turkeyFan behind them at 3; goldChain and
 * clasp at 31 rest on armour at 30; the shoulder pieces at 37 cover the wings at 35. Legs stand at
 * 10, so slipperNear at 10.5 goes over them and slipperFar at 9.5 behind. Both slippers and the
 * pedestal name a leg as their part and pivot at that leg, not at the default. turkeyFan lists its
 * outer feathers first, so the one at -4 ends on top. goldChain sags along a sine: bead 0 is at
 * -146, bead 4 at -116, bead 8 at -146 again.
 */
export const greatClothes = {
  summitFlag: worn(
    () =>
      join(
        bar(curve([96, -172], [100, -236]), 6, wood),
        form(soft([[101, -234], [146, -222], [102, -204]], 4), combRed),
        form(oval(100, -240, 5), palette.gold, 2.6),
      ),
    34,
  ),
  goldChain: worn(
    () =>
      join(
        ...Array.from(
          { length: 9 },
          (_, i) => form(oval(-36 + i * 14, -146 + Math.sin((i / 8) * Math.PI) * 30, 8), palette.gold, 3),
        ),
      ),
    31,
  ),
  cornBelt: worn(() =>
    join(
      cord(curve([-48, -74], [20, -50], [78, -76]), 8, '#4a3036'),
      place(
        join(
          form(blob([[-11, 0], [-9, -30], [2, -42], [12, -30], [13, 0], [2, 10]]), '#ffcf4a'),
          stroke('M-5 -30V2M4 -34V4M-10 -20H12M-10 -8H13', 2, '#c98a2a'),
          form(strand([[2, 12], [-12, -2], [-18, -20]], [10, 13, 3]), '#78c850', 3),
          form(strand([[2, 12], [16, -2], [21, -18]], [10, 13, 3]), '#78c850', 3),
        ),
        62,
        -62,
        14,
      ),
    )
  ),
  popcorn: worn(
    () => join(popped(-58, -262), popped(96, -286, 1.2), popped(-86, -214, 0.8), popped(112, -236, 0.8)),
    48,
  ),
  ermineCollar: worn(
    () =>
      join(
        form(
          blob([[-84, -120], [-92, -176], [-56, -208], [-20, -180], [20, -166], [62, -180], [92, -200], [120,
            -164], [104, -112], [60, -138], [14, -146], [-36, -138]]),
          '#7a4a9f',
        ),
        stroke(
          curve([-82, -170], [-54, -196], [-22, -170], [20, -156], [62, -170], [92, -188], [110, -160]),
          6,
          palette.gold,
        ),
      ),
    5,
  ),
  smoke: ride(
    () =>
      join(
        ...([[-112, 0, 20, 12], [116, 2, 22, 13], [-86, 8, 14, 9], [88, 10, 15, 9]] as const).map((
          [x, y, wide, high],
        ) => form(oval(x, y, wide, high), '#8f74c4', 3)),
      ),
    12,
  ),
  clasp: worn(
    () => join(form(oval(16, -104, 16, 15), palette.gold), form(oval(16, -104, 7), '#a866cf', 2.8)),
    31,
  ),
  nest: worn(
    () =>
      place(
        join(
          form(oval(-12, -16, 10, 13), '#fff6e6', 3),
          place(chick(), 10, -8),
          form(blob([[-40, -14], [-20, -8], [18, -8], [40, -16], [32, 6], [0, 13], [-32, 7]]), '#a8764a'),
          stroke('M-32 -6L-10 4M-18 -2L8 8M6 -2L28 2M-4 6L22 -4', 3, '#7b4f33'),
        ),
        -74,
        -184,
        -8,
      ),
    34,
  ),
  goldArmour: worn(() =>
    join(
      form(
        blob([[-82, -118], [-30, -110], [26, -106], [78, -112], [108, -120], [106, -60], [68, -26], [10, -18],
          [-46, -26], [-86, -58]]),
        '#f2b832',
      ),
      stroke(curve([-84, -76], [10, -58], [108, -78]), 4, '#b8752a'),
      stroke(curve([-70, -46], [10, -32], [90, -46]), 4, '#b8752a'),
      place(coin(30), 28, -82),
      scattered(() => form(oval(0, 0, 7), '#a866cf', 3), [-46, -90], [86, -96], [-30, -54], [70, -54]),
    )
  ),
  shoulderGold: worn(
    () =>
      join(
        form(
          blob([[-110, -104], [-104, -142], [-70, -158], [-40, -144], [-36, -118], [-70, -106]]),
          '#ffd24d',
        ),
        form(blob([[72, -120], [76, -148], [104, -148], [124, -124], [124, -98], [98, -106]]), '#ffd24d'),
        scattered(() => rivet('#a866cf', 6), [-74, -134], [100, -126]),
      ),
    37,
  ),
  treasure: ride(
    () =>
      join(
        ...([[-86, 0, 13], [-64, 4, 14], [-76, -12, 12], [-108, 6, 11], [92, 4, 14], [112, 6, 11], [74, 8,
          12]] as const).map(([x, y, size]) => place(coin(size), x, y)),
      ),
    12,
  ),
  royalCape: worn(
    () =>
      join(
        form(
          blob([[-40, -164], [60, -164], [108, -112], [128, -20], [120, 6], [60, -4], [0, 4], [-60, -4], [
            -120,
            8,
          ], [-122, -30], [-94, -120]]),
          '#7a4a9f',
        ),
        form(
          blob([[-122, -8], [-60, -18], [0, -10], [60, -18], [126, -8], [122, 10], [60, 0], [0, 8], [-60, 0],
            [-122, 12]]),
          '#fff6e6',
        ),
      ),
    depth.back,
    'cape',
    [0, -130],
  ),
  tigerBelly: worn(() =>
    place(
      join(
        bothSides((side) =>
          join(
            form(
              soft([[side * 6, -20], [side * 34, -32], [side * 30, -10], [side * 12, -6]], 4),
              '#5fd0b8',
              3,
            ),
            patch(oval(side * 20, -17, 4, 5), '#2f3a3a'),
          )
        ),
        form(soft([[-14, -4], [14, -4], [8, 8], [-8, 8]], 4), '#7b4a30', 3),
        form(soft([[-30, 14], [30, 14], [24, 32], [-24, 32]], 6), '#5f3a2a', 3),
        ...[-20, -7, 7, 20].map((x) => form(soft([[x - 5, 14], [x + 5, 14], [x, 25]], 1), '#fff0d8', 2.2)),
      ),
      20,
      -82,
    )
  ),
  cobweb: worn(
    () =>
      join(
        stroke(
          'M-92 -132L-60 -170M-92 -132L-48 -150M-92 -132L-56 -128M-72 -156Q-66 -148 -70 -142Q-66 -136 -72 -131M-62 -166Q-54 -152 -58 -146Q-52 -136 -60 -129',
          2.4,
          '#ffffff',
        ),
        stroke('M-60 -128V-108', 2.2, '#ffffff'),
        form(oval(-60, -102, 6), '#3b2a33', 2),
        patch(oval(-58, -104, 1.6), '#ffffff'),
      ),
    38,
  ),
  pedestal: {
    ...ride(
      () =>
        join(
          form(soft([[14, -6], [74, -6], [80, 14], [8, 14]], 5), '#b9a58a'),
          stroke('M22 4H66', 3, '#8a765d'),
          form(soft([[18, -14], [70, -14], [74, -4], [14, -4]], 4), '#d2bfa2', 3),
        ),
      8.5,
      'legR',
      [40, -28],
    ),
  },
  roastFrills: ride(
    () =>
      join(
        ...[-22, 40].map((x) =>
          form(
            soft([[x - 17, -26], [x + 17, -26], [x + 20, -13], [x + 12, -17], [x + 7, -8], [x, -16], [x - 7,
              -8], [x - 12, -17], [x - 20, -13]], 2),
            '#ffffff',
            3,
          )
        ),
      ),
    11,
  ),
  turkeyFan: worn(
    () =>
      place(
        join(
          ...[-96, 62, -72, 40, -48, 18, -26, -4].map((turn, i) =>
            place(
              join(
                form(
                  strand([[0, 0], [0, -80], [0, -150], [0, -186]], [14, 46, 62, 24]),
                  i % 2 ? '#a8383f' : '#5a3a4a',
                ),
                patch(oval(0, -150, 20, 16), '#ff8f2e'),
                patch(oval(0, -153, 12, 9), '#ffe27a'),
                patch(oval(0, -154, 5), '#5a2a3a'),
              ),
              0,
              0,
              turn,
            )
          ),
        ),
        -14,
        -86,
      ),
    3,
    'tail',
    [-14, -86],
  ),
  tornCape: worn(
    () =>
      form(
        soft([[-30, -170], [52, -168], [92, -120], [106, -40], [112, 2], [86, -14], [68, 6], [44, -14], [14,
          6], [-18, -12], [-44, 8], [-66, -12], [-98, 4], [-96, -50], [-74, -120]], 7),
        '#7a4a9f',
      ),
    depth.back,
    'cape',
    [0, -130],
  ),
  slipperNear: { ...ride(() => slipper(-32), 10.5, 'legL', [-32, -26]) },
  slipperFar: { ...ride(() => slipper(40), 9.5, 'legR', [40, -28]) },
  bonePile: ride(
    () =>
      join(
        ...([[-84, 4, 20], [88, 6, -16], [-60, 10, -30]] as const).map(([x, y, turn]) =>
          place(
            join(
              bar('M-16 0H16', 7, '#f8f0df'),
              scattered(() => form(oval(0, 0, 5), '#f8f0df', 2.6), [-18, -4], [-18, 4], [18, -4], [18, 4]),
            ),
            x,
            y,
            turn,
          )
        ),
      ),
    12,
  ),
  chains: worn(
    () =>
      join(
        chainLinks(
          [-76, -76],
          [-58, -66],
          [-39, -59],
          [-19, -55],
          [2, -53],
          [23, -54],
          [44, -57],
          [64, -64],
          [84, -74],
        ),
        form(box(4, -58, 34, 30, 7), '#8d98aa'),
        stroke('M12 -58V-66Q21 -78 30 -66V-58', 6),
        patch(oval(21, -45, 4), ink),
        patch(box(19.5, -45, 3, 9, 1), ink),
        chainLinks([-70, -68], [-86, -52], [-100, -36], [-116, -24]),
        form(oval(-138, -10, 23), '#5d6678'),
        patch(oval(-131, -18, 6, 4.5), '#c9d2de'),
      ),
    34,
  ),
  lostChicks: ride(
    () =>
      join(
        ...([[-112, -196, 1.15], [136, -206, 1]] as const).map(([x, y, size]) =>
          place(
            join(
              form(
                blob([[0, -22], [18, -12], [18, 8], [8, 6], [2, 18], [-8, 10], [-22, 20], [-18, 4], [-18,
                  -12]]),
                '#d3e6ff',
                3,
              ),
              patch(oval(-4, -5, 3, 5), '#2c2a63'),
              patch(oval(8, -5, 3, 5), '#2c2a63'),
              form(soft([[0, 1], [8, 1], [4, 6]], 1), beakGold, 2.2),
            ),
            x,
            y,
            0,
            size,
          )
        ),
      ),
    4,
    'ghosts',
    [0, -140],
  ),
  barbecue: worn(
    () =>
      join(
        place(chick(), -94, -196, -6, 1.2),
        bar(curve([-82, -214], [-38, -238]), 5, wood),
        place(form(box(-14, -9, 28, 18, 7), '#e9a05a', 3), -42, -236, -28),
        stroke('M-50 -252q-6 -8 0 -15q6 -7 0 -14M-34 -256q-6 -8 0 -15', 3.4, '#fff6e6'),
      ),
    34,
  ),
  lavaShell: worn(
    () =>
      join(
        form(
          soft([[-118, -20], [-136, -96], [-124, -164], [-96, -206], [-58, -190], [-30, -228], [10, -206], [
            48,
            -226,
          ], [84, -190], [116, -180], [128, -110], [126, -30], [60, -10], [-60, -10]], 12),
          '#5a4450',
        ),
        stroke(
          'M-128 -110L-100 -120L-104 -150L-84 -168M104 -176L98 -150L116 -132M-112 -60L-96 -74',
          8,
          '#ff8f2e',
        ),
        stroke(
          'M-128 -110L-100 -120L-104 -150L-84 -168M104 -176L98 -150L116 -132M-112 -60L-96 -74',
          3,
          '#fff0a0',
        ),
      ),
    depth.back,
    'cape',
    [0, -100],
  ),
  spikedArmour: worn(() =>
    join(
      form(
        blob([[-82, -114], [-30, -106], [26, -102], [78, -108], [108, -116], [106, -60], [68, -26], [10, -18],
          [-46, -26], [-86, -58]]),
        '#737d90',
      ),
      stroke(curve([-84, -78], [10, -60], [108, -80]), 4, '#4d5566'),
      stroke(curve([-70, -48], [10, -34], [90, -48]), 4, '#4d5566'),
      place(badge(27, palette.gold), 28, -80),
      ...([[-60, -92], [-48, -54], [78, -92], [68, -50]] as Point[]).map(([x, y]) =>
        form(soft([[x - 8, y + 5], [x, y - 14], [x + 8, y + 5]], 2), '#d9e2ee', 3)
      ),
    )
  ),
  spikedShoulders: worn(
    () =>
      join(
        ...([[-72, 0], [100, 1]] as const).map(([x, i]) =>
          place(
            join(
              ...[-38, 0, 38].map((turn) =>
                place(form(soft([[-10, -20], [0, -54], [10, -20]], 3), '#d9e2ee', 3), 0, 8, turn)
              ),
              form(
                blob([[-36, 14], [-34, -14], [-10, -28], [14, -26], [34, -10], [36, 16], [0, 10]]),
                '#737d90',
              ),
              stroke(curve([-30, 4], [0, -4], [31, 5]), 4, combRed),
            ),
            x,
            -134 + i * 6,
            i ? 14 : -12,
            i ? 0.86 : 1,
          )
        ),
      ),
    37,
  ),
  threeBanners: worn(
    () => join(backFlag(-52, '#c9352f'), backFlag(48, '#c9352f'), backFlag(-22, '#e2433f')),
    depth.back,
    'cape',
    [-20, -110],
  ),
  fireCape: worn(
    () =>
      join(
        form(blob(capeOfFlames(1)), '#f2542d'),
        patch(blob(capeOfFlames(0.87)), '#ff9a2e'),
        patch(blob(capeOfFlames(0.7)), '#ffcf4a'),
      ),
    depth.back,
    'cape',
    [0, -130],
  ),
  stormCape: worn(
    () =>
      join(
        ...([[-96, -40, 40], [-104, -92, 44], [-74, -140, 44], [104, -40, 36], [112, -92, 38], [84, -140, 40],
          [-60, -6, 32], [70, -8, 30]] as const).map(([x, y, size], i) =>
            form(oval(x, y, size, size * 0.86), i % 2 ? '#8fa6cc' : '#a9bede')
          ),
        ...([[-122, -70, 0], [124, -60, 1]] as const).map(([x, y, i]) =>
          place(
            form(
              soft([[4, -26], [-16, 6], [-2, 6], [-10, 32], [18, -6], [4, -6], [14, -26]], 2),
              palette.gold,
              3,
            ),
            x,
            y,
            i ? -12 : 12,
          )
        ),
      ),
    depth.back,
    'cape',
    [0, -110],
  ),
};
