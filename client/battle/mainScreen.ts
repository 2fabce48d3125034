/** What the battle asks of the main screen. */
import '#core/controllers';

declare module '#core/controllers' {
  interface MainScreen {
    readonly tutorial: { stageWon(): void; resultOpened(): void };
    /** Lays the main screen out for the running mode. */
    showGameUI(): void;
    /** Folds the column of buttons in. */
    retraction(): void;
    /** What waits to be taken on the task board, in the left tray, and as free gold beside the purse. */
    readonly waiting: { task: boolean; tray: boolean; gold: boolean };
    updataBossHp(health: number, atStart: number): void;
    /** Shows the seconds left in a trial; `upbossTime` does so for a shared boss. */
    updateInfo(): void;
    upbossTime(): void;
    /** Cancels a lord skill that waits for its place, and those that are playing. */
    setSkillOff(): void;
  }
}
