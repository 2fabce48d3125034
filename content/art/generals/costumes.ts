/** A costume says only what differs from the general's usual look. */
import { generalOf } from './cast.ts';
import type { General, Person } from './person.ts';

export interface Costume {
  /** 100 + the general's id, followed by three digits. */
  id: number;
  /** Its name in the general's puppet. */
  skin: 't2' | 't3';
  look: Partial<Person>;
}

/** The four beasts glow in colours of their own. */
const beast = { dragon: '#00ffa8', tiger: '#b72bff', phoenix: '#ff3c00', turtle: '#deff00' };
const gold = '#ffcf4a';
/** Nothing on the shoulders, nothing on the back. */
const bare = {
  pack: undefined,
  front: undefined,
  pads: undefined,
  cape: undefined,
  plume: undefined,
  air: undefined,
} satisfies Partial<Person>;

export const costumes: Costume[] = [
  // 荷塘仙子
  {
    id: 103002,
    skin: 't2',
    look: {
      hat: ['lotus', '#5fb878', '#ffb0c8'],
      robe: ['dress', '#fbfff6', '#58b678'],
      weapon: ['lotusfan', '#ff9fbc'],
      temper: 'sweet',
      air: ['bubbles', '#bfeaf2'],
    },
  },
  // 洛水凌波
  {
    id: 104002,
    skin: 't2',
    look: {
      hat: ['pearls', '#5fd0c8', '#e9fbfb'],
      hair: ['wings', '#2f6f80'],
      robe: ['fishtail', '#2fb0a8', '#f4fffd'],
      seat: ['wave', '#8fdcee'],
      weapon: ['crystal', '#8ff0e4'],
      air: ['bubbles', '#d8f8fa'],
    },
  },
  // 超能战神
  {
    id: 107002,
    skin: 't2',
    look: {
      ...bare,
      hair: ['tousled', '#3a4f9a'],
      hat: ['visor', '#3f6fd8', '#ffdc3c'],
      robe: ['plates', '#3f6fd8', '#ffdc3c'],
      cape: ['short', '#ffdc3c'],
      weapon: ['crescent', '#8ff0ff'],
      free: 'hip',
      temper: 'hidden',
      pads: ['plate', '#ffdc3c'],
    },
  },
  // 舞狮大将
  {
    id: 107003,
    skin: 't3',
    look: {
      hat: ['liondance', '#f5842e', '#fff6e6'],
      robe: ['scales', '#f5842e', '#fff6e6'],
      pads: ['fur', '#fff6e6'],
      cape: ['ragged', '#fff0d8'],
      shoes: 'paws',
      temper: 'rebel',
      hair: ['locks', '#33242c'],
    },
  },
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
  // 闭月
  {
    id: 111002,
    skin: 't2',
    look: {
      robe: ['dress', '#5f7fd8', '#ffe27a'],
      seat: ['moon', '#ffe27a'],
      stance: 'ride',
      pack: ['ribbons', '#bcd0ff'],
      quirks: ['flower', 'veil'],
      weapon: ['moonfan', '#ffe9a8', 0.85],
      air: ['sparks', '#fff3bd'],
      temper: 'sweet',
      iris: '#5f7fd8',
    },
  },
  // 曲误周郎
  {
    id: 113002,
    skin: 't2',
    look: {
      ...bare,
      hair: ['locks', '#6a3f6a'],
      hat: ['scholar', '#9a6fd0', '#ffffff'],
      robe: ['robe', '#fbf8ff', '#9a6fd0'],
      trailing: true,
      front: ['notes', '#7a4fb0'],
      air: ['notes', '#9a6fd0'],
      weapon: ['baton', '#7fc08a'],
      free: 'wave',
      temper: 'disgusted',
      gaze: 0,
      stance: 'tiptoe',
    },
  },
  // 虎痴掌勺
  {
    id: 120002,
    skin: 't2',
    look: {
      hat: ['chef', '#ffffff', '#e2433f'],
      robe: ['apron', '#ffffff', '#e2433f'],
      weapon: ['ladle', '#c3ccd6', 1.1],
      offhand: ['ladle', '#c3ccd6', 1.1],
      temper: 'hungry',
      quirks: [],
    },
  },
  // 白虎
  {
    id: 120004,
    skin: 't3',
    look: {
      hat: ['tigerhood', '#f8f8ff', '#ffffff'],
      robe: ['belly', '#e9e6f6', '#8a6ac0'],
      pads: ['paw', '#f8f8ff', '#4b3a5a'],
      shoes: 'paws',
      weapon: ['tigermelon', '#f4f2ff', 1.1],
      offhand: ['tigermelon', '#f4f2ff', 1.1],
      temper: 'wild',
      iris: beast.tiger,
      quirks: ['stripes'],
      air: ['embers', beast.tiger],
    },
  },
  // 望梅止渴
  {
    id: 123002,
    skin: 't2',
    look: {
      hat: ['plums', '#5fa04a', '#8a4fb0'],
      robe: ['robe', '#6fae4a', '#8a4fb0'],
      cape: ['short', '#8a4fb0'],
      weapon: ['plumsword', '#dce6f4', 1.3],
      temper: 'hungry',
      hair: ['knot', '#3a2d3f'],
      quirks: ['sweat'],
    },
  },
  // 割须弃袍
  {
    id: 123003,
    skin: 't3',
    look: {
      ...bare,
      hat: undefined,
      hair: ['topknot', '#3a2d3f'],
      beard: ['half', '#3a2d3f'],
      robe: ['insideout', '#f2c94a', '#8d919c'],
      stance: 'run',
      weapon: ['sword', '#dce6f4'],
      hold: 'low',
      free: 'up',
      temper: 'startled',
      quirks: ['sweat', 'tear'],
      gaze: 1,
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
  // 神亭酣战
  {
    id: 133002,
    skin: 't2',
    look: {
      hat: undefined,
      plume: undefined,
      hair: ['unbound', '#2f2630'],
      robe: ['armour', '#d8382f', '#fff6ee'],
      stance: 'stride',
      weapon: ['helmet', '#b9c4cf', 1.1],
      hold: 'raised',
      free: 'raised',
      temper: 'rebel',
      quirks: ['scar'],
      manner: 'throw',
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
  // 江东小霸王
  {
    id: 144002,
    skin: 't2',
    look: {
      hat: ['band', '#3f78c8', gold],
      hair: ['tousled', '#7a4a33'],
      robe: ['tunic', '#e2433f', '#3f78c8'],
      pads: undefined,
      build: 'child',
      stance: 'ride',
      seat: ['toytiger', '#f5a63c'],
      weapon: ['toyspear', '#e8c07a'],
      hold: 'raised',
      free: 'up',
      pet: undefined,
      temper: 'merry',
      gaze: 0,
    },
  },
  // 四世三公
  {
    id: 152002,
    skin: 't2',
    look: {
      ...bare,
      hat: ['fourhats', '#8a4fa0', gold],
      robe: ['regalia', '#8a4fa0', '#ffcf4a'],
      cape: ['wide', '#ffcf4a'],
      temper: 'proud',
      gaze: 0,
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
  // 千里追风
  {
    id: 154002,
    skin: 't2',
    look: {
      robe: ['scales', '#fbfdff', '#2fa7a0'],
      cape: ['flying', '#2fa7a0'],
      hat: ['helm', '#fbfdff', '#2fa7a0'],
      weapon: ['hawkbow', '#ffffff', 0.9],
      air: ['feathers', '#ffffff'],
      pads: ['wing', '#ffffff', '#2fa7a0'],
      temper: 'fiery',
    },
  },
  // 江东猛虎
  {
    id: 155002,
    skin: 't2',
    look: {
      hat: ['icetiger', '#a9dcf7', '#ffffff'],
      robe: ['scales', '#5fa8e0', '#ffffff'],
      cape: ['fur', '#bfe6fa'],
      pads: ['paw', '#cfeefb', '#4f8fd0'],
      weapon: ['clawsword', '#bff0ff', 1.1],
      air: ['shards', '#bfeaff'],
      shoes: 'paws',
    },
  },
  // 盆中钓鲈
  {
    id: 156002,
    skin: 't2',
    look: {
      hair: ['none', '#e6e2dc'],
      hat: ['fishbowl', '#bfe6f5'],
      robe: ['robe', '#f5922e', '#3f78c8'],
      pack: undefined,
      weapon: ['fishingrod', '#8a5a36'],
      hold: 'show',
      air: ['bubbles', '#d8f4ff'],
      temper: 'merry',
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
  // 陷阵之志
  {
    id: 163002,
    skin: 't2',
    look: {
      hat: ['ram', '#c8382f', '#d8dce4'],
      plume: undefined,
      robe: ['plates', '#c8382f', '#8d95a3'],
      cape: ['ragged', '#8e2433'],
      pads: ['spiked', '#c8382f', '#d8dce4'],
      offhand: ['wallshield', '#9aa3b0'],
      air: ['embers', '#ff6a3c'],
    },
  },
];

/** The general in the costume; the figure's other skins are made of these. */
const wearerOf = ({ id }: Costume) => Math.floor(id / 1000) - 100;

export const dressed = (costume: Costume): Person => ({ ...generalOf(wearerOf(costume)), ...costume.look });

/** General 54 turns into a hunter for his big skill; `s2` goes with his costume. */
const hunter: Partial<Person> = {
  pack: ['hawkwings', '#d9772a'],
  cape: undefined,
  temper: 'fiery',
  iris: '#ffb12e',
  air: ['sparks', '#ffdc6a'],
};

/** All skins of a general's puppet by their names; `t1` is the usual look. */
export function skinsOf(general: General): Record<string, Person> {
  const skins: Record<string, Person> = { t1: general };
  for (const costume of costumes)
    if (wearerOf(costume) === general.id) skins[costume.skin] = dressed(costume);
  if (general.id !== 54) return skins;
  return {
    ...skins,
    s1: { ...general, ...hunter },
    s2: { ...skins.t2, ...hunter, pack: ['hawkwings', '#bfe6e4'] },
  };
}
