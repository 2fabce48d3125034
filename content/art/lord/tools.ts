/** What the lord holds when he isn't fighting. The hand is at 0, 0. */
import { type Art, bar, blob, box, curve, form, ink, join, lightOf, mix, oval, patch, soft, strand,
  stroke } from '../board/index.ts';
import { gem } from './bits.ts';
import { pole, ring } from './weapons.ts';

const pickaxe = (metal: string, handle: string, jewel?: string) => (): Art =>
  join(
    pole(-98, 34, handle, 10),
    form(strand([[-62, -66], [-34, -92], [0, -100], [34, -92], [62, -66]], [4, 18, 23, 18, 4]), metal),
    stroke(curve([-38, -91], [0, -104], [34, -94]), 3.4, lightOf(metal)),
    form(box(-12, -114, 24, 30, 6), mix(metal, ink, 0.25), 3),
    jewel ? gem(0, -99, 7, jewel) : patch(oval(0, -99, 3.4), ink),
    ring(8, mix(handle, ink, 0.25), 16),
  );

/** A coil in the hand and the open noose above it, ready to fly over a horse's ears. */
export const tools = {
  /** His lunch, already begun. */
  drumstick: () =>
    join(
      bar('M0 14L0 -26', 10, '#fff3dc'),
      form(oval(-6, 17, 7.6), '#fff3dc', 3),
      form(oval(6, 17, 7.6), '#fff3dc', 3),
      form(blob([[-8, -18], [-27, -44], [-23, -74], [2, -85], [25, -70], [25, -42], [8, -18]]), '#d9813a'),
      stroke(curve([-16, -46], [-14, -62]), 4.6, '#f2b06a'),
      patch(soft([[5, -87], [29, -85], [33, -58], [21, -62], [15, -73], [4, -71]], 5), '#fff0cf'),
      stroke(curve([3, -84], [6, -72], [15, -73], [19, -62], [27, -60]), 3.2),
    ),
  ironPickaxe: pickaxe('#9aa6b5', '#a8703f'),
  silverPickaxe: pickaxe('#e4edf5', '#7a5a8a', '#5fb3d9'),
  goldPickaxe: pickaxe('#ffcf4a', '#9c2a35', '#e2433f'),
} satisfies Record<string, () => Art>;
