/** The koi pond from above its bank, and the fish that circle in it. */
import { centred, picture, type Recipe } from '#content/recipes';
import { catches } from '#content/tables/events/catches';
import { blob, clipped, drawn, group, oval, palette } from '../../board/index.ts';
import { fish } from '../../icons/fish/index.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { wash } from '../../modes/scenery.ts';
import { drawMany, faded, glow } from '../../places/brush.ts';

const leaf = (x: number, y: number, size: number) =>
  group(
    outlined(oval(0, 0, 60, 22), palette.leaf, 3 / size)
      + drawMany(
        7,
        (i) => line(`M0 0L${50 * Math.cos(i * 0.9)} ${17 * Math.sin(i * 0.9)}`, 2 / size, '#4f8a3a'),
      ),
    x,
    y,
    size,
  );

const lotus = (x: number, y: number, size: number) =>
  group(
    [-70, 70, -36, 36, 0].map((turn) =>
      group(
        outlined(blob([[0, 0], [-15, -24], [0, -54], [15, -24]]), turn ? palette.rose : '#ffc4d2', 2.4),
        0,
        0,
        1,
        turn,
      )
    ).join(''),
    x,
    y,
    size,
  );

const pond = () =>
  wash(592, 484, '#8fdcd0', '#2f9aa8', '#1f6f8e') + glow(296, 250, 260, 220, '#fff3c9', 0.6)
  + drawMany(9, (i) => outlined(oval(i * 76 - 8, 6 + i % 2 * 10, 50, 32), i % 3 ? '#a9a0a6' : '#c9b7a4'))
  + drawMany(3, (i) => faded(line(oval(296, 360, 160 + 56 * i, 50 + 22 * i), 3, '#ffffff'), 0.5 - 0.14 * i))
  + leaf(60, 130, 1) + leaf(530, 110, 0.9) + leaf(560, 220, 0.7) + leaf(20, 250, 0.6)
  + lotus(76, 128, 1) + lotus(520, 108, 0.8) + leaf(296, 356, 2);

/** Seen from above, swimming to the right. */
function swimmer(skin: string, spots: string): string {
  const body = blob([[44, 0], [26, -15], [-10, -12], [-36, 0], [-10, 12], [26, 15]]);
  return outlined(blob([[-30, 0], [-58, -18], [-50, 0], [-58, 18]]), spots, 2.4)
    + [-1, 1].map((side) => outlined(blob([[22, side * 10], [6, side * 28], [4, side * 10]]), spots, 2.4))
      .join('')
    + fill(body, skin)
    + clipped('koi', body, fill(oval(18, -6, 12, 10), spots) + fill(oval(-12, 6, 11, 9), spots))
    + line(body, 2.6) + [-7, 7].map((y) => fill(oval(34, y, 2.4), '#43201a')).join('');
}

const KOI = catches.findIndex(([name]) => name === '红白锦鲤') + 1;

export const recipes: Recipe[] = [
  picture('resources', 'image/koi/pond', () => ({ svg: pond(), width: 592, height: 484, density: 1.3 })),
  picture('resources', 'image/koi/white', () => centred(swimmer('#fff3e2', '#f2643a'), 124, 64)),
  picture('resources', 'image/koi/gold', () => centred(swimmer('#ffc23a', '#fff3e2'), 124, 64)),
  picture('resources', 'image/koi/leaping', () => ({ ...centred(drawn(fish(KOI)), 110), density: 2 })),
];
