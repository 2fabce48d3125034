/*
 * Plays the arena through its screens, with the client and the server's account in reach of the
 * same test. Most tests prepare an account, tap through the windows and then compare what the
 * client holds in `g_DataMgr` with the account or with the texts shown. Time passes by moving a
 * clock and then waiting, so that the game can notice it. Replies are altered, delayed or lost to
 * reach states that play alone wouldn't bring about.
 */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { stage } from '#engine';
import { request } from '#net/request';
import { arenaPass } from '#rules/arena';
import { claimState } from '#rules/claims';
import { itemType } from '#rules/items';
import { secondsADay } from '#server/core/index';
import { board } from '#server/pvp/arena/board';
import { seasons } from '#server/pvp/arena/slice';
import { nextMidnight } from '#shared/activity/index';
import { followFinger, type Game, loseReply, seesFinger, startGame } from '#testing';
import { enterArena, fightOnce } from '#testing/pvp';
import { changeAnswer } from '#testing/standIns';
import { expect, test } from 'vitest';
import { hasTierReward } from './record.ts';

const caption = (game: Game) => game.get('btn_tz').getString();

// Follows one fight from the button to the replay and back to the hub.
test('a fight is free, counts for the daily task, can be watched again for nothing, and the way back leads to the hub', () => {
  const game = enterArena();
  expect([caption(game), controllers.g_gameContol]).toEqual(['免费挑战5/5', undefined]);
  fightOnce(game);
  // A copy, because the account's items are live and a replay that paid again would change both
  // sides of the comparison below.
  const held = { ...game.account.items };
  expect(caption(game)).toBe('免费挑战4/5');
  expect(g_DataMgr.pinfo).toMatchObject({ pkCoin: 3, battleExp: held[itemType.battleExp] });
  expect(game.account.actions.arenaFight).toBe(1);

  game.tap('btn_jl').tap('btn_play').tap('zgpk/btnback').wait(2).tapAt({ x: 370, y: 100 });
  // The replay must leave the experience as it was after the real fight.
  expect(g_DataMgr.pinfo.battleExp).toBe(held[itemType.battleExp]);
  game.tap('panel/btn_back').until(() => game.find('btn_pk'));
  expect([stage.scene.name, controllers.g_pk, g_DataMgr.pinfo.zhengtIndex]).toEqual(['Game', undefined, 0]);
});

test.each([['btn_pf', 'skinsTab'], ['btn_sb', 'weaponsTab']])(
  'after a defeat %s leads out of the arena to the lord’s %s',
  (advice, page) => {
    // Level 1 makes the lord weak enough to lose. `void` keeps `prepare` from returning the
    // assigned number.
    const game = enterArena({ prepare: ({ account }) => void (account.lord.level = 1) }).tap('btn_tz');
    game.tap('zgpk/btnback').until(() => game.find(`pkGameOver/${advice}`)).tap(advice);
    game.until(() => game.find(`UIzhug/${page}`));
    expect([stage.scene.name, game.find('UIzhengt'), game.find('pkGameOver')]).toEqual([
      'Game',
      undefined,
      undefined,
    ]);
  },
);

test('without a free fight a ticket is needed, which is bought there', () => {
  const game = enterArena({
    prepare({ account }) {
      account.arena.today.freeFights = 0;
      // The 50 coins pay for exactly one ticket and the fight uses it up, which is why both counts
      // end at 0.
      Object.assign(account.items, { [itemType.pkCoin]: 0, [itemType.yxCoin]: 50 });
    },
  });
  expect(game.tap('btn_tz').sees('挑战令不足')).toBe(true);
  game.tap('btn_adzm').tap('buy/btn_true').acceptReward();
  expect(game.sees('购买次数1/')).toBe(true);
  fightOnce(game.tap('buy/btn_cancel'));
  expect(g_DataMgr.pinfo).toMatchObject({ pkCoin: 0, yxCoin: 0 });
});

test('a win into the next tier reveals it, and its reward puts the dot out when it is claimed', () => {
  const game = enterArena({
    prepare(context) {
      // Lifts the score from 250 to 390, which is 11 short of the next tier at 401. The win adds
      // 40 and ends at 430.
      board.add(context, 390 - 250);
      context.account.lord.level = 1000;
      // The first tier's reward is marked as taken, or the dot would be lit before the fight.
      context.account.arena.season.tiersTaken = [1];
    },
  });
  expect([game.sees('390/401'), game.find('awardRed')]).toEqual([true, undefined]);
  expect(fightOnce(game).wait(1).sees('老兵', 'openItem')).toBe(true);
  game.tapAt({ x: 370, y: 100 });
  expect([game.sees('430/500'), game.find('awardRed') !== undefined]).toEqual([true, true]);
  game.tap('btn_pmjl').tap('btn_tiers').tap('btn_lq').acceptReward().tap('UIjjcAward/btn_back');
  expect(game.find('awardRed')).toBeUndefined();
});

// Place 1500 still lies within the reward rows and is told by number although this tier pays just
// 1000 places; 3001 lies beyond them.
test.each([[1, '第1名'], [1500, '第1500名'], [3001, '暂无排名']])(
  'place %i of a tier that pays 1000 is told as %s',
  (myRank, words) => {
    const game = enterArena();
    changeAnswer(game, 'GetZgPkData', { score: 450, myRank });
    // Leaving and coming back makes the client ask again, and so receive the changed answer.
    game.tap('panel/btn_back').until(() => game.find('btn_pk'));
    game.tap('btn_pk').until(() => game.find('btn_pmjl'));
    expect(game.wait(1).tap('btn_pmjl').texts('own')).toContain(words);
  },
);

test('a box pays once and then only shows its prize; a midnight renews the day in the open scene', () => {
  const game = enterArena({
    prepare: ({ account }) => Object.assign(account.arena.today, { wins: 3, freeFights: 0 }),
  });
  // The same tap does two things: the first claims the prize, the second opens the tip.
  game.tap('box1').acceptReward().tap('box1');
  expect([g_DataMgr.pinfo.pkCoin, game.find('boxTip') !== undefined]).toEqual([4, true]);
  // Moves the server's clock by a day; the scene stays open and has to show the new day by itself.
  game.server.moveClock(secondsADay);
  game.until(() => game.get('wins').getString() === '0', 20);
  expect([caption(game), game.find('box1/ylq')]).toEqual(['免费挑战5/5', undefined]);
});

test.each([0, 3])(
  'the reached tiers outlast a midnight, but not the season, %d days after its end',
  (days) => {
    const game = enterArena();
    const end = game.edit((context) => context.calendar.period(seasons).end);
    // Moves the device's clock, which counts milliseconds, and waits for the client to react
    // before reading the tier states.
    const pass = (seconds: number) => {
      game.device.clock.now += 1000 * seconds;
      game.wait(5);
      return g_DataMgr.zhugData.jjcData.rankAward;
    };
    game.tap('panel/btn_back').until(() => game.find('btn_pk'));
    expect(pass(secondsADay)[0]).toBe(claimState.ready);
    // The first call has already used up a day, so the rest of the way is measured from the
    // current time. Six zeros mean that all tiers are locked again.
    expect(pass(end + days * secondsADay - game.edit(({ now }) => now))).toEqual([0, 0, 0, 0, 0, 0]);
    // His first visit reaches the new season's first tier.
    request('GetZgPkData', {});
    game.wait(1);
    expect(pass(secondsADay)[0]).toBe(claimState.ready);
  },
);

// The client may close the tiers at an end that it was told, but not at one that just the server's
// calendar knows.
test('only a season’s end that the server has stated closes the tiers', () => {
  const game = enterArena().reload();
  // `wait` returns the game, which is truthy, so the result is that of `hasTierReward`.
  const passUntil = (time: number) => {
    game.device.clock.now += 1000 * (time - game.edit(({ now }) => now));
    return game.wait(5) && hasTierReward();
  };
  // The season is over by the server's calendar, yet the reward stays, as the reloaded client
  // hasn't asked for the arena's data.
  expect(passUntil(game.edit(({ calendar }) => calendar.period(seasons).end))).toBe(true);
  const endTime = nextMidnight();
  // Now the answer states an end, the coming midnight, and a reward that is ready until then.
  changeAnswer(game, 'GetZgPkData', { endTime, rankAward: [claimState.ready] });
  request('GetZgPkData', {});
  expect(game.wait(1) && hasTierReward()).toBe(true);
  expect(passUntil(endTime)).toBe(false);
});

test('a fight whose reply is lost shows after the reconnect', () => {
  const game = enterArena();
  loseReply(game, () => game.tap('btn_tz'));
  // The reply is gone, so the count can fall to 4/5 only through what the reconnect brings.
  game.until(() => caption(game) === '免费挑战4/5', 20);
  expect(g_DataMgr.pinfo.battleExp).toBe(game.account.items[itemType.battleExp]);
});

test.each([0.2, 1.5])(
  'a fight is shown though its answer comes %d s after the player has left',
  (seconds) => {
    const game = enterArena();
    // An unread announcement would lie over the arena.
    g_DataMgr.noticeData.splice(0);
    // The latency applies to each way, hence the half: 0.2 gives 0.3 s there and 0.3 s back. The
    // answer thus comes after the player has tapped his way out.
    game.network.latency = (seconds + 0.4) / 2;
    game.tap('btn_tz').wait(0.3).tap('panel/btn_back').until(() => stage.scene.name === 'Game').wait(2);
    game.tap('zgpk/btnback').until(() => game.find('pkGameOver/cut')).tapAt({ x: 370, y: 100 }).wait(0.5);
    expect(game.find('btn_pk')).toBeDefined();
  },
);

test('the pass is claimed level by level, and its purchase opens the paid lane and raises it', () => {
  // Grants exactly the price in vouchers, so the purchase needs no money.
  const game = enterArena({ prepare: (context) => context.grant([[itemType.voucher, arenaPass.price]]) });
  game.tap('btn_tzl').wait(0.5);
  expect(game.sees('10级大奖')).toBe(true);
  game.tap(game.findAll('simpleReward/btn_get')[0]).acceptReward();
  // The first level is taken, the next three are ready and the fifth is locked, as the pass stands
  // at level 4.
  expect(g_DataMgr.zhugData.battlePassOne.slice(0, 5)).toEqual([2, 1, 1, 1, 0]);
  expect(game.find('seniorReward/btn_get')).toBeUndefined();

  game.tap('btn_buy').tap('btnOK').until(() => game.find('getBuy'));
  // The purchase also brings experience, and the big prize ahead moves from level 10 to level 20.
  expect(g_DataMgr.zhugData.battlePassLv).toBe(16);
  expect([game.sees('20级大奖'), game.find('btn_buy')]).toEqual([true, undefined]);
  expect(game.find('seniorReward/btn_get')).toBeDefined();
});

test('a player without a name is named in the list as in his own row', () => {
  // The added score brings the player into the list, so his name is expected twice: there and in
  // his own row.
  const game = enterArena({ prepare: (context) => board.add(context, 1000) });
  expect(game.texts().filter((text) => ['主公', '未知玩家'].includes(text))).toEqual(['主公', '主公']);
});

test('the jump leads into the arena', () => {
  const game = startGame({ account: 'stage300' });
  Tool.jumpTo(10301);
  game.until(() => game.find('btn_tz'));
  expect(stage.scene.name).toBe('pk');
});

test('the lesson of the arena ends in it', () => {
  const game = startGame({
    account: 'stage300',
    prepare: ({ account }) => Object.assign(account, { guideNum: 306, gkNum: 200 }),
  });
  followFinger(game.until(() => seesFinger(game)));
  // Asks for `btn_pk` as well, so that the finger followed is the one in the hub.
  followFinger(game.until(() => seesFinger(game) && game.find('btn_pk')));
  game.until(() => game.find('btn_tz'));
  // The lesson began at 306.
  expect(game.account.guideNum).toBe(308);
});
