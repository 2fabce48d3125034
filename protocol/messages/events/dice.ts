/** The dice board. */
import { eventWindow, passFields, purchases, taskProgress } from '../../eventKit.ts';
import { int, json, message, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const YaoJiRich = message({
  dice: int,
  randomDice: int,
  yaojiMedal: int,
  diceScore: int,
  startTime: int,
  endTime: int,
});
export type YaoJiRich = Value<typeof YaoJiRich>;

/**
 * The record is only ever pushed, after every login and change; the reply has the pass alone. `position` is the id of
 * the figure's cell.
 */
export const DiceBoard = json(101201, {
  reply: passFields,
  push: {
    ...eventWindow,
    taskProcesses: taskProgress,
    payBox: purchases,
    shop: purchases,
    ...passFields,
    position: int,
    diceScore: int,
  },
  pushHas: 'endTime',
});

/**
 * `type` is one of `dieKinds`, and `point` the chosen face. The reply has the `award` of a reward cell, or the
 * `randomEvent` of an event cell: the place of the drawn prize on the board, from 1.
 */
export const ThrowDie = json(101203, {
  request: { type: int, point: int },
  reply: { position: int, point: int, randomEvent: int, award: CommonAward },
});

/** Buys `num` times the row `id` of the exchange shop. */
export const DiceExchange = json(101204, { request: { id: int, num: int }, reply: { award: CommonAward } });

/** Claims all that waits in the pass. */
export const DicePass = json(101205, { reply: { award: CommonAward } });
