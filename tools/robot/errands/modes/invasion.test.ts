/*
 * Plays the invasion and the camp war on a fixed Friday evening, once with a strong account and
 * once with a young one.
 */
import { startGame } from '#testing';
import { fridayEvening } from '#testing/expedition';
import { expect, test } from 'vitest';
import { Robot } from '../../Robot.ts';
import { campWar, invasion } from './invasion.ts';

test('the robot fights both invaders, and claims boxes and pass', () => {
  const game = startGame({
    account: 'stage2000',
    now: fridayEvening,
    // Fatigue of 30 pays for one fight, so the second that a visit allows is not begun, and
    // `dailyBossFight` ends at 1.
    prepare: ({ account, now }) =>
      Object.assign(account.dailyBoss, { tiredNum: 30, tiredUpdateTime: now, harm: 3e7 }),
  });
  invasion.run(new Robot(game, 1));
  const { actions, bountyPass } = game.account;
  expect(actions).toMatchObject({ dailyBossFight: 1, worldBossFight: 1 });
  expect(bountyPass.simpleReward).toContain(2);
  expect(game.get('layerNode').children).toEqual([]);
});

test('the team that opens the expedition wins the first waves of the war, and passes the locked invasion by', () => {
  const game = startGame({ account: 'stage30', now: fridayEvening });
  const robot = new Robot(game, 1);
  // Here `invasion` finds its card locked and only closes the hub, from which `campWar` must then
  // start anew.
  for (const errand of [invasion, campWar]) errand.run(robot);
  expect(game.account.campWar.cleared).toBeGreaterThan(1);
  expect(game.account.campWar.challenges).toBe(4);
  expect(game.get('layerNode').children).toEqual([]);
});
