/** What stands on a hat. */
import { bar, blob, curve, form, join, mix, oval, palette, patch, place, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';

const eyeFeather = (colour: string) =>
  join(
    form(strand([[0, 0], [0, -34], [0, -62]], [6, 13, 30]), colour),
    form(oval(0, -62, 14, 17), mix(colour, '#3f6fd0', 0.5), 2.6),
    patch(oval(0, -60, 7, 9), palette.gold),
    patch(oval(0, -58, 3.5, 5), '#2f3b7a'),
  );

export const plumes = drawer()({
  mane: (colour) => form(soft(star(0, -164, 92, 70, 13), 9), colour),
  tassel: (colour) =>
    join(
      form(
        strand([[0, -222], [-6, -246], [-30, -258], [-56, -240], [-62, -212]], [10, 18, 24, 20, 4]),
        colour,
      ),
      form(oval(0, -229, 7, 9), palette.gold, 2.8),
    ),
  /** A whole horse's tail. The horse was asked. */
  horsetail: (colour) =>
    join(
      bar(curve([0, -222], [0, -252]), 7, palette.gold),
      form(
        strand([[0, -250], [-26, -278], [-74, -270], [-104, -222], [-98, -160]], [14, 34, 42, 36, 6]),
        colour,
      ),
      stroke(curve([-30, -266], [-66, -256], [-86, -210]), 4, shadeOf(colour)),
      stroke(curve([-26, -256], [-54, -244], [-70, -206]), 4, shadeOf(colour)),
    ),
  crest: (colour) =>
    form(
      soft([[0, -218], [-18, -250], [-4, -246], [4, -268], [14, -246], [30, -252], [14, -216]], 5),
      colour,
    ),
  /** A fan of feathers like a rising flame. */
  firecrest: (colour) =>
    join(
      ...[-2, 2, -1, 1, 0].map((i) =>
        form(
          strand(
            [[i * 6, -212], [i * 17, -262 + Math.abs(i) * 8], [i * 24 + 6, -304 + Math.abs(i) * 22]],
            [12, 26, 4],
          ),
          i % 2 ? '#ffb13c' : colour,
        )
      ),
      form(oval(0, -214, 12, 10), palette.gold, 3),
    ),
  pheasant: (colour) => bothSides((side) =>
    join(
      form(
        strand(
          [[side * 10, -218], [side * 30, -272], [side * 76, -300], [side * 124, -276], [side * 142, -216], [
            side * 136,
            -178,
          ]],
          [9, 16, 21, 20, 15, 3],
        ),
        colour,
      ),
      ...[[44, -286], [70, -298], [96, -294], [118, -278], [134, -250], [141, -222]].map((
        [x, y],
        i,
      ) =>
        stroke(
          curve([side * (x - 6 + i), y - 6 + i * 2], [side * (x + 2 - i * 1.4), y + 8 - i]),
          5,
          '#7c2b2b',
        )
      ),
    )
  ),
  /** The tail of a peacock, who wants it back. */
  peacock: (colour) =>
    join(...[-60, 60, -36, 36, -12, 12].map((turn) => place(eyeFeather(colour), 0, -206, turn, 1.05))),
  feather: (colour) =>
    join(
      form(strand([[-20, -200], [-44, -246], [-40, -292], [-22, -312]], [9, 26, 26, 4]), colour),
      stroke(curve([-26, -212], [-40, -250], [-32, -296]), 3, shadeOf(colour)),
      patch(blob([[-46, -280], [-34, -286], [-26, -306], [-38, -298]]), palette.white),
    ),
  /** Straight up, like his back. */
  brush: (colour) =>
    join(
      bar(curve([0, -222], [0, -244]), 8, palette.gold),
      form(
        soft([[-12, -242], [-25, -282], [-17, -324], [0, -340], [17, -324], [25, -282], [12, -242]], 9),
        colour,
      ),
      stroke(`M0 -252V-322M-11 -258L-12 -304M11 -258L12 -304`, 3, shadeOf(colour)),
    ),
  redcrest: (colour) =>
    join(
      form(
        soft([[-30, -214], [-58, -236], [-48, -262], [-20, -272], [18, -270], [44, -252], [42, -214]], 12),
        colour,
      ),
      ...[-28, -8, 12].map((x) => stroke(curve([x, -222], [x - 4, -260]), 3, shadeOf(colour))),
    ),
});

export type Plume = keyof typeof plumes;
