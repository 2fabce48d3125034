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

/** Whether a red dot that shines is a "!". */
export const doesWait = ({ waits }: MaybeDotted): boolean =>
  typeof waits === 'function' ? waits() : waits === true;

/** Whether a "!" shines. */
export const isCalling = (part: MaybeDotted): boolean => part.red?.() === true && doesWait(part);
