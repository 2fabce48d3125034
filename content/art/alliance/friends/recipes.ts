/** The pavilion in which friends warm their wine. */
import { picture } from '../../../recipes.ts';
import { box, group, palette } from '../../board/index.ts';
import { outlined, piece } from '../../kit/surfaces.ts';
import { cloud, hills, prop, roof, wash } from '../../modes/scenery.ts';

const [WIDTH, HEIGHT] = [592, 168];

/**
 * The foot stands at y 0 and the shaft rises to -96, so the pavilion can be built on its own floor
 * line.
 */
const pillar = (x: number) => outlined(box(x - 6, -96, 12, 96, 2), palette.red);

/**
 * The group is built around the middle of its floor and then moved to 112, 152, which puts the
 * pillars at x 50 and 174. The table shares that 112 and is painted later, so it stands between
 * them and in front.
 */
const pavilion = () =>
  piece(
    WIDTH,
    HEIGHT,
    0,
    wash(WIDTH, HEIGHT, '#1f5f63', '#3f9a80') + cloud(520, 34, 0.4, '#5fae9a'),
    hills(118, 14, 90, '#2a7563') + hills(150, 4, 140, '#215c50'),
    group(
      pillar(-62) + pillar(62) + roof(-92, 100, 36, '#4a6fa8')
        + outlined(box(-84, -4, 168, 14, 3), '#c9b7a4'),
      112,
      152,
    ),
    prop('oathTable', 112, 150, 0.5) + prop('jar', 208, 164, 0.36) + prop('bamboo', 8, 172, 0.55),
  );

export const recipes = [picture('UITextrue', 'image/friends/pavilion', pavilion)];
