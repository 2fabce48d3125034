/** 孙权 comes in heavy armour. The worse he is hurt, the faster he walks and the thinner it gets. */
import { skillRules } from '../../registry.ts';
import { passive } from '../deeds.ts';
import type { EnemyUnit } from '../EnemyUnit.ts';
import { buffOf, defineBigBoss } from '../rules.ts';
import { hurryWithWounds } from './bossEffects.ts';

const HEAVY_ARMOUR = 5033;

function wearArmour(boss: EnemyUnit): void {
  const whole = boss._curHero.armor * boss.level * (100 + (buffOf(HEAVY_ARMOUR, 1)?.value ?? 0)) / 100;
  boss.buffs.baseArmor = Math.floor(whole * boss.health.share);
  boss.buffs.fold();
}

skillRules.define({ [HEAVY_ARMOUR]: passive });

defineBigBoss(519, {
  enters: wearArmour,
  wounded(boss) {
    hurryWithWounds(boss);
    wearArmour(boss);
  },
});
