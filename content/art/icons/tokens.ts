/** Tallies, tickets and tokens: what opens a door. */
import { type Art, bar, blob, curve, form, ink, join, lightOf, oval, patch, place, soft, star, strand,
  stroke } from '../board/index.ts';
import { raised } from './motifs/index.ts';
import { bothSides, gleam, type Icon, leaning, lettered, metals, scroll, sparkle, tally, tassel,
  tones } from './pieces.ts';

/**
 * The handle is first and the plate hides its ends. Whatever is passed as extra also goes behind
 * the plate, as ribbons do, while front goes over the horse, as a crown does. Both may be left
 * out.
 */
const horseBrand = (metal: string, outline: string, horse: string, extra?: Art, front?: Art) =>
  leaning(
    join(
      stroke('M-12 -30Q0 -54 12 -30', 9),
      stroke('M-12 -30Q0 -54 12 -30', 4.4, '#a8552f'),
      extra,
      form(outline, metal),
      place(stroke(outline, 3, lightOf(metal)), 0, 3, 0, 0.84),
      raised('horse', horse, { x: -1, y: 5, size: 52 }),
      front,
      gleam('M20 -24L28 -18', 5),
    ),
    -8,
  );
/**
 * Ready paths, since horseBrand fills an outline and also strokes it, smaller, as an inner line.
 */
const brandEdge = {
  plate: soft([[-34, -28], [34, -28], [34, 36], [-34, 36]], 9),
  shield: soft([[-36, -28], [0, -36], [36, -28], [34, 18], [0, 42], [-34, 18]], 8),
  sun: soft(star(0, 4, 43, 37, 10), 4),
};

/**
 * Nine beads at steps of 40 degrees on an oval around (0, -2). The first is at the top, (0, -42),
 * the second at about (25, -33), and so on clockwise. They are built once, when the module loads.
 */
const beads = Array.from(
  { length: 9 },
  (_, i) =>
    form(oval(Math.sin(i * Math.PI / 4.5) * 39, -2 - Math.cos(i * Math.PI / 4.5) * 40, 6.4), metals.gold, 3),
);
/**
 * Every x is multiplied by side, so -1 gives the mirrored wing. The feathers share a root at 14
 * and fan out from there: the top one runs through (14, 16), (32, -18) and (46, -34). As the rows
 * mix numbers and a string, Number and String are needed to settle the types.
 */
const fireWing = (side: number) =>
  join(
    ...[[46, -34, '#ffb52e'], [48, -12, '#ff8a3c'], [42, 10, '#f4662f']].map(([x, y, colour]) =>
      form(
        strand([[side * 14, 16], [side * 32, Number(y) + 16], [side * Number(x), Number(y)]], [14, 18, 3]),
        String(colour),
        3,
      )
    ),
  );

/**
 * These are spread into the exported tokens below, where a cast names the keys again because this
 * type only knows strings.
 */
const heroTokens: Record<string, Icon> = {
  tokenIron: () => tally('plank', '#625b72', lettered('令', 0, 0, 34, '#c9c3d8'), { silk: '#8a7a70' }),
  tokenBronze: () =>
    tally('shrine', '#6fa58a', lettered('令', 0, 2, 32, '#e6f2c9', '#2f5a4c'), {
      trim: '#d8b05a',
      silk: '#d98a3a',
    }),
  // There is no plate here: the tiger itself, at size 92, is the token, and it covers the top of
  // the tassel.
  tokenTiger: () =>
    leaning(
      join(
        tassel(0, 30, tones.red, 0.7),
        raised('tiger', metals.gold, { y: -4, size: 92 }),
        form(oval(0, -23, 0.1), metals.gold, 0),
      ),
      -6,
    ),
  // The wings are outside the leaning part, so they stay level while the tally tilts in front of
  // them.
  tokenPhoenix: () =>
    join(
      bothSides(fireWing),
      leaning(
        tally('plank', '#e2483a', raised('phoenix', '#ffd45c', { size: 44 }), {
          trim: '#ffb07a',
          silk: '#ffb52e',
        }),
        -9,
        0.92,
      ),
    ),
  // Feet and head precede the shell, which hides where they join it. With radii of 42 and 39 and
  // four points the shell has eight corners, nearly a regular octagon.
  tokenTortoise: () =>
    join(
      ...[-1, 1].map((side) => form(oval(side * 33, 22, 11, 9), '#5f9a7a')),
      form(oval(0, -38, 14, 12), '#5f9a7a'),
      bothSides((side) => patch(oval(side * 5, -42, 2.6, 3.4), ink)),
      form(soft(star(0, 3, 42, 39, 4, Math.PI / 8), 7), '#4d4a62'),
      stroke(
        'M-20 -14L0 -24L20 -14V16L0 27L-20 16ZM-20 -14L-34 -22M20 -14L34 -22M-20 16L-33 25M20 16L33 25M0 27V40',
        3.4,
        '#8f8ab0',
      ),
      lettered('令', 0, 2, 30, '#ffe27a', '#2c2840'),
      gleam('M18 -30Q28 -26 32 -18', 4.6),
    ),
  // The body winds over the slab from a thin tail at the lower left, with one width for each of
  // its seven points. The dragon's head comes last to cover the blunt end of the body.
  tokenDragon: () =>
    leaning(
      join(
        tassel(0, 32, metals.gold, 0.8),
        form(soft([[-26, -30], [26, -30], [30, 34], [-30, 34]], 8), '#3fae7f'),
        stroke(soft([[-18, -22], [18, -22], [21, 26], [-21, 26]], 6), 3, '#a8efcd'),
        form(
          strand(
            [[-36, 34], [-6, 36], [34, 20], [20, 2], [-18, 2], [-34, -16], [-8, -30]],
            [4, 13, 16, 16, 16, 16, 15],
          ),
          metals.gold,
          3.4,
        ),
        raised('dragon', '#ffd45c', { x: 10, y: -26, size: 46 }),
      ),
      -5,
      0.96,
    ),
  // The ring of beads lies behind the tablet. The lean is 0 here, so the call only scales it a
  // little.
  tokenEmperor: () =>
    join(
      ...beads,
      leaning(
        join(
          form(soft([[-22, -28], [0, -38], [22, -28], [22, 24], [0, 34], [-22, 24]], 7), '#fffaf0'),
          stroke(soft([[-15, -23], [0, -30], [15, -23], [15, 19], [0, 26], [-15, 19]], 5), 2.8, '#a8dcc8'),
          lettered('帝', 0, -1, 30, '#d8412f'),
        ),
        0,
        0.98,
      ),
      sparkle(33, 33, 10),
    ),
};

/**
 * Functions again, so nothing is drawn until a token is asked for. The satisfies check keeps the
 * exact key names. A new hero token must also be added to the cast further down to be known by
 * type.
 */
export const tokens = {
  recruit: () =>
    scroll(
      tones.paper,
      tones.red,
      join(
        form(oval(0, 0, 19), tones.red, 3),
        bothSides((side) => patch(oval(side * 7, -3, 3, 4.2), tones.paper)),
        stroke(curve([-7, 6], [0, 11], [7, 6]), 3.4, tones.paper),
      ),
    ),
  // The corners at 36, between those at 44, cut a notch into both short ends.
  duelTicket: () =>
    leaning(
      join(
        form(soft([[-44, -26], [44, -26], [36, -2], [44, 24], [-44, 24], [-36, -2]], 5), '#c93a33'),
        stroke('M-32 -18H32M-32 16H32', 3, '#ff9a7a'),
        raised('swords', '#eaf1f8', { y: -1, size: 62 }),
      ),
      -10,
    ),
  demonTally: () =>
    tally('shrine', '#4d4456', raised('skull', '#fff3dc', { y: 3, size: 74 }), {
      trim: '#8a7a9c',
      silk: '#9a62c0',
    }),
  horseBrandCopper: () => horseBrand(metals.copper, brandEdge.plate, '#ffcf9a'),
  // The ribbons are passed as extra, so the shield covers their upper ends. The corner at 36
  // between two at 44 notches each tail.
  horseBrandSilver: () =>
    horseBrand(
      metals.silver,
      brandEdge.shield,
      '#ffffff',
      bothSides((side) =>
        form(
          soft([[side * 20, 20], [side * 44, 22], [side * 36, 32], [side * 44, 44], [side * 16, 38]], 4),
          '#4f9bd8',
        )
      ),
    ),
  // Uses both optional layers: red ribbons behind the plate, then the crown and the sparkle in
  // front, over the top edge.
  horseBrandGold: () =>
    horseBrand(
      metals.gold,
      brandEdge.sun,
      '#fff0a8',
      bothSides((side) =>
        form(
          soft([[side * 14, 22], [side * 44, 26], [side * 35, 36], [side * 42, 48], [side * 10, 42]], 4),
          tones.red,
        )
      ),
      join(raised('crown', '#ff6a52', { y: -32, size: 30 }), sparkle(35, -26, 9)),
    ),
  // The path of the circle and the two lines of the cross are joined as text, so one stroke draws
  // them. The star follows and covers the crossing.
  astroTally: () =>
    tally(
      'disc',
      tones.night,
      join(
        stroke(oval(0, 0, 21) + 'M-30 0H30M0 -30V30', 2.2, '#8f9df2'),
        raised('star', '#ffe27a', { size: 36 }),
        ...([[-19, -16], [20, 14], [-12, 21]] as const).map(([x, y]) =>
          patch(soft(star(x, y, 7, 2.6, 4), 1), '#ffffff')
        ),
      ),
      { trim: '#c3cdff', silk: '#ffc93f' },
    ),
  // The cloth hangs over the rod, and its lower edge rises from 36 at the sides to 24 in the
  // middle, which gives it two tails. The knobs come last to cap the ends of the rod.
  silkTally: () =>
    leaning(
      join(
        bar('M-34 -38H34', 8, '#a8552f'),
        form(soft([[-28, -36], [28, -36], [28, 36], [0, 24], [-28, 36]], 4), '#ffd45c'),
        stroke('M-20 -28V24M20 -28V24', 3, '#e8912e'),
        raised('crown', '#e2483a', { y: -6, size: 42 }),
        ...[-34, 34].map((x) => form(oval(x, -38, 6), tones.red, 3)),
      ),
      7,
    ),
  // The crown is added after the finished tally and sits on its top edge, slightly tilted.
  kingTally: () =>
    join(
      tally('lotus', metals.gold, lettered('王', 0, 2, 36, '#d8412f', '#fff0a8'), {
        trim: '#fff0a8',
        silk: tones.red,
      }),
      raised('crown', '#ffe27a', { x: 5, y: -36, size: 36, turn: 9 }),
    ),
  // The little map is the content laid on the plank: paper first, then the route, then the red
  // cross that marks its end.
  mapTally: () =>
    tally(
      'plank',
      '#a8653a',
      join(
        form(soft([[-20, -20], [20, -22], [18, 18], [-20, 22]], 3), tones.paper, 3),
        stroke('M-12 12Q-4 0 2 6Q8 10 8 -4', 3.4, '#8a5a36'),
        stroke('M3 -15L13 -5M13 -15L3 -5', 4.6, tones.red),
      ),
      { silk: '#3fae7f' },
    ),
  ...heroTokens as Record<
    | 'tokenIron'
    | 'tokenBronze'
    | 'tokenTiger'
    | 'tokenPhoenix'
    | 'tokenTortoise'
    | 'tokenDragon'
    | 'tokenEmperor',
    Icon
  >,
  // As a key this name hides nothing: the calls above still reach the imported tally. The animal's
  // tail is stroked twice, 8 wide and then 3.6 in the body's colour, which leaves an outline of
  // 2.2 on either side. It follows the body so that it shows where the two meet.
  tally: () =>
    leaning(
      join(
        form(
          blob([
            [-42, 14],
            [-38, -10],
            [-18, -18],
            [6, -16],
            [18, -32],
            [38, -26],
            [42, -6],
            [32, 6],
            [32, 28],
            [20, 28],
            [14, 14],
            [-12, 16],
            [-16, 30],
            [-30, 30],
            [-32, 16],
          ]),
          '#e0a03a',
        ),
        patch(oval(27, -14, 3.4, 4.4), ink),
        patch(oval(39, -10, 3, 2.4), ink),
        stroke('M-24 -12l4 12M-8 -14l3 13M8 -12l2 11', 4.8, '#8a4b2d'),
        stroke(curve([-40, 6], [-48, -8], [-42, -22]), 8),
        stroke(curve([-40, 6], [-48, -8], [-42, -22]), 3.6, '#e0a03a'),
      ),
      -4,
      0.98,
    ),
} satisfies Record<string, Icon>;
