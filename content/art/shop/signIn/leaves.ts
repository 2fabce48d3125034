import { centred } from '../../../recipes.ts';
import { box, oval, palette, soft } from '../../board/index.ts';
import { fill, flat, line, outlined, piece } from '../../kit/surfaces.ts';

const [width, height] = [114, 184];

/** A leaf of a tear-off calendar: a band for the day, two rings, and the edge of the next leaf below. */
const leaf = (band: string, paper: string) =>
  piece(
    width,
    height,
    4,
    flat(box(2, 14, width - 4, height - 15, 10), palette.paperDark, 2.5),
    flat(box(2, 8, width - 4, height - 14, 10), paper, 2.5),
    outlined(soft([[2, 8], [width - 2, 8], [width - 2, 43], [2, 43]], 8), band, 2.5),
    ...[13, width - 21].map((x) => outlined(box(x, 0, 8, 17, 4), palette.steel, 2)),
  );

/** The rooster signs with his foot. */
const seal = () =>
  centred(
    fill(oval(0, 0, 35), palette.white, 0.85) + line(oval(0, 0, 35), 5, palette.red)
      + line(oval(0, 0, 28), 1.5, palette.red)
      + line('M0 19V-20M0 7L-16 -10M0 7L16 -10', 7, palette.red),
    80,
  );

export const leafPieces = () => ({
  leaf: leaf(palette.red, palette.white),
  leaf_due: leaf(palette.jade, '#ffe58f'),
  leaf_signed: leaf('#a08a7a', '#e6d8bf'),
  seal: seal(),
});
