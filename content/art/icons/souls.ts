/** Star souls: 27 signs in stones of three colours, and the badge that tells their level. */
import { type Art, form, join, lightOf, mix, oval, patch, place, soft, star,
  stroke } from '../board/index.ts';
import { type MotifName, raised } from './motifs/index.ts';
import { dark, gleam, lettered } from './pieces.ts';

/**
 * The cut is the outer shape and the heart the same shape drawn smaller. The paths are worked out
 * once, when the module loads. A star with two equal radii has no notches: three points then give
 * the six corners of the green stone.
 */
const hues = {
  red: {
    stone: '#e0483f',
    sign: '#ffe2c9',
    cut: soft(star(0, 0, 48, 33, 4), 8),
    heart: soft(star(0, 0, 37, 26, 4), 6),
  },
  green: {
    stone: '#3f9f62',
    sign: '#eaffc9',
    cut: soft(star(0, 0, 46, 46, 3, Math.PI / 6), 11),
    heart: soft(star(0, 0, 36, 36, 3, Math.PI / 6), 8),
  },
  blue: { stone: '#3f7fd0', sign: '#e2f5ff', cut: oval(0, 0, 43), heart: oval(0, 0, 33) },
};
/**
 * Follows the keys of the table, so a new hue is at once allowed in the list of souls.
 */
export type SoulHue = keyof typeof hues;

type SoulLook = [hue: SoulHue, sign: MotifName];

/** By the name of the picture; the order is that of the game. */
export const soulList: Record<string, SoulLook> = {
  pojun: ['red', 'axes'],
  qisha: ['red', 'skull'],
  xuesha: ['red', 'drop'],
  canglong: ['red', 'dragon'],
  tanlang: ['red', 'wolf'],
  baihu: ['red', 'tiger'],
  zhuque: ['red', 'phoenix'],
  yanyang: ['red', 'sun'],
  luosha: ['red', 'bull'],
  tianxiang: ['green', 'flower'],
  wanling: ['green', 'butterfly'],
  shihun: ['green', 'swirl'],
  tiandi: ['green', 'mountain'],
  tiankui: ['green', 'hero'],
  youmeng: ['green', 'moon'],
  bazhu: ['green', 'crown'],
  leiting: ['green', 'bolt'],
  shiling: ['green', 'feather'],
  xuanwu: ['blue', 'tortoise'],
  shenyu: ['blue', 'wing'],
  guimi: ['blue', 'eye'],
  taixuan: ['blue', 'yinyang'],
  tianji: ['blue', 'wheel'],
  beidou: ['blue', 'dipper'],
  ziwei: ['blue', 'star'],
  poxiao: ['blue', 'wave'],
  taixu: ['blue', 'cloud'],
};

/**
 * Paints from the cut inwards: stone, darker heart, the light line along its edge, the sign, and
 * last the two highlights.
 */
export function soul([hue, sign]: SoulLook): Art {
  // The sign of a hue is a colour, while the sign of a look is a motif; it is renamed to light
  // here because both are needed below.
  const { stone, sign: light, cut, heart } = hues[hue];
  return join(
    form(cut, stone),
    patch(heart, mix(stone, '#2b1048', 0.3)),
    stroke(heart, 2.6, lightOf(stone)),
    raised(sign, light, { size: 52 }),
    gleam('M24 -27L29 -21', 5),
    patch(soft(star(-22, 25, 7, 2.4, 4), 1), '#ffffff', 0.8),
  );
}

/** From the third level on the badge has a crest, the fifth one shines. */
export function soulLevel(hue: SoulHue, level: number): Art {
  // The hue gives only the colour; the badge has the same six-cornered shape for red, green and
  // blue.
  const { stone } = hues[hue];
  // The shine and the crest come before the badge, which covers their lower parts. Level 5 passes
  // both tests and gets both, while levels 1 and 2 get neither and join skips the false values.
  // The shine reaches 48 from the centre, so the whole is drawn at 0.94.
  return place(
    join(
      level === 5 && form(soft(star(0, 0, 48, 34, 10), 3), '#ffe27a'),
      level > 2 && form(soft([[-22, -26], [-14, -44], [0, -34], [14, -44], [22, -26]], 3), '#ffc93f'),
      form(soft(star(0, 2, 36, 36, 3), 8), stone),
      stroke(soft(star(0, 2, 28, 28, 3), 6), 3, lightOf(stone)),
      lettered(String(level), 0, 3, 44, '#fffbe8', dark(stone)),
    ),
    0,
    0,
    0,
    0.94,
  );
}
