/** 袁绍: shoots as many arrows as he happens to; his big skill grows with the nations on the field. */
import { playerRoster } from '#shared/generals/generalRoster';
import { chance } from '#engine';
import { countrymen } from '#rules/generals/team';
import { skillRules } from '../../registry.ts';
import { createBulletByNum } from '../shots/launchers.ts';

skillRules.define({
  552: {
    shoot(cast) {
      const { _ID, _isskillShow } = cast.general;
      createBulletByNum(cast, Math.max(1, chance.int(_isskillShow ? 0 : countrymen(playerRoster(), _ID), 7)));
    },
  },
  52: {
    // The skill itself gives one copy of the buff, so only the nations beyond the first add one.
    start({ general, buffs }) {
      const nations = new Set(general.field._szwjArr.map((ally) => ally._curHero.nation)).size;
      for (let copy = 1; copy < nations; copy++) general.addBuff(buffs[0]);
    },
  },
});
