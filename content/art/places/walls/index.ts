/**
 * The northern wall with the two gates, and the same wall again before the lord's yard.
 * A kind of wall is a `run` between two points, an `arch` for the chickens, and what `crowns` the gatehouse.
 */
import { box, group, ink, mix, oval, soft } from '../../board/index.ts';
import { blended, blurred, far, flat, glow, thin } from '../brush.ts';
import type { Look } from '../look.ts';
import { builtWalls } from './built.ts';
import { east, type Wall, west } from './pieces.ts';
import { roughWalls } from './rough.ts';

/** Dark, violet, and full of eyes. */
function doorway(place: Look, kind: Wall, x: number): string {
  const eyes = ([[-22, 112, 1], [12, 104, 0.8], [24, 126, 1.1], [-8, 132, 0.9]] as const).map((
    [dx, y, size],
  ) =>
    group(
      [-6, 6].map((side) =>
        flat(oval(side, 0, 3.6, 4.4), '#ffd84f') + flat(oval(side * 0.85, 1, 1.5, 2.6), ink)
      ).join(''),
      x + dx,
      y,
      size,
    )
  ).join('');
  return flat(kind.arch(x), '#3a1c48') + glow(x, 150, 42, 34, '#b95fd0', 0.8) + eyes + kind.frame(place, x)
    + far(box(x - 54, 149, 108, 11, 4), mix(place.wall, '#8d7a72', 0.5), thin);
}

const walls = { ...builtWalls, ...roughWalls };

export type WallName = keyof typeof walls;
type Walled = Look & { walls: WallName };

export function northWall(place: Walled): string {
  const kind: Wall = walls[place.walls];
  const left = west - 70;
  const right = east + 70;
  return blurred(flat(soft([[-90, 150], [830, 150], [830, 188], [-90, 188]], 4), '#3a1640', 0.5), 8, [-2, 140,
    742, 58])
    + [west, east].map((x) => blended(glow(x - 6, 172, 96, 46, '#c04fe0', 0.75), 'soft-light')).join('')
    + kind.run(place, -90, left, 58, 158) + kind.run(place, right, 830, 58, 158)
    + far(box(left, 76, right - left, 82, 4), mix(place.wall, place.pillars, 0.3))
    + doorway(place, kind, west) + doorway(place, kind, east) + kind.crown(place, left, right);
}

/** The two wings of the wall that leave the way to the lord open. */
export const southWings = (place: Walled, gap: [left: number, right: number]) => {
  const kind: Wall = walls[place.walls];
  const wing = (left: number, right: number) =>
    flat(box(left - 8, 1262, right - left, 22, 6), '#3a1640', 0.3) + kind.run(place, left, right, 1204, 1272);
  return wing(-90, gap[0]) + wing(gap[1], 830);
};
