/** What the battle asks of the main screen. */
export {};

declare module '#core/controllers' {
  interface MainScreen {
    /** Lays itself out for the idle battle (0), a main stage (1) or the running challenge. */
    showGameUI(kind?: 0 | 1): void;
    /** Shows the buttons that the player's progress has opened. */
    showBtn(): void;
    /** Folds the column of buttons in. */
    retraction(): void;
    updataBossHp(health: number, atStart: number): void;
    /** The trial's clock, and the shared boss's. */
    updateInfo(): void;
    upbossTime(): void;
    /** Draws the lord's skill slots anew. */
    setSkillBtn(): void;
    /** Cancels a lord skill that waits for its place. */
    setSkillOff(): void;
  }
}
