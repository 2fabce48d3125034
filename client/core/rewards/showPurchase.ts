import { type Award, pairsOf } from '../awards/format.ts';
import { g_prefabPath } from '../resPath.ts';
import { UIManager } from '../screens/UIManager.ts';

/** Shows the splash that names a purchase; the award follows when it closes. */
export function showPurchase(title: string, award: Award = []): void {
  UIManager.showPrefab(g_prefabPath.getBuy, (splash) => splash.initgetAward(title, pairsOf(award)));
}
