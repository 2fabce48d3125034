/*
 * Checks in play when caverns open, how their tries are spent and what they pay, and checks the
 * enemy tables directly. `openCaverns` starts at stage 150 with no cavern won.
 */
import { expect, test } from 'vitest';
import { fbleve } from '#content/tables/modes/caverns';
import { g_DataMgr } from '#core/g_DataMgr';
import { startGame } from '#testing';
import { endBattle, fightChallenge, openChallenge } from '#testing/expedition';

function openCaverns() {
  return openChallenge(
    startGame({ account: 'stage150', prepare: ({ account }) => account.caverns.won = [] }),
    'cavern',
  );
}

test('a difficulty needs the one below, and then its stage', () => {
  const game = openCaverns();
  // Both the win below and the stage are missing here, and the win is named first.
  expect(game.tap('btn_right').tap('btn_tzfb').sees('请先通过普通难度关卡')).toBe(true);
  endBattle(fightChallenge(game.tap('btn_left'), 'cavern')).tap('gameOver/btn_true');
  expect(game.tap('btn_right').tap('btn_tzfb').sees('通关300关开启')).toBe(true);
  expect(game.tap('btn_yjkd').texts('lvLb')).toEqual(['普通']);
  expect(game.tap('btn_tzfb').sees('通关200关开启')).toBe(true);
});

// `GetCavernData` merges its lists into the record, so a cavern it doesn't mention keeps the
// counters from the login.
test('the third cavern, which comes with the login alone, stays open as the window does', () => {
  const game = openChallenge(startGame({ account: 'stage2000' }), 'cavern').tap('btn_ygzc');
  expect(game.texts('kdNum')).toEqual(['(2/2)']);
  endBattle(fightChallenge(game, 'cavern')).tap('gameOver/btn_true');
  expect(game.texts('kdNum')).toEqual(['(1/2)']);
});

test("two wins use up a day's tries, and a defeat none", () => {
  const game = openCaverns();
  const { coin } = g_DataMgr.pinfo;
  endBattle(fightChallenge(game, 'cavern'), false).tap('gameOver/btn_back');
  for (const tries of ['(2/2)', '(1/2)']) {
    expect(game.texts('kdNum')).toEqual([tries]);
    endBattle(fightChallenge(game, 'cavern')).tap('gameOver/btn_true');
  }
  expect(game.tap('btn_tzfb').sees('挑战次数已用尽')).toBe(true);
  // Two wins at 80,000 coins each; the defeat paid nothing.
  expect(g_DataMgr.pinfo.coin - coin).toBe(160_000);
  expect(game.tap('UIfbtz/btn_back').find('btn_kd/red')).toBeUndefined();
});

test('four enemies a second come into a cavern, and each boss has his place among them', () => {
  // Enemies 0 to 3 of the list have delay 1, enemies 4 to 7 have delay 2, and so on.
  for (const { lvArr1 } of fbleve)
    expect(lvArr1.map(([, , delay]) => delay)).toEqual(lvArr1.map((_, index) => 1 + Math.floor(index / 4)));
  // Places count from 1, so a boss missing from his own list would show as 0.
  const places = fbleve.map(({ boss, lvArr1 }) => 1 + lvArr1.findIndex(([enemy]) => enemy === boss));
  expect(places).toEqual([5, 5, 28, 5, 3, 28, 5, 5, 5]);
});
