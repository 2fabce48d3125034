/*
 * Guards the links between the enemy tables, which refer to each other by bare numbers that the
 * type checker cannot follow.
 */
import { expect, test } from 'vitest';
import { monstArr } from './index.ts';
import { enemyBuffs, enemySkills } from './skills.ts';

/**
 * Both ends count: `span(1, 33)` gives 33 ids.
 */
const span = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

test('the ids that stages and modes rely on are all there, once', () => {
  // The comparison is ordered, so it also catches duplicates and a lost sort.
  expect(monstArr.map(({ id }) => id)).toEqual([...span(1, 33), ...span(100, 142), ...span(498, 539)]);
  expect(enemySkills.map(({ id }) => id)).toEqual([1001, 1002, ...span(1004, 1064), ...span(5001, 5035)]);
  expect(new Set(enemyBuffs.map(({ id }) => id)).size).toBe(enemyBuffs.length);
});

test('every skill and summon that is named has a row, and every fence breaker hurts fences', () => {
  const skills = monstArr.flatMap((
    { Skill, buffid = [], AuraSkill = [] },
  ) => [...Skill, ...buffid, ...AuraSkill]);
  // `mid` may be a list, which `flatMap` flattens; `zhID` counts only without it.
  const summons = enemyBuffs.flatMap(({ mid, zhID }) => mid ?? zhID ?? []);
  // -1 is an empty slot and needs no row.
  expect(skills.filter((id) => id !== -1 && !enemySkills.some((skill) => skill.id === id))).toEqual([]);
  expect(summons.filter((id) => !monstArr.some((row) => row.id === id))).toEqual([]);
  expect(monstArr.filter(({ attackType, roadatk }) => attackType === 1 && roadatk <= 0)).toEqual([]);
});
