/** Tokens: the general's tent in which one is shown, the spring that refines it, and the forge that merges five. */
import { type Drawing, picture, puppet, type Recipe } from '#content/recipes';
import { blob, box, curve, group, oval, palette, soft, star } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { single } from '../../effects/combine.ts';
import { around, burst } from '../../effects/effect.ts';
import { keys, polar } from '../../effects/keys.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { hills, standard, wash } from '../../modes/scenery.ts';
import { drawMany, faded, glow } from '../../places/brush.ts';

const { gold, wine, wood, woodDark } = palette;

/** The inside of a plate: 592 wide. */
const plate = (height: number, svg: string): Drawing => ({ svg, width: 592, height, density: 1.3 });

/**
 * Later pieces paint over earlier ones, so the table lies across the feet of the cloth's seams,
 * which fan from one point above the plate to x -64 up to 656. The right standard is the left one
 * mirrored by x -> 592 - x, landing at 532; its text is a blank because the mirror would turn a
 * sign back to front. The eight scallops are 76 apart and 76 wide, so they meet without gaps and
 * end at 602, past the edge.
 */
const tent = () =>
  wash(592, 304, '#5a1f30', '#9c3a35')
  + drawMany(9, (i) => faded(line(`M296 -160L${i * 90 - 64} 304`, 3, '#3a1020'), 0.5))
  + glow(296, 140, 230, 170, '#ffd98a', 0.7)
  + group(standard('令', palette.blue), 60, 270, 1.05)
  + `<g transform="matrix(-1 0 0 1 592 0)">${group(standard(' ', palette.jade), 60, 270, 1.05)}</g>`
  + outlined(box(-10, 252, 612, 70, 4), woodDark) + outlined(box(-10, 240, 612, 20, 4), wood)
  + drawMany(
    8,
    (i) => outlined(blob([[i * 76 - 6, -14], [i * 76 + 70, -14], [i * 76 + 60, 20], [i * 76 + 4, 20]]), wine),
  );

const rock = (x: number, y: number, size: number) =>
  group(outlined(blob([[-50, 20], [-40, -24], [6, -40], [48, -14], [54, 22]]), '#7d8fa3'), x, y, size);

/**
 * The pool comes after the falling water and hides its foot: the fall reaches y 280, the pool
 * begins at 228. The streaks vary by remainder, so i = 2 starts at 0 and runs 210 while i = 3
 * starts at 50 and runs 150. The ripples widen from 80 to 200 as they fade from 0.7 to 0.3. The
 * last two rocks follow the pool so that they stand in front of it.
 */
const spring = () =>
  wash(592, 344, '#17465a', '#3f9aa0') + hills(150, 30, 120, '#1f5f6e')
  + fill(box(236, -10, 120, 290, 0), '#bdf0f5', 0.55)
  + drawMany(5, (i) => faded(line(`M${248 + i * 24} ${i % 2 * 50}v${150 + i % 3 * 30}`, 4, '#ffffff'), 0.5))
  + rock(176, 60, 1.3) + rock(420, 40, 1.4) + rock(130, 180, 1.7) + rock(470, 170, 1.8)
  + outlined(oval(296, 300, 330, 72), '#5fc8d9')
  + drawMany(3, (i) => faded(line(oval(296, 280, 80 + 60 * i, 14 + 12 * i), 3, '#ffffff'), 0.7 - 0.2 * i))
  + drawMany(7, (i) => fill(oval(230 + i * 22, 262 + i % 2 * 8, 18, 13), '#ffffff', 0.85))
  + rock(30, 310, 1.3) + rock(570, 316, 1.2) + glow(296, 140, 150, 140, '#e6ffff', 0.6);

/** The channels run from the five slots to the middle. */
const forge = () =>
  wash(592, 504, '#2b1626', '#6a2a24') + glow(296, 270, 320, 280, '#ff8a3c', 0.55)
  + drawMany(
    12,
    (i) =>
      group(
        fill(
          blob([[-34, 0], [-16, -50], [0, -96 - i % 3 * 26], [20, -46], [34, 0]]),
          i % 2 ? '#f4662f' : '#ffb04a',
          0.7,
        ),
        i * 54,
        520,
      ),
  )
  + outlined(oval(296, 268, 200), '#4b3a44', 4) + line(oval(296, 268, 180), 5, '#ff9a3c')
  + drawMany(5, (i) => {
    // Five steps of 72 close the circle, giving the angles -90, -18, 54, 126 and 198. The radius
    // 180 is that of the glowing ring above, so a channel ends on it; change both together. The
    // three lines go from wide to narrow, or the 22 would bury the 13 and the 4.
    const [x, y] = polar(72 * i - 90, 180);
    const channel = curve([296, 268], [296 + x, 268 + y]);
    return line(channel, 22) + line(channel, 13, '#ff8a3c') + line(channel, 4, '#ffe27a');
  })
  + outlined(soft(star(296, 268, 108, 90, 10), 6), gold);

/** The five tokens meet at this moment. */
const STRIKE = 0.5;

/**
 * The first ring shrinks from 2.2 to 0.4 by STRIKE and is cut just after it. Flash, second ring
 * and sparks are all held back by keys.after with the same STRIKE, and so is the second sound, so
 * picture and sound move together when it changes. The 18 sparks alternate two colours and fly
 * 180, 220 or 260 far.
 */
const merging = burst(
  1.2,
  [[bits.ring('#ffb04a', 8, 100), [{ at: 0, wide: 2.2, high: 2.2, alpha: 0 }, {
    at: STRIKE,
    wide: 0.4,
    high: 0.4,
    by: 'fall',
  }, { at: STRIKE + 0.01, alpha: 0, by: 'cut' }]], [bits.flash('#ffc93f', 12), keys.after(STRIKE, keys.pop()),
    [0, 0], 3.4], [bits.ring('#fff3b8', 10, 100), keys.after(STRIKE, keys.ring(0.4, 2.6))],
    ...around(
      18,
      (
        angle,
        i,
      ) => [bits.spark(i % 2 ? '#ffb04a' : '#fff3b8'),
        keys.after(STRIKE, keys.away(angle, 180 + i % 3 * 40, 0, 50)), [0, 0], 1.6, angle],
    )],
  [0.01, 'sound_tokenGather'],
  [STRIKE, 'sound_tokenStrike'],
);

/**
 * The heights 304, 344 and 504 are repeated in the wash of each drawing; change one and the other
 * must follow, or the background no longer fits its plate.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/tokens/tent', () => plate(304, tent())),
  picture('resources', 'image/tokens/spring', () => plate(344, spring())),
  picture('resources', 'image/tokens/forge', () => plate(504, forge())),
  puppet('resources', 'skeleton_data/lingpai', () => single(merging, 'a2', 1)),
];
