import type { LadderRow } from '#protocol/messages/pvp/ladder';
import { localIdOf, serverOfId } from '#rules/globalIds';
import { expect, test } from 'vitest';
import { type Context, itemType, secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { loggedIn, testServer } from '../../testPlayer.ts';
import { Ladder } from './Ladder.ts';

/** A player on the season's first day: the test server's clock stands at noon on a Wednesday. */
function climber(game = testServer(), login = '1', serverIndex: number = preparedServers.stage2000) {
  const who = { serverIndex, login };
  const player = loggedIn(game, who);
  const edit = <T>(work: (context: Context) => T) => game.edit(work, who);
  const rows = () => player.ask('LadderOpponents', {}).gameZgPkTopBasicData;
  return {
    game,
    player,
    edit,
    rows,
    challenge: (row: LadderRow) => player.ask('LadderChallenge', targetOf(row)).zgPkCombat,
    seatAt: (rank: number) => edit((context) => new Ladder(context).climb(context.globalId, rank)),
    rank: () => edit((context) => new Ladder(context).rankOf(context.globalId)),
    letters: (title: string) => edit(({ account }) => JSON.stringify(account.mail).split(title).length - 1),
  };
}

const targetOf = ({ serverId, userID }: LadderRow) => ({ targetServerIndex: serverId, targetUserId: userID });

test('the ladder is shut before the fourth server day', () => {
  expect(climber(testServer(), '1', preparedServers.stage60).rows).toThrow('未到开启时间');
});

test('the list holds the top three first and the player last; a win takes the rank for a ticket', () => {
  const { player, edit, rows, challenge, rank } = climber();
  const list = rows();
  expect(list.slice(0, 3).map(({ ranking }) => ranking)).toEqual([1, 2, 3]);
  expect(() => challenge(list[list.length - 1])).toThrow('无法挑战');
  const far = player.ask('LadderRanking', {}).gameZgPkTopBasicData[9];
  expect(() => challenge(far)).toThrow('无法挑战');

  edit(({ account }) => account.lord.level *= 2);
  const [best, worst] = [list[3], list[7]];
  const { zgUserData: [own], award } = challenge(best);
  expect(own).toMatchObject({ rankBefore: 0, rankAfter: best.ranking });
  expect(award).not.toEqual({});
  expect(rank()).toBe(best.ranking);
  expect(edit((context) => context.count(itemType.ascensionCoin))).toBe(9);
  challenge(worst);
  expect(rank(), 'after beating a lower rank').toBe(best.ranking);
});

test.each(['stage150', 'stage600', 'stage2000', 'stage8600'] as const)(
  'a lord without a rank is offered his equals, strong or weak, and no blow ends the fight at once (%s)',
  (account) => {
    const { edit, rows, challenge } = climber(testServer(), '1', preparedServers[account]);
    for (const level of [1, edit(({ account: { lord } }) => lord.level)]) {
      edit(({ account: { lord } }) => lord.level = level);
      const [, , , ...rivals] = rows();
      const { power: own } = rivals.pop() ?? { power: 0 };
      const shares = rivals.map(({ power }) => power / own);
      expect(rivals).toHaveLength(5);
      expect(Math.min(...shares), `the weakest rival at level ${level}`).toBeGreaterThan(0.7);
      expect(Math.max(...shares), `the strongest rival at level ${level}`).toBeLessThan(1.4);
    }
    expect(challenge(rows()[5]).history.length, 'bouts against an equal').toBeGreaterThan(3);
  },
);

test('the podium can be challenged from rank 8, not from 9', () => {
  const { rows, challenge, seatAt } = climber();
  seatAt(9);
  expect(() => challenge(rows()[0])).toThrow('无法挑战');
  seatAt(8);
  expect(challenge(rows()[0]).zgUserData[1].rankBefore).toBe(1);
});

test('a beaten account swaps ranks with the winner and can watch the fight; nobody else can', () => {
  const one = climber();
  const other = climber(one.game, '2');
  const third = climber(one.game, '3');
  one.seatAt(300);
  other.seatAt(299);
  other.edit(({ account }) => account.lord.level = 1);
  const targetUserId = other.edit(({ account }) => account.id);
  one.player.ask('LadderChallenge', { targetServerIndex: preparedServers.stage2000, targetUserId });
  expect({ one: one.rank(), other: other.rank() }).toEqual({ one: 299, other: 300 });
  const [{ id }] = other.player.ask('LadderHistory', {}).history;
  expect(other.player.ask('LadderReplay', { id }).history.zgUserData).toHaveLength(2);
  expect(() => third.player.ask('LadderReplay', { id })).toThrow('已过期');
});

test('a season pays each day and its end once, also to who was away; the truce allows three likes and no fight', () => {
  const { game, player, edit, rows, challenge, seatAt, rank, letters } = climber();
  expect(() => player.ask('LadderLike', targetOf(rows()[0]))).toThrow('休战期间才能点赞');
  seatAt(1);
  game.moveClock(5 * secondsADay);
  player.login();
  const [, second] = rows();
  const like = () => player.ask('LadderLike', targetOf(second)).likeNum;
  expect({ daily: letters('跨服竞技每日奖励'), season: letters('跨服竞技赛季奖励') }).toEqual({
    daily: 5,
    season: 1,
  });
  expect(player.ask('Titles', {}).titleOwn).toHaveProperty('1000124');
  expect(() => challenge(second)).toThrow('休战');
  expect([like(), like(), like()]).toEqual([1, 2, 3]);
  expect(like).toThrow('已用完');

  edit(({ account }) => account.items[itemType.ascensionCoin] = 12);
  game.moveClock(2 * secondsADay);
  expect(player.login().moreServerPkData).toMatchObject({ ascensionCoin: 12, likeNum: 3 });
  expect(rank(), 'in the next season').toBe(0);
});

test('both shops keep their quotas until Wednesday', () => {
  const { game, player, edit } = climber();
  const buy = (type: number, id: number) => player.ask('LadderExchange', { type, id });
  edit((context) => context.grant([[itemType.gloryCoin, 99_000], [itemType.universalFragment, 1000]]));
  for (let times = 0; times < 3; times++) buy(1, 4);
  expect(buy(2, 4)).toMatchObject({ universalFragment: 300, gloryCoin: 0 });
  game.moveClock(6 * secondsADay);
  player.login();
  for (const type of [1, 2]) expect(() => buy(type, 4)).toThrow('超出限购');
  game.moveClock(secondsADay);
  expect(player.login().moreServerPkData.pkShop[3]).toBe(3);
  expect(buy(2, 4).universalFragment).toBe(300);
});

test('a defender takes the rank of a player who has deleted his account, and can be challenged', () => {
  const one = climber();
  const other = climber(one.game, '2');
  one.seatAt(300);
  other.seatAt(299);
  other.player.ask('DeleteAccount', {});
  one.edit(({ account }) => account.lord.level *= 2);
  const { globalId } = one.edit((context) => new Ladder(context).holderOf(299));
  one.player.ask('LadderChallenge', {
    targetServerIndex: serverOfId(globalId),
    targetUserId: localIdOf(globalId),
  });
  expect(one.rank()).toBe(299);
});
