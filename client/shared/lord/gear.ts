/** What the features of the lord's gear share: what he wears, and how a change is made known. */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { riddenMount } from '#core/lordLook';
import type { SuitPieces } from '#rules/lord/suits';
import './lordWindow.ts';

export function wornPieces(): SuitPieces {
  const { skinID, relicId } = g_DataMgr.zhugData;
  return { skinId: skinID, weaponryId: relicId, horseId: riddenMount() };
}

/**
 * Announces that the lord's stats have changed; with `looks` his figure too, and with `generals` what he gives them.
 */
export function announceGear({ looks = false, generals = false } = {}): void {
  if (looks) G.event.emit('updatehero');
  if (generals) controllers.g_gameContol?.updataWJJban();
  G.event.emit('updateHeroSx');
}
