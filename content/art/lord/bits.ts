/** Small helpers that the lord, his weapons, wings and mounts share. */
import { type Art, curve, form, gradient, join, lightOf, mix, oval, patch, place, type Point, shadeOf, soft,
  star, strand, stroke } from '../board/index.ts';

export const bothSides = (draw: (side: 1 | -1) => Art) => join(draw(-1), draw(1));

/** Moves and stretches art; used for everything that turns with the face. */
export function moved(art: Art, x: number, y = 0, wide = 1, high = 1): Art {
  const wrap = (inside: string) =>
    inside && `<g transform="translate(${x} ${y}) scale(${wide} ${high})">${inside}</g>`;
  return { rim: wrap(art.rim), paint: wrap(art.paint) };
}

/** Art without a rim: it lies on another piece, or is made of light. */
export const flat = (art: Art): Art => ({ rim: '', paint: art.paint });

function light(x: number, y: number, radius: number, colour: string, strength: number): string {
  const id = `light${colour.slice(1)}${Math.round(strength * 100)}`;
  return gradient('radial', id, '', [0, colour, strength], [0.45, colour, strength * 0.5], [1, colour, 0])
    + `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})" stroke="none"/>`;
}
/** Magic has a lamp of its own: soft light behind a thing, below its rim. */
export const glow = (x: number, y: number, radius: number, colour: string, strength = 0.85): Art => ({
  rim: light(x, y, radius, colour, strength),
  paint: '',
});
/** The same light, but lying on a piece. */
export const gleam = (x: number, y: number, radius: number, colour: string, strength = 0.85): Art => ({
  rim: '',
  paint: light(x, y, radius, colour, strength),
});

export const gem = (x: number, y: number, size: number, colour: string, high = size) =>
  join(
    form(oval(x, y, size, high), colour, 2.8),
    patch(oval(x + size * 0.28, y - high * 0.34, size * 0.34, high * 0.28), '#ffffff', 0.9),
  );

/** A star-shaped sparkle. */
export const twinkle = (x: number, y: number, size: number, colour = '#fffbe6') =>
  patch(soft(star(x, y, size, size * 0.24, 4), 1), colour);

/** A tongue of fire along a spine, in three colours from the rim to the heart. */
export function flame(
  spine: Point[],
  widths: number[],
  [outer, middle, heart]: readonly string[] = ['#f0502c', '#ffa62e', '#ffe98a'],
): Art {
  const inner = (share: number, reach: number) =>
    strand(
      spine.map(([x, y], i): Point =>
        i ? [spine[0][0] + (x - spine[0][0]) * reach, spine[0][1] + (y - spine[0][1]) * reach] : [x, y]
      ),
      widths.map((width) => width * share),
    );
  return join(
    form(strand(spine, widths), outer, 3),
    patch(inner(0.66, 0.86), middle),
    patch(inner(0.34, 0.66), heart),
  );
}

/** A bolt of lightning as a thick line with a bright heart. */
export const spark = (points: Point[], width = 4, colour = '#ffe14d') => {
  const path = 'M' + points.map(([x, y]) => `${x} ${y}`).join('L');
  return join(stroke(path, width + 3.4), stroke(path, width, colour), stroke(path, width * 0.36, '#fffdf0'));
};

/** A feather that lies along its own axis: root at 0, 0, tip up; `turn` in degrees clockwise. */
export function quill(
  x: number,
  y: number,
  turn: number,
  length: number,
  width: number,
  colour: string,
  tip = lightOf(colour),
): Art {
  return place(
    join(
      form(
        strand([[0, 2], [width * 0.1, -length * 0.5], [0, -length]], [width * 0.6, width, width * 0.42]),
        colour,
        3,
      ),
      patch(strand([[width * 0.04, -length * 0.74], [0, -length + 3]], [width * 0.55, width * 0.3]), tip),
      stroke(
        curve([0, -length * 0.1], [width * 0.08, -length * 0.5], [0, -length * 0.84]),
        2,
        shadeOf(colour),
      ),
    ),
    x,
    y,
    turn,
  );
}

/** An icicle that hangs down from x, y. */
export const icicle = (x: number, y: number, length: number, width = 10) =>
  join(
    form(soft([[x - width / 2, y], [x + width / 2, y], [x, y + length]], 2.5), '#d3f2fb', 2.6),
    patch(
      soft([[x + width * 0.05, y + 2], [x + width * 0.3, y + 2], [x + width * 0.04, y + length * 0.6]], 1),
      '#ffffff',
    ),
  );

/** A curly cloud: a row of round heaps on a flat foot. */
export function cloud(
  heaps: [x: number, y: number, radius: number][],
  colour: string,
  curl = mix(colour, '#8f8fd6', 0.4),
): Art {
  return join(
    ...heaps.map(([x, y, radius]) => form(oval(x, y, radius, radius * 0.86), colour, 3)),
    ...heaps.map(([x, y, radius]) => patch(oval(x, y + radius * 0.1, radius * 0.86, radius * 0.68), colour)),
    ...heaps.filter(([, , radius]) => radius > 13).map(([x, y, radius]) =>
      stroke(
        curve(
          [x - radius * 0.5, y + radius * 0.1],
          [x - radius * 0.1, y - radius * 0.42],
          [x + radius * 0.42, y - radius * 0.05],
          [x + radius * 0.1, y + radius * 0.3],
          [x - radius * 0.08, y],
        ),
        3,
        curl,
      )
    ),
  );
}
