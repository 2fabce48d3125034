import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { codeOf } from '#protocol/calls';
import { itemType } from '#rules/items';
import { secondsADay } from '#server/core/index';
import { board } from '#server/pvp/kingRoad/matches';
import { type Game, loseReply, startGame, tapEntry } from '#testing';
import { openKingRoad, skipTeamFight, tapAway } from '#testing/ladders';
import { expect, test } from 'vitest';
import { kingRoad } from './record.ts';

const match = (game: Game) => tapAway(skipTeamFight(game.tap('btn_start')));
const caption = (game: Game) => game.get('btn_start').getString();
const openLastSeason = (game: Game) =>
  tapEntry(game, 'btn_zt').tap('btn_wzzl').wait(1).tap('UIkingRoad/btn_rank').wait(0.5);
const lastWinner = (game: Game) => game.texts('UIkingRoadRank/player0').join();

test('five matches a day are free and the sixth takes a ticket; each is on record, and watching it pays nothing', () => {
  const game = openKingRoad();
  loseReply(game, () => game.tap('btn_start'));
  expect(caption(game)).toBe('免费挑战(4/5)');
  for (let played = 1; played < 5; played++) match(game);
  expect(caption(game)).toBe('开始匹配');
  expect(game.tap('btn_start').sees('王者令不足')).toBe(true);
  match(game.tap('UIkingRoad/btn_add').tap('btn_true').acceptReward());
  expect(g_DataMgr.pinfo.kingCoin).toBe(0);
  expect(game.account.actions.kingRoadFight).toBe(6);

  const { expNum } = g_DataMgr.pinfo;
  tapAway(skipTeamFight(game.tap('btn_record').wait(0.5).tapNth('btn_play', 0)));
  expect(g_DataMgr.pinfo.expNum).toBe(expNum);
  game.server.moveClock(secondsADay);
  game.until(() => caption(game) === '免费挑战(5/5)');
});

test('a match is shown though the player has left before its answer', () => {
  const game = openKingRoad();
  game.network.latency = 0.5;
  game.tap('btn_start').tap('UIkingRoad/btn_back');
  expect(game.find('UIkingRoad')).toBeUndefined();
  tapAway(skipTeamFight(game));
});

test('a task raises the pass, whose senior rewards are bought; the next season pays the rank and starts anew', () => {
  const game = match(
    openKingRoad({ prepare: (context) => context.grant([[itemType.kingExp, 55], [itemType.voucher, 998]]) }),
  );
  expect(game.find('passRed')).toBeUndefined();
  game.tap('UIkingRoad/btn_task').wait(0.5).tapNth('btn_lq', 0).acceptReward().tap('UIkingRoadTask/btn_back');
  expect(game.find('passRed')).toBeDefined();
  game.tap('btn_pass').tap('btn_getAll').acceptReward().tap('UIkingRoadAward/btn_buy');
  game.tap('btnOK').until(() => game.find('getBuy/djdestroy'));
  expect(kingRoad.record).toMatchObject({ seniorBuy: true, exp: 60, simpleReward: [1], seniorReward: [] });
  expect(kingRoad.getAwardRed()).toBe(true);
  game.tap('getBuy/block').tap('btn_getAll').acceptReward();
  expect(kingRoad.record).toMatchObject({ seniorBuy: true, seniorReward: [1] });

  game.edit((context) => {
    context.account.name = '鸡王';
    board.add(context, 10_000);
  });
  game.server.moveClock(14 * secondsADay);
  game.until(() => !kingRoad.record.seniorBuy);
  expect(kingRoad.record).toMatchObject({ exp: 0, score: 0, simpleReward: [] });
  expect(JSON.stringify(game.account.mail)).toContain('王者之路排行奖励');
  expect(lastWinner(openLastSeason(game.reload()))).toContain('鸡王');
});

test('a season that ends early by the clock of the device is asked for only now and then', () => {
  const game = openKingRoad();
  let asked = 0;
  game.network.toServer = (frame, code) => {
    if (code === codeOf('KingRoad')) asked++;
    return [frame];
  };
  G.time = kingRoad.record.endTime - 1;
  game.wait(10);
  expect(asked).toBeGreaterThan(1);
  expect(asked).toBeLessThan(6);
});

test('a server that is older than a season has a last podium from the start', () => {
  expect(lastWinner(openLastSeason(startGame({ account: 'stage2000' })))).toContain('积分');
});
