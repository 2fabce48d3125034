/** Shots of generals that are single pictures. They point to the right; no two archers use the same arrow. */
import { bar, blob, box, curve, form, join, oval, palette, patch, place, soft, star, strand,
  stroke } from '../board/index.ts';
import { arrow, ball, heads, smoke, tassel, tick } from './arrows.ts';
import { bits } from './bits.ts';
import { light } from './light.ts';

/**
 * The blade starts at -8, under the guard, which covers -16 to -7 and is therefore drawn after it.
 * The bend moves the middle points and the tip: with 11 the blade runs through heights 0, -11, 4.4
 * and 11, and with 0 it is straight. The second list holds one width for each point, down to 3 at
 * the tip.
 */
const knife = (colour: string, hilt: string, curved = 0) =>
  join(
    form(strand([[-8, 0], [24, -curved], [58, curved * 0.4], [72, curved]], [15, 19, 14, 3]), colour, tick),
    form(box(-16, -13, 9, 26, 3), palette.gold, tick),
    bar('M-42 0H-20', 9, hilt),
  );

/**
 * The names become the names in the atlas, where recipes.ts merges them with enemyMissiles; a name
 * found in both would take the enemy's picture. Each drawing is halved into a frame of 60 by 40
 * with a bleed of 12, so about 84 to either side and 64 up or down is the room there is here. A
 * knife's tip at 72 comes to 36, which is 6 into the bleed. The edge is toned after the first
 * six-digit colour in the drawing that is not ink, so putting another part first can change the
 * whole outline. Order also hides joints: the spikes of zd_032 start at 20, beneath a ball of 25.
 */
export const missiles = {
  zd_002: arrow(),
  zd_007_1: knife('#e6eef6', '#3d74b8'),
  zd_007_2: knife('#e6eef6', '#9c2a35', 11),
  zd_010: join(
    light(soft([[-70, -5], [20, -9], [20, 9], [-70, 5]], 4), '#e6eef6', 0.6),
    heads.broad('#eef4fa'),
    tassel(24),
  ),
  zd_011: arrow({ feathers: '#d9b184', head: '#8d7a6a' }),
  zd_016: join(
    smoke('#8d7a80'),
    form(soft([[-24, 6], [-16, -18], [8, -22], [26, -4], [18, 18], [-10, 20]], 9), '#e2502f'),
    patch(oval(3, -3, 12, 9), '#ffc93f'),
  ),
  zd_017: join(
    place(bits.flame(), -24, -8, -70, 0.66),
    form(blob([[-18, -22], [16, -24], [34, -6], [32, 12], [10, 26], [-18, 20], [-28, 0]]), '#a55a3c'),
    form(box(-34, -9, 12, 20, 4), '#f3dfae', tick),
    stroke(curve([-4, -20], [4, 0], [-2, 20]), 4, '#7c3b2c'),
  ),
  zd_021: arrow({ tip: 'barbed', shaft: '#7a5a4a', feathers: '#6d7687', thick: 10 }),
  zd_022: join(
    form('M-30 -34Q44 -30 36 30Q26 -2 -30 -34Z', palette.steel),
    form(oval(-24, -26, 9), '#8e2433', tick),
  ),
  zd_027: arrow({ tip: 'heavy', head: palette.gold, feathers: '#d8412f', thick: 11 }),
  zd_028: arrow({
    feathers: '#f2b84a',
    shaft: '#8a5a3c',
    extra: form(blob([[-68, -8], [-54, -13], [-40, -8], [-40, 8], [-54, 13], [-68, 8]]), '#f6c964', tick),
  }),
  zd_029: join(
    form(strand([[-46, 0], [0, 0], [56, -4]], [13, 17, 2]), '#6fa84a'),
    place(bits.leaf(), -26, -12, 24, 0.9),
    ...[-10, 14].map((x) => form(soft([[x - 6, -6], [x - 2, -19], [x + 6, -6]], 2), '#8cc457', tick)),
  ),
  zd_030: arrow({
    tip: 'broad',
    shaft: '#7a5a4a',
    feathers: '#ffcf4a',
    extra: join(
      form(box(-24, -21, 38, 14, 5), '#e2483a', tick),
      place(bits.twinkle('#ffe27a', 13), -30, -15),
    ),
  }),
  zd_032: join(
    ...[0, 45, 90, 135, 180, 225, 270, 315].map((turn) =>
      place(form(soft([[-6, -20], [0, -40], [6, -20]], 2), '#8794a6', tick), 0, 0, turn)
    ),
    ball('#6d7687', 25),
    ...[-30, -42].map((x, i) => form(oval(x, 24 + i * 5, 8), palette.gold, tick)),
  ),
  zd_033: arrow({ tip: 'split', head: '#4f7a4a', shaft: '#3f5f3a', feathers: '#7fa85a' }),
  zd_036: join(
    ...[0, 60, 120, 180, 240, 300].map((turn) => place(place(bits.flame(), 0, -26, 34, 0.5), 0, 0, turn)),
    form(soft(star(0, 0, 38, 27, 10), 3), '#8a4b3a'),
    form(oval(0, 0, 20), '#ffc93f', tick),
    form(oval(0, 0, 8), '#8a4b3a', tick),
  ),
  zd_037: join(
    light('M-54 -30Q62 -18 -54 30Q8 0 -54 -30Z', '#cdeefb', 0.8),
    form('M-20 -30Q66 -8 -20 30Q18 0 -20 -30Z', '#ffffff', tick),
  ),
  zd_039: join(
    form(
      blob([[-48, -4], [-22, -16], [2, -24], [30, -14], [40, 4], [20, 20], [-4, 14], [-24, 22]]),
      '#c4504a',
    ),
    patch(oval(14, -6, 8, 6), '#f3a09a'),
    form(oval(-50, 12, 6), '#c4504a', tick),
    place(bits.twinkle('#fff0a0', 17), 2, 2),
  ),
  zd_041: arrow({ shaft: '#7a4a94', head: '#c9a0e6', feathers: '#b97ad0', bent: 5 }),
  zd_042: arrow({
    feathers: '#8fc6e6',
    extra: join(form(oval(50, 0, 20), '#ffffff'), patch(oval(44, 7, 8, 5), '#cfe4f0')),
  }),
  zd_043: arrow({
    shaft: '#6f8a3c',
    head: '#a7d65a',
    feathers: '#8fb04a',
    extra: join(
      place(bits.drop('#a7d65a'), 34, 22, 0, 0.7),
      form(oval(-8, -24, 7, 6), '#4b3a44', tick),
      ...[-14, -3].map((x) => patch(oval(x, -31, 6, 4), '#e6f0fa', 0.85)),
    ),
  }),
  zd_045: arrow({
    shaft: '#4b3a44',
    head: '#5d5668',
    feathers: '#6d5a68',
    thick: 13,
    tip: 'heavy',
    extra: place(bits.leaf('#a8c060'), 6, -10, -24),
  }),
  zd_048: join(
    form(strand([[-4, 0], [26, -5], [56, 0], [68, 5]], [22, 29, 22, 3]), '#e6eef6'),
    bar('M-34 0H-10', 9, '#5d2f2a'),
    form(blob([[-34, -4], [-52, -18], [-70, -8], [-58, 4], [-72, 16], [-48, 16]]), '#e2483a', tick),
  ),
  zd_050: arrow({
    bent: 9,
    feathers: '#c9c0b4',
    extra: form(soft([[14, -18], [34, -20], [30, -2], [18, 4]], 4), '#5f9fd0', tick),
  }),
  zd_052: arrow({
    shaft: '#e0a83c',
    head: palette.gold,
    feathers: '#fff0b0',
    tip: 'broad',
    extra: form(soft([[16, 0], [26, -10], [36, 0], [26, 10]], 2), '#f0485a', tick),
  }),
};
