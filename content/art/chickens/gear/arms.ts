/** In the wings: 0, 0 is the hand. */
import { bar, blob, box, curve, form, join, oval, palette, patch, place, soft, strand,
  stroke } from '../../board/index.ts';
import { bomb, bothSides, chick, coin, combRed, cord, darkWood, pole, rivet, scattered,
  wood } from '../kit.ts';
import { depth, held, offhand } from './gear.ts';

const cup = () =>
  join(
    form(blob([[-15, -16], [15, -16], [12, 4], [0, 9], [-12, 4]]), '#fdf6ec', 3.2),
    stroke(curve([-12, -5], [0, -1], [12, -5]), 3.4, '#4f86c9'),
    form(oval(0, -17, 16, 5.4), '#e0566a', 2.8),
  );
const plates = (count: number) =>
  join(
    ...Array.from({ length: count }, (_, i) =>
      place(
        join(
          form(blob([[-37, -8], [37, -8], [24, 5], [0, 8], [-24, 5]]), '#fdf8ea', 3),
          stroke(curve([-28, 0], [0, 4], [28, 0]), 3.2, '#4f86c9'),
        ),
        (i % 2 ? 4 : -3) + i * 0.8,
        -8 - i * 13,
        i % 2 ? 2 : -2,
      )),
    place(
      join(form(oval(0, 0, 38, 8.4), '#fdf8ea', 3), patch(oval(0, 0, 27, 5), '#cfe0f2')),
      2,
      -16 - (count - 1) * 13,
    ),
  );
const smithHammer = () =>
  join(
    pole(-44, 22, wood),
    form(box(-30, -78, 60, 38, 7), '#7d879a'),
    patch(box(-24, -72, 48, 6, 3), '#c9d2de'),
    form(box(-36, -80, 13, 42, 4), '#5d6678', 3),
  );
const whisk = () =>
  join(
    bar(curve([0, 0], [-26, -6]), 12, '#5d7fb8'),
    ...[-24, -9, 9, 24].map((y) =>
      cord(curve([-24, -6], [-58, -8 + y], [-88, -12 + y * 0.5], [-94, -12]), 3.4, '#d9e2ee')
    ),
    rivet(palette.gold, 5),
  );

export const arms = {
  clubForTwo: held(() =>
    place(
      join(
        form(
          blob([[-9, 26], [9, 26], [12, -10], [34, -62], [36, -108], [18, -132], [-14, -134], [-34, -110], [
            -32,
            -62,
          ], [-12, -10]]),
          '#a8683c',
        ),
        form(box(-12, -8, 24, 22, 5), combRed, 3),
        stroke('M-12 -46Q-18 -80 -12 -112M10 -54Q18 -76 12 -98', 3, '#7b4a2c'),
        scattered(() => form(oval(0, 0, 7, 6), '#c98a55', 2.6), [-18, -92], [20, -82], [0, -60]),
        place(chick(), 0, -126),
      ),
      6,
      0,
      10,
    )
  ),
  cup: held(() => join(cup(), form(oval(18, -32, 4), '#e0566a', 2.2))),
  secondCup: offhand(() => place(cup(), -4, -8, -14)),
  drumstick: held(() => join(pole(-46, 8, wood, 7), form(oval(0, -50, 9), combRed, 3))),
  secondDrumstick: offhand(() => join(pole(-46, 8, wood, 7), form(oval(0, -50, 9), combRed, 3))),
  smallFish: held(() =>
    place(
      join(
        form(blob([[-6, 0], [-16, -24], [-8, -50], [8, -58], [18, -36], [12, -8]]), '#9fc0d8', 3.2),
        form(soft([[-14, 14], [0, -4], [16, 12], [2, 8]], 3), '#7fa3c2', 3),
        stroke('M-2 -46l8 6M6 -46l-8 6', 2.6),
        stroke(curve([-8, -24], [2, -20], [12, -26]), 2.6, '#6f92b3'),
      ),
      0,
      0,
      18,
    )
  ),
  bomb: held(() => place(bomb(19), 6, -16)),
  plates: held(() => place(plates(8), 10, 0), depth.front),
  morePlates: offhand(() => place(plates(7), -10, 0), depth.front),
  ladle: held(() =>
    place(
      join(
        pole(-56, 16, '#c98a55', 7),
        form(blob([[-22, -66], [18, -66], [14, -50], [-2, -44], [-17, -50]]), '#b9c4cf'),
        form(oval(-2, -67, 21, 6), '#ffe08a', 3),
        patch(oval(-6, -68, 5, 2), '#78c850'),
      ),
      0,
      0,
      14,
    )
  ),
  slingshot: held(() =>
    join(
      bar(curve([0, 18], [0, -22]), 9, darkWood),
      bar(curve([0, -22], [-16, -36], [-18, -54]), 8, darkWood),
      bar(curve([0, -22], [16, -36], [18, -54]), 8, darkWood),
      cord(curve([-18, -52], [0, -34], [18, -52]), 3, combRed),
      form(oval(0, -40, 12, 14), '#a9c46a', 3),
      patch(oval(3, -44, 3, 4), '#e6f0b0'),
    )
  ),
  hammer: held(() => place(smithHammer(), 0, 0, 14)),
  secondHammer: offhand(() => place(smithHammer(), 0, 0, -16)),
  ironGlove: held(() =>
    place(
      join(
        form(soft([[-22, 16], [-24, -10], [14, -14], [18, 14]], 6), '#e9b23b', 3),
        form(
          blob([[-4, -40], [22, -54], [58, -48], [74, -24], [70, 12], [44, 30], [10, 24], [-6, -4]]),
          '#8d98aa',
        ),
        ...[-36, -17, 2, 19].map((y, i) => form(box(44 - (i === 3 ? 4 : 0), y - 9, 34, 18, 8), '#a9b4c4', 3)),
        form(blob([[4, -22], [26, -30], [42, -16], [36, -2], [12, -2]]), '#a9b4c4', 3),
        scattered(() => rivet(palette.gold, 4), [14, 12], [34, 16], [28, -42]),
      ),
      -6,
      2,
      -16,
      0.9,
    )
  ),
  pickaxe: held(() =>
    place(
      join(
        pole(-68, 26, wood),
        form(
          blob([[-46, -48], [-26, -72], [0, -80], [26, -72], [46, -48], [20, -60], [0, -64], [-20, -60]]),
          '#a9b4c4',
        ),
      ),
      0,
      0,
      12,
    )
  ),
  whip: held(() =>
    join(
      cord(
        curve([0, -8], [10, -60], [34, -88], [50, -66], [30, -58], [34, -92], [64, -120], [84, -104]),
        4.4,
        '#8a3f33',
      ),
      form(box(-6, -16, 12, 32, 5), '#4a3036', 3),
      form(soft([[76, -108], [94, -114], [90, -92]], 3), combRed, 2.6),
    )
  ),
  abacus: held(() =>
    place(
      join(
        form(box(-26, -70, 62, 62, 6), darkWood),
        patch(box(-18, -62, 46, 46, 3), '#fbe3b0'),
        ...[-8, 5, 18].map((x, i) =>
          join(
            stroke(`M${x} -62V-16`, 2.4, '#a8603a'),
            scattered(
              () => form(oval(0, 0, 6.6, 4.4), i === 1 ? combRed : '#3fae7f', 2.2),
              [x, -54],
              [x, -36 + i * 4],
              [x, -25 + i * 3],
            ),
          )
        ),
        stroke('M-18 -46H28', 3.4, darkWood),
      ),
      6,
      8,
      10,
    )
  ),
  fork: held(() =>
    join(
      pole(-48, 24, '#b9c4cf', 7),
      form(
        soft([[-17, -92], [-8, -92], [-8, -70], [-4, -70], [-4, -94], [4, -94], [4, -70], [8, -70], [8, -92],
          [17, -92], [16, -60], [5, -46], [-5, -46], [-16, -60]], 3),
        '#d9e2ee',
        3,
      ),
    )
  ),
  tableKnife: offhand(() =>
    place(
      join(
        pole(-14, 22, darkWood, 9),
        form(soft([[-8, -14], [-10, -74], [4, -92], [14, -72], [10, -14]], 5), '#d9e2ee', 3.2),
        stroke('M6 -72V-22', 2.6, '#9aa7b8'),
      ),
      0,
      0,
      -12,
    )
  ),
  goldSack: held(() =>
    join(
      cord('M0 -4L-12 26M0 -4L12 26', 3, darkWood),
      form(blob([[-8, 24], [8, 24], [28, 44], [30, 68], [0, 80], [-30, 68], [-28, 44]]), '#d8a45e'),
      form(box(-12, 22, 24, 9, 4), combRed, 3),
      place(coin(12), 0, 54),
    )
  ),
  moreGold: offhand(() =>
    join(
      cord('M0 -4L-12 26M0 -4L12 26', 3, darkWood),
      form(blob([[-8, 24], [8, 24], [28, 44], [30, 68], [0, 80], [-30, 68], [-28, 44]]), '#c9924f'),
      form(box(-12, 22, 24, 9, 4), combRed, 3),
      place(coin(12), 0, 54),
      form(oval(-20, 22, 6, 5), palette.gold, 2.4),
    )
  ),
  oxKnife: held(() =>
    place(
      join(
        pole(-14, 34, darkWood, 13),
        scattered(() => rivet(palette.gold, 3), [0, 4], [0, 20]),
        form(soft([[-30, -16], [-44, -120], [-30, -168], [34, -160], [46, -112], [28, -16]], 10), '#d3dde9'),
        patch(
          soft([[18, -26], [34, -112], [26, -150], [40, -146], [38, -110], [24, -24]], 6),
          '#ffffff',
          0.8,
        ),
        form(oval(-4, -96, 19, 16), '#a8603a', 3),
        bothSides((side) =>
          form(
            strand([[-4 + side * 15, -108], [-4 + side * 28, -114], [-4 + side * 26, -128]], [9, 9, 2]),
            '#fff3dc',
            2.6,
          )
        ),
        patch(oval(-10, -99, 2.6, 3.4), '#3b1a24'),
        patch(oval(3, -99, 2.6, 3.4), '#3b1a24'),
        form(oval(-4, -87, 11, 7), '#f2c7a0', 2.4),
      ),
      8,
      6,
      12,
    )
  ),
  lance: held(() =>
    place(
      join(
        pole(-24, 54, combRed, 10),
        form(soft([[-17, -26], [17, -26], [4, -134], [-4, -134]], 3), '#ffd84f'),
        stroke('M-10 -44L10 -56M-8 -70L8 -82M-6 -96L5 -106', 5, '#4f86c9'),
        form(blob([[-24, -30], [0, -38], [24, -30], [18, -18], [0, -14], [-18, -18]]), '#d9e2ee', 3.2),
      ),
      -8,
      0,
      64,
      0.9,
    )
  ),
  beggingBowl: held(() =>
    join(
      form(blob([[-26, -14], [26, -14], [18, 8], [0, 13], [-18, 8]]), '#8d98aa'),
      form(oval(0, -15, 27, 8), '#5d6678', 3),
      form(soft([[12, -20], [20, -8], [14, -2], [8, -12]], 2), '#5d6678', 2.2),
      place(coin(8), -4, -18),
    )
  ),
  stick: offhand(() =>
    place(
      join(
        bar(curve([0, 40], [3, -20], [-4, -84]), 9, '#8fb34f'),
        stroke('M-2 18h7M-1 -14h7M-4 -50h7', 3, '#5f8a3a'),
      ),
      0,
      0,
      -10,
    )
  ),
  longCrossbow: held(() =>
    join(
      bar(curve([-34, 6], [74, -8]), 12, darkWood),
      bar(curve([60, -44], [76, -26], [80, -8], [80, 10], [70, 30]), 8, '#5f8a4a'),
      stroke('M60 -44L24 -2L70 30', 2.4, '#fff3dc'),
      bar(curve([20, -8], [104, -18]), 5, '#f1d7a4'),
      form(soft([[102, -28], [126, -21], [104, -9]], 3), combRed, 3),
      form(box(-4, -20, 22, 9, 3), '#4b3f5c', 2.8),
    )
  ),
  whisk: held(() => place(whisk(), 0, 0, 132), 34),
  secondWhisk: offhand(() => place(whisk(), 0, 0, 48), 34),
  knitting: held(() =>
    place(
      join(
        ...[[-18, -52], [24, -58]].map(([x, y]) =>
          join(bar(curve([x * -0.5, 8], [x, y]), 5, '#f1d7a4'), place(rivet(combRed, 5), x, y))
        ),
        form(
          blob([[-24, -14], [20, -18], [24, 6], [18, 40], [22, 58], [-16, 60], [-20, 36], [-26, 10]]),
          '#5fb3d9',
        ),
        stroke('M-20 0Q0 6 20 -2M-20 18Q0 24 19 17M-17 36Q2 42 19 36M-16 50Q4 54 20 50', 3.4, '#fff3dc'),
      ),
      -14,
      2,
      0,
      0.8,
    )
  ),
} satisfies Record<string, ReturnType<typeof held>>;
