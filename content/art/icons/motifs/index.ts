/** Motifs: what is stamped on coins, sewn on flags, cut into tokens and thrown by skills. */
import { type Art, form, ink, join, patch, place, stroke } from '../../board/index.ts';
import { armMotifs } from './arms.ts';
import { beastMotifs } from './beasts.ts';
import { gestureMotifs } from './gestures.ts';
import type { Motif } from './motif.ts';
import { natureMotifs } from './nature.ts';
import { thingMotifs } from './things.ts';

const motifs = { ...beastMotifs, ...armMotifs, ...natureMotifs, ...gestureMotifs, ...thingMotifs };

export type MotifName = keyof typeof motifs;

interface Spot {
  x?: number;
  y?: number;
  size?: number;
  turn?: number;
}
const settled = (art: Art, { x = 0, y = 0, size = 80, turn = 0 }: Spot) => place(art, x, y, turn, size / 80);

/** Stands out of its ground: lit, with an outline. */
export function raised(name: MotifName, colour: string, spot: Spot = {}, cut = ink): Art {
  const { shapes, marks, dots, weight = 6 }: Motif = motifs[name];
  const line = 3.2 * Math.max(1, 60 / (spot.size ?? 80));
  return settled(
    join(
      ...!shapes.length && marks ? [stroke(marks, weight + 7), stroke(marks, weight, colour)] : [],
      ...shapes.map((shape) => form(shape, colour, line)),
      shapes.length > 0 && marks && stroke(marks, 3.6, cut),
      dots && (shapes.length ? patch(dots, cut) : form(dots, colour, line)),
    ),
    spot,
  );
}

/** Printed, sewn or engraved: one flat colour; the details show the ground. */
export function printed(name: MotifName, colour: string, ground: string, spot: Spot = {}): Art {
  const { shapes, marks, dots, weight = 7 }: Motif = motifs[name];
  const bare = !shapes.length;
  return settled(
    join(
      ...shapes.flatMap((shape, i) => [i > 0 && stroke(shape, 5, ground), patch(shape, colour)]),
      marks && stroke(marks, bare ? weight : 4.4, bare ? colour : ground),
      dots && patch(dots, bare ? colour : ground),
    ),
    spot,
  );
}
