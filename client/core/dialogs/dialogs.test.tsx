/*
 * Drives the dialogs as a player would: a test starts the core, opens a window, taps nodes by
 * name, and then reads the texts or the mocked callbacks. Much here turns on order: a question
 * closes before its callback runs, and an alert may open again from its own answer. The last cases
 * measure a tooltip against the view and against its icon.
 */
import { expect, test, vi } from 'vitest';
import { intersects, overlapOf, VIEW } from '#engine';
import { ItemCell } from '#kit';
import { show, startCore } from '#testing';
import { g_DataMgr } from '../g_DataMgr.ts';
import { UIManager } from '../screens/UIManager.ts';
import { UI_Alert } from './UI_Alert.ts';
import { UI_Wanfa } from './UI_Wanfa.ts';

test.each([['btnOK', true], ['btnCancel', false], ['btn_back', false]])(
  '%s answers %s, after the question has gone',
  (button, ok) => {
    const player = startCore();
    // The mock returns whether the question still shows at the moment of the call, so the `false`
    // expected below proves that it closed first.
    const cbClick = vi.fn(() => UIManager.isShowing(UI_Alert));
    UI_Alert.show({ showCancel: true, cbClick });
    player.tap(button);
    expect(cbClick).toHaveBeenCalledExactlyOnceWith(ok);
    expect(cbClick).toHaveReturnedWith(false);
  },
);

test('a question shows only what it was given, and its check sets the flag', () => {
  const player = startCore();
  UI_Alert.show({ cost: [2, 0], jump: 1 });
  expect(player.wait(0.5).texts()).toEqual(['免费', '确定', '今日不再提示']);
  expect(player.find('prop')).toBeUndefined();
  // The comma expression taps and then reads the flag. Two rounds give true, then false, so the
  // check works as a toggle.
  expect([1, 2].map(() => (player.tap('jump'), g_DataMgr.pinfo.isBuyJump))).toEqual([true, false]);
});

test('an alert that is open takes new words and answers, even from its own answer', () => {
  const player = startCore();
  const stale = vi.fn();
  const last = vi.fn();
  UIManager.alert({ text: '一', okcall: stale, cancelcall: stale });
  // This answer opens the third alert while the second is being answered, so closing the second
  // must not take the third away.
  UIManager.alert({ text: '二', okcall: () => UIManager.alert({ text: '三', cancelcall: last }) });
  expect(player.texts()).toEqual(['二', '确定', '系统提示']);
  player.tap('btn_go');
  expect(player.sees('三')).toBe(true);
  player.tap('btn_back');
  expect([player.texts(), stale.mock.calls.length, last.mock.calls.length]).toEqual([[], 0, 1]);
});

test('the rules of the capsule machine list its odds, and give way to other rules', () => {
  const player = startCore();
  UI_Wanfa.show(14);
  expect(player.sees('夏侯渊:0.05%;  苍穹之光:0.08%')).toBe(true);
  UI_Wanfa.show(3);
  expect([player.find('UItwistEggExp'), player.sees('联盟规则')]).toEqual([undefined, true]);
});

test.each([[-300, 0], [300, 0], [0, 740]])(
  'the tooltip of an icon at %i, %i stays in the view and off the icon',
  (x, y) => {
    const player = startCore();
    const cell = show(<ItemCell item={[2, 1]} x={x} y={y} zIndex={-1} />);
    const tip = player.tap(cell).get('bg_tip').getWorldBox();
    // The overlap is as large as the tip only if no part of the tip lies outside the view.
    expect(overlapOf(tip, { x: 0, y: 0, ...VIEW })).toMatchObject({
      width: tip.width,
      height: expect.closeTo(tip.height),
    });
    expect(intersects(tip, cell.getWorldBox())).toBe(false);
    expect(player.tapAt({ x: 10, y: 10 }).find('bg_tip')).toBeUndefined();
  },
);
