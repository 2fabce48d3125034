/*
 * Checks boards from a player's first points to the letter with his prize. `contest` keeps
 * reported scores in windows, while `stages` reads its scores off the players and pays daily.
 * `withBoard` hooks a board's payouts into a test server, so moving the clock is what ends periods
 * and sends mail. `lettersOf` then logs a player in and reads the ranks and prizes back out of his
 * letters.
 */
import { describe, expect, test } from 'vitest';
import type { RankReward } from '#content/tables/rows';
import { daily, secondsADay, windows } from '../core/index.ts';
import { features } from '../features.ts';
import type { GameServer, Who } from '../game.ts';
import { loggedIn, testServer } from '../testPlayer.ts';
import { Board, effortUpTo, ownPlayer, playersOf, rewardFor, type Standing } from './index.ts';

/**
 * Rank 1 earns 100 and ranks 2 to 500 earn 10; beyond that `rewardFor` finds no row and no letter
 * is sent.
 */
const rewards: RankReward[] = [
  { id: 1, ranking: [1], reward: [[2, 100]] },
  { id: 2, ranking: [2, 500], reward: [[2, 10]] },
];
/**
 * The letter's content is the bare rank, which `lettersOf` turns back into a number.
 */
const prize = (title: string) => ({
  reward: ({ rank }: Standing) => rewardFor(rewards, rank)?.reward,
  letter: ({ rank }: Standing) => ({ title, content: `${rank}` }),
});

/**
 * Open on server days 1 to 3, 8 to 10 and so on. Computer players end a window near 1000 at most,
 * so an account with 1001 is sure to lead, well below the cap of 5000.
 */
const contest = new Board({
  name: 'contest',
  scope: 'group',
  schedule: windows({ firstDay: 1, days: 3, every: 7 }),
  most: 5000,
  computerScore: effortUpTo(1000),
  prizes: [prize('contest')],
});
const stages = new Board({
  name: 'stages',
  scope: 'server',
  scoreOf: ({ stage }) => stage,
  // Stages 0 to 19 form division 0, 20 to 39 division 1.
  divisionOf: (stage) => Math.floor(stage / 20),
  prizes: [{ ...prize('stages'), schedule: daily }],
});

const [first, second] = [{ login: '1' }, { login: '2' }];

function withBoard(board: Board): GameServer {
  const game = testServer({ features: [...features, { periods: board.payouts }] });
  // Logging in creates the accounts and sets the login time that decides who is paid. The
  // connections close at once, so both players count as away from here on.
  for (const who of [first, second]) loggedIn(game, who).connection.close();
  return game;
}

const lettersOf = (game: GameServer, who: Who, title: string) =>
  loggedIn(game, who).ask('GetAllMail', {}).mailData.filter((mail) => mail.title === title)
    .map(({ content, Items }) => ({ rank: Number(content), jade: Items[0].value }));

describe('a board that counts', () => {
  test('ranks accounts among the computer players, and of equals the earlier first', () => {
    const game = withBoard(contest);
    game.edit((context) => contest.add(context, 60), second);
    game.moveClock(5);
    // Only the 60 counts: 55 is lower than the score already kept and changes nothing, not even
    // the time of the score. The second player had his 60 five seconds earlier and stays ahead.
    game.edit((context) => [50, 60, 55].forEach((score) => contest.raise(context, score)), first);
    const standings = game.edit((context) => contest.standings(context));
    const accounts = standings.filter(({ player }) => player.account);
    expect(accounts.map(({ player, score }) => [player.account?.login, score])).toEqual([
      ['2', 60],
      ['1', 60],
    ]);
    expect(accounts[0].rank).toBe(standings.filter(({ score }) => score > 60).length + 1);
    expect(accounts[0].rank).toBeGreaterThan(10);
    expect(game.edit((context) => contest.standingOf(context)?.rank, first)).toBe(accounts[0].rank + 1);
  });

  // Points are added to the 10 and the sum is then floored and bounded: 10 + 2.7 becomes 12, and
  // NaN counts as 0. After -99 the score is 0, below the least that is listed, so there is no
  // standing and `?? 0` steps in.
  test.each([[1e308, 5000], [Infinity, 5000], [NaN, 10], [-99, 0], [2.7, 12]])(
    'takes 10 and %d as %d',
    (points, score) => {
      const standing = withBoard(contest).edit((context) => {
        contest.add(context, 10);
        contest.add(context, points);
        return contest.standingOf(context);
      });
      expect(standing?.score ?? 0).toBe(score);
    },
  );

  test('may start every account at a score, from which it can fall to 0', () => {
    const arena = new Board({
      name: 'arena',
      scope: 'server',
      most: 999,
      startScore: 100,
      computerScore: () => 0,
    });
    const scores = testServer().edit((context) =>
      [0, -30, -99, 5].map((points) => {
        arena.add(context, points);
        return arena.scoreOf(context, ownPlayer(context));
      })
    );
    expect(scores).toEqual([100, 70, 0, 5]);
  });

  test('remembers what was done to a computer player, who plays on', () => {
    const game = withBoard(contest);
    // With the default of 0 points nothing is stored, so the call only reads the score.
    const scoreOfKeenest = (points = 0) =>
      game.edit((context) => {
        const keenest = playersOf(context, 'server').find(({ computer }) => computer)!;
        contest.add(context, points, keenest.globalId);
        return contest.scoreOf(context, keenest);
      });
    const before = scoreOfKeenest();
    scoreOfKeenest(-30);
    expect(scoreOfKeenest()).toBe(before - 30);
    game.moveClock(secondsADay);
    // The 30 points stay taken away, but the computed score grows with the progress of the window
    // and outweighs them within a day.
    expect(scoreOfKeenest()).toBeGreaterThan(before);
  });

  test('pays those who took part once, by the ranks at its end, though a year passes', () => {
    const game = withBoard(contest);
    game.edit((context) => contest.add(context, 1001), first);
    // The second player is ahead of everybody now, but not when the window ends.
    game.edit((context) => contest.add(context, 400), second);
    // The first leap passes the end of many windows. In the later ones both accounts stand at 0
    // and are not listed, so only the first window pays.
    for (const days of [365, 1, 9]) game.moveClock(days * secondsADay);
    expect(lettersOf(game, first, 'contest')).toEqual([{ rank: 1, jade: 100 }]);
    const [late, ...more] = lettersOf(game, second, 'contest');
    expect(late.rank).toBeGreaterThan(20);
    expect(more).toEqual([]);
  });

  test('takes nothing between its windows, and starts the next clean', () => {
    const game = withBoard(contest);
    game.edit((context) => contest.add(context, 50));
    // Four days lead from the first window into the gap after it, and three more into the next
    // window, whose scores are stored under a new index.
    game.moveClock(4 * secondsADay);
    expect(game.edit((context) => [contest.add(context, 50), contest.standings(context)][1])).toEqual([]);
    game.moveClock(3 * secondsADay);
    expect(game.edit((context) => contest.standingOf(context))).toBeUndefined();
  });
});

describe('a board that measures', () => {
  test('ranks each division by itself', () => {
    const { ranks, own } = withBoard(stages).edit((context) => {
      // Stage 39 is the highest in division 1, so it must rank first there whatever stands in
      // higher divisions.
      context.account.gkNum = 39;
      return { ranks: stages.standings(context, 1).map(({ rank }) => rank), own: stages.standingOf(context) };
    });
    expect(ranks).toEqual(ranks.map((_, place) => place + 1));
    expect(own).toMatchObject({ rank: 1, score: 39 });
  });

  test('pays a player who stays away for his first week, and no longer', () => {
    const game = withBoard(stages);
    game.edit(({ account }) => account.gkNum = 5);
    game.moveClock(365 * secondsADay);
    // A day is paid if it began at most seven days after the last login. For a login during day 1
    // these are days 1 to 8, hence eight letters. The second player's score stays below 1, so he
    // gets none.
    expect(lettersOf(game, first, 'stages')).toHaveLength(8);
    expect(lettersOf(game, second, 'stages')).toEqual([]);
  });
});
