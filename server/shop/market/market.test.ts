import { expect, test } from 'vitest';
import { shopArr } from '#content/tables/shop/market';
import { buyGold } from '#content/tables/shop/goldExchange';
import { EXCHANGE_PRICE, exchangeRowAt } from '#rules/goldExchange';
import { itemType } from '../../core/index.ts';
import { preparedServers } from '../../core/servers.ts';
import { loggedIn, testServer } from '../../testPlayer.ts';
import { generals, specials, weapons } from './stalls.ts';

test.each([['stage60', 60], ['stage600', 600], ['stage2000', 2000]] as const)(
  'a jade buys no less gold in the market than by the exchange, and what is shown is what is sold (%s)',
  (account, stage) => {
    const serverIndex = preparedServers[account];
    const game = testServer();
    const player = loggedIn(game, { serverIndex });
    const goldRows = shopArr.filter(({ propType, price: [, jade] }) =>
      propType === itemType.coin && jade > 0
    );
    const { id, price: [, jade] } = goldRows[0];
    const held = game.edit(({ account }) => {
      account.market.specials = { ...account.market.specials, goods: [id], bought: [] };
      return account.items[itemType.coin] ?? 0;
    }, { serverIndex });
    const [{ getNum }] = player.login().signData.jxGoodList;
    player.ask('BuyShopData', { id: 1 });
    expect(game.edit(({ account }) => account.items[itemType.coin], { serverIndex })).toBe(held + getNum);
    expect(getNum / jade).toBeGreaterThan(0.95 * exchangeRowAt(buyGold, stage).once / EXCHANGE_PRICE);
  },
);

test('no stall has a good twice', () => {
  const game = testServer();
  for (const stall of [specials, generals, weapons]) {
    for (let refreshed = 0; refreshed < 20; refreshed++) {
      const goods = game.edit((context) => {
        stall.restock(context, refreshed);
        return stall.goods(context.account).map(({ id }) => id);
      }, { serverIndex: preparedServers.stage600 });
      expect(goods.length).toBeGreaterThan(3);
      expect(goods).toEqual([...new Set(goods)]);
    }
  }
});
