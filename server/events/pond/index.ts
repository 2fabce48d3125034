/** The fish pond: a bait brings a fish for the codex, a find, a drift bottle with a question, or nothing. */
import { currentBottle } from '#content/tables/events/bottles';
import { baits, bites, codexRewards, consolation, fishCodex } from '#content/tables/events/pond';
import type { ReplyOf } from '#protocol/calls';
import { isFish } from '#rules/items';
import { unlocks } from '#rules/unlocks';
import {
  type Context,
  type Feature,
  type ItemKind,
  itemType,
  listCounter,
  refuse,
} from '../../core/index.ts';
import { defineActivity } from '../../shared/activity/index.ts';

declare module '../../core/account.ts' {
  interface Actions extends Record<(typeof baits)[number]['action'], true> {
    lineCast: true;
    bottleCaught: true;
    fishCollected: true;
    fishExchange: true;
  }
}

interface Angler {
  /** The day on which the angler last got his free baits. */
  baitDay?: number;
  score: number;
  /** The fish that he has caught, by item type: 1 while a catch waits, 0 once it is collected. */
  fishMap: Record<number, number>;
  milestones: number[];
  /** The drift bottle that is still unanswered, and what the right answer pays. It drifts away with the next cast. */
  bottle?: { id: number; coins: number };
}

const { fishCoin } = itemType;

const activity = defineActivity('pond', {
  title: '鱼塘',
  fresh: (): Angler => ({ score: 0, fishMap: {}, milestones: [] }),
  push: (context) => context.push('FishPond', {}),
});

const fishOf = (type: number) =>
  fishCodex.find(({ fishId }) => fishId === type) ?? refuse('图鉴中没有这种鱼');

function record(context: Context): ReplyOf<'FishPond'> {
  const { score, fishMap, milestones } = activity.read(context).own;
  const lists = activity.record(context);
  return {
    ...lists,
    dailyTask: lists.taskProcesses,
    score,
    fishMap,
    simpleReward: milestones,
    coin: context.count(fishCoin),
    baitMap: Object.fromEntries(baits.map(({ id }) => [id, context.count(id)])),
  };
}

/** One catch of a fish can wait in the codex. Any further one is listed too, and pays its points in coins. */
const fishKind: ItemKind = {
  matches: isFish,
  grant(context, type, count, award) {
    const { fishMap } = activity.read(context).own;
    const spare = fishMap[type] ? count : count - 1;
    fishMap[type] = 1;
    listCounter(award, type, count);
    context.grant([[fishCoin, spare * fishOf(type).gatherPoint]], award);
  },
};

/** Gives the day's free baits, and returns whether there were any to give. */
function giveFreeBaits(context: Context): boolean {
  const angler = activity.read(context).own;
  const { day } = context.calendar;
  if (angler.baitDay === day || !activity.isOpen(context)) return false;
  angler.baitDay = day;
  context.grant(baits.map(({ id, give }) => [id, give]));
  return true;
}

export const pond: Feature = {
  itemKinds: [fishKind],

  prepare(context, stage) {
    const kinds = Math.min(70, Math.floor((stage - unlocks.fishpond.gkNum) / 40));
    if (kinds <= 0) return;
    const angler = activity.read(context).own;
    for (const { fishId, gatherPoint } of fishCodex.slice(0, kinds)) {
      angler.fishMap[fishId] = 0;
      angler.score += gatherPoint;
    }
    angler.milestones = codexRewards.filter(({ integral }) => integral <= angler.score).map(({ id }) => id);
    context.grant([[fishCoin, 60 * kinds], [itemType.normalBait, 3], [itemType.topBait, 1]]);
  },

  newDay: giveFreeBaits,

  /** The first baits come as soon as the pond's stage is passed. */
  settle(context) {
    if (giveFreeBaits(context)) context.push('FishPond', {});
  },

  handlers: {
    FishPond: record,

    FishExchange(context, order) {
      const reply = activity.exchange(context, order);
      context.bump('fishExchange', order.num);
      return reply;
    },

    CastLine(context, { goodsId }) {
      const angler = activity.change(context).own;
      const { chance } = context;
      const bait = baits.find(({ id }) => id === goodsId) ?? refuse('请先选择鱼饵');
      context.spend([[goodsId, 1]]);
      context.bump(bait.action);
      context.bump('lineCast');
      const { prizes, isBottle } = chance.weighted(bites, ({ weights }) => weights[baits.indexOf(bait)]);
      angler.bottle = isBottle && { id: chance.pick(currentBottle).id, coins: bait.riddle };
      if (isBottle) context.bump('bottleCaught');
      const award = context.grant(prizes ? [chance.pick(prizes)] : []);
      return { goodsId, award, bottleId: angler.bottle?.id ?? 0 };
    },

    AnswerBottle(context, { answer }) {
      const angler = activity.change(context).own;
      const { id, coins } = angler.bottle ?? refuse('漂流瓶已飘走');
      const success = answer === currentBottle[id - 1].answer;
      delete angler.bottle;
      return { success, award: context.grant(success ? [[fishCoin, coins]] : consolation) };
    },

    CollectFish(context, { fishId }) {
      const angler = activity.change(context).own;
      const score = fishOf(fishId).gatherPoint;
      if (!angler.fishMap[fishId]) refuse('没有可激活的渔获');
      angler.fishMap[fishId] = 0;
      angler.score += score;
      context.bump('fishCollected');
      return { fishId, score };
    },

    ClaimFishMilestones(context) {
      const { score, milestones } = activity.change(context).own;
      const reached = codexRewards.filter(({ id, integral }) =>
        integral <= score && !milestones.includes(id)
      );
      if (reached.length === 0) refuse('暂无可领取的奖励');
      milestones.push(...reached.map(({ id }) => id));
      return { award: context.grant(reached.flatMap(({ achieve }) => achieve)), simpleReward: milestones };
    },
  },
};
