import { type UnlockKey, unlocks } from '#rules/unlocks';
import { g_DataMgr } from '../g_DataMgr.ts';
import { vv } from '../vv.ts';

/**
 * What a player must have reached: cleared stages, the tutorial's step, the lord's level. `offBuy` asks whether
 * purchases are offered.
 */
export interface Condition {
  gkNum?: number;
  guideNum?: number;
  zhuglevel?: number;
  offBuy?: boolean;
}

/** The first part of a condition that the player doesn't meet. */
export function unmetPart(
  { gkNum = 0, guideNum = 0, zhuglevel = 0, offBuy }: Condition,
): keyof Condition | undefined {
  if (g_DataMgr.pinfo.gkNum < gkNum) return 'gkNum';
  if (g_DataMgr.pinfo.guideNum < guideNum) return 'guideNum';
  if (g_DataMgr.zhugData.level < zhuglevel) return 'zhuglevel';
  return offBuy !== undefined && offBuy !== Boolean(g_DataMgr.pinfo.offBuy) ? 'offBuy' : undefined;
}

const features: Record<string, Condition & { name: string } | undefined> = unlocks;

/** Whether a feature is open. One that the table doesn't name always is. */
export function isUnlockModel(key: UnlockKey | (string & {}), showTip = false): boolean {
  const feature = features[key];
  const unmet = feature && unmetPart(feature);
  if (!unmet) return true;
  if (showTip && unmet !== 'offBuy') {
    vv.configMgr.addTips(unmet === 'gkNum' ? `通关${feature.gkNum}关解锁` : `${feature.name}未解锁`);
  }
  return false;
}
