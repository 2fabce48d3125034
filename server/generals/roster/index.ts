/*
 * Joins the parts of the roster into one feature: the starting state, prepared accounts, item
 * kinds, the profile's line-up and the request handlers. Handlers change `account.generals`, and
 * the replies and the player's power are worked out from it afresh.
 */
import type { Feature } from '../../core/index.ts';
import { equipmentHandlers } from './equipment.ts';
import { growthHandlers } from './growth.ts';
import { itemKinds } from './itemKinds.ts';
import { lineUp } from './lineUp.ts';
import { prepareGenerals } from './prepare.ts';
import { generalList, ownedGeneral, powerOf, recordOf } from './roster.ts';
import { seat, unseat } from './seats.ts';

export const roster: Feature = {
  start: () => ({ generals: { owned: {}, seats: [], waitingSkins: [] } }),
  prepare: prepareGenerals,
  itemKinds,
  profile: { lineUp },

  login: ({ account }) => ({
    generalList: generalList(account),
    curSZArr: account.generals.seats,
  }),

  // Bench generals add nothing. A seat whose general isn't owned would refuse here, so `seat`
  // checks ownership first.
  power: (account) =>
    account.generals.seats.reduce((sum, { id }) => sum + powerOf(ownedGeneral(account, id)), 0),

  handlers: {
    ...growthHandlers,
    ...equipmentHandlers,

    GetAllGeneral: ({ account }) => ({ generalList: generalList(account) }),
    // Answers for a general not owned as well, with `getType` 0.
    GetGeneral: ({ account }, { id }) => ({ general: recordOf(account, id) }),

    GeneralIntoBattle({ account }, { id, posx, posy }) {
      seat(account, id, posx, posy);
      return { curSZArr: account.generals.seats };
    },

    GeneralLeaveBattle({ account }, { id }) {
      unseat(account, id);
      return { id, curSZArr: account.generals.seats };
    },
  },
};
