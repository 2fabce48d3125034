import { expect, test } from 'vitest';
import { activityPacks } from '#content/tables/events/kit';
import { skinsFrom } from '#content/tables/generals/skins';
import { JADE_A_FEN } from '#content/tables/rows';
import { novice } from '#content/tables/shop/firstCharge';
import { heishiSkin } from '#content/tables/shop/market';
import { chest, worth } from '#content/tables/shop/sprees';
import { vipLv } from '#content/tables/shop/store';
import { developmentSignWord, signResult } from '#protocol/signature';
import { activityPlans } from '#rules/activities';
import { Chance } from '#rules/chance';
import { goodsTypes } from '#rules/goods';
import { isGeneralSkin } from '#rules/items';
import { FUND_ROWS, UNLIMITED } from '#rules/store';
import { rewardOf } from '../../battle/stages/index.ts';
import { type Context, itemType, secondsADay } from '../../core/index.ts';
import { drawGeneral } from '../../generals/recruit/draws.ts';
import { loggedIn, type TestPlayer } from '../../testPlayer.ts';

function enter(change: (context: Context) => void = () => {}) {
  const player = loggedIn();
  player.game.edit((context) => {
    context.account.gkNum = 720;
    context.grant([[itemType.voucher, 10_000]]);
    change(context);
  });
  return player;
}

const buy = (player: TestPlayer, goodsType: number, goodsId: number) =>
  player.ask('VoucherPurchase', { goodsType, goodsId });

function payMoney(player: TestPlayer, voucherPack: number): void {
  const { billNo } = player.ask('CreateOrder', { goodsType: goodsTypes.vouchers, goodsId: voucherPack });
  player.ask('FinishOrder', { billNo });
}

function afterDays(player: TestPlayer, days: number) {
  player.game.moveClock(days * secondsADay);
  return player.login();
}

test('the days of a card pass while the player is away', () => {
  const player = enter();
  for (const card of [2, 3]) buy(player, goodsTypes.card, card);
  expect(afterDays(player, 6).privilegeCard).toMatchObject({ monthCardNum: 24, weekCardNum: 1 });
  expect(afterDays(player, 24).privilegeCard.monthCardNum).toBe(0);
  expect(() => player.ask('GetPrivilege', { vType: 2 })).toThrow('尚未激活');

  buy(player, goodsTypes.card, 1);
  expect(afterDays(player, 400).privilegeCard.perCardNum).toBe(UNLIMITED);
  expect(() => buy(player, goodsTypes.card, 1)).toThrow('已拥有');
});

test('a fund tier whose rows are all claimed is still bought', () => {
  const player = enter();
  const claim = (vId: number, vIndex: number) => player.ask('GetValueFund', { vType: 3, vId, vIndex });
  expect(buy(player, goodsTypes.fund, 71).valueFund.findIndex(Boolean)).toBe(7);
  expect(() => claim(8, 1)).toThrow('通过第');
  expect(() => claim(1, 1)).toThrow('尚未购买');
  buy(player, goodsTypes.fund, 61);
  for (let row = 1; row <= FUND_ROWS; row++) claim(1, row);
  expect(() => claim(1, FUND_ROWS)).toThrow('已领取');
  expect(() => claim(1, FUND_ROWS + 1)).toThrow('不存在');
  expect(() => buy(player, goodsTypes.fund, 61)).toThrow('已购买');
});

test("a spree's quota starts again with its own period", () => {
  const player = enter();
  for (const id of [1002, 2001, 3001, 4001]) buy(player, goodsTypes.spree, id);
  const leftAfter = (days: number) =>
    afterDays(player, days).otherData.paySpree.map(({ value }, list) => value[list === 0 ? 1 : 0]);
  expect(leftAfter(1)).toEqual([3, 2, 2, 0]);
  expect(leftAfter(4)).toEqual([3, 3, 2, 0]);
  expect(leftAfter(30)).toEqual([3, 3, 3, 0]);
  expect(() => buy(player, goodsTypes.spree, 4001)).toThrow('已用完');
});

test('money counts and vouchers do not; a day counts once, from 6 yuan, and a new month mails what was left', () => {
  const player = enter();
  buy(player, goodsTypes.jade, 6);
  payMoney(player, 2);
  expect(afterDays(player, 1)).toMatchObject({
    privilegeCard: { payMoney: 300 },
    otherData: { dailyPayCount: 0 },
  });
  for (const pack of [2, 2, 3]) payMoney(player, pack);
  expect(player.heard('DailyPay')).toMatchObject([{ dailyPayCount: 1 }]);
  expect(() => player.ask('GetDailyPayAward', { id: 2 })).toThrow('尚未达到');

  const { otherData, mailData } = afterDays(player, 31);
  expect(otherData.dailyPayList).not.toContain(1);
  expect(JSON.stringify(mailData)).toContain('累充豪礼');
});

test('VIP raises the gold of a stage and the yield of the tower', () => {
  const earnings = (fen: number) => {
    const player = enter((context) => {
      context.bump('fenPaid', fen);
      context.account.floors.seats = [{ id: 1, level: 1, since: 0 }];
    });
    player.ask('TryChapter', {});
    const { award } = player.ask('ChapterEnd', {
      gkId: 721,
      check: signResult([721, 0, 0], developmentSignWord),
    });
    return { gold: award.coin, tower: player.ask('GetAllTowerTime', {}).AllLayerData[0].awardNum };
  };
  const [[, gold]] = rewardOf(721);
  const plain = earnings(0);
  expect(earnings(vipLv[29].experience)).toEqual({
    gold: Math.floor(gold * 1.6),
    tower: expect.closeTo(plain.tower * 3.3, -1),
  });
});

test('a bonus to the mythic weight brings more mythic generals', () => {
  const mythics = (mythicBonus: number) => {
    const chance = new Chance(1);
    const drought = () => ({ maxPeak: 0, minPeak: 0 });
    return Array.from({ length: 20_000 }, drought).filter((state) =>
      drawGeneral(chance, state, { mythicBonus }) && state.maxPeak === 0
    ).length;
  };
  expect(mythics(30) / mythics(0)).toBeCloseTo(1.3, 0.6);
});

test.each(
  [
    ['market', heishiSkin.map(({ propType }) => propType)],
    ['vip', vipLv.flatMap(({ article }) => article).map(([type]) => type)],
    ['firstCharge', novice.ListConfigModel.flatMap(({ lvArr1 }) => lvArr1).map(([type]) => type)],
    ['sprees', chest.flatMap(({ article }) => article).map(([type]) => type)],
  ] as const,
)('the skins that name "%s" as their source are there', (source, types) => {
  expect(types.filter(isGeneralSkin)).toEqual(skinsFrom(source));
});

test('an event’s pack holds as much jade as the top-up gives for its price', () => {
  // The packs of the secret area are left out, since these all hold the jade of the cheapest.
  const leftOut = activityPlans.secretArea.packs?.group;
  const stingy = activityPacks.filter(({ type, price, reward }) =>
    type !== leftOut
    && reward.some(([item, count]) => item === itemType.yxCoin && count < JADE_A_FEN * price)
  );
  expect(stingy).toEqual([]);
});

test('no spree is worse value than a cheaper one of its kind', () => {
  const sold = chest.filter(({ price }) => price > 0).map(({ name, type, price, article }) => ({
    name,
    type,
    price,
    value: article.reduce((sum, [item, count]) => sum + worth[item][0] * count, 0) / price,
  }));
  const worse = sold.filter((pack) =>
    sold.some(({ type, price, value }) => type === pack.type && price < pack.price && value > pack.value)
  );
  expect(worse).toEqual([]);
});
