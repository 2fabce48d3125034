/*
 * Plays `recruit` and then `adorn` with one robot on one account, and checks what the two together
 * leave behind.
 */
import { itemType } from '#rules/items';
import { startGame } from '#testing';
import { expect, test } from 'vitest';
import { Robot } from '../../Robot.ts';
import { recruit } from '../recruit.ts';
import { adorn } from './adorn.ts';

test('the robot claims in the contest, reads the stars, and adorns a general', () => {
  const game = startGame({
    account: 'stage2000',
    prepare: ({ account }) => Object.assign(account.items, { [itemType.yxCoin]: 0, [itemType.zmCoin]: 0 }),
  });
  const robot = new Robot(game, 1);
  // `adorn` is asked whether it is due only after `recruit` has run, so the order of the list
  // matters.
  for (const errand of [recruit, adorn]) {
    expect(errand.isDue(robot)).toBeTruthy();
    errand.run(robot);
  }
  const { actions, activities, generals, items, tokens } = game.account;
  expect(actions.astrology).toBe(21);
  expect(activities.recruitContest).toMatchObject({
    own: { hasReceiveToday: true },
    taskProcesses: { 17: { hasTaken: true } },
  });
  // Only a general with both a token and souls counts, and exactly one may pass.
  const adorned = Object.values(generals.owned).filter((general) => general?.token && general.souls);
  expect(adorned.map((general) => general?.token?.cfgId)).toEqual([3004]);
  expect(adorned[0]?.token?.skillGroup, 'refined skills').toHaveLength(2);
  expect(Object.values(tokens.free).filter(({ cfgId }) => cfgId === 3000), 'left by the merge').toHaveLength(
    2,
  );
  expect(items[itemType.starSoulCoin], 'fragments').toBeLessThan(3000);
  // An empty layer means that the errands closed each window they opened.
  expect(game.get('layerNode').children).toEqual([]);
});
