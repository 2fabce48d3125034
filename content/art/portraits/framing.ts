import { centred, type Drawing } from '#content/recipes';
import { type Art, box, clipped, drawn } from '../board/index.ts';
import { fittedInto } from '../board/measure.ts';

/** Fills a cell up to its rounded corners; the cell's frame gives the ground. */
export const inCell = (svg: string): Drawing =>
  centred(clipped('cell', box(-50, -50, 100, 100, 16), svg), 100);

/** Shown one at a time, so each has its own page. */
export const whole = (art: Art, width: number, height: number): Drawing => ({
  ...centred(drawn(fittedInto(art, width - 6, height - 6, 1.3)), width, height),
  alone: true,
});
