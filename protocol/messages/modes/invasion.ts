/** The boss invasion, also called the world boss. */
import { bool, int, list, message, type Value } from '../../schema.ts';
import { ArrayList } from '../common.ts';

export const WorldBossData = message({
  animalEssenceCoin: int,
  bossBoxList: list(int),
  isOpen: bool,
  bossPassAward: list(ArrayList),
  bossPassLv: int,
  bossAttackCount: int,
  bossQuickKillAward: list(int),
  worldBossCombatNum: int,
  worldBossShopData: list(int),
  bossHp: int,
});
export type WorldBossData = Value<typeof WorldBossData>;
