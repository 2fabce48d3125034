/** The camp gates: four gatehouses on the clouds, each with its beast's stone over the arch. */
import { atlas, centred, picture } from '../../../recipes.ts';
import { type Art, drawn, group, oval, palette } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';
import { fill } from '../../kit/surfaces.ts';
import { glow } from '../../places/brush.ts';
import { backdrop, cloud, gatehouse, hills, standard, wash } from '../scenery.ts';

/**
 * Each range of hills starts lower than the one before and covers its foot, with a bank of cloud
 * between the first two. The two small clouds at the top come last and lie over the sun's glow.
 */
const heaven = () =>
  backdrop(
    wash(740, 1600, '#2f5a9a', '#6fb0d4', '#cfe8e4', '#ffe2b4'),
    glow(370, 120, 330, 240, '#fff3c0', 0.6) + fill(oval(370, 70, 110), '#ffedb0', 0.7),
    hills(520, 110, 120, '#86b4d0') + cloud(370, 660, 1.2) + hills(700, 14, 90, '#dcecf0'),
    hills(1020, 120, 140, '#9cc4c4') + hills(1240, 14, 80, '#fdeed6'),
    cloud(60, 200, 0.7) + cloud(690, 170, 0.6),
  );

/**
 * The position gives the number in the piece's name, so a new row belongs at the end; one in the
 * middle would renumber the gates after it.
 */
const beasts: [tiles: string, stone: () => Art, nation: string, flag: string][] = [
  [palette.jade, icons.stoneDragon, '魏', palette.blue],
  [palette.steel, icons.stoneTiger, '蜀', palette.amber],
  ['#f0782f', icons.stonePhoenix, '吴', palette.jade],
  ['#4a4f7a', icons.stoneTortoise, '群', palette.plum],
];

/**
 * Each beast gives two pieces that differ only in the gatehouse: the third row makes `open_3` and
 * `shut_3`. The flag is drawn first and stands behind the gatehouse, the stone lies over the arch,
 * and the two clouds cover the foot.
 */
const gates = () =>
  Object.fromEntries(beasts.flatMap(([tiles, stone, nation, flag], index) =>
    [true, false].map((isOpen) => [
      `${isOpen ? 'open' : 'shut'}_${index + 1}`,
      centred(
        group(standard(nation, flag), 112, -10, 0.6) + group(gatehouse(tiles, isOpen), 0, 110)
          + group(drawn(stone()), 0, -36, 0.72) + cloud(-84, 126, 0.66) + cloud(84, 128, 0.66),
        340,
        300,
      ),
    ])
  ));

export const recipes = [picture('UITextrue', 'image/gates/heaven', heaven),
  atlas('UITextrue', 'gates', gates)];
