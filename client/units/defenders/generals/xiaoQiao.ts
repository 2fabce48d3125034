/** 小乔: her whirlwind tosses one chicken up. */
import { HitFlag } from '../../records.ts';
import { skillRules } from '../../registry.ts';

skillRules.define({
  503: { shot: { flag: HitFlag.knockUp, upright: true }, hit: { whirl: 'xuanfeng' } },
});
