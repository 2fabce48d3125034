import { expect, test } from 'vitest';
import { G } from '#core/G';
import { startGame, tapEntry } from '#testing';

test('a tap chooses the koi general, the choice outlasts a reload, and another tap clears it', () => {
  const game = tapEntry(startGame({ account: 'stage2000' }), 'btn_zm');
  const tapFirst = () => game.tap('btn_jlc').wait(0.3).tap(game.findAll('koiCell')[0]).tap('UIxyc/btn_true');
  expect(game.find('ViewKoiLine/red')).toBeDefined();
  tapFirst();
  const name = G.gc.hero[game.account.koiPond.general].name;
  expect(game.texts('jlwj')).toEqual([name]);
  expect(tapEntry(game.reload(), 'btn_zm').texts('jlwj')).toEqual([name]);
  tapFirst();
  expect([game.account.koiPond.general, game.find('jlwj'), !!game.find('ViewKoiLine/red')]).toEqual([
    0,
    undefined,
    true,
  ]);
});

test('without a card the button offers one', () => {
  const game = tapEntry(startGame({ account: 'stage60' }), 'btn_zm');
  expect(game.texts('jlwj')).toEqual(['未开启']);
  expect(game.tap('btn_jlc').sees('成为尊享特权金卡用户即可开启锦鲤池功能')).toBe(true);
});
