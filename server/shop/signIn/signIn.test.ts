import { expect, test } from 'vitest';
import { dayState, SIGN_IN_DAYS } from '#rules/signIn';
import { unlocks } from '#rules/unlocks';
import { secondsADay } from '../../core/index.ts';
import { TestPlayer } from '../../testPlayer.ts';

function playerAt(stage: number): TestPlayer {
  const player = new TestPlayer();
  player.game.edit(({ account }) => account.gkNum = stage);
  player.login();
  return player;
}

test('a player signs in once a day, and not before the feature opens', () => {
  expect(() => playerAt(unlocks.SignIn.gkNum - 1).ask('SignIn', {})).toThrow('通关11关解锁');

  const player = playerAt(unlocks.SignIn.gkNum);
  expect(player.ask('SignIn', {})).toMatchObject({ signDay: 1, award: { coin: 1000 } });
  expect(() => player.ask('SignIn', { isVideo: true })).toThrow('已经签到');
});

test('missed days lose nothing, and give nothing', () => {
  const player = playerAt(unlocks.SignIn.gkNum);
  player.ask('SignIn', {});
  player.game.moveClock(5 * secondsADay);
  const { signOneArr } = player.login().signData;
  expect(signOneArr.slice(0, 3)).toEqual([dayState.signed, dayState.due, dayState.ahead]);
});

test('every day pays, and the day after the last begins the list anew', () => {
  const player = playerAt(unlocks.SignIn.gkNum);
  for (let day = 1; day <= SIGN_IN_DAYS; day++) {
    const { signDay, award } = player.ask('SignIn', {});
    expect(signDay).toBe(day);
    expect(award).not.toEqual({});
    player.game.moveClock(secondsADay);
  }
  expect(player.login().signData.signDay).toBe(0);
});
