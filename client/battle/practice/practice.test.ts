/*
 * Tests the skill show through featureServices.showSkills, the way other features open it. The
 * real battle must freeze behind it and resume afterwards, each general in the table must be able
 * to hurt the dummies, and these must carry no resistances.
 */
import { expect, test } from 'vitest';
import { G } from '#core/G';
import { UIManager } from '#core/screens/UIManager';
import { connection } from '#net/connection';
import { featureServices } from '#shared/featureServices';
import { battle, startGame } from '#testing';
import { EnemyUnit } from '../../units/enemies/EnemyUnit.ts';

test.each(['its button', 'closing all'])(
  'the real battle stands still, and goes on as it was after %s',
  (way) => {
    const { player, field } = battle({ stage: 12, seats: { 4: 1 }, speed: 2 }).run(2);
    const state = () => [
      field._monsterArr.map(({ node }) => node.position),
      field.g_skillNum,
      connection.DamageMax,
      field.speedRate,
    ];
    featureServices.showSkills?.(53);
    const before = state();
    player.wait(30);
    // The last entry makes sure that enemies are there, as two empty lists of positions would be
    // equal without proving anything.
    expect([state(), field.outcome, field._monsterArr.length > 0]).toEqual([before, undefined, true]);

    if (way === 'its button') player.tap('skillShow/btn_back');
    else UIManager.hideAll();
    player.wait(0.5);
    expect([field._pauseCount, field.speedRate, player.find('skillShow')]).toEqual([0, 2, undefined]);
    // An enemy that has moved shows that the battle really runs again, beyond its pause count
    // being back at 0.
    expect(state()[0]).not.toEqual(before[0]);
  },
);

test('every general hurts the dummies, and they do not pile up', () => {
  const game = startGame();
  // Looked up anew at each call, because dummies keep arriving during the waits.
  const dummies = () => game.findAll('skillShow/monster').map((node) => node.require(EnemyUnit));
  for (const { id } of Object.values(G.gc.hero)) {
    featureServices.showSkills?.(id);
    game.wait(3).until(() => dummies().some((dummy) => dummy._curHP < dummy._maxHP), 6);
  }
  featureServices.showSkills?.(1);
  // In 60 seconds about 40 waves of four set out, some 160 dummies, so fewer than 50 present means
  // that they also leave.
  expect([game.wait(60).find('wjString')?.getString(), dummies().length < 50]).toEqual(['', true]);
});

test('the dummies resist neither damage nor critical hits', () => {
  const { player } = battle();
  featureServices.showSkills?.(1);
  const [dummy] = player.wait(1).findAll('skillShow/monster');
  expect(dummy.require(EnemyUnit)._heroSxData).toMatchObject({ _subAttackGK: 0, _subCritGK: 0 });
});
