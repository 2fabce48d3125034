/*
 * Tests the camp gates from the challenge screen through battle, pass and purchase, and over the
 * days in which the gates take turns. Most tests play against the real test server; where a
 * special reply is needed, the frame or the whole answer is replaced. Red dots and hidden nodes
 * are checked with `find`, which doesn't return inactive nodes.
 */
import { expect, test } from 'vitest';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { codeOf } from '#protocol/calls';
import { encodeFrame, encodeJson } from '#protocol/frame';
import { CampGates } from '#protocol/messages/modes/gates';
import { secondsADay } from '#server/core/index';
import { controller, startGame } from '#testing';
import { endBattle, fightChallenge, openChallenge } from '#testing/expedition';
import { standInReply } from '#testing/standIns';

const withPrestige = (prestige: number) =>
  startGame({
    account: 'stage2000',
    prepare(context) {
      Object.assign(context.account.gates, { prestige });
      context.grant([[49, 1000]]);
    },
  });

test("a won level's prestige opens the pass's first row, whose chest needs the purchase", () => {
  // With 79 prestige the first row is still closed, and the prestige of a single won level opens
  // it.
  const game = openChallenge(withPrestige(79), 'campGate');
  expect(game.find('tkred')).toBeUndefined();
  endBattle(fightChallenge(game, 'campGate')).tap('gameOver/btn_true');
  expect(game.sees('当前进度1')).toBe(true);
  expect(game.find('tkred')).toBeDefined();

  const { coin, qinLong, voucher } = g_DataMgr.pinfo;
  game.tap('btn_tgbz').tapText('领取').acceptReward();
  expect(g_DataMgr.pinfo.coin - coin).toBe(20_000);
  // The free reward is claimed by now; the chest of the same row can be claimed only after the
  // purchase.
  game.tap('btn_buy').tap('btnOK').until(() => game.find('getBuy/djdestroy')).tap('getBuy/block');
  expect([game.texts('btn_buy'), voucher - g_DataMgr.pinfo.voucher]).toEqual([['已购买'], 328]);
  game.tapText('领取').acceptReward().tap('UItgbz/btn_back');
  expect(g_DataMgr.pinfo.qinLong - qinLong).toBe(50);
  // With both rewards of the row taken, `unclaimed` has nothing left and the dot goes out.
  expect(game.find('tkred')).toBeUndefined();
});

test('after three days the next gate opens, and a gate that comes round again starts anew', () => {
  const game = fightChallenge(withPrestige(0), 'campGate');
  endBattle(game).tap('gameOver/btn_true');
  // Moves the server's clock and reloads, so that the client logs in to the new day. The days add
  // up: 3 and then 9 make 12, a full round of four gates at three days each.
  const afterDays = (days: number) => {
    game.server.moveClock(days * secondsADay);
    return openChallenge(game.reload(), 'campGate');
  };
  expect(game.sees('魏国', 'jiacheng')).toBe(true);
  expect(afterDays(3).sees('蜀国', 'jiacheng')).toBe(true);
  expect(game.findAll('gk_k')).toHaveLength(1);
  expect(afterDays(9).sees('魏国', 'jiacheng')).toBe(true);
  // The level won on the first day no longer counts in the new window.
  expect(game.texts('gate1/jindu')).toEqual(['当前进度0']);
});

test("a level's waves come one after another, whether a server wraps their entries or not", () => {
  const game = openChallenge(withPrestige(0), 'campGate');
  const code = codeOf('StartGate');
  // One bare entry and two wrapped in `value`, so three waves are expected in all.
  const conf = { lvArr1: [[1, 9, 0.5, 0]], lvArr2: [{ value: [2, 9, 0.5, 1] }, { value: [3, 9, 1, 1] }] };
  game.network.toServer = (frame, sent) => {
    // Other calls go through to the server. For `StartGate` the made-up reply is injected, and the
    // empty list keeps the request from being sent.
    if (sent !== code) return [frame];
    game.network.inject(encodeFrame(code, encodeJson({ type: 1, level: 1, conf })));
    return [];
  };
  fightChallenge(game, 'campGate').wait(3);
  expect(controller().waves).toMatchObject({ total: 3, spawned: 3 });
});

test('a window that the server goes on reporting after its end is not fetched in a loop', () => {
  const game = withPrestige(0);
  // The window ends at this very second, so it counts as over while the reply goes on naming it.
  const ended = { type: 1, level: 3, startTime: G.time - 100, endTime: G.time };
  const asked = standInReply(game, 'CampGates', CampGates.reply.create({ data: { 1: ended } }));
  openChallenge(game, 'campGate').wait(15);
  expect(game.find('gk_k')).toBeUndefined();
  // One request as the window opens and one ten seconds later; the next would come after 20,
  // beyond the 15 waited.
  expect(asked).toHaveLength(2);
});
