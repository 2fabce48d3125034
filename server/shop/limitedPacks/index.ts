/** The limited-time packs: sold in their family's window by the account's age, in order, and restocked each cycle. */
import { limitedEntries } from '#content/tables/shop/limitedPacks';
import { goodsTypes } from '#rules/goods';
import { cycleOf, isOnSale, type PackType, packTypes } from '#rules/limitedPacks';
import { checkUnlocked, type Context, dayOf, type Feature, refuse } from '../../core/index.ts';
import { ownsSkin } from '../../shared/skins.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The cycle in which each pack was last bought, by the pack's id. */
    limitedPacks: Partial<Record<number, number>>;
  }
}

const types = Object.values(packTypes);
const packs = types.flatMap((type) => limitedEntries[type].flat().map((row) => ({ ...row, type })));
const packOf = (id: number) => packs.find((pack) => pack.id === id) ?? refuse('礼包不存在');

const accountDay = ({ account, calendar }: Context) => calendar.day - dayOf(account.createTime) + 1;

/** For each entry the pack on offer, or 0. A skin that the player owns is not sold again. */
function offersOf(context: Context, type: PackType): number[] {
  const { account } = context;
  const cycle = cycleOf(accountDay(context));
  return limitedEntries[type].map((entry) => {
    const next = entry.find(({ id }) => account.limitedPacks[id] !== cycle);
    return next && !next.kim.some(([item]) => ownsSkin(account, item)) ? next.id : 0;
  });
}

export const limitedPacks: Feature = {
  start: () => ({ limitedPacks: {} }),
  login: () => ({ signData: { xslbNum: 2, xslbOpenType: 1 } }),

  handlers: {
    LimitedPacks: (context, { id }) => ({
      xslbBuyData: offersOf(context, types.find((type) => type === id) ?? refuse('礼包不存在')),
    }),
  },

  sells: {
    [goodsTypes.limitedPack]: {
      offer(context, id) {
        const { type, price, describe } = packOf(id);
        checkUnlocked(context.account, 'LimitedTime');
        if (!isOnSale(type, accountDay(context))) refuse('礼包已过期');
        if (!offersOf(context, type).includes(id)) refuse('该礼包暂不可购买');
        return { price, name: describe };
      },
      deliver(context, id) {
        const { type, kim } = packOf(id);
        const award = context.grant(kim);
        context.account.limitedPacks[id] = cycleOf(accountDay(context));
        return { award, valueFund: offersOf(context, type) };
      },
    },
  },
};
