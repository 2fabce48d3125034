/** The battle's modes, and what it needs of the features that start them. */
import type { LevelData } from '#content/tables/battle/types';
import { perRun } from '#engine';
import type { CommonAward } from '#protocol/messages/common';

export const GameMode = {
  idle: 0,
  stage: 1,
  bossChallenge: 2,
  trial: 3,
  cavern: 4,
  war: 5,
  invasion: 6,
  allianceBoss: 7,
  campGate: 8,
} as const;

/** What a challenge's screen hands to the controller's `data` before `startGameBy`. */
export interface BattleSettings {
  gameModel: number;
  /** The terrain. */
  maptype: number;
  /** For the alliance boss only: its id. */
  curLevel?: number;
  /** For the alliance boss only: its row. */
  levelData?: LevelData;
  /** Runs once, when the idle battle next starts. */
  endcall?: () => void;
}

/** A boss whose health the server keeps between fights. */
export interface SharedBoss {
  readonly kind: 'daily' | 'world' | 'alliance';
  /** The boss's name beside its health bar. */
  readonly name?: string;
  /** The path of its face; the battle writes it for an invader. */
  icon?: string;
  /** Health at the start of this fight. */
  readonly bossHp: number;
  readonly bossMaxHp: number;
  /** Damage dealt in this fight; the battle writes it. */
  attBossNum: number;
  /** The world boss only: asks how much health all players together have left it. */
  poll?(answer: (bossHp: number) => void): void;
}

export interface FightResult {
  killNum: number;
  maxHarm: number;
  /** The fight was reported before, and the reply was lost with the connection. */
  isAgain?: boolean;
}

/** A request got no reply: the server refused it, or the connection failed (`'lost'`). */
export type Failed = (why?: string) => void;

export interface WarStanding {
  score: number;
  /** The number of waves that the player has cleared. */
  combatHistory: number;
  /** The player's place in his camp. */
  selfRanking: number;
  /** The player's place among the players of all camps. */
  SelfAllRanking: number;
  /** The minions, elites and bosses killed in this run. */
  monsterKillData: readonly number[];
  /** Whether at least one wave was won in this run. */
  hasWonWave: boolean;
}

export interface WarFeature {
  standing?(): WarStanding;
  level(): LevelData;
  /** The player's camp, 1 to 3. */
  nation(): number;
  /** The attack in percent that the camp has earned for its generals. */
  attack(): number;
  killMonster(kind: number): void;
  /** Reports a won level; `finish` says that it was the last. */
  combatVictory(result: FightResult, done: (reply: { finish: boolean }) => void, failed: Failed): void;
  /** Fetches the next level. */
  combatStart(done: () => void, failed: Failed): void;
  combatEnd(result: FightResult, done: () => void, failed: Failed): void;
}

export interface SharedBossFeature {
  boss(): SharedBoss;
  /** Reports the fight, won or lost, with the boss's `attBossNum`. */
  report(result: FightResult, done: () => void, failed: Failed): void;
  /** Opens the popup that ends a world boss's or an alliance boss's fight. It calls `setNextLevel(0)` as it closes. */
  showEnd(): void;
}

export interface CampGateFeature {
  /** The gate's level, and what is fought there. Its `type` is the nation that it favours. */
  current(): { name?: string; type: number; level: number; conf: LevelData };
  /** Asks to start that level of the same gate. */
  campTowerTreasure?(level: number, done: () => void, failed: Failed): void;
  ctgGameOver(result: FightResult, done: (reply: { award: CommonAward }) => void, failed: Failed): void;
}

export interface ModeFeatures {
  bossChallenge?: { markDefeated(bossId: number): void };
  war?: WarFeature;
  invasion?: SharedBossFeature & { level(): LevelData };
  allianceBoss?: SharedBossFeature;
  campGate?: CampGateFeature;
}

/** A feature fills its slot before it starts a battle. */
export const modeFeatures = perRun((): ModeFeatures => ({}));
