/*
 * Plays the fishing event by tapping its buttons, then compares what the client shows and holds
 * with the expected counts and with the account behind it. The tests set up their games through
 * `atThePond`, directly or by way of `withBottle`. They go from casting, through the bottle quiz
 * by hand and on its timer, to collecting a catch and claiming a milestone.
 */
import { expect, test } from 'vitest';
import { G } from '#core/G';
import { heldOf } from '#kit';
import type { Items } from '#server/core/index';
import { type Game, startGame, tapEntry } from '#testing';
import { changeAnswer } from '#testing/standIns';
import { baits, FISH_COIN, fishpond } from './record.ts';
import { View_answer } from './View_answer.tsx';

const [novice, normal, top] = baits;

/**
 * `caught` is granted while the account is prepared; `held` then overwrites item counts, so a 0
 * takes away what the account had. Both come before the tap on the entry, so the pond opens on the
 * final counts.
 */
function atThePond(held: Items = [], caught: Items = []): Game {
  const game = startGame({ account: 'stage2000', prepare: (context) => context.grant(caught) });
  game.edit(({ account }) => Object.assign(account.items, Object.fromEntries(held)));
  return tapEntry(game, 'btn_manor').tap('btn_yutang').wait(0.5);
}

/**
 * Coins start at 0, so a later count is exactly what the answer paid.
 */
function withBottle(isAuto: boolean): Game {
  const game = atThePond([[FISH_COIN, 0]]);
  game.edit(({ account }) =>
    Object.assign(account.activities.pond?.own ?? {}, { bottle: { id: 1, coins: 30 } })
  );
  View_answer.show({ bottleId: 1, isAuto });
  return game.wait(0.5);
}

test('an empty bait stops a cast by hand, while automatic fishing takes the next kind until all are gone', () => {
  const game = atThePond([[novice, 0], [normal, 2], [top, 2]]);
  expect(game.tap('btn_diaoyu').sees('鱼饵不足')).toBe(true);
  expect(game.tap('btn_autoTrue').tap('UIfishpond/btn_back').sees('请先关闭自动')).toBe(true);
  game.until(() => game.sees('自动钓鱼'), 45);
  expect(baits.map(heldOf)).toEqual([0, 0, 0]);
  // The client's counter and the account have to agree after the whole run.
  expect(heldOf(FISH_COIN)).toBe(game.account.items[FISH_COIN]);
  expect(game.account.activities.pond?.own).toMatchObject({ fishMap: fishpond.record.fishMap });
});

test.each([['刘备', '回答正确！', 30], ['卖桃的', '回答错误！', 10]])(
  'the answer %s gives "%s"',
  (answer, verdict, coins) => {
    const game = withBottle(false);
    expect(game.find('Viewanswer/btn_back')).toBeUndefined();
    game.tapText(answer).acceptReward().wait(1);
    expect(game.sees(verdict)).toBe(true);
    expect(heldOf(FISH_COIN)).toBe(coins);
    expect(game.tap('Viewanswer/btn_back').find('Viewanswer')).toBeUndefined();
  },
);

test('a bottle that comes with a catch is opened when the catch has been taken', () => {
  const game = atThePond([[novice, 1]]);
  changeAnswer(game, 'CastLine', { award: { coin: 5 }, bottleId: 1 });
  // This wait is longer than the quiz's six seconds, yet the countdown must still begin at 6 once
  // the award is accepted.
  game.tap('btn_diaoyu').until(() => game.find('getAward')).wait(7);
  expect(game.find('Viewanswer')).toBeUndefined();
  expect(game.acceptReward().until(() => game.find('Viewanswer')).sees('6秒后随机作答')).toBe(true);
});

test('during automatic fishing a bottle answers itself after six seconds, and lets the fishing go on', () => {
  const game = withBottle(true);
  let resumed = 0;
  G.event.on('autoFishNext', () => resumed++);
  // With the half second in `withBottle`, about 4.5 seconds have passed, so the six are not over.
  expect(game.wait(4).find('Viewanswer')).toBeDefined();
  game.until(() => !game.find('Viewanswer'), 4);
  // The automatic answer is random, so either payment, 30 or 10, has to pass.
  expect(heldOf(FISH_COIN)).toBeGreaterThan(0);
  expect(resumed).toBe(1);
});

test('a waiting catch is collected once, and its points open a milestone', () => {
  const game = atThePond([], [[4061, 1]]).tap('btn_map');
  const before = fishpond.record.score;
  expect(game.find('btn_class2/red')).toBeUndefined();
  game.tap('btn_class5').tap('yhq').until(() => !game.find('yhq'));
  expect(game.texts('prodi')).toEqual([`${before + 100}/100`]);
  expect(game.find('btn_class5/red')).toBeUndefined();

  game.tap('btn_jifen').acceptReward();
  // Claiming spends no points: with 0 before, the text goes from 100/100 to 100/200.
  expect(game.texts('prodi')).toEqual([`${before + 100}/200`]);
  expect(game.find('UIfishMap/mapred')).toBeUndefined();
  expect(game.tap('jifen').wait(0.5).sees('奖励已获得')).toBe(true);
});
