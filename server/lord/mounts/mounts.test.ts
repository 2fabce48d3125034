/*
 * Plays the mount requests through a test player, from the refusals to the exact refund of a
 * reset. Each test starts from a lord with one mount, whose level and shards it sets itself.
 */
import { expect, test } from 'vitest';
import type { HorseData } from '#protocol/messages/common';
import { itemType } from '../../core/index.ts';
import { TestPlayer } from '../../testPlayer.ts';

const id = 501101;

/**
 * Stage 260 opens the stud farm. The given fields are spread last, so they replace the defaults,
 * even the mount's id.
 */
function rider(lordLevel: number, horse: Partial<HorseData>): TestPlayer {
  const player = new TestPlayer();
  player.game.edit(({ account }) => {
    account.gkNum = 260;
    account.items[itemType.horseSoul] = 10_000;
    Object.assign(account.lord, { level: lordLevel, horses: [{ sID: id, sLv: 1, sNum: 0, ...horse }] });
  });
  player.login();
  return player;
}

// The requests name the usual mount, so the last row, whose lord owns another one, meets the
// refusal for a missing mount.
test.each(
  [
    ['LevelUpMount', 30, { sLv: 30 }, '不能超过主公等级'],
    ['LevelUpMount', 99, { sLv: 40 }, '需要先进阶'],
    ['LevelUpMount', 999, { sLv: 320 }, '已满级'],
    ['AdvanceMount', 99, { sLv: 39, sNum: 5 }, '等级不足'],
    ['AdvanceMount', 99, { sLv: 40, sNum: 4 }, '碎片不足'],
    ['AdvanceMount', 49, { sLv: 40, sNum: 5 }, '需要达到50'],
    ['AdvanceMount', 999, { sLv: 320, sNum: 99 }, '已满阶'],
    ['ResetMount', 99, { sLv: 1 }, '无法重置'],
    ['RideMount', 99, { sID: 501201 }, '尚未拥有'],
  ] as const,
)('%s is refused to a lord of level %d with %o', (call, lordLevel, horse, reason) => {
  expect(() => rider(lordLevel, horse).ask(call, { id, lv: 1 })).toThrow(reason);
});

// The advance takes 5 of the 6 shards, and the reset brings them back. The 7488 soul is four
// fifths of the 9360 spent.
test('a reset returns all shards and four fifths of the horse soul', () => {
  const player = rider(50, { sLv: 39, sNum: 6 });
  expect(player.ask('LevelUpMount', { id, lv: 1 }).horseSoul).toBe(430);
  expect(player.ask('AdvanceMount', { id }).horseData).toEqual({ sID: id, sLv: 41, sNum: 1 });
  expect(player.ask('ResetMount', { id }))
    .toEqual({ horseData: { sID: id, sLv: 1, sNum: 6 }, horseSlice: 5, award: { horseSoul: 7488 } });
});

test('shards that are named twice are not decomposed twice', () => {
  const player = rider(1, { sNum: 3 });
  // The first pair would leave one shard, too few for the second. That three can still be
  // decomposed afterwards shows that the refusal undid the first pair.
  expect(() => player.ask('DecomposeMounts', { horses: [[id, 2], [id, 2]] })).toThrow('碎片不足');
  expect(player.ask('DecomposeMounts', { horses: [[id, 3]] }).award).toEqual({ horseSoul: 150 });
});
