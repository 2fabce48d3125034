/** Costumes of the generals of 蜀. */
import { bare, beast, type Costume, gold } from './costume.ts';

export const shu: Costume[] = [
  // 夜读春秋
  {
    id: 109002,
    skin: 't2',
    look: {
      ...bare,
      hat: ['headcloth', '#fbfaf2', '#4fa878'],
      robe: ['robe', '#fbfaf2', '#4fa878'],
      build: 'broad',
      stance: 'sit',
      seat: ['barrel', '#a8683a'],
      weapon: ['lampglaive', '#d3ece2'],
      offhand: ['book', '#3f8f6a', 0.85],
      free: 'reading',
      temper: 'clever',
    },
  },
  // 青龙
  {
    id: 109004,
    skin: 't3',
    look: {
      hat: ['dragon', '#1f8f7a', '#ffe9a8'],
      robe: ['scales', '#1f8f7a', '#0f5f5a'],
      pads: ['beast', '#23b08f', '#ffffff'],
      cape: ['flying', '#127a6a'],
      weapon: ['dragonglaive', '#a8ffe4', 1.1],
      iris: beast.dragon,
      air: ['shards', beast.dragon],
    },
  },
  // 长坂奶爸
  {
    id: 110002,
    skin: 't2',
    look: {
      hat: ['band', '#3f78c8', '#ffffff'],
      plume: undefined,
      robe: ['armour', '#5f9fe0', '#fbfdff'],
      pads: ['plate', '#5f9fe0'],
      front: ['baby', '#ffd45a'],
      weapon: ['milkspear', '#5f9fe0'],
      temper: 'startled',
      quirks: ['sweat'],
      free: 'rest',
      build: 'broad',
      cape: undefined,
      hair: ['fringe', '#4a3036'],
    },
  },
  // 常山飞雪
  {
    id: 110003,
    skin: 't3',
    look: {
      hat: ['hood', '#ffffff', '#e6f3fb'],
      plume: undefined,
      robe: ['scales', '#f6fbff', '#6fa8e0'],
      cape: ['fur', '#e9f4fb'],
      pads: ['fur', '#ffffff'],
      weapon: ['icespear', '#a9e4fa', 1.1],
      air: ['snow', '#ffffff'],
      temper: 'cool',
      iris: '#5f9fe0',
    },
  },
  // 木牛流马
  {
    id: 126002,
    skin: 't2',
    look: {
      hat: ['scholar', '#9a6238', '#fff6e6'],
      robe: ['robe', '#a8703f', '#fff6e6'],
      cape: undefined,
      build: 'usual',
      stance: 'ride',
      seat: ['woodenox', '#c08a50'],
      temper: 'merry',
    },
  },
  // 老当益壮
  {
    id: 127002,
    skin: 't2',
    look: {
      hat: ['band', '#3f78c8', gold],
      plume: undefined,
      hair: ['knot', '#f4ead9'],
      robe: ['sleeveless', '#3f78c8', '#ffffff'],
      pads: undefined,
      build: 'muscled',
      temper: 'sturdy',
      free: 'raised',
    },
  },
  // 玄武
  {
    id: 127004,
    skin: 't3',
    look: {
      hat: ['turtle', '#4f7f3a', beast.turtle],
      plume: undefined,
      robe: ['scales', '#4f7f4a', '#2f4f3f'],
      pads: ['plate', '#6f9f4a'],
      pack: ['shell', '#5f8f3a'],
      weapon: ['snakebow', '#3f6f4a'],
      air: ['sparks', beast.turtle],
      iris: '#8fae1f',
      temper: 'sturdy',
    },
  },
  // 火锅女王
  {
    id: 136002,
    skin: 't2',
    look: {
      hair: ['loose', '#5a2a2a'],
      hat: ['hotpot', '#d88a4a', gold],
      robe: ['dress', '#f5842e', '#fff6e6'],
      pads: undefined,
      weapon: ['chilliwheel', '', 0.85],
      offhand: ['chilliwheel', '', 0.85],
      temper: 'daring',
      quirks: ['sweat'],
      air: ['chillies', '#e2332a'],
    },
  },
  // 朱雀
  {
    id: 136004,
    skin: 't3',
    look: {
      pack: ['phoenix', beast.phoenix],
      robe: ['gown', '#e8301c', '#ffb13c'],
      hair: ['wings', '#5a2230'],
      hat: ['phoenix', gold, '#ff7a1c'],
      weapon: ['firewheel', beast.phoenix, 0.8],
      offhand: undefined,
      hold: 'reach',
      free: 'out',
      pads: undefined,
      stance: 'tiptoe',
      iris: beast.phoenix,
      quirks: ['flower'],
    },
  },
  // 弓腰新娘
  {
    id: 153002,
    skin: 't2',
    look: {
      hair: ['fringe', '#7a2f33'],
      hat: ['veil', '#e2334a', gold],
      robe: ['gown', '#e2334a', '#fff3ee'],
      pads: undefined,
      stance: 'still',
      build: 'lady',
      weapon: ['ribbonbow', '#ffcf4a', 0.9],
      air: ['petals', '#ff5a6e'],
      temper: 'teasing',
    },
  },
  // 星夜观天
  {
    id: 157002,
    skin: 't2',
    look: {
      hat: ['scholar', '#2f4a9a', '#ffe27a'],
      robe: ['robe', '#3f5fb8', '#ffe27a'],
      cape: ['night', '#2a3a80'],
      pads: undefined,
      weapon: ['moonspear', '#ffe9a0'],
      temper: 'verse',
    },
  },
  // 乐不思蜀
  {
    id: 158002,
    skin: 't2',
    look: {
      hat: ['scholar', '#f08a9c', '#fff3ee'],
      robe: ['robe', '#7fd0c0', '#f08a9c'],
      seat: ['cushion', '#f08a9c'],
      weapon: ['lute', '#ffcf4a', 0.85],
      air: ['petals', '#ffb3c4'],
      pet: ['rooster', '#ffcf4a', -86],
    },
  },
  // 谁敢杀我
  {
    id: 159002,
    skin: 't2',
    look: {
      ...bare,
      hair: ['none', '#2f2630'],
      hat: ['mask', '#352c3a', '#4fa050'],
      robe: ['tunic', '#3b3440', '#4fa050'],
      weapon: ['spear', '#b8e08a', 0.9],
      hold: 'shoulder',
      free: 'lips',
      stance: 'tiptoe',
      temper: 'sly',
    },
  },
];
