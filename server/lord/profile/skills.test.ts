/*
 * Checks the skill requests: when a raise is refused, how skills enter and leave the slots, and
 * what a reset gives back and costs. The tests write the lord's state directly and then read the
 * replies.
 */
import { expect, test } from 'vitest';
import { TestPlayer } from '../../testPlayer.ts';
import type { LordSlice } from './slice.ts';

/**
 * The edit follows the login, so the given state is what the requests meet. Level 500 keeps the
 * lord's level out of the way unless a test lowers it.
 */
function playerWith(lord: Partial<LordSlice>, jade = 0) {
  const player = new TestPlayer();
  player.login();
  player.game.edit(({ account }) => {
    Object.assign(account.lord, { level: 500, talent: 9, ...lord });
    account.items[2] = jade;
  });
  return player;
}

// An unlearnt skill and one that does not exist get the same refusal.
test.each<[string, Partial<LordSlice>, number]>([
  ['尚未解锁', {}, 2],
  ['尚未解锁', {}, 99],
  ['不得大于主公等级', { level: 50, skillLevels: { 1: 50 } }, 1],
  ['技能点不足', { talent: 1, skillLevels: { 1: 101 } }, 1],
  ['最高等级', { skillLevels: { 8: 120 } }, 8],
])('a raise is refused: %s', (reason, lord, id) => {
  expect(() => playerWith(lord).ask('UpSkill', { id })).toThrow(reason);
});

test('a skill takes one open slot, and only a skill that is cast', () => {
  const player = playerWith({ szSkill: [1, 0, -1], skillLevels: { 1: 1, 2: 1, 3: 1, 8: 1 } });
  const put = (id: number, isPutOn = true) => player.ask('PutOnSkill', { id, isPutOn }).szSkill;
  expect(() => put(8)).toThrow('被动技能');
  expect(() => put(4)).toThrow('尚未解锁');
  expect([put(1), put(2)]).toEqual([[1, 0, -1], [1, 2, -1]]);
  expect(() => put(3)).toThrow('技能槽已满');
  // Taking out skill 1 a second time changes nothing, and skill 3 then takes the slot it left.
  expect([put(1, false), put(1, false), put(3)]).toEqual([[0, 2, -1], [0, 2, -1], [3, 2, -1]]);
});

test('a reset returns exactly what the raises took, and is never free or in vain', () => {
  const player = playerWith({ talent: 1000, talentResetNum: 7, skillLevels: { 1: 1, 8: 1 } }, 599);
  expect(() => player.ask('ResetSkill', {})).toThrow('无需重置');
  // Enough raises to pass level 100, so that the refund has to add up costs over many levels for
  // both an active and a passive skill.
  for (let i = 0; i < 102; i++) for (const id of [1, 8]) player.ask('UpSkill', { id });
  expect(player.ask('ResetSkill', {}).skillLvMap).toEqual([{ key: 1, value: 1 }, { key: 8, value: 1 }]);
  player.ask('UpSkill', { id: 1 });
  expect(() => player.ask('ResetSkill', {})).toThrow('妖鸡玉不足');
  // The first reset took 300 of the 599 jade and restored all 1000 points, of which one raise then
  // took 1. The count stands at 8, not 9, although the refused reset had already raised it: a
  // refusal undoes such changes.
  expect(player.login()).toMatchObject({ talent: 999, yxCoin: 299, talentResetNum: 8 });
});
