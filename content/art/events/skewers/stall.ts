/** A stall at the night market. Its counter's top lies 990 down. */
import { box, curve, group, oval, palette, soft, text } from '../../board/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { backdrop, roof, starfield, wash } from '../../modes/scenery.ts';
import { drawMany } from '../../places/brush.ts';

const { red, wine, wood, white } = palette;

/**
 * Nine pods hang 24 apart along the string, by turns to the left and right.
 */
const chillies = (x: number) =>
  line(`M${x} 440V700`, 3, '#d9b56a')
  + drawMany(9, (i) => {
    // The sign mirrors the pod: with `x` at 84, pod 0 curves out to the left with its tip at 58,
    // and pod 1 to the right with its tip at 110.
    const side = i % 2 ? 1 : -1;
    const y = 480 + i * 24;
    return outlined(
      `M${x} ${y}Q${x + side * 40} ${y - 2} ${x + side * 26} ${y + 50}Q${x + side * 14} ${y + 20} ${x} ${y}Z`,
      red,
      2.4,
    );
  });

/**
 * Three faint discs with radii of 66, 92 and 118 lie over one another, so the light is strongest
 * where they overlap, close to the lamp. They come first so that the lamp stays crisp on top.
 */
const lamp = (x: number, sign: string) =>
  drawMany(3, (i) => fill(oval(x, 520, 66 + 26 * i), '#ffd98a', 0.1)) + line(`M${x} 430V470`)
  + outlined(oval(x, 520, 44, 52), '#ffe9a8')
  + [462, 566].map((y) => outlined(box(x - 20, y, 40, 12, 4), palette.coal)).join('')
  + text(sign, x, 520, 48, { fill: wine });

/**
 * Called through `map`, which supplies the index. The boards hang at 310, 370 and 430, centred on
 * the picture's middle, and the last of the three is lettered in red. A board has room for two
 * signs, at 30 and 68 of its 100.
 */
const menu = (words: string, index: number) =>
  group(
    outlined(box(-24, 0, 48, 100, 6), '#e9c48a', 2.4)
      + words.split('').map((sign, i) =>
        text(sign, 0, 30 + 38 * i, 30, { fill: index === 2 ? red : palette.woodDark })
      ).join(''),
    310 + 60 * index,
    458,
  );

/**
 * Painted from the sky forwards. The posts come before the awning and the counter, so both cover
 * their ends: the posts run from 380 to 1020, while the awning's cloth hangs to 396 and the
 * counter's top begins at 930. Moving either one may expose an end.
 */
export const stall = () =>
  backdrop(
    wash(740, 1000, '#101c44', '#1f3a6b', '#3d5a8a'),
    starfield(740, 300, 26) + fill(oval(640, 240, 36), '#fff3c9'),
    drawMany(4, (i) =>
      group(
        fill(box(-70, 0, 140, 300, 0), '#22305a') + roof(0, 104, 34, '#2c4070')
          + drawMany(2, (j) => fill(box(-44 + 56 * j, 34, 30, 40, 4), '#ffc86a', 0.7)),
        70 + 200 * i,
        720 + i % 2 * 40,
      )),
    drawMany(3, (i) => fill(oval(370, 800, 220 + 70 * i, 200 + 60 * i), '#ffb347', 0.1)),
    [20, 690].map((x) => outlined(box(x, 380, 30, 640, 6), wood)).join(''),
    chillies(84) + chillies(656) + lamp(190, '麻') + lamp(550, '辣'),
    ['微辣', '中辣', '喷火'].map(menu).join(''),
    drawMany(8, (i) => {
      // A stripe is 80 wide at the top and 96 at the foot, the same as the steps between stripes,
      // so neighbours touch without gaps. The eight run from 50 to 690 above and from -14 to 754
      // below, which makes the awning flare out.
      const [top, foot] = [50 + i * 80, -14 + i * 96];
      const colour = i % 2 ? white : '#2f6fb0';
      // The rounded flap comes first and the cloth covers it down to 396, so what remains visible
      // is its lower part, ending at 442.
      return outlined(box(foot, 370, 96, 72, 30), colour)
        + flat(soft([[top, 290], [top + 80, 290], [foot + 96, 396], [foot, 396]], 1), colour);
    }),
    outlined(box(36, 276, 668, 22, 10), wood),
    fill(box(0, 1180, 740, 420, 0), '#1a1f3c'),
    outlined(box(14, 1020, 712, 200, 4), '#a3623a')
      + drawMany(9, (i) => line(`M${50 + i * 80} 1040V1216`, 2.4, '#7d4527')),
    outlined(soft([[30, 930], [710, 930], [750, 1020], [-10, 1020]], 6), '#dba566')
      + outlined(box(-10, 1016, 760, 28, 6), '#b97c45'),
    outlined(box(170, 1044, 400, 136, 6), red)
      + line(curve([186, 1164], [370, 1166], [554, 1164]), 3, palette.gold),
    text('钵钵鸡', 370, 1104, 88, { fill: '#ffe9a0', outline: wine }),
  );
