/** Robes of cloth, skins and leaves, and the lack of them. */
import { blob, box, cap, curve, form, join, lightOf, mirrored, mix, oval, palette, patch, place, type Point,
  shadeOf, soft, strand, stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';
import { belt, collar, hem, torso } from './pieces.ts';

const leopardSpots: Point[] = [[-24, -88], [-8, -76], [12, -60], [-26, -58], [-12, -44], [26, -42], [8, -30],
  [-32, -30], [34, -26]];

const rope = (colour: string) =>
  join(
    stroke(curve([-36, -58], [0, -54], [36, -58]), 10),
    stroke(curve([-36, -58], [0, -54], [36, -58]), 5, colour),
    form(strand([[8, -54], [14, -42], [10, -30]], [6, 7, 3]), colour, 2.6),
  );

const sash = (colour: string) =>
  join(
    form(box(-37, -68, 74, 17, 7), colour, 3),
    stroke('M-34 -59.5H34', 3.4, palette.gold),
    form(strand([[13, -54], [18, -38], [14, -22]], [7, 13, 5]), colour, 3),
    form(strand([[10, -54], [4, -40], [4, -28]], [7, 12, 5]), colour, 3),
    form(oval(11, -59, 8), palette.gold, 3),
  );

const chestLines = (skin: string, navel = true) =>
  join(
    stroke(curve([-12, -84], [-20, -80]), 3, shadeOf(skin)),
    stroke(curve([12, -84], [20, -80]), 3, shadeOf(skin)),
    navel && stroke(curve([-3, -50], [3, -50]), 4),
  );

const loincloth = (colour: string) =>
  form(blob(mirrored([[0, -36], [42, -44], [49, -18], [0, -10]])), colour);

const robeBelly = (skin: string, second: string) =>
  join(
    form(blob(mirrored([[0, -106], [26, -104], [40, -86], [50, -52], [46, -24], [30, -12], [0, -10]])), skin),
    chestLines(skin, false),
    stroke(curve([-5, -46], [0, -43], [5, -46]), 4.5),
    form(blob(mirrored([[0, -30], [42, -38], [49, -20], [42, -9], [0, -6]])), second),
    form(oval(0, -31, 8), palette.gold, 2.8),
  );

export const garments = drawer<[string, string]>()({
  robe: (main, second) =>
    join(
      form(torso(46), main),
      stroke(curve([3, -52], [6, -14]), 3, shadeOf(main)),
      hem(46, second),
      collar(second),
      belt(second, palette.gold),
    ),
  /** Plain cloth and a rope: for those who still have to earn their buckle. */
  tunic: (main, second) =>
    join(
      form(torso(42), main),
      stroke(curve([3, -50], [5, -14]), 3, shadeOf(main)),
      collar(second),
      rope(second),
    ),
  dress: (main, second) =>
    join(
      form(torso(55), main),
      ...[-30, -10, 12, 32].map((x) => stroke(curve([x * 0.6, -48], [x, -22]), 3, shadeOf(main))),
      hem(54, second),
      collar(second),
      sash(second),
    ),
  /** Down to the ground and further. */
  gown: (main, second) =>
    join(
      form(
        blob(mirrored([[0, -106], [22, -104], [32, -84], [29, -60], [48, -26], [68, -4], [50, 2], [0, 3]])),
        main,
      ),
      ...[-36, -14, 12, 34].map((x) =>
        stroke(curve([x * 0.5, -48], [x * 0.9, -24], [x * 1.2, -6]), 3, shadeOf(main))
      ),
      stroke(curve([-62, -5], [0, -3], [62, -5]), 6, second),
      collar(second),
      sash(second),
    ),
  /** Scales below the belt. She says it is only a dress. */
  fishtail: (main, second) =>
    join(
      form(
        soft(
          [[0, -14], [-30, 12], [-66, 8], [-44, -14], [-30, -34], [30, -34], [44, -14], [66, 8], [30, 12]],
          10,
        ),
        second,
      ),
      form(
        blob(mirrored([[0, -106], [22, -104], [31, -84], [30, -60], [38, -34], [24, -10], [0, -4]])),
        main,
      ),
      ...[[-18, -44], [0, -44], [18, -44], [-9, -33], [9, -33], [-26, -33], [26, -33], [0, -22], [-16, -22], [
        16,
        -22,
      ]].map(([x, y]) => patch(cap(x, y, 8, 8, 0, 180), lightOf(main))),
      collar(second),
      sash('#8fe0f0'),
    ),
  apron: (main, second) =>
    join(
      robeBelly('#f7c294', second),
      form(
        blob([[-18, -92], [18, -92], [34, -58], [40, -20], [20, -4], [-20, -4], [-40, -20], [-34, -58]]),
        main,
      ),
      stroke('M-18 -92L-30 -106M18 -92L30 -106', 5, main),
      patch(blob([[-8, -50], [4, -54], [10, -44], [0, -38], [-9, -41]]), '#f2a25a'),
      stroke(curve([-34, -30], [0, -22], [34, -30]), 5, second),
    ),
  /** The sleeves gave up first. */
  sleeveless: (main, second) =>
    join(
      form(torso(44), main),
      hem(44, second),
      collar(second),
      bothSides((side) =>
        form(
          soft([[side * 22, -106], [side * 38, -100], [side * 46, -86], [side * 36, -88], [side * 40, -74], [
            side * 28,
            -82,
          ]], 2),
          main,
          3,
        )
      ),
      belt(second, palette.gold),
    ),
  bare: (main, second) =>
    join(
      form(torso(46), main),
      chestLines(main),
      loincloth(second),
      stroke(curve([-34, -96], [0, -70], [40, -46]), 10),
      stroke(curve([-34, -96], [0, -70], [40, -46]), 5.5, '#b8653a'),
    ),
  /** A belly with a general round it. */
  belly: (main, second) => robeBelly(main, second),
  /** A vest that was once closed by buttons. Nobody found them again. */
  vest: (skin, second, main) =>
    join(
      robeBelly(skin, second),
      bothSides((side) =>
        form(
          blob([[side * 10, -106], [side * 30, -105], [side * 46, -84], [side * 56, -48], [side * 50, -22], [
            side * 28,
            -24,
          ], [side * 18, -60]]),
          main,
        )
      ),
      bothSides((side) => stroke(curve([side * 12, -102], [side * 19, -62], [side * 28, -28]), 5, '#e8c07a')),
    ),
  scarred: (main, second) =>
    join(
      form(torso(46), main),
      chestLines(main),
      loincloth(second),
      ...([[-26, -92, 30], [6, -74, -34], [-14, -60, 12], [22, -92, 14]] as [number, number, number][]).map((
        [x, y, turn],
      ) =>
        place(join(stroke('M-9 0H9', 4, '#b5443f'), stroke('M-4 -4V4M4 -4V4', 2.6, '#b5443f')), x, y, turn)
      ),
      form(box(-40, -46, 80, 10, 4), '#7b5a44', 3),
      form(oval(0, -41, 8), palette.steel, 2.8),
    ),
  /** Pelt over one shoulder. */
  pelt: (main, second) =>
    join(
      form(torso(46), main),
      chestLines(main),
      form(
        soft([[-40, -104], [-14, -106], [44, -60], [50, -18], [36, -22], [26, -10], [10, -18], [-6, -8], [-20,
          -18], [-36, -8], [-50, -18], [-40, -54]], 7),
        second,
      ),
      ...leopardSpots.map(([x, y]) =>
        join(
          patch(oval(x, y, 5.5, 4.5), '#4b3a44'),
          patch(oval(x + 1, y - 0.5, 2.2, 1.8), mix(second, '#b8653a', 0.5)),
        )
      ),
      form(box(-40, -56, 76, 9, 4), '#7b4a2c', 3),
    ),
  leaves: (main, second) =>
    join(
      form(torso(42), main),
      chestLines(main),
      ...[-3, 3, -2, 2, -1, 1, 0].map((i) =>
        place(
          form(soft([[-9, 0], [9, 0], [12, 24], [0, 42], [-12, 24]], 6), i % 2 ? second : shadeOf(second), 3),
          i * 12,
          -50,
          -i * 7,
        )
      ),
      stroke(curve([-34, -52], [0, -46], [34, -52]), 8, '#8a5a36'),
      stroke(curve([-26, -100], [0, -80], [26, -100]), 3),
      ...[[-15, -89], [0, -80], [15, -89]].map(([x, y]) =>
        form(soft([[x - 5, y - 3], [x + 5, y - 3], [x, y + 10]], 2), '#fff6e6', 2.2)
      ),
    ),
  /** Straw coat: it has kept out thirty years of rain. */
  straw: (main, second) =>
    join(
      form(torso(42), second),
      form(
        soft([[0, -110], [34, -106], [68, -62], [86, -14], [68, -24], [58, -6], [42, -22], [26, -4], [8, -20],
          [-8, -4], [-26, -20], [-42, -6], [-58, -22], [-70, -8], [-86, -14], [-68, -62], [-34, -106]], 5),
        main,
      ),
      ...[-54, -34, -12, 12, 34, 54].map((x) =>
        stroke(curve([x * 0.5, -90], [x * 1.1, -30]), 3, shadeOf(main))
      ),
      form(
        soft([[-28, -104], [28, -104], [40, -76], [24, -82], [12, -72], [0, -82], [-12, -72], [-24, -82], [
          -40,
          -76,
        ]], 4),
        lightOf(main),
        3,
      ),
    ),
  /** Inside out, the seams showing. */
  insideout: (main, second) =>
    join(
      form(torso(48), main),
      stroke(curve([-30, -96], [-28, -50], [-40, -16]), 3, second),
      stroke(curve([30, -96], [28, -50], [40, -16]), 3, second),
      form(soft([[-14, -46], [8, -48], [10, -26], [-12, -24]], 3), second, 2.8),
      ...[-88, -74, -60, -46, -32].map((y) => stroke(`M24 ${y}H34M-34 ${y}H-24`, 2.8, second)),
      collar(second),
    ),
});
