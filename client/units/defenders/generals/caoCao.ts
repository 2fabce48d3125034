/** 曹操: five or ten swords, shared among those in range; his big skill is a ring of falling swords. */
import { skillRules } from '../../registry.ts';
import { checkAttackByDistance, createBulletsInTurn } from '../shots/launchers.ts';

const SWORD_RAIN = 23;

skillRules.define({
  523: {
    shoot(cast) {
      const enemies = checkAttackByDistance(cast);
      const count = enemies.length && (cast.general.trained ? 10 : 5);
      createBulletsInTurn(
        cast,
        Array.from({ length: count }, (_, turn) => enemies[turn % enemies.length]),
        0.1,
      );
    },
    hit: { skinned: true, clip: 'attack' },
  },
  [SWORD_RAIN]: {
    shot: { flight: 'zone' },
    zone: { clip: 'skill', endsWithClip: true },
    onEnemy(target, [first, second]) {
      if (target.isBigBoss || target._cxEffectSkillId === SWORD_RAIN) return;
      target._cxEffectSkillId = SWORD_RAIN;
      if (!target._buffArr.includes(first)) target.addBuff(second, SWORD_RAIN);
    },
  },
});
