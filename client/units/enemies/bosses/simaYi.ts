/** 司马懿 curses generals. When he is hit he may call up 鸡肋, and each of those that is killed heals him. */
import { skillRules } from '../../registry.ts';
import { rollsBelow } from '../../rolls.ts';
import { passive, strikeGenerals, weakens } from '../deeds.ts';
import { buffOf, defineBigBoss, enemyTraits } from '../rules.ts';
import { initZHMonster } from '../setUp.ts';
import { setAddHP } from './bossEffects.ts';

const DECEIT = 5024;

skillRules.define({
  // As a mid boss he only makes the gesture.
  5023: { enemy: { start: (cast) => cast.caster.isBigBoss && strikeGenerals(cast) }, onGeneral: weakens },
  [DECEIT]: passive,
});

defineBigBoss(514, {
  provoked(boss) {
    const { glv, zhNum = 0, zhID = 0 } = buffOf(DECEIT) ?? {};
    if (!rollsBelow(glv) || boss._curHP === 0) return;
    for (let index = 0; index < zhNum; index++) initZHMonster(boss, zhID, 1, index % 2 ? -10 : 10);
  },
  lostSummon: (boss) => setAddHP(boss, boss._maxHP * (buffOf(DECEIT)?.hxValue ?? 0) / 100),
});

enemyTraits.define({
  // 鸡肋 climbs out of the ground before it walks.
  499: {
    enters(bones) {
      bones.walker._isMove = false;
      bones.figure.setChangeAnimate('born', false);
      bones.scheduleOnce(
        () => bones.walker._isMove = true,
        bones.figure.puppet.getCurrent()?.clip.seconds ?? 0,
      );
    },
  },
});
