/** The trial tower: a night above the clouds, and one storey of the tower, dark or lit. */
import { atlas, centred, picture } from '../../../recipes.ts';
import { box, group, mix, oval, palette } from '../../board/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { drawMany, glow } from '../../places/brush.ts';
import { backdrop, cloud, hills, prop, roof, starfield, wash } from '../scenery.ts';

/**
 * Painted from far to near. The last bank of hills is white like the two clouds before it, so they
 * melt into one floor of cloud that fills the foot of the view.
 */
const night = () =>
  backdrop(
    wash(740, 1600, '#241c5a', '#4a3f9a', '#9a72c0', '#f0b4cc'),
    starfield(740, 900, 60),
    glow(640, 250, 190, 190, '#fff1c4', 0.6) + fill(oval(640, 250, 58), '#fff3cf'),
    cloud(40, 560, 0.9, '#b9a4e0') + cloud(720, 820, 1, '#cdb0e6') + cloud(10, 1090, 1.1, '#e6c8ea'),
    hills(1330, 50, 130, '#8a6ab0'),
    hills(1420, 12, 90, '#f6dcec'),
    cloud(90, 1450, 1.4) + cloud(660, 1460, 1.3) + hills(1480, 10, 110, palette.white),
  );

/**
 * String, body and tassel hang from -128 down to -36. `storey` draws its roof after the lanterns,
 * which hides the upper end of the string behind the eaves.
 */
const lantern = (x: number, colour: string) =>
  line(`M${x} -128v26`, 3) + outlined(oval(x, -80, 19, 23), colour) + line(`M${x} -56v20`, 4, palette.gold);

/** Behind the floor's keeper. */
const moonWindow = (light: string) =>
  flat(oval(-160, 40, 86), mix(light, palette.white, 0.35), 5)
  + line('M-240 10H-80M-240 70H-80M-190 -40V120M-130 -40V120', 2.4, mix(light, '#8a5a6a', 0.5));

/** A hall between two pillars under its roof, with a gallery at its foot. */
const storey = (hall: string, lamps: string, ...things: string[]) =>
  centred(
    outlined(box(-272, -124, 544, 300, 2), hall)
      + moonWindow(lamps) + fill(box(-270, 140, 540, 30, 0), '#8a5a6a', 0.35)
      + drawMany(13, (i) => line(`M${-240 + 40 * i} -120v34`, 3, '#8a5a6a'))
      + line('M-270 -86H270', 4, '#8a5a6a')
      + outlined(box(-290, -124, 32, 300, 3), palette.red) + outlined(box(258, -124, 32, 300, 3), palette.red)
      + outlined(box(-312, 160, 624, 30, 5), '#b5adc9')
      + things.join('') + lantern(-318, lamps) + lantern(318, lamps)
      + roof(-116, 346, 66, '#5f5fb0')
      + group(
        outlined(box(-112, -30, 224, 60, 10), palette.woodDark)
          + line(box(-105, -23, 210, 46, 7), 2.4, palette.gold),
        0,
        -132,
      ),
    700,
    384,
  );

/** Bamboo and planks tied together, and bricks for a floor that nobody has begun. */
function buildingSite(): string {
  const [bamboo, rope, clay] = ['#a9b85a', '#e9d3a2', '#c9694f'];
  // Left edges of the upright poles. They are 12 wide and end at 160, the top of the gallery in
  // `storey`, so the scaffold stands on it.
  const poles = [-58, 228];
  // Bricks are 44 wide but laid 46 apart, which leaves a narrow joint. The upper row starts at 63
  // instead of 40, half a step on, so that each of its bricks rests on two.
  const brick = (x: number, y: number) => outlined(box(x, y, 44, 20, 3), clay, 2.6);
  // The ropes must come after poles and beams, because they lie over the crossings: at -68 and 89,
  // 20 high, they reach a little beyond the beam and the plank on both sides.
  return poles.map((x) => outlined(box(x, -96, 12, 256, 5), bamboo, 2.8)).join('')
    + outlined(box(-86, -64, 338, 12, 5), bamboo, 2.8)
    + outlined(box(-86, 92, 338, 14, 3), palette.wood, 2.8)
    + poles.flatMap((x) => [-68, 89].map((y) => outlined(box(x - 5, y, 22, 20, 5), rope, 2.4))).join('')
    + drawMany(3, (i) => brick(40 + 46 * i, 140)) + drawMany(2, (i) => brick(63 + 46 * i, 120));
}

/**
 * The four storeys share one shape, so they can replace each other in place. The second colour
 * lights both the window and the lanterns; extra things are painted before the roof and stand on
 * the gallery at 160.
 */
export const recipes = [
  picture('UITextrue', 'image/trial/night', night),
  atlas('UITextrue', 'trial', () => ({
    storey: storey('#c9b8d4', '#9a86d0'),
    // What is left of a beaten keeper.
    storey_done: storey('#e6dcec', '#9a86d0', prop('pot', -160, 160, 1.1), prop('jar', 214, 160, 0.6)),
    storey_lit: storey('#ffeec4', '#ffb347'),
    storey_site: storey('#b9a9cf', '#9a86d0', buildingSite()),
  })),
];
