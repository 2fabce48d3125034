/** What reaches beyond one account: other accounts, shared tables, and the ends of periods. */
import { describe, expect, test } from 'vitest';
import { globalIdOf } from '#rules/globalIds';
import {
  type Context,
  daily,
  type Feature,
  itemType,
  refuse,
  secondsADay,
  SharedTable,
  weekly,
} from './core/index.ts';
import { features } from './features.ts';
import { newestServer, preparedServers } from './game.ts';
import { temporaryFile } from './testFiles.ts';
import { loggedIn, testServer } from './testPlayer.ts';

/**
 * Rows belong to a group of servers, so a pot filled from one server can be read from another of
 * the same group.
 */
const pots = new SharedTable<{ coins: number }>('pots', 'group');
/**
 * `neighbour` shares the newest server's group and `faraway` doesn't; the expected pots,
 * broadcasts and week notes below all depend on that.
 */
const [neighbour, faraway] = [{ serverIndex: newestServer.id - 2 }, { serverIndex: preparedServers.new }];

describe('a request that touches others', () => {
  function twoPlayers() {
    const game = testServer();
    const [giver, taker] = [loggedIn(game), loggedIn(game, neighbour)];
    const takerId = game.edit(({ globalId }) => globalId, neighbour);
    const give = (context: Context) => {
      context.other(takerId)?.grant([[itemType.coin, 5]]);
      context.other(takerId)?.sendMail({ title: '送你', content: '' });
      pots.open(context, 'pot', () => ({ coins: 0 })).coins += 5;
    };
    // The pushes must be counted first: `ask` sends a request, and sending empties the player's
    // list of frames.
    const outcome = () => ({
      pushes: taker.heard('NewMail').length,
      coins: taker.ask('GetCoin', {}).coin,
      pots: game.edit((context) => pots.all(context), neighbour),
    });
    return { game, giver, taker, takerId, give, outcome };
  }

  test('changes them, mails them and pushes to them', () => {
    const { game, giver, give, outcome } = twoPlayers();
    game.edit(give);
    game.edit(give);
    // The second gift finds the row that the first one opened, so the pot goes 0, 5, 10 in a
    // single row.
    expect(outcome()).toEqual({ pushes: 2, coins: 10, pots: [{ coins: 10 }] });
    expect(giver.heard('NewMail')).toEqual([]);
    expect(game.edit((context) => pots.all(context), faraway)).toEqual([]);
  });

  test('leaves no trace with them when it is refused', () => {
    const { game, give, outcome } = twoPlayers();
    // The array's elements are evaluated in order, so the coins, mail and pot are already changed
    // when the refusal is thrown, and there is something to take back.
    expect(() => game.edit((context) => [give(context), refuse('不行')])).toThrow('不行');
    expect(outcome()).toEqual({ pushes: 0, coins: 0, pots: [] });
  });

  test('broadcasts to those of its scope who are online', () => {
    const { game, giver, taker, takerId } = twoPlayers();
    const stranger = loggedIn(game, faraway);
    game.edit((context) => context.broadcast('group', 'NewMail', {}));
    game.edit((context) => context.broadcast('server', 'NewMail', {}));
    // The giver's own server gets both broadcasts, the neighbour only the one for the group, and
    // the stranger's group neither.
    expect([giver, taker, stranger].map((player) => player.heard('NewMail').length)).toEqual([2, 1, 0]);
    const isOnline = () => game.edit((context) => context.isOnline(takerId));
    // A second connection of the taker's own account: the account counts as online until the last
    // of its connections is closed.
    const again = loggedIn(game, neighbour);
    taker.connection.close();
    expect(isOnline()).toBe(true);
    again.connection.close();
    expect(isOnline()).toBe(false);
  });
});

test('a shared table lists what the transaction has added and deleted, the oldest first', () => {
  const game = testServer();
  // The keys are added in descending order, so a listing sorted by key would differ from one
  // sorted by age.
  game.edit((context) => [3, 2, 1].forEach((coins) => pots.set(context, coins, { coins })));
  const listed = game.edit((context) => {
    pots.delete(context, 2);
    pots.set(context, 0, { coins: 0 });
    pots.get(context, 3)!.coins = 30;
    return pots.all(context);
  });
  // Key 2 is gone, key 3 shows the change made to the row in place, and key 0 comes last because
  // it was added last.
  expect(listed).toEqual([{ coins: 30 }, { coins: 1 }, { coins: 0 }]);
  expect(game.edit((context) => pots.all(context))).toEqual(listed);
});

describe('a finished period', () => {
  function diary() {
    const notes: string[] = [];
    const feature: Feature = {
      newDay: () => void notes.push('reset'),
      periods: [
        { schedule: weekly, scope: 'group', finish: () => void notes.push('week') },
        {
          schedule: daily,
          scope: 'server',
          finish(server) {
            // Reaches into each account while the day is being finished. The tests still expect a
            // single 'reset' after the last day, so this access must not set off the daily reset
            // early.
            for (const account of server.accounts('server')) server.other(globalIdOf(account));
            notes.push(`day ${server.calendar.serverDay}`);
          },
        },
      ],
    };
    return { notes, features: [...features, feature] };
  }

  test('is worked off once, in order and before the daily reset, also over a restart', () => {
    const { notes, features } = diary();
    const database = temporaryFile();
    const game = testServer({ features, database });
    loggedIn(game);
    game.moveClock(6 * secondsADay);
    game.close();
    loggedIn(testServer({ features, database })).game.close();
    // Six days end but the reset runs once, after all of them. Both servers write to the same
    // notes, so a period worked off again after the restart would appear twice.
    expect(notes).toEqual(['day 1', 'day 2', 'day 3', 'day 4', 'week', 'day 5', 'day 6', 'reset']);
  });

  test('is worked off once for a group, however many of its servers have players', () => {
    const { notes, features } = diary();
    const game = testServer({ features });
    for (const who of [{}, neighbour, faraway]) game.edit(() => {}, who);
    game.moveClock(7 * secondsADay);
    // Three servers have players, but two of them share a group, so the week ends twice and not
    // three times.
    expect(notes.filter((note) => note === 'week')).toHaveLength(2);
  });

  test('whose work fails is undone and logged, and holds up nothing else', () => {
    const { notes, features } = diary();
    const lines: string[] = [];
    const faulty: Feature = {
      periods: [{
        schedule: daily,
        scope: 'server',
        finish(server) {
          pots.set(server, 'pot', { coins: 1 });
          throw new Error('a fault');
        },
      }],
    };
    // The faulty feature stands first, so its failure comes ahead of the diary's work for the same
    // day. Its pot is set before the throw, which gives the undoing something to remove.
    const game = testServer({ features: [faulty, ...features] }, lines);
    loggedIn(game);
    game.moveClock(secondsADay);
    expect(lines).toEqual([expect.stringContaining('a fault')]);
    expect(notes).toEqual(['day 1', 'reset']);
    expect(game.edit((context) => pots.all(context))).toEqual([]);
  });
});
