/** Below the ground and after the war: crystal mines, gold mines, old battlefields. */
import { mix } from '../../board/index.ts';
import type { Place } from '../place.ts';
import { special } from './special.ts';

/**
 * The spread comes first, so that the fields below win and the rest stays as in `special.cavern`.
 * Lists such as `west` are replaced whole, not merged. This place is the first mood of `ygjk`, the
 * base of the other two, and also the base of lair 126 in lairs.ts, which changes only grass, wall
 * and pillars. A new prop or fringe here therefore shows in all four, while a new `earth` reaches
 * only the first mood and the lair, because the other moods set their own.
 */
export const goldMine: Place = {
  ...special.cavern,
  earth: '#a88a62',
  path: '#bfa27a',
  grass: '#6a4f44',
  wall: '#8a6a50',
  blossom: '#ffc93f',
  leaves: '#ffe79a',
  lampColour: '#ff9a3a',
  sky: ['cave', '#3a2430', '#7a5440'],
  west: ['lantern', 'mineCart', ['treasure', 14], 'crystals', 'brazier', 'mineCart', 'crates', 'treasure'],
  east: ['brazier', 'treasure', 'crag', 'mineCart', 'lantern', 'crystals', ['treasure', 14], 'barrel'],
  fringe: 'crag',
};
/**
 * Base of all three moods of `ygjy`. The second and third recolour ground, wall, lamps, sun, dusk
 * and sky, but take floor, wall kind, pillars, front, both rows of props and fringe from here. Air
 * differs: the second mood keeps this mist, the third replaces it with embers. A field added here
 * reaches the other two unless they name it themselves.
 */
const oldBattlefield: Place = {
  ...special.graveyard,
  floor: 'trodden',
  earth: '#a08a78',
  path: '#b8a18c',
  grass: '#7a7560',
  walls: 'logs',
  wall: '#7a6660',
  pillars: '#8e3a3a',
  sky: ['moonless', '#6a4a5e', '#e0a07a'],
  lampColour: '#ff9a5a',
  air: ['mist', '#fff0e0'],
  front: 'flags',
  sun: ['#ffd0a0', 0.44],
  dusk: ['#3a1f4a', 0.54],
  west: ['banner', 'siegeTower', 'sunkenHelmet', 'deadTree', 'spikes', 'tomb', 'cart', 'rack'],
  east: ['deadTree', 'spikes', 'catapult', 'tomb', 'banner', 'sunkenHelmet', 'deadTree', 'brazier'],
  fringe: 'deadTree',
};

/** A seam of the crystal mine: its soil, and two colours of crystal. */
const seam = (soil: string, first: string, second: string): Place => ({
  ...special.cavern,
  earth: soil,
  path: mix(soil, '#fff0e6', 0.2),
  grass: mix(soil, '#2a1550', 0.4),
  wall: mix(soil, '#3a2466', 0.2),
  blossom: first,
  leaves: second,
  lampColour: mix(first, '#8a4aff', 0.15),
  sky: ['cave', mix(soil, '#1f1040', 0.75), mix(soil, first, 0.2)],
});

/** The three caverns by the names of their maps, each in three moods. */
export const caverns: Record<string, Place[]> = {
  ygkd: [
    seam('#7d6c92', '#c98af0', '#62d0e0'),
    seam('#66877c', '#5fd69a', '#c4ef7a'),
    seam('#92656c', '#f0687a', '#ffb05a'),
  ],
  ygjk: [
    goldMine,
    {
      ...goldMine,
      earth: '#8a8a94',
      path: '#a3a2a8',
      grass: '#4a4f70',
      wall: '#6a6a88',
      lampColour: '#ffb04a',
      dusk: ['#141c54', 0.6],
      sky: ['cave', '#1c2250', '#4a5488'],
    },
    {
      ...goldMine,
      earth: '#a8705a',
      path: '#c08870',
      grass: '#6a3438',
      wall: '#8a4a44',
      lampColour: '#ff6a2a',
      dusk: ['#4a1030', 0.58],
      sky: ['cave', '#4a1428', '#a84a34'],
      air: ['embers', '#ffb04a'],
    },
  ],
  ygjy: [
    oldBattlefield,
    {
      ...oldBattlefield,
      earth: '#8f9790',
      path: '#a8afa6',
      grass: '#64786f',
      wall: '#6a7874',
      lampColour: '#9affc4',
      sun: ['#dff5e6', 0.3],
      dusk: ['#1f3a50', 0.54],
      sky: ['moonless', '#4a6a70', '#b4c8b8'],
    },
    {
      ...oldBattlefield,
      earth: '#94706e',
      path: '#ad8682',
      grass: '#5f4450',
      wall: '#6a4650',
      lampColour: '#ff5a4a',
      sun: ['#ffb0a0', 0.36],
      dusk: ['#4a0f38', 0.6],
      sky: ['moonless', '#4a1430', '#c4504a'],
      air: ['embers', '#ff7a5a'],
    },
  ],
};
