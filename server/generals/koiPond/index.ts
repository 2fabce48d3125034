/** The koi pond: while a privilege card holds, the player may pick the general whom the mythic draws favour. */
import { canBeKoi, NO_KOI, POND_CLOSED } from '#rules/generals/koiPond';
import { type Account, type Context, type Feature, refuse } from '../../core/index.ts';
import { hasKoiPond } from '../../shop/store/privileges.ts';
import { ownedGeneral, rowOf } from '../roster/roster.ts';

declare module '../../core/account.ts' {
  interface Account {
    koiPond: { general: number };
  }
}

/** The koi general's id, or 0. */
export const koiOf = (account: Account): number => hasKoiPond(account) ? account.koiPond.general : 0;

const record = ({ account }: Context) => ({
  XycWj: hasKoiPond(account) ? koiOf(account) || NO_KOI : POND_CLOSED,
});

export const koiPond: Feature = {
  start: () => ({ koiPond: { general: 0 } }),
  login: record,
  dailyPush: record,

  // The client takes every purchase of a card for a fresh start of the pond.
  onAction({ account }, action) {
    if (action === 'cardBought') account.koiPond.general = 0;
  },

  handlers: {
    SetXycWjData({ account }, { id, disXyc: chooses }) {
      if (!hasKoiPond(account)) refuse('锦鲤池尚未开启');
      if (!canBeKoi(rowOf(ownedGeneral(account, id).wjId).quality)) refuse('该武将不能成为锦鲤武将');
      account.koiPond.general = chooses ? id : 0;
      return { id };
    },
  },
};
