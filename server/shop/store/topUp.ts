/** The top-up, which sells jade and vouchers by the pack. */
import { payShop, type TopUpRow, vouchersShop } from '#content/tables/shop/store';
import { goodsTypes } from '#rules/goods';
import { refuse, type Seller } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** `firstPay` holds a count for each jade pack: above 0 while its first-purchase bonus applies. */
    shop: { firstPay: number[] };
  }
}

export const firstPayAtStart = () => payShop.map(() => 1);

const packOf = (packs: TopUpRow[], goodsId: number) =>
  packs.find(({ id }) => id === goodsId) ?? refuse('商品不存在');

function offerOf(pack: TopUpRow, of: string) {
  return { price: pack.price, name: `${pack.getNum}${of}` };
}

export const topUps: Record<number, Seller> = {
  [goodsTypes.jade]: {
    offer: (_context, id) => offerOf(packOf(payShop, id), '妖鸡玉'),
    deliver(context, id) {
      const { propType, getNum, getNumA, getNumB } = packOf(payShop, id);
      const { firstPay } = context.account.shop;
      const isFirst = firstPay[id - 1] > 0;
      if (isFirst) firstPay[id - 1]--;
      return { award: context.grant([[propType, getNum + (isFirst ? getNumB : getNumA)]]) };
    },
  },

  [goodsTypes.vouchers]: {
    offer: (_context, id) => offerOf(packOf(vouchersShop, id), '代金券'),
    deliver(context, id) {
      const { propType, getNum } = packOf(vouchersShop, id);
      return { award: context.grant([[propType, getNum]]) };
    },
  },
};
