import type { Feature } from '../../core/index.ts';

/** Not built yet: the event never runs, and only its currencies are kept. */
export const dice: Feature = {
  login: (context) => ({ yaoJiRich: context.counters('dice', 'randomDice', 'yaojiMedal', 'diceScore') }),
};
