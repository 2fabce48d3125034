/*
 * Plays the trial against the test server, from the drawn floors to the payment of a win.
 * `openTrial` sets cleared floors and free tries before the game starts, and the battle helpers
 * carry it through fights. Two tests break the exchange on purpose, to see that a win is neither
 * paid twice nor leaves the tower without its floors.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { secondsADay } from '#server/core/index';
import { floorReward } from '#server/modes/trial/floors';
import { breakAt, controller, loseReply, startGame } from '#testing';
import { endBattle, fightChallenge, openChallenge } from '#testing/expedition';

const openTrial = (cleared: number, freeTries = 5) =>
  openChallenge(
    startGame({ account: 'stage30', prepare: ({ account }) => account.trial = { cleared, freeTries } }),
    'trial',
  );

// The middle floor is the one to play, except at the start, where nothing lies below. With 54
// cleared, 4 count towards the next box.
test.each([
  [0, ['第1层', '第2层', '第3层'], '0/10', '初级试炼'],
  [10, ['第10层', '第11层', '第12层'], '0/10', '初级试炼'],
  [54, ['第54层', '第55层', '第56层'], '4/10', '中级试炼'],
  [12_000, ['第11999层', '第12000层', '第12001层'], '0/10', '终极试炼'],
])('after %i floors the tower shows %j', (cleared, floors, box, tier) => {
  const game = openTrial(cleared);
  expect(game.findAll('tower/cs').flatMap((plate) => game.texts(plate))).toEqual(floors);
  expect([game.texts('prodi'), game.texts('titleLb')]).toEqual([[box], [tier]]);
  expect(game.sees('暂未开放')).toBe(cleared === 12_000);
});

test('one try pays for a floor however often it is lost; then a ticket is needed, until midnight', () => {
  const game = fightChallenge(openTrial(0, 1), 'trial');
  // The first fight is lost and retried without a new try; the second is won, which spends the
  // only free one.
  endBattle(endBattle(game, false).tap('btn_retry')).tap('gameOver/btn_true');
  expect(game.account.actions.trialCleared).toBe(1);
  expect(game.texts('btn_tiaoz')).toEqual(['挑战', '1']);
  expect(game.tap('btn_tiaoz').sees('屠魔令不足')).toBe(true);

  // Buys the ticket that the next fight uses up, hence the balance of 0 below.
  game.tap('btn_adzm').tap('buy/btn_true').acceptReward().tap('buy/btn_cancel');
  endBattle(fightChallenge(game, 'trial')).tap('gameOver/btn_true');
  expect({ tickets: g_DataMgr.pinfo.slCoin, cleared: game.account.trial.cleared }).toEqual({
    tickets: 0,
    cleared: 2,
  });

  // A day later the free tries are back at five, and the button must show it without being
  // reopened.
  game.server.moveClock(secondsADay);
  game.until(() => game.sees('(5/5)', 'btn_tiaoz'), 20);
});

test('a floor whose report went unanswered is paid once, with its box', () => {
  const game = fightChallenge(openTrial(9), 'trial');
  const { yxCoin } = g_DataMgr.pinfo;
  // The win reaches the server but its reply doesn't reach the client, which has to report it
  // again.
  loseReply(game, () => {
    controller().setGameOver(true);
    game.wait(0.2);
  });
  game.until(() => game.find('gameOver/buttons'));
  // Makes sure that floor 10 does pay 100 of item 2, on which the sums below rest.
  expect(floorReward(10)).toContainEqual([2, 100]);
  expect({ shown: g_DataMgr.pinfo.yxCoin, held: game.account.items[2] }).toEqual({
    shown: yxCoin + 100,
    held: yxCoin + 100,
  });
  expect(g_DataMgr.starSaverData.slID).toBe(11);
});

test('the floors ahead are described although the connection broke on the way back from a battle', () => {
  const game = endBattle(fightChallenge(openTrial(9), 'trial'));
  // Loses the request that the end of the battle sends, so the floors must come with the one made
  // after the new login.
  breakAt('GetTrialData')(game);
  game.tap('gameOver/btn_true').wait(10);
  // Two limits, for floors 11 and 12; the passed floor 10 hides its own.
  expect(game.texts('tower').filter((text) => text.startsWith('限时'))).toHaveLength(2);
});

// A player without a cleared floor isn't ranked, yet the own row must still be filled.
test.each([[0, '未上榜'], [500, '500']])(
  'the ranking has the own row of a player with %i floors',
  (cleared, shown) => {
    const game = openTrial(cleared).tap('btn_rank').wait(0.5);
    expect(game.texts('ownRow')).toContain(shown);
    expect(game.sees('层数: 500', 'podium')).toBe(cleared === 500);
  },
);
