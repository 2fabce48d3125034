/** Costumes of the generals of 群雄. */
import { bare, type Costume, gold } from './costume.ts';

/**
 * Each entry ties an `id` and a `skin` to a `look`, which only names shapes and colours and draws
 * nothing itself. A tuple starts with its kind and goes on with colours; the moon fan adds a
 * number, 0.85, at the end. Where `...bare` is spread it comes first, so that the keys below it
 * win over the same keys in it. `pack: undefined` is not the same as leaving `pack` out, because a
 * key set to undefined still overwrites when its object is spread over another. `gaze: 0` is a set
 * value too, though it is falsy.
 */
export const warlords: Costume[] = [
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
