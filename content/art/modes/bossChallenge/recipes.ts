/** The boss challenge: a burning field, the dais on which each boss waits, and the trail from one to the next. */
import { atlas, centred, picture } from '../../../recipes.ts';
import { curve, group, oval, palette, soft } from '../../board/index.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { dice, drawMany, glow, tuft } from '../../places/brush.ts';
import { flame } from '../../places/props/thing.ts';
import { backdrop, hills, prop, standard, wash } from '../scenery.ts';

function field() {
  const roll = dice(5);
  return backdrop(
    wash(740, 260, '#4a1430', '#b8342f', '#ff9a4a'),
    glow(370, 200, 380, 130, '#ffd06a', 0.8),
    hills(168, 18, 100, '#7a2434'),
    prop('siegeTower', 80, 216, 0.62) + prop('catapult', 640, 214, 0.7) + prop('spikes', 470, 214, 0.6),
    flame(190, 214, 0.8).paint + flame(548, 214, 0.6).paint + prop('drum', 290, 214, 0.5),
    group(wash(740, 1390, '#6a3438', '#41222f'), 0, 210) + line('M0 210H740', 5),
    drawMany(40, () => tuft(roll(0, 740), roll(250, 1600), '#8a5044', roll(0.8, 1.5))),
  );
}

const dais = () =>
  centred(
    glow(0, -10, 130, 140, '#ff8a3a', 0.6) + group(standard('魔', palette.plum), -100, 92, 1, -4)
      + outlined(soft([[-106, 96], [106, 96], [100, 138], [-100, 138]], 12), '#7d6a78')
      + outlined(oval(0, 96, 108, 26), '#b3a0a4') + line(oval(0, 96, 80, 17), 3, palette.wine),
    260,
    300,
  );

/** From a dais at the right down to one at the left; the window mirrors it. */
const trail = () =>
  centred(
    line(curve([224, -40], [170, 22], [0, 30], [-170, 38], [-224, 100]), 34, '#a8705a')
      + drawMany(9, (i) => fill(oval(160 - 40 * i, 25 + 1.3 * i + (i % 2) * 6, 8, 4), '#6a3438')),
    500,
    240,
  );

export const recipes = [
  picture('UITextrue', 'image/bossChallenge/field', field),
  atlas('UITextrue', 'bossChallenge', () => ({ dais: dais(), trail: trail() })),
];
