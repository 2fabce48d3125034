/** Costumes of the generals of 吴. */
import { bare, type Costume, gold } from './costume.ts';

/**
 * Data for the looks of one group of generals, with an `id` and a `skin` beside each `look`. Kinds
 * are plain strings and mean something only within their own key: in 113002 'notes' stands under
 * `front` and under `air`, which are two different drawings with two colours. Keys set to
 * undefined, such as `hat` and `plume` in 133002 or `pads` and `pet` in 144002, still overwrite
 * when the look is spread over another. In 113002 `...bare` comes first so that the keys after it
 * have the last word.
 */
export const wu: Costume[] = [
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
];
