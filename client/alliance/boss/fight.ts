/** One try at the boss, from the server's consent to the end screen. */
import { GameMode, modeFeatures } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { UIManager } from '#core/screens/UIManager';
import { reportResult, signed } from '#net/request';
import { alliance } from '#shared/alliance/index';
import { type FightEnd, UI_GameOverBoss } from './UI_GameOverBoss.tsx';

/** Starts a fight against the alliance's boss. `comeBack` runs when the player leaves the end screen. */
export function startFight(comeBack: () => void): void {
  const { bossId, bossHp, bossMaxHp } = alliance;
  const row = G.gc.unionboss[bossId];
  const boss = { kind: 'alliance' as const, name: row.name, bossHp, bossMaxHp, attBossNum: 0 };
  let end: FightEnd | undefined;

  modeFeatures.allianceBoss = {
    boss: () => boss,
    report(result, done, failed) {
      // After another member's kill this is the next boss's id already; the server knows which was fought.
      const { bossId } = alliance;
      const { killNum, maxHarm } = result;
      const check = signed(bossId, killNum, maxHarm);
      const allHarm = Math.floor(boss.attBossNum);
      const fight = { bossId, killNum, maxHarm, check, allHarm };
      reportResult(result, 'LeagueBossCombatVictory', fight, (reply) => {
        // The last boss comes again and again, so a kill may bring the same id with fresh health.
        const hasFallen = reply.bossId !== row.id || allHarm >= bossHp || reply.bossHp > bossHp;
        end = { ...reply, fought: row.id, hasFallen, comeBack };
        done();
      }, failed);
    },
    showEnd: () => end && UI_GameOverBoss.show(end),
  };

  controllers.g_gameContol?.data({
    gameModel: GameMode.allianceBoss,
    maptype: row.maptype,
    curLevel: bossId,
    levelData: row,
    endcall: () => alliance.isShowKillBossTip = false,
  }).startGameBy();
  // The windows close after the start, since the hall then chooses its music by the mode that runs, and before the
  // tip is switched on, since the hall switches it off.
  UIManager.hideAll();
  alliance.isShowKillBossTip = true;
}
