/** The small change of all effects: one drawer a thing, around 0, 0. */
import { type Art, bar, blob, box, form, ink, join, mirrored, oval, palette, patch, place, shadeOf, soft,
  star, strand, stroke } from '../board/index.ts';
import { light } from './light.ts';

/**
 * Shared third argument of form. The flash, flame, plus, arrow, shield, egg and crown leave it out
 * and take whatever form falls back on.
 */
const tick = 3;

/**
 * Each entry is a function, so a caller picks colour or size and gets a drawing of its own. Up is
 * negative y. Colours should be six-digit lower-case hex, because dyed in combine.ts looks for
 * that pattern and leaves other spellings as they are.
 */
export const bits = {
  spark: (colour = '#fff3b8') => light(soft([[-16, 0], [0, -4.5], [16, 0], [0, 4.5]], 2), colour),
  // The inner radius follows the outer one, so the points stay equally slim at any size: 12 gives
  // 3.36.
  twinkle: (colour = '#ffffff', size = 12) => light(soft(star(0, 0, size, size * 0.28, 4), 1), colour),
  star: (colour = '#ffd24a') => form(soft(star(0, 0, 21, 10, 5), 4), colour, tick),
  // Both stars take the same number of tips; the core gets an extra 0.2 so that its tips do not
  // line up with those of the star behind it.
  flash: (colour: string, tips = 8, core = '#fff8dc') =>
    join(
      form(soft(star(0, 0, 48, 22, tips), 4), colour),
      patch(soft(star(0, 0, 29, 14, tips, 0.2), 3), core),
    ),
  ring: (colour: string, width = 8, radius = 60) => stroke(oval(0, 0, radius), width, colour),
  // The foot lies near 0 and the tip at -70, so a flame stands on the point where it is placed
  // instead of being centred there.
  flame: (colour = '#f4662f', core = '#ffd24a') =>
    join(
      form(
        blob([[-20, 0], [-26, -26], [-12, -38], [-4, -70], [10, -44], [24, -30], [20, 0], [0, 9]]),
        colour,
      ),
      patch(blob([[-10, 0], [-11, -18], [1, -42], [12, -18], [9, 0]]), core),
    ),
  ember: (colour = '#ffb04a') => light(oval(0, 0, 5), colour),
  puff: (colour = '#fff6e6', size = 22) => light(oval(0, 0, size), colour, 0.85),
  cloud: (colour = '#fff6e6') =>
    form(
      blob([[-36, 10], [-34, -10], [-14, -16], [2, -28], [22, -16], [38, -6], [36, 12], [0, 17]]),
      colour,
      tick,
    ),
  // Only the upper corners follow the height; the foot keeps its width and stays at 4. A height of
  // 46 puts the shoulders at about -30 and -28. Below a height of about 7 the highlight would fold
  // over, as its upper corner would sink past its foot at -4.
  shard: (colour = '#c9f2ff', height = 46) =>
    join(
      form(
        soft([[-14, 4], [-11, -height * 0.66], [0, -height], [12, -height * 0.6], [14, 4]], 3),
        colour,
        tick,
      ),
      patch(soft([[2, -4], [3, -height * 0.8], [8, -height * 0.56], [8, -4]], 1), '#ffffff', 0.7),
    ),
  // Three strokes through the centre, 60 degrees apart, make six arms. All the dark strokes go
  // down before the coloured ones; drawn pair by pair, a later dark stroke would cut across a
  // coloured arm in the middle.
  flake: (colour = '#ffffff') =>
    join(
      ...[0, 60, 120].map((turn) => place(stroke('M0 -16V16', 11, '#3f86b8'), 0, 0, turn)),
      ...[0, 60, 120].map((turn) =>
        place(stroke('M0 -16V16M-5 -12L0 -7L5 -12M-5 12L0 7L5 12', 4.4, colour), 0, 0, turn)
      ),
    ),
  bolt: (colour = '#ffe94a') =>
    form(soft([[-6, -34], [14, -34], [4, -8], [16, -8], [-10, 36], [-3, 4], [-15, 4]], 2), colour, tick),
  drop: (colour: string) =>
    join(
      form(blob([[0, -22], [10, -4], [11, 8], [0, 15], [-11, 8], [-10, -4]]), colour, tick),
      patch(oval(4, 4, 2.6, 4), '#ffffff', 0.8),
    ),
  // The highlight is placed and sized by the radius, so it stays inside at any size: for 12 it
  // sits at 4.2, -4.2 with a radius of 3.12.
  bubble: (colour: string, size = 12) =>
    join(
      form(oval(0, 0, size), colour, tick),
      patch(oval(size * 0.35, -size * 0.35, size * 0.26), '#ffffff', 0.9),
    ),
  petal: (colour = '#ff9db5') => form(blob([[-15, 0], [0, -10], [16, -2], [2, 9]]), colour, tick),
  // strand gets one width for each point, here 3, 17, 3, so adding a point means adding a width.
  leaf: (colour = '#8cc457') =>
    join(
      form(strand([[-18, 0], [0, -3], [18, 0]], [3, 17, 3]), colour, tick),
      stroke('M-12 0H10', 2.4, shadeOf(colour)),
    ),
  feather: (colour = '#fff1d6') =>
    form(strand([[-18, 6], [-4, -3], [10, -5], [20, 0]], [5, 14, 15, 5]), colour, tick),
  // The heads come first, so the stem painted after them covers the part of their edge where the
  // two meet. The double note draws both stems and the beam as one shape, which leaves no seam
  // between them.
  note: (colour = '#ff9dc0', double = false) =>
    double
      ? join(
        form(oval(-16, 18, 13, 10), colour, tick),
        form(oval(20, 10, 13, 10), colour, tick),
        form(
          soft([[-10, -34], [34, -44], [34, 8], [26, 8], [26, -28], [-2, -21], [-2, 17], [-10, 17]], 3),
          colour,
          tick,
        ),
      )
      : join(
        form(oval(-6, 18, 14, 11), colour, tick),
        form(soft([[0, 18], [0, -34], [9, -36], [26, -18], [22, -10], [9, -19], [9, 18]], 2), colour, tick),
      ),
  plus: (colour = '#84e08b') =>
    form(
      soft([
        [-6, -18],
        [6, -18],
        [6, -6],
        [18, -6],
        [18, 6],
        [6, 6],
        [6, 18],
        [-6, 18],
        [-6, 6],
        [-18, 6],
        [-18, -6],
        [-6, -6],
      ], 3),
      colour,
    ),
  heart: (colour = '#ff6a8a') =>
    join(
      form(
        blob([[0, -10], [11, -20], [23, -11], [20, 5], [0, 23], [-20, 5], [-23, -11], [-11, -20]]),
        colour,
        tick,
      ),
      patch(oval(11, -9, 4, 3), '#ffffff', 0.8),
    ),
  // Points up; whoever needs another direction turns it.
  arrow: (colour: string) =>
    form(soft([[0, -32], [30, 0], [14, 0], [14, 26], [-14, 26], [-14, 0], [-30, 0]], 5), colour),
  chevron: (colour: string) =>
    form(soft([[-26, 10], [0, -14], [26, 10], [26, 24], [0, 2], [-26, 24]], 3), colour, tick),
  // The corners follow the size, but the rounding of 5 and the first corner's height of 4 do not,
  // so a small stone looks rounder than a large one.
  stone: (colour = '#a9a0a6', size = 15) =>
    form(
      soft([
        [-size, 4],
        [-size * 0.7, -size * 0.8],
        [size * 0.3, -size],
        [size, -size * 0.2],
        [size * 0.7, size * 0.8],
        [-size * 0.4, size * 0.9],
      ], 5),
      colour,
      tick,
    ),
  // The same oval is stroked 12 wide and then 6 wide, which leaves an edge of 3 on either side of
  // the coloured line.
  link: (colour = '#9aa6b5') => join(stroke(oval(0, 0, 15, 9), 12), stroke(oval(0, 0, 15, 9), 6, colour)),
  // Zero lies at the guard, not in the middle: the tip is at -94 and the grip ends at 26.
  blade: (colour = '#e6eef6') =>
    join(
      form(soft([[-8, 0], [-9, -70], [0, -94], [9, -70], [8, 0]], 3), colour, tick),
      form(box(-19, -3, 38, 10, 4), palette.gold, tick),
      bar('M0 8V26', 8, '#8a4b2d'),
    ),
  /** The vein that swells on every insulted forehead. */
  vein: (colour = '#e2402f') =>
    join(
      ...[0, 90, 180, 270].flatMap((turn) =>
        [16, 9].map((width, i) => place(stroke('M7 -26Q8 -8 26 -7', width, i ? colour : ink), 0, 0, turn))
      ),
    ),
  // The gold line is a smaller outline written out by hand, so a change to the outer shape has to
  // be repeated there.
  shield: (colour: string) =>
    join(
      form(soft([[-26, -26], [0, -34], [26, -26], [25, 6], [0, 33], [-25, 6]], 7), colour),
      stroke(soft([[-17, -17], [0, -23], [17, -17], [16, 3], [0, 21], [-16, 3]], 5), 4, palette.gold),
    ),
  // Only the right half is listed. It starts and ends at x 0, so that the mirrored half joins it
  // without a gap.
  egg: (colour = '#fff0d2') =>
    join(
      form(blob(mirrored([[0, -30], [15, -18], [23, 6], [15, 25], [0, 29]])), colour),
      ...([[-8, -6, 4], [8, 8, 5], [-4, 16, 3]] as const).map(([x, y, size]) =>
        patch(oval(x, y, size), '#e88a5a')
      ),
    ),
  talisman: (colour = '#ffe08a') =>
    join(
      form(soft([[-15, -32], [15, -32], [15, 32], [-15, 32]], 3), colour, tick),
      stroke('M0 -24V24M-8 -16H8M-8 -4Q0 6 8 -4M-7 14H7', 4, '#d8412f'),
    ),
  crown: () =>
    form(soft([[-30, 16], [-36, -18], [-15, 0], [0, -28], [15, 0], [36, -18], [30, 16]], 4), palette.gold),
  sickle: (size: number, thickness: number, colour: string, core: string): Art => {
    // Two quadratic curves between the same two ends. The middle of such a curve moves half as far
    // as its control point, hence deep * 2: with reach 84 and deep 36 the outer curve passes x
    // 35.7 and the inner one -0.3, exactly 36 apart.
    const shape = (reach: number, deep: number) =>
      `M${-reach * 0.4} ${-reach}Q${reach * 1.25} ${-reach * 0.3} ${-reach * 0.4} ${reach}Q${
        reach * 1.25 - deep * 2
      } ${-reach * 0.1} ${-reach * 0.4} ${-reach}Z`;
    // The core is half as thick and is pushed right by a tenth of the size, so that it follows the
    // bulging edge and not the hollow one. It must come second to lie on top.
    return join(
      light(shape(size, thickness), colour),
      place(light(shape(size * 0.84, thickness * 0.5), core), size * 0.1, 0),
    );
  },
};
