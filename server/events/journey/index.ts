/** The seven-day journey. Its tasks read the account's totals, so all that was done before it opened counts too. */
import { chValue, type JourneyRow, yjJourney } from '#content/tables/events/journey';
import type { YaoJiJourney } from '#protocol/messages/events/journey';
import { goodsTypes } from '#rules/goods';
import { journeyDay, journeyTabs, paidWith } from '#rules/journey';
import { type Account, type Context, type Feature, itemType, refuse, sum } from '../../core/index.ts';
import { type Bought, defineActivity, exchange, packSeller, rotation } from '../../shared/activity/index.ts';

/**
 * Pack rows share the table with the tasks but are bought, so they must be kept out of progress
 * and task claims.
 */
const tasks = yjJourney.filter(({ type }) => type !== journeyTabs.packs);
const packsFor = (buyType: number) => yjJourney.filter((row) => row.buyType === buyType);

const event = defineActivity('journey', {
  title: '妖鸡征途',
  schedule: rotation.journey,
  // `taskMap` holds the progress by row id. `takenMap` marks claimed tasks and counts bought
  // packs, which works in one map because both are rows of the same table.
  fresh: () => ({
    taskMap: {} as Record<number, number>,
    takenMap: {} as Bought,
    heartTaken: new Array<number>(),
  }),
  unclaimed({ own: { taskMap, takenMap, heartTaken } }, held) {
    const done = tasks.filter(({ id, jdNum }) => !takenMap[id] && (taskMap[id] ?? 0) >= jdNum)
      .flatMap(({ reward }) => reward);
    // Unclaimed tasks would have paid points too, so these are added to those held before the
    // points rewards are checked. With 40 held and 20 in finished tasks, a reward at 50 is
    // reached. The points themselves are left out of the result.
    const points = held(itemType.yjPoint)
      + sum(done.map(([type, count]) => type === itemType.yjPoint ? count : 0));
    const hearts = chValue.filter(({ id, expValue }) => points >= expValue && !heartTaken.includes(id));
    return [...done, ...hearts.map(({ reward }) => reward)].filter(([type]) => type !== itemType.yjPoint);
  },
  push,
});

function push(context: Context): void {
  context.push('Journey', record(context));
}

function record(context: Context): YaoJiJourney {
  return {
    ...event.read(context).own,
    heart: context.count(itemType.yjPoint),
    endTime: event.record(context).endTime,
  };
}

/** What the account has done so far, by the `taskType` that asks for it. */
const totalsOf = (account: Account): Partial<Record<string, number>> => ({
  ...account.actions,
  stage: account.gkNum,
  // The first level is kept as 0.
  generalLevel: Math.max(
    0,
    ...Object.values(account.generals.owned).map((general) => general ? general.level + 1 : 0),
  ),
});

/** The row that a request names, once its day has come. */
function openRow(context: Context, rows: readonly JourneyRow[], id: number): JourneyRow {
  // Callers pass only the rows that fit the request, so the id of a pack cannot be claimed as a
  // task, nor a money pack bought with jade.
  const row = rows.find((row) => row.id === id) ?? refuse('奖励不存在');
  return row.dayType <= journeyDay(context.now, event.record(context).endTime)
    ? row
    : refuse('这一天还没有开启');
}

const moneyPacks = packsFor(paidWith.money);
/**
 * Sells the packs for money. The price is turned into hundredths and rounded, because a product
 * such as 100 * 19.99 falls just below 1999 in floating point. Purchases are counted in
 * `takenMap`.
 */
const seller = packSeller(
  moneyPacks.map((row) => ({
    ...row,
    price: Math.round(100 * row.price),
    describe: row.content,
    limit: row.buyNum,
  })),
  (context) => event.change(context).own.takenMap,
);

export const journey: Feature = {
  login: (context) => ({ yaoJiJourney: record(context) }),

  // Compares the account's totals with the stored progress, instead of counting single actions,
  // and so catches up on what was done earlier.
  settle(context) {
    if (!event.isRunning(context)) return;
    const { taskMap } = event.read(context).own;
    const totals = totalsOf(context.account);
    // Progress stops at the goal: a total of 12 counts as 10 for a task that asks for 10. An
    // action never done counts as 0.
    const progressOf = ({ taskType, jdNum }: JourneyRow) => Math.min(totals[taskType] ?? 0, jdNum);
    // Progress never falls: a general who is reset has had his level.
    const moved = tasks.filter((task) => progressOf(task) > (taskMap[task.id] ?? 0));
    for (const task of moved) taskMap[task.id] = progressOf(task);
    // One push for all moved tasks, and none when nothing moved.
    if (moved.length > 0) push(context);
  },

  sells: {
    [goodsTypes.journeyPack]: {
      ...seller,
      // The day is checked before the seller makes its offer, so a pack of a later day cannot be
      // bought early by naming its id.
      offer: (context, id) => seller.offer(context, openRow(context, moneyPacks, id).id),
    },
  },

  handlers: {
    JourneyTaskReward(context, { id }) {
      const { taskMap, takenMap } = event.change(context).own;
      const { jdNum, reward } = openRow(context, tasks, id);
      if (takenMap[id]) refuse('奖励已领取');
      // Reads the progress that `settle` stored, not the totals, so a later fall in a total does
      // not take a finished task away.
      if ((taskMap[id] ?? 0) < jdNum) refuse('任务尚未完成');
      takenMap[id] = 1;
      return { award: context.grant(reward) };
    },

    JourneyPointsReward(context, { id }) {
      const { heartTaken } = event.change(context).own;
      const { expValue, reward } = chValue.find((row) => row.id === id) ?? refuse('奖励不存在');
      if (heartTaken.includes(id)) refuse('奖励已领取');
      // Points are a threshold here and are not spent, so claiming one reward does not delay the
      // next.
      if (context.count(itemType.yjPoint) < expValue) refuse('积分不足');
      heartTaken.push(id);
      return { award: context.grant([reward]) };
    },

    JourneyJadePack(context, { id }) {
      const { takenMap } = event.change(context).own;
      const { price, reward, buyNum } = openRow(context, packsFor(paidWith.jade), id);
      // The row is shaped as an exchange offer of quantity 1, so `exchange` handles the payment
      // and holds the count in `takenMap` to `buyNum`.
      const offer = { id, goods: reward, price: [[itemType.yxCoin, price]], limit: buyNum };
      return { yxCoin: price, award: exchange(context, takenMap, offer, 1) };
    },
  },
};
