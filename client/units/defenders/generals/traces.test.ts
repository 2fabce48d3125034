/** What each normal attack leaves on a chicken, held against what the general's skill page promises. */
import { generalNpc } from '#content/tables/generals/cast';
import { battle } from '#testing';
import { drill } from '#testing/drill';
import { expect, test } from 'vitest';
import { EnemyUnit } from '../../enemies/EnemyUnit.ts';
import { buffRow } from '../../rows.ts';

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
const promised: Record<number, [string, string?] | undefined> = {
  3: ['tossed'],
  4: ['smovespeed', 'frozen'],
  5: ['tfattack'],
  8: ['', 'stunned'],
  11: ['stunned'],
  13: ['cxbuff'],
  16: ['cxbuff', 'tfattack'],
  17: ['cxbuff', 'smovespeed'],
  18: ['', 'disarmed'],
  19: ['tossed', 'stunned'],
  20: ['', 'stunned'],
  21: ['pdefence'],
  22: ['', 'smovespeed'],
  24: ['pdefence'],
  25: ['liuxue'],
  26: ['reversed'],
  29: ['dliuxue', 'smovespeed'],
  33: ['pdefence'],
  35: ['stunned', 'tfattack'],
  36: ['', 'pdefence'],
  38: ['hooped', 'tfattack'],
  39: ['twitching'],
  40: ['tossed', 'smovespeed'],
  42: ['smovespeed'],
  43: ['dliuxue'],
  44: ['smovespeed'],
  45: ['', 'pdefence'],
  47: ['dliuxue', 'smovespeed'],
  53: ['', 'stunned'],
  55: ['', 'frozen'],
  56: ['smovespeed'],
  57: ['stunned'],
  58: ['', 'stunned'],
  59: ['', 'stunned'],
  60: ['smovespeed'],
  61: ['dliuxue', 'smovespeed'],
  63: ['tossed'],
};

test('every normal attack leaves what its text says, and nothing else', () => {
  const { player } = battle();
  const found: typeof promised = {};
  for (const { id } of generalNpc) {
    const [plain, trained] = [0, 1].map((rank) => {
      const d = drill(id, { player, rank });
      const enemy = d.dummies[0].node.require(EnemyUnit);
      const seen = new Set<string>();
      d.general._heroSxData.aspd = 300;
      d.battle.until(() => {
        for (const buff of enemy._buffArr) seen.add(buffRow(buff)?.type ?? '');
        for (const [state, holds] of Object.entries(states)) if (holds(enemy)) seen.add(state);
      }, 14);
      return [...seen].sort();
    });
    const added = trained.filter((trace) => !plain.includes(trace)).join(' ');
    expect(trained, `general ${id}`).toEqual(expect.arrayContaining(plain));
    if (trained.length > 0) found[id] = added ? [plain.join(' '), added] : [plain.join(' ')];
  }
  expect(found).toEqual(promised);
}, 240_000);

test("孙权's seal roots a chicken", () => {
  const { battle: fight, general: { node } } = drill(31, { dummies: [] });
  const enemy = fight.spawn(1, 1_000_000);
  enemy.showXY(60);
  enemy.node.setPosition(node.x, node.y - 116);
  fight.until(() => enemy.isHeld('root'));
  expect(enemy.isHeld('root')).toBe(true);
});
