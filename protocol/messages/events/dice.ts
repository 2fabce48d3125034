/** The dice board. */
import { passCall } from '../../eventKit.ts';
import { int, message, type Value } from '../../schema.ts';

export const YaoJiRich = message({
  dice: int,
  randomDice: int,
  yaojiMedal: int,
  diceScore: int,
  startTime: int,
  endTime: int,
});
export type YaoJiRich = Value<typeof YaoJiRich>;

export const DicePass = passCall(101205);
