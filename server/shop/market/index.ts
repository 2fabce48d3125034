/** The black market: daily specials (`jx`), generals' cards (`hs`), skins and divine weapons (`sb`). */
import { heishiSkin } from '#content/tables/shop/market';
import { freshStates, priceAt } from '#rules/market';
import { type Account, type Context, daily, type Feature, itemType, refuse } from '../../core/index.ts';
import { ownsSkin, refuseOwnedSkin } from '../../shared/skins.ts';
import { checkMarketOpen, emptyStock, generals, refreshesADay, specials, weapons } from './stalls.ts';

const statesOf = (stall: typeof specials | typeof generals, account: Account) =>
  freshStates().map((_, position) => Number(stall.isBought(account, position)));

const specialsOf = (account: Account) => ({
  jxGoodList: specials.goods(account).map((row) => ({ ...row, price: row.price[1] })),
  jxBuyStata: statesOf(specials, account),
});

const generalsOf = (account: Account) => ({
  hsGoodList: generals.goods(account),
  hsBuyStata: statesOf(generals, account),
});

const weaponsOf = (account: Account) => ({
  sbBuyStata: weapons.goods(account).map(({ id }, position) => ({
    key: id,
    value: Number(!weapons.isBought(account, position)),
  })),
  sbUpdateNum: weapons.refreshesLeft(account),
});

const refreshesOf = (account: Account) => ({
  shopUpdateNum: specials.refreshesLeft(account),
  hsUpdateNum: generals.refreshesLeft(account),
  sbUpdateNum: weapons.refreshesLeft(account),
});

const recordOf = ({ account }: Context) => ({
  ...specialsOf(account),
  ...generalsOf(account),
  ...weaponsOf(account),
  ...refreshesOf(account),
});

const nextRestock = ({ calendar }: Context) => calendar.period(daily).end;

function restock(context: Context): void {
  for (const stall of [specials, generals, weapons]) stall.restock(context);
}

export const market: Feature = {
  start: () => ({ market: { specials: emptyStock(), generals: emptyStock(), weapons: emptyStock() } }),
  prepare: restock,
  newDay: restock,
  dailyPush: recordOf,
  login: (context) => ({
    signData: {
      ...recordOf(context),
      // In `skinBuyStata`, unlike on the other pages, 1 says that a skin is on sale.
      skinBuyStata: heishiSkin.map(({ propType }) => Number(!ownsSkin(context.account, propType))),
    },
  }),

  handlers: {
    GetCurShopData(context) {
      const { account } = context;
      specials.fillUp(context);
      return {
        ...specialsOf(account),
        shopTime: nextRestock(context),
        updateNum: specials.refreshesLeft(account),
        maxUpdateNum: refreshesADay(account),
      };
    },
    UpdateShopData(context) {
      specials.refresh(context);
      return { ...specialsOf(context.account), shopTime: nextRestock(context) };
    },
    BuyShopData(context, { id }) {
      const { propType, getNum, price } = specials.sell(context, id);
      refuseOwnedSkin(context, propType);
      context.spend([price]);
      context.grant([[propType, getNum]]);
      return { id, yxCoin: price[1] };
    },

    GetCurHsShopData(context) {
      const { account } = context;
      generals.fillUp(context);
      return {
        ...generalsOf(account),
        updateNum: generals.refreshesLeft(account),
        maxUpdateNum: refreshesADay(account),
      };
    },
    UpdateHsShopData(context) {
      generals.refresh(context);
      return generalsOf(context.account);
    },
    BuyHsShopData(context, { id }) {
      const row = generals.sell(context, id);
      const jjCoin = priceAt(row, id - 1);
      context.spend([[itemType.jjCoin, jjCoin]]);
      context.grant([[row.propType, row.getNum]]);
      return { id, jjCoin };
    },

    BuyGeneralSkin(context, { id }) {
      checkMarketOpen(context.account);
      const { propType, price } = heishiSkin[id - 1] ?? refuse('商品不存在');
      refuseOwnedSkin(context, propType);
      context.spend([price]);
      context.bump('marketPurchase');
      return { id, yxCoin: price[1], award: context.grant([[propType, 1]]) };
    },

    GetCurSbShopData(context) {
      weapons.fillUp(context);
      return { ...weaponsOf(context.account), maxUpdateNum: refreshesADay(context.account) };
    },
    UpdateSbShopData(context) {
      weapons.refresh(context);
      return weaponsOf(context.account);
    },
    BuySbShopData(context, { id }) {
      const { propType, getNum, price } = weapons.sell(context, id);
      context.spend([price]);
      return { id, adamaCoin: price[1], award: context.grant([[propType, getNum]]) };
    },
  },
};
