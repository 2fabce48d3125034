/** What a chicken pushes, drives or hides behind. 0, 0 lies between the feet. */
import { bar, blob, box, curve, form, join, oval, palette, patch, place, shadeOf, soft,
  stroke } from '../../board/index.ts';
import { bothSides, combRed, cord, darkWood, ironGrey, rivet, scattered, wheel, wood } from '../kit.ts';
import { depth, ride } from './gear.ts';

const plate = '#7f8799';

export const rides = {
  ironDoor: ride(
    () =>
      join(
        form(soft([[-96, 2], [-96, -206], [-74, -236], [-14, -236], [8, -206], [8, 2]], 16), plate),
        patch(
          soft([[-86, -8], [-86, -200], [-70, -224], [-60, -224], [-72, -196], [-72, -8]], 6),
          shadeOf(plate),
          0.5,
        ),
        ...[-188, -44].map((y) => form(box(-98, y, 108, 17, 4), '#c0503f', 3)),
        stroke('M-44 -232V-190M-44 -168V-46M-44 -24V0', 3.4, '#5d6678'),
        scattered(
          () => rivet('#c9d2de', 4.6),
          [-84, -179],
          [-62, -179],
          [-26, -179],
          [-4, -179],
          [-84, -35],
          [-62, -35],
          [-26, -35],
          [-4, -35],
          [-62, -212],
          [-26, -212],
          [-80, -80],
          [-8, -80],
          [-80, -150],
          [-8, -150],
          [-62, -12],
          [-26, -12],
        ),
        form(oval(-44, -124, 27, 26), '#e9a83a'),
        bothSides((side) =>
          join(
            form(oval(-44 + side * 10, -130, 8, 9), '#fff6d8', 2.4),
            patch(oval(-44 + side * 8, -127, 3.4), '#3b1a24'),
          )
        ),
        form(soft([[-54, -120], [-34, -120], [-44, -108]], 3), combRed, 2.6),
        cord(oval(-44, -96, 16, 17), 4, palette.gold),
        ...[-60, -46, -32].map((y) => form(box(-6, y - 7, 24, 13, 6), '#f2c0b0', 3)),
      ),
    depth.front,
    'shield',
    [-30, -20],
  ),
  saltedFish: ride(
    () =>
      join(
        form(soft([[-96, -44], [-124, -72], [-114, -42], [-126, -12], [-96, -30]], 6), '#6f9fc4'),
        form(
          blob([[-108, -40], [-60, -58], [0, -60], [66, -58], [108, -42], [116, -28], [96, -14], [30, -8], [
            -54,
            -10,
          ], [-104, -28]]),
          '#9cc4dd',
        ),
        patch(blob([[-84, -26], [0, -22], [88, -24], [66, -14], [0, -11], [-56, -14]]), '#e9f4f7', 0.9),
        stroke('M-58 -44q9 8 0 18M-34 -46q9 8 0 20M-10 -47q9 8 0 20M14 -46q9 8 0 18', 3, '#6f92b3'),
        stroke(curve([62, -52], [54, -36], [60, -18]), 3.4),
        stroke('M78 -44l12 11M90 -44l-12 11', 4),
        stroke(curve([114, -28], [102, -24], [94, -26]), 3.4),
        scattered(
          () => patch(box(-2, -2, 4, 4, 1), '#ffffff'),
          [-44, -52],
          [-6, -54],
          [30, -50],
          [-76, -40],
          [44, -30],
          [-20, -20],
        ),
        place(wheel(15), -56, -6),
        place(wheel(15), 58, -6),
      ),
    15,
    'fish',
    [0, -10],
  ),
  roller: ride(
    () =>
      join(
        bar(curve([34, -52], [80, -56], [110, -38]), 9, wood),
        form(
          blob([[62, -82], [102, -84], [138, -72], [148, -38], [138, -6], [100, 5], [62, 4], [78, -20], [80,
            -58]]),
          '#a9a4a0',
        ),
        form(oval(68, -39, 27, 43), '#c9c4bd'),
        stroke(curve([68, -60], [80, -44], [70, -24], [56, -36], [66, -46]), 3.4, '#8a8580'),
        form(oval(68, -39, 7, 9), darkWood, 3),
        stroke('M108 -80q8 10 3 18M130 -26l-10 8l4 10', 3, '#7f7a76'),
        place(join(form(oval(0, 0, 9, 5), '#ffdc5e', 2.2), stroke('M-4 -1l3 2M4 -1l-3 2', 2)), 122, -52, 70),
      ),
    depth.front,
    'shield',
    [100, -36],
  ),
  mineCart: ride(
    () =>
      join(
        bar(curve([60, -66], [74, -84]), 6, darkWood),
        cord(oval(72, -86, 9, 15), 4, darkWood),
        form(soft([[-70, -70], [84, -70], [70, -12], [-56, -12]], 9), '#b5573a'),
        stroke('M-42 -64L-36 -16M-4 -64L-3 -16M36 -64L32 -16', 3.2, '#7b2f33'),
        form(box(-76, -78, 168, 14, 6), ironGrey),
        form(box(-60, -24, 136, 10, 4), ironGrey, 3),
        scattered(() => rivet(), [-62, -71], [-22, -71], [18, -71], [58, -71], [78, -71]),
        form(oval(76, -44, 11, 13), '#fff3b0', 3.2),
        place(wheel(19, '#8d98aa'), -34, -4),
        place(wheel(19, '#8d98aa'), 50, -4),
      ),
    depth.front - 8,
    'cart',
    [0, -10],
  ),
  plough: ride(
    () =>
      join(
        bar(curve([40, -56], [84, -58]), 10, wood),
        form(
          soft([[76, -108], [134, -104], [142, -60], [164, -26], [184, 4], [66, 6], [82, -40], [86, -76]], 8),
          '#a3aebf',
        ),
        patch(soft([[138, -58], [158, -24], [176, 0], [156, 0], [142, -24]], 4), '#e6edf4', 0.9),
        form(soft([[74, -112], [137, -108], [138, -90], [77, -92]], 4), '#ffcf4a', 3),
        stroke('M86 -110L92 -94M102 -109L108 -93M118 -108L124 -92', 5, '#4a3f4f'),
        form(oval(102, -70, 9, 11), '#fff6e6', 3),
        form(oval(124, -69, 8, 10), '#fff6e6', 3),
        patch(oval(105, -68, 4, 5.4), '#3b1a24'),
        patch(oval(127, -67, 3.6, 5), '#3b1a24'),
        stroke('M90 -84L110 -77M134 -80L119 -77', 4.5),
        form(soft([[90, -54], [132, -50], [140, -26], [86, -28]], 6), '#8e2433', 3),
        ...[96, 108, 120].map((x) => form(soft([[x - 6, -53], [x + 6, -52], [x, -39]], 1), '#ffffff', 2.2)),
        ...[94, 107, 120, 132].map((x) =>
          form(soft([[x - 6, -27], [x + 6, -27], [x, -39]], 1), '#ffffff', 2.2)
        ),
        ...[74, 98, 124, 150, 176].map((x, i) => form(oval(x, 5, 13 - (i % 2) * 3, 8), '#a8764a', 3)),
      ),
    depth.front,
    'shield',
    [84, -20],
  ),
  wheelFeet: ride(
    () =>
      join(
        place(wheel(11, '#8d98aa'), -24, 6),
        place(wheel(11, '#8d98aa'), 0, 6),
        place(wheel(11, '#8d98aa'), 20, 4),
        place(wheel(11, '#8d98aa'), 43, 4),
      ),
    11,
    'wheels',
    [0, 0],
  ),
} satisfies Record<string, ReturnType<typeof ride>>;
