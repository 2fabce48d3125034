/** What generals sit or stand on; `lift` is the height of that. */
import { type Art, bar, blob, box, curve, form, ink, join, lightOf, mirrored, oval, palette, patch, shadeOf,
  soft, stroke } from '../../board/index.ts';
import { bothSides } from '../kit.ts';

/**
 * Each entry of `seats` pairs a drawing with the two facts needed to place a general on it. `seat`
 * builds that record, and the drawing itself waits until `draw` is called with a colour. Drawings
 * stand on the ground at about y 0 and grow upwards into negative y. `wheel` keeps to this by
 * putting its centre at -size: a wheel of 15 has its hub at y -15, touches 0 and has spokes from
 * -27 to -3. The toy tiger and the wooden ox draw their wheels first, so that the body covers the
 * upper parts.
 */
const wheel = (x: number, size: number) =>
  join(
    form(oval(x, -size, size), '#b8754a'),
    form(oval(x, -size, size * 0.35), palette.gold, 2.6),
    stroke(`M${x} ${-size * 1.8}V${-size * 0.2}M${x - size * 0.8} ${-size}H${x + size * 0.8}`, 2.6),
  );

/**
 * Nothing links `lift` to the drawing, so whoever changes the height of a shape has to change the
 * number by hand. `front` is only stored here; it is true for the moon, wave, toy tiger, wooden ox
 * and snow, and false for the cushion, barrel and cloud.
 */
const seat = (lift: number, front: boolean, draw: (colour: string) => Art) => ({ lift, front, draw });

/**
 * Not wrapped in `drawer` like the other extras, because an entry is a record and not a bare
 * drawing function. `lift` is often less than the drawn height, so that the general sinks in a
 * little: the barrel reaches y -56 but lifts by 46, the cushion reaches -36 and lifts by 24. The
 * moon goes the other way, with its hollow at -30 and a lift of 34.
 */
export const seats = {
  cushion: seat(
    24,
    false,
    (colour) =>
      join(
        form(blob(mirrored([[0, -36], [52, -34], [76, -18], [66, 0], [0, 5]])), colour),
        stroke(curve([-62, -16], [0, -8], [62, -16]), 4, palette.gold),
        bothSides((side) =>
          form(
            soft([[side * 68, -14], [side * 86, -20], [side * 88, 2], [side * 78, -4], [side * 70, 4]], 3),
            palette.gold,
            2.8,
          )
        ),
      ),
  ),
  barrel: seat(
    46,
    false,
    (colour) =>
      join(
        form(soft([[-44, -56], [-52, -28], [-44, 2], [44, 2], [52, -28], [44, -56]], 9), colour),
        stroke(curve([-48, -42], [0, -36], [48, -42]), 6, '#59606e'),
        stroke(curve([-47, -12], [0, -6], [47, -12]), 6, '#59606e'),
      ),
  ),
  cloud: seat(
    44,
    false,
    (colour) =>
      join(
        form(
          blob([[-70, -14], [-92, -30], [-72, -52], [-48, -48], [-30, -66], [4, -62], [24, -70], [50, -56], [
            78,
            -54,
          ], [94, -32], [76, -14], [40, -6], [0, -12], [-36, -4]]),
          colour,
        ),
        stroke(curve([-60, -30], [-44, -38], [-32, -26], [-42, -20]), 4, shadeOf(colour)),
        stroke(curve([20, -30], [36, -42], [52, -30], [40, -22]), 4, shadeOf(colour)),
      ),
  ),
  /** The moon came down to look at her. */
  moon: seat(
    34,
    true,
    (colour) =>
      join(
        form(
          blob([[-108, -118], [-98, -54], [-56, -12], [0, 2], [56, -12], [98, -54], [108, -118], [80, -72], [
            44,
            -40,
          ], [0, -30], [-44, -40], [-80, -72]]),
          colour,
        ),
        patch(oval(-40, -20, 7, 5), shadeOf(colour)),
        patch(oval(26, -16, 9, 5), shadeOf(colour)),
        patch(oval(62, -36, 5), shadeOf(colour)),
      ),
  ),
  wave: seat(
    14,
    true,
    (colour) =>
      join(
        form(
          blob([[-84, 2], [-96, -22], [-80, -48], [-58, -46], [-54, -32], [-68, -30], [-56, -14], [-20, -26],
            [20, -12], [56, -26], [84, -10], [88, 4], [0, 10]]),
          colour,
        ),
        stroke(curve([-60, -6], [-20, -14], [20, -2], [60, -12]), 4, '#ffffff'),
      ),
  ),
  toytiger: seat(
    50,
    true,
    (colour) =>
      join(
        ...[-44, 40].map((x) => wheel(x, 15)),
        form(
          blob([[-70, -58], [-40, -66], [20, -64], [58, -58], [62, -26], [30, -20], [-50, -20], [-74, -34]]),
          colour,
        ),
        ...[-40, -20, 0, 20].map((x) => stroke(curve([x, -62], [x + 4, -44]), 6, '#4b3040')),
        bar(curve([-68, -50], [-92, -66], [-88, -90]), 10, colour),
        form(oval(66, -62, 33, 30), colour),
        form(oval(48, -90, 10), colour),
        form(oval(84, -90, 10), colour),
        patch(oval(58, -66, 4.5, 6), ink),
        patch(oval(78, -66, 4.5, 6), ink),
        form(oval(68, -52, 13, 9), '#fff3e0', 2.6),
        patch(oval(68, -56, 5, 3.5), '#e0627c'),
        stroke(curve([62, -86], [68, -80], [74, -86]), 4.5, '#4b3040'),
      ),
  ),
  woodenox: seat(
    52,
    true,
    (colour) =>
      join(
        ...[-46, 42].map((x) => wheel(x, 17)),
        form(box(-74, -66, 132, 44, 12), colour),
        stroke('M-64 -50H48M-64 -36H48', 2.8, shadeOf(colour)),
        bar(curve([60, -96], [42, -114], [52, -128]), 9, '#fff0cf'),
        bar(curve([86, -96], [106, -112], [98, -128]), 9, '#fff0cf'),
        form(soft([[44, -100], [102, -100], [98, -56], [84, -38], [60, -38], [48, -56]], 10), colour),
        patch(oval(62, -78, 4.5, 6), ink),
        patch(oval(84, -78, 4.5, 6), ink),
        form(box(58, -60, 31, 17, 7), lightOf(colour), 2.8),
        patch(oval(67, -52, 2.6), ink),
        patch(oval(80, -52, 2.6), ink),
        bar(curve([-74, -56], [-92, -48], [-90, -24]), 6, shadeOf(colour)),
      ),
  ),
  snow: seat(
    6,
    true,
    (colour) =>
      form(
        blob([[-70, 4], [-62, -12], [-34, -18], [-10, -12], [16, -20], [48, -14], [70, -2], [60, 8], [0,
          10]]),
        colour,
      ),
  ),
};

/**
 * Taken from the keys above, so a new seat joins the type by itself and a renamed one breaks its
 * typed users.
 */
export type Seat = keyof typeof seats;
