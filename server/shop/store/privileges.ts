/** What other features ask about the player's VIP level and cards. */
import { vipLv } from '#content/tables/shop/store';
import { type CardRecord, opensKoiPond, type Privileges, privilegesAt } from '#rules/store';
import type { Account } from '../../core/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    cards: CardRecord & { freeCard: number };
  }
  interface Actions {
    /** Counted once for each VIP level gained, after the privileges have grown. */
    vipUp: true;
    /** Counted when any of the three cards is bought. */
    cardBought: true;
  }
}

/** VIP experience is the money paid; vouchers were counted as they were bought. */
export const fenPaidBy = (account: Readonly<Account>): number => account.actions.fenPaid ?? 0;

export const vipLevelAt = (fen: number): number => vipLv.filter(({ experience }) => experience <= fen).length;

export const privilegesOf = (account: Readonly<Account>): Privileges =>
  privilegesAt(vipLv, vipLevelAt(fenPaidBy(account)));

/** Whether the lifetime or the month card holds. */
export const hasKoiPond = (account: Readonly<Account>): boolean => opensKoiPond(account.cards);
