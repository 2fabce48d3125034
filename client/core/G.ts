import { perRun } from '#engine';
import { keyBy } from '#rules/tables';
import { constants } from './config/constants.ts';
import type { ConfigMaps } from './config/documents.ts';
import { builtInSettings, type RemoteConf } from './config/remoteConf.ts';
import type { MappedTables } from './config/tables.ts';
import { gameBus } from './events.ts';
import { g_effects, g_heroEffectRes, g_heroRes } from './resPath.ts';

export { Generalsx, L } from './config/constants.ts';
export type { GameEvents } from './events.ts';

const builtIn = {
  effects: keyBy(g_effects, 'id'),
  heroEffectRes: keyBy(g_heroEffectRes, 'id'),
  heroRes: keyBy(g_heroRes, 'id'),
  setLocalConfigToRemote(): void {
    G.remoteConf = builtInSettings();
  },
};

export type GameConfig = typeof builtIn & MappedTables & ConfigMaps;

export interface Globals {
  /** Tables by name. They arrive after the first login, before the scene "Game" opens. */
  readonly gc: GameConfig;
  readonly const: typeof constants;
  remoteConf: RemoteConf;
  readonly event: typeof gameBus;
  /** The game's clock in seconds since 1970; 0 until it starts. The server corrects it (`correctTime`). */
  time: number;
}

export const G: Globals = perRun(() => ({
  gc: { ...builtIn } as GameConfig,
  const: constants,
  remoteConf: builtInSettings(),
  event: gameBus,
  time: 0,
}));
