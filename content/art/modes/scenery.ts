/** What the landscapes of the expedition's modes are built of. Buildings stand with their foot at 0, 0. */
import type { Drawing } from '../../recipes.ts';
import { blob, box, drawn, gradient, group, mix, oval, palette, place, type Point, shadeOf, soft, star,
  text } from '../board/index.ts';
import { fill, flat, line, outlined } from '../kit/surfaces.ts';
import { homeland } from '../places/atlas/homeland.ts';
import { dice, drawMany, many } from '../places/brush.ts';
import type { Look } from '../places/look.ts';
import { type PropName, props } from '../places/props/index.ts';

/** A thing of the yards, standing at a point, in the colours of a place. */
export const prop = (name: PropName, x: number, y: number, size: number, look: Look = homeland.peach) =>
  drawn(place(props[name].draw(look), x, y, 0, size));

/** A rectangle from 0, 0 whose colours run from top to bottom. */
export function wash(width: number, height: number, ...colours: string[]): string {
  // The id comes from the colours alone: '#241c5a' and '#4a3f9a' give `wash241c5a4a3f9a`. Two
  // washes of the same colours share an id, but also the same stops, so either definition serves
  // both.
  const id = `wash${colours.join('').replaceAll('#', '')}`;
  // Spaces the colours evenly: four of them stand at 0, 1/3, 2/3 and 1. At least two are needed,
  // as a single one would divide 0 by 0.
  const stops = colours.map((colour, index): [number, string, number] => [
    index / (colours.length - 1),
    colour,
    1,
  ]);
  return gradient('linear', id, 'x1="0" y1="0" x2="0" y2="1"', ...stops)
    + `<rect width="${width}" height="${height}" fill="url(#${id})"/>`;
}

/** A line of hills across the view, filled far down. */
export function hills(y: number, swing: number, stride: number, colour: string): string {
  const roll = dice(Math.round(y + stride));
  // Points alternate below and above `y`, by 0.5 to 1.2 of the swing. A stride of 90 gives 12
  // points from -100 to 890; whatever the stride, the last lies at 840 or beyond, past a view of
  // 740.
  const crest = many(
    Math.ceil(940 / stride) + 1,
    (i): Point => [i * stride - 100, y + (i % 2 ? -swing : swing) * roll(0.5, 1.2)],
  );
  // The two far corners close the shape 1600 below the crest, so it covers whatever was painted
  // there before. Draw distant hills first.
  return fill(blob([[-200, y + 1600], ...crest, [1000, y + 1600]]), colour);
}

export const cloud = (x: number, y: number, size: number, colour: string = palette.white) =>
  group(
    [oval(-50, 0, 44, 24), oval(0, -18, 48, 38), oval(54, -2, 40, 26), box(-110, 0, 230, 26, 13)]
      .map((puff) => fill(puff, colour)).join('')
      + line('M-24 -10q4 -24 28 -18q16 10 2 22q-12 4 -12 -8M-80 14H20', 3, mix(colour, '#e8845a', 0.35)),
    x,
    y,
    size,
  );

export function starfield(width: number, height: number, count: number): string {
  // The count is also the seed, so changing it moves all the stars instead of adding a few.
  const roll = dice(count);
  return drawMany(
    count,
    () => fill(soft(star(roll(0, width), roll(0, height), roll(4, 9), 2, 4), 1), '#fff3c9', 0.85),
  );
}

/** A tiled roof with upturned eaves, which lie at `y`. */
export function roof(y: number, half: number, height: number, colour: string): string {
  // `ridge` is half the length of the top edge. With a half width of 126 and a height of 40 it is
  // 66.
  const [ridge, top] = [half - 1.5 * height, y - height];
  // Runs along the ridge, down to the right tip at half the height, in to the flat eaves at `y`,
  // then back mirrored on the left.
  const outline =
    `M${-ridge} ${top}L${ridge} ${top}Q${half - height} ${y - height * 0.3} ${half} ${y - height * 0.5}`
    + `Q${half - height * 0.2} ${y} ${half - height} ${y}L${height - half} ${y}`
    + `Q${height * 0.2 - half} ${y} ${-half} ${y - height * 0.5}Q${height - half} ${
      y - height * 0.3
    } ${-ridge} ${top}Z`;
  // A ridge of 66 gives 6 gaps and so 7 lines. It must be at least 11: with a count of 0, `share`
  // below would be 0 / 0.
  const count = Math.floor(ridge / 11);
  const tiles = many(count + 1, (i) => {
    // Runs from -1 at the left to 1 at the right, so the lines fan out from the ridge to the wider
    // eaves.
    const share = 2 * i / count - 1;
    return `M${share * (ridge - 4)} ${top + 5}L${share * (half - height)} ${y - 3}`;
  });
  return outlined(outline, colour) + line(tiles.join(''), 2.2, shadeOf(colour))
    + outlined(box(-ridge - 6, top - 6, 2 * ridge + 12, 10, 5), palette.gold, 2.4);
}

export const pagoda = (storeys: number, tiles: string) =>
  drawMany(storeys, (i) => {
    // Each storey is 62 higher and 7 narrower on either side: the third has its foot at -124 and a
    // half width of 38. Six storeys are the limit, since a seventh leaves `roof` a ridge of 8, too
    // short for its tiles.
    const [y, half] = [-62 * i, 52 - 7 * i];
    // The roof's top lies at y - 62, just where the next storey's foot begins.
    return outlined(box(-half, y - 44, 2 * half, 44, 2), '#f3dfc4')
      + flat(box(-11, y - 33, 22, 33, 9), '#ffb347', 2.4) + roof(y - 38, half + 34, 24, tiles);
  });

/** A city gate, 260 wide and 250 high. Its doors stand open on a bright way, or are barred. */
export function gatehouse(tiles: string, isOpen: boolean): string {
  const arch = 'M-48 0L-48 -66Q-48 -112 0 -112Q48 -112 48 -66L48 0Z';
  const stone = '#c9b7a4';
  // Two staggered columns of three: `i % 2` picks the column, `i >> 1` the row. Starting at -33
  // and 15, the studs mirror each other about the gap between the doors.
  const studs = (x: number) =>
    drawMany(6, (i) => fill(oval(x + i % 2 * 18, -70 + (i >> 1) * 26, 3.4), palette.gold));
  const doors = isOpen
    ? flat(arch, '#ffe9a0') + fill('M-14 -60L14 -60L40 0L-40 0Z', '#fffbe8')
      + outlined('M-48 0L-48 -78L-30 -92L-30 -10Z', palette.wine)
      + outlined('M48 0L48 -78L30 -92L30 -10Z', palette.wine)
    : flat(arch, palette.wine) + line('M0 0V-112') + studs(-33) + studs(15)
      + outlined(box(-58, -60, 116, 14, 4), palette.wood);
  // The wall comes after the battlements and hides their lower ends, and the doors come last
  // because they lie on the wall.
  return outlined(box(-78, -204, 156, 60, 2), palette.red)
    + drawMany(3, (i) => flat(box(-58 + 44 * i, -190, 28, 28, 3), isOpen ? '#ffd76a' : '#4a2434', 2.4))
    + roof(-198, 126, 40, tiles)
    + drawMany(6, (i) => outlined(box(-118 + i * 41, -160, 31, 28, 3), stone, 2.6))
    + outlined(soft([[-118, -138], [118, -138], [130, 0], [-130, 0]], 4), stone)
    + line(
      'M-120 -104H-52M52 -104H120M-123 -70H-58M58 -70H123M-126 -36H-58M58 -36H126M-88 -104v34M88 -70v34',
      2.2,
      shadeOf(stone),
    )
    + doors;
}

/** A swallow-tailed flag with one character, on a pole 200 high. */
export const standard = (sign: string, colour: string) =>
  outlined(box(-4, -200, 8, 200, 3), palette.wood, 2.4) + outlined(oval(0, -204, 8), palette.gold, 2.4)
  + outlined(soft([[4, -194], [92, -186], [76, -150], [94, -110], [4, -106]], 5), colour)
  + text(sign, 42, -150, 50, { fill: palette.white, outline: shadeOf(shadeOf(colour)) });

/** A picture that fills the view. */
export const backdrop = (...layers: string[]): Drawing => ({
  svg: layers.join(''),
  width: 740,
  height: 1600,
  density: 1.2,
});
