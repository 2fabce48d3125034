/** Chickens that stun and weaken generals. */
import type { SkillRules } from '../../moments.ts';
import { skillRules } from '../../registry.ts';
import { debuffGenerals, shoot, shootNearestGeneral, strikeGenerals, stuns, weakens } from '../deeds.ts';

const weakensAllNear: SkillRules = { enemy: { start: debuffGenerals }, onGeneral: weakens };

skillRules.define({
  1007: weakensAllNear, // 浪里白鸡
  1008: weakensAllNear, // 半夜鸡叫
  1025: weakensAllNear, // 焉用牛刀 and 搅拌鸡
  1017: { enemy: { on: { hit: strikeGenerals } }, onGeneral: weakens }, // 手撕鸡

  1006: { enemy: { on: { shoot: shootNearestGeneral } }, onGeneral: stuns }, // 咸鱼翻身
  1014: { enemy: { on: { hit: shootNearestGeneral } }, onGeneral: stuns }, // 坏蛋鸡
  1030: { enemy: { on: { shoot: shootNearestGeneral } }, onGeneral: stuns }, // 伏地鸡
  1026: { enemy: { on: { shoot: shootNearestGeneral } }, onGeneral: weakens }, // 辣子鸡, and 恶龙火鸡 too

  // 炸鸡 and 轰炸鸡 lob a bomb at the next cell of their way.
  1011: {
    enemy: {
      on: { shoot: (cast) => shoot(cast, cast.caster.walker._roadArr[cast.caster.walker._roadIndex + 1]) },
    },
    shot: { flight: 'arc', spins: true },
    onGeneral: stuns,
  },
});
