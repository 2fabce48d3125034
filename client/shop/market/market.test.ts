/*
 * Plays the market by tapping its buttons and checks the outcome on both sides: the client's
 * records in `g_DataMgr` and the account that the server keeps. Each test starts its own game, and
 * `expectPursesAgree` compares the two sides after a purchase. The last tests alter the server's
 * replies or its account to reach the cases in which the list of generals is empty.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { counterKeys, generalOfType, itemType } from '#rules/items';
import { secondsADay } from '#server/core/index';
import { type Game, type GameOptions, startGame, tapEntry } from '#testing';
import { doubles, startIn } from '#testing/hosts/index';
import { changeAnswer, standInReply } from '#testing/standIns';

const rich: GameOptions['prepare'] = (context) =>
  context.grant([[itemType.yxCoin, 5000], [itemType.jjCoin, 20_000], [itemType.adamaCoin, 900]]);

const open = (options?: GameOptions) =>
  tapEntry(startGame({ account: 'stage60', prepare: rich, ...options }), 'btn_heis');

/**
 * A type that the account lacks counts as 0 here, so the client must hold a 0 for it too.
 */
function expectPursesAgree({ account: { items } }: Game): void {
  const held = Object.entries(counterKeys).filter(([type]) => Number(type) !== itemType.expNum);
  expect(g_DataMgr.pinfo).toMatchObject(
    Object.fromEntries(held.map(([type, key]) => [key, items[Number(type)] ?? 0])),
  );
}

test('specials are credited as the server grants them, and come anew with each of four refreshes and at midnight', () => {
  // The first good has no price to tap, so the first `btn_price` belongs to the second good, and
  // the states become 1, 1, 0.
  const game = open().tap('btn_free').acceptReward().tapNth('btn_price', 0).acceptReward();
  expect(g_DataMgr.signData.jxBuyStata.slice(0, 3)).toEqual([1, 1, 0]);
  expectPursesAgree(game);
  expect(game.account.actions.marketPurchase).toBe(2);

  // Four refreshes use up the day's count, and the fifth tap only brings the message.
  for (let refresh = 0; refresh < 5; refresh++) game.tap('btn_refresh');
  expect(game.sees('刷新次数已用完')).toBe(true);
  // The gift is taken once more, so that a sold mark is there for midnight to clear.
  game.tap('btn_free').acceptReward().server.moveClock(secondsADay);
  game.until(() => game.sees('今日次数:4/4') && !game.find('sw'));
});

test("the first general costs a fifth less, and his card joins the player's", () => {
  const game = open().tap('btn_wjdu');
  const [{ propType, discount1 }] = g_DataMgr.signData.hsGoodList;
  const souls = g_DataMgr.pinfo.jjCoin;
  // Without a record the count is NaN, and NaN plus one equals no real count, so the last check
  // fails instead of passing by chance.
  const cards = g_DataMgr.generalRecord(generalOfType(propType))?.chipNum ?? NaN;
  game.tapNth('btn_price', 0).acceptReward();
  expect(g_DataMgr.pinfo.jjCoin).toBe(souls - discount1);
  expect(g_DataMgr.generalRecord(generalOfType(propType))?.chipNum).toBe(cards + 1);
  expectPursesAgree(game);
});

test('a skin is sold once', () => {
  const game = open().tap('btn_skindh').tapText('1500').wait(1.2).tap('getBuy/block');
  expect(game.find('btn_refresh')).toBeUndefined();
  expect(game.tapText('1500').sees('已拥有该皮肤')).toBe(true);
  expectPursesAgree(game);
});

test("the weapons' tab is locked before stage 300, but the jump shows them", () => {
  const game = open().tap('btn_shenbing');
  expect(game.sees('通关300关开启')).toBe(true);
  // The jump does not press the tab, so it is not stopped by the check in `choose` that has just
  // refused the tap.
  Tool.jumpTo(10602);
  game.wait(0.5).tapNth('btn_price', 0).acceptReward();
  expect(game.findAll('sw')).toHaveLength(1);
  expect(game.account.lord.weaponry).not.toHaveLength(0);
  expectPursesAgree(game);
});

test('in a build without videos a refresh costs 30 jade on both sides', () => {
  const game = startIn(doubles.x7(), { account: 'stage60' });
  const jade = g_DataMgr.pinfo.yxCoin;
  tapEntry(game, 'btn_heis').tapText('x30');
  expect(g_DataMgr.pinfo.yxCoin).toBe(jade - 30);
  expectPursesAgree(game);
});

test('a server that never lists generals leaves the draw to the client, which offers six of the player’s own', () => {
  const game = open({ account: 'stage600' });
  // Doubles and generals that the account does not own are dropped, so a length of six proves six
  // different owned ones.
  const offered = () => {
    const ids = g_DataMgr.signData.hsGoodList.map(({ propType }) => generalOfType(propType));
    return [...new Set(ids)].filter((id) => game.account.generals.owned[id]);
  };
  standInReply(game, 'GetCurHsShopData', { hsGoodList: [], hsBuyStata: [], updateNum: 4, maxUpdateNum: 4 });
  changeAnswer(game, 'UpdateHsShopData', { hsGoodList: [] });
  expect(game.tap('btn_wjdu').wait(0.3) && offered()).toHaveLength(6);
  expect(game.tap('btn_refresh').wait(0.3) && offered()).toHaveLength(6);
});

// Each case brings a message with an empty list, whereas the reply to the page's own request is
// left alone: the nine goods at the end come from asking again.
test.each<[string, (game: Game) => unknown]>([
  ['refresh', (game) => {
    changeAnswer(game, 'UpdateHsShopData', { hsGoodList: [] });
    game.tap('btn_refresh');
  }],
  ['midnight', (game) => {
    changeAnswer(game, 'DailyUpdate', { hsGoodList: [] });
    game.server.moveClock(secondsADay);
  }],
  ['reconnect', (game) => {
    game.edit(({ account }) => account.market.generals.goods = []);
    game.network.cut();
  }],
])('after a %s that lists no generals, the page is asked for again', (_, renew) => {
  const game = open({ account: 'stage600' }).tap('btn_wjdu').wait(0.3);
  renew(game);
  expect(game.wait(5).findAll('good')).toHaveLength(9);
});
