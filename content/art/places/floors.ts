/** What the walkable middle of a place is made of. */
import { blob, box, curve, group, lightOf, mix, oval, type Point, soft } from '../board/index.ts';
import { darker, drawMany, flat, line, paler, tuft } from './brush.ts';
import type { Roll, Texture } from './look.ts';

const claw = (x: number, y: number, turn: number, colour: string) =>
  group(line('M0 5L0 -6M0 2L-5 -4M0 2L5 -4', 2.6, colour), x, y, 1, turn);
/**
 * Keeps a margin inside `yardBox`: 28 at either side, 50 at the top and 26 at the bottom. It uses
 * two rolls, x before y; with seeded dice, one roll more or less shifts everything drawn later.
 */
const anywhere = (roll: Roll): Point => [roll(112, 628), roll(170, 1196)];

const speckles: Texture = ({ earth, path }, roll) =>
  drawMany(
    46,
    () =>
      flat(
        oval(...anywhere(roll), roll(9, 32), roll(3, 8)),
        roll(0, 1) > 0.5 ? darker(earth, 0.2) : lightOf(path),
        0.2,
      ),
  );
/**
 * The claw is drawn with its toes up. Turns from 60 to 300 keep every print at least 60 degrees
 * away from that.
 */
const prints: Texture = ({ earth }, roll) =>
  drawMany(26, () => claw(...anywhere(roll), roll(60, 300), darker(earth, 0.26)));

/** Old slabs, half trodden into the soil. */
const paving: Texture = ({ earth, path }, roll) =>
  [0.6, 1.05, 1.5, 1.95, 3.98, 6, 8.1, 8.55, 9].map((row, i) => drawMany(10, (column) => {
    // Leaves out a little over half of the slabs. It returns before the other rolls, so a gap uses
    // up one roll and a slab many.
    if (roll(0, 1) > 0.46) return '';
    // Odd rows shift by 26, about half of the 53 between columns, so that the joints don't line
    // up.
    const x = 126 + (i % 2) * 26 + column * 53 + roll(-3, 3);
    const y = 118 + row * 116 + roll(-3, 3);
    const w = roll(20, 27);
    const h = roll(11, 14);
    const slab = soft([
      [x - w, y - h + roll(-3, 3)],
      [x + w + roll(-4, 2), y - h],
      [x + w, y + h + roll(-3, 2)],
      [x - w + roll(-2, 5), y + h],
    ], 9);
    // The darker copy goes first, a little to the left and down, and shows as an edge beneath the
    // slab.
    return `<g transform="translate(-1.5 2.5)">${flat(slab, darker(earth, 0.24), 0.55)}</g>`
      + flat(slab, paler(path, roll(0.1, 0.34)), 0.85);
  })).join('');

/** Cut stone from edge to edge, each slab a shade of its own. */
const flagstones: Texture = ({ earth, path }, roll) => drawMany(15, (row) => drawMany(7, (i) => {
  // Odd rows start half a slab farther left, at 28 instead of 74. Seven slabs still cover the yard
  // from 84 to 656 in both cases: even rows reach 716, odd ones 670.
  const x = 74 + i * 92 - (row % 2) * 46;
  const y = 124 + row * 75;
  // The slab is 4 smaller than its step of 92 by 75, which leaves the joint open. About one in
  // fourteen also gets a crack.
  return flat(
    box(x + 2, y + 2, 88, 71, 7),
    mix(path, roll(0, 1) > 0.5 ? earth : '#fff4dc', roll(0, 0.24)),
    0.85,
  )
    + (roll(0, 1) > 0.93
      ? line(
        `M${x + roll(16, 60)} ${y + 3}l${roll(-9, 9)} 12l${roll(-9, 9)} 9l${roll(-9, 9)} 10`,
        2,
        darker(earth, 0.07),
      )
      : '');
}));
const planks: Texture = ({ earth, path }, roll) => drawMany(29, (row) => {
  const y = 118 + row * 39;
  // Spreads the joints without dice: rows 0 to 3 give 150, 373, 156 and 379, so neighbours don't
  // meet in one line. The remainder keeps them between 150 and 589. The grain below works the same
  // way with other numbers.
  const joint = 150 + (row * 223) % 440;
  const grain = 120 + (row * 331) % 460;
  return flat(box(70, y + 1.5, 600, 36, 3), mix(path, earth, roll(0.1, 0.42)))
    + line(`M${joint} ${y + 2}v35`, 2, darker(earth, 0.18))
    + [-8, 8].map((side) =>
      [9, 29].map((down) => flat(oval(joint + side, y + down, 1.8), darker(earth, 0.2))).join('')
    ).join('')
    + line(
      `M${grain} ${y + 16}q26 6 52 0M${grain + 16} ${y + 24}q14 3 28 0`,
      1.8,
      mix(path, darker(earth, 0.2), 0.45),
    );
});
/** Wind has combed the sand in small groups of waves. */
const ripples: Texture = ({ earth, path }, roll) => drawMany(20, () => {
  const [x, y] = anywhere(roll);
  const length = roll(18, 34);
  // Each wave starts 7 farther right than the one above but ends only 1 farther, so the group
  // tapers. With a length of 30 they run from x - 30 to x + 30, x - 23 to x + 31 and x - 16 to x +
  // 32.
  return drawMany(
    3,
    (i) =>
      line(
        `M${x - length + i * 7} ${y + i * 9}q${length / 2} -7 ${length} 0t${length - i * 6} 0`,
        3.4,
        i % 2 ? paler(path, 0.24) : mix(path, darker(earth, 0.16), 0.5),
      ),
  );
});
/**
 * All flowers come after all tufts, so that no tuft covers them.
 */
const mown: Texture = ({ path, earth, blossom }, roll) =>
  drawMany(
    60,
    () => tuft(...anywhere(roll), roll(0, 1) > 0.5 ? darker(earth, 0.1) : paler(path, 0.14), roll(0.5, 0.8)),
  ) + drawMany(34, () => flat(oval(...anywhere(roll), 3.6, 2.6), blossom, 0.7));
const drifts: Texture = ({ earth }, roll) => drawMany(24, () => {
  const [x, y] = anywhere(roll);
  const w = roll(30, 66);
  return flat(
    blob([[x - w, y + 4], [x - w * 0.3, y - 9], [x + w * 0.5, y - 6], [x + w, y + 5], [x, y + 9]]),
    '#ffffff',
    0.34,
  )
    + line(
      curve([x - w * 0.8, y + 6], [x, y + 10], [x + w * 0.8, y + 7]),
      2,
      mix('#ffffff', darker(earth, 0.1), 0.5),
    );
});
const puddles: Texture = ({ earth, grass }, roll) => drawMany(13, () => {
  const [x, y] = anywhere(roll);
  const w = roll(22, 50);
  // Only the width follows `w`; the height stays near 20, so a larger puddle is longer, not
  // deeper.
  const pool = blob([
    [x - w, y],
    [x - w * 0.4, y - 9],
    [x + w * 0.5, y - 8],
    [x + w, y + 2],
    [x + w * 0.2, y + 10],
    [x - w * 0.6, y + 8],
  ]);
  return flat(pool, mix(earth, grass, 0.55), 0.5)
    + line(curve([x - w * 0.4, y - 3], [x, y - 5], [x + w * 0.3, y - 3]), 2.4, paler(grass, 0.45));
});
/** Dry or hot ground splits, each crack in a direction of its own. */
const cracks = (light: string): Texture => ({ earth }, roll) => drawMany(15, () => {
  const [x, y] = anywhere(roll);
  // Kept in a constant because it is stroked twice below, wide and dark, then narrow and light.
  // Building it anew would roll other points, and the two lines would part.
  const crack = `M-34 ${roll(-6, 6)}L-16 0L-6 ${roll(4, 10)}L10 2L22 ${roll(4, 12)}L38 6M-6 7L-14 ${
    roll(16, 22)
  }M10 2L16 ${roll(-14, -8)}`;
  return group(
    line(crack, 5, mix(earth, darker(earth, 0.3), 0.6)) + line(crack, 1.8, mix(earth, light, 0.5)),
    x,
    y,
    roll(0.7, 1.25),
    roll(-30, 30) + (roll(0, 1) > 0.5 ? 180 : 0),
  );
});
/** A carpet that fills the hall, woven in two nearly equal reds. */
const carpet: Texture = ({ earth, path }) =>
  line(box(104, 142, 532, 1060, 12), 7, darker(earth, 0.14))
  + line(box(118, 156, 504, 1032, 8), 3, paler(path, 0.2)) + drawMany(42, (i) => {
    // 42 motifs make seven rows of six. Every second column hangs 70 lower, so the last reaches y
    // 1172, still inside the inner border that ends at 1188.
    const x = 166 + (i % 6) * 82;
    const y = 214 + Math.floor(i / 6) * 148 + (i % 2) * 70;
    return line(
      `M${x - 20} ${y + 6}q-8 -16 8 -18q4 -12 18 -6q16 -4 14 12q10 2 4 12Z`,
      3.4,
      mix(path, earth, 0.7),
    );
  });

/**
 * The textures above don't read this box but write their own numbers to fit it, such as the
 * carpet's outer line, 20 inside at left and right. Changing it means going through them too.
 */
export const yardBox = { left: 84, top: 120, right: 656, bottom: 1222 };

/**
 * In the table below `straight` is set just where `worn` is false; elsewhere it is absent, so
 * readers must take undefined as no.
 */
export interface Floor {
  worn: boolean;
  straight?: boolean;
  textures: Texture[];
}
/**
 * `satisfies` checks each entry but keeps the keys. Annotated as a Record, `FloorName` would widen
 * to string and a mistyped floor would compile.
 */
export const floors = {
  paved: { worn: true, textures: [paving, speckles, prints] },
  trodden: { worn: true, textures: [speckles, prints] },
  lawn: { worn: true, textures: [mown, prints] },
  flagstones: { worn: false, straight: true, textures: [flagstones, speckles] },
  planks: { worn: false, straight: true, textures: [planks] },
  sand: { worn: true, textures: [ripples, prints] },
  snow: { worn: true, textures: [drifts, prints] },
  mud: { worn: true, textures: [speckles, puddles, prints] },
  scorched: { worn: true, textures: [speckles, cracks('#ff9a4a')] },
  cavern: { worn: true, textures: [paving, cracks('#e9d6ff')] },
  carpet: { worn: false, straight: true, textures: [carpet] },
} satisfies Record<string, Floor>;
export type FloorName = keyof typeof floors;
