/** Bows and all that flies from them. What lies on the string is a part of its own, so that it can leave. */
import { type Art, bar, blob, box, curve, form, ink, join, lightOf, oval, palette, patch, place, shadeOf,
  soft, strand, stroke } from '../../board/index.ts';
import { collar } from './kit.ts';

/**
 * Reach is half the length of the string, and belly sets how far the limbs bulge to the right.
 * With 62 and 26, as for shortbow, the string runs from -62 to 62 at x -14, and the limb passes
 * (-16, -64), (7.8, -44.6) and (14.3, 0), then mirrors downwards. The ends go 2 past the string.
 * The string's x and the collars at -24 and 24 don't follow the arguments, so callers can place
 * things by them.
 */
const bowOf = (colour: string, reach: number, belly: number) =>
  join(
    stroke(curve([-14, -reach], [-14, reach]), 2.8, '#7a5a4c'),
    form(
      strand(
        [
          [-16, -reach - 2],
          [belly * 0.3, -reach * 0.72],
          [belly * 0.55, 0],
          [belly * 0.3, reach * 0.72],
          [-16, reach + 2],
        ],
        [6, 14, 17, 14, 6],
      ),
      colour,
    ),
    collar(-24),
    collar(24),
  );

/**
 * Eight of these have their arrow under the same name in nocked; the rest carry what they shoot in
 * their own drawing or have nothing on a string. A new bow with a separate arrow needs an entry in
 * both tables, under one name.
 */
export const bows = {
  // The arrow is part of this drawing, which is why nocked has no entry for it. The limbs are
  // written out here, so changes to bowOf don't reach this bow.
  bow: (colour: string) =>
    join(
      stroke(curve([-14, -76], [-14, 76]), 2.6, '#7a5a4c'),
      form(strand([[-14, -78], [10, -58], [17, 0], [10, 58], [-14, 78]], [6, 14, 16, 14, 6]), colour),
      collar(-26),
      collar(26),
      bar('M-46 0L36 0', 5, '#f1d7a4'),
      form(soft([[34, -10], [56, 0], [34, 10]], 3), palette.steel, 3),
      form(soft([[-50, -9], [-34, 0], [-50, 9], [-42, 0]], 2), '#e2433f', 2.6),
    ),
  shortbow: (colour: string) => bowOf(colour, 62, 26),
  // The wrapping follows the bow so that it covers the middle of the limb, between the two
  // collars.
  huntbow: (colour: string) =>
    join(bowOf(colour, 78, 30), form(soft([[6, -16], [26, -20], [24, 18], [6, 16]], 4), '#e8c07a', 3)),
  /** Taller than its owner, and as old. */
  longbow: (colour: string) => place(join(bowOf(colour, 124, 40), collar(-62), collar(62)), 0, -40),
  // The bands start further left the further they are from the middle, because the limb bends back
  // there: x is 5.2 at 40 and 1.6 at 70. They are joined to the bow before the lift of 26, so
  // their heights count from the middle of the string.
  warbow: (colour: string) =>
    place(
      join(
        bowOf(colour, 106, 30),
        ...[-70, -40, 40, 70].map((y) => stroke(`M${10 - Math.abs(y) * 0.12} ${y}h13`, 5, '#d8dde6')),
      ),
      0,
      -26,
    ),
  // The gems follow the limb in the same way: x is 16.8 at 30 and 12.6 at 60. The cast to pairs is
  // needed, since otherwise each pair would be typed as a list of numbers or strings and y could
  // not be used in the sum.
  jewelbow: (colour: string) =>
    join(
      bowOf(colour, 94, 34),
      ...([[-60, '#e2433f'], [-30, '#5fc79a'], [30, '#5fc79a'], [60, '#e2433f']] as [number, string][]).map((
        [y, tone],
      ) => form(oval(21 - Math.abs(y) * 0.14, y, 8), tone, 2.6)),
      ...[-1, 1].map((side) =>
        bar(curve([-14, side * 92], [-4, side * 112], [16, side * 108], [10, side * 96]), 8, colour)
      ),
    ),
  // Multiplying y by side mirrors the ribbon from the upper tip to the lower one. The bow at the
  // grip is a single uneven shape.
  ribbonbow: (colour: string) =>
    join(
      bowOf(colour, 88, 34),
      ...[-1, 1].map((side) =>
        form(strand([[-10, side * 84], [14, side * 98], [6, side * 118]], [6, 13, 3]), '#ffffff', 2.6)
      ),
      form(blob([[22, 0], [42, -22], [50, -4], [30, 2], [50, 12], [40, 26]]), '#ffffff', 2.8),
    ),
  // Two sides with three feathers each give six, and flatMap flattens them so they can be spread
  // into join. From i = 0 to 2 the roots move out from 16 to 56 and the tips from (30, 78) to (10,
  // 126); the middle feather is lighter. They come first and lie behind the bow. The colour paints
  // the feathers, while the bow itself is always teal.
  hawkbow: (colour: string) =>
    join(
      ...[-1, 1].flatMap((side) =>
        [0, 1, 2].map((i) =>
          form(
            strand(
              [
                [18, side * (16 + i * 20)],
                [46 - i * 4, side * (38 + i * 24)],
                [30 - i * 10, side * (78 + i * 24)],
              ],
              [16, 18, 3],
            ),
            i % 2 ? lightOf(colour) : colour,
            3,
          )
        )
      ),
      bowOf('#2fa7a0', 98, 32),
    ),
  // The snake winds about the string at x -14, swinging between -24 and -8, and its head sits over
  // the upper tip. Its yellow is fixed and used again for the feathers in nocked; the colour
  // paints only the limbs.
  snakebow: (colour: string) =>
    join(
      bowOf(colour, 112, 38),
      bar(curve([-14, -110], [-24, -74], [-8, -38], [-24, 0], [-8, 38], [-24, 74], [-14, 106]), 8, '#deff00'),
      form(oval(-13, -118, 15, 13), '#deff00'),
      patch(oval(-17, -121, 3), ink),
      patch(oval(-7, -121, 3), ink),
      stroke('M-13 -129V-142L-18 -148M-13 -142L-8 -148', 3, '#e2433f'),
    ),
  /** A chest with a temper. The crank goes "krrr". */
  crankbow: (colour: string) =>
    join(
      bar(curve([34, -64], [56, -40], [60, -8], [56, 24], [34, 48]), 11, '#7a4a33'),
      stroke('M34 -62L-6 -8L34 46', 3, '#fff0d0'),
      form(box(-46, -32, 92, 44, 9), colour),
      stroke('M-36 -18H36M-36 -2H36', 3, shadeOf(colour)),
      form(oval(-14, -10, 12), palette.gold, 2.8),
      patch(oval(-14, -10, 4.5), ink),
      bar(curve([-44, 6], [-64, 18], [-66, 38]), 7, '#7a4a33'),
      form(oval(-66, 44, 10), '#e2433f', 2.8),
      ...[-22, -8, 6].map((y) => bar(`M44 ${y}H76`, 4, '#f1d7a4')),
      ...[-22, -8, 6].map((y) => form(soft([[74, y - 7], [92, y], [74, y + 7]], 2), palette.steel, 2.4)),
    ),
  // Everything is drawn upright and turned by 62 at the end, so edit the points as if the pipe
  // stood straight. The dart's tip at -184 sticks out past the mouth at -150.
  blowpipe: (colour: string) =>
    place(
      join(
        bar('M0 30V-150', 13, colour),
        ...[-120, -80, -40].map((y) => stroke(`M-7 ${y}H7`, 4, shadeOf(colour))),
        form(soft([[-14, -150], [14, -150], [10, -132], [-10, -132]], 3), '#e2433f', 3),
        form(strand([[6, -124], [24, -112], [26, -90]], [6, 13, 3]), '#58b678', 2.8),
        form(soft([[-5, -156], [5, -156], [0, -184]], 2), '#6fa84a', 2.6),
      ),
      0,
      0,
      62,
    ),
  /** Pulled out of his own armour. "Yours, I think." */
  arrows: (colour: string) => join(...[-34, 0, 34].map((turn) =>
    place(
      join(
        bar('M0 30V-66', 6, '#f1d7a4'),
        form(soft([[0, -100], [15, -70], [0, -60], [-15, -70]], 3), colour, 3),
        form(soft([[-10, 34], [0, 24], [10, 34], [7, 8], [-7, 8]], 3), '#e2433f', 2.6),
      ),
      0,
      0,
      turn,
    )
  )),
  /** Do not smell it. Do not ask what it is. */
  stinkarrow: (colour: string) =>
    place(
      join(
        bar('M0 40V-84', 6, '#f1d7a4'),
        form(soft([[-11, 44], [0, 34], [11, 44], [8, 18], [-8, 18]], 3), '#fff3e0', 2.6),
        form(blob([[0, -134], [20, -104], [17, -82], [0, -74], [-17, -82], [-20, -104]]), colour),
        patch(oval(6, -104, 4.5, 7), lightOf(colour)),
        form(oval(20, -62, 7, 10), colour, 2.6),
        form(oval(-2, -54, 5, 7), colour, 2.4),
        ...[-26, 0, 26].map((x) =>
          stroke(curve([x, -142], [x + 8, -154], [x - 4, -166], [x + 5, -180]), 5, '#7f9f3a')
        ),
      ),
      0,
      0,
      28,
    ),
};

/**
 * An arrow lies along x and points right, with its tail at -46. The function fanned shifts by that
 * same 46 to turn arrows about their tails, so the two numbers must stay equal. Without a head of
 * its own it gets the steel one.
 */
const arrow = (
  feathers: string,
  head: Art = form(soft([[42, -11], [68, 0], [42, 11]], 3), palette.steel, 3),
) =>
  join(
    bar('M-46 0L44 0', 5, '#f1d7a4'),
    head,
    form(soft([[-54, -10], [-32, 0], [-54, 10], [-46, 0]], 2), feathers, 2.6),
  );
/** Several arrows that share one end of the string. */
const fanned = (turns: number[], feathers: string) =>
  join(...turns.map((turn) => place(place(arrow(feathers), 46, 0), -46, 0, turn)));

/**
 * These are finished drawings, made once when the module loads, so an arrow does not take on the
 * colour given to its bow. The keys are plain strings: the compiler won't notice a misspelt name,
 * and a lookup can give undefined, which the caller has to expect.
 */
export const nocked: Partial<Record<string, Art>> = {
  shortbow: arrow('#ffffff'),
  huntbow: arrow('#f2a23a'),
  longbow: arrow('#e2433f', form(soft([[40, -15], [78, 0], [40, 15], [48, 0]], 3), palette.steel, 3)),
  warbow: arrow('#59606e'),
  jewelbow: arrow('#ffffff', form(soft([[42, -13], [72, 0], [42, 13]], 3), palette.gold, 3)),
  ribbonbow: fanned([-12, 0, 12], '#ff8fb0'),
  hawkbow: fanned([-15, -5, 5, 15], '#f2a23a'),
  snakebow: arrow('#deff00'),
};
