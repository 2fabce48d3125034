/** The bosses of the invasions and of the alliance, whose health the server keeps between fights. */
import type { SharedBoss } from '#core/battleModes';
import type { EnemyUnit } from './EnemyUnit.ts';
import { isInvader, isPlain } from './stats.ts';

const POLL_SECONDS = 5;

/** The honours of the invasions' bosses, 军团精英 and 领主荣耀: a buff for life, and shorter stuns and slows. */
const honours = {
  daily: { buffId: 100421, controlShare: 0.7 },
  world: { buffId: 100441, controlShare: 0.6 },
};

export function takeSharedHealth(unit: EnemyUnit): void {
  const boss = unit.field.sharedBoss;
  if (!boss || (boss.kind !== 'alliance' && !isInvader(unit._curHero))) return;
  unit._bossCSHp = boss.bossHp;
  unit.health.onBossBar = !isPlain(unit._monsterId);
  unit.health.set(boss.bossHp, boss.bossMaxHp);
  if (boss.kind === 'alliance') return;
  unit.figure.hasBar = false;
  unit._buffArr.push(honours[boss.kind].buffId);
  unit.controls.share = honours[boss.kind].controlShare;
  if (boss.poll)
    unit.schedule(() => boss.poll?.((left) => left <= 0 && fallWithTheWorld(unit, boss)), POLL_SECONDS);
}

/** Lets the boss die because other players have finished it off: only the damage dealt here counts. */
function fallWithTheWorld(unit: EnemyUnit, boss: SharedBoss): void {
  if (!unit.onField || unit._curHP === 0) return;
  boss.attBossNum = unit._bossCSHp - unit._curHP;
  unit.health.die();
}
