import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { generalOfType } from '#rules/items';

/**
 * Whether the player would keep a card that he buys. Where its general's switch turns his cards into soul coins as they
 * come, which is a fraction of their price, a tip names the switch. Items of other kinds are always kept.
 */
export function keepsCard(type: number): boolean {
  const id = generalOfType(type);
  if (!g_DataMgr.generalRecord(id)?.isDuiHuan) return true;
  vv.configMgr.addTips(`请先关闭${G.gc.hero[id].name}的“自动兑换成鸡魂币”`);
  return false;
}
