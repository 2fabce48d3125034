/** What the late prepared accounts have bought, so that cards, funds and VIP levels can be tried. */
import { fundRows } from '#content/tables/shop/funds';
import { privilegeCard } from '#content/tables/shop/store';
import { addSkips, cards, FRESH_TIER } from '#rules/store';
import type { Feature } from '../../core/index.ts';

const CARD_STAGE = 2000;
const VIP_STAGE = 8600;
const [, monthCard] = cards;

export const patrons: Feature = {
  prepare({ account }, stage) {
    if (stage < CARD_STAGE) return;
    account.cards[monthCard.days] = monthCard.lasts;
    account.platform.jumpAdNum = addSkips(account.platform.jumpAdNum, monthCard.skips);
    if (stage < VIP_STAGE) return;
    const tiers = [1, 2];
    for (const tier of tiers) account.funds.jjCoinFund[tier - 1] = FRESH_TIER;
    // This was paid long ago, so it is written without `bump` and counts for no running event.
    account.actions.fenPaid = tiers.reduce(
      (fen, tier) => fen + fundRows('fund', tier)[0].price,
      privilegeCard[monthCard.id - 1].price,
    );
  },
};
