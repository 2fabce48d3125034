/*
 * Plays astrology through the page's own buttons against a test server. The tests cover the free
 * draw and its return, the skipped ten draws with their reward, the lock before stage 2000, and
 * the tutorial. Several compare the client's holdings with those of the account, so that both
 * sides must agree.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { heldOf } from '#kit';
import { codeOf } from '#protocol/calls';
import { secondsADay } from '#server/core/index';
import { followTutorial, type Game, seesFinger, startGame, tapEntry } from '#testing';
import { TOKEN } from './View_Xinghun.prefab.tsx';

function terrace(tokens: number): Game {
  const game = startGame({ account: 'stage2000', prepare: ({ account }) => account.items[TOKEN] = tokens });
  return tapEntry(game, 'btn_zm').tap('btn_xinghun').wait(0.3);
}

/**
 * Adds up `sNum` instead of counting entries, because equal souls share one entry and a new piece
 * may only raise its number.
 */
const pieces = () => PDA.Mingwen.getListByTypeAndLv().reduce((sum, { sNum }) => sum + sNum, 0);

test('the free draw plays behind a block, costs nothing, and comes back at midnight', () => {
  const game = terrace(0);
  const before = pieces();
  // While the stars gather, the hall's other tab cannot be tapped.
  expect(game.tap('btn_once').canTap(game.get('btn_zhaomu'))).toBe(false);
  game.until(() => game.find('panel_one/mingwen'), 2).tap('UIGetXinghun/bg');
  expect([pieces() - before, heldOf(TOKEN), game.find('red_once')]).toEqual([1, 0, undefined]);
  expect(game.sees('后免费', 'ViewXinghun')).toBe(true);
  // With the free draw used and no tokens, the same button leads to the purchase. The token bought
  // is still there afterwards, since buying does not draw.
  game.tap('btn_once').tap('UIBuyAlert/btn_true').acceptReward();
  expect([heldOf(TOKEN), game.account.items[TOKEN]]).toEqual([1, 1]);
  game.server?.moveClock(secondsADay);
  game.until(() => game.sees('免费占星'), 30);
});

test('the free draw also comes back from a server that is a moment late and announces no new day', () => {
  // Starts 15 seconds before midnight with the server one second behind. As the daily message is
  // swallowed, the page's own request after the countdown and its 2 seconds of grace has to bring
  // the free draw back.
  const game = startGame({ account: 'stage2000', now: Date.parse('2026-05-01T23:59:45+08:00') });
  game.server?.moveClock(-1);
  game.network.swallow(codeOf('DailyUpdate'));
  tapEntry(game, 'btn_zm').tap('btn_xinghun').tap('btn_once').until(() => game.sees('后免费'));
  game.until(() => game.sees('免费占星'), 30);
});

test('skipped, ten stars stand at once; twenty draws earn the reward; the tick is remembered', () => {
  const game = terrace(20).tap('jump');
  // Two rounds use up all 20 tokens and make the 20 draws of the reward. It must not be offered
  // before either round, that is at 0 and at 10.
  for (let round = 0; round < 2; round++) {
    expect(game.find('kelingq')).toBeUndefined();
    game.tap('btn_ten').until(() => game.find('mingwen10') && game.find('guang_line9'), 0.2).tap(
      'UIGetXinghun/bg',
    );
  }
  game.tap('btn_getSuipian').acceptReward();
  // The tokens were all spent, so the 2 held now are the reward itself, and claiming has set the
  // progress back to 0.
  expect([heldOf(TOKEN), game.texts('pro_jiangli')]).toEqual([2, ['0/20']]);
  expect(tapEntry(game.reload(), 'btn_zm').tap('btn_xinghun').find('duigou')).toBeDefined();
});

test('before stage 2000 the tab says when it opens', () => {
  const game = tapEntry(startGame({ account: 'stage60' }), 'btn_zm').tap('btn_xinghun');
  expect([game.sees('通关2000关解锁'), game.find('ViewXinghun')]).toEqual([true, undefined]);
});

test('the tutorial leads through the first draw', () => {
  const game = startGame({ account: 'stage2000', prepare: ({ account }) => account.guideNum = 400 });
  // The first draw finishes step 402 and closing the result finishes 403. The client then stands
  // at 404, the next step, while the account keeps 403, the last one done.
  followTutorial(game, () => g_DataMgr.pinfo.guideNum === 404 && !seesFinger(game), undefined, 1);
  expect([game.account.guideNum, game.account.actions.astrology, game.find('UIGetXinghun')]).toEqual([
    403,
    1,
    undefined,
  ]);
});
