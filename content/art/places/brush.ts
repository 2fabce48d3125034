/** How places are painted. The farther back a thing belongs, the thinner its outline: the yard recedes, the toys come forward. */
import { type Art, blob, form, gradient, group, ink, mix, patch, type Point,
  stroke } from '../board/index.ts';

/** Repeatable dice, so that a place looks the same each time. */
export function dice(seed: number) {
  let state = seed;
  return (from: number, to: number) => {
    state = (state * 16807) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}

export const many = <T>(count: number, draw: (i: number) => T) =>
  Array.from({ length: count }, (_, i) => draw(i));
export const drawMany = (count: number, draw: (i: number) => string) => many(count, draw).join('');

/** A distant thing: painted without the thick rim. */
const faint = (art: Art) => art.paint;
export const thin = 2.4;
export const flat = (path: string, colour: string, opacity = 1) => patch(path, colour, opacity).paint;
export const line = (path: string, width: number, colour = ink) => stroke(path, width, colour).paint;
export const far = (path: string, colour: string, width = thin) => faint(form(path, colour, width));

type Region = [x: number, y: number, width: number, height: number];
const view: Region = [-2, 0, 742, 1600];

/** Nothing shows far beyond `region`. A blur costs by its region, and more than all else in a place. */
export function blurred(content: string, amount: number, [x, y, width, height] = view): string {
  const id = `blur${amount}at${x}`;
  const reach = Math.ceil(2 * amount);
  return `<filter id="${id}" filterUnits="userSpaceOnUse" x="${x - reach}" y="${y - reach}" `
    + `width="${width + 2 * reach}" height="${height + 2 * reach}">`
    + `<feGaussianBlur stdDeviation="${amount}"/></filter><g filter="url(#${id})">${content}</g>`;
}
export const blended = (content: string, how: 'soft-light' | 'multiply' | 'screen' | 'overlay') =>
  `<g style="mix-blend-mode:${how}">${content}</g>`;
export const faded = (content: string, opacity: number) => `<g opacity="${opacity}">${content}</g>`;

/** All long shadows of one kind in one soft layer, so that they never darken each other. */
export const shadowLayer = (shadows: string[], strength = 0.26) =>
  faded(blurred(shadows.join(''), 2.5), strength);

export const glow = (x: number, y: number, rx: number, ry: number, colour: string, strength: number) => {
  const id = `glow${colour.slice(1)}${Math.round(strength * 100)}`;
  return gradient('radial', id, '', [0, colour, strength], [0.55, colour, strength * 0.42], [1, colour, 0])
    + `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`;
};

/** A rectangle drawn by a hand that does not like rulers. */
export function wobbly(
  left: number,
  top: number,
  right: number,
  bottom: number,
  seed: number,
  swing = 9,
  stride = 62,
): string {
  const roll = dice(seed);
  const points: Point[] = [];
  const shaken = (x: number, y: number): Point => [x + roll(-swing, swing), y + roll(-swing, swing)];
  for (let x = left; x < right; x += stride) points.push(shaken(x, top));
  for (let y = top; y < bottom; y += stride) points.push(shaken(right, y));
  for (let x = right; x > left; x -= stride) points.push(shaken(x, bottom));
  for (let y = bottom; y > top; y -= stride) points.push(shaken(left, y));
  return blob(points);
}

export const tuft = (x: number, y: number, colour: string, scale: number) =>
  group(
    flat(
      'M-11 2Q-10 -8 -13 -13Q-5 -9 -3 -3Q-3 -12 1 -18Q4 -11 4 -3Q7 -9 13 -11Q10 -5 11 2Q0 6 -11 2Z',
      colour,
    ),
    x,
    y,
    scale,
  );

export const darker = (colour: string, share: number) => mix(colour, ink, share);
export const paler = (colour: string, share: number) => mix(colour, '#fff4dc', share);
