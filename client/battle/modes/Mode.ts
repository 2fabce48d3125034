import type { LevelData } from '#content/tables/battle/types';
import type { BattleSettings, Failed, FightResult, SharedBoss } from '#core/battleModes';
import type { CommonAward } from '#protocol/messages/common';
import type { Enemy } from '../../units/unit.ts';

/** What a battle of some mode runs on. */
export interface Setting {
  level: LevelData;
  /** The number that the battle goes by: the stage, the war's level, the alliance's boss. */
  curLevel?: number;
  /** How far the player has come in the mode: picks the enemies' difficulty add-ons. */
  progress?: number;
  sharedBoss?: SharedBoss;
  background: string;
}

/** What the end screen is told of the server's answer. */
export interface ResultReply {
  award?: CommonAward;
  /** The stages cleared, after a main stage. */
  gkNum?: number;
}

/** A battle that has been decided, and the ways in which it can go on. */
export interface Ending {
  readonly win: boolean;
  readonly setting: Setting;
  readonly result: FightResult;
  /** The enemies that were alive when the battle was decided. */
  readonly survivors: readonly Enemy[];
  /** The player has left since the battle was won. */
  readonly left: boolean;
  showResult(win: boolean, reply?: ResultReply): void;
  /** Clears the field, which then stands still until a feature's popup leads on. */
  hold(): void;
  toIdle(): void;
  /** Starts the mode's next level on that terrain. */
  goOn(terrain: number): void;
  /**
   * Takes a step of the report, or towards the next battle, and takes it again after the reconnect if the connection has
   * lost it.
   */
  attempt(step: (failed: Failed) => void): void;
  /** Tells the player that the report has failed, and returns to the idle battle. */
  giveUp(): void;
}

export interface Mode {
  /** Sets up a battle of this mode; returns nothing when the mode's data is missing. */
  open(given: Partial<BattleSettings>): Setting | undefined;
  music?: string;
  /** A trial counts down its level's seconds, a shared boss two minutes at the battle's speed. */
  clock?: 'trial' | 'boss';
  /** Takes the first step of the report to the server. */
  report(ending: Ending, failed: Failed): void;
  /** A loss is reported too; otherwise it only opens the end screen. */
  reportsLoss?: boolean;
}
