/** The battle's modes, and what it needs of the features that start them. */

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

/** A boss whose health the server keeps between fights. */
export interface SharedBoss {
  readonly kind: 'daily' | 'world' | 'alliance';
  /** Health at the start of this fight. */
  readonly bossHp: number;
  readonly bossMaxHp: number;
  /** Damage dealt in this fight. */
  attBossNum: number;
  /** The world boss only: asks how much health all players together have left it. */
  poll?(answer: (bossHp: number) => void): void;
}
