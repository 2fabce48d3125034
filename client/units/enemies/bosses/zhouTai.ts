/** 周泰 heals slowly. When he should fall he fights on for a while, and lives if he has healed by then. */
import { perUnit, skillRules } from '../../registry.ts';
import { shareOf } from '../deeds.ts';
import { buffOf, defineBigBoss } from '../rules.ts';
import { setAddHP } from './bossEffects.ts';

const UNYIELDING = 5022;
const HEALING_SECONDS = 5;

/**
 * Kept per unit and moves one way, from unused through undying to used, so each boss gets one last
 * stand.
 */
const lastStands = perUnit((): { _isBqu: 'unused' | 'undying' | 'used' } => ({ _isBqu: 'unused' }));

skillRules.define({
  [UNYIELDING]: {
    enemy: {
      passive: true,
      enter(cast) {
        const { caster } = cast;
        caster.schedule(
          () => caster.field._isGamePause || setAddHP(caster, shareOf(caster, cast)),
          HEALING_SECONDS,
        );
      },
    },
  },
});

defineBigBoss(513, {
  endures(boss, damage) {
    const stand = lastStands(boss);
    const buff = buffOf(UNYIELDING, 1);
    // With 40 health left, a blow of 40 starts the stand and one of 39 doesn't.
    if (buff && stand._isBqu === 'unused' && damage >= boss._curHP) {
      stand._isBqu = 'undying';
      // One point must remain: setAddHP does nothing at 0, so his healing could not save him.
      boss.health.set(1);
      boss.addBuff(buff.id, UNYIELDING);
      boss.marks.set('invulnerable', true);
      boss.scheduleOnce(() => {
        stand._isBqu = 'used';
        boss.marks.set('invulnerable', false);
        if (boss._curHP <= 1) boss.health.die();
      }, buff.time);
    }
    // Holds for the blow that starts the stand and those after it, until the timer ends it.
    return stand._isBqu === 'undying';
  },
});
