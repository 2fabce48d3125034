import { expect, test } from 'vitest';
import { unionboss } from '#content/tables/alliance/boss';
import { developmentSignWord, signResult } from '#protocol/signature';
import { joinRule } from '#rules/alliance/membership';
import { secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../core/servers.ts';
import { loggedIn, type TestPlayer, testServer } from '../../testPlayer.ts';
import { ownAlliance } from '../membership/index.ts';
import { lairOf } from './lair.ts';

const serverIndex = preparedServers.stage600;

/** Two members before an unwounded boss of 1000 health. */
function twoMembers(kills = 0) {
  const game = testServer();
  const [one, other] = ['1', '2'].map((login) => loggedIn(game, { login, serverIndex }));
  one.ask('ChangeLeagueIsEnter', { enterType: joinRule.open });
  other.ask('RequestJoinLeague', { id: one.ask('GetLeagueBasicsData', {}).enterLeague });
  game.edit(
    (context) => Object.assign(lairOf(context, ownAlliance(context)), { kills, hp: 1000, ranking: [] }),
    {
      serverIndex,
    },
  );
  return { game, one, other };
}

const start = (player: TestPlayer) => player.ask('LeagueBossCombatStart', {});

const report = (player: TestPlayer, allHarm: number, bossId = 1) =>
  player.ask('LeagueBossCombatVictory', {
    bossId,
    allHarm,
    check: signResult([bossId, 0, 0], developmentSignWord),
  });

function fight(player: TestPlayer, harm: number) {
  return report(player, harm, start(player).bossId);
}

const rankLetters = (player: TestPlayer) =>
  player.login().mailData.filter(({ title }) => title === '联盟BOSS排名奖励').map(({ content }) => content);

test('two members wound one boss; the first fights are ranked, and its death pays by mail', () => {
  const { one, other } = twoMembers();
  fight(one, 100);
  fight(other, 200);
  expect(fight(one, 600)).toMatchObject({ bossHp: 100, award: { leagueCoin: 50, coin: 50_000 } });
  expect(one.ask('GetLeagueRanking', {}).Ranking).toMatchObject([
    { id: 2, worldBossAllHarm: 200 },
    { id: 1, worldBossAllHarm: 100 },
  ]);

  expect(fight(one, 1e15)).toMatchObject({ allHarm: 100, bossId: 2 });
  expect(other.heard('LeagueBossKilled')).toEqual([{ nextBossId: 2 }]);
  expect(rankLetters(other)).toEqual([expect.stringContaining('第1')]);
  expect(rankLetters(one)).toEqual([expect.stringContaining('第2')]);
  fight(one, 1e15);
  expect(rankLetters(one)).toHaveLength(2);
});

test.each([[0, 2], [179, 180]])(
  'after %i kills, a fight that a kill cuts short leaves boss %i whole',
  (kills, next) => {
    const { one, other } = twoMembers(kills);
    start(other);
    fight(one, 1000);
    const late = report(other, 400, next);
    expect(late).toMatchObject({ bossId: next, bossHp: late.bossMaxHp, allHarm: 400 });
    expect(late.award.leagueCoin).toBe(unionboss[kills].reward[0][1]);
    expect(rankLetters(other)).toEqual([expect.stringContaining('第2')]);
  },
);

test('a boss that an older database left with more health than he now has stands at his full health', () => {
  const { game, one } = twoMembers();
  game.edit((context) => lairOf(context, ownAlliance(context)).hp = 1e15, { serverIndex });
  const { bossHp, bossMaxHp } = one.ask('GetLeagueBasicsData', {});
  expect(bossHp).toBe(bossMaxHp);
});

test('a report counts once, never heals, and needs a started fight and its signature', () => {
  const { game, one } = twoMembers();
  expect(() => report(one, 1)).toThrow('战斗已失效');
  expect(fight(one, -500)).toMatchObject({ allHarm: 0, bossHp: 1000 });
  start(one);
  expect(() => one.ask('LeagueBossCombatVictory', { bossId: 1, allHarm: 1, check: 'x' })).toThrow('校验失败');
  report(one, 300);
  expect(report(one, 300)).toMatchObject({ repeat: true, allHarm: 300, bossHp: 700 });
  expect(game.edit(({ account }) => account.actions.allianceBossFight, { serverIndex })).toBe(2);
});

test('a member who is removed during his fight is paid, and wounds nothing', () => {
  const { one, other } = twoMembers();
  start(other);
  one.ask('KickOutLeagueUser', { id: 2 });
  expect(report(other, 300).award.leagueCoin).toBe(50);
  expect(one.ask('GetLeagueBasicsData', {}).bossHp).toBe(1000);
});

test('a member who has begun on the boss has dealt more than a weaker one who joins', () => {
  const game = testServer();
  const newcomer = loggedIn(game, { serverIndex: preparedServers.stage300 });
  const { matchList: [{ id }] } = newcomer.ask('RecommendLeague', {});
  newcomer.ask('RequestJoinLeague', { id });
  fight(newcomer, 980e3);
  const ranking = newcomer.ask('GetLeagueRanking', {}).Ranking.map(({ id }) => id);
  expect(ranking.indexOf(1)).toBeGreaterThan(0);
});

test('a day has four tries, and meanwhile the computer members kill the boss', () => {
  const { game, one } = twoMembers();
  for (let tries = 0; tries < 4; tries++) fight(one, 1);
  expect(() => start(one)).toThrow('挑战次数不足');
  game.moveClock(secondsADay);
  expect(start(one)).toMatchObject({ bossFreeNum: 0, bossNum: 3 });
  expect(rankLetters(one)).toHaveLength(1);
});
