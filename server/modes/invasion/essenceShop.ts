/** The shop in which the world boss's essence is spent. Its quotas begin anew every week. */
import { BOSSreward } from '#content/tables/modes/invasion';
import { unlocks } from '#rules/unlocks';
import { type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { type Bought, exchange } from '../../shared/activity/sales.ts';

declare module '../../core/account.ts' {
  interface Account {
    essenceShop: { bought: Bought };
  }
}

const rows = BOSSreward.shenShop;
const ESSENCE = itemType.animalEssenceCoin;

const quotas = ({ account }: Context) => ({
  worldBossShopData: rows.map(({ id, quota }) => quota - (account.essenceShop.bought[id] ?? 0)),
});

export const essenceShop: Feature = {
  start: () => ({ essenceShop: { bought: {} } }),

  prepare(context, stage) {
    if (stage > unlocks.worldBoss.gkNum) context.grant([[ESSENCE, 25]]);
  },

  newDay({ account }, { newWeek }) {
    if (newWeek) account.essenceShop.bought = {};
  },

  login: (context) => ({ worldBossData: { ...quotas(context), ...context.counters('animalEssenceCoin') } }),
  dailyPush: quotas,

  handlers: {
    EssenceShop: quotas,

    BuyWithEssence(context, { id }) {
      const { propType, getNum, price, quota } = rows[id - 1] ?? refuse('商品不存在');
      const offer = { id, goods: [[propType, getNum]], price: [[ESSENCE, price]], limit: quota };
      return {
        id,
        animalEssenceCoin: price,
        award: exchange(context, context.account.essenceShop.bought, offer, 1),
      };
    },
  },
};
