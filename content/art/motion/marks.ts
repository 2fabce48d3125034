/** Signs above the head that say what a face can't: asleep, startled, dizzy. Clips show them by name. */
import { type Art, bar, blob, type Clip, curve, type Figure, form, join, oval, palette, type Part, patch,
  place, type Point, soft, star, strand } from '../board/index.ts';
import { extentOf } from '../board/measure.ts';
import { type MarkName, markNames } from './acting.ts';

const zed = (size: number) =>
  place(
    form(
      soft([[-14, -16], [14, -16], [14, -8], [-2, 8], [14, 8], [14, 16], [-14, 16], [-14, 8], [2, -8], [-14,
        -8]], 2),
      '#bfe3ff',
      3.4,
    ),
    0,
    0,
    -8,
    size,
  );
const vein = (turn: number) => place(bar(curve([6, -25], [9, -9], [25, -6]), 7.5, palette.red), 0, 0, turn);

/** Drawn around 0, 0, which lies at the upper right of the head. */
const drawings: Record<MarkName, () => Art> = {
  idea: () =>
    join(
      form(soft([[-9, -46], [11, -48], [5, -10], [-3, -10]], 5), '#ffd23f', 3.6),
      form(oval(1, 4, 8), '#ffd23f', 3.6),
    ),
  sleep: () => join(place(zed(0.62), -8, 8), place(zed(0.9), 16, -16), place(zed(1.15), 46, -48)),
  dizzy: () =>
    join(
      ...([[-104, 8, 0.8], [-50, -12, 1.1], [6, 4, 0.9]] as const).map(([x, y, size]) =>
        place(form(soft(star(0, 0, 17, 8, 5), 3), '#ffe066', 3.2), x, y, 12, size)
      ),
    ),
  sweat: () =>
    join(
      form('M0 -26C10 -8 15 0 15 9C15 19 8 24 0 24C-8 24 -15 19 -15 9C-15 0 -10 -8 0 -26Z', '#9adcf5', 3.2),
      patch(blob([[-8, 8], [-4, 17], [-9, 14]]), '#ffffff'),
    ),
  anger: () => join(...[8, 98, 188, 278].map(vein)),
  note: () =>
    join(
      form(oval(-6, 10, 11, 9), '#ff8fb8', 3.2),
      form(strand([[3, 8], [4, -14], [5, -34]], [6, 6, 6]), '#ff8fb8', 3.2),
      form(strand([[4, -34], [18, -26], [20, -12]], [9, 9, 3]), '#ff8fb8', 3.2),
    ),
};

/** The top of the head, or of the body where that is higher. */
export function crownOf({ parts }: Figure): Point {
  const upper = parts.filter(({ name }) => name === 'head' || name === 'body');
  const head = upper.find(({ name }) => name === 'head') ?? upper[0];
  return [head.pivot[0], extentOf(join(...upper.map(({ art }) => art))).y];
}

/** Dizzy stars circle above the head, the others sit at its upper right. */
function markOf(name: MarkName, [middle, top]: Point): Part {
  const [x, y] = name === 'dizzy' ? [middle, top] : [middle + 54, top + 14];
  const art = place(drawings[name](), name === 'dizzy' ? x + 50 : x, y);
  return { name, z: 90, hidden: true, readable: x + (name === 'sleep' ? 18 : 0), pivot: [x, y], art };
}

/** The figure with the signs that these clips use. */
export function marked(figure: Figure, clips: Record<string, Clip>, crown = crownOf(figure)): Figure {
  const used = markNames.filter((name) => Object.values(clips).some((clip) => clip.tracks[name]));
  return { parts: [...figure.parts, ...used.map((name) => markOf(name, crown))] };
}
