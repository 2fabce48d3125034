/** The newcomer's packs, sold one after another in the account's first three days. */
import { mxGiftPack } from '#content/tables/shop/newcomer';
import { goodsTypes } from '#rules/goods';
import { NEWCOMER_SECONDS } from '#rules/welfare';
import { checkUnlocked, type Feature, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The id of the pack on offer; 0 after the last. */
    newcomer: { newPeoPleBox: number };
  }
}

export const newcomer: Feature = {
  start: () => ({ newcomer: { newPeoPleBox: 1 } }),
  login: ({ account }) => ({ commonManageData: { ...account.newcomer } }),
  dailyPush: ({ account }) => account.newcomer,

  sells: {
    [goodsTypes.newcomerPack]: {
      offer({ account, now }, id) {
        checkUnlocked(account, 'MengNew');
        if (now >= account.createTime + NEWCOMER_SECONDS) refuse('礼包已过期');
        if (id !== account.newcomer.newPeoPleBox) refuse('请按顺序购买');
        return mxGiftPack[id - 1] ?? refuse('礼包已售罄');
      },
      deliver(context, id) {
        const next = context.account.newcomer.newPeoPleBox = mxGiftPack[id]?.id ?? 0;
        return { NumChange: next, award: context.grant(mxGiftPack[id - 1].article) };
      },
    },
  },
};
