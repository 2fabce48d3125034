/** Small helpers of the generals' drawers. */
import { type Art, form, join, oval, type Point, stroke } from '../board/index.ts';

/** A piece of the toy box: a colour in, a drawing out. */
export type Drawer<Extra extends unknown[] = []> = (colour: string, ...extra: Extra) => Art;

/** Checks the entries of a drawer and keeps their names as a type. */
export const drawer =
  <Extra extends unknown[] = []>() => <Name extends string>(entries: Record<Name, Drawer<Extra>>) => entries;

/** The screen's right is 1. */
export type Side = 1 | -1;
export const bothSides = (draw: (side: Side) => Art) => join(draw(-1), draw(1));

/** Where the face points: 0 is straight ahead, 1 three quarters to the right. */
export type Gaze = -1 | 0 | 1;

const scaledPath = (path: string, wide: number, high: number, base: number) => {
  const across = (value: number) => (value * wide).toFixed(1);
  const down = (value: number) => (base + (value - base) * high).toFixed(1);
  return path.replace(/([A-Za-z])([^A-Za-z]*)/g, (_, command: string, rest: string) => {
    const numbers = (rest.match(/-?[\d.]+/g) ?? []).map(Number);
    if (command === 'h' || command === 'H') return command + across(numbers[0]);
    if (command === 'v') return `v${(numbers[0] * high).toFixed(1)}`;
    if (command === 'V') return `V${down(numbers[0])}`;
    return command + numbers.map((value, i) => i % 2 ? down(value) : across(value)).join(' ');
  });
};

/** Stretches what is drawn, but not its lines. `base` is the height that stays where it is. */
export function stretched(art: Art, wide: number, high: number, base = 0): Art {
  if (wide === 1 && high === 1) return art;
  const mark = `s${Math.round(wide * 100)}-${Math.round(high * 100)}`;
  const redraw = (inside: string) =>
    inside
      .replace(/ d="([^"]*)"/g, (_, path: string) => ` d="${scaledPath(path, wide, high, base)}"`)
      .replace(/<clipPath id="([^"]*)"/g, `<clipPath id="$1${mark}"`)
      .replace(/url\(#([^)]*)\)/g, `url(#$1${mark})`);
  return { rim: redraw(art.rim), paint: redraw(art.paint) };
}

/** The same thing for the other hand. Only the shape turns over: the lamp stays where it hangs. */
export function flipped(art: Art): Art {
  const turn = (inside: string) =>
    stretched({ rim: inside, paint: '' }, -1, 1).rim
      .replace(
        /translate\((\S+) (\S+)\) rotate\((\S+)\) scale/g,
        (_, x: string, y: string, angle: string) => `translate(${-x} ${y}) rotate(${-angle}) scale`,
      );
  return { rim: turn(art.rim), paint: turn(art.paint) };
}

/** Small things in the air keep their thin line only: a thick rim would swallow them. */
export const light = (art: Art): Art => ({ rim: '', paint: art.paint });

/** Iron rings along a line. */
export const chain = (points: Point[], colour = '#8c94a3', size = 6): Art =>
  join(...points.flatMap(([x, y], i) => {
    const next = points[i + 1];
    const ring = ([left, top]: Point) =>
      join(
        form(oval(left, top, size, size * 0.85), colour, 2.6),
        stroke(oval(left, top, size * 0.35, size * 0.25), 2.4),
      );
    return next ? [ring([x, y]), ring([(x + next[0]) / 2, (y + next[1]) / 2])] : [ring([x, y])];
  }));
