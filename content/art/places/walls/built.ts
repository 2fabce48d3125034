/** Walls that masons built. */
import { blob, box, curve, group, lightOf, mix, oval, palette, type Point, shadeOf, soft,
  star } from '../../board/index.ts';
import { darker, dice, drawMany, far, flat, line, many, paler } from '../brush.ts';
import type { Look } from '../look.ts';
import { henMask, squareArch, type Wall } from './pieces.ts';

const roundArch = (x: number) => `M${x - 44} 152L${x - 44} 96Q${x} 70 ${x + 44} 96L${x + 44} 152Z`;

/** A row of round tiles: the eaves of everything Chinese. */
export function roof(
  left: number,
  right: number,
  top: number,
  bottom: number,
  { tiles: colour, cover }: Look,
  upturn: number,
): string {
  const width = right - left;
  const count = Math.round(width / 17);
  const middle = (left + right) / 2;
  const edge = (x: number) => bottom - upturn * ((x - middle) / (width / 2)) ** 4;
  const slope = soft([
    [left + upturn * 1.5, top],
    [right - upturn * 1.5, top],
    [right + 4, bottom - upturn - 4],
    [right - width * 0.14, bottom - 1],
    [left + width * 0.14, bottom - 1],
    [left - 4, bottom - upturn - 4],
  ], 8);
  const ridges = drawMany(count + 1, (i) => {
    const x = left + (i / count) * width;
    const up = middle + (x - middle) * (1 - upturn * 3 / width);
    return line(curve([up, top + 6], [x, edge(x) - 4]), 2.4, darker(colour, 0.42))
      + far(oval(x, edge(x), 7, 6), mix(colour, '#ffffff', 0.14), 2);
  });
  const lumps = Math.round(width / 26);
  const drifts = many(
    lumps + 1,
    (i): Point => [left + upturn + (i / lumps) * (width - upturn * 2), top + (i % 2 ? 21 : 9)],
  );
  return far(slope, colour) + ridges
    + far(box(left + upturn, top - 6, width - upturn * 2, 13, 6), mix(colour, '#ffffff', 0.12))
    + (cover
      ? far(
        blob([[left + upturn, top - 8], [middle, top - 11], [right - upturn, top - 8], ...drifts.reverse()]),
        cover,
      )
      : '');
}

const pillar = (place: Look, x: number) =>
  far(box(x - 9, 82, 18, 74, 4), place.pillars) + far(box(x - 13, 146, 26, 13, 4), '#b9a79a')
  + far(box(x - 14, 82, 28, 9, 3), palette.gold);

function bricks(colour: string, left: number, right: number, top: number, bottom: number): string {
  const roll = dice(Math.round(left * 3 + top) + 400);
  const rows = Math.max(1, Math.floor((bottom - top) / 19));
  const courses = drawMany(rows, (row) => drawMany(Math.ceil((right - left) / 46), (i) => {
    const x = left + 6 + i * 46 + (row % 2) * 22;
    const y = top + 7 + row * 19;
    return x + 34 < right && roll(0, 1) > 0.4
      ? flat(box(x, y, 34, 11, 3), roll(0, 1) > 0.5 ? lightOf(colour) : shadeOf(colour), 0.34)
      : '';
  }));
  return far(box(left, top, right - left, bottom - top, 3), colour) + courses;
}

const battlements = (colour: string, left: number, right: number, top: number) => {
  const count = Math.max(2, Math.round((right - left) / 44));
  const step = (right - left) / count;
  return drawMany(count, (i) => far(box(left + i * step + 4, top - 17, step - 12, 24, 4), paler(colour, 0.1)))
    + far(box(left - 3, top, right - left + 6, 9, 3), paler(colour, 0.2));
};

export const builtWalls = {
  tiled: {
    run: (place, left, right, top, bottom) =>
      far(box(left, top + 12, right - left, bottom - top - 12, 4), place.wall)
      + drawMany(
        Math.floor((right - left) / 80),
        (i) =>
          line(
            `M${left + 24 + i * 80} ${top + 44}h22M${left + 54 + i * 80} ${top + 62}h22`,
            2.2,
            shadeOf(place.wall),
          ),
      )
      + roof(left - 4, right + 4, top - 10, top + 24, place, 2),
    arch: roundArch,
    frame: (place, x) => line(roundArch(x), 5, darker(place.pillars, 0.45)),
    crown: (place, left, right) =>
      [left + 8, (left + right) / 2, right - 8].map((x) => pillar(place, x)).join('')
      + flat(box(left + 4, 84, right - left - 8, 9, 2), '#3a1640', 0.35)
      + roof(left - 26, right + 26, 26, 80, place, 15),
  },
  brick: {
    run: ({ wall }, left, right, top, bottom) =>
      bricks(wall, left, right, top + 8, bottom) + battlements(wall, left, right, top + 8),
    arch: roundArch,
    frame: ({ wall }, x) =>
      drawMany(7, (i) => {
        const angle = (-166 + i * 25.3) * Math.PI / 180;
        return group(
          far(box(-7, -8, 14, 16, 3), paler(wall, 0.22), 2),
          x + Math.cos(angle) * 47,
          108 + Math.sin(angle) * 29,
          1,
          i * 25.3 - 76,
        );
      }) + [-48, 48].map((side) => far(box(x + side - 8, 112, 16, 44, 3), paler(wall, 0.16), 2)).join(''),
    crown: (place, left, right) => {
      const middle = (left + right) / 2;
      return bricks(place.wall, left - 8, right + 8, 34, 74)
        + battlements(place.wall, left - 12, right + 12, 34)
        + far(
          soft(
            [[middle - 22, 42], [middle + 22, 42], [middle + 20, 116], [middle, 128], [middle - 20, 116]],
            3,
          ),
          place.pillars,
        )
        + henMask(middle, 84, 0.74, '#fff0cf')
        + [left + 12, right - 12].map((x) =>
          far(soft([[x - 12, 46], [x + 12, 46], [x + 10, 94], [x, 86], [x - 10, 94]], 2), place.pillars)
          + flat(oval(x, 64, 6), palette.gold)
        ).join('');
    },
  },
  lattice: {
    run: (place, left, right, top, bottom) =>
      far(box(left, top + 10, right - left, bottom - top - 10, 3), place.wall)
      + drawMany(Math.floor((right - left) / 64), (i) => {
        const x = left + 10 + i * 64;
        const width = 46;
        const y = top + 22;
        return far(box(x, y, width, 34, 3), '#ffe0a0', 2.2)
          + line(
            `M${x + width / 3} ${y}v34M${x + width * 2 / 3} ${y}v34M${x} ${y + 17}h${width}`,
            2.6,
            darker(place.pillars, 0.2),
          );
      }) + far(box(left - 2, top + 4, right - left + 4, 11, 3), place.pillars),
    arch: squareArch,
    frame: (place, x) =>
      far(box(x - 56, 74, 112, 14, 4), place.pillars)
      + drawMany(4, (i) => flat(oval(x - 36 + i * 24, 81, 4.4), palette.gold))
      + [-1, 1].map((side) =>
        far(
          blob([
            [x + side * 44, 88],
            [x + side * 16, 88],
            [x + side * 25, 110],
            [x + side * 37, 124],
            [x + side * 34, 152],
            [x + side * 47, 152],
          ]),
          place.tiles,
        )
      ).join(''),
    crown: (place, left, right) =>
      [left + 6, (left + right) / 2, right - 6].map((x) => pillar(place, x)).join('')
      + far(box(left - 24, 46, right - left + 48, 30, 5), place.pillars)
      + far(box((left + right) / 2 - 60, 34, 120, 46, 5), '#3d2a52')
      + line(box((left + right) / 2 - 53, 40, 106, 34, 3), 3, palette.gold)
      + henMask((left + right) / 2, 61, 0.72, '#ffe9b8')
      + drawMany(2, (i) => far(soft(star(i ? right - 10 : left + 10, 61, 11, 6, 6), 2), palette.gold, 2)),
  },
} satisfies Record<string, Wall>;
