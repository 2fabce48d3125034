/** The war of the Three Kingdoms. */
import { bool, int, message, type Value } from '../../schema.ts';

export const ThreeKingdomsData = message({
  combatNum: int,
  combatHistory: int,
  score: int,
  nation: int,
  goldInspireNum: int,
  diamondInspireNum: int,
  isOpen: bool,
});
export type ThreeKingdomsData = Value<typeof ThreeKingdomsData>;
