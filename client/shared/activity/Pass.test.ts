/*
 * Checks the pass window through the running game, by reading which nodes of its steps are active.
 * The first test replaces a server answer before the window opens, then compares both lanes with
 * the states that were sent. The second changes the player's points while the window stays open
 * and counts the glowing grades.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { type Game, startGame } from '#testing';
import { openChallenge } from '#testing/expedition';
import { openKingRoad } from '#testing/ladders';
import { enterArena } from '#testing/pvp';
import { changeAnswer } from '#testing/standIns';

// The pass stands at level 3, but the server has opened other levels.
const free = [1, 0, 2, 0, 1];
const paid = [0, 1, 2];

test.each<[string, () => Game]>([
  ['btn_tzl', () => {
    const game = enterArena();
    changeAnswer(game, 'GetBattlePassInfo', { battlePassOne: free, battlePassTwo: paid, battlePassLv: 3 });
    return game;
  }],
  ['btn_pass', () => {
    const game = openChallenge(startGame({ account: 'stage600' }), 'invasion');
    changeAnswer(game, 'BountyPass', { bossPassAward: [free, paid], bossPassLv: 3 });
    return game;
  }],
])('the pass behind %s offers what the server calls claimable, whatever its level', (button, open) => {
  const game = open().tap(button);
  game.until(() => game.find('step'));
  const statesOf = (lane: string) =>
    game.findAll(`step/${lane}`).slice(0, 5).map((side) => {
      const { padlock, btn_get } = side.nameMap();
      // Turns the nodes back into the server's numbers: 0 is locked, 1 claimable and 2 taken.
      return padlock.active ? 0 : btn_get.active ? 1 : 2;
    });
  // `paid` states only three grades; the two after it count as locked, hence the added zeros.
  expect([statesOf('simpleReward'), statesOf('seniorReward')]).toEqual([free, [...paid, 0, 0]]);
  expect(game.findAll('canGet')).toHaveLength(1);
});

test('on a pass whose points go on over all grades, the present one glows until half-way to the next', () => {
  const game = openKingRoad().tap('btn_pass').wait(0.5);
  const glowingAt = (points: number) => {
    g_DataMgr.setPinfoTo({ kingExp: points });
    return game.wait(0.1).findAll('canGet').length;
  };
  // With grades at 60 and 120, 89 points are 29/60 of the way and still glow, while 90 are exactly
  // half and don't.
  expect([59, 60, 89, 90, 120, 1500].map(glowingAt)).toEqual([0, 1, 1, 0, 1, 0]);
});
