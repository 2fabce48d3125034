/** Walls of whatever was at hand. */
import { blob, box, group, ink, lightOf, mix, oval, palette, type Point, soft } from '../../board/index.ts';
import { darker, dice, drawMany, far, flat, line, many, paler } from '../brush.ts';
import { east, henMask, squareArch, type Wall, west } from './pieces.ts';

const caveArch = (x: number) =>
  blob([[x - 48, 152], [x - 44, 112], [x - 22, 84], [x + 8, 80], [x + 38, 98], [x + 48, 152]]);

/** Straw in three rows, for villages and stables. */
function thatch(left: number, right: number, top: number, bottom: number, colour: string): string {
  const width = right - left;
  const high = bottom - top;
  const row = (y: number, inset: number, tone: string) =>
    far(
      soft([
        [left + inset + 8, y],
        [right - inset - 8, y],
        ...many(
          Math.round(width / 16),
          (i): Point => [
            right - inset + 4 - i * (width - inset * 2 + 8) / Math.round(width / 16),
            y + high * 0.46 + (i % 2 ? 7 : 0),
          ],
        ),
      ], 3),
      tone,
    );
  return row(top + high * 0.5, 0, darker(colour, 0.12)) + row(top + high * 0.2, width * 0.04, colour)
    + row(top - high * 0.08, width * 0.09, lightOf(colour));
}

function logs(colour: string, left: number, right: number, top: number, bottom: number): string {
  const count = Math.max(1, Math.round((right - left) / 20));
  const width = (right - left) / count;
  return drawMany(count, (i) => {
    const x = left + i * width;
    const tip = top + (i * 7 % 3) * 4;
    return far(
      soft([
        [x + 0.5, bottom],
        [x + 0.5, tip + 12],
        [x + width / 2, tip - 6],
        [x + width - 0.5, tip + 12],
        [x + width - 0.5, bottom],
      ], 4),
      i % 3 ? colour : paler(colour, 0.14),
    );
  }) + far(box(left - 2, bottom - 26, right - left + 4, 9, 3), darker(colour, 0.2), 2);
}

function crags(colour: string, left: number, right: number, top: number, bottom: number): string {
  const roll = dice(Math.round(left + 500));
  const count = Math.max(1, Math.round((right - left) / 58));
  const step = (right - left) / count;
  const row = (up: number, down: number, tone: string, shift: number) =>
    drawMany(count + (shift ? 1 : 0), (i) => {
      const x = left + i * step - shift;
      const lift = roll(-9, 9);
      return far(
        soft([
          [x - 6, down],
          [x - 3, up + 18 + lift],
          [x + step * 0.34, up + lift],
          [x + step * 0.8, up + 8 + lift],
          [x + step + 7, down],
        ], 11),
        tone,
      );
    });
  return row(top, bottom, colour, 0) + row(top + (bottom - top) * 0.5, bottom, paler(colour, 0.1), step / 2);
}

export const roughWalls = {
  logs: {
    run: ({ wall }, left, right, top, bottom) => logs(wall, left, right, top, bottom),
    arch: squareArch,
    frame: ({ wall }, x) =>
      [-48, 48].map((side) => far(box(x + side - 8, 68, 16, 90, 5), darker(wall, 0.12))).join('')
      + far(box(x - 62, 74, 124, 15, 6), paler(wall, 0.12))
      + [-48, 48].map((side) => line(`M${x + side - 9} 78l18 8M${x + side + 9} 78l-18 8`, 3, '#e9cf9a')).join(
        '',
      ),
    crown: (place, left, right) => {
      const middle = (left + right) / 2;
      return far(
        soft(
          [[middle - 26, 50], [middle + 26, 50], [middle + 22, 110], [middle, 122], [middle - 22, 110]],
          4,
        ),
        place.pillars,
      )
        + henMask(middle, 82, 0.8, '#fff0cf')
        + [left - 4, right + 4].map((x) =>
          far(box(x - 24, 18, 48, 36, 4), place.wall) + thatch(x - 36, x + 36, -8, 26, '#b98b52')
          + flat(box(x - 13, 28, 26, 17, 3), '#3a1c48')
        ).join('');
    },
  },
  crags: {
    run: ({ wall }, left, right, top, bottom) => crags(wall, left, right, top - 4, bottom),
    arch: caveArch,
    frame: ({ wall }, x) =>
      line(caveArch(x), 4, darker(wall, 0.5))
      + [-26, -6, 16].map((side, i) =>
        far(
          soft([[x + side - 7, 82 + i % 2 * 3], [x + side + 8, 82], [x + side + 1, 101 - i * 3]], 2),
          paler(wall, 0.14),
          2,
        )
      ).join(''),
    crown: ({ wall, blossom, leaves }, left, right) =>
      crags(paler(wall, 0.06), left - 4, right + 4, 30, 82) + henMask((left + right) / 2, 62, 0.82, '#f4dfba')
      + [[left + 6, 50], [right - 6, 46], [(left + right) / 2 - 62, 38]].map(([x, y]) =>
        far(
          blob([
            [x - 24, y],
            [x - 10, y - 12],
            [x + 12, y - 10],
            [x + 25, y + 2],
            [x + 8, y + 10],
            [x - 12, y + 8],
          ]),
          leaves,
          2,
        ) + flat(oval(x + 6, y - 3, 3), blossom)
      ).join(''),
  },
  wattle: {
    run: ({ wall }, left, right, top, bottom) =>
      far(box(left, top + 22, right - left, bottom - top - 22, 5), wall)
      + drawMany(
        3,
        (row) =>
          drawMany(
            Math.floor((right - left) / 26),
            (i) =>
              line(
                `M${left + 2 + i * 26 + (row % 2) * 13} ${top + 38 + row * 17}q9 -7 18 0`,
                3,
                darker(wall, 0.22),
              ),
          ),
      )
      + drawMany(
        Math.max(2, Math.round((right - left) / 54)),
        (i) =>
          far(
            box(
              left + i * (right - left - 12) / Math.max(1, Math.round((right - left) / 54) - 1),
              top + 8,
              12,
              bottom - top - 6,
              5,
            ),
            darker(wall, 0.16),
          ),
      ),
    arch: squareArch,
    frame: ({ pillars }, x) =>
      [-47, 47].map((side) => far(box(x + side - 7, 80, 14, 78, 5), pillars)).join('')
      + far(box(x - 58, 82, 116, 12, 5), paler(pillars, 0.12)),
    crown: ({ tiles, pillars }, left, right) =>
      [left, right].map((x) => far(box(x - 8, 66, 16, 94, 5), pillars)).join('')
      + [west, east].map((x) => thatch(x - 74, x + 74, 30, 78, tiles)).join('')
      + group(
        far(box(-21, -14, 42, 28, 3), '#f3dfae')
          + far(blob([[-12, 4], [-8, -7], [5, -8], [13, 0], [6, 8], [-6, 8]]), '#e08a44', 2)
          + line('M-14 10L15 -11', 4, '#d8412f'),
        (left + right) / 2,
        112,
        1,
        -4,
      ),
  },
  hulls: {
    run: ({ wall, pillars }, left, right, top, bottom) =>
      far(box(left, top + 36, right - left, bottom - top - 36, 4), wall)
      + drawMany(
        Math.floor((right - left) / 34),
        (i) => line(`M${left + 20 + i * 34} ${top + 42}v${bottom - top - 48}`, 2.2, darker(wall, 0.26)),
      )
      + drawMany(
        Math.max(2, Math.round((right - left) / 70)),
        (i) => far(box(left + 8 + i * 68, top + 10, 13, bottom - top - 4, 5), darker(pillars, 0.2)),
      ) + line(`M${left} ${top + 22}H${right}`, 5, '#e2c890'),
    arch: squareArch,
    frame: ({ pillars }, x) =>
      far(box(x - 52, 76, 104, 11, 4), pillars)
      + [-48, 48].map((side) => far(box(x + side - 5, 84, 10, 70, 3), pillars)).join(''),
    crown: ({ pillars, tiles, wall }, left, right) => {
      const middle = (left + right) / 2;
      const eye = (x: number) =>
        far(oval(x, 56, 13, 12), '#fff6e0', 2.6) + flat(oval(x + (x < middle ? 3 : -3), 58, 6, 7), ink)
        + flat(oval(x + 5, 54, 2.4), '#ffffff');
      return [left, right].map((x) => far(box(x - 9, 66, 18, 94, 5), pillars)).join('')
        + far(
          soft([[left - 40, 32], [right + 40, 32], [right + 14, 84], [left - 14, 84]], 10),
          mix(wall, pillars, 0.5),
        )
        + far(box(left - 46, 24, right - left + 92, 13, 6), pillars)
        + line(`M${left - 24} 72H${right + 24}`, 4, palette.gold) + eye(left + 20) + eye(right - 20)
        + far(box(middle - 5, -50, 10, 80, 3), '#8a5a3c')
        + far(soft([[middle - 74, -60], [middle + 70, -60], [middle + 62, 10], [middle - 66, 16]], 8), tiles)
        + line(
          `M${middle - 72} -26L${middle + 66} -30M${middle - 70} -4L${middle + 64} -10`,
          3,
          darker(tiles, 0.3),
        );
    },
  },
} satisfies Record<string, Wall>;
