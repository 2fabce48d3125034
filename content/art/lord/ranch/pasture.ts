/** The ranch: a steppe under a morning sky, a paddock between two fences, and the trodden yard of the thrower. */
import { type Art, bar, blob, box, curve, drawn, finer, form, gradient, join, oval, palette, patch, place,
  type Point, soft, stroke } from '../../board/index.ts';
import { painted } from '../../effects/effect.ts';
import { homeland } from '../../places/atlas/homeland.ts';
import { type PropName, props } from '../../places/props/index.ts';

const WIDTH = 740;
const HORIZON = 400;
const YARD = 1232;

export const several = (count: number, draw: (i: number) => Art): Art =>
  join(...Array.from({ length: count }, (_, i) => draw(i)));

/** Gives a drawing its outer rim now, so that it lies before whatever was drawn earlier. */
export const solid = (art: Art): Art => painted(drawn(finer(art, 0.7)));

/** A prop of the battle's maps, in the colours of the countryside. */
export const prop = (name: PropName, x: number, y: number, size = 1): Art =>
  place(painted(drawn(props[name].draw(homeland.village))), x, y, 0, props[name].size * size);

/** A band across the view that shades from one colour into another. */
export const wash = (id: string, top: number, bottom: number, from: string, to: string): Art =>
  painted(
    gradient('linear', id, 'x2="0" y2="1"', [0, from, 1], [1, to, 1])
      + `<path d="${box(0, top, WIDTH, bottom - top, 0)}" fill="url(#${id})"/>`,
  );

/** Hills whose heights are spread evenly across the view, down to `foot`. */
export function ridge(heights: number[], foot: number, colour: string): Art {
  const crest = heights.map((y, i): Point => [i * WIDTH / (heights.length - 1), y]);
  return patch(`${curve(...crest)}V${foot}H0Z`, colour);
}

export const cloud = (x: number, y: number, size: number): Art =>
  place(
    join(
      ...[[-40, 6, 22], [-8, -6, 32], [30, 4, 24], [56, 12, 15]].map(([cx, cy, r]) =>
        patch(oval(cx, cy, r * 1.25, r), '#fffaf0')
      ),
    ),
    x,
    y,
    0,
    size,
  );

/** Tufts and flowers, scattered by rule between two heights. */
export const meadow = (top: number, bottom: number, count: number): Art =>
  several(count, (i) => {
    const tuft = stroke('M-9 -8L-4 0M0 -13V0M9 -9L4 0', 3, '#6f9a3c');
    const flower = join(
      patch(oval(0, 0, 6, 5), i % 8 ? '#fff6e6' : '#ffc4d0'),
      patch(oval(0, 0, 2.4), palette.amber),
    );
    return place(
      i % 4 ? tuft : flower,
      (i * 263 + i * i * 17) % WIDTH,
      top + (i * 0.618 % 1) * (bottom - top),
    );
  });

/** Posts `gap` apart with two rails, from 0, 0 to the right. */
export const fence = (posts: number, gap = 62): Art =>
  join(
    ...[-40, -18].map((y) => bar(`M0 ${y}H${(posts - 1) * gap}`, 8, '#c99a5c')),
    several(posts, (i) => form(box(i * gap - 8, -58 - i % 2 * 4, 16, 62 + i % 2 * 4, 6), '#a8623a')),
  );

const yurt = (x: number, y: number, size: number) =>
  place(
    solid(join(
      form(box(-62, -52, 124, 54, 8), palette.white),
      form(soft([[-72, -46], [-16, -98], [16, -98], [72, -46]], 10), palette.bone),
      stroke('M-58 -56H58', 6, palette.blue),
      form(box(-15, -38, 30, 40, 5), palette.red),
      form(oval(0, -100, 17, 7), palette.gold),
    )),
    x,
    y,
    0,
    size,
  );

const hoofprints = several(
  14,
  (i) =>
    place(
      stroke('M-6 5C-9 -9 9 -9 6 5', 3.5, '#b07c48'),
      20 + i * 54,
      1330 + i % 2 * 22 + 26 * Math.sin(i / 2),
      80,
    ),
);

/** 740 by 1600. */
export const pasture = (): string =>
  join(
    wash('sky', 0, HORIZON, '#5fb3d9', '#fdf0c8'),
    cloud(130, 150, 1),
    cloud(610, 190, 0.8),
    ridge([340, 300, 345, 325, 290, 335, 310], HORIZON, '#a3c3cf'),
    ridge([372, 350, 368, 380, 352], HORIZON + 4, '#9cc27c'),
    wash('grass', HORIZON, YARD, '#bcd36e', '#8dba52'),
    several(
      5,
      (i) =>
        patch(
          `${
            curve([0, 520 + i * 140], [250, 505 + i * 140], [520, 530 + i * 140], [WIDTH, 512 + i * 140])
          }v70H0Z`,
          '#f4f7b0',
          0.14,
        ),
    ),
    patch(blob([[430, 760], [540, 730], [690, 770], [640, 830], [480, 820]]), '#d9c07c', 0.5),
    patch(blob([[40, 1000], [150, 970], [280, 1010], [220, 1060], [80, 1054]]), '#d9c07c', 0.5),
    meadow(470, YARD - 50, 90),
    yurt(96, 414, 0.8),
    yurt(206, 406, 0.55),
    prop('pine', 690, 420, 0.9),
    prop('hay', 590, 420),
    prop('banner', 500, 416, 0.9),
    place(solid(fence(16)), -10, 448, 0, 0.82),
    wash('yard', YARD, 1600, '#dcb074', '#9a623c'),
    hoofprints,
    place(solid(fence(5, 70)), -6, YARD + 14),
    place(solid(fence(5, 70)), 466, YARD + 14),
    prop('barrel', 520, 1340, 1.2),
    prop('hay', 590, 1316, 1.3),
    patch(oval(370, 1412, 96, 24), '#6a3a26', 0.2),
  ).paint;
