/*
 * Checks when a feature counts as open and what a numbered jump does, by way of `X.isUnlockModel`
 * and `Tool.jumpTo`. Mocked tips, probe targets and the calling window push to the one array
 * `told`, so a single comparison covers both what happened and in which order. Tests that read
 * `told` call `start` first, which sets up the player and empties the record.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { logIn, startCore, startEngine } from '#testing';
import { G } from '../G.ts';
import { defineJumpTarget, Tool } from '../Tool.ts';
import { vv } from '../vv.ts';
import { X } from '../X.ts';
import { jumps } from './jumpTable.ts';

/** Tips and openings, in order. */
const told: string[] = [];
let closeTarget: (() => void) | undefined;

const probed = ['UI_Shop', 'UI_Heishi', 'UI_houseScens', 'UI_PreciousDeposits'] as const;
const restores = probed.map((name) =>
  defineJumpTarget(name, {
    // Only a jump marked `isEvent` looks at this span, so the other probes open whatever the time.
    event: () => ({ startTime: 100, endTime: 200 }),
    open(page, opened, closed) {
      told.push(`${name} ${page}`);
      closeTarget = closed;
      opened();
    },
  })
);
afterAll(() => restores.forEach((restore) => restore()));

function start(gkNum: number, offBuy = 1): void {
  startEngine();
  logIn({ gkNum, offBuy });
  // Emptied in place, because the probes and mocks hold on to this same array.
  told.length = 0;
  vi.spyOn(vv.configMgr, 'addTips').mockImplementation((text) => told.push(text));
}

test.each([
  ['Alliance', 119, 1, false, ['通关120关解锁']],
  ['Alliance', 120, 0, true, []],
  ['LimitedTime', 30, 0, false, []],
  ['LimitedTime', 30, 1, true, []],
  ['unheardOf', 0, 0, true, []],
])('%s after %d stages with offBuy %d is open: %s', (feature, stages, offBuy, open, tips) => {
  start(stages, offBuy);
  expect([X.isUnlockModel(feature, true), told]).toEqual([open, tips]);
});

// Stages are compared before `offBuy`: 20001 gives a tip at 4 stages, but at 5 with `offBuy` 0 it
// stops silently.
test.each([
  [10301, 150, 1, ['竞技场未解锁']],
  ['20001', 4, 1, ['商城-妖鸡玉未解锁']],
  ['20001', 5, 0, []],
  [20012, 5, 1, ['UI_Shop 3,1']],
  [20006, 200, 1, ['通关260关解锁']],
  [10602, 20, 1, ['UI_Heishi 3', 'caller closed']],
  [10000, 0, 1, ['caller closed']],
  ['', 999, 1, []],
])('jump %s after %d stages with offBuy %d: %j', (jump, stages, offBuy, expected) => {
  start(stages, offBuy);
  Tool.jumpTo(jump, { from: { isOpen: true, hide: () => told.push('caller closed') } });
  expect(told).toEqual(expected);
});

test('an event opens from its start until just before its end', () => {
  start(20);
  // The loop assigns `G.time` itself; of the three moments only 100 lies within 100 to 200, whose
  // end is excluded.
  for (G.time of [99, 100, 200]) Tool.jumpTo(20008);
  expect(told).toEqual(['活动暂未开启', 'UI_PreciousDeposits undefined', '活动暂未开启']);
});

// 20002 lacks `closesCaller`, so `jumpTo` hands `closeback` to the target.
test('a caller that stays open hears when the target closes', () => {
  start(5);
  Tool.jumpTo(20002, { closeback: () => told.push('back') });
  closeTarget?.();
  expect(told).toEqual(['UI_Shop undefined', 'back']);
});

test('the tables name only jumps that exist', () => {
  startCore();
  const used = [
    ...X.getjsonArr(G.gc.Item).map(({ useAdd }) => useAdd),
    ...X.getjsonArr(G.gc.Mission).map(({ UIForm }) => UIForm),
  ];
  expect(used.filter((jump) => jump && !jumps[jump])).toEqual([]);
});
