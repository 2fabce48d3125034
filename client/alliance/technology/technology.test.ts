/*
 * Plays through the technology window against a test account, and checks both what is shown and
 * what the player's data say. The first test follows the resources through raising and resetting;
 * the second follows the bonus through leaving the alliance.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { itemType } from '#server/core/index';
import { featureBonus } from '#shared/generals/statBonuses';
import { controller } from '#testing';
import { openHall } from '#testing/alliance';

/**
 * A warrior without a nation or an id, so that differences between two calls come from the
 * technologies.
 */
const warriorBonus = () => featureBonus({ id: 0, job: 1, nation: 0, aspd: 0 });

function openWith(levels: number[], account: 'stage600' | 'stage2000' = 'stage600') {
  return openHall({
    account,
    prepare(context) {
      context.account.technology.levels[0] = levels;
      // Enough for three levels, which cost 900 together, but not for a fourth.
      context.account.items[itemType.leagueCoin] = 1000;
    },
  });
}

test('one click raises as far as the medals reach, and a reset gives all of them back', () => {
  const game = openWith([0, 0, 0, 0, 0, 0, 0]).tap('btn_technology');
  const { coin, power } = g_DataMgr.pinfo;
  expect(game.tap('btn_reset').sees('技能均为最低等级，无法重置')).toBe(true);
  game.tap('oneClick').tap('btn_raise').until(() => game.sees('等级：3'));
  // Each level is worth 0.8 here, so level 3 gives 2.4 and the next one 3.2.
  expect(game.texts('technologies')).toEqual(expect.arrayContaining(['3/30', '+2.4%', '+3.2%']));
  expect(g_DataMgr.pinfo).toMatchObject({ leagueCoin: 100, coin: coin - 30_000 });
  expect(g_DataMgr.pinfo.power).toBeGreaterThan(power);
  // With 100 medals left the fourth level is out of reach, so the tap only yields the tip.
  expect(game.wait(0.3).tap('btn_raise').sees('联盟勋章不足')).toBe(true);

  game.wait(2).tap('btn_reset').until(() => game.sees('免费')).tap('btnOK').acceptReward();
  expect(g_DataMgr.pinfo).toMatchObject({ leagueCoin: 1000, coin, power });
  // The first reset was free. This second one needs a raised level first, as a job at level 0
  // can't be reset.
  game.tap('btn_raise').wait(3).tap('btn_reset').until(() => game.find('btnOK'));
  expect(game.texts('cost')).toContain('50');
});

test('the seated generals and the power lose the bonus with the membership, but the levels stay', () => {
  const game = openWith([10, 3, 0, 0, 0, 0, 0], 'stage2000');
  const attack = () => controller()._szwjArr.reduce((sum, general) => sum + general._heroSxData.attack, 0);
  const member = { bonus: warriorBonus(), attack: attack(), power: g_DataMgr.pinfo.power };
  game.tap('btn_overview').tap('btn_exit').tap('btnOK').wait(0.5);

  // Ten levels at 0.8 make 8, and three levels of the second technology at 0.7 make 2.1. The
  // comparison is approximate because these are fractions.
  expect(member.bonus.attackNum - warriorBonus().attackNum).toBeCloseTo(8);
  expect(member.bonus.critdmg - warriorBonus().critdmg).toBeCloseTo(2.1);
  expect(attack()).toBeLessThan(member.attack);
  expect(g_DataMgr.pinfo.power).toBeLessThan(member.power);
  // Leaving only stops the levels from counting; they are kept for the next membership.
  expect(game.account.technology.levels[0]).toEqual([10, 3, 0, 0, 0, 0, 0]);
});
