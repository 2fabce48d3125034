/** What stands in temples, palaces, tombs and mines. */
import { bar, blob, box, curve, form, ink, join, lightOf, mirrored, oval, palette, patch, place, type Point,
  shadeOf, soft, star, strand, stroke } from '../../board/index.ts';
import { bothSides, stoneOf, type Thing, thing, wheel, woodDark } from './thing.ts';

export const shrines = {
  lion: thing(44, 0.54, ({ wall }) => {
    const stone = stoneOf(wall);
    return join(
      form(box(-36, -26, 72, 30, 6), shadeOf(stone)),
      form(blob(mirrored([[0, -92], [26, -86], [36, -50], [34, -24], [0, -22]])), stone),
      form(soft(star(0, -102, 48, 38, 9), 8), shadeOf(stone)),
      form(oval(0, -100, 31, 28), stone),
      bothSides((side) =>
        join(patch(oval(side * 13, -106, 5, 6), ink), stroke(curve([side * 6, -117], [side * 20, -120]), 5))
      ),
      form(oval(0, -95, 11, 8), lightOf(stone), 3),
      stroke('M-14 -86Q-7 -78 0 -86Q7 -78 14 -86', 3.6),
    );
  }),
  incense: thing(
    46,
    0.58,
    () =>
      join(
        ...[-16, 0, 16].map((x) =>
          join(stroke(`M${x} -70L${x * 1.3} -124`, 4, '#c9503a'), patch(oval(x * 1.3, -125, 4), '#ffd24a'))
        ),
        stroke(curve([0, -132], [-12, -148], [6, -162], [-8, -182]), 6, '#efe3ee'),
        ...[-28, 28].map((x) =>
          form(soft([[x - 8, -20], [x + 8, -20], [x + 5, 6], [x - 5, 6]], 3), '#8c7a4a')
        ),
        form(blob(mirrored([[0, -68], [44, -66], [50, -44], [34, -16], [0, -10]])), '#b59a54'),
        bothSides((side) =>
          form(
            soft([[side * 38, -66], [side * 52, -90], [side * 60, -84], [side * 50, -60]], 4),
            '#b59a54',
            3,
          )
        ),
        form(box(-46, -74, 92, 12, 5), '#d9bd6a'),
        stroke('M-18 -44q9 -12 18 0q9 12 18 0', 4, '#7c6a3a'),
      ),
  ),
  stoneLamp: thing(44, 0.58, ({ wall, lamps }) => {
    const stone = stoneOf(wall);
    return join(
      form(box(-28, -14, 56, 18, 5), shadeOf(stone)),
      form(soft([[-11, -12], [-9, -70], [9, -70], [11, -12]], 3), stone),
      form(box(-26, -78, 52, 12, 4), stone),
      form(box(-20, -112, 40, 36, 4), stone),
      form(box(-11, -106, 22, 24, 4), lamps > 0.3 ? '#ffd27a' : '#6a5a66', 3),
      form(soft([[-46, -108], [-16, -138], [16, -138], [46, -108]], 7), shadeOf(stone)),
      form(oval(0, -143, 8), lightOf(stone), 3),
    );
  }),
  bell: thing(
    44,
    0.6,
    ({ pillars }) =>
      join(
        bar('M-52 4V-132', 11, pillars),
        bar('M52 4V-132', 11, pillars),
        bar('M-66 -132H66', 12, pillars),
        stroke('M0 -128v14', 5),
        form(blob(mirrored([[0, -116], [22, -108], [30, -70], [40, -36], [0, -32]])), '#a89a5a'),
        stroke(curve([-31, -58], [0, -52], [31, -58]), 4, '#6f6538'),
        form(oval(0, -80, 9), '#d9c98a', 3),
      ),
  ),
  /** A pious hen in bronze; nobody knows who put it there. */
  henShrine: thing(
    38,
    0.64,
    ({ tiles, pillars }) =>
      join(
        form(box(-58, -22, 116, 26, 5), '#b9a79a'),
        form(box(-48, -112, 96, 92, 3), '#5d2f3a'),
        form(blob(mirrored([[0, -86], [20, -78], [30, -46], [24, -24], [0, -22]])), palette.gold),
        form(soft([[-8, -82], [-5, -96], [0, -88], [6, -98], [9, -82]], 2), '#d8412f', 3),
        bothSides((side) => stroke(curve([side * 5, -64], [side * 10, -60], [side * 15, -64]), 3)),
        form(soft([[-5, -56], [5, -56], [0, -48]], 1), '#e2703a', 2.4),
        bothSides((side) => form(box(side * 50 - 6, -112, 12, 94, 3), pillars)),
        form(soft([[-82, -112], [-40, -150], [40, -150], [82, -112], [0, -122]], 7), tiles),
      ),
  ),
  /** A dragon climbs around it; only its front is our business. */
  column: thing(
    24,
    0.72,
    ({ pillars }) =>
      join(
        form(box(-30, -18, 60, 22, 5), '#b9a79a'),
        form(box(-20, -300, 40, 286, 5), pillars),
        form(box(-28, -306, 56, 14, 4), palette.gold, 3),
        ...[0, 1, 2, 3].map((i) =>
          join(
            form(
              strand(
                [[-25, -36 - i * 52], [-8, -58 - i * 52], [12, -66 - i * 52], [26, -80 - i * 52]],
                [13, 19, 18, 11],
              ),
              palette.gold,
              3,
            ),
            stroke(`M-9 ${-50 - i * 52}l8 -4M4 ${-57 - i * 52}l8 -3`, 3, '#d98f24'),
          )
        ),
        form(
          blob([[-22, -240], [-20, -264], [2, -274], [24, -266], [30, -252], [10, -246], [-4, -236]]),
          palette.gold,
          3,
        ),
        patch(oval(4, -261, 3.6), ink),
        stroke(curve([-10, -272], [-22, -284], [-20, -294]), 4, '#fff0b0'),
        form(oval(36, -240, 7), '#e2483a', 3),
      ),
  ),
  vase: thing(
    54,
    0.56,
    ({ blossom }) =>
      join(
        stroke(curve([0, -80], [10, -120], [-6, -150]), 6, '#7a4a3c'),
        stroke(curve([6, -110], [26, -126], [30, -146]), 5, '#7a4a3c'),
        ...([[-6, -152], [10, -124], [31, -148], [20, -134], [-2, -104]] as Point[]).map(([x, y]) =>
          join(form(oval(x, y, 8), blossom, 2.6), patch(oval(x, y, 3), palette.gold))
        ),
        form(
          blob(mirrored([[0, -88], [14, -86], [14, -72], [34, -48], [28, -10], [16, 4], [0, 4]])),
          '#fff4e2',
        ),
        stroke(curve([-26, -46], [-12, -36], [0, -46], [12, -36], [26, -46]), 5, '#4a7ab8'),
        stroke(curve([-24, -18], [0, -12], [24, -18]), 4, '#4a7ab8'),
      ),
  ),
  treasure: thing(
    52,
    0.56,
    () =>
      join(
        ...([[-30, -8], [0, -16], [28, -8], [-14, 2], [16, 2], [40, 2], [-42, 2]] as Point[]).map(([x, y]) =>
          join(form(oval(x, y, 15, 9), '#ffc93f', 3), patch(oval(x, y, 4, 2.6), '#b96a22'))
        ),
        form(soft([[-14, -24], [14, -24], [20, -44], [0, -58], [-20, -44]], 4), '#4fc795', 3),
      ),
  ),
  screen: thing(
    34,
    0.62,
    ({ tiles, pillars }) =>
      join(
        ...[-1, 0, 1].map((i) =>
          join(
            form(
              soft([
                [i * 46 - 22, 2 - Math.abs(i) * 6],
                [i * 46 + 22, 2 - Math.abs(i) * 6],
                [i * 46 + 22, -128],
                [i * 46 - 22, -128],
              ], 4),
              pillars,
            ),
            form(box(i * 46 - 15, -118, 30, 92, 3), '#ffeebf', 3),
          )
        ),
        stroke(curve([-58, -60], [-44, -84], [-30, -70], [0, -96], [32, -62], [58, -80]), 5, tiles),
        patch(oval(34, -100, 8), '#e2483a'),
      ),
  ),
  tomb: thing(52, 0.58, ({ wall }) => {
    const stone = stoneOf(wall);
    return join(
      form(soft([[-34, 4], [-32, -74], [0, -98], [32, -74], [34, 4]], 9), stone),
      stroke(curve([-22, -68], [0, -82], [22, -68]), 3, shadeOf(stone)),
      place(join(stroke('M-5 12L6 -8', 7, '#fff3dc'), patch(oval(9, -15, 13, 11), shadeOf(stone))), 0, -38),
      form(blob([[-50, 8], [-36, -10], [0, -14], [38, -10], [52, 8], [0, 12]]), '#6a6a5a'),
      ...[-24, 26].map((x) => join(stroke(`M${x} -8v-16`, 3, '#5f7a4a'), patch(oval(x, -27, 6), '#f3e6ff'))),
    );
  }),
  coffin: thing(
    50,
    0.56,
    () =>
      join(
        place(
          join(
            form(soft([[-26, 4], [-34, -84], [-18, -122], [18, -122], [34, -84], [26, 4]], 7), '#7a4a52'),
            form(
              soft([[-18, -4], [-24, -80], [-12, -110], [12, -110], [24, -80], [18, -4]], 5),
              '#3a1c48',
              3,
            ),
            ...[-8, 8].map((x) => patch(oval(x, -78, 4.4, 5.4), '#d6ff9a')),
          ),
          0,
          0,
          -7,
        ),
        place(form(soft([[-26, 4], [-32, -70], [18, -104], [30, -70], [24, 4]], 7), '#9a6068'), 38, 4, 16),
      ),
  ),
  mineCart: thing(
    42,
    0.62,
    ({ blossom, leaves }) =>
      join(
        bar('M-78 6H78', 6, '#7d8794'),
        ...[-60, -20, 20, 60].map((x) => form(box(x - 6, 4, 12, 9, 2), woodDark, 2.6)),
        ...([[-32, -68, -16], [0, -78, 4], [30, -66, 18]] as const).map(([x, y, turn], i) =>
          place(
            form(soft([[-16, 14], [-18, -16], [0, -38], [17, -14], [14, 14]], 3), i % 2 ? leaves : blossom),
            x,
            y,
            turn,
          )
        ),
        form(soft([[-60, -66], [60, -66], [46, -14], [-46, -14]], 6), '#7a7488'),
        stroke('M-52 -52H52', 5, '#b9c4cf'),
        wheel(-28, -6, 15),
        wheel(28, -6, 15),
      ),
  ),
} satisfies Record<string, Thing>;
