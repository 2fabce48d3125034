import type { LevelData } from '#content/tables/battle/types';
import type { BattleController } from '#core/controllers';
import type { BattleField } from './BattleField.ts';
import type { Ending } from './modes/Mode.ts';
import type { Waves } from './Waves.ts';

/** The battle controller as its own outcome and end screen see it. */
export type RunningBattle = BattleField & BattleController & {
  readonly _levelData: LevelData | undefined;
  readonly _curLevel: number;
  readonly isAutoSkill: boolean;
  readonly outcome: Ending | undefined;
  readonly waves: Waves;
  startGJGame(): void;
  setRoad(): void;
};
