/** What raises the floors' yield: a blessing that is bought for good, and invited players until the next collection. */
import { addclock } from '#content/tables/modes/floors';
import { productionPercent } from '#rules/floors';
import { goodsTypes } from '#rules/goods';
import { type Account, checkUnlocked, type Context, type Feature, refuse } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** `yieldIndex` is the blessing's level; `inviteList` has a picture, or an empty text, for each invited player. */
    production: { yieldIndex: number; inviteList: string[] };
  }
}

export const productionOf = ({ production }: Account): number =>
  productionPercent(addclock[production.yieldIndex - 1], production.inviteList.length);

export function addHelper(context: Context, picture: string): void {
  context.account.production.inviteList.push(picture);
  context.push('ProductionBonus', context.account.production);
}

export const production: Feature = {
  start: () => ({ production: { yieldIndex: 0, inviteList: [] } }),
  login: ({ account }) => ({ czData: { ...account.production } }),

  onAction({ account }, action) {
    if (action === 'floorCollected') account.production.inviteList = [];
  },

  sells: {
    [goodsTypes.blessing]: {
      offer({ account }, level) {
        checkUnlocked(account, 'JubaoTower');
        if (level !== account.production.yieldIndex + 1) refuse('请按顺序购买');
        const { price } = addclock[level - 1] ?? refuse('祈福已满级');
        return { price, name: '祈福' };
      },
      deliver: ({ account }, level) => ({ NumChange: account.production.yieldIndex = level }),
    },
  },
};
