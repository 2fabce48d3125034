/*
 * Runs the damage formula through a table of cases, and the armour constant through another. A
 * case names only what differs from a plain hit, which has an attack of 1000, no armour, no
 * critical chance and a multiplier of 1, and so deals 1000. The buffs come from a small list that
 * stands in for the game's own.
 */
import { formula } from '#content/tables/battle/formula';
import type { BuffKind, BuffRow } from '#content/tables/generals/skillTypes';
import { vv } from '#core/vv';
import { startEngine } from '#testing';
import { expect, it } from 'vitest';
import type { AttackStats, DefenceStats, HitResult, StrikingSkill } from '../../units/records.ts';
import { armourConstant, getAttackNum } from './damage.ts';

const buff = (id: number, type: BuffKind, value: number, more: Partial<BuffRow> = {}): BuffRow => (
  { id, name: '', type, value, time: 0, ...more }
);

/**
 * The cases refer to these rows by id. Chances are 0, 100 or 101, so that no result hangs on luck.
 * The id 12703 can't be changed freely, because the formula itself looks for it.
 */
const buffs = [
  buff(1, 'attack', 50),
  buff(2, 'attack', 50, { open: true }),
  buff(3, 'sattack', 20),
  buff(4, 'pdefence', 25, { attType: 'add' }),
  buff(5, 'pdefence', 20, { attType: 'add', monomer: 2, max: 5 }),
  buff(6, 'pdefence', 50),
  buff(7, 'defence', 40),
  buff(8, 'glvAttack', 150, { glv: 0 }),
  buff(9, 'glvAttack', 50, { glv: 100, typeA: 'pdefence', valueA: 100, Unlock: 1 }),
  buff(10, 'jianbj', 50),
  buff(11, 'cx', 30),
  buff(12, 'mz', 101),
  buff(13, 'jsAttack', 35),
  buff(14, 'glvxy', 0, { glv: 100, time: 2 }),
  buff(15, 'crit', 0, { attType: 'Trueinjury' }),
  buff(12703, 'crit', 0),
];

/**
 * The default skill is a normal attack. A case for a big skill must replace both id and name,
 * since the formula picks the multiplier by the id but the step for buffs by the name.
 */
interface Case {
  by?: Partial<AttackStats>;
  on?: Partial<DefenceStats>;
  skill?: Partial<StrikingSkill>;
  followUp?: boolean;
}

/**
 * This armour equals the constant of 7000 passed to each hit, so an unbroken one lets 7000 / 14000
 * through, which is half.
 */
const armoured = (..._buffArr: number[]) => ({ armor: 7000, _buffArr });

/**
 * Some results traced: two gains of 50 % and a loss of 20 % make 1000 + 500 + 500 - 200 = 1800,
 * while the ids 0 and 99 have no row and are skipped. Three breaks of 25 leave 1750 armour, and
 * 7000 / 8750 of 1000 is 800. A plain break of 50 leaves 3500, which gives 666 after rounding
 * down. The follow-up takes 50 % and then 30 %, so 150.
 */
const cases: [string, Case, number | Partial<HitResult>][] = [
  ['armour as high as the constant halves a hit', { on: armoured() }, 500],
  ['a break beyond 100 adds damage', { by: { _equipBuff: 130 }, on: armoured() }, 1060],
  ["the lord's skills ignore armour", { on: armoured(), skill: { heroSkill: 1 } }, 1000],
  ['so do true hits', { by: { _buffArr: [15] }, on: armoured() }, 1000],
  ['gains and losses count from the base; a closed buff not at all', {
    by: { _buffArr: [1, 1, 2, 3, 0, 99] },
  }, 1800],
  ['the switch opens it', { by: { _buffArr: [2], _skillBuffOpen: true } }, 1500],
  ['three breaks stack, the fourth adds nothing', { on: armoured(4, 4, 4, 4) }, 800],
  ['a personal break is nothing to others', { on: armoured(5, 5, 5, 5) }, 500],
  [
    'and stacks to its own cap for its owner',
    { on: armoured(5, 5, 5, 5, 5, 5), skill: { buffid: [[5]] } },
    1000,
  ],
  ['the same plain break counts once', { on: armoured(6, 6) }, 666],
  ['reductions add up', { on: { _buffArr: [7], _subAttackGK: 10 } }, 500],
  ['a hit is at least 1', { on: { _buffArr: [7, 7, 7] } }, 1],
  ['also a miss', { by: { _buffArr: [12], crit: 100 } }, { rattack: 1, bj: false }],
  ['a chance attack that fails', { by: { _buffArr: [8] } }, { rattack: 1000, bj: false }],
  [
    'sure aim never fails, and counts as critical',
    { by: { _buffArr: [8, 12703] } },
    { rattack: 1500, bj: true },
  ],
  ['its second effect waits for its level', { by: { _buffArr: [9] }, on: armoured() }, 750],
  ['and then breaks the armour', { by: { _buffArr: [9], _sLevel: 4 }, on: armoured() }, 1500],
  ['a critical hit, dampened', { by: { crit: 100, critdmg: 200 }, on: { _buffArr: [10] } }, 1500],
  ['resisted', { by: { crit: 100, critdmg: 200 }, on: { _subCritGK: 100 } }, 1000],
  ['a first blow is whole', { by: { _buffArr: [11] } }, 1000],
  ['a follow-up and a later pulse are shares', { by: { _buffArr: [11], shResult: 50 }, followUp: true }, 150],
  ['splash and stun come along', { skill: { buffid: [[13, 14]] } }, { jsAttack: 350, xyID: 2 }],
  ['a normal attack stops at its second entry', { by: { _sLevel: 7 }, skill: { result: [1, 2, 3] } }, 2000],
  ['and takes no buffs past its list', { by: { _sLevel: 1 }, skill: { buffid: [[1]] } }, 1000],
  [
    'a big skill counts from level 3',
    { by: { _sLevel: 4 }, skill: { id: 7, name: '', result: [1, 2, 3] } },
    2000,
  ],
  ['up to its last entry', { by: { _sLevel: 7 }, skill: { id: 7, name: '', result: [1, 2, 3] } }, 3000],
];

it.each(cases)('%s', (_, { by, on, skill, followUp = false }, expected) => {
  startEngine();
  // Set after startEngine and before the hit, because the formula finds its rows through
  // vv.gameMgr.
  vv.gameMgr.buffList = buffs;
  const result = getAttackNum(
    { attack: 1000, crit: 0, critdmg: 150, _buffArr: [], _sLevel: 0, ...by },
    { armor: 0, ampA: 0, _subAttackGK: 0, _subCritGK: 0, _buffArr: [], ...on },
    { id: 501, name: '普攻', result: 1, ...skill },
    followUp,
    7000,
  );
  // A bare number checks rattack alone, and an object only the fields it names.
  expect(result).toMatchObject(typeof expected === 'number' ? { rattack: expected } : expected);
});

// Only mode 1 looks at the stages, and its ranges include both ends: 150 still gives 7000, 151
// already 8000.
it.each([
  [1, 0, 30_000],
  [1, 150, 7000],
  [1, 151, 8000],
  [1, 32_611, 30_000],
  [2, 100, 30_000],
  [7, 100, 150_000],
  [8, 100, 50_000],
])('the armour constant of mode %i after %i stages is %i', (mode, gkNum, constant) => {
  expect(armourConstant(mode, gkNum, formula)).toBe(constant);
});
