/*
 * Checks when the reward windows can be closed, what they show next and how often their callbacks
 * run. Each test starts its own game, opens a window as other code would, and moves time on by
 * hand with `wait`. Delays in the windows and waits in the tests therefore belong together: change
 * one, and the other must follow.
 */
import { expect, test, vi } from 'vitest';
import { stage } from '#engine';
import type { AwardPair } from '#rules/items';
import { startCore, startGame } from '#testing';
import { startIn, WeChatDouble } from '#testing/hosts/index';
import { UIManager } from '../screens/UIManager.ts';
import { Tool } from '../Tool.ts';
import { showReward } from './showReward.ts';

const coins = (getNum: number) => [{ propType: 1, getNum }];
const corner = { x: 20, y: 20 };

// The two rows take both sides of the lock's `Math.max`: 0.2 for one prize is raised to 0.4, while
// 7 prizes give 1.4.
test.each([[1, 0.4], [7, 1.4]])(
  '%i prizes hold the popup for %d s',
  (count, seconds) => {
    const player = startCore();
    Tool.showAward(Array.from({ length: count }, (): AwardPair => [1, 10]));
    // The tap just before the lock ends must be ignored, not remembered; it takes a second tap to
    // close the popup.
    expect(player.wait(seconds - 0.1).tapAt(corner).find('getAward')).toBeDefined();
    expect(player.tapAt(corner).find('getAward')).toBeUndefined();
  },
);

test('a reward that comes during another is shown next, whatever closes the first', () => {
  const player = startCore();
  const onClose = vi.fn();
  showReward({ entries: coins(5) });
  showReward({ entries: coins(20), multiplier: 2, onClose });
  expect(player.wait(1).sees('×40')).toBe(false);
  // This closes the first popup without `finish`. The second must wait a step before it opens, or
  // the same `hideAll` could take it along.
  UIManager.hideAll();
  expect(player.wait(1).sees('×40')).toBe(true);
  player.tap('btn_true');
  expect(onClose).toHaveBeenCalledOnce();
});

test.each([false, true])('the battle goes on once after its reward (closed early: %s)', (early) => {
  const player = startCore();
  const gameOver = vi.fn();
  showReward({ entries: coins(5), autoClose: true, gameOver });
  // At 0.5 seconds the lock of 0.4 is over, but the popup's own closing at 1 is still pending.
  if (early) player.wait(0.5).tapAt(corner);
  expect(player.wait(1.1).find('getAward')).toBeUndefined();
  // After an early tap the wait runs past that pending moment, so a timer that outlived the window
  // would show up as a second call.
  expect(gameOver).toHaveBeenCalledOnce();
});

// No popup opens here, so no closing can run `onClose`; `showReward` has to call it itself.
test('an empty reward shows nothing and goes on', () => {
  const player = startCore();
  const onClose = vi.fn();
  showReward({ entries: [], onClose });
  expect([player.step().find('getAward'), onClose.mock.calls.length]).toEqual([undefined, 1]);
});

test('in a host, only a video that is watched to its end asks for the reward again', () => {
  const host = new WeChatDouble();
  const game = startIn(host);
  const double = vi.fn();
  showReward({ entries: coins(5), double });
  // The order matters: the video that is broken off leaves the popup open, and the second round
  // taps the button of that same popup.
  const outcomes = [false, true].map((isEnded) => {
    game.wait(0.5).tap('btn_double').wait(1);
    host.endVideo({ isEnded });
    return [double.mock.calls.length, !!game.wait(0.5).find('getAward')];
  });
  expect(outcomes).toEqual([[0, true], [1, false]]);
});

test('dealt cards wait for their chest, and introduce a new general', () => {
  const game = startGame();
  const entries = [101, 163, 101].map((propType) => ({ propType, getNum: 1 }));
  UIManager.showPrefab('prefab/hall/getBuyAward', (popup) => popup.initGetCard(entries, 3, [63]));
  // The cards are dealt at 2.1 seconds, so after 2 the panel that holds `awardNode` is still
  // inactive.
  expect(game.wait(2).find('awardNode')).toBeUndefined();
  // The last of three cards starts 0.3 seconds after the deal, and the new general is introduced
  // 0.3 after that. The test waits for that window to come and go before it taps the button
  // beneath.
  game.until(() => game.find('getCard')).until(() => !game.find('getCard'));
  expect(game.tap('getBuyAward/btn_true').find('getBuyAward')).toBeUndefined();
});

// The three roads share no handler. They meet in `hide`, whose `onDispose` opens the popup with
// the items.
test.each(['tap', 'hideAll', 'a change of scene'])(
  'a purchase waits a second, and shows its items when closed by %s',
  (road) => {
    const player = startCore();
    UIManager.showPrefab('prefab/hall/getBuy', (splash) => splash.initgetAward('超值基金', [[2, 300]]));
    // The tap at 0.5 seconds must do nothing, because `block` gets its handler only after a
    // second.
    player.wait(0.5).tapAt(corner).wait(0.5);
    expect(player.sees('超值基金')).toBe(true);
    if (road === 'tap') player.tapAt(corner);
    else if (road === 'hideAll') UIManager.hideAll();
    else stage.loadScene('Blank');
    expect(player.wait(1).sees('×300')).toBe(true);
  },
);
