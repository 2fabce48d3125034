/** The bounty pass, which the daily boss's boxes raise. It starts anew every Monday. */
import { xslAward } from '#content/tables/modes/invasion';
import type { PassClaims, PassLane } from '#rules/activities';
import { claimState } from '#rules/claims';
import { BOUNTY_EXP, bountyGoods } from '#rules/invasion';
import { checkUnlocked, type Context, type Feature, listCounter, refuse, weekly } from '../../core/index.ts';
import { mailLeftovers } from '../../shared/activity/leftovers.ts';
import { claimPass, duePassRewards, freshPass } from '../../shared/activity/pass.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The claims on this week's pass, and in `exp` all experience of the week. */
    bountyPass: PassClaims & { exp: number };
  }
}

const [{ ex: EXP_A_LEVEL }] = xslAward;
const STAGES_A_PREPARED_LEVEL = 1000;
const lanes: PassLane[] = ['simpleReward', 'seniorReward'];
const rewards = xslAward.map(({ Normal, Luxury }) => ({ simpleReward: [Normal], seniorReward: Luxury }));

const fresh = () => ({ ...freshPass(), exp: 0 });

const levelOf = (exp: number) => Math.min(xslAward.length, 1 + Math.floor(exp / EXP_A_LEVEL));

function stateOf({ account: { bountyPass: pass }, calendar }: Context) {
  const level = levelOf(pass.exp);
  const track = (lane: PassLane) =>
    xslAward.map(({ id }): number =>
      claimState[pass[lane].includes(id) ? 'taken' : id <= level ? 'ready' : 'locked']
    );
  return {
    bossPassAward: [track('simpleReward'), pass.seniorBuy ? track('seniorReward') : []],
    bossPassLv: level,
    bossPassExp: Math.min(EXP_A_LEVEL, pass.exp - (level - 1) * EXP_A_LEVEL),
    endTime: calendar.period(weekly).end,
  };
}

function raise(context: Context, exp: number): void {
  context.account.bountyPass.exp += exp;
  context.push('BountyPassChanged', stateOf(context));
}

export const bountyPass: Feature = {
  start: () => ({ bountyPass: fresh() }),

  prepare({ account }, stage) {
    account.bountyPass.exp = EXP_A_LEVEL * Math.floor(stage / STAGES_A_PREPARED_LEVEL);
  },

  newDay(context, { newWeek }) {
    if (!newWeek) return;
    const { bountyPass: pass } = context.account;
    // Who has no experience gets no letter: he never fought, and has the first level only because everybody does.
    if (pass.exp > 0) mailLeftovers(context, '悬赏令', duePassRewards(pass, rewards, levelOf(pass.exp)));
    context.account.bountyPass = fresh();
  },

  login(context) {
    const { bossPassAward, bossPassLv } = stateOf(context);
    return { worldBossData: { bossPassLv, bossPassAward: bossPassAward.map((value) => ({ value })) } };
  },

  itemKinds: [{
    matches: (type) => type === BOUNTY_EXP,
    grant(context, type, count, award) {
      raise(context, count);
      listCounter(award, type, count);
    },
  }],

  sells: {
    [bountyGoods.type]: {
      offer({ account }, goodsId) {
        checkUnlocked(account, 'invasion');
        if (goodsId !== bountyGoods.id) refuse('商品不存在');
        if (account.bountyPass.seniorBuy) refuse('高级奖励已解锁');
        return { price: bountyGoods.fen, name: '悬赏令' };
      },
      deliver(context) {
        context.account.bountyPass.seniorBuy = true;
        raise(context, bountyGoods.levels * EXP_A_LEVEL);
        return {};
      },
    },
  },

  handlers: {
    BountyPass: stateOf,

    ClaimBountyPass(context, { id, lv }) {
      checkUnlocked(context.account, 'invasion');
      const only = { grade: lv, lane: lanes[id - 1] ?? refuse('没有可领取的奖励') };
      const award = claimPass(
        context,
        context.account.bountyPass,
        rewards,
        stateOf(context).bossPassLv,
        only,
      );
      return { bossPassAward: stateOf(context).bossPassAward, award };
    },
  },
};
