/** Outlines as SVG path data. All are written in absolute coordinates, so that `boundsOf` stays simple. */

export type Point = [x: number, y: number];

/**
 * Fixed decimals keep small numbers out of exponent notation, which the pattern in `boundsOf`
 * would misread.
 */
export const at = (x: number, y: number) => `${x.toFixed(1)} ${y.toFixed(1)}`;

export function oval(x: number, y: number, rx: number, ry = rx): string {
  // 0.552 is the usual handle length for drawing a quarter circle as one cubic curve. The handles
  // stay inside the oval's box, so `boundsOf` measures it exactly.
  const kx = rx * 0.552;
  const ky = ry * 0.552;
  return `M${at(x, y - ry)}C${at(x + kx, y - ry)} ${at(x + rx, y - ky)} ${at(x + rx, y)}`
    + `C${at(x + rx, y + ky)} ${at(x + kx, y + ry)} ${at(x, y + ry)}`
    + `C${at(x - kx, y + ry)} ${at(x - rx, y + ky)} ${at(x - rx, y)}`
    + `C${at(x - rx, y - ky)} ${at(x - kx, y - ry)} ${at(x, y - ry)}Z`;
}

/** A smooth line through all points; closed unless told otherwise. */
export function blob(points: Point[], closed = true): string {
  const count = points.length;
  // Neighbours beyond the ends wrap around in a closed shape and repeat the end point in an open
  // one: of five points, index -1 gives the last when closed and the first when open.
  const point = (i: number) =>
    closed ? points[(i + count) % count] : points[Math.max(0, Math.min(count - 1, i))];
  let path = 'M' + at(...points[0]);
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    // Each handle is a sixth of the distance between the neighbours on either side, so the
    // direction carries on smoothly through every point. For x values 0, 10, 20, 30 the handles
    // between 10 and 20 lie at 13.3 and 16.7.
    const [before, from, to, after] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
    path += `C${at(from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6)} `
      + `${at(to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6)} ${at(...to)}`;
  }
  return closed ? path + 'Z' : path;
}

export const curve = (...points: Point[]) => blob(points, false);

/** A polygon whose corners are rounded like a wooden toy. */
export function soft(points: Point[], radius = 6): string {
  const count = points.length;
  const towards = (from: Point, to: Point): Point => {
    // Two equal corners have length 0; the 1 avoids dividing by it, and the corner simply stays
    // where it is.
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    // No rounding takes more than half an edge, so two neighbours can meet but not overlap. On an
    // edge of 8 a radius of 6 becomes 4.
    const step = Math.min(radius, length / 2) / length;
    return [from[0] + (to[0] - from[0]) * step, from[1] + (to[1] - from[1]) * step];
  };
  return points.map((corner, i) => {
    const start = towards(corner, points[(i + count - 1) % count]);
    const end = towards(corner, points[(i + 1) % count]);
    // The corner itself is only the control point of the curve. Each `L` draws the straight edge
    // from the end of the previous rounding.
    return `${i ? 'L' : 'M'}${at(...start)}Q${at(...corner)} ${at(...end)}`;
  }).join('') + 'Z';
}

export const box = (x: number, y: number, width: number, height: number, radius = 6) =>
  soft([[x, y], [x + width, y], [x + width, y + height], [x, y + height]], radius);

/** The right half of a shape, top to bottom, becomes the whole shape. */
export const mirrored = (half: Point[]): Point[] => [
  ...half,
  ...half.filter(([x]) => x !== 0).reverse().map(([x, y]): Point => [-x, y]),
];

/** A strand along a spine: feathers, locks of hair, beards, sashes, tails. */
export function strand(spine: Point[], widths: number[]): string {
  const left: Point[] = [];
  const right: Point[] = [];
  spine.forEach(([x, y], i) => {
    // The direction at a point comes from its two neighbours; at the ends the point stands in for
    // the one it lacks.
    const [ax, ay] = spine[Math.max(0, i - 1)];
    const [bx, by] = spine[Math.min(spine.length - 1, i + 1)];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    // Widths are full widths, and the last one repeats when the spine has more points than widths.
    const half = widths[Math.min(i, widths.length - 1)] / 2;
    const nx = -(by - ay) / length * half;
    const ny = (bx - ax) / length * half;
    left.push([x + nx, y + ny]);
    // The right side is collected backwards, so the outline runs along one side of the strand and
    // returns along the other instead of crossing itself.
    right.unshift([x - nx, y - ny]);
  });
  return blob([...left, ...right]);
}

/** The part of an oval above a slanting cut: eyelids. Angles in degrees, clockwise from the right. */
export function cap(x: number, y: number, rx: number, ry: number, from: number, to: number): string {
  // Fifteen points make 14 steps, so both ends are hit exactly. The closing `Z` draws the straight
  // cut between them.
  const points = Array.from({ length: 15 }, (_, i) => {
    const angle = (from + (to - from) * i / 14) * Math.PI / 180;
    return at(x + Math.cos(angle) * rx, y + Math.sin(angle) * ry);
  });
  return `M${points.join('L')}Z`;
}

export function star(x: number, y: number, outer: number, inner: number, tips: number, turn = 0): Point[] {
  return Array.from({ length: tips * 2 }, (_, i): Point => {
    // Starts at the top and alternates outer and inner points; five tips give ten points 36
    // degrees apart. `turn` is in radians here, unlike the degrees of `cap`.
    const angle = (i / tips) * Math.PI - Math.PI / 2 + turn;
    const radius = i % 2 ? inner : outer;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  });
}

export function boundsOf(path: string) {
  // Reads every number as part of an absolute x, y pair, so relative commands or `h` and `v` would
  // give a wrong box. Curve handles count too, which can make the box larger than the shape but
  // not smaller. A path without numbers yields infinite values.
  const numbers = (path.match(/-?\d+(\.\d+)?/g) ?? []).map(Number);
  const xs = numbers.filter((_, i) => i % 2 === 0);
  const ys = numbers.filter((_, i) => i % 2 === 1);
  const left = Math.min(...xs);
  const top = Math.min(...ys);
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
}
