/*
 * Plays the wishing board from its tabs to the pass, in games that differ by their wish stones and
 * the layer reached. The first and third tests check which layer is in view and what it allows;
 * the second and fourth also compare the client's purse with the server's after a run of wishes
 * and claims.
 */
import { expect, test } from 'vitest';
import { heldOf } from '#kit';
import { openSecretArea, purses } from '#testing';
import { secretArea, WISH_STONE } from './record.ts';

test('only the layer that the player is on can be wished on, and later ones are grey', () => {
  const game = openSecretArea(2, { layer: 3 });
  const lookAt = (tab: string) => ({
    wishes: !!game.tap(tab).find('btn_one'),
    grey: game.findAll('spot/prize')[0].gray,
  });
  expect(game.tap('btn_one').sees('许愿石不足')).toBe(true);
  expect(lookAt('btn_layer2')).toEqual({ wishes: false, grey: false });
  expect(lookAt('btn_layer4')).toEqual({ wishes: false, grey: true });
  expect(lookAt('btn_layer3')).toEqual({ wishes: true, grey: false });
});

test('ten wishes leave their prizes lit, and the grand prize moves the view to the next layer', () => {
  const game = openSecretArea(200);
  // The draw decides how many rounds this takes; 200 stones last for twenty rounds of ten on layer
  // 1.
  while (secretArea.record.layer === 1) {
    game.tap('btn_ten').until(() => game.find('getAward'));
    // Checked only while the layer stays the same, because a move to another layer darkens the
    // ring.
    if (secretArea.record.layer === 1) expect(game.findAll('spot/light')).not.toEqual([]);
    game.acceptReward();
  }
  expect(game.texts('btn_ten')).toContain('20');
  expect(purses(game).client).toEqual(purses(game).server);
});

test('with all layers open, the chosen tab outlasts a push', () => {
  const game = openSecretArea(2, { layer: 6 });
  expect(game.texts('btn_ten')).toContain('100');
  game.tap('btn_layer2').tap('btn_jump').tap('btn_one').acceptReward();
  // Two stones pay for exactly one wish on layer 2. The price of ten is then still 20, not the 100
  // of layer 5, so the view has not jumped back.
  expect(heldOf(WISH_STONE)).toBe(0);
  expect(game.texts('btn_ten')).toContain('20');
});

test('two tasks raise the pass to its first grade', () => {
  const game = openSecretArea(10).tap('btn_ten').acceptReward().tap('UIsecretArea/btn_task');
  // Index 0 serves twice: after the first claim, the first button left belongs to the next task.
  game.tapNth('task/btn_lq', 0).acceptReward().tapNth('task/btn_lq', 0).acceptReward();
  expect(game.tap('UIsecretAreaTask/btn_back').find('passRed')).toBeDefined();
  game.tap('btn_pass').tapText('一键领取').acceptReward();
  expect(game.find('passRed')).toBeUndefined();
  expect(purses(game).client).toEqual(purses(game).server);
});
