/** The plates around the field: they carry the buttons of the main screen and of a battle. */
import { box, mix, oval, palette } from '../board/index.ts';
import { fill, flat, inner, line, outlined, piece, shadow, sliced } from './surfaces.ts';

/** Under the icon of a side button. */
const sidePlate = () =>
  piece(
    76,
    76,
    12,
    shadow(oval(39, 39, 39)),
    flat(oval(38, 38, 38), palette.gold, 3.4),
    flat(oval(38, 38, 32.5), '#a3382f', 2.4),
    fill(oval(44, 31, 22, 19), '#d9584a', 0.7),
  );

/** Under the icon of one of the lord's skills. */
const drum = (colour = '#f9ae2f') =>
  piece(
    84,
    84,
    12,
    shadow(oval(43, 43, 43), 0.34),
    flat(oval(42, 46, 41), mix(colour, '#5a1a30', 0.5), 4),
    flat(oval(42, 42, 41), palette.gold),
    flat(oval(42, 42, 35), mix(colour, '#5a1a30', 0.16), 2.6),
  );

const woodPlate = () =>
  piece(
    70,
    60,
    12,
    shadow(box(0, 0, 70, 60, 14)),
    outlined(box(0, 0, 70, 60, 14), palette.wood, 4),
    line(inner(70, 60, 6, 10), 2, '#b9744a'),
  );

/** The beam along the lower edge of the view. */
const shelf = () =>
  piece(
    60,
    60,
    10,
    fill(box(-30, -8, 120, 20, 4), '#2b0f26', 0.3),
    outlined(box(-30, 0, 120, 120, 10), palette.wood, 4),
    fill(box(-30, 4, 120, 6, 2), palette.gold),
  );

export const hud = () => ({
  sidePlate: sidePlate(),
  drum: drum(),
  /** White, to be tinted and filled as a ring. */
  disc: piece(84, 84, 0, fill(oval(42, 42, 41.5), '#ffffff')),
  woodPlate: sliced(woodPlate(), 24),
  shelf: sliced(shelf(), 24, 10, 10),
});
