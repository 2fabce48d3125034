/** What chickens wear on their bodies. */
import { bar, blob, box, curve, form, join, oval, palette, patch, place, soft, strand,
  stroke } from '../../board/index.ts';
import { chick, combRed, cord, rivet, scattered } from '../kit.ts';
import { worn } from './gear.ts';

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

/**
 * Each value is built by worn, so it hangs on the body at depth 30 and pivots at 0, -50 unless it
 * says otherwise. chilliTail does: depth 5 puts it just behind the tail at 6, and its pivot -44,
 * -44 sits near the strand's root at -40, -40, so it swings from where it is attached. Parts of a
 * join are painted in order. The target therefore lists its rings from 34 wide down to 7.5, and
 * only ring 0 uses form, the others patch. In chilliCoat, i % 3 === 1 picks peppers 1 and 4 for
 * the brighter red.
 */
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
  knittingApron: worn(() =>
    join(
      skirt(-52, '#d8653f', -58, 84),
      form(soft([[-14, -34], [54, -36], [50, -9], [-8, -8]], 9), '#f0a05a', 3.2),
      place(chick(), 2, -24, 0, 0.88),
      place(chick(), 34, -26, 0, 0.8),
      form(soft([[-15, -32], [55, -34], [53, -23], [-12, -21]], 5), '#f7c07a', 3),
    )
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
      ...[[-12, -30], [6, -34], [25, -33], [2, -15], [23, -15]].map(([x, y]) =>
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
  flyerBelt: worn(() =>
    join(cord(curve([-60, -52], [12, -32], [84, -54]), 8, combRed), form(oval(20, -36, 11), palette.gold, 3))
  ),
  chilliCoat: worn(() =>
    join(
      skirt(-64, '#e2372f', -44, 64),
      ...[[-34, -50], [-8, -44], [20, -43], [46, -50], [-24, -28], [4, -22], [34, -26]].map((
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
} satisfies Record<string, ReturnType<typeof worn>>;
