import { expect, test } from 'vitest';
import { secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { loggedIn, testServer } from '../../testPlayer.ts';

test('a raid needs the stage, a treasure on offer and rested friends; the week pays its rank and clears the score', () => {
  const game = testServer(), who = { serverIndex: preparedServers.stage2000 }, player = loggedIn(game, who);
  const [{ cfgId: id }] = player.ask('DragonTreasure', {}).treasure;
  const [one, two, three] = player.ask('FriendList', {}).friendList.map((friend) => friend.id);
  const raid = (friendIds: number[], cfgId = id) => () =>
    player.ask('RaidTreasure', { id: cfgId, friendIds });
  const beginner = loggedIn(game, { serverIndex: preparedServers.stage1000 });
  expect(() => beginner.ask('RaidTreasure', { id, friendIds: [] })).toThrow('1700');
  expect(raid([], 99)).toThrow('宝藏已刷新');
  expect(raid([one, one])).toThrow('一天只能上阵一次');
  expect(raid([one, two, three])).toThrow('最多');
  expect(raid([90_080])).toThrow('不是你的好友');
  expect(raid([one, two])().winUser).not.toBe(0);
  expect(raid([])).toThrow('已被夺取');
  expect(player.ask('DragonRank', {}).userRank).toBeGreaterThan(0);

  game.moveClock(7 * secondsADay);
  player.login();
  expect(player.ask('DragonTreasure', {}).score).toBe(0);
  expect(game.edit(({ account }) => JSON.stringify(account.mail), who)).toContain('真龙宝藏排行奖励');
});
