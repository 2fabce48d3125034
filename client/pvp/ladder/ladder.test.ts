/*
 * Plays the ladder through taps and checks both what the player sees and what the account holds
 * afterwards. The ladder games are opened on a chosen weekday, because the weekday decides between
 * truce and season. Where a case needs particular rows, `changeAnswer` swaps the reply before the
 * client asks for it. The last test hands a made-up fight record straight to its window.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { Clickable } from '#engine';
import { refresh } from '#net/request';
import { LadderHistory, LadderRanking } from '#protocol/messages/pvp/ladder';
import { secondsADay } from '#server/core/index';
import { featureServices } from '#shared/featureServices';
import { startGame } from '#testing';
import { challengeLast, openLadder, tapAway } from '#testing/ladders';
import { changeAnswer } from '#testing/standIns';
import { expect, test } from 'vitest';
import { isOwnRow, ladder } from './record.ts';
import { UI_CrosssuitRecord } from './UI_CrosssuitRecord.tsx';

/**
 * Tuesday falls in the truce and Friday in the season.
 */
const [TUESDAY, FRIDAY] = [2, 5];

test('a won challenge shows the new rank and pays once, however often it is watched; midnight refills the tickets', () => {
  const game = openLadder(FRIDAY);
  const { gloryCoin } = g_DataMgr.pinfo;
  expect(featureServices.isCrossArenaOpen?.()).toBe(true);
  game.edit(({ account }) => account.lord.level = 3000);
  tapAway(challengeLast(game));
  expect(game.sees('排名：无排名')).toBe(false);
  game.tap('btn_record').tap('btn_play').tap('zgpk/btnback').until(() => game.find('pkGameOver/cut')).wait(1);
  // One ticket of ten is gone and the glory of a single win is added, since the replay above is
  // booked as nothing.
  expect(g_DataMgr.pinfo).toMatchObject({ ascensionCoin: 9, gloryCoin: gloryCoin + 20 });
  game.server.moveClock(secondsADay);
  game.until(() => g_DataMgr.pinfo.ascensionCoin === 10);
});

test('the podium can be challenged from the ranks 1 to 8 alone', () => {
  const game = openLadder(FRIDAY);
  const rows = ladder.gameZgPkTopBasicData;
  const mayFight = (ranking: number) => {
    // The own row is copied with the tried rank from the rows as first loaded, so the tries don't
    // build on each other.
    const gameZgPkTopBasicData = rows.map((row) => isOwnRow(row) ? { ...row, ranking } : row);
    changeAnswer(game, 'LadderOpponents', { gameZgPkTopBasicData });
    refresh('LadderOpponents');
    return game.wait(0.5).get('podium/btn_fight').require(Clickable).interactable;
  };
  // Rank 0 means no rank, so it is refused just like 9, the first rank past the limit.
  expect([0, 1, 8, 9].map(mayFight)).toEqual([false, true, true, false]);
});

test('tickets are bought for jade, and the shop counts down what is left', () => {
  const game = openLadder(FRIDAY);
  const { yxCoin, gloryCoin } = g_DataMgr.pinfo;
  game.tap('UICrosssuit/btn_add').tap('btn_true').acceptReward();
  game.tap('UICrosssuit/btn_shop').wait(0.5).tapNth('btn_buy', 0).acceptReward();
  // The daily 10 tickets and the one bought make 11, and the first offer in the shop costs 3000
  // glory.
  expect(g_DataMgr.pinfo).toMatchObject({
    ascensionCoin: 11,
    yxCoin: yxCoin - 50,
    gloryCoin: gloryCoin - 3000,
  });
  expect(game.sees('限购（9/10）')).toBe(true);
});

test('in the truce three likes are given; when it ends, the open screen shows the new season', () => {
  const game = openLadder(TUESDAY);
  expect(game.find('btn_fight')).toBeUndefined();
  for (let likes = 0; likes < 3; likes++) game.tap('btn_like').acceptReward();
  // All three likes went to one row; sorting makes that row's position irrelevant.
  expect(game.findAll('btn_like').map((button) => button.getString()).sort()).toEqual(['0', '0', '3']);
  // The device clock counts in milliseconds. One day on from Tuesday, the season has begun.
  game.device.clock.now += 1000 * secondsADay;
  game.until(() => game.sees('排名：无排名'));
  game.tap('UICrosssuit/btn_shop').wait(0.5);
  expect([g_DataMgr.pinfo.ascensionCoin, game.sees('限购（10/10）')]).toEqual([10, true]);
});

test('the ranking shows the place that the server states for each row', () => {
  const game = openLadder(FRIDAY);
  // The places 2 and 7 differ from the row numbers, so a list that merely counted its rows would
  // fail here.
  const gameZgPkTopBasicData = [{ name: '子龙', ranking: 2 }, { name: '云长', ranking: 7 }, { name: '翼德' }];
  changeAnswer(game, 'LadderRanking', LadderRanking.reply.create({ gameZgPkTopBasicData }));
  game.tap('btn_rank').wait(0.5);
  expect(game.findAll('rankRow').map((row) => game.texts(row).slice(0, 2))).toEqual([
    ['2', '子龙'],
    ['7', '云长'],
    ['未上榜', '翼德'],
  ]);
});

test('a record without an attacker is of a fight that the player began, also where ids count by server', () => {
  const game = startGame({ account: 'stage300' });
  const { id, serverIndex } = game.account;
  // The other user is the winner, so the left side must show the player with a loss, although the
  // player stands second in the list.
  const { history } = LadderHistory.reply.create({
    history: [{
      id: 1,
      winUser: 8,
      userList: [
        { id: 8, serverIndex: serverIndex + 1, userName: '守擂' },
        { id, serverIndex, userName: '攻擂' },
      ],
    }],
  });
  UI_CrosssuitRecord.show(history);
  expect(game.wait(0.5).texts('left')).toEqual(expect.arrayContaining(['攻擂', '败']));
});
