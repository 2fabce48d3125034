/** What each normal attack leaves on a chicken, held against what the general's skill page promises. */
import { generalNpc } from '#content/tables/generals/cast';
import { battle } from '#testing';
import { drill } from '#testing/drill';
import { expect, test } from 'vitest';
import { EnemyUnit } from '../../enemies/EnemyUnit.ts';
import { buffRow } from '../../rows.ts';

/**
 * Effects read off the enemy itself instead of its buff list. The keys must be the same words that
 * `promised` uses.
 */
const states: Record<string, (enemy: EnemyUnit) => boolean> = {
  stunned: ({ controls }) => controls.isStunned,
  frozen: ({ controls }) => controls.isFrozen,
  disarmed: ({ controls }) => controls.isDisarmed,
  tossed: ({ controls }) => controls._isJump,
  hooped: ({ controls }) => controls.isHeld('hoop'),
  twitching: ({ controls }) => controls.isHeld('paralysis'),
  reversed: ({ walker }) => walker._isCF,
};

/** By general: what his attack leaves at rank 0, and what rank 1 adds. Whoever is missing leaves nothing. */
const promised: Record<string, [string, string?] | undefined> = {
  小乔: ['tossed'],
  甄姬: ['smovespeed', 'frozen'],
  董卓: ['tfattack'],
  刘备: ['', 'stunned'],
  貂蝉: ['stunned'],
  周瑜: ['cxbuff'],
  陆逊: ['cxbuff', 'tfattack'],
  黄盖: ['cxbuff', 'smovespeed'],
  蔡文姬: ['', 'disarmed'],
  周泰: ['tossed', 'stunned'],
  许褚: ['', 'stunned'],
  文聘: ['pdefence'],
  张辽: ['', 'smovespeed'],
  司马懿: ['pdefence'],
  典韦: ['liuxue'],
  诸葛亮: ['reversed'],
  沙摩柯: ['dliuxue', 'smovespeed'],
  太史慈: ['pdefence'],
  孟获: ['stunned', 'tfattack'],
  祝融: ['', 'pdefence'],
  庞统: ['hooped', 'tfattack'],
  郭嘉: ['twitching'],
  徐庶: ['tossed', 'smovespeed'],
  丁奉: ['smovespeed'],
  曹休: ['dliuxue'],
  孙策: ['smovespeed'],
  张任: ['', 'pdefence'],
  华佗: ['dliuxue', 'smovespeed'],
  孙尚香: ['', 'stunned'],
  孙坚: ['', 'frozen'],
  左慈: ['smovespeed'],
  姜维: ['stunned'],
  刘禅: ['', 'stunned'],
  马岱: ['', 'stunned'],
  曹植: ['smovespeed'],
  吴国太: ['dliuxue', 'smovespeed'],
  高顺: ['tossed'],
};

test('every normal attack leaves what its text says, and nothing else', () => {
  const { player } = battle();
  const found: typeof promised = {};
  for (const { id, name } of generalNpc) {
    // Rank 0 and rank 1 each get a drill of their own, so nothing left on the first enemy can
    // count for the second.
    const [plain, trained] = [0, 1].map((rank) => {
      const d = drill(id, { player, rank });
      const enemy = d.dummies[0].node.require(EnemyUnit);
      // Gathers over the whole run, because a short stun or toss would be gone again by the end.
      const seen = new Set<string>();
      // A high attack speed gives effects that depend on luck many more rolls within the run.
      d.general._heroSxData.aspd = 300;
      // The callback returns nothing, so it never ends the run early; it is here only to look at
      // the enemy again and again.
      d.battle.until(() => {
        for (const buff of enemy._buffArr) seen.add(buffRow(buff)?.type ?? '');
        for (const [state, holds] of Object.entries(states)) if (holds(enemy)) seen.add(state);
      }, 14);
      return [...seen].sort();
    });
    // For 甄姬 the plain list is smovespeed and the trained one frozen and smovespeed, so frozen is
    // what rank 1 adds.
    const added = trained.filter((trace) => !plain.includes(trace)).join(' ');
    // Rank 1 may add effects but must not lose one that rank 0 has.
    expect(trained, name).toEqual(expect.arrayContaining(plain));
    if (trained.length > 0) found[name] = added ? [plain.join(' '), added] : [plain.join(' ')];
  }
  expect(found).toEqual(promised);
}, 240_000);

test("孙权's seal roots a chicken", () => {
  // Without dummies the enemy spawned below is his only target. It is stunned for 60 and put one
  // row of 116 beneath him, so that it stays within reach.
  const { battle: fight, general: { node } } = drill(31, { dummies: [] });
  const enemy = fight.spawn(1, 1_000_000);
  enemy.showXY(60);
  enemy.node.setPosition(node.x, node.y - 116);
  fight.until(() => enemy.isHeld('root'));
  expect(enemy.isHeld('root')).toBe(true);
});
