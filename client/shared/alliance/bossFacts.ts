import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import type { Node } from '#engine';
import { alliance } from './Lianmeng.ts';

/** Shows the alliance's boss: a puppet, a text for its name, and a bar for its health. */
export function showBoss({ boss, bossName, bossHp }: Record<'boss' | 'bossName' | 'bossHp', Node>): void {
  const row = G.gc.unionboss[alliance.bossId];
  const share = alliance.bossHp / alliance.bossMaxHp;
  if (!row) return;
  Tool.setMonsterSpain(boss, row.lvArr1[0][0]);
  bossName.setString(row.name);
  bossHp.setProgress(share);
  bossHp.setString(`${X.toFixed(100 * share, 2)}%`);
}
