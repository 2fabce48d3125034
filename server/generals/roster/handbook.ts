/** The handbook's stars: each rank of a general, from 0, is worth his quality once. */
import { catalogue } from '#content/tables/generals/recruit';
import { type Feature, refuse } from '../../core/index.ts';
import { generalList, ownedGeneral, recordOf, rowOf } from './roster.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The stars collected, and the id of the next milestone. */
    handbook: { starNum: number; sAwardID: number };
  }
}

export const handbook: Feature = {
  start: () => ({ handbook: { starNum: 0, sAwardID: 1 } }),

  prepare({ account }) {
    // `jjStarLv` is the next rank to claim, so a general prepared at rank 3 counts ranks 0 to 2
    // here and can still claim rank 3.
    const starNum = generalList(account).reduce((sum, { pzLevel, jjStarLv }) => sum + pzLevel * jjStarLv, 0);
    // Milestones already reached are passed over without their award. This relies on ids that run
    // 1, 2, 3 in order of `integral`.
    account.handbook = { starNum, sAwardID: 1 + catalogue.filter((row) => row.integral <= starNum).length };
  },

  login: ({ account }) => ({ starData: { ...account.handbook } }),

  handlers: {
    GetStar({ account }, { id }) {
      const general = ownedGeneral(account, id);
      if (general.starIsLq || general.jjLevel < general.jjStarLv) refuse('暂无星星可领');
      general.jjStarLv++;
      // Set to 1 once no reached rank is left. At rank 3 the fourth claim moves `jjStarLv` to 4
      // and sets it; a reset leaves `jjStarLv` alone, so old ranks stay claimed.
      general.starIsLq = Number(general.jjLevel < general.jjStarLv);
      account.handbook.starNum += rowOf(id).quality;
      return { starNum: account.handbook.starNum, general: recordOf(account, id) };
    },

    GetStarAward(context) {
      const { handbook: state } = context.account;
      const milestone = catalogue.find(({ id }) => id === state.sAwardID) ?? refuse('奖励已全部领取');
      if (state.starNum < milestone.integral)
        refuse(`还差${milestone.integral - state.starNum}个星星可领取奖励`);
      state.sAwardID++;
      return { award: context.grant(milestone.achieve) };
    },
  },
};
