/** Each layer is drawn around the middle of the picture, so that the window only stacks them. */
import { centred } from '../../../recipes.ts';
import { blob, box, gradient, group, oval, palette, posed, soft, star, text } from '../../board/index.ts';
import { type Chicken, demonChicken } from '../../chickens/figure.ts';
import { fill, flat, line, outlined } from '../../kit/surfaces.ts';

const [width, height] = [608, 220];
const layer = (...svg: string[]) => centred(svg.join(''), width, height);
/**
 * The inset is taken off on each side: whole(5) is 598 by 210 and starts at -299, -105.
 */
const whole = (inset: number) =>
  box(inset - width / 2, inset - height / 2, width - 2 * inset, height - 2 * inset, 12);

/**
 * The id names the gradient and is also how the fill finds it, so each wash needs an id of its
 * own. The lower colour is reached at 0.8, which leaves the last fifth of the height plain.
 */
const wash = (id: string, top: string, bottom: string) =>
  gradient('linear', id, 'x1="0" y1="0" x2="0" y2="1"', [0, top, 1], [0.8, bottom, 1])
  + fill(whole(0), `url(#${id})`);

const cloud = (x: number, y: number) =>
  fill(box(x, y, 96, 20, 10) + box(x + 22, y - 13, 48, 24, 12), palette.white, 0.8);

/**
 * The size goes round in threes by index: 9, 7, 5, then 9 again.
 */
const stars = () =>
  [[-280, -80], [-110, -84], [-64, -50], [-10, -86], [14, -30], [120, -92], [270, -90]]
    .map(([x, y], index) => fill(soft(star(x, y, 9 - index % 3 * 2, 3, 4), 1), '#ffeeb0')).join('');

/**
 * The points run out to 340 on both sides and below 110, past the half width of 304 and the half
 * height, so the rounded ends of the hills lie outside the picture.
 */
const hills = () =>
  fill(
    blob([[-340, 120], [-300, 36], [-190, 52], [-70, 62], [40, 44], [170, 58], [290, 24], [340, 120]]),
    '#a8649a',
  )
  + fill(blob([[-340, 130], [-240, 70], [-60, 78], [110, 64], [230, 72], [340, 62], [340, 130]]), '#6d4a86');

/** The ridge of the yard's wall, on which the rooster sits. */
const tiles = () =>
  outlined(box(-310, 84, 620, 36, 2), '#3f6f94')
  + Array.from({ length: 21 }, (_, index) => outlined(oval(index * 30 - 300, 106, 12), '#6fa3c4', 2.5)).join(
    '',
  )
  + outlined(box(-310, 78, 620, 13, 4), '#5686ab');

/**
 * The pose is spread last, so it wins over the common looks above it. The frame is fixed and not
 * measured from the bird, so the sleeping and the waking rooster can take each other's place
 * without a jump.
 */
function rooster(pose: Pick<Chicken, 'eyes' | 'beak' | 'tilt' | 'wings'>, sound: string) {
  const bird = demonChicken({
    id: 0,
    feathers: '#fff1d6',
    tail: palette.jade,
    comb: 'grand',
    plume: 'sickle',
    horns: false,
    gait: 'hop',
    ...pose,
  });
  // The cry is added outside the bird's group, so neither the scale of 0.92 nor the tilt touches
  // it.
  const cry = text(sound, 74, -150, 26, { fill: palette.white, outline: '#5a2430' });
  return { svg: group(posed(bird), 0, -10, 0.92) + cry, left: -110, top: -200, width: 220, height: 200 };
}

export const dawnLayers = () => ({
  sky: layer(wash('day', '#7cc7ea', '#ffdf9a'), cloud(-290, -70), cloud(-20, -88), cloud(190, 40)),
  night: layer(wash('night', '#33306e', '#e88a7a'), stars()),
  sun: centred(fill(soft(star(0, 0, 74, 50, 12), 4), '#ffe27a', 0.85) + flat(oval(0, 0, 42), '#ff9b3d'), 152),
  roofs: layer(hills(), tiles()),
  frame: layer(line(whole(5), 10), line(whole(5), 5, palette.gold)),
  rooster_asleep: rooster({ eyes: 'asleep', beak: 'shut', tilt: 9 }, '呼'),
  rooster_awake: rooster({ eyes: 'happy', beak: 'scream', tilt: -14, wings: 'spread' }, '喔'),
});
