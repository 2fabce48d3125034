/** The three privilege cards with their daily gifts and ad skips, and the free welfare card. */
import { privilegeCard, welfareCard } from '#content/tables/shop/store';
import { goodsTypes } from '#rules/goods';
import { addSkips, cards, stillHeld, UNLIMITED, WELFARE_CARD } from '#rules/store';
import { type Account, checkUnlocked, type Feature, refuse } from '../../core/index.ts';
import { skipsAtDawn } from '../../platform/index.ts';

const cardOf = (id: number) => cards.find((card) => card.id === id) ?? refuse('商品不存在');

function giveSkips({ platform }: Account, skips: number): void {
  platform.jumpAdNum = addSkips(platform.jumpAdNum, skips);
}

export const privilegeCards: Feature = {
  start: () => ({
    cards: {
      perCardNum: 0,
      perCardGet: false,
      monthCardNum: 0,
      monthCardGet: false,
      weekCardNum: 0,
      weekCardGet: false,
      freeCard: 1,
    },
  }),

  login: ({ account: { cards: { freeCard, ...held } } }) => ({
    privilegeCard: held,
    otherData: { freeCard },
  }),

  newDay({ account }, { days }) {
    const held = account.cards;
    held.freeCard = 1;
    account.platform.jumpAdNum = skipsAtDawn(account);
    for (const card of cards) {
      held[card.taken] = false;
      if (held[card.days] !== UNLIMITED) held[card.days] = Math.max(0, held[card.days] - days);
      if (held[card.days] !== 0) giveSkips(account, card.skips);
    }
  },
  dailyPush: ({ account: { cards: { perCardNum: _neverEnds, ...today } } }) => today,

  sells: {
    [goodsTypes.card]: {
      offer({ account }, id) {
        const card = cardOf(id);
        if (account.cards[card.days] !== 0) refuse(stillHeld[card.id]);
        return privilegeCard[id - 1];
      },
      deliver(context, id) {
        const card = cardOf(id);
        context.account.cards[card.days] = card.lasts;
        giveSkips(context.account, card.skips);
        context.bump('cardBought');
        return { award: context.grant(privilegeCard[id - 1].reward) };
      },
    },
  },

  handlers: {
    GetPrivilege(context, { vType }) {
      const held = context.account.cards;
      if (vType === WELFARE_CARD) {
        checkUnlocked(context.account, 'Shop');
        if (!held.freeCard) refuse('今日已领取');
        held.freeCard = 0;
        return { vType, award: context.grant(welfareCard.rewardA) };
      }
      const card = cardOf(vType);
      if (held[card.days] === 0) refuse('尚未激活该卡');
      if (held[card.taken]) refuse('今日已领取');
      held[card.taken] = true;
      return { vType, award: context.grant(privilegeCard[vType - 1].rewardA) };
    },
  },
};
