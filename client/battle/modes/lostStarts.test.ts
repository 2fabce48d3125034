/** Battles whose start was answered into a broken connection, or asked for on a very slow one. */
import { expect, test } from 'vitest';
import { controller, loseReply, startGame } from '#testing';
import { openChallenge } from '#testing/expedition';

const openTrial = () =>
  openChallenge(
    startGame({
      account: 'stage30',
      prepare({ account }) {
        account.trial.freeTries = 1;
        account.items[17] = 0;
      },
    }),
    'trial',
  );

test('the last try at a floor is still there when the answer to its start was lost', () => {
  const game = openTrial();
  loseReply(game, () => game.tap('btn_tiaoz'));
  expect(game.sees('(1/5)', 'btn_tiaoz')).toBe(true);
  game.tap('btn_tiaoz').until(() => controller().running && !game.find('UIyjsl'));
  expect(game.account.actions.trialTried).toBe(1);
});

test('on a very slow line a second tap starts no second battle', () => {
  const game = openTrial();
  game.edit(({ account }) => account.trial.freeTries = 2);
  game.network.latency = 4;
  game.tap('btn_tiaoz').wait(6).tap('btn_tiaoz').wait(12);
  expect(game.account.trial.freeTries).toBe(1);
});
