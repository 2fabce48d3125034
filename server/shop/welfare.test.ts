/*
 * Checks what the shop sells and gives away: pack prices, limited and custom packs, newcomer
 * gifts, blind boxes, new-server events, invitations and production bonuses. Most tests start from
 * a `shopper` with vouchers and a cleared stage, buy or claim through `ask`, and move the clock to
 * cross a day, a week or a sales window. Refusals are told apart by a part of their message, so
 * the state before each call has to leave just the expected reason standing.
 */
import { describe, expect, test } from 'vitest';
import { customizePacks, purposeWeek } from '#content/tables/shop/customPacks';
import { dailytv } from '#content/tables/shop/dailyWelfare';
import { limitedEntries } from '#content/tables/shop/limitedPacks';
import { mxGiftPack } from '#content/tables/shop/newcomer';
import { uiActivity } from '#content/tables/shop/newServer';
import { skinsFrom } from '#content/tables/generals/skins';
import { goodsTypes } from '#rules/goods';
import type { AwardPair } from '#rules/items';
import { packTypes } from '#rules/limitedPacks';
import { CLAIMED, openingEvents } from '#rules/newServer';
import { welfareTabs } from '#rules/welfare';
import { type Context, itemType, secondsADay } from '../core/index.ts';
import { loggedIn, type TestPlayer } from '../testPlayer.ts';

/**
 * The default stage of 30 is just enough for the first blind box, and the vouchers keep purchases
 * from failing for lack of funds.
 */
function shopper(stage = 30): TestPlayer {
  const player = loggedIn();
  player.game.edit((context) => {
    context.account.gkNum = stage;
    context.grant([[itemType.voucher, 1_000_000]]);
  });
  return player;
}

/**
 * Pays with vouchers, which the month's rebate doesn't count as money; for that a test has to go
 * through an order.
 */
const buy = (player: TestPlayer, goodsType: number, goodsId: number) =>
  player.ask('VoucherPurchase', { goodsType, goodsId });
const passDays = (player: TestPlayer, days: number) => player.game.moveClock(days * secondsADay);

test('no pack is worse value than the cheaper one before it', () => {
  // Rows without an article or a price are dropped, but each event keeps its own list, so packs
  // are compared only within one event.
  const eventShops = Object.values(uiActivity.newServerWeekEvent)
    .map((rows) => rows.flatMap((row) => 'article' in row && row.price > 0 ? [row] : []));
  // Each inner list is one ladder of packs, brought to the same shape of `price` and `article`.
  // Neighbours in a list are compared, so its order matters.
  const rows: { price: number; article: AwardPair[] }[][] = [
    mxGiftPack,
    ...eventShops,
    customizePacks.slice(1).map((pack) => ({
      ...pack,
      article: [pack.fixedReward, ...pack.RewardSet1, ...pack.RewardSet2],
    })),
    ...welfareTabs.map((tab) =>
      dailytv.filter(({ type }) => type === tab).map((row) => ({ ...row, article: row.reward }))
    ),
    ...Object.values(limitedEntries).flat().map((entry) =>
      entry.map((row) => ({ ...row, article: row.kim }))
    ),
  ];
  // `slice(1)` shifts the index, so `before` points at the pack before the current one. Units per
  // price are compared for each item: 10 for 100 followed by 50 for 600 would be reported, as
  // 0.083 is below 0.1. An item that the cheaper pack lacks counts as 0 there and can't be worse.
  const worse = rows.flatMap((packs) =>
    packs.slice(1).flatMap(({ price, article }, before) =>
      article.filter(([type, count]) =>
        count / price < (new Map(packs[before].article).get(type) ?? 0) / packs[before].price
      )
        .map(([type]) => `item ${type} for ${price} fen`)
    )
  );
  expect(worse).toEqual([]);
});

describe('the limited packs', () => {
  const { limitedPack } = goodsTypes;

  test('are sold in order and in their window, and come back with the next cycle', () => {
    const player = shopper();
    expect(() => buy(player, limitedPack, 2)).toThrow('不可购买');
    expect(() => buy(player, limitedPack, 41)).toThrow('已过期');
    // The first value of `valueFund` is the pack to buy next, and 0 once the row is bought out.
    expect([1, 2, 3].map((id) => buy(player, limitedPack, id).valueFund[0])).toEqual([2, 3, 0]);
    passDays(player, 3);
    expect(() => buy(player, limitedPack, 11)).toThrow('已过期');
    // Nineteen days after the start, the packs 1, 11 and 21 are on offer again, although 1 was
    // bought in the first round.
    passDays(player, 16);
    expect(player.ask('LimitedPacks', { id: packTypes.legends }).xslbBuyData).toEqual([1, 11, 21]);
    buy(player, limitedPack, 1);
    // In the first round pack 2 led on to pack 3. That one was bought then, so this time 0
    // follows.
    expect(buy(player, limitedPack, 2).valueFund[0], 'the pack of the owned skin').toBe(0);
  });

  test('can all be delivered, and hold the skins that name them', () => {
    const player = shopper();
    const skins: number[] = [];
    // The groups must come in the order of their windows, because the clock moves three days after
    // each; a pack outside its window would be refused and end the test.
    for (const entries of Object.values(limitedEntries)) {
      for (const { id } of entries.flat()) skins.push(...buy(player, limitedPack, id).award.SkinList ?? []);
      passDays(player, 3);
    }
    // Other skins may turn up too; what matters is that none of those said to come from limited
    // packs is missing.
    expect(skins).toEqual(expect.arrayContaining(skinsFrom('limitedPacks')));
  });
});

test('the newcomer’s packs are sold in order, for three days', () => {
  const player = shopper();
  expect(() => buy(player, goodsTypes.newcomerPack, 2)).toThrow('按顺序');
  expect(buy(player, goodsTypes.newcomerPack, 1).NumChange).toBe(2);
  // Pack 1 is already bought, so order no longer stands in the way and the refusal below comes
  // from the elapsed time.
  passDays(player, 3);
  expect(() => buy(player, goodsTypes.newcomerPack, 2)).toThrow('已过期');
});

test('the seven days count visits, and the last gives one of its six generals', () => {
  const player = shopper();
  passDays(player, 10);
  // Ten days have passed but the player came on just two of them, so two days are marked.
  expect(player.login().commonManageData.sevenDaySign).toEqual([1, 1, 0, 0, 0, 0, 0]);
  expect(() => player.ask('SevenDaysAward', { id: 109 })).toThrow('没有可领取');
  // Five more visits, for days 3 to 7, complete the row; each needs a new day and a login.
  for (let day = 3; day <= 7; day++) {
    passDays(player, 1);
    player.login();
  }
  expect(() => player.ask('SevenDaysAward', { id: 155 })).toThrow('挑选');
  // The id carries the choice: 110 brings general 10. It uses up the last day's gift, so 109 is
  // refused afterwards.
  expect(player.ask('SevenDaysAward', { id: 110 }).award.generalList).toMatchObject([{ wjId: 10 }]);
  expect(() => player.ask('SevenDaysAward', { id: 109 })).toThrow('没有可领取');
});

test('a blind box is claimed only when it is open and its stage is reached', () => {
  // One stage short of 30, so that the box can be opened but its claim still fails.
  const player = shopper(29);
  expect(() => player.ask('BlindBoxAward', { id: 1 })).toThrow('先打开');
  expect(player.ask('OpenBlindBox', { id: 1 }).blindBoxData.map((box) => box.length)).toEqual([10, 0, 0]);
  expect(() => player.ask('OpenBlindBox', { id: 1 })).toThrow('已经打开');
  expect(() => player.ask('BlindBoxAward', { id: 1 })).toThrow('通关30关');
});

describe('the new-server events', () => {
  test('of the first week begin with recruiting, and leave the twenty boss challenges for later', () => {
    const { newWeekEventList } = shopper().ask('NewServerState', {});
    // Opening events are listed beside the weekly ones and have to be filtered out to find the
    // first of the week.
    const [first] = newWeekEventList.filter((event) => !openingEvents.includes(event));
    expect([first, newWeekEventList.includes(7)]).toEqual([3, false]);
  });

  test('all come round, and an opening goal pays only once', () => {
    const player = shopper();
    const seen = new Set<number>();
    player.ask('WeekEventAward', { eventId: 1, eventIndex: 1 });
    for (let week = 0; week < 6; week++) {
      for (const event of player.ask('NewServerState', {}).newWeekEventList) seen.add(event);
      // The claim made before the loop still shows in weeks 0 to 3. From week 4 on the event
      // itself is over, and that refusal takes the place of the other.
      expect(() => player.ask('WeekEventAward', { eventId: 1, eventIndex: 1 }))
        .toThrow(week < 4 ? '已领取' : '活动已结束');
      passDays(player, 7);
    }
    expect(seen.size).toBe(16);
    expect(player.login().isOpenNewTask).toBe(false);
  });

  test('count deeds, push them, and start anew with the week', () => {
    const player = shopper();
    const claim = () => player.ask('WeekEventAward', { eventId: 3, eventIndex: 1 });
    // One short of the first goal of 50, to test the boundary from both sides.
    player.game.edit((context) => context.bump('recruit', 49));
    expect(claim).toThrow('未达到');
    player.game.edit((context) => context.bump('recruit'));
    expect(player.heard('NewServerProgress').at(-1)?.eventData[0]).toBe(50);
    // A claimed goal shows `CLAIMED` in place of its count, while the next goal goes on showing
    // 50.
    expect(claim().eventData.slice(0, 2)).toEqual([CLAIMED, 50]);
    passDays(player, 21);
    // The refusal is for too little progress, not for a claim already made, so both the count and
    // the claim of the earlier round are gone.
    expect(claim).toThrow('未达到');
  });

  test('count money for the month’s rebate, and not vouchers', () => {
    const player = shopper();
    const paid = () => player.ask('NewServerState', {}).newMonthEventData[1][0];
    buy(player, goodsTypes.dailyWelfare, 1);
    expect(paid()).toBe(0);
    // The inner call creates the order and its reply is what `FinishOrder` takes. Only this
    // purchase reaches the rebate, so the total is 128 and not the sum of both.
    player.ask('FinishOrder', player.ask('CreateOrder', { goodsType: goodsTypes.dailyWelfare, goodsId: 2 }));
    expect(paid()).toBe(128);
  });
});

test('custom packs return each day, and their points last until Monday, when unclaimed rebates are mailed', () => {
  const player = shopper();
  const points = () => player.ask('CustomPacks', {}).weekTaskTaken[5].num;
  expect(() => buy(player, goodsTypes.customPack, 8)).toThrow('请先选择');
  expect(() => player.ask('ChooseCustomPack', { id: 8, customizeSet: [0, 2] })).toThrow('请先选择');
  for (let day = 1; day <= 4; day++) {
    player.ask('ChooseCustomPack', { id: 8, customizeSet: [1, 0] });
    // The points add up over the days: 2998 after the first purchase, 11992 after the fourth.
    expect(buy(player, goodsTypes.customPack, 8).NumChange).toBe(2998 * day);
    expect(() => buy(player, goodsTypes.customPack, 8)).toThrow('已售罄');
    passDays(player, 1);
  }
  const claim = (taskId: number) => player.ask('RebateAward', { type: 2, taskId });
  // Enough for the rebates 1 and 2 but not for 3. Number 2 is left unclaimed on purpose, so that
  // there is something to mail.
  player.game.edit((context) => context.bump('fenSpent', 10_000));
  claim(1);
  expect(() => claim(1)).toThrow('已领取');
  expect(() => claim(3)).toThrow('未达到');
  passDays(player, 1);
  expect(() => claim(2)).toThrow('未达到');
  expect(points()).toBe(0);
  // A further week passes to show that the rebate is mailed once: exactly one letter is expected,
  // with the reward of task 2 at index 1. Task 1 was claimed and brings none.
  passDays(player, 7);
  const letters = player.game.edit(({ account }) =>
    account.mail.box.filter(({ title }) => title.startsWith('达标返利'))
  );
  expect(letters.map(({ Items }) => Items.map(({ key, value }) => [key, value])))
    .toEqual([purposeWeek[1].reward]);
});

test('only a new player counts for his inviter, also from another server, and only once', () => {
  const inviter = loggedIn();
  const { id, serverIndex } = inviter.game.edit(({ account }) => account);
  // Guests join the inviter's game under another server index. `before` runs ahead of the
  // invitation, so it can make a guest an old player. Two payments follow, to show that the second
  // adds nothing.
  const comeAs = (login: string, before: (context: Context) => void = () => {}) => {
    const who = { login, serverIndex: 4 };
    const guest = loggedIn(inviter.game, who);
    guest.game.edit(before, who);
    guest.ask('ShareLaunch', { region: serverIndex, id });
    guest.ask('InviteLaunch', { serverIndex, userId: id });
    for (const fen of [6, 6]) guest.game.edit((context) => context.bump('fenPaid', fen), who);
  };
  // At stage 5 this guest no longer passes for new, so his payments bring the inviter no bonus.
  comeAs('2', ({ account }) => account.gkNum = 5);
  comeAs('1');
  expect(inviter.heard('ProductionBonus')).toEqual([]);
  comeAs('3');
  expect(inviter.heard('ProductionBonus')).toEqual([{ yieldIndex: 0, inviteList: [''] }]);
  expect(inviter.login().commonManageData.inviteTask[1].num).toBe(1);
  expect(inviter.ask('InviteAward', { taskId: 1 }).award).toEqual({ voucher: 200 });
  expect(() => inviter.ask('InviteAward', { taskId: 2 })).toThrow('未达到');
});

test('a blessing and the invited raise the floors’ yield, the invited only once', () => {
  const player = shopper();
  // Every call collects after the same five days, so the amounts can be compared. Collecting also
  // starts the next span and uses up the bonus of the invited.
  const nextYield = () => {
    passDays(player, 5);
    const [{ id, awardNum }] = player.ask('GetAllTowerTime', {}).AllLayerData;
    player.ask('TowerGetAward', { id });
    return awardNum;
  };
  player.game.edit((context) => context.grant([[itemType.ztCoin, 10_000]]));
  player.ask('UnlockNewTower', { id: 1 });
  const plain = nextYield();
  expect(() => buy(player, goodsTypes.blessing, 2)).toThrow('按顺序');
  buy(player, goodsTypes.blessing, 1);
  player.game.edit(({ account }) => account.production.inviteList.push('', ''));
  // The blessing adds 0.1 and the two invited 0.2 together, which makes 1.3. On the next
  // collection the invited are used up and 1.1 remains. One decimal of precision allows a
  // deviation of less than 0.05.
  expect(nextYield() / plain).toBeCloseTo(1.3, 1);
  expect(nextYield() / plain).toBeCloseTo(1.1, 1);
});
