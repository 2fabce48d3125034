/** The homes of the great bosses: known places, gone wrong. */
import type { Place } from '../place.ts';
import { farLands } from './farLands.ts';
import { homeland } from './homeland.ts';
import { goldMine } from './mines.ts';
import { special } from './special.ts';

/** Where the great bosses live, by their number. */
export const lairs: Record<string, Place> = {
  // 巨石谷
  125: {
    ...homeland.pass,
    floor: 'trodden',
    walls: 'crags',
    earth: '#a3a08c',
    path: '#b9b6a0',
    grass: '#7f8a70',
    wall: '#96988a',
    air: ['sand', '#f0ecd8'],
    fringe: 'crag',
    west: ['crag', 'rock', 'crag', 'statue', 'crag', 'bush', 'crag'],
    east: ['crag', 'bush', 'crag', 'rock', 'crag', 'catapult', 'crag'],
  },
  // 霸主金库
  126: { ...goldMine, grass: '#5a3f66', wall: '#7a5a88', pillars: '#7a4a9e' },
  // 远古神殿
  127: {
    ...farLands.temple,
    earth: '#a3937a',
    path: '#baa98e',
    grass: '#5f8a7c',
    wall: '#9a8468',
    tiles: '#3f7f7a',
    pillars: '#7a5240',
    leaves: '#5fa88c',
    blossom: '#b4f0d0',
    sun: ['#e0ffdc', 0.4],
    dusk: ['#143f4a', 0.54],
    air: ['fireflies', '#9affe0'],
    cover: '#7fb08a',
  },
  // 恶龙巢
  128: {
    ...homeland.cliffs,
    earth: '#8a5450',
    path: '#a46a62',
    grass: '#4f2a38',
    wall: '#5f3440',
    west: ['brazier', 'nest', 'deadTree', 'treasure', 'crag', 'nest', 'deadTree'],
    east: ['deadTree', 'crag', 'nest', 'brazier', 'deadTree', 'treasure', 'crag'],
  },
  // 白骨王陵
  129: {
    ...special.graveyard,
    earth: '#a298ae',
    path: '#b9afc2',
    grass: '#6a5a84',
    wall: '#a89cb4',
    pillars: '#7a4a9e',
    lampColour: '#c98aff',
    sky: ['moonless', '#3a2460', '#a890c4'],
    air: ['fireflies', '#e9c4ff'],
  },
  // 幽魂渡
  130: {
    ...special.graveyard,
    floor: 'mud',
    margin: 'swamp',
    earth: '#75839c',
    path: '#8c9ab0',
    grass: '#2f4a70',
    wall: '#56648a',
    leaves: '#4f7f8c',
    blossom: '#bfe4ff',
    lampColour: '#5aa0ff',
    sky: ['moonless', '#141c48', '#5a7ab0'],
    air: ['mist', '#c4dcff'],
  },
  // 熔岩炉
  131: {
    ...homeland.cliffs,
    earth: '#7a5450',
    path: '#946a5f',
    grass: '#d8562f',
    wall: '#4f343c',
    leaves: '#f0843c',
    dusk: ['#2a0c20', 0.62],
    fringe: 'crag',
  },
  // 战争领地
  132: {
    ...special.border,
    earth: '#a08a80',
    path: '#b8a296',
    grass: '#74606a',
    wall: '#7a6a74',
    pillars: '#b8302f',
    sky: ['fire', '#5a2a38', '#d8704a'],
    dusk: ['#34123a', 0.58],
    lamps: 0.5,
    air: ['embers', '#ff9a5a'],
  },
  // 烈焰王座
  133: {
    ...farLands.throne,
    floor: 'scorched',
    earth: '#96685a',
    path: '#b07f6a',
    grass: '#5f2a30',
    wall: '#7a3034',
    tiles: '#f08a3c',
    sky: ['fire', '#6a1c2c', '#f08a44'],
    lamps: 0.7,
    lampColour: '#ff7a2a',
    air: ['embers', '#ffb04a'],
  },
  // 暗影殿
  134: {
    ...farLands.throne,
    earth: '#857a9c',
    path: '#9a8fb0',
    grass: '#3a2a5a',
    wall: '#4f3f70',
    tiles: '#8a5ae0',
    pillars: '#5a3f8a',
    sky: ['hall', '#1f1640', '#4a3470'],
    sun: ['#d0b8ff', 0.3],
    dusk: ['#120a38', 0.62],
    lampColour: '#a06aff',
    air: ['glitter', '#d9c0ff'],
  },
  // 天灾冰原
  135: {
    ...farLands.snow,
    earth: '#b0bfd4',
    path: '#c6d3e4',
    grass: '#a9c4de',
    wall: '#a3b4d0',
    tiles: '#4a6aa8',
    pillars: '#4f6ab0',
    sky: ['peaks', '#4f6aa8', '#b8cce8'],
    sun: ['#e0f0ff', 0.3],
    dusk: ['#1c2a70', 0.54],
  },
};
