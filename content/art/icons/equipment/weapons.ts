/** The weapons of generals, in eight tiers each. */
import { bar, blob, box, form, join, lightOf, oval, patch, place, shadeOf, soft, strand,
  stroke } from '../../board/index.ts';
import { gleam, leaning } from '../pieces.ts';
import { type Drawer, flames, halo, jewel, type Tier, wings } from './tiers.ts';

/** The first fan is one leaf; the others get more and more feathers, later with eyes. */
const palmLeaf = ({ main, trim }: Tier) =>
  join(
    form(blob([[0, 18], [-32, 4], [-34, -26], [0, -44], [34, -26], [32, 4]]), main),
    stroke('M0 12V-34M0 4L-20 -18M0 4L20 -18', 3.2, trim),
  );
const fanFeather = (level: number, { main, trim, gem }: Tier) =>
  join(
    form(strand([[0, 0], [0, -24], [0, -56]], [10, 21, 13]), level > 5 ? main : lightOf(main), 3),
    patch(oval(0, -46, 5.4, 8), trim),
    level >= 6 && patch(oval(0, -46, 2.8, 4), gem),
    stroke('M0 -8V-34', 2.4, shadeOf(main)),
  );

export const sword: Drawer = (level, { main, trim, gem, cloth }) => {
  const half = 8 + level * 0.8;
  const fang = level >= 4 ? 8 : 0;
  return join(
    halo(level),
    leaning(
      join(
        flames(level, [[-14, -12], [15, -26]], '#ffb23f'),
        wings(level, 12, 15, 0.8, trim),
        form(
          soft([
            [-half, 14],
            [-half - fang, -2],
            [-half + 1, -8],
            [-half - fang * 0.7, -24],
            [-half + 2, -32],
            [0, -54],
            [half - 2, -32],
            [half + fang * 0.7, -24],
            [half - 1, -8],
            [half + fang, -2],
            [half, 14],
          ], 4),
          main,
        ),
        stroke('M0 -40V8', 3.4, shadeOf(main)),
        gleam('M5 -34V-20', 3.6),
        bar('M0 20V42', 10, cloth),
        form(soft([[-18 - level, 10], [18 + level, 10], [14 + level, 21], [-14 - level, 21]], 4), trim, 3),
        form(oval(0, 46, 7), trim, 3),
        jewel(level, 0, 15, gem),
      ),
      40,
      level === 8 ? 0.92 : 1,
      -2,
      3,
    ),
  );
};
export const bow: Drawer = (level, { main, trim, gem, cloth }) => {
  const wide = 11 + level * 1.1;
  const curl = level >= 4 ? 10 : 2;
  return join(
    halo(level),
    leaning(
      join(
        stroke('M-15 -44V44', 5.5),
        stroke('M-15 -44V44', 2.4, '#fff6e2'),
        flames(level, [[24, -14], [27, 12]], '#ffb23f'),
        form(
          strand(
            [
              [-15 - curl, -50 + curl / 3],
              [-10, -44],
              [10, -28],
              [20, 0],
              [10, 28],
              [-10, 44],
              [-15 - curl, 50 - curl / 3],
            ],
            [4, 9, wide, wide + 3, wide, 9, 4],
          ),
          main,
        ),
        ...level >= 5
          ? [-1, 1].map((side) => form(soft([[10, side * 30], [30, side * 40], [20, side * 16]], 3), trim, 3))
          : [],
        ...level >= 2 ? [-22, 22].map((y) => form(box(6, y - 5, 19, 10, 4), trim, 3)) : [],
        form(box(10, -10, 19, 20, 5), cloth, 3),
        jewel(level, 20, 0, gem),
        gleam('M9 -31L13 -26', 3.6),
      ),
      18,
      0.96,
      -4,
      0,
    ),
  );
};
export const fan: Drawer = (level, tier) => {
  const count = [0, 3, 4, 5, 5, 6, 7, 7][level - 1];
  const spread = 17 + count * 0.4;
  const { trim, gem, cloth } = tier;
  const angles = Array.from({ length: count }, (_, i) => (i - (count - 1) / 2) * spread).sort((one, other) =>
    Math.abs(other) - Math.abs(one)
  );
  return join(
    halo(level),
    leaning(
      join(
        flames(level, [[-38, -6], [38, -6]], '#ffb23f'),
        count === 0 && palmLeaf(tier),
        ...angles.map((angle) => place(fanFeather(level, tier), 0, 16, angle)),
        bar('M0 18V44', 9, cloth),
        form(soft([[-14, 8], [14, 8], [9, 24], [-9, 24]], 4), trim, 3),
        jewel(level, 0, 16, gem),
        level > 3 && form(strand([[0, 44], [7, 50], [2, 56]], [6, 9, 3]), cloth, 3),
      ),
      10,
      0.94,
      0,
      0,
    ),
  );
};
