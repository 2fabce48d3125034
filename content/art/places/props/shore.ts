/** What lies on a shore, and where the great ones sit. */
import { bar, blob, box, curve, form, join, lightOf, mirrored, mix, oval, palette, patch, place, type Point,
  shadeOf, soft, stroke } from '../../board/index.ts';
import { darker } from '../brush.ts';
import { bead, type Thing, thing, woodDark } from './thing.ts';

export const shore = {
  boat: thing(
    32,
    0.66,
    ({ tiles }) =>
      join(
        form(blob([[-26, -36], [-20, -76], [4, -88], [30, -78], [36, -36]]), '#d8a85c'),
        stroke(curve([-14, -40], [-8, -70], [4, -84]), 3.4, '#a8703f'),
        stroke(curve([18, -40], [18, -66], [10, -84]), 3.4, '#a8703f'),
        bar('M52 -28L74 -120', 6, '#c98a4f'),
        form(soft([[-90, -48], [-40, -34], [48, -34], [92, -52], [62, 4], [-58, 4]], 12), '#a8623a'),
        stroke(curve([-76, -28], [0, -18], [78, -32]), 5, tiles),
      ),
  ),
  fishRack: thing(
    48,
    0.56,
    () =>
      join(
        bar('M-54 4V-112', 8, woodDark),
        bar('M54 4V-112', 8, woodDark),
        bar('M-62 -104H62', 8, '#a8623a'),
        ...[-34, 0, 34].map((x, i) =>
          join(
            stroke(`M${x} -100v10`, 3),
            form(
              blob([
                [x, -90],
                [x + 13, -70],
                [x + 4, -40],
                [x + 12, -26],
                [x - 12, -26],
                [x - 4, -40],
                [x - 13, -70],
              ]),
              ['#8fb3c4', '#e79a7a', '#a9c4b0'][i],
              3,
            ),
            bead(x + 3, -76, 2.6),
          )
        ),
      ),
  ),
  bollard: thing(
    66,
    0.54,
    () =>
      join(
        form(blob(mirrored([[0, -66], [24, -62], [20, -40], [24, 2], [0, 6]])), '#7a4f3c'),
        ...[-42, -28, -14].map((y) =>
          form(blob([[-26, y], [0, y + 7], [26, y], [26, y + 11], [0, y + 18], [-26, y + 11]]), '#e6c98c', 3)
        ),
        stroke(curve([24, -20], [50, 2], [80, 2]), 13),
        stroke(curve([24, -20], [50, 2], [80, 2]), 7, '#e6c98c'),
      ),
  ),
  anchor: thing(
    54,
    0.54,
    () =>
      place(
        join(
          bar('M0 0V-96', 12, '#7d8794'),
          bar('M-26 -78H26', 10, '#7d8794'),
          bar(curve([-48, -34], [-34, -6], [0, 2], [34, -6], [48, -34]), 12, '#7d8794'),
          form(oval(0, -106, 14), '#7d8794'),
          patch(oval(0, -106, 6), '#43201a'),
        ),
        0,
        -4,
        14,
      ),
  ),
  sunkenHelmet: thing(
    58,
    0.56,
    ({ grass }) =>
      join(
        bar('M32 2L54 -96', 6, '#9a8a6a'),
        form(soft([[44, -92], [58, -124], [66, -90]], 3), palette.steel, 3),
        form(blob(mirrored([[0, -48], [32, -38], [42, -6], [0, 2]])), '#8fa2b8'),
        form(oval(0, -50, 6), palette.gold, 3),
        stroke('M-40 -8Q0 2 40 -8', 4, shadeOf(grass)),
        form(blob([[-16, -48], [-8, -66], [6, -68], [14, -52]]), lightOf('#7fc45a'), 3),
        bead(-4, -61, 2.8),
        bead(6, -62, 2.8),
      ),
  ),
  nest: thing(
    56,
    0.54,
    () =>
      join(
        ...([[-18, -26], [4, -32], [24, -26]] as Point[]).map(([x, y], i) =>
          join(
            form(oval(x, y, 13, 17), ['#fff0d2', '#f3d8c4', '#fff0d2'][i], 3),
            patch(oval(x - 3, y - 5, 2.6), '#c98ad0'),
          )
        ),
        form(blob([[-50, -14], [-30, -20], [0, -15], [32, -20], [52, -14], [36, 6], [-34, 6]]), '#c9954a'),
        stroke('M-40 -8L-10 -4M-16 2L20 -8M10 2L42 -10', 3.6, darker('#c9954a', 0.3)),
      ),
  ),
  throne: thing(
    40,
    0.62,
    ({ tiles }) =>
      join(
        form(
          soft([[-44, -60], [-50, -150], [-24, -168], [0, -186], [24, -168], [50, -150], [44, -60]], 9),
          palette.gold,
        ),
        form(soft([[-32, -60], [-34, -138], [0, -160], [34, -138], [32, -60]], 8), '#c0392f', 3),
        form(box(-50, -66, 100, 40, 6), palette.gold),
        form(box(-42, -76, 84, 18, 7), mix('#c0392f', tiles, 0.1)),
        form(box(-56, -28, 112, 32, 5), '#8e4a4a'),
        /* reserved */ place(
          join(form(box(-17, -10, 34, 20, 3), '#fff0cf', 3), stroke('M-9 0H9', 3.4, '#d8412f')),
          0,
          -88,
          -6,
        ),
      ),
  ),
} satisfies Record<string, Thing>;
