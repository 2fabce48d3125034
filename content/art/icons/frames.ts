/** What tells a quality: plates beneath items and cards, and the marks on them. */
import { centred, type Drawing } from '#content/recipes';
import { type Art, box, clipped, drawn, form, group, ink, join, lightOf, mix, oval, patch, place, soft, star,
  stroke } from '../board/index.ts';
import { dark, lettered } from './pieces.ts';

/** By quality, from 1 (white) to 7 (gold), and from 8 on for what is beyond. */
const colours = [
  '#d9cfc0',
  '#72b85a',
  '#4f9bd8',
  '#a866cf',
  '#f28a2e',
  '#e04a42',
  '#ffc62e',
  '#4fd0c4',
  '#7446d8',
  '#ff8fc4',
];

export const colourOf = (quality: number) => colours[quality - 1];

const cream = '#fffbe8';
const outline = (path: string, colour: string, line: number) => join(patch(path, colour), stroke(path, line));
const stud = outline(soft([[0, -8], [8, 0], [0, 8], [-8, 0]], 2), '#ffe27a', 2.2);

/** From purple on a plate has rays, from orange on brass corners. */
export function plate(quality: number, width: number, height = width): Drawing {
  const colour = colourOf(quality);
  const inset = (distance: number, radius: number) =>
    box(distance, distance, width - 2 * distance, height - 2 * distance, radius);
  const ray = patch(soft([[0, 0], [-width * 0.13, -height], [width * 0.13, -height]], 0), '#fff3bd', 0.2);
  const rays = quality < 4
    ? []
    : Array.from({ length: 8 }, (_, i) => place(ray, width / 2, height * 0.45, i * 45));
  const light = join(
    patch(oval(width / 2, height * 0.42, width * 0.46, height * 0.4), lightOf(colour), 0.45),
    ...rays,
  );
  const studs = quality < 5
    ? []
    : [6, width - 6].flatMap((x) => [6, height - 6].map((y) => place(stud, x, y)));
  const { paint } = join(
    place(patch(inset(0, 14), '#2b0f26', 0.25), -2, 5),
    outline(inset(1, 14), colour, 3.6),
    patch(inset(7, 10), mix(colour, '#5a1f4a', 0.22)),
    { rim: '', paint: clipped('plate', inset(7, 10), light.paint) },
    stroke(inset(4.5, 11), 2, lightOf(colour)),
    ...studs,
  );
  return { svg: paint, width, height, bleed: 6, density: width > 150 ? 1.1 : undefined };
}

/** A band with pointed ends, with or without a word on it. */
export function band(quality: number, width: number, height: number, word?: string): Drawing {
  const colour = colourOf(quality);
  const shape = (x: number, y: number) =>
    soft([[-x, 0], [y * 0.6 - x, -y], [x - y * 0.6, -y], [x, 0], [x - y * 0.6, y], [y * 0.6 - x, y]], 5);
  const { paint } = join(
    form(shape(width / 2 - 2, height / 2 - 2), mix(colour, '#5a1f4a', 0.12)),
    stroke(shape(width / 2 - 9, height / 2 - 8), 1.8, lightOf(colour)),
    word && lettered(word, 0, 0, height * 0.56, cream, dark(colour)),
  );
  return centred(paint, width, height);
}

export const nameInColour = (quality: number, name: string) =>
  centred(lettered(name, 0, 0, 29, lightOf(colourOf(quality)), ink).paint, 130, 36);

export function starRow(count: number): Drawing {
  const one = form(soft(star(0, 1, 14, 7, 5), 2), '#ffd24a', 2.4);
  return centred(
    join(...Array.from({ length: count }, (_, i) => place(one, (i - (count - 1) / 2) * 25, 0))).paint,
    180,
    36,
  );
}

/** The hall of an arena tier: its colour, rays, and a stage for the emblem. */
export function tierGround(colour: string): Drawing {
  const ray = patch(soft([[0, 0], [-60, -620], [60, -620]], 0), '#fff3bd', 0.16);
  const { paint } = join(
    patch(box(0, 0, 740, 500, 0), mix(colour, '#3a1640', 0.45)),
    ...[0.18, 0.3].map((strength, i) =>
      patch(oval(370, 240, 330 - i * 110, 250 - i * 80), lightOf(colour), strength)
    ),
    ...Array.from({ length: 14 }, (_, i) => place(ray, 370, 240, i * 360 / 14)),
    form(oval(370, 462, 250, 58), dark(colour)),
    form(oval(370, 440, 250, 54), colour),
    stroke(oval(370, 438, 210, 40), 4, lightOf(colour)),
  );
  return { svg: paint, width: 740, height: 500, density: 0.8, alone: true };
}

export function treasureCard(quality: number, chest: Art): Drawing {
  const card = plate(quality, 340, 420);
  return { ...card, svg: card.svg + group(drawn(chest), 170, 210, 3.3), alone: true };
}
