/*
 * Plays the wheel through its own buttons and compares what the client shows and holds with the
 * account on the server. `open` goes in by the main entry, and `drawTo` fixes where a draw lands.
 * The tests then follow the turn, the payment and the window's offers of itself.
 */
import { expect, test, vi } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { Chance } from '#rules/chance';
import { generalOfType } from '#rules/items';
import { CENTRE } from '#rules/wheel';
import { itemType } from '#server/core/index';
import { closeOffers, controller, type Game, loseReply, startGame, tapEntry } from '#testing';
import { doubles, startIn } from '#testing/hosts/index';

const open = (game = startGame({ account: 'stage30' })) => tapEntry(game, 'btn_spcj').wait(0.3);

function drawTo(game: Game, target: number): Game {
  // The result is fixed only during the tap and chance is restored at once, so this relies on the
  // draw being made while the tap runs.
  const rigged = vi.spyOn(Chance.prototype, 'weighted').mockReturnValue(target);
  game.tap('btn_videocj');
  rigged.mockRestore();
  return game;
}

test.each([0, 11])('the light stops on slot %i, and nothing interrupts the spin', (slot) => {
  // The second tap on draw and the tap on back both come before the prize shows. The count of 9
  // out of 10 below proves that just one draw was spent.
  const game = drawTo(open(), slot).tap('btn_videocj').tap('UIchouj/btn_back');
  game.until(() => game.find('getAward'));
  expect(game.findAll('light').map(({ parent }) => game.get('slots').children.indexOf(parent!))).toEqual([
    slot,
  ]);
  expect(game.sees('今日抽奖次数:9/10')).toBe(true);
  expect(g_DataMgr.pinfo).toMatchObject({
    yxCoin: game.account.items[itemType.yxCoin],
    zbCoin: game.account.items[itemType.zbCoin],
  });
});

test('the centre pays the general that it showed, and then shows the next', () => {
  const game = open();
  const rows = vv.gameMgr.xyzpGeneral;
  const { xycjId } = g_DataMgr.signData;
  // Row ids start at 1, so the row on show is at `xycjId - 1` and the one after it at `xycjId`.
  const won = generalOfType(rows[xycjId - 1].hreo);
  drawTo(game, CENTRE).until(() => game.sees(rows[xycjId].name, 'generalName'));
  expect(g_DataMgr.generalRecord(won)).toMatchObject({
    getType: 1,
    chipNum: game.account.generals.owned[won]?.chipNum,
  });
});

test('after a lost reply the wheel still turns, and can then be closed', () => {
  const game = open();
  loseReply(game, () => game.tap('btn_videocj'));
  game.until(() => game.find('getAward')).acceptReward().wait(1);
  expect(game.tap('UIchouj/btn_back').find('UIchouj')).toBeUndefined();
});

test('without videos a draw costs 30 jade on both sides', () => {
  const game = open(startIn(doubles.x7(), { account: 'stage30' }));
  const jade = g_DataMgr.pinfo.yxCoin;
  drawTo(game, 2);
  expect({ client: g_DataMgr.pinfo.yxCoin, server: game.account.items[itemType.yxCoin] }).toEqual({
    client: jade - 30,
    server: jade - 30,
  });
});

test('on a mini-game host only a video watched to its end turns the wheel', () => {
  const host = doubles.WeChat();
  const game = open(startIn(host, { account: 'stage30' }));
  for (const isEnded of [false, true]) {
    // Ten seconds outlast the window's patience of 3, so the video ends after the button was
    // freed, and must still count if it was watched through.
    game.tap('btn_videocj').wait(10);
    host.endVideo({ isEnded });
    expect(game.wait(0.5).account.wheel.today).toBe(Number(isEnded));
  }
});

test('the wheel offers itself at stage 8, and after the third defeat of a day', () => {
  const atStage8 = startGame({
    account: 'stage30',
    offers: true,
    prepare: ({ account }) => account.gkNum = 8,
  });
  expect(closeOffers(atStage8)).toContain('UIchouj');

  const game = startGame({ account: 'stage30', offers: true });
  expect(closeOffers(game)).not.toContain('UIchouj');
  // Two defeats are already on the day's count, and the one played below makes the third.
  g_DataMgr.signData.TCnum = 2;
  game.tap('btn_levelStart');
  controller().setGameOver(false);
  game.until(() => game.find('gameOver')).wait(1).tap('gameOver/btn_back').until(() => game.find('UIchouj'));
});
