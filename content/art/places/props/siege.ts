/** What an army brings to a siege, and what it leaves behind. */
import { bar, blob, box, curve, form, ink, join, lightOf, mix, oval, palette, patch, type Point, shadeOf,
  soft, star, strand, stroke } from '../../board/index.ts';
import { bothSides, type Thing, thing, wheel, wood, woodDark } from './thing.ts';

export const siege = {
  catapult: thing(
    36,
    0.6,
    () =>
      join(
        bar('M-56 -22L60 -22', 13, woodDark),
        bar('M-30 -22L4 -100L34 -22', 11, wood),
        bar('M-62 -40L48 -150', 10, '#c98a4f'),
        form(blob([[34, -150], [44, -170], [66, -166], [64, -144], [48, -134]]), '#6d5a52', 3),
        /* ammunition: yesterday's eggs */ form(oval(52, -166, 13, 16), '#fff0d2', 3),
        patch(oval(48, -168, 3), '#e88a5a'),
        patch(oval(57, -162, 2.6), '#e88a5a'),
        wheel(-38, -12, 24),
        wheel(42, -12, 24),
      ),
  ),
  target: thing(
    52,
    0.54,
    () =>
      join(
        bar('M-26 4L-6 -70', 8, woodDark),
        bar('M26 4L6 -70', 8, woodDark),
        form(oval(0, -76, 46), '#fff0cf'),
        form(oval(0, -76, 33), '#e2483a', 3),
        form(oval(0, -76, 20), '#fff0cf', 3),
        form(oval(0, -76, 8), '#e2483a', 3),
        ...([[40, -96], [58, -60]] as Point[]).map(([x, y]) =>
          join(
            bar(`M${x - 8} ${y}L${x + 24} ${y - 12}`, 5, '#c98a4f'),
            form(
              soft([[x + 18, y - 20], [x + 36, y - 22], [x + 32, y - 6], [x + 20, y - 6]], 2),
              '#3fae7f',
              2.6,
            ),
          )
        ),
      ),
  ),
  sandbags: thing(
    54,
    0.54,
    () =>
      join(
        ...([[-36, 0], [0, 2], [36, 0], [-18, -24], [18, -24], [0, -47]] as Point[]).map(([x, y], i) =>
          join(
            form(
              blob([[x - 22, y], [x - 22, y - 20], [x, y - 25], [x + 22, y - 20], [x + 22, y], [x, y + 4]]),
              i % 2 ? '#d9b57c' : '#c9a36c',
            ),
            stroke(`M${x + 12} ${y - 18}v12`, 3, '#9c7748'),
          )
        ),
      ),
  ),
  spikes: thing(
    56,
    0.54,
    () =>
      join(
        ...[-36, 0, 36].map((x) =>
          join(bar(`M${x - 22} 4L${x + 16} -62`, 11, '#c98a4f'), bar(`M${x + 22} 4L${x - 16} -62`, 11, wood))
        ),
        bar('M-60 -26H60', 9, woodDark),
      ),
  ),
  cart: thing(
    38,
    0.58,
    ({ tiles }) =>
      join(
        bar('M-84 -16L40 -40', 8, woodDark),
        form(soft([[-50, -34], [66, -34], [58, -74], [-42, -74]], 6), wood),
        ...[-26, 4, 34].map((x, i) =>
          form(
            blob([[x - 20, -68], [x - 15, -98], [x, -106], [x + 16, -98], [x + 20, -68]]),
            ['#e9cf9a', tiles, '#f3dfae'][i],
          )
        ),
        wheel(18, -22, 30),
      ),
  ),
  siegeTower: thing(
    34,
    0.64,
    ({ pillars }) =>
      join(
        form(soft([[-48, -10], [-36, -190], [36, -190], [48, -10]], 5), wood),
        ...[-60, -110, -160].map((y) => form(box(-44, y, 88, 9, 4), woodDark, 3)),
        form(box(-14, -150, 28, 34, 4), '#3a1c48', 3),
        ...[-5, 6].map((x) => patch(oval(x, -134, 3), '#ffd84f')),
        form(soft([[-50, -188], [50, -188], [40, -214], [-40, -214]], 5), pillars),
        wheel(-30, -8, 19),
        wheel(30, -8, 19),
      ),
  ),
  statue: thing(44, 0.6, ({ wall }) => { // the founder of the garrison, by an artist who had never seen him
    const stone = mix(wall, '#9aa0a8', 0.55);
    return join(
      form(box(-42, -26, 84, 30, 5), shadeOf(stone)),
      form(soft([[-32, -24], [-28, -88], [0, -100], [28, -88], [32, -24]], 9), stone),
      form(oval(0, -122, 31, 29), lightOf(stone)),
      ...[-11, 11].map((x) => patch(oval(x, -122, 4, 5.6), ink)),
      stroke('M-8 -108Q0 -102 9 -110', 3.4),
      form(soft([[-28, -138], [-20, -156], [20, -156], [28, -138]], 6), stone),
      bar('M42 0V-128', 8, shadeOf(stone)),
      form(soft([[32, -124], [42, -156], [52, -124]], 3), lightOf(stone)),
    );
  }),
  trophies: thing(
    50,
    0.54,
    () =>
      join(
        form(box(-48, -30, 96, 34, 5), '#8e4a4a'),
        form(box(-20, -52, 40, 26, 4), '#a8605a'),
        form(
          soft([[-18, -96], [18, -96], [12, -62], [4, -58], [4, -50], [-4, -50], [-4, -58], [-12, -62]], 4),
          palette.gold,
        ),
        bothSides((side) =>
          stroke(curve([side * 18, -90], [side * 30, -82], [side * 13, -68]), 5, '#c98a24')
        ),
        ...[-34, 34].map((x) => form(soft(star(x, -44, 13, 6, 5), 3), x < 0 ? '#dfe6ee' : '#d9935a', 3)),
        form(strand([[-4, -96], [0, -104], [4, -110]], [3, 5, 2]), '#fff6e6', 2),
      ),
  ),
} satisfies Record<string, Thing>;
