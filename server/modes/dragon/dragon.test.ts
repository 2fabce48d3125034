import { expect, test } from 'vitest';
import { secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { numbered } from '#content/tables/rows';
import { friendsOf } from '../../alliance/friends/index.ts';
import { fightTeams } from '../../shared/duels/index.ts';
import { ownPlayer } from '../../shared/index.ts';
import { drawTreasures, guardsOf, recommendedPower } from './treasures.ts';
import { loggedIn, testServer } from '../../testPlayer.ts';

test.each(['stage2000', 'stage8600'] as const)(
  'on %s a party with the recommended power nearly always wins, alone or with friends',
  (server) => {
    const game = testServer();
    const who = { serverIndex: preparedServers[server] };
    loggedIn(game, who);
    const raids = game.edit((context) => {
      const raider = ownPlayer(context);
      const [one, two] = friendsOf(context);
      return numbered(40, (renewals) => drawTreasures(context, renewals)).flat().flatMap((treasure) => {
        const guards = guardsOf(treasure, raider);
        const needed = recommendedPower(guards, raider);
        const party = [[raider], [raider, one], [raider, one, two]]
          .find((members) => members.reduce((sum, { power }) => sum + power, 0) >= needed);
        if (!party) return [];
        return fightTeams(context, { teams: [party], winUser: 1 }, { teams: [guards], winUser: 0 }).winUser;
      });
    }, who);
    expect(raids.length).toBeGreaterThan(150);
    expect(raids.filter(Boolean).length / raids.length).toBeGreaterThan(0.9);
  },
);

test('a raid needs the stage, a treasure on offer and rested friends; the week pays its rank and clears the score', () => {
  const game = testServer();
  const who = { serverIndex: preparedServers.stage2000 };
  const player = loggedIn(game, who);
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
