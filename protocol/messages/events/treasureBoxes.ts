/** The treasure boxes. */
import { bool, int, list, map, message, type Value } from '../../schema.ts';
import { TaskProcess } from '../common.ts';

export const BonusPreview = message({ id: int, received: bool });
export type BonusPreview = Value<typeof BonusPreview>;

export const YaoJiTreasure = message({
  treasureCoin: int,
  bonusPreview: list(BonusPreview),
  refreshTimes: int,
  sign: list(int),
  startTime: int,
  endTime: int,
  taskProcesses: map(TaskProcess),
});
export type YaoJiTreasure = Value<typeof YaoJiTreasure>;
