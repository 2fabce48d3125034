/*
 * Plays the friend requests through logged-in players on one test server, so that each call
 * changes the lists of both sides as in the game. The cases cover who may act on a friendship,
 * that a gift counts once, and what happens when the list fills up.
 */
import { expect, test } from 'vitest';
import { preparedServers } from '../../core/servers.ts';
import { playersOf } from '../../shared/index.ts';
import { loggedIn, testServer } from '../../testPlayer.ts';
import { limitOf } from './circle.ts';

const serverIndex = preparedServers.stage30;

function threePlayers() {
  const game = testServer();
  const [first, second, third] = ['1', '2', '3'].map((login) => loggedIn(game, { login, serverIndex }));
  return { game, first, second, third };
}

// A lone request makes no friendship. The first four calls fail in `namedFriend`, and the last
// because player 2 has sent no request of his own, hence the two messages.
test.each(['SendFriendGold', 'GetFriendGold', 'FriendPk', 'DelFriend', 'AcceptAddFriend'] as const)(
  '%s is refused to one who has only asked',
  (call) => {
    const { first } = threePlayers();
    first.ask('AddFriend', { id: 2 });
    expect(() => first.ask(call, { id: 2 })).toThrow(/不是您的好友|已失效/);
  },
);

test('a gift is given and collected once', () => {
  const { first, second } = threePlayers();
  first.ask('AddFriend', { id: 2 });
  // Asking back accepts the waiting request, so the two are friends from here on.
  second.ask('AddFriend', { id: 1 });
  first.ask('SendFriendGold', { id: 2 });
  second.ask('GetFriendGold', { id: 1 });
  // This passes over player 2, who is already in `given`, and so leaves no second gift for him to
  // collect below.
  first.ask('GetAllFriendGold', {});
  expect(() => first.ask('SendFriendGold', { id: 2 })).toThrow('已经赠送');
  expect(() => second.ask('GetFriendGold', { id: 1 })).toThrow('没有可领取');
});

test('accepting all leaves those waiting for whom the list has no room', () => {
  const { game, first, second, third } = threePlayers();
  game.edit((context) => {
    const computers = playersOf(context, 'server').filter(({ computer }) => computer);
    // One place stays free. Player 2 asked first and takes it, which leaves player 3 in
    // `replyList`.
    context.account.friends.ids = computers.slice(0, limitOf(context.account) - 1).map(({ globalId }) =>
      globalId
    );
  }, { serverIndex });
  for (const player of [second, third]) player.ask('AddFriend', { id: 1 });
  expect(first.ask('AcceptAllAddFriend', {}).replyList).toEqual([3]);
  expect(() => first.ask('AcceptAddFriend', { id: 3 })).toThrow('上限');
});
