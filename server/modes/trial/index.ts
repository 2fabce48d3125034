/** The trial tower. A try is spent at the start, and the floor then stays open until it is won. */
import { floorsAround, FREE_TRIALS, TOP_TRIAL_FLOOR } from '#rules/trial';
import { unlocks } from '#rules/unlocks';
import { type Account, checkUnlocked, type Feature, itemType, refuse } from '../../core/index.ts';
import { ModeBattles, type Player } from '../../shared/index.ts';
import { floorConfig, floorOfStage, floorReward } from './floors.ts';

declare module '../../core/account.ts' {
  interface Account {
    trial: { cleared: number; freeTries: number };
  }
  interface Actions {
    trialTried: true;
    trialCleared: true;
  }
}

const battles = new ModeBattles('trial');

/** How far a player of that stage has climbed, who went on until the floors were this share as hard as his stage. */
const climbedBy = (stage: number, share: number) =>
  stage > unlocks.GoExpedition.gkNum ? floorOfStage(stage * share) : 0;

/** The floors that any player has cleared, for the ranking. */
export const trialFloorOf = ({ account, computer, stage }: Player): number =>
  account?.trial?.cleared ?? (computer ? climbedBy(stage, computer.chance('trial').between(0.5, 1)) : 0);

const freeTriesOf = (account: Account) => account.trial.freeTries + battles.triesOwed(account);

const recordOf = (account: Account) => ({
  slID: account.trial.cleared + 1,
  slFreeCount: freeTriesOf(account),
});

export const trial: Feature = {
  start: () => ({ trial: { cleared: 0, freeTries: FREE_TRIALS } }),

  prepare(context, stage) {
    context.account.trial.cleared = climbedBy(stage, 0.7);
    context.bump('trialCleared', context.account.trial.cleared);
  },

  login: ({ account }) => ({ starData: recordOf(account) }),

  newDay({ account }) {
    account.trial.freeTries = FREE_TRIALS;
  },
  dailyPush: ({ account }) => ({ slFreeCount: freeTriesOf(account) }),

  handlers: {
    GetTrialData(context) {
      const record = recordOf(context.account);
      const shown = floorsAround(record.slID).filter((floor) => floor <= TOP_TRIAL_FLOOR);
      // `slBoxType` is false because no box ever waits: it comes with its floor's award.
      return { ...record, ...context.counters('slCoin'), slBoxType: false, slConfig: shown.map(floorConfig) };
    },

    TryTrial(context, { slId }) {
      const { trial } = context.account;
      checkUnlocked(context.account, 'GoExpedition');
      if (trial.cleared >= TOP_TRIAL_FLOOR) refuse('已通过全部试炼');
      if (slId !== trial.cleared + 1) refuse('试炼进度异常，请重新挑战');
      battles.start(context, slId, () => {
        if (trial.freeTries > 0) trial.freeTries--;
        else context.spend([[itemType.slCoin, 1]]);
        context.bump('trialTried');
      });
      return { slFreeCount: trial.freeTries, ...context.counters('slCoin'), slConfig: floorConfig(slId) };
    },

    TrialResult(context, { slId, killNum, maxHarm, check }) {
      const { trial } = context.account;
      context.checkSignature(check, slId, killNum, maxHarm);
      const paid = battles.settle(context, { level: slId, killNum }, () => {
        trial.cleared = slId;
        context.bump('trialCleared');
        return context.grant(floorReward(slId));
      });
      return { slId: trial.cleared + 1, slBoxType: false, ...paid };
    },
  },
};
