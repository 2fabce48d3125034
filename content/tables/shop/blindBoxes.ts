/** The blind boxes. */
import { numbered } from '../rows.ts';

/** `level` is the stage that earns the box. */
export const Blindbox = [30, 60, 90, 120, 180, 240, 300, ...numbered(27, (step) => 300 + 200 * step)].map((
  level,
  index,
) => ({ id: index + 1, level, number: 3 }));
