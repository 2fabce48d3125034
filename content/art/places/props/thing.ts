/** A thing that stands at a margin: how far from the screen's edge, how large, and its drawing. */
import { type Art, bar, blob, curve, form, ink, join, mix, oval, palette, patch, place, soft,
  stroke } from '../../board/index.ts';
import type { Look } from '../look.ts';

export type Drawer = (place: Look) => Art;
export interface Thing {
  inwards: number;
  size: number;
  draw: Drawer;
}
export const thing = (inwards: number, size: number, draw: Drawer): Thing => ({ inwards, size, draw });

export const bothSides = (draw: (side: 1 | -1) => Art) => join(draw(-1), draw(1));

export const wood = '#a8623a';

export const woodDark = '#8a4b2d';

export const wheel = (x: number, y: number, radius: number) =>
  join(
    form(oval(x, y, radius), woodDark),
    form(oval(x, y, radius * 0.68), '#c98a4f', 3),
    ...[0, 60, 120].map((turn) =>
      place(stroke(`M0 ${-radius * 0.62}V${radius * 0.62}`, 4, woodDark), x, y, turn)
    ),
    form(oval(x, y, radius * 0.2), palette.gold, 2.6),
  );

export const flame = (x: number, y: number, size: number) =>
  place(
    join(
      form(
        blob([[-20, 0], [-26, -26], [-12, -38], [-4, -70], [10, -44], [24, -30], [20, 0], [0, 9]]),
        '#f4662f',
      ),
      patch(blob([[-10, 0], [-11, -18], [1, -42], [12, -18], [9, 0]]), '#ffd24a'),
    ),
    x,
    y,
    0,
    size,
  );

export const pennant: Drawer = ({ pillars }) =>
  join(
    bar('M0 4L0 -210', 9, woodDark),
    form(oval(0, -214, 8), palette.gold, 3),
    form(soft([[4, -202], [62, -194], [54, -158], [64, -112], [34, -118], [5, -106]], 5), pillars),
    stroke(curve([16, -188], [48, -184]), 4, palette.gold),
    form(oval(31, -152, 15), '#fff0cf', 3),
    stroke(curve([24, -150], [31, -160], [38, -150]), 3.4, pillars),
    stroke(curve([26, -144], [36, -144]), 3.4, pillars),
  );

export const stoneOf = (wall: string) => mix(wall, '#9aa0a8', 0.55);

export const bead = (x: number, y: number, size = 5) =>
  join(
    patch(oval(x, y, size, size * 1.2), ink),
    patch(oval(x + size * 0.35, y - size * 0.45, size * 0.36), '#ffffff'),
  );
