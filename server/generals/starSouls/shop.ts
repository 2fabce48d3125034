/** The shop that sells star souls for fragments. Its offers change every day, and with every refresh. */
import { xhstore } from '#content/tables/generals/starSouls';
import type { StarSoulShopSlot } from '#protocol/messages/generals/starSouls';
import { checkUnlocked, type Context, type Feature, itemType, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The offers are drawn when the player first looks at them. */
    starSoulShop: { offers: StarSoulShopSlot[]; refreshes: number };
  }
}

const OFFERS = 6;
const REFRESHES_A_DAY = 3;

const newDay = () => ({ offers: [], refreshes: REFRESHES_A_DAY });

function drawOffers({ chance }: Context): StarSoulShopSlot[] {
  const ids = new Set<number>();
  while (ids.size < OFFERS) ids.add(chance.weighted(xhstore, ({ glv }) => glv).propType);
  return [...ids].map((id) => ({ id, num: 1 }));
}

function openShop(context: Context) {
  checkUnlocked(context.account, 'zhanxing');
  const shop = context.account.starSoulShop;
  if (!shop.offers.length) shop.offers = drawOffers(context);
  return shop;
}

export const starSoulShop: Feature = {
  start: () => ({ starSoulShop: newDay() }),
  newDay({ account }) {
    account.starSoulShop = newDay();
  },
  dailyPush: ({ account: { starSoulShop: { offers, refreshes } } }) => ({
    starSoulShop: offers,
    xhUpdateNum: refreshes,
  }),

  handlers: {
    StarSoulShop(context) {
      const { offers, refreshes } = openShop(context);
      return { starSoulShop: offers, xhUpdateNum: refreshes, maxUpdateNum: REFRESHES_A_DAY };
    },

    RefreshStarSoulShop(context) {
      const shop = openShop(context);
      if (shop.refreshes <= 0) refuse('刷新次数已用完');
      shop.refreshes--;
      return { starSoulShop: shop.offers = drawOffers(context) };
    },

    BuyStarSoul(context, { id: place }) {
      checkUnlocked(context.account, 'zhanxing');
      // `openShop` would draw new offers here, but a tap on yesterday's card must not buy what was never seen.
      const offer = context.account.starSoulShop.offers[place - 1];
      const { propType, getNum, price } = xhstore.find((row) => row.propType === offer?.id)
        ?? refuse('商品不存在');
      if (offer.num <= 0) refuse('该商品已售罄');
      context.spend([[itemType.starSoulCoin, price]]);
      offer.num--;
      return { award: context.grant([[propType, getNum]]) };
    },
  },
};
