/** Scrolls, cards and books. */
import { type Art, bar, blob, box, form, join, lightOf, oval, soft, strand, stroke } from '../board/index.ts';
import { type MotifName, printed, raised } from './motifs/index.ts';
import { bothSides, dark, face, gleam, type Icon, leaning, lettered, metals, scroll, tones,
  waxSeal } from './pieces.ts';

const cardBack = (colour: string, mark: string, edge: string) =>
  leaning(
    join(
      form(box(-35, -38, 62, 82, 8), dark(colour)),
      form(box(-30, -43, 62, 82, 8), colour),
      stroke(box(-23, -36, 48, 68, 5), 3, lightOf(colour)),
      lettered('?', 1, -3, 52, mark, edge),
      gleam('M22 -36L26 -28', 4),
    ),
    9,
  );
const bamboo = (content: Art) =>
  leaning(
    join(
      ...[-32, -16, 0, 16, 32].map((x, i) =>
        form(box(x - 8, -32 + (i % 2) * 3, 16, 62, 4), i % 2 ? '#d9c06a' : '#e8d487', 3)
      ),
      ...[-16, 16].map((y) => stroke(`M-40 ${y}H40`, 4, '#b5493a')),
      content,
    ),
    -7,
  );
const risingArrow = (x: number, y: number, size: number) =>
  raised('up', metals.gold, { x, y, size, turn: 14 });
const passScroll = (sign: MotifName, paper: string, rods: string, wax: string) =>
  scroll(paper, rods, join(stroke('M-15 -17H15M-15 -8H8', 4, dark(paper)), waxSeal(sign, 4, 11, wax, 1.06)));

export const papers = {
  wantedPoster: () =>
    leaning(
      join(
        form(soft([[-34, -40], [32, -42], [36, 36], [18, 42], [8, 36], [-34, 40]], 4), '#f0d9a4'),
        lettered('悬赏', 0, -27, 20, '#a52f2c'),
        raised('chicken', '#fff6e2', { y: 9, size: 50 }),
        stroke('M-14 -1L-4 3M14 -1L4 3', 4.4),
        form(oval(0, -42, 5), tones.red, 3),
      ),
      -6,
    ),
  cardMythic: () =>
    join(
      bothSides((side) =>
        join(
          ...[0, 1, 2].map((i) =>
            form(
              strand(
                [[side * 22, 26 - i * 18], [side * 40, 16 - i * 20], [side * 48, 2 - i * 21]],
                [14, 16, 3],
              ),
              i % 2 ? '#ffd45c' : '#ff8a3c',
              3,
            )
          ),
        )
      ),
      leaning(cardBack('#d8362f', '#ffd45c', '#7a1a28'), -9, 0.92),
      raised('crown', '#ffe27a', { y: -41, size: 38 }),
    ),
  cardRandom: () =>
    join(
      ...[['#4f9bd8', -26], ['#a866cf', -13]].map(([colour, turn]) =>
        leaning(
          join(
            form(box(-27, -40, 54, 74, 7), String(colour)),
            stroke(box(-20, -33, 40, 60, 4), 3, lightOf(String(colour))),
          ),
          Number(turn),
          0.86,
          Number(turn) * 0.8,
          4,
        )
      ),
      leaning(cardBack('#f28a2e', '#fffaf0', '#a3501c'), 3, 0.86, 10, 3),
    ),
  lordScroll: () => bamboo(risingArrow(6, -2, 66)),
  emperorScroll: () =>
    leaning(
      join(
        form(box(-32, -20, 64, 56, 4), '#ffe9a8'),
        printed('dragon', '#e0a02e', '#ffe9a8', { y: 10, size: 44 }),
        form(box(-42, 28, 84, 15, 7), metals.gold),
        form(box(-42, -30, 84, 16, 7), metals.gold),
        raised('dragon', '#ffd45c', { x: -34, y: -24, size: 38 }),
        form(oval(42, -22, 7, 9), tones.red, 3),
      ),
      7,
    ),
  kingScroll: () =>
    join(
      passScroll('crown', '#f6e6ff', '#7a4a9e', '#7a4a9e'),
      raised('crown', '#ffd45c', { x: 4, y: -40, size: 52, turn: -8 }),
    ),
  warScroll: () =>
    join(
      raised('flag', '#3fae7f', { x: 12, y: -14, size: 70, turn: 10 }),
      leaning(
        join(
          form(box(-42, -13, 84, 27, 11), tones.paper),
          form(oval(-41, 0, 8, 13), '#f0d9a4'),
          stroke(oval(-41, 0, 3, 6), 2.8, '#c99a5a'),
          form(box(-8, -16, 19, 33, 4), '#d8412f'),
          gleam('M20 -6H33', 4),
        ),
        -14,
        1,
        0,
        26,
      ),
    ),
  accountBook: () =>
    leaning(
      join(
        form(soft([[-34, -34], [28, -38], [34, 36], [-28, 40]], 5), '#6a3f7a'),
        form(soft([[-29, -32], [24, -35], [29, 29], [-24, 33]], 3), tones.paper, 3),
        form(soft([[-36, -38], [26, -42], [32, 28], [-30, 32]], 5), '#9a5ab0'),
        ...[-26, -8, 10].map((y) => stroke(`M-33 ${y}l9 -1`, 3.4, '#ffe9b0')),
        form(oval(-2, -14, 12), metals.gold, 3),
        form(box(-6, -18, 8, 8, 1), '#9a5ab0', 2.4),
        risingArrow(20, 12, 56),
      ),
      -4,
    ),
  foodTicket: () =>
    leaning(
      join(
        form(
          soft([
            [-31, -42],
            [31, -42],
            [31, 40],
            [20, 34],
            [10, 41],
            [0, 34],
            [-10, 41],
            [-20, 34],
            [-31, 40],
          ], 2),
          tones.paper,
        ),
        stroke('M-22 -34H22', 3, '#e2a05a'),
        bar('M0 -27V30', 6, '#b8703f'),
        ...([[-15, '#d9643a'], [1, '#ffc24a'], [17, '#c9503a']] as const).map(([y, colour]) =>
          form(box(-19, y - 8.5, 38, 16, 7), colour, 3)
        ),
        gleam('M8 -18H12M8 -2H12M8 14H12', 3.4),
      ),
      13,
    ),
  reputation: () =>
    leaning(
      join(
        bar('M-30 -40V44', 8, '#a8653a'),
        form(soft([[-28, -36], [42, -32], [32, -6], [42, 20], [-28, 20]], 5), '#3fae7f'),
        raised('thumb', '#ffdcb4', { x: 4, y: -8, size: 42 }),
        form(oval(-30, -42, 6), metals.gold, 3),
      ),
      5,
    ),
  book: () =>
    leaning(
      join(
        form(soft([[-27, -30], [34, -34], [40, 38], [-21, 44]], 5), '#27507f'),
        form(soft([[-29, -35], [30, -39], [37, 33], [-23, 38]], 3), tones.paper, 3),
        form(soft([[-35, -40], [26, -44], [32, 30], [-29, 34]], 5), '#3d74b8'),
        form(soft([[-14, -32], [9, -34], [13, 8], [-10, 10]], 3), tones.paper, 3),
        lettered('兵', -1, -21, 15, '#8e2433'),
        lettered('法', 0, -5, 15, '#8e2433'),
        ...[-28, -10, 8].map((y) => stroke(`M-33 ${y + 2}l9 -1`, 3.2, '#ffe9b0')),
      ),
      3,
    ),
  seal: () =>
    join(
      form(box(-32, 6, 64, 34, 6), '#4fc795'),
      form(blob([[-24, 6], [-28, -18], [-12, -38], [10, -36], [28, -18], [22, 6]]), '#6fdcae'),
      bothSides((side) =>
        form(strand([[side * 12, -30], [side * 20, -36], [side * 22, -46]], [11, 9, 2]), '#fff0a8', 3)
      ),
      face(0, -17, 0.95),
      form(box(-36, 32, 72, 12, 4), '#d8412f', 3),
      gleam('M22 14V22', 5),
    ),
} satisfies Record<string, Icon>;
