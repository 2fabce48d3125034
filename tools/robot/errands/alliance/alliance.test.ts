/*
 * Plays the alliance, war and friends errands against a started game, and judges them by the
 * account, the diary and the windows left on `layerNode`. The tests call `run` straight on the
 * errand, so they cover the taps and not the robot's choice of when to go.
 */
import { WAR_LEVEL } from '#rules/alliance/membership';
import { ownAlliance } from '#server/alliance/membership/index';
import { secondsADay } from '#server/core/index';
import { startGame } from '#testing';
import { warDays } from '#testing/allianceWar';
import { expect, test } from 'vitest';
import { Robot } from '../../Robot.ts';
import { alliance, allianceWar } from './alliance.ts';
import { friends } from './friends.ts';

test('the robot leaves a locked button alone', () => {
  expect(alliance.isDue(new Robot(startGame({ account: 'stage60' }), 1))).toBeFalsy();
});

test('the robot joins an alliance, and on its next visit signs in, fights and raises a technology', () => {
  const game = startGame({ account: 'stage1000' });
  const robot = new Robot(game, 1);
  // Two visits are needed, because `run` returns right after `join`. Only the second finds the
  // hall, where it can sign in, fight and research.
  for (let visit = 0; visit < 2; visit++) {
    expect(alliance.isDue(robot)).toBeTruthy();
    alliance.run(robot);
  }
  const { account } = game;
  expect(account.alliance.signedToday).toBe(true);
  expect(account.actions.allianceBossFight).toBe(1);
  expect(account.technology.levels[0][0]).toBe(1);
  expect(game.get('layerNode').children).toEqual([]);
});

test('the robot signs up for the war before its dots shine, and later watches a fight', () => {
  const game = startGame({
    account: 'stage2000',
    now: warDays.signUp,
    // Sets the alliance to exactly `WAR_LEVEL`.
    prepare: (context) => Object.assign(ownAlliance(context), { level: WAR_LEVEL, exp: 0 }),
  });
  const robot = new Robot(game, 1);
  allianceWar.run(robot);
  // Two days on, the same errand finds a fight to replay instead of a sign-up.
  game.server.moveClock(2 * secondsADay);
  game.reload();
  allianceWar.run(robot);
  // The whole list is compared, so a repeated sign-up would fail too.
  expect(robot.diary.entries.map(({ words }) => words)).toEqual([
    'signed up for the alliance war',
    'watched a fight of the alliance war',
  ]);
  expect(game.get('layerNode').children).toEqual([]);
});

test('the robot makes friends and gives them gold', () => {
  const game = startGame({ account: 'stage30' });
  const robot = new Robot(game, 1);
  friends.run(robot);
  expect(game.account.actions.friendGift).toBe(3);
  expect(game.get('layerNode').children).toEqual([]);
});
