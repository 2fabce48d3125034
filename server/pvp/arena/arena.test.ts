/*
 * Plays the arena through a client's requests and checks fights, the choice of opponents, rewards,
 * the battle pass and the change of season. Each test sets up its state by editing the account or
 * the board directly, then asks as a player and compares the replies with what is stored. Tests
 * with several players share one game, so that they stand on the same board. Where opponents are
 * drawn, the tests repeat the draw and check bounds instead of exact results.
 */
import { pkaward } from '#content/tables/pvp/arena';
import { expect, test } from 'vitest';
import { type Context, itemType, secondsADay, sum } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { ownPlayer } from '../../shared/index.ts';
import { loggedIn, testServer } from '../../testPlayer.ts';
import { board, gradeAt, opponentFor } from './board.ts';

/**
 * Pass the `game` of an earlier visitor, with another login, to put a second account on the same
 * server. `who` serves both the login and `edit`, so both reach the same account.
 */
function visitor(game = testServer(), login = '1', serverIndex: number = preparedServers.stage300) {
  const who = { serverIndex, login };
  const player = loggedIn(game, who);
  const edit = <T>(work: (context: Context) => T) => game.edit(work, who);
  // The mail is requested first and its reply dropped; what counts is the stored mail, read
  // afterwards as text.
  const letters = () => player.ask('GetAllMail', {}) && edit(({ account }) => JSON.stringify(account.mail));
  return { game, player, edit, letters, data: () => player.ask('GetZgPkData', {}) };
}

test('the arena is shut below stage 200', () => {
  const { player } = visitor(testServer(), '1', preparedServers.stage150);
  expect(() => player.ask('Matching', {})).toThrow('通关200关解锁');
});

test('five fights are free, then each takes a ticket; opponents are of the tier, and ten fights bring experience', () => {
  const { player, edit, data } = visitor();
  // Six tickets and five free fights allow eleven fights, so the twelfth is refused.
  edit(({ account }) => account.items[itemType.pkCoin] = 6);
  const held: number[] = [];
  const fights = Array.from({ length: 11 }, () => {
    const log = player.ask('Matching', {});
    // The count is taken after each fight: it stays at 6 for the five free ones, and the sixth
    // fight is the first to lower it.
    held.push(edit((context) => context.count(itemType.pkCoin)));
    return log;
  });
  expect(held).toEqual([6, 6, 6, 6, 6, 5, 4, 3, 2, 1, 0]);
  expect(() => player.ask('Matching', {})).toThrow('挑战令不足');

  for (const [index, { zgUserData: [own, foe], winUser, award }] of fights.entries()) {
    const hasWon = winUser === own.id;
    // `lastScore` is the score before the fight and `score` the change it brought, so the tiers
    // are compared as they stood at the matching.
    expect(gradeAt(foe.lastScore).beas).toBe(gradeAt(own.lastScore).beas);
    expect([own.score > 0, foe.score > 0]).toEqual([hasWon, !hasWon]);
    // Index 10 is the eleventh fight, the first beyond the ten that bring experience.
    expect(award.battleExp).toBe(index === 10 ? undefined : hasWon ? 100 : 50);
  }
  const [last] = fights[10].zgUserData;
  const wins = fights.filter(({ winUser }) => winUser === last.id).length;
  expect(data()).toMatchObject({ score: last.lastScore + last.score, dailyWinNum: wins, playCount: 0 });
  expect(edit(({ account }) => account.actions)).toMatchObject({ arenaFight: 11, arenaWin: wins });
});

test('a lost fight costs points, and a won one brings some', () => {
  const { player, edit } = visitor();
  edit((context) => {
    context.account.items[itemType.pkCoin] = 20;
    board.add(context, 1000);
  });
  const fights = Array.from({ length: 20 }, () => player.ask('Matching', {}));
  // The first entry of `zgUserData` is the player's own, so these are his changes in the fights he
  // won or in those he lost.
  const changes = (hasWon: boolean) =>
    fights.filter(({ winUser, zgUserData: [own] }) => (winUser === own.id) === hasWon)
      .map(({ zgUserData: [own] }) => own.score);
  expect(Math.max(...changes(false))).toBeLessThan(0);
  expect(Math.min(...changes(true))).toBeGreaterThan(0);
});

test.each(['stage300', 'stage1000', 'stage2000'] as const)(
  'a strong lord in the first tier meets his equals there (%s)',
  (account) => {
    const { edit } = visitor(testServer(), '1', preparedServers[account]);
    const powers = edit((context) => {
      // Taking away his whole score puts the lord at 0 points, in the first tier, whatever his
      // stage gave him.
      board.add(context, -board.scoreOf(context, ownPlayer(context)));
      return Array.from({ length: 10 }, () => opponentFor(context).lordPower / ownPlayer(context).lordPower);
    });
    expect(Math.min(...powers)).toBeGreaterThan(0.4);
    // 1 / 0.6 is about 1.67, so the lord has more than 0.6 of any drawn opponent's power.
    expect(Math.max(...powers)).toBeLessThan(1 / 0.6);
  },
);

test.each(['stage300', 'stage1000', 'stage2000'] as const)(
  'the first lords have few stronger ones far below them (%s)',
  (account) => {
    const { edit } = visitor(testServer(), '1', preparedServers[account]);
    const powers = edit((context) => board.standings(context).map(({ player }) => player.lordPower));
    // This is the greatest power from place 21 down. Places 11 to 20 are left out, and at least
    // six of the first ten must exceed it.
    const rest = Math.max(...powers.slice(20));
    expect(powers.slice(0, 10).filter((power) => power > rest).length).toBeGreaterThan(5);
  },
);

test('the only two lords of a tier meet each other, and one who is alone in his tier those of the nearest', () => {
  const one = visitor();
  const other = visitor(one.game, '2');
  const rivals = () =>
    one.edit((context) => {
      // Ten draws are reduced to the set of tiers they came from, so a single stray draw would add
      // a second number.
      const met = Array.from({ length: 10 }, () => opponentFor(context));
      return [...new Set(met.map((player) => gradeAt(board.scoreOf(context, player)).beas))];
    });
  one.edit((context) => board.add(context, 2700));
  // Alone in his tier, he meets lords of tier 4. Once the other account has the same 2700 points
  // added, all draws come from their own tier, 6.
  expect(rivals()).toEqual([4]);
  other.edit((context) => board.add(context, 2700));
  expect(rivals()).toEqual([6]);
});

test('seventy fights bring many opponents, and nobody twice in a row', () => {
  const { player, edit } = visitor(testServer(), '1', preparedServers.stage2000);
  edit(({ account }) => account.items[itemType.pkCoin] = 70);
  const met = Array.from({ length: 70 }, () => player.ask('Matching', {}).zgUserData[1].id);
  // Counts the meetings with each distinct opponent. Seventy fights must bring at least 13 of
  // them, none met more than 14 times.
  const times = [...new Set(met)].map((id) => met.filter((other) => other === id).length);
  expect(times.length).toBeGreaterThan(12);
  expect(Math.max(...times)).toBeLessThan(15);
  // The first fight is compared with `met[-1]`, which is undefined and so matches no id.
  expect(met.filter((id, fight) => id === met[fight - 1])).toEqual([]);
});

test('a defender who is an account loses or gains points too, and can watch the fight; nobody else can', () => {
  const one = visitor();
  const other = visitor(one.game, '2');
  const third = visitor(one.game, '3');
  // The same 2700 points put both accounts in a tier of their own, so that they meet. Ten tickets
  // and five free fights then cover the 15 fights.
  for (const { edit } of [one, other]) edit((context) => board.add(context, 2700));
  one.edit(({ account }) => account.items[itemType.pkCoin] = 10);
  const otherId = other.edit(({ globalId }) => globalId);
  const fights = Array.from({ length: 15 }, () => one.player.ask('Matching', {}));
  // It must be the last meeting, because the defender's score is read after all the fights and
  // includes every earlier change.
  const { zgUserData: [, foe], history } = fights.findLast(({ zgUserData: [, { id }] }) => id === otherId)
    ?? expect.fail('They never met');
  expect(other.data().score).toBe(foe.lastScore + foe.score);
  const [{ id }] = other.player.ask('GetZgPkHistory', {}).history;
  // The defender sees the same fight, but without the attacker's award.
  expect(other.player.ask('GetZgPkHistoryVideo', { id }).history).toMatchObject({ history, award: {} });
  expect(() => third.player.ask('GetZgPkHistoryVideo', { id })).toThrow('过期');
});

test('a box and a tier pay once, and only when they are earned', () => {
  const { player, edit } = visitor();
  edit(({ account }) => account.arena.today.wins = 4);
  expect(player.ask('GetDailyAward', { id: 1 }).award).toEqual({ pkCoin: 1, battleExp: 100 });
  expect(player.ask('GetSeasonAward', { id: 1 }).award).toEqual({
    adamaCoin: 10,
    yxCoin: 200,
    battleExp: 600,
  });
  // Box 1 and tier 1 have just been claimed, so id 1 is now refused like those that were not
  // earned.
  for (const id of [0, 1, 2, 7]) {
    expect(() => player.ask('GetDailyAward', { id })).toThrow('不可领取');
    expect(() => player.ask('GetSeasonAward', { id })).toThrow('不可领取');
  }
});

test('experience from anywhere raises the pass, whose paid lane needs the purchase and has its own reward', () => {
  const { player, edit } = visitor();
  expect(player.ask('GetBattlePassInfo', {})).toMatchObject({
    battlePassLv: 4,
    battlePassExp: 0,
    battlePassTwo: [],
  });
  // The level takes 200 of the 250 experience, which raises the pass from 4 to 5 and leaves 50.
  edit((context) => context.grant([[itemType.battleExp, 250]]));
  expect(player.heard('BattlePassUp')).toMatchObject([{ battlePassLv: 5, battlePassExp: 50 }]);
  expect(player.ask('GetBattlePassAward', { id: 1, lv: 1 }).award).toEqual({ zmCoin: 1 });
  // In turn: a level already claimed, a level above the 5 reached, the paid lane before its
  // purchase, and a lane other than the two.
  for (const [id, lv] of [[1, 1], [1, 6], [2, 1], [3, 2]])
    expect(() => player.ask('GetBattlePassAward', { id, lv })).toThrow('不可领取');
  // The purchase also opens the paid rewards of levels already reached, here level 1.
  edit(({ account }) => account.arena.season.pass.seniorBuy = true);
  expect(player.ask('GetBattlePassAward', { id: 2, lv: 1 }).award).toEqual({ zmCoin: 2 });
});

test('each night pays by mail, the season once, and the next begins at 100 points with a new pass', () => {
  const { game, player, letters, data } = visitor();
  // Splitting at a title gives one part more than its occurrences, hence the minus one.
  const count = (title: string) => letters().split(title).length - 1;
  // Read before the clock moves, since later replies give the end of the next season.
  const { endTime } = data();
  game.moveClock(secondsADay);
  player.login();
  expect([count('竞技场每日奖励'), count('竞技场赛季奖励')]).toEqual([1, 0]);
  game.moveClock(endTime - game.edit(({ now }) => now) + 60);
  // The login comes before `data()` on purpose: its reply still shows no tier reward, while the
  // later one shows the first as ready.
  expect(player.login().zgData.rankAward).toEqual([0, 0, 0, 0, 0, 0]);
  expect(count('竞技场赛季奖励')).toBe(1);
  expect(data()).toMatchObject({
    score: 100,
    rankAward: [1, 0, 0, 0, 0, 0],
    endTime: endTime + 30 * secondsADay,
  });
  expect(player.ask('GetBattlePassInfo', {})).toMatchObject({ battlePassLv: 1, battlePassExp: 0 });
});

test('the experience of an unclaimed tier counts for the pass that ends, and gives the next no start', () => {
  const { game, player, edit, data } = visitor();
  const { battlePassLv } = player.ask('GetBattlePassInfo', {});
  game.moveClock(data().endTime - game.edit(({ now }) => now));
  // No request is sent after the clock moves, so the letter must be there as soon as the account
  // is opened.
  const passLetter = edit(({ account }) => account.mail.box.find(({ title }) => title.startsWith('天子令')));
  // The unclaimed tier is worth 600 experience, three levels at 200 each, hence the 3. Only the
  // free lane counts, as the pass was not bought, and a level without a free reward adds 0.
  const levels = pkaward.tzlAward.slice(0, battlePassLv + 3).map(({ Normal: [, count = 0] }) => count);
  expect(sum(passLetter!.Items.map(({ value }) => value))).toBe(sum(levels));
  player.login();
  // Claiming every letter must not bring experience into the new pass, which stays at level 1 with
  // 0.
  player.ask('GetAllMailAward', {});
  data();
  expect(player.ask('GetBattlePassInfo', {})).toMatchObject({ battlePassLv: 1, battlePassExp: 0 });
});

test('the tables hold their telling rows', () => {
  const { everydayAward, seasonAward, tzlAward } = pkaward;
  expect(everydayAward[0].rewardA).toEqual([[12, 60], [11, 280], [7, 3]]);
  expect(seasonAward[0].rewardA).toEqual([[2, 1000], [7, 30], [301301, 3]]);
  // Finds the last group of places with a `rewardF`: places 31 to 50.
  expect(seasonAward.findLast(({ rewardF }) => rewardF.length)?.ranking).toEqual([31, 50]);
  // Rows are looked up by index, one below their id, so a row lost or shifted on the way shows up
  // here.
  expect([tzlAward[0], tzlAward[9], tzlAward[98]]).toEqual([
    { id: 1, ex: 200, Normal: [7, 1], Luxury: [[7, 2]] },
    { id: 10, ex: 200, Normal: [301301, 1], Luxury: [[301501, 1], [12, 200], [11, 300]] },
    { id: 99, ex: 1000, Normal: [301601, 2], Luxury: [[301901, 2], [12, 1200], [11, 1300]] },
  ]);
});
