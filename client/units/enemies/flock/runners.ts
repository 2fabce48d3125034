/** Chickens in a hurry. */
import { assets, Node, Streak } from '#engine';
import { skillRules } from '../../registry.ts';
import { takeBuffs } from '../deeds.ts';
import type { EnemyUnit } from '../EnemyUnit.ts';
import { enemyTraits } from '../rules.ts';

const SHIELD_RUN_SECONDS = 5;
const DASH_SECONDS = 3;
const DASH_TICK = 0.5;
const RUN_UP = 100;

skillRules.define({
  1020: { enemy: { gait: 'bskill', start: takeBuffs } }, // 老司鸡
  1032: { enemy: { gait: 'bskill', start: takeBuffs } }, // 鸡不可失

  // 推土鸡 runs on behind its shield.
  1028: {
    enemy: {
      gait: 'run1',
      start(cast) {
        const { caster } = cast;
        takeBuffs(cast);
        // The shield phase follows the battle's pace: at a speed rate of 2 the plain run begins
        // after 5 / 2 = 2.5 s.
        caster.scheduleOnce(() => caster.walker.gait = 'run', SHIELD_RUN_SECONDS / caster.field.speedRate);
      },
    },
  },
});

/** 十万火鸡 dashes in at three times its speed, and nothing stops it meanwhile. */
function startSkill(unit: EnemyUnit): void {
  const trail = unit.node.addChild(new Node('tuowei'));
  trail.y = 30;
  trail.zIndex = -1;
  trail.addComponent(new Streak(56, 0.7, assets.frame('image/game/tuowei')));
  const setDashing = (dashing: boolean) => {
    // Worked out from the row's speed, not from the current `_speed`, so the end of the dash
    // restores the exact walking speed.
    unit.walker._speed = unit._heroSxData.movespeed / 100 * (dashing ? 3 : 1);
    unit.walker.gait = dashing ? 'run1' : 'run';
    unit.buffs.unstoppable = trail.active = dashing;
    unit.buffs.fold();
  };
  let left = DASH_SECONDS;
  const setstartSkillTime = () => {
    // The timer keeps its step of half a second, so the speed rate goes into what a tick takes
    // off: at rate 1 six ticks end the dash after 3 s, at rate 2 three ticks after 1.5 s.
    left -= DASH_TICK * unit.field.speedRate;
    if (left > 0) return;
    unit.unschedule(setstartSkillTime);
    setDashing(false);
  };
  unit.node.y += RUN_UP;
  setDashing(true);
  unit.schedule(setstartSkillTime, DASH_TICK);
}

enemyTraits.define({ 32: { enters: startSkill } });
