/*
 * Drives orders from creation through payment to the one grant, as a client through `TestPlayer`
 * and as the paying host through the HTTP endpoints. The tests also cover goods that sell out,
 * deliveries that fail and purchases with vouchers. Each test starts its own server, and only the
 * restart test opens one database file twice.
 */
import { expect, test } from 'vitest';
import { type Feature, itemType, refuse } from '../core/index.ts';
import { TestPlayer, testServer } from '../testPlayer.ts';
import type { GameServer } from '../game.ts';
import { features } from '../features.ts';
import { temporaryFile } from '../testFiles.ts';

/**
 * `skipPay` decides how `CreateOrder` files an order: as a paid test order when true, as an open
 * one that waits for the host's notice when false. It is set before the login, whose reply reports
 * it.
 */
function enter(game = testServer(), { skipPay = true, login = '1' } = {}): TestPlayer {
  game.edit(({ account }) => account.platform.skipPay = skipPay, { login });
  const player = new TestPlayer(game, { login });
  player.login();
  return player;
}

const order = (player: TestPlayer, goodsType = 18) =>
  player.ask('CreateOrder', { goodsType, goodsId: 3 }).billNo;
const pay = (game: GameServer, billNo: string) => game.http('POST', '/pay/notify', `billNo=${billNo}`);

test('an order survives a restart, is granted once, and is listed as a test order', () => {
  const database = temporaryFile();
  const before = enter(testServer({ database }));
  const billNo = order(before);
  before.game.close();

  const player = enter(testServer({ database }));
  expect(player.ask('FinishOrder', { billNo })).toMatchObject({
    payType: 18,
    repeat: false,
    award: { voucher: 600 },
  });
  // A granted order is answered from its stored receipt. The award is shown again but not handed
  // over, so the balance stays at 600 and not 1200.
  expect(player.ask('FinishOrder', { billNo })).toMatchObject({ repeat: true, award: { voucher: 600 } });
  expect(player.login().voucher).toBe(600);
  expect(JSON.parse(player.game.http('GET', '/pay/orders').body).data).toMatchObject([{
    route: 'test',
    state: 'granted',
  }]);
  player.game.close();
});

test('only its own payer gets an order, and only after the host has told of the money', () => {
  const player = enter(undefined, { skipPay: false });
  const billNo = order(player);
  // A refusal is a `PayFail` push with no reply beside it, hence exactly one frame.
  const isRefused = (payer: TestPlayer) => {
    payer.send('FinishOrder', { billNo });
    expect([payer.heard('PayFail').length, payer.frames.length]).toEqual([1, 1]);
  };
  isRefused(player);

  // Cancelling first shows that the host's notice still turns a cancelled order into a paid one.
  player.ask('CancelOrder', { billNo });
  pay(player.game, billNo);
  // The order is paid by now, but orders are looked up by account, so another player's bill number
  // finds nothing.
  isRefused(enter(player.game, { login: 'thief' }));
  player.send('UpdateH5Order', {});
  expect(player.heard('FinishOrder')).toMatchObject([{ repeat: false, award: { voucher: 600 } }]);

  // The notice changes open and cancelled orders only. This one is granted, so nothing is owed and
  // the second push brings no vouchers.
  pay(player.game, billNo);
  player.send('UpdateH5Order', {});
  expect(player.login().voucher).toBe(600);
});

test('goods that sold out during the payment come back as vouchers', () => {
  // The offer is asked for at the order and again at the grant, and it is refused once a rope is
  // held.
  const stall: Feature = {
    sells: {
      99: {
        offer: (context) => context.count(itemType.ropeNum) ? refuse('已售完') : { price: 300, name: '绳子' },
        deliver: (context) => ({ award: context.grant([[itemType.ropeNum, 1]]) }),
      },
    },
  };
  const player = enter(testServer({ features: [...features, stall] }));
  // Both orders exist before either is finished. The first takes the rope, so the second gets its
  // price of 300 fen back as 300 vouchers.
  const receipts = [order(player, 99), order(player, 99)].map((billNo) =>
    player.ask('FinishOrder', { billNo })
  );
  expect(receipts.map(({ award }) => award)).toEqual([{ ropeNum: 1 }, { voucher: 300 }]);
  expect(() => order(player, 99)).toThrow('已售完');
});

test('a purchase whose delivery fails leaves no order, and costs nothing', () => {
  // The refusal comes after the vouchers are spent and the order is stored, so both steps have to
  // be undone together.
  const stall: Feature = {
    sells: { 99: { offer: () => ({ price: 300, name: '绳子' }), deliver: () => refuse('已售完') } },
  };
  const player = enter(testServer({ features: [...features, stall] }));
  player.game.edit((context) => context.grant([[itemType.voucher, 300]]));
  expect(() => player.ask('VoucherPurchase', { goodsType: 99, goodsId: 1 })).toThrow('已售完');
  expect(player.login().voucher).toBe(300);
  expect(JSON.parse(player.game.http('GET', '/pay/orders').body).data).toEqual([]);
});

test('vouchers pay fen for fen, and the first bonus comes once', () => {
  const player = enter();
  const buy = () => player.ask('VoucherPurchase', { goodsType: 1, goodsId: 1 });
  player.game.edit((context) => context.grant([[itemType.voucher, 17]]));
  // Each purchase costs 6: 17 leaves 11, then 5, which is too little for a third. That reply
  // carries code 1 and a fixed voucher count of 0, though nothing was spent.
  expect([buy(), buy(), buy()].map(({ code, voucher, award }) => [code, voucher, award.yxCoin])).toEqual([
    [0, 11, 180],
    [0, 5, 80],
    [1, 0, undefined],
  ]);
  expect(() => player.ask('VoucherPurchase', { goodsType: 18, goodsId: 1 })).toThrow('代金券');
  expect(() => player.ask('VoucherPurchase', { goodsType: 1, goodsId: 7 })).toThrow('商品不存在');
});
