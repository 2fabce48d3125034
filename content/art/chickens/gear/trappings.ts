/** What lies, stands and floats around the great ones. */
import { bar, blob, box, curve, form, ink, join, oval, palette, patch, place, type Point, soft, strand,
  stroke } from '../../board/index.ts';
import { badge, beakGold, chick, coin, combRed, darkWood, pole, scattered, wood } from '../kit.ts';
import { depth, ride, worn } from './gear.ts';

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

export const trappings = {
  summitFlag: worn(
    () =>
      join(
        bar(curve([96, -172], [100, -236]), 6, wood),
        form(soft([[101, -234], [146, -222], [102, -204]], 4), combRed),
        form(oval(100, -240, 5), palette.gold, 2.6),
      ),
    34,
  ),
  popcorn: worn(
    () => join(popped(-58, -262), popped(96, -286, 1.2), popped(-86, -214, 0.8), popped(112, -236, 0.8)),
    48,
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
  treasure: ride(
    () =>
      join(
        ...([[-86, 0, 13], [-64, 4, 14], [-76, -12, 12], [-108, 6, 11], [92, 4, 14], [112, 6, 11], [74, 8,
          12]] as const).map(([x, y, size]) => place(coin(size), x, y)),
      ),
    12,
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
  threeBanners: worn(
    () => join(backFlag(-52, '#c9352f'), backFlag(48, '#c9352f'), backFlag(-22, '#e2433f')),
    depth.back,
    'cape',
    [-20, -110],
  ),
};
