/** The funds: a tier is bought once, and its rows are claimed as the stages are cleared. */
import { fundRows } from '#content/tables/shop/funds';
import { goodsTypes } from '#rules/goods';
import { FRESH_TIER, fundRecords, fundTierSoldAs, isUnclaimed, withClaimed } from '#rules/store';
import { type FundKind, fundKinds, fundTiers } from '#rules/tables';
import { type Account, type Feature, refuse, zeros } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    funds: Record<typeof fundRecords[FundKind], number[]>;
  }
}

const tierSoldAs = (goodsId: number) => fundTierSoldAs(goodsId) ?? refuse('商品不存在');

const recordOf = (account: Account, kind: FundKind) => account.funds[fundRecords[kind]];

export const funds: Feature = {
  start() {
    const unbought = () => zeros(fundTiers.length);
    return { funds: { jjCoinFund: unbought(), relicCoinFund: unbought(), zbCoinFund: unbought() } };
  },
  login: ({ account }) => ({ privilegeCard: { ...account.funds } }),

  sells: {
    [goodsTypes.fund]: {
      offer({ account }, goodsId) {
        const { kind, tier } = tierSoldAs(goodsId);
        if (recordOf(account, kind)[tier - 1] > 0) refuse('该档基金已购买');
        return { price: fundRows(kind, tier)[0].price, name: '超值基金' };
      },
      deliver({ account }, goodsId) {
        const { kind, tier } = tierSoldAs(goodsId);
        const valueFund = recordOf(account, kind);
        valueFund[tier - 1] = FRESH_TIER;
        return { valueFund };
      },
    },
  },

  handlers: {
    GetValueFund(context, { vType, vId: tier, vIndex }) {
      const kind = fundKinds[vType - 1] ?? refuse('基金不存在');
      const record = recordOf(context.account, kind);
      if (!record[tier - 1]) refuse('尚未购买该档基金');
      const row = fundRows(kind, tier)[vIndex - 1] ?? refuse('奖励不存在');
      if (context.account.gkNum < row.level) refuse(`通过第${row.level}关后可领取`);
      if (!isUnclaimed(record[tier - 1], row.id)) refuse('奖励已领取');
      record[tier - 1] = withClaimed(record[tier - 1], row.id);
      return { award: context.grant([row.reward]) };
    },
  },
};
