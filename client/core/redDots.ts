import { guarded } from '#engine';

/** What a feature says of the red dot on its button, card or place. */
export interface Dotted {
  /** Whether the red dot shines. */
  red(): boolean;
  /**
   * Whether something waits there to be taken, for which the dot is a "!". If not, it is a small plain one: something
   * could be done or raised. The answer counts only while the dot shines.
   */
  waits: boolean | (() => boolean);
}

export type MaybeDotted = Dotted | { red?: undefined; waits?: undefined };

/** A feature's answer. Many are asked together, so one that fails says no for itself alone. */
function answerOf(ask: () => boolean): boolean {
  let answer = false;
  guarded(() => answer = ask());
  return answer;
}

/** Whether a red dot shines. */
export const isRed = (part: MaybeDotted): boolean => answerOf(() => part.red?.() ?? false);

/** Whether a red dot that shines is a "!". */
export const doesWait = ({ waits }: MaybeDotted): boolean =>
  typeof waits === 'function' ? answerOf(waits) : waits === true;

/** Whether a "!" shines. */
export const isCalling = (part: MaybeDotted): boolean => isRed(part) && doesWait(part);
