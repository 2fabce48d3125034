import { g_DataMgr } from '#core/g_DataMgr';
import { session } from '#core/session';
import type { ZgUserData } from '#protocol/messages/combatLog';
import { globalIdOf } from '#rules/globalIds';

/** Whether a global id is the player's. */
export const isOwnId = (globalId: number): boolean =>
  globalId === globalIdOf({ id: g_DataMgr.pinfo.playerId, serverIndex: session.serverIndex });

/** The two lords of a duel, the player first. */
export const ownFirst = (fighters: readonly ZgUserData[]): ZgUserData[] =>
  isOwnId(fighters[1].id) ? fighters.toReversed() : [...fighters];
