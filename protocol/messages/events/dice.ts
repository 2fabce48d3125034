/** The dice board. */
import { eventKit, exchangeCall, passCall, passFields } from '../../eventKit.ts';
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

/** The record, which is pushed after every login and change. `position` is the id of the figure's cell. */
export const DiceBoard = json(101201, {
  reply: { ...eventKit, ...passFields, position: int, diceScore: int, yaojiMedal: int },
});

/** `type` is one of `dieKinds`, and `point` the chosen face. `randomEvent` counts a cell's events from 1. */
export const ThrowDie = json(101203, {
  request: { type: int, point: int },
  reply: { position: int, point: int, randomEvent: int, award: CommonAward },
});
export const DiceExchange = exchangeCall(101204);
export const DicePass = passCall(101205);
