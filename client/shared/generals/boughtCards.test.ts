/*
 * Buys general cards in several shops while every general's switch for turning cards into soul
 * coins is on. The account is prepared before the game starts, then each shop is reached by its
 * own route and one card is tapped. Most of the shops must refuse and leave the purse alone; the
 * alliance's shop must sell and convert.
 */
import { expect, test } from 'vitest';
import { Tool } from '#core/Tool';
import { UI_hiddenShop } from '#client/events/pavilion/sideWindows';
import { generalNpc } from '#content/tables/generals/cast';
import { generalType, itemType } from '#rules/items';
import { type Game, type GameOptions, startGame, tapEntry } from '#testing';
import { openHall } from '#testing/alliance';

const { jjCoin, animalEssenceCoin, universalFragment, cbOrder, leagueCoin } = itemType;
const purse = Object.fromEntries(
  [jjCoin, animalEssenceCoin, universalFragment, cbOrder, leagueCoin].map((type) => [type, 50_000]),
);

/** Gives the player all generals, turns on their switches, and fills his purse. */
const prepare: GameOptions['prepare'] = (context) => {
  const { generals, items } = context.account;
  // The grant comes first, because the loop below sets the switch only on generals already owned.
  context.grant(generalNpc.map(({ id }) => [generalType(id), 1]));
  for (const general of Object.values(generals.owned)) if (general) general.isDuiHuan = 1;
  // Coming last, this sets the five balances to exactly 50,000, whatever the grant did to them.
  Object.assign(items, purse);
};

const start = (account: GameOptions['account']) => startGame({ account, prepare });

function jump(account: GameOptions['account'], number: number): Game {
  const game = start(account);
  Tool.jumpTo(number);
  return game.wait(1);
}

test.each<[string, () => Game]>([
  ['market', () => tapEntry(start('stage60'), 'btn_heis').tap('btn_wjdu').tapNth('btn_price', 0)],
  ["world boss's shop", () => jump('stage2000', 20005).tapNth('btn_buy', 0)],
  ["ladder's shop", () => jump('stage600', 20004).tap('btn_generals').tapNth('btn_buy', 0)],
  ["pavilion's shop", () => {
    const game = start('stage1000');
    UI_hiddenShop.show();
    return game.wait(0.5).tapNth('btn_buy', 0).tap('UIBuyAlert/btn_true');
  }],
])("the %s sells no card that its general's switch would turn into soul coins at once", (_, buy) => {
  const game = buy();
  expect(game.sees('的“自动兑换成鸡魂币”')).toBe(true);
  // No balance may move: neither a price taken nor soul coins paid out.
  expect(game.account.items).toMatchObject(purse);
});

test("the alliance's shop, where that pays, sells the card, and a tip after the popup names the coins", () => {
  const game = openHall({ prepare }).tap('btn_shop').wait(0.5).tapText('800').acceptReward();
  expect(game.sees('武将卡已自动兑换成鸡魂币×4000')).toBe(true);
  // The card costs 800, so 50,000 falls to 49,200, while the conversion lifts the soul coins by
  // 4,000 to 54,000.
  expect(game.account.items).toMatchObject({ ...purse, [jjCoin]: 54_000, [leagueCoin]: 49_200 });
});
