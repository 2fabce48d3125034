/** Hoods and helmets in the shape of animals. */
import { blob, cap, curve, form, ink, join, lightOf, mirrored, oval, patch, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';
import { bothSides, drawer } from '../kit.ts';
import { brim, dome, horn, jewel } from './pieces.ts';

/**
 * side multiplies x but not y or size, so one set of numbers gives a matched pair as long as
 * bothSides hands in opposite signs. The inner patch has half the radius and sits 2 lower, which
 * leaves a wider rim of colour along the top of the ear. For lionhead the ears stand at x = 46 and
 * -46, y = -236 with radius 17, and the insides at y = -234 with radius 8.5.
 */
const roundEars = (colour: string, inside: string, x = 44, y = -222, size = 16) => bothSides((side) =>
  join(
    form(oval(side * x, y, size), colour),
    patch(oval(side * x, y + 2, size * 0.5), inside),
  )
);

/**
 * Each entry returns one joined drawing, and the order inside join is the order of painting:
 * whatever should hide an edge has to come after it. Height grows towards negative y, so crowns
 * lie near -250 and hems near -180. Outlines given to mirrored list one half, starting and ending
 * at x = 0; a first or last point off that line would pull the middle seam apart. Colours written
 * as literals stay the same whatever main and trim are.
 */
export const beasts = drawer<[string]>()({
  /** A whole lion bites him gently on the head. */
  lionhead: (main) =>
    join(
      roundEars(main, '#e08a5a', 46, -236, 17),
      form(
        blob(mirrored([[0, -252], [44, -244], [70, -206], [72, -164], [56, -158], [36, -176], [0, -182]])),
        main,
      ),
      bothSides((side) =>
        join(
          form(oval(side * 26, -214, 12, 11), '#fff6e6', 3),
          patch(oval(side * 23, -212, 5.5), ink),
          stroke(curve([side * 12, -228], [side * 40, -232]), 6),
          form(soft([[side * 26, -180], [side * 38, -176], [side * 31, -158]], 2), '#ffffff', 2.6),
        )
      ),
      form(blob(mirrored([[0, -204], [14, -202], [10, -192], [0, -187]])), '#a5412f', 2.8),
    ),
  /** Cub or tiger, with stripes; ears first. */
  tiger: (main, trim) =>
    join(
      roundEars(main, '#ffd9c0', 48, -224, 19),
      dome(main, -236),
      ...[-1, 0, 1].map((i) =>
        form(
          soft(
            [[i * 17 - 5, -232 + Math.abs(i) * 5], [i * 17 + 5, -232 + Math.abs(i) * 5], [i * 15, -208]],
            2,
          ),
          '#4b3040',
          1.4,
        )
      ),
      bothSides((side) =>
        join(
          stroke(curve([side * 62, -186], [side * 46, -190]), 5.5, '#4b3040'),
          patch(oval(side * 20, -200, 5, 6), ink),
        )
      ),
      patch(oval(0, -192, 14, 8), trim),
      form(oval(0, -196, 6, 4.5), '#e0627c', 2.2),
      brim(trim),
    ),
  // Here the ears come after the hood and lie on the cloth, while tiger puts them behind its dome.
  // The outline runs down to y = -92 and back up inside to (0, -186), which keeps the face free.
  // Math.abs(i) * 5 lowers the outer forehead stripes to follow the crown: the middle one starts
  // at -236, its neighbours at -231. The + 2 of the eye glint stands outside side * 24, so the
  // glints land at 26 and -22, both shifted right as if lit by one lamp; multiplied by side they
  // would mirror.
  tigerhood: (main, trim) =>
    join(
      form(
        blob(
          mirrored([[0, -240], [46, -230], [78, -186], [80, -130], [64, -92], [50, -96], [62, -140], [50,
            -172], [0, -186]]),
        ),
        main,
      ),
      roundEars(main, '#ffd9c0', 52, -232, 21),
      ...[-1, 0, 1].map((i) =>
        form(
          soft(
            [[i * 18 - 6, -236 + Math.abs(i) * 5], [i * 18 + 6, -236 + Math.abs(i) * 5], [i * 16, -208]],
            2,
          ),
          '#4b3040',
          1.4,
        )
      ),
      bothSides((side) =>
        join(
          patch(oval(side * 24, -202, 6.5, 7.5), ink),
          patch(oval(side * 24 + 2, -205, 2.4), '#ffffff'),
          ...[-160, -138, -116].map((y) => stroke(curve([side * 76, y], [side * 64, y + 3]), 5.5, '#4b3040')),
          form(soft([[side * 22, -184], [side * 32, -181], [side * 27, -169]], 2), '#ffffff', 2.2),
        )
      ),
      patch(oval(0, -195, 16, 8), trim),
      form(oval(0, -199, 7, 5), '#e0627c', 2.2),
    ),
  /** Hood with the ears of a wolf who has time. */
  wolf: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          form(soft([[side * 18, -222], [side * 52, -274], [side * 70, -196]], 7), main),
          patch(soft([[side * 34, -222], [side * 51, -256], [side * 58, -208]], 4), trim),
        )
      ),
      form(
        blob(
          mirrored([[0, -234], [46, -224], [76, -184], [80, -130], [70, -84], [52, -88], [61, -140], [48,
            -172], [0, -190]]),
        ),
        main,
      ),
      stroke(
        curve([-58, -122], [-60, -146], [-47, -173], [0, -190], [47, -173], [60, -146], [58, -122]),
        6,
        trim,
      ),
      jewel(0, -196, 7, '#c98bff'),
    ),
  /** The front half of a lion dance. The back half is on holiday. */
  liondance: (main) =>
    join(
      form(blob(mirrored([[0, -264], [52, -252], [82, -208], [82, -164], [56, -166], [0, -184]])), main),
      bothSides((side) =>
        join(
          form(oval(side * 36, -216, 21, 22), '#ffffff'),
          form(oval(side * 33, -212, 11, 12), '#4fbf92', 3),
          patch(oval(side * 32, -211, 5.5), ink),
          stroke(curve([side * 12, -240], [side * 36, -250], [side * 60, -238]), 8, '#ffcf4a'),
          form(oval(side * 68, -246, 12), '#ffcf4a', 3),
        )
      ),
      form(oval(0, -258, 15), '#e2433f', 3),
      patch(oval(4, -263, 4), '#ffffff'),
      form(oval(0, -196, 12, 9), '#4fbf92', 3),
      ...[-40, -20, 0, 20, 40].map((x) =>
        form(soft([[x - 8, -180], [x + 8, -180], [x + 6, -166], [x - 6, -166]], 3), '#ffffff', 2.4)
      ),
    ),
  // Horns and ears are painted before the dome so that it covers their roots. horn receives side
  // along with plain right-hand points, whereas the points for strand are multiplied by side right
  // here; keep the two ways apart when editing. The three widths belong to the three points and
  // shrink to 3 at the tip. The second horn starts at (46, -250), beside the first one's middle
  // point (50, -248), and so reads as a branch. The lower scales at -13 and 13 fill the gaps of
  // the upper row at -26, 0 and 26.
  dragon: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          horn(side, [[28, -208], [50, -248], [40, -284]], [18, 15, 3], trim),
          horn(side, [[46, -250], [70, -262], [78, -282]], [12, 9, 3], trim),
          form(
            strand([[side * 50, -184], [side * 92, -190], [side * 112, -160]], [20, 18, 3]),
            lightOf(main),
          ),
        )
      ),
      dome(main, -232),
      ...[-26, 0, 26].map((x) => patch(cap(x, -206, 11, 10, 0, 180), shadeOf(main))),
      ...[-13, 13].map((x) => patch(cap(x, -194, 11, 10, 0, 180), shadeOf(main))),
      brim(trim),
      jewel(0, -186, 11, '#00ffa8'),
    ),
  // The cast keeps each plate a triple of x, y and size; without it TypeScript would infer plain
  // number arrays. The two sizes passed to star stay close, 19 and 16.53 for the middle plate, so
  // it comes out as a blunt plate and not as a spiky star. The head spans y = -277 to -247 and
  // overlaps the top of the shell at -250 by 3, so it must move along if the shell gets lower. The
  // mouth smiles because its middle point, -253, lies below its ends at -256.
  turtle: (main, trim) =>
    join(
      form(blob(mirrored([[0, -250], [44, -238], [72, -196], [72, -168], [38, -180], [0, -186]])), main),
      ...([[0, -224, 19], [-36, -206, 15], [36, -206, 15]] as [number, number, number][]).map((
        [x, y, size],
      ) => form(soft(star(x, y, size, size * 0.87, 3), 4), lightOf(main), 3)),
      brim(trim),
      form(oval(0, -262, 17, 15), lightOf(main)),
      patch(oval(-6, -264, 3), ink),
      patch(oval(6, -264, 3), ink),
      stroke(curve([-5, -256], [0, -253], [5, -256]), 2.6),
    ),
  /** A tiger of ice: growls when it melts. */
  icetiger: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          form(soft([[side * 24, -222], [side * 56, -264], [side * 68, -204]], 6), main),
          patch(soft([[side * 40, -224], [side * 54, -248], [side * 59, -214]], 3), trim),
        )
      ),
      dome(main, -240),
      ...[-1, 0, 1].map((i) =>
        form(soft([[i * 18 - 6, -234], [i * 18 + 6, -234], [i * 16, -210]], 2), '#4f8fd0', 1.6)
      ),
      bothSides((side) =>
        join(
          patch(soft([[side * 10, -200], [side * 32, -208], [side * 30, -197]], 2), '#2f5fa8'),
          form(soft([[side * 20, -184], [side * 32, -182], [side * 27, -160]], 2), '#ffffff', 2.4),
        )
      ),
      brim('#ffffff'),
    ),
});
