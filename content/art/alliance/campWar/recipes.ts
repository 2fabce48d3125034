/** The war: a plain at dusk, and the three camps on it. */
import { centred, picture } from '../../../recipes.ts';
import { box, curve, group, mix, oval, palette, text } from '../../board/index.ts';
import { fill, flat, line } from '../../kit/surfaces.ts';
import { backdrop, cloud, gatehouse, hills, prop, standard, wash } from '../../modes/scenery.ts';
import { glow } from '../../places/brush.ts';

/**
 * One path for two strokes in field: 64 wide in sand, then 46 wide in water, which leaves a bank
 * of 9 on either side. It starts at x 820 and ends at -80, beyond the 740 of the sky, so its ends
 * stay out of view.
 */
const river = curve([820, 520], [420, 600], [200, 700], [420, 900], [140, 1030], [-80, 1080]);

const field = () =>
  backdrop(
    wash(740, 420, '#6a2440', '#d8583a', '#ffc070'),
    glow(370, 300, 320, 200, '#fff0b0', 0.7) + fill(oval(370, 300, 96), '#ffe9a8'),
    cloud(90, 110, 0.7, '#f08a5a') + cloud(660, 250, 0.6, '#ffc890'),
    hills(330, 40, 110, '#a8503f') + hills(400, 14, 150, '#b88450') + hills(760, 20, 190, '#9c8a4a'),
    hills(1080, 20, 170, '#6f8a4f') + line(river, 64, '#e0c088') + line(river, 46, '#5fa4b4'),
    hills(1400, 12, 130, '#3f4a3a') + prop('spikes', 690, 1400, 0.8) + prop('pine', 716, 420, 0.6),
  );

/**
 * The place in this list gives the number in the picture names, so 魏 becomes camp_1 and flag_1.
 * Another order would give the camps each other's pictures.
 */
const camps = [['魏', palette.blue], ['蜀', palette.amber], ['吴', palette.jade]];

/**
 * The ground reaches 136 to either side and down to 104 + 30 = 134, just inside the halves of the
 * frame, 145 and 140.
 */
const camp = (colour: string) =>
  centred(
    flat(oval(0, 104, 136, 30), mix(colour, '#e0c088', 0.6)) + group(gatehouse(colour, true), 16, 84, 0.84),
    290,
    280,
  );

const unknownHead = () =>
  centred(fill(box(-48, -48, 96, 96, 10), '#5a4a6e') + text('?', 0, 0, 70, { fill: palette.paper }), 96);

export const recipes = [
  picture('UITextrue', 'image/sanguo/field', field),
  picture('UITextrue', 'image/sanguo/drum', () => centred(prop('drum', 0, 130, 2), 360, 300)),
  picture('UITextrue', 'image/public/head_who', unknownHead),
  ...camps.flatMap(([sign, colour], index) => [
    picture('UITextrue', `image/sanguo/camp_${index + 1}`, () => camp(colour)),
    picture(
      'UITextrue',
      `image/sanguo/flag_${index + 1}`,
      () => centred(group(standard(sign, colour), -40, 118, 1.1), 140, 240),
    ),
  ]),
];
