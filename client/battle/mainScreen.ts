/** What the battle asks of the main screen. */
import '#core/controllers';

declare module '#core/controllers' {
  interface MainScreen {
    readonly tutorial: { stageWon(): void; resultOpened(): void };
    /** Lays itself out for the running mode. */
    showGameUI(): void;
    /** Folds the column of buttons in. */
    retraction(): void;
    updataBossHp(health: number, atStart: number): void;
    /** The trial's clock, and the shared boss's. */
    updateInfo(): void;
    upbossTime(): void;
    /** Cancels a lord skill that waits for its place, and those that are playing. */
    setSkillOff(): void;
  }
}
