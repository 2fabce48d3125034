/** The pass of the season. Its level follows from the experience that the player holds, wherever that came from. */
import { pkaward } from '#content/tables/pvp/arena';
import type { PushBattlePassUp } from '#protocol/messages/pvp/arena';
import type { PassLane } from '#rules/activities';
import { arenaPass, passLane } from '#rules/arena';
import { claimState } from '#rules/claims';
import { checkUnlocked, type Context, type Feature, type Items, itemType, refuse } from '../../core/index.ts';
import { duePassRewards } from '../../shared/activity/pass.ts';
import { seasons } from './slice.ts';

const levels = pkaward.tzlAward;
/**
 * `Normal` is a single reward and may be empty, `Luxury` is a list already. Here both lanes become
 * lists, and a level without a free reward gets an empty one.
 */
const rewards = levels.map(({ Normal, Luxury }) => ({
  simpleReward: Normal.length ? [Normal] : [],
  seniorReward: Luxury,
}));

/**
 * With 1200 held, of which 1000 are from before, the pass stands at 200.
 */
const experienceOf = (context: Context) =>
  context.count(itemType.battleExp) - context.account.arena.season.expBefore;

function passOf(context: Context): PushBattlePassUp {
  const { pass, hasEntered } = context.account.arena.season;
  let level = 1;
  let rest = experienceOf(context);
  // A level's `ex` is what it takes to leave that level. If the first two ask 100 and 150, then
  // 180 experience makes level 2 with 80 left over. The loop ends at the last level, however much
  // is left.
  for (; level < levels.length && rest >= levels[level - 1].ex; level++) rest -= levels[level - 1].ex;
  const states = (lane: PassLane) =>
    levels.map(({ id }) =>
      pass[lane].includes(id)
        ? claimState.taken
        : hasEntered && id <= level
        ? claimState.ready
        : claimState.locked
    );
  // The paid lane stays empty until it is bought, and so no claim on it can succeed. At the last
  // level the rest goes on growing, so it is cut to that level's `ex`.
  return {
    battlePassOne: states('simpleReward'),
    battlePassTwo: pass.seniorBuy ? states('seniorReward') : [],
    battlePassLv: level,
    battlePassExp: Math.min(rest, levels[level - 1].ex),
  };
}

/** The rewards that are ready and not taken. */
export function duePass(context: Context): Items {
  // `renewSeason` has to ask for this while the old season is still in place. Afterwards, the
  // level and the rewards taken would be those of the new one.
  const { pass, hasEntered } = context.account.arena.season;
  return hasEntered ? duePassRewards(pass, rewards, passOf(context).battlePassLv) : [];
}

function lanesOf(context: Context) {
  const { battlePassOne, battlePassTwo } = passOf(context);
  return { battlePassOne, battlePassTwo };
}

export const pass: Feature = {
  login: (context) => ({ zgData: lanesOf(context) }),

  settle(context) {
    const { arena } = context.account;
    const { hasEntered, pass: { seniorBuy } } = arena.season;
    // A claim changes neither part of this text and so causes no push; its own answer carries the
    // lanes. When a new season begins, the text falls back to the empty one, and the client is
    // told of the fresh pass.
    const state = hasEntered ? `${experienceOf(context)} ${seniorBuy}` : '';
    if (state !== arena.passPushed) context.push('BattlePassUp', passOf(context));
    arena.passPushed = state;
  },

  sells: {
    [arenaPass.goodsType]: {
      offer({ account }, goodsId) {
        const { hasEntered, pass: { seniorBuy } } = account.arena.season;
        if (goodsId !== arenaPass.goodsId) refuse('商品不存在');
        if (!hasEntered) refuse('请先进入本赛季的竞技场');
        return seniorBuy ? refuse('高级奖励已解锁') : { price: arenaPass.price, name: '天子令' };
      },
      // The purchase is noted in the season, so it ends with it. The gift is the same item that
      // fights bring, and raises the level without further steps.
      deliver(context) {
        context.account.arena.season.pass.seniorBuy = true;
        return { award: context.grant([[itemType.battleExp, arenaPass.giftExp]]) };
      },
    },
  },

  handlers: {
    GetBattlePassInfo(context) {
      checkUnlocked(context.account, 'arena');
      return { ...passOf(context), endTime: context.calendar.period(seasons).end };
    },

    GetBattlePassAward(context, { id, lv }) {
      const { battlePassOne, battlePassTwo } = passOf(context);
      const isFree = id === passLane.free;
      // An unknown lane, a paid lane not yet bought or a level outside the table finds no state
      // here, and is refused below like a locked one.
      const states = isFree ? battlePassOne : id === passLane.paid ? battlePassTwo : [];
      if (states[lv - 1] !== claimState.ready) refuse('该奖励不可领取');
      const lane = isFree ? 'simpleReward' : 'seniorReward';
      // Noted before the lanes are read again for the answer, which therefore shows the level as
      // taken.
      context.account.arena.season.pass[lane].push(lv);
      const award = context.grant(rewards[lv - 1][lane]);
      return { ...lanesOf(context), award };
    },
  },
};
