/*
 * Plays the shop as a player would, by taps and visible texts, against a server that runs in the
 * test. Many checks compare the client's `g_DataMgr` with the server's `account`, since the client
 * works out purchases and claims on its own and the two must agree. `openPage` gives most tests
 * their start: vouchers in hand, no question before a purchase, and the wanted tab open. Time
 * passes by moving the server's clock.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { Tool } from '#core/Tool';
import { pushFrame } from '#protocol/calls';
import { FUND_ROWS } from '#rules/store';
import { itemType, secondsADay } from '#server/core/index';
import { type Game, type GameOptions, loseReply, startGame, tapEntry } from '#testing';
import { type HostDouble, startIn, WeChatDouble } from '#testing/hosts/index';
import { changeAnswer } from '#testing/standIns';

test('in a browser, a player without vouchers is led to them, gets a pack for nothing, and buys jade with it', () => {
  const game = startGame({ account: 'stage60' });
  const jade = g_DataMgr.pinfo.yxCoin;
  tapEntry(game, 'btn_shops').tap('tab_topUp');
  expect(game.sees('赠120')).toBe(true);
  // The tap on `jump` turns off the question for later purchases, which is why the second 0.06元
  // below needs no `btnOK`.
  game.tapText('0.06元').tap('jump').tap('btnOK');
  expect(game.sees('请先购买代金券')).toBe(true);

  game.tap('btnOK').wait(0.3);
  expect(game.sees('不扣款')).toBe(true);
  game.tapText('18元').acceptReward().tap('tab_jade').tapText('0.06元');
  expect(game.sees('扣除代金券：6')).toBe(true);
  game.acceptReward();
  // The larger bonus is used up by the first purchase: 赠120 has become 赠20.
  expect(game.texts('ViewDemonChicken')).toContain('赠20');

  // The pack of 18元 brings 1800 vouchers, of which the jade costs 6. The 180 jade are 60 bought
  // and 120 as the bonus.
  const held = [1794, jade + 180];
  const { items } = game.account;
  expect([g_DataMgr.pinfo.voucher, g_DataMgr.pinfo.yxCoin]).toEqual(held);
  expect([items[itemType.voucher], items[itemType.yxCoin]]).toEqual(held);
});

test('nothing is bought when the question is closed, and goods still arrive when the shop is', () => {
  const game = startGame({
    account: 'stage60',
    // Just enough for one purchase, so the balance ends at exactly 0.
    prepare: (context) => context.grant([[itemType.voucher, 6]]),
  });
  Tool.jumpTo(20001);
  game.tapText('0.06元').tap('UIAlert/btn_back');
  expect(game.account.items[itemType.voucher]).toBe(6);

  // Delays the answer, so that the shop is already closed when the goods arrive.
  game.network.latency = 1;
  game.tapText('0.06元').tap('btnOK').tap('UIshops/btn_back').acceptReward();
  expect(g_DataMgr.pinfo.yxCoin).toBe(game.account.items[itemType.yxCoin]);
  expect(g_DataMgr.pinfo.voucher).toBe(0);
});

function openPage(tab: string, fenPaid = 0, host?: HostDouble) {
  const options: GameOptions = {
    account: 'stage60',
    prepare(context) {
      context.grant([[itemType.voucher, 1000]]);
      context.bump('fenPaid', fenPaid);
    },
  };
  const game = host ? startIn(host, options) : startGame(options);
  // Skips the question before a purchase, like the tap on `jump` in the first test.
  g_DataMgr.pinfo.isBuyJump = true;
  return tapEntry(game, 'btn_shops').tap(tab);
}

test('a week card is bought, pays and skips videos daily, is not sold twice, and runs out', () => {
  const game = openPage('tab_cards', 0, new WeChatDouble());
  const { buyData } = g_DataMgr;
  game.tap('btn_zxk').acceptReward();
  expect(game.find('tqjk')).toBeUndefined();
  game.tapText('0.12元').wait(1.2).tap('getBuy/block').acceptReward();
  // The 10 skips are those the blue card promises for each day.
  expect(buyData).toMatchObject({ weekCardNum: 7, jumpAdNum: 10 });
  expect(game.find('tqjk')).toBeDefined();
  game.tap('btn_ygm').acceptReward().tapText('续费');
  // A held card does offer 续费, but the tap brings a tip and no purchase.
  expect(game.sees('当前周卡还未到期')).toBe(true);
  expect(g_DataMgr.pinfo.yxCoin).toBe(game.account.items[itemType.yxCoin]);

  // Uses up today's skips on the server, so that the 10 expected later can only come from a new
  // day.
  game.edit(({ account }) => account.platform.jumpAdNum = 0);
  for (const left of [{ weekCardNum: 1, jumpAdNum: 10 }, { weekCardNum: 0, jumpAdNum: 0 }]) {
    // Moves the clock by the difference in days: 6 to get from 7 to 1, then 1 more to run out.
    game.server.moveClock((buyData.weekCardNum - left.weekCardNum) * secondsADay);
    game.until(() => buyData.weekCardNum === left.weekCardNum);
    expect(buyData).toMatchObject(left);
  }
});

test('a fund pays the rows of the cleared stages once it is bought, also through a lost reply', () => {
  const game = openPage('tab_funds');
  const souls = g_DataMgr.pinfo.jjCoin;
  expect(game.tap('btn_left').sees('已到达第一页')).toBe(true);
  game.tap('jjbyn_buy').wait(1.2).tap('getBuy/block');
  expect(game.find('jjshop')).toBeDefined();
  game.tapNth('btn_lq', 0).acceptReward();
  // The row is claimed on the server although its answer gets lost, so a repeated request must not
  // pay it twice.
  loseReply(game, () => game.tapNth('btn_lq', 0));
  // Two rows of 1700 each, the one with the lost reply counted once.
  expect(g_DataMgr.pinfo.jjCoin).toBe(souls + 2 * 1700);
  // Both rows within reach are claimed, so nothing is left to point at.
  expect(game.find('jjshop')).toBeUndefined();
  expect(game.tap('btn_right').tap('btn_zijin').sees('(第1档)')).toBe(true);
});

/** What the rows of the shown list offer, from the top. */
const rowsOf = (game: Game) =>
  game.findAll('task').slice(0, 3).map((row) => {
    const { ylq, btn_lq } = row.nameMap();
    return ylq.active ? '已领' : btn_lq.getString();
  });

test('the days of cumulative pay stand as the server states them, whatever it has counted', () => {
  const game = openPage('tab_cumulative');
  // The count of 9 doesn't fit the three states on purpose: the rows must follow the list, where 0
  // is not done, 1 is due and 2 is taken.
  game.network.inject(pushFrame('DailyPay', { dailyPayCount: 9, dailyPayList: [0, 1, 2] }));
  expect(rowsOf(game.wait(0.1))).toEqual(['未完成', '领取', '已领']);
  expect(game.find('cumulativeGift')).toBeDefined();
});

// In the changed answer the third row's bit is off, as if it were claimed. The row must still read
// 未完成, because the stage is checked first.
test('a row of a fund whose stage is still ahead is not done, whatever its bit says', () => {
  const game = openPage('tab_funds');
  // Only the second row is unclaimed. The third one's stage is ahead.
  changeAnswer(game, 'VoucherPurchase', { valueFund: [2 ** FUND_ROWS + 0b10] });
  game.tap('jjbyn_buy').wait(1.2).tap('getBuy/block');
  expect(rowsOf(game)).toEqual(['已领', '领取', '未完成']);
});

test('the free spree asks nothing, costs no voucher, and comes again the next day', () => {
  const game = openPage('tab_sprees');
  // Turns the question back on, so that the purchase goes through without it because the spree is
  // free, and not because of `openPage`.
  g_DataMgr.pinfo.isBuyJump = false;
  game.tapText('免费');
  expect(game.sees('扣除代金券：0')).toBe(true);
  expect(game.acceptReward().sees('限购次数:0/1')).toBe(true);
  expect(PDA.Shops.checkSpreeRed()).toBe(false);
  game.server.moveClock(secondsADay);
  game.until(() => game.find('czlb'));
});

test('money raises the VIP level and its allowances at once, and counts a day of cumulative pay', () => {
  const game = openPage('tab_topUp').tap('tab_voucher').tapText('6元').acceptReward();
  expect(g_DataMgr.buyData).toMatchObject({ vipLv: 7, buyCoin: 13 + 35 });
  expect(g_DataMgr.signData).toMatchObject({ xycjNum: 13, shopUpdateNum: 7, bossTZNum: { 1: 3 } });
  game.tap('tab_cumulative').tapNth('btn_lq', 0).acceptReward();
  expect(game.find('cumulativeGift')).toBeUndefined();
  // After the claim for level 1 the page moves on by itself to level 2, the lowest one not yet
  // claimed.
  expect(game.tap('tab_vip').tap('btn_Viplq').acceptReward().sees('VIP2特权')).toBe(true);
});

// Covers the three ways to be stopped: the open levels end at 20, a higher level lies more than
// one above the player's own, or the table ends at 30.
test.each([[150, 20, '需要达到VIP20'], [17_280, 25, '需要达到VIP25'], [32_400, 30, '敬请期待']])(
  'who has paid %i fen can turn to VIP level %i',
  (fen, last, tip) => {
    const game = openPage('tab_vip', fen);
    // The page opens at level 1, so one tap fewer than `last` reaches that level, and the final
    // tap must bring the tip and leave the title as it is.
    for (let level = 1; level <= last; level++) game.tap('btn_right');
    expect(game.texts()).toEqual(expect.arrayContaining([`VIP${last}特权`, expect.stringContaining(tip)]));
  },
);
