/** The ways from a general's window into other features, such as star souls and tokens. A feature offers its own. */
import type { GameEvents } from '#core/events';
import type { Screen } from '#core/screens/Screen';
import type { Node } from '#engine';
import type { IconName } from '#kit';

export interface GeneralEntry {
  /** The name of the button's node, such as "btn_token". */
  name: string;
  label: string;
  icon: IconName;
  /** Whether a general has the button. Without this, every general has it. */
  shown?(generalId: number): boolean;
  /** Whether the button bears a lock. */
  locked(): boolean;
  /** Gives the button a face of the feature's own, whenever its dot is asked for. */
  draw?(button: Node, generalId: number): void;
  /**
   * Opens the feature. While that is locked, this says what is missing. What is shown after a reply goes through
   * `whileOpen`: the player may have left the general's window.
   */
  open(generalId: number, whileOpen: Screen['whileOpen']): void;
  /** Whether the button's small red dot shines: something could be raised. */
  red(generalId: number): boolean;
  /** The events, beside "updatesx", after which `red` may have changed. */
  events(generalId: number): readonly (keyof GameEvents)[];
}

/** A feature adds its entry once, as it loads. */
export const generalEntries: GeneralEntry[] = [];
