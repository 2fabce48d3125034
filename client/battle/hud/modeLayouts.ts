/** What the main screen shows in each mode. Which buttons of features stay is said by their own table. */
import { GameMode, modeFeatures } from '#core/battleModes';
import { X } from '#core/X';
import type { RunningBattle } from '../RunningBattle.ts';

export type HudPiece = 'top' | 'btnxsTask' | 'time' | 'bosstime' | 'bossHp' | 'sanguoUI' | 'btn_tuichu';

interface ModeLayout {
  shows: readonly HudPiece[];
  /** The text on the stage's board, which is hidden in a mode without one. */
  title?(battle: RunningBattle): string;
}

const usual = ['top', 'btnxsTask'] as const;
const sharedBoss: ModeLayout = { shows: ['bosstime', 'bossHp'] };

/** The names of the caverns. Each cavern has three rows in its table, one a difficulty. */
const caverns = ['妖鸡矿洞', '黄金矿洞', '远古战场'];

export const modeLayouts: Record<number, ModeLayout> = {
  [GameMode.idle]: { shows: usual },
  [GameMode.stage]: {
    shows: usual,
    title: ({ _levelData }) => `第${X.numToChinese(Number(_levelData?.chapter))}章:${_levelData?.id}关`,
  },
  [GameMode.bossChallenge]: { shows: usual, title: () => '挑战Boss' },
  [GameMode.trial]: {
    shows: [...usual, 'time'],
    title: ({ _levelData }) => `妖鸡试炼  第${_levelData?.id}层`,
  },
  [GameMode.cavern]: {
    shows: usual,
    title: ({ _levelData }) => caverns[Math.min(caverns.length, Math.ceil((_levelData?.id ?? 1) / 3)) - 1],
  },
  [GameMode.war]: {
    shows: ['sanguoUI', 'btn_tuichu'],
    title: () => `妖鸡浪潮  第${(modeFeatures.war?.standing?.().combatHistory ?? 0) + 1}波`,
  },
  [GameMode.invasion]: sharedBoss,
  [GameMode.allianceBoss]: sharedBoss,
  [GameMode.campGate]: {
    shows: ['top', 'btn_tuichu'],
    title() {
      const { name = '闯天关', level = 1 } = modeFeatures.campGate?.current() ?? {};
      return `${name}:${level}`;
    },
  },
};
