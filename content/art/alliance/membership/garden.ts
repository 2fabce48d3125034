/** The peach garden in which an alliance has sworn its oath, and the buildings that are its doors. */
import { centred, type Drawing } from '../../../recipes.ts';
import { box, drawn, group, oval, palette, soft, text } from '../../board/index.ts';
import { raised } from '../../icons/motifs/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { cloud, hills, pagoda, prop, roof, standard, wash } from '../../modes/scenery.ts';
import { dice, drawMany, glow } from '../../places/brush.ts';

/**
 * Laid 84 wide over a darker stroke of 96, so 6 units of the darker colour stay visible along each
 * side as a kerb.
 */
const PAVING = '#ecd9b0';

function petals(): string {
  const roll = dice(7);
  // The petals fall between y 560, where the ground begins, and the lower edge at 1600. Half a
  // turn is range enough, because an oval looks the same after 180 degrees.
  return drawMany(
    70,
    () => group(fill(oval(0, 0, 7, 4), '#ffc3d6'), roll(0, 740), roll(560, 1600), 1, roll(0, 180)),
  );
}

/**
 * The garden calls this twice, broad and dark first. The lower arc has its control point at y 1180
 * but crosses the middle path at 1250, halfway between that and its ends at 1320.
 */
const paths = (width: number, colour: string) =>
  line('M370 600V1600M120 760Q200 900 370 960Q540 900 620 760M130 1320Q370 1180 610 1320', width, colour);

/** Where the boss is kept: a ring of stone with a seal on it. */
const pit = () =>
  outlined(oval(370, 1006, 196, 84), '#8f8496') + flat(oval(370, 992, 196, 80), '#b9aec0')
  + flat(oval(370, 992, 150, 58), '#6a4a86') + glow(370, 985, 150, 60, '#e58aff', 0.7)
  + line(oval(370, 992, 112, 42), 3, '#e9c4ff') + prop('brazier', 170, 1020, 0.6)
  + prop('brazier', 570, 1020, 0.6);

/**
 * Later strings paint over earlier ones, so the order runs from sky to petals. The ground starts
 * at 560 while the sky reaches 620, and the wall from 516 to 578 hides the seam. Wall and coping
 * run 10 units past both sides to keep their end outlines out of the picture.
 */
export const garden = (): Drawing => ({
  width: 740,
  height: 1600,
  density: 1.2,
  svg: wash(740, 620, '#6fbbe6', '#cfeaf2', '#ffe6c4') + cloud(110, 350, 0.7) + cloud(650, 330, 0.55)
    + hills(440, 44, 120, '#a9c9c4') + hills(510, 18, 150, '#86b58a')
    + group(wash(740, 1040, '#9cc96a', '#6fa84a'), 0, 560)
    + outlined(box(-10, 516, 760, 62, 2), '#f3dfc4') + outlined(box(-10, 500, 760, 22, 4), '#3f6f94')
    + paths(96, '#c2ab7c') + paths(84, PAVING)
    + prop('peachTree', 60, 590, 1) + prop('peachTree', 684, 590, 1) + pit()
    + prop('bush', 20, 900, 0.7) + prop('bush', 724, 920, 0.7) + prop('jar', 40, 1080, 0.55)
    + prop('stoneLamp', 700, 1090, 0.55) + prop('oathTable', 370, 1330, 0.8)
    + prop('peachTree', 10, 1600, 1.1) + prop('peachTree', 736, 1600, 1.1) + petals(),
});

/**
 * Frames a drawing whose feet are at 0, 0, leaving 14 units below them for the shadow, which
 * reaches down to 10. For the hall, 390 by 290, left is -195 and top is -276.
 */
const standing = (svg: string, width: number, height: number): Drawing => ({
  svg: fill(oval(0, -6, width * 0.44, 16), '#2b0f26', 0.2) + svg,
  left: -width / 2,
  top: 14 - height,
  width,
  height,
});

/**
 * The x values are left edges, which is why the lists look uneven: windows at -104 and 70, each 34
 * wide, mirror each other around 0.
 */
const greatHall = () =>
  outlined(box(-166, -24, 332, 24, 3), '#c9b7a4') + outlined(box(-140, -140, 280, 118, 2), '#f3dfc4')
  + flat(box(-40, -112, 80, 90, 4), '#ffd76a')
  + [-104, 70].map((x) =>
    flat(box(x, -104, 34, 44, 3), '#ffb347') + line(`M${x + 17} -104v44M${x} -82h34`, 2)
  ).join('')
  + [-142, -58, 42, 126].map((x) => outlined(box(x, -140, 16, 118, 3), palette.red)).join('')
  + outlined(box(-92, -222, 184, 70, 2), palette.red) + roof(-128, 188, 44, '#3f6f94')
  + roof(-212, 144, 46, '#3f6f94') + outlined(box(-62, -208, 124, 44, 5), palette.woodDark)
  + text('聚义厅', 0, -186, 32, { fill: palette.gold });

/**
 * The slab ends at -24, two units below the top of its base, so no gap shows. The strokes under
 * the character repeat the slab's colour and look cut through the dark plate.
 */
const stele = () =>
  outlined(box(-62, -26, 124, 26, 6), '#9aa0ac')
  + outlined(soft([[-44, -24], [-44, -150], [0, -176], [44, -150], [44, -24]], 12), '#c4c9d2')
  + flat(box(-29, -138, 58, 100, 5), '#5d6678') + text('史', 0, -112, 40, { fill: palette.gold })
  + line('M-16 -80v30M0 -80v30M16 -80v20', 4, '#c4c9d2') + prop('tussock', 56, 2, 0.45);

export const buildings = () => ({
  petal: centred(fill(oval(0, 0, 11, 6), '#ffd6e2'), 24, 14),
  door_overview: standing(greatHall(), 390, 290),
  door_history: standing(stele(), 170, 200),
  door_war: standing(
    group(standard('战', palette.red), 14, -24, 0.86) + prop('tent', -14, 0, 0.78)
      + prop('drum', 66, 4, 0.42),
    220,
    230,
  ),
  door_technology: standing(
    group(pagoda(2, palette.jade), -20, 0, 1.1) + group(drawn(raised('wheel', palette.amber)), 64, -36, 0.9)
      + group(drawn(raised('hammer', palette.steel)), -20, -176, 0.6),
    240,
    220,
  ),
  door_shop: standing(prop('stall', 0, 0, 1) + prop('baskets', 76, 6, 0.45), 240, 220),
});
