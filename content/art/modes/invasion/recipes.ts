/** The invasion: each boss steps out of a rift into a land of its own. */
import { g_yjrq, g_yjrqSj } from '#rules/invasion';
import { centred, picture } from '../../../recipes.ts';
import { type Art, drawn, group, mix, oval, soft, star } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';
import { fill, flat, line } from '../../kit/surfaces.ts';
import { glow } from '../../places/brush.ts';
import type { PropName } from '../../places/props/index.ts';
import { backdrop, hills, prop, starfield, wash } from '../scenery.ts';

/**
 * Both props are set twice in a view: `far` at full size or larger by the horizon, `near` at half
 * size in front.
 */
type Land = [sky: string, light: string, far: PropName, near: PropName];

/** In the order of the bosses: the seven of the weekdays, then the four of the world. */
const lands: Land[] = [
  ['#3a3560', '#f0b070', 'crag', 'rock'],
  ['#54301e', '#ffd24a', 'crag', 'treasure'],
  ['#1c4a4a', '#a8e6b0', 'column', 'stoneLamp'],
  ['#5a1c2c', '#ff9a4a', 'deadTree', 'nest'],
  ['#232a44', '#b4d8c8', 'deadTree', 'tomb'],
  ['#2c1a54', '#d09aff', 'willow', 'coffin'],
  ['#3c1418', '#ff6a2e', 'crag', 'brazier'],
  ['#4a1420', '#ff7a66', 'siegeTower', 'spikes'],
  ['#64200e', '#ffc040', 'column', 'campfire'],
  ['#160f34', '#9a7aff', 'deadTree', 'crystals'],
  ['#1a3464', '#b4ecff', 'pine', 'crystals'],
];

function land([sky, light, far, near]: Land) {
  const ground = mix(sky, '#140a1e', 0.35);
  // Scales both radii about one centre, so a smaller star nests in a larger one: size 0.6 gives
  // radii of 198 and 153. The three calls shrink while the share of light grows, which makes the
  // rift brightest in its middle.
  const rift = (size: number, share: number) =>
    fill(soft(star(370, 770, 330 * size, 255 * size, 13), 8), mix(sky, light, share));
  // Later layers paint over earlier ones. The hills at 870 must follow the rift, which reaches
  // down to about 1100, so that they hide its foot.
  const scene = backdrop(
    wash(740, 1600, sky, mix(sky, light, 0.35), sky, ground) + starfield(740, 480, 24),
    glow(370, 770, 440, 440, light, 0.55) + rift(1, 0.5) + rift(0.82, 0.72) + rift(0.6, 0.95),
    hills(870, 46, 90, mix(sky, light, 0.2)) + prop(far, 50, 840, 1.3) + prop(far, 700, 830, 1.1),
    hills(950, 10, 150, ground) + glow(370, 1005, 330, 70, light, 0.45),
    flat(oval(370, 1005, 240, 44), mix(ground, light, 0.25)) + line(oval(370, 1005, 190, 30), 3, light),
    prop(near, 170, 1070, 0.5) + prop(near, 574, 1070, 0.5),
  );
  // Stands after the spread, so 0.9 replaces the density of 1.2 that `backdrop` sets.
  return { ...scene, density: 0.9 };
}

/** A fallen boss is served. */
const defeated = () =>
  centred(
    flat(oval(0, 96, 190, 46), '#fff6df') + line(oval(0, 92, 150, 30), 3, '#5a8ac4')
      + group(drawn(icons.drumstick()), 0, -10, 2.4) + prop('banner', 150, 100, 0.9),
    460,
    320,
  );

/**
 * Each key becomes the end of a picture's path.
 */
const things: Record<string, () => Art> = {
  box1: icons.boxWood,
  box2: icons.boxSilver,
  box3: icons.boxGold,
  sjbox_2: icons.boxBronze,
  sjbox_3: icons.boxSilver,
  sjbox_4: icons.boxGold,
  lastHit: icons.essence,
  drumstick: icons.drumstick,
  wanted: icons.wantedPoster,
};

/**
 * `index` runs on through both joined lists, so `lands` needs an entry for each boss in the same
 * order. A boss too many would hand `land` undefined, and taking that apart throws.
 */
export const recipes = [
  ...[...g_yjrq, ...g_yjrqSj].map(({ base }, index) =>
    picture('UITextrue', `image/yjrq/bossbg_${base}`, () => land(lands[index]))
  ),
  picture('UITextrue', 'image/yjrq/defeated', defeated),
  ...Object.entries(things).map(([name, draw]) =>
    picture('UITextrue', `image/yjrq/${name}`, () => centred(group(drawn(draw()), 0, 0, 1.5), 156))
  ),
];
