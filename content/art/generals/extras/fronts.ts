/** What hangs over the chest. */
import { bar, blob, box, curve, form, ink, join, mirrored, oval, patch, place, strand,
  stroke } from '../../board/index.ts';
import { bothSides, chain, drawer } from '../kit.ts';

/** What lies over the chest: moves with the body, above the robe and below the arms. */
export const fronts = drawer()({
  // The second, short chain starts at 22, -44, close to the right half of the first, so it seems
  // to hang from it. Move both together.
  chains: (colour) =>
    join(
      chain([[-40, -50], [-14, -42], [14, -42], [40, -50]], colour, 8),
      chain([[22, -44], [28, -24]], colour, 7),
    ),
  // The bells rise towards the shoulders as the cord does: the middle one sits at y -41, those at
  // x 15 and -15 at -43.4, and the outer two at -45.8. The slit uses the same 0.16, so that it
  // stays 2 below the centre of its bell.
  bells: (colour) =>
    join(
      stroke(curve([-38, -52], [0, -44], [38, -52]), 7, '#7b3a2c'),
      ...[-30, -15, 0, 15, 30].map((x) =>
        join(
          form(oval(x, -41 - Math.abs(x) * 0.16, 7.5), colour, 2.6),
          stroke(`M${x - 3} ${-39 - Math.abs(x) * 0.16}H${x + 3}`, 2.2),
        )
      ),
    ),
  // Drawn lying flat about 0, 0, with holes and tassel in place, and only then tilted as a whole
  // by 24.
  flute: (colour) =>
    place(
      join(
        bar('M-30 0H32', 8, colour),
        ...[-16, -4, 8].map((x) => patch(oval(x, -1, 2), ink)),
        form(strand([[32, 2], [38, 16], [34, 30]], [4, 8, 3]), '#e2433f', 2.4),
      ),
      -6,
      -56,
      24,
    ),
  scarf: (colour) =>
    join(
      form(blob(mirrored([[0, -98], [32, -102], [36, -88], [0, -78]])), colour),
      form(strand([[-14, -88], [-30, -56], [-34, -18], [-28, 4]], [16, 20, 20, 12]), colour),
      form(strand([[-6, -88], [-8, -64], [-4, -42]], [12, 16, 10]), colour),
    ),
  scroll: (colour) =>
    place(
      join(form(box(-11, -34, 22, 62, 8), colour), stroke('M-9 -12H9M-9 8H9', 4, '#c9433f')),
      -34,
      -56,
      -62,
    ),
  /** Slept through the whole battle. */
  baby: (colour) =>
    join(
      stroke(curve([-34, -100], [0, -60], [36, -98]), 9, '#e9f3f8'),
      form(blob([[-32, -66], [-28, -28], [0, -14], [28, -28], [32, -66], [0, -76]]), colour),
      stroke(curve([-29, -38], [0, -26], [29, -38]), 4, '#e8902e'),
      form(oval(0, -62, 27, 23), '#ffe0c4', 3),
      stroke('M-16 -61Q-11 -56 -6 -61M6 -61Q11 -56 16 -61', 3.4),
      form(oval(0, -50, 5.5, 4), '#f0798a', 2.4),
      stroke(curve([0, -84], [5, -92], [12, -87]), 4),
      bothSides((side) => patch(oval(side * 18, -54, 5, 3.5), '#f2705e', 0.6)),
    ),
  // Each pair is the head of a note. For -30, -32 the stem starts at x -26 and climbs from y -32
  // to -46, and the flag ends at -20, -43.
  notes: (colour) => join(...[[-30, -32], [4, -22], [30, -36]].map(([x, y]) =>
    join(
      patch(oval(x, y, 5, 4), colour),
      stroke(`M${x + 4} ${y}V${y - 14}L${x + 10} ${y - 11}`, 2.8, colour),
    )
  )),
});

export type Front = keyof typeof fronts;
