/** The grounds that battles are fought on. */
import { picture, type Recipe } from '#content/recipes';
import { farLands } from './atlas/farLands.ts';
import { homeland } from './atlas/homeland.ts';
import { lairs } from './atlas/lairs.ts';
import { caverns } from './atlas/mines.ts';
import { special } from './atlas/special.ts';
import type { Place } from './place.ts';
import { courtyard } from './yard.ts';

const maps: [path: string, place: Place][] = [
  ...Object.values({ ...homeland, ...farLands }).map((
    place,
    i,
  ): [string, Place] => [`textrue/map/map_${i + 1}`, place]),
  ['textrue/map/map_sl', special.tower],
  ['textrue/map/map_sg', special.camp],
  ...Object.entries(caverns).flatMap(([name, moods]) =>
    moods.map((place, i): [string, Place] => [`textrue/map/map_${name}_${i + 1}`, place])
  ),
  // The world bosses follow the seven that invade.
  ...Object.entries(lairs).map((
    [boss, place],
  ): [string, Place] => [`image/yjrq/ywboss_${+boss > 131 ? 'sj' : ''}${boss}`, place]),
];

/** Begun a little further left, so that the middle column is the middle of the view. */
export const recipes: Recipe[] = maps.map(([path, place]) =>
  picture('resources', path, () => ({
    svg: courtyard(place),
    left: -2,
    top: 0,
    width: 740,
    height: 1600,
    density: 1.3,
  }))
);
