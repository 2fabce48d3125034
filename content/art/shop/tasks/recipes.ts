/** The emblems that the rows of tasks and achievements name, by their ids, and the signs of activity. */
import { atlas, centred } from '../../../recipes.ts';
import { cjtasklist } from '../../../tables/shop/achievements.ts';
import { Mission } from '../../../tables/shop/tasks.ts';
import { drawn, group, mapValues } from '../../board/index.ts';
import { type EmblemName, emblems, icons } from '../../icons/index.ts';

const byId = (prefix: string, rows: { id: number; emblem: EmblemName }[]) =>
  Object.fromEntries(rows.map(({ id, emblem }) => [`${prefix}_${id}`, emblems[emblem]]));

const frames = {
  ...byId('daily', Mission),
  ...byId('feat', cjtasklist),
  points_today: icons.drumstick,
  points_week: icons.skewer,
};

export const recipes = [
  atlas(
    'UITextrue',
    'tasks',
    () => mapValues(frames, (draw) => ({ ...centred(group(drawn(draw()), 0, 0, 0.6), 60), bleed: 4 })),
  ),
];
