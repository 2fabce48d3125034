/** The seven-day journey. */
import { int, list, map, message, type Value } from '../../schema.ts';

export const YaoJiJourney = message({
  heart: int,
  endTime: int,
  taskMap: map(int),
  takenMap: map(int),
  heartTaken: list(int),
});
export type YaoJiJourney = Value<typeof YaoJiJourney>;
