/*
 * Joins the parts of the lord's profile into one feature: his starting state, his preparation for
 * a stage, experience as an item, and the skill requests. They all work on the same lord slice of
 * the account, which login and GetZgData then translate into the shapes the client reads.
 */
import { mylord } from '#content/tables/lord/levels';
import { baseSheet, lordPower } from '#rules/lord/sheet';
import { type Feature, toPairs } from '../../core/index.ts';
import { itemKinds } from './itemKinds.ts';
import { lordProfile } from './lordProfile.ts';
import { prepareLord } from './prepare.ts';
import { skillHandlers } from './skills.ts';
import { newLord } from './slice.ts';

export const profile: Feature = {
  start: () => ({ lord: newLord() }),
  prepare: prepareLord,
  itemKinds,
  profile: { lord: lordProfile },
  // The function called here is the imported one, not this member. It counts the level alone, as
  // gear adds its own power.
  lordPower: (account) => lordPower(baseSheet(mylord[0], account.lord.level)),

  login(context) {
    const { level, talent, talentResetNum, knapsack, weaponry } = context.account.lord;
    const { skinID, szSkill, skillLevels, relicId, generalCheer } = context.account.lord;
    return {
      level,
      talent,
      talentResetNum,
      knapsack,
      weaponry,
      ...context.counters('expNum'),
      zgData: { skinID, szSkill, skillLvMap: toPairs(skillLevels), relicId, generalCheer },
    };
  },

  handlers: {
    ...skillHandlers,

    GetZgData(context) {
      const { level, talent, szSkill, skillLevels, generalCheer } = context.account.lord;
      const { zgPower } = context.account;
      const skillLvMap = toPairs(skillLevels);
      return { level, talent, szSkill, skillLvMap, generalCheer, zgPower, ...context.counters('expNum') };
    },
  },
};
