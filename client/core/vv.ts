import { audioMgr } from './managers/audio.ts';
import { gameMgr } from './managers/GameMgr.ts';
import { sceneMgr } from './managers/SceneMgr.ts';
import { tipQueue } from './managers/TipQueue.ts';

/** The managers of the run. */
export const vv = {
  /** The floating tips: `addTips(text)`. */
  configMgr: tipQueue,
  sceneMgr,
  /** The battle mode, the game documents and the way to all sound. */
  gameMgr,
  audioMgr,
} as const;
