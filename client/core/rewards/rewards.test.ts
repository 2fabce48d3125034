import { expect, test, vi } from 'vitest';
import { stage } from '#engine';
import type { AwardPair } from '#rules/items';
import { startCore, startGame } from '#testing';
import { startIn, WeChatDouble } from '#testing/hosts/index';
import { g_DataMgr } from '../g_DataMgr.ts';
import { UIManager } from '../screens/UIManager.ts';
import { Tool } from '../Tool.ts';
import { showReward } from './showReward.ts';

const coins = (getNum: number) => [{ propType: 1, getNum }];
const corner = { x: 20, y: 20 };

test.each([[1, 0.4], [7, 1.4]])(
  '%i prizes are credited at once, and hold the popup for %d s',
  (count, seconds) => {
    const player = startCore();
    Tool.showAward(Array.from({ length: count }, (): AwardPair => [1, 10]));
    expect(g_DataMgr.pinfo.coin).toBe(10 * count);
    expect(player.wait(seconds - 0.1).tapAt(corner).find('getAward')).toBeDefined();
    expect(player.tapAt(corner).find('getAward')).toBeUndefined();
    expect(g_DataMgr.pinfo.coin).toBe(10 * count);
  },
);

test('a reward that comes during another is credited at once and shown next, whatever closes the first', () => {
  const player = startCore(), onClose = vi.fn();
  showReward({ entries: coins(5) });
  showReward({ entries: coins(20), multiplier: 2, onClose });
  expect([g_DataMgr.pinfo.coin, player.wait(1).sees('×40')]).toEqual([45, false]);
  UIManager.hideAll();
  expect(player.wait(1).sees('×40')).toBe(true);
  player.tap('btn_true');
  expect([g_DataMgr.pinfo.coin, onClose.mock.calls.length]).toEqual([45, 1]);
});

test.each([false, true])('the battle goes on once after its reward (closed early: %s)', (early) => {
  const player = startCore(), gameOver = vi.fn();
  showReward({ entries: coins(5), autoClose: true, gameOver });
  if (early) player.wait(0.5).tapAt(corner);
  expect(player.wait(1.1).find('getAward')).toBeUndefined();
  expect(gameOver).toHaveBeenCalledOnce();
});

test('what is credited already is only shown; nothing at all shows nothing and goes on', () => {
  const player = startCore(), onClose = vi.fn();
  showReward({ entries: [], onClose });
  expect([player.step().find('getAward'), onClose.mock.calls.length]).toEqual([undefined, 1]);
  Tool.showCreditedAward([[1, 5]]);
  expect([player.wait(1).sees('×5'), g_DataMgr.pinfo.coin]).toEqual([true, 0]);
});

test('the double key credits once more', () => {
  const player = startCore();
  showReward({ entries: coins(5), double: true });
  expect([player.wait(0.3).tap('btn_double').find('getAward'), g_DataMgr.pinfo.coin]).toEqual([
    undefined,
    10,
  ]);
});

test('in a host, only a video that is watched to its end doubles the reward', () => {
  const host = new WeChatDouble(), game = startIn(host), before = g_DataMgr.pinfo.coin;
  showReward({ entries: coins(5), double: true });
  const outcomes = [false, true].map((isEnded) => {
    game.wait(0.5).tap('btn_double').wait(1);
    host.endVideo({ isEnded });
    return [g_DataMgr.pinfo.coin - before, !!game.wait(0.5).find('getAward')];
  });
  expect(outcomes).toEqual([[5, true], [10, false]]);
});

test('dealt cards wait for their chest, introduce a new general, and are credited as they close', () => {
  const game = startGame(), owns = () => g_DataMgr.generalRecord(63)?.getType;
  const entries = [101, 163, 101].map((propType) => ({ propType, getNum: 1 }));
  UIManager.showPrefab('prefab/hall/getBuyAward', (popup) => popup.initGetCard(entries, 3));
  expect(game.wait(2).find('awardNode')).toBeUndefined();
  game.until(() => game.find('getCard')).until(() => !game.find('getCard'));
  expect(owns()).toBe(0);
  game.tap('getBuyAward/btn_true');
  expect(owns()).toBe(1);
});

test.each(['tap', 'hideAll', 'a change of scene'])(
  'a purchase waits a second, and hands over its items when closed by %s',
  (road) => {
    const player = startCore();
    UIManager.showPrefab('prefab/hall/getBuy', (splash) => splash.initgetAward('超值基金', [[2, 300]]));
    player.wait(0.5).tapAt(corner).wait(0.5);
    expect([player.sees('超值基金'), g_DataMgr.pinfo.yxCoin]).toEqual([true, 0]);
    if (road === 'tap') player.tapAt(corner);
    else if (road === 'hideAll') UIManager.hideAll();
    else stage.loadScene('Blank');
    expect([player.wait(1).sees('×300'), g_DataMgr.pinfo.yxCoin]).toEqual([true, 300]);
  },
);
