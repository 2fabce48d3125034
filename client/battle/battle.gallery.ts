import { battle, type Gallery } from '#testing';

const team = { 0: 10, 1: 26, 2: 53, 3: 6, 4: 9, 5: 11, 6: 47, 7: 7, 8: 13 };

export const gallery: Gallery = {
  'battle-idle': () => battle({ stage: 0, seats: { 0: 1, 4: 3, 1: 2 } }).run(6),
  'battle-crowd': () => battle({ stage: 122, seats: team, level: 8, rank: 3 }).run(13),
  'battle-boss-banner': () => battle({ stage: 5, seats: { 0: 1, 4: 3, 1: 2 } }).player.wait(1.2),
  'battle-mid-boss': () => battle({ stage: 10, seats: { 0: 1, 4: 3, 1: 2 } }).run(9),
  'battle-big-boss': () => battle({ stage: 60, seats: team, level: 10, rank: 3 }).run(9),
};
