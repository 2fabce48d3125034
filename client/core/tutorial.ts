/** What the main screen tells the tutorial and asks of it. Each main screen makes one by `services.createTutorial`. */
import type { Node } from '#engine';

export interface Tutorial {
  /** The overlay of a step, while it stands. */
  readonly _guideObj: Node | undefined;
  showGuide(show: boolean, focus?: Node): void;
  /** A lesson is about to begin, so the popup chain waits. */
  setTcReturn(): boolean;

  /** The main screen has loaded: the tutorial calls one of the two. */
  begin(start: { stage(): void; idle(): void }): void;
  /** The main screen has laid itself out for a battle, the idle one included. */
  laidOut(): void;
  /** The start key was tapped and the server has answered; the stage begins next. */
  levelStarted(): void;
  /** The player has placed a lord's skill on the field. */
  skillAimed(): void;
  /** The task bar was tapped before its task was done, or its reward has come and is on show. */
  taskTapped(claimed: boolean): void;
  /** The battle's end screen has opened. */
  resultOpened(): void;
  /** The player let go of a general, on another seat or not. True when the tutorial was waiting for that. */
  generalReleased(dropped: boolean): boolean;
  /** The main screen goes. */
  dispose(): void;
}
