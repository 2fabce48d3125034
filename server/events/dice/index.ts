/** The dice board: a die moves the figure along a closed road, and the cell on which it lands pays. */
import { yjMonopoly } from '#content/tables/events/dice';
import type { PushOf } from '#protocol/calls';
import { cellAfter, cellKinds, DIE_FACES, dieItem, dieKinds, LAP_COUNTER, START_CELL } from '#rules/dice';
import { type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { defineActivity, rotation } from '../../shared/activity/index.ts';

declare module '../../core/account.ts' {
  interface Actions {
    dieThrown: true;
    lapWalked: true;
  }
}

/**
 * The faces run from 1 to `DIE_FACES`. The list serves `ThrowDie` twice, as the values a fixed die
 * may be set to and as the equally likely results of a random one.
 */
const faces = Array.from({ length: DIE_FACES }, (_, index) => index + 1);

const event = defineActivity('dice', {
  title: '大富翁',
  schedule: rotation.dice,
  fresh: () => ({ position: START_CELL, laps: 0 }),
  cleared: [itemType.yaojiMedal],
  welcome: {
    title: '财神出门了',
    content: '大富翁限时七天，骰子随信奉上。财神认得骰子不认得路，还请主公带他走几圈。',
    items: [[itemType.randomDice, 10], [itemType.dice, 1]],
  },
  push,
});

function push(context: Context): void {
  context.push('DiceBoard', record(context));
}

function record(context: Context): PushOf<'DiceBoard'> {
  // Laps live in the event's own state, not in the task counters, so they are put into the
  // `LAP_COUNTER` entry here. That entry is spread last and replaces a stored one, from which only
  // `hasTaken` is kept.
  const { own: { position, laps }, pass, taskProcesses } = event.read(context);
  const lapCounter = { num: laps, hasTaken: taskProcesses[LAP_COUNTER]?.hasTaken ?? false };
  return {
    ...event.record(context),
    ...pass,
    ...context.counters('diceScore'),
    taskProcesses: { ...taskProcesses, [LAP_COUNTER]: lapCounter },
    position,
  };
}

export const dice: Feature = {
  login(context) {
    const { startTime, endTime } = event.record(context);
    return {
      yaoJiRich: { startTime, endTime, ...context.counters('dice', 'randomDice', 'yaojiMedal', 'diceScore') },
    };
  },
  loggedIn: push,

  handlers: {
    DiceBoard: (context) => event.read(context).pass,
    DiceExchange: (context, order) => event.exchange(context, order),
    DicePass: (context) => event.claimPass(context),

    ThrowDie(context, { type, point: chosen }) {
      const isFixed = type === dieKinds.fixed;
      // A fixed die needs a face from the list, so 0, 1.5 or `DIE_FACES + 1` is refused. With a
      // random die the sent point is ignored.
      if (isFixed ? !faces.includes(chosen) : type !== dieKinds.random) refuse('骰子点数有误');
      const { own } = event.change(context);
      const point = isFixed ? chosen : context.chance.weighted(faces, () => 1);
      context.spend([[dieItem(type), 1]]);
      context.bump('dieThrown');
      const position = cellAfter(own.position, point);
      // A throw moves forward, so landing on a smaller number means that the figure has passed the
      // end of the road and begun a new lap. The old position must still be in `own` for this
      // comparison.
      if (position < own.position) {
        own.laps++;
        context.bump('lapWalked');
      }
      own.position = position;

      // Cells count from 1 and table rows from 0.
      const { latticeType, goodsGroup, probability } = yjMonopoly[position - 1];
      if (latticeType === cellKinds.reward)
        return { position, point, randomEvent: 0, award: context.grant(goodsGroup) };
      // The drawn index picks both the chance and the goods, so the two lists must stay in step.
      // The reply counts from 1, because 0 stands for a reward cell: index 2 grants
      // `goodsGroup[2]` and is reported as 3.
      const drawn = context.chance.weighted([...goodsGroup.keys()], (index) => probability[index]);
      context.grant([goodsGroup[drawn]]);
      return { position, point, randomEvent: drawn + 1, award: {} };
    },
  },
};
