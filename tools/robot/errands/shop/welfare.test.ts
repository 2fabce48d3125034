/*
 * Runs whatever the welfare module exports, each in a game of its own, so every export there must
 * be an errand that is due at first and no longer due after its run.
 */
import { expect, test } from 'vitest';
import { startGame } from '#testing';
import { Robot } from '../../Robot.ts';
import * as errands from './welfare.ts';

test.each(Object.entries(errands))(
  'the errand %s takes all that waits, and closes its windows',
  (_name, errand) => {
    const game = startGame({ account: 'stage300' });
    const robot = new Robot(game, 1);
    expect(errand.isDue(robot)).toBeTruthy();
    errand.run(robot);
    expect(game.wait(1).get('layerNode').children).toEqual([]);
    expect(errand.isDue(robot)).toBeFalsy();
  },
);
