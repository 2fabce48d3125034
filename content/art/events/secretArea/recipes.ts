/** The secret area: its sky, the ring with the seats of the prizes, and the wishing stone over its well. */
import { atlas, centred, picture, type Recipe } from '#content/recipes';
import { atRest, box, drawn, finer, group, oval, palette, soft, star } from '../../board/index.ts';
import { demonChicken } from '../../chickens/figure.ts';
import { polar } from '../../effects/keys.ts';
import { icons } from '../../icons/index.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';
import { drawMany, glow } from '../../places/brush.ts';
import { clouds, isle } from './clouds.ts';

const WHITE = '#ffffff';

/** A lotus seen from above. */
const lotus = (radius: number, outer: string, inner: string) =>
  outlined(soft(star(0, 0, radius, radius * 0.76, 10), 9), outer)
  + outlined(soft(star(0, 0, radius * 0.86, radius * 0.68, 10, 18), 8), inner, 2.4);

/** Two rings with the eight trigrams between them; white, so that each layer can tint it. */
function circle(): string {
  const trigram = (sign: number) =>
    drawMany(
      3,
      (bar) =>
        line(sign >> bar & 1 ? `M-20 ${bar * 9 - 198}h40` : `M-20 ${bar * 9 - 198}h14m12 0h14`, 4, WHITE),
    );
  return line(oval(0, 0, 278), 12, WHITE) + line(oval(0, 0, 210) + oval(0, 0, 168), 3, WHITE)
    + drawMany(8, (sign) =>
      group(trigram(sign), 0, 0, 1, sign * 45)
      + fill(soft(star(...polar(sign * 45 + 22.5, 189), 10, 3.5, 4), 1), WHITE));
}

/** Its wish is to be left off the menu. */
const wisher = drawn(atRest(
  demonChicken({ id: 0, feathers: '#fff1d6', tail: '#f08a9c', eyes: 'dizzy', beak: 'tongue', gait: 'hop' }),
));

const well = () =>
  isle(
    outlined('M-52 -40V-8C-40 10 40 10 52 -8V-40Z', '#cfd4e8')
      + line('M-26 -24v24M4 -22v26M32 -26v24', 2.2, '#8f94b8')
      + outlined(oval(0, -40, 58, 18), '#e9edf8') + flat(oval(0, -40, 44, 11), '#7ff0e0', 2.4)
      + glow(0, -52, 60, 36, '#d9fff6', 0.8) + fill(box(-12, -43, 24, 4, 2), WHITE)
      + group(wisher, -78, 6, 0.42),
  );

export const recipes: Recipe[] = [
  picture('resources', 'image/secretArea/clouds', clouds),
  atlas('UITextrue', 'secretArea', () => ({
    circle: { ...centred(circle(), 580), density: 1 },
    seat: centred(lotus(80, '#f7b6d0', '#fff0f6'), 168),
    grandSeat: centred(lotus(120, palette.amber, '#ffe9a0'), 248),
    light: centred(glow(0, 0, 150, 150, '#fff6c0', 1) + lotus(96, palette.amber, '#fff27a'), 300),
    stone: centred(group(drawn(finer(icons.wishStone(), 0.7)), 0, 0, 1.5), 170),
    well: centred(group(well(), 0, -10, 1.05), 250, 240),
  })),
];
