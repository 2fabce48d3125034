/** Where the modes and duel ladders enter themselves into the expedition hub, which draws their cards. */
import type { GameEvents } from '#core/events';
import type { GuideStep } from '#core/guide';
import type { MaybeDotted } from '#core/redDots';
import type { Screen } from '#core/screens/Screen';

export type ExpeditionName =
  | 'trial'
  | 'bossChallenge'
  | 'caverns'
  | 'campWar'
  | 'invasion'
  | 'arena'
  | 'crossArena'
  | 'dragon'
  | 'gates'
  | 'kingRoad';

interface ModeFacts {
  /**
   * Called at a tap on the mode's card, once the stages that open it are cleared and `opensAt` has come. What is shown
   * after a reply goes through `whileOpen`: the player may have left the hub meanwhile.
   */
  open(whileOpen: Screen['whileOpen']): void;
  /** Whether the mode lights the main screen's expedition button too; asked whatever the stage. */
  mainRed?(): boolean;
  /** How far the player has come, in a few words. */
  progress?(): string;
  /** Whether there is something to fight now; the card has the words for both answers. */
  isRunning?(): boolean;
  /** The moment of the game's clock until which the mode's card is locked and counts down. */
  opensAt?(): number;
  /** The events after which one of the answers above may have changed. */
  events?: readonly (keyof GameEvents)[];
  /** The tutorial's step whose finger points at the mode's card. */
  lesson?: GuideStep;
}

export type ExpeditionEntry = ModeFacts & MaybeDotted;

export const expeditionEntries = new Map<ExpeditionName, ExpeditionEntry>();

/** Gives a mode its card. A feature calls this as it loads; a mode that no feature defines has no card. */
export function defineExpedition(name: ExpeditionName, entry: ExpeditionEntry): void {
  expeditionEntries.set(name, entry);
}
