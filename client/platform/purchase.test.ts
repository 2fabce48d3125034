/*
 * Plays whole purchases through a game, its server and doubles of the hosts, and checks that goods
 * arrive exactly once or not at all. A test scripts how the host's successive pay calls end,
 * orders with `buy`, and then compares the heard events and the vouchers on both sides. Hooks on
 * the network drop, double or add frames. Game time moves only as a test waits, so the waits are
 * matched to the timers of the orders.
 */
import { describe, expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { connection } from '#net/connection';
import { codeOf, decodeReply, pushFrame, replyFrame } from '#protocol/calls';
import { MsgType } from '#protocol/MsgType';
import { itemType } from '#server/core/index';
import { Game, startGame } from '#testing';
import {
  ByteDanceDouble,
  type DoubleName,
  doubles,
  HuaweiDouble,
  PublisherDouble,
  startIn,
  stayAway,
  WeChatDouble,
} from '#testing/hosts/index';
import { hidePrivateFields } from '#testing/plainServer';
import { purchase, purchaseEventOf } from './purchase.ts';

const JADE = 1;
const VOUCHERS = 18;

/** Orders goods as a feature does; the list gets the goods id of each event. Pack 3 is 600 vouchers for 6 yuan. */
function buy(game: Game, goodsId = 3, goodsType = VOUCHERS): number[] {
  const heard: number[] = [];
  purchase(goodsType, goodsId, (receipt) => {
    heard.push(receipt.goodsId);
  });
  // Where the pay method is asked for, this picks method 2, which the TapTap record below expects
  // as `payType`.
  if (game.step().find('selectPay')) game.tap('btn_zfb');
  game.wait(0.3);
  // The list goes on filling after the return, so a test with a held payment can read it again
  // later.
  return heard;
}

function expectVouchers(game: Game, count: number): void {
  // Both sides are compared, because a receipt booked twice by the client alone would leave the
  // server's count right.
  expect({ client: g_DataMgr.pinfo.voucher, server: game.account.items[itemType.voucher] ?? 0 }).toEqual({
    client: count,
    server: count,
  });
}

/**
 * The tests rely on the latest order being at index 0.
 */
const ordersOf = (game: Game): { billNo: string; state: string }[] =>
  JSON.parse(game.server.http('GET', '/pay/orders').body).data;

/** Breaks the connection as the next frame of that code is on its way. */
function cutAt(game: Game, way: 'toServer' | 'toClient', at: number): void {
  game.network[way] = (frame, code) => {
    if (code !== at) return [frame];
    // The hook removes itself first, so only the first such frame is lost and the same message
    // gets through after the reconnect.
    game.network[way] = (whole) => [whole];
    game.device.clock.after(0, () => game.network.cut());
    return [];
  };
}

test('goods types 1 to 13 have events with names', () => {
  // Type 13 is the last entry of the name list, at index 12; type 14 finds none and falls back to
  // its number.
  expect([1, 13, 14, 18].map(purchaseEventOf)).toEqual(['BuyYJY', 'houserBox', 'order_14', 'order_18']);
});

/**
 * Each record is the part of the host's pay call that must match for pack 3. The price of 6 yuan
 * takes the host's own form: 600 in hundredths for TapTap, 6 or "6.00" for x7, a quantity of 60
 * for WeChat.
 */
const payments: [DoubleName, object][] = [
  ['WeChat', { platform: 'android', buyQuantity: 60, currencyType: 'CNY' }],
  ['ByteDance', { platform: 'android', buyQuantity: 60 }],
  ['vivo', { platform: 'android', buyQuantity: 60 }],
  ['OPPO', { token: 'secret-credential', timestamp: expect.any(Number) }],
  ['Huawei', { productId: '003', priceType: 0 }],
  ['publisher', { productId: 3, productName: '600代金券', productPrice: 6 }],
  ['publisher on iOS', { productId: 3, coinRate: '100' }],
  ['x7', { amount: 6, guid: expect.stringMatching(/^host@/) }],
  ['x7 on iOS', { game_price: '6.00', game_role_id: '1' }],
  ['TapTap', { amount: 600, payType: 2 }],
];

describe.each(payments)('paying on %s', (name, record) => {
  test('gives the goods once, whatever the host answers', () => {
    // One entry is used up by each of the five purchases below, in this order.
    const host = doubles[name]().script('pay', 'fails', 'twice', 'muddled', 'held', 'held');
    const game = startIn(host);
    expect([buy(game), game.sees('取消订单'), ordersOf(game)[0].state]).toEqual([[], true, 'cancelled']);
    expect(host.asked('pay')).toMatchObject([record]);

    expect(buy(game)).toEqual([3]);
    expectVouchers(game, 600);

    // Money that was taken after all arrives with the next look at the orders.
    buy(game, 1);
    stayAway(game, 1);
    if (host instanceof HuaweiDouble) game.reload();
    // Pack 1 adds 100 to the 600.
    expectVouchers(game, 700);

    // Two pay sheets at once, which end in the wrong order.
    const first = buy(game, 2);
    // The seven seconds let the first order's lock run out; before that, a second order would be
    // refused.
    const second = buy(game.wait(7), 4);
    host.release();
    stayAway(game.wait(0.5), 1);
    // Both packs share the event `order_18`, but buyers wait under type and goods id, "18 2" and
    // "18 4", so each hears only its own receipt.
    expect([first, second]).toEqual([[2], [4]]);
    // Packs 2 and 4 add 2100 to the 700.
    expectVouchers(game, 2800);
  });

  test('gives the goods after the page was closed during the payment', () => {
    const host = doubles[name]().script('pay', 'held');
    const game = startIn(host);
    buy(game);
    if (host instanceof HuaweiDouble) host.own(ordersOf(game)[0].billNo);
    else host.charge();
    // The reload has dropped the listener of `buy`, so the receipt is shown as an award instead.
    expect(game.reload().find('getAward')).toBeDefined();
    // Another reload must not book the goods again.
    expectVouchers(game.reload(), 600);
  });
});

describe('an order', () => {
  test('in flight keeps its listener and the next order back, for its own seven seconds', () => {
    const host = new WeChatDouble().script('pay', 'ok', 'held');
    const game = startIn(host);
    buy(game, 1);
    const first = buy(game.wait(4));
    // About 8.6 seconds have passed, more than seven since the first order but only 4.3 since the
    // second. Had the first order's timer survived, it would have lifted the lock at seven and let
    // this order through.
    const refused = buy(game.wait(4));
    expect([game.sees('正在处理订单，请稍等'), ordersOf(game).length]).toEqual([true, 2]);
    host.release();
    // The refused purchase was for the same goods; had it registered its buyer, that would have
    // replaced the one of the order in flight.
    expect(game.wait(0.3) && [first, refused]).toEqual([[3], []]);
  });

  test.each(
    [
      ['toClient', MsgType.CreateOrder],
      ['toServer', MsgType.FinishOrder],
      ['toClient', MsgType.FinishOrder],
    ] as const,
  )('is handed over once when the connection breaks on the way %s under the code %i', (way, code) => {
    const game = startGame();
    cutAt(game, way, code);
    const heard = buy(game);
    // A report lost with the connection leaves its order unreported, and the login after the
    // reconnect sends it again.
    expectVouchers(game.wait(3), 600);
    expect(heard).toEqual([3]);
  });

  test('that the host reports as paid without the money fails', () => {
    // With `charge` emptied, the host still reports success but no money is taken.
    const host = Object.assign(new PublisherDouble(), { charge() {} });
    const game = startIn(host);
    expect([buy(game), game.sees('充值失败')]).toEqual([[], true]);
    expectVouchers(game, 0);
  });

  test('starts no payment on a system that the host has none for', () => {
    const host = new WeChatDouble('other');
    const game = startIn(host);
    expect([buy(game), game.sees('未检测到设备'), host.asked('pay')]).toEqual([[], true, []]);
  });
});

describe("on another's server, an order", () => {
  const { CreateOrder, FinishOrder, Login } = MsgType;

  test.each(
    [['toClient', CreateOrder], ['toServer', FinishOrder], ['toClient', FinishOrder]] as const,
  )('is booked once when the connection breaks on the way %s under the code %i', (way, code) => {
    const game = startGame();
    hidePrivateFields(game);
    cutAt(game, way, code);
    const heard = buy(game);
    // This waits longer than the test above, since a further login may be needed. After a
    // reconnect the order is old, so a confirmation without `repeat` doesn't count as new, and the
    // goods come with that login.
    expectVouchers(game.wait(6), 600);
    expect(heard).toEqual([3]);
  });

  test('that is confirmed by a push and by the reply is booked once', () => {
    const game = startGame();
    hidePrivateFields(game);
    // The hook already in place is kept and runs first, so the doubled frames are the ones it lets
    // out.
    const { toClient } = game.network;
    game.network.toClient = (frame, code) =>
      toClient(frame, code).flatMap((told) => code === FinishOrder ? [told, told] : [told]);
    // When the second copy comes, the orders for these goods are all confirmed, so it doesn't
    // count and `confirm` returns early.
    expect([buy(game), buy(game)]).toEqual([[3], [3]]);
    expectVouchers(game.wait(3), 1200);
  });

  test('of an earlier run that every login confirms is not booked, and causes one more login', () => {
    // The game is opened by hand because the hook must be in place before the first login.
    const game = new Game();
    const news = { payType: VOUCHERS, goodsId: 3, award: { voucher: 600 } };
    let logins = 0;
    game.network.toClient = (frame, code) => {
      if (code !== Login) return [frame];
      logins++;
      return [frame, pushFrame('FinishOrder', news)];
    };
    game.openPage().enter().wait(20);
    // The first push fits no known order, so it is noted as confirmed and asks for a login. The
    // push after that login finds the note and stops there; without the note, logins would never
    // end.
    expect(logins).toBe(2);
    expectVouchers(game, 0);
  });

  test('may be confirmed late, by a push that names only the goods type, over the same connection', () => {
    const game = startGame();
    let logins = 0;
    game.network.toServer = (frame, code) => {
      // `startGame` has logged in already, so this counts only further logins.
      logins += Number(code === Login);
      return code === FinishOrder ? [] : [frame];
    };
    const heard = buy(game);
    // Without a goods id the push is matched by type. It counts as new because exactly one such
    // order exists and no login has made it old; the event takes goods id 3 from that order.
    game.wait(45).network.inject(pushFrame('FinishOrder', { payType: VOUCHERS, award: { voucher: 600 } }));
    expect([game.wait(1) && heard, g_DataMgr.pinfo.voucher, logins]).toEqual([[3], 600, 0]);
  });
});

describe('outside the game', () => {
  test('WeChat on iOS pays in a conversation, and the goods come with the return', () => {
    const host = new WeChatDouble('ios').script('openCustomerService', 'fails');
    const game = startIn(host);
    expect([buy(game), game.sees('取消支付')]).toEqual([[], true]);
    const heard = buy(game, 1, JADE);
    // Index 1 is the second call, since the first one failed above. The price of 6 hundredths of a
    // yuan reads 0.06元.
    expect(host.asked('openCustomerService')[1]).toMatchObject({
      sessionFrom: ordersOf(game)[0].billNo,
      sendMessageTitle: '充值金额0.06元',
    });
    host.charge();
    expect(stayAway(game, 30) && heard).toEqual([1]);
  });

  test('ByteDance on iOS pays by a picture', () => {
    const host = new ByteDanceDouble('ios');
    const game = startIn(host);
    const imgUrl = 'https://example.com/pay.png';
    // The reply is decoded without its first four bytes and framed anew with a picture address
    // added.
    game.network.toClient = (frame, code) =>
      code === MsgType.CreateOrder
        ? [replyFrame('CreateOrder', { ...decodeReply('CreateOrder', frame.slice(4)), imgUrl })]
        : [frame];
    buy(game);
    expect(game.tap('btn_save') && host.asked('saveImage')).toEqual([imgUrl]);
    host.charge();
    // Closing the dialog is what fetches the paid order.
    expectVouchers(game.tap('iosPay/btn_back'), 600);
  });
});

test('Huawei redelivers every owned product, page after page, and consumes only what was purchased', () => {
  const host = new HuaweiDouble().script('pay', 'held', 'held', 'held', 'held', 'held', 60051);
  const game = startIn(host);
  for (const state of [0, 0, 1, 0, 0]) {
    buy(game, 1);
    // The wait outlasts the seven-second lock, so the next round can order. The third product gets
    // state 1.
    host.own(ordersOf(game.wait(7))[0].billNo, state);
  }
  game.network.latency = 0.1;
  buy(game, 1);
  // Four of the five owned products count, at 100 vouchers each; the one with state 1 stays owned.
  expectVouchers(game.wait(3), 400);
  expect(host.owned).toMatchObject([{ purchaseState: 1 }]);
});

describe('the route of other goods', () => {
  test.each<[DoubleName, vouchers: number, 'vouchers' | 'money']>([
    ['WeChat', 0, 'vouchers'],
    ['WeChat on iOS', 0, 'money'],
    ['WeChat on iOS', 1, 'vouchers'],
    ['publisher on iOS', 0, 'vouchers'],
    ['x7', 0, 'money'],
    ['x7', 1, 'vouchers'],
  ])('on %s with %i vouchers is %s', (name, vouchers, route) => {
    const game = startIn(doubles[name](), {
      prepare: (context) => context.grant([[itemType.voucher, vouchers]]),
    });
    buy(game, 1, JADE);
    // The question about vouchers marks one route, an existing order the other. With neither, the
    // value is 0 and the test fails.
    expect(game.sees('是否消耗代金券') ? 'vouchers' : ordersOf(game).length && 'money').toBe(route);
  });

  test('turns to money when the vouchers fall short, where money is taken', () => {
    const game = startIn(doubles['x7 on iOS'](), {
      prepare: (context) => context.grant([[itemType.voucher, 5]]),
    });
    const heard = buy(game, 1, JADE);
    // The pack costs 6 vouchers, so 5 are too few; they stay untouched and the goods are paid with
    // money.
    expectVouchers(game.tap('btnOK'), 5);
    expect(heard).toEqual([1]);
  });

  // A request lost on its way leaves all 15 vouchers. If only the reply is lost, the server has
  // already taken 6, which leaves 9; a second try would take 6 more.
  test.each([['toServer', 15], ['toClient', 9]] as const)(
    'is not tried again when the connection breaks on the way %s, and %i vouchers are left',
    (way, left) => {
      const game = startGame({ prepare: (context) => context.grant([[itemType.voucher, 15]]) });
      cutAt(game, way, codeOf('VoucherPurchase'));
      buy(game, 1, JADE);
      expectVouchers(game.tap('btnOK').until(() => connection.loadOpen).wait(0.5), left);
      expect(g_DataMgr.pinfo.yxCoin).toBe(game.account.items[itemType.yxCoin]);
      // The tip must appear exactly when the server made the purchase, even though its reply never
      // arrived.
      expect(game.sees('扣除代金券：6')).toBe(left === 9);
    },
  );
});
