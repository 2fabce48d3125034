/** Two minutes against a boss whose health the server keeps. The damage is reported however the fight ends. */
import { modeFeatures, type SharedBoss, type SharedBossFeature } from '#core/battleModes';
import { controllers } from '#core/controllers';
import type { Ending, Mode } from './Mode.ts';
import { mapNamed } from './stage.ts';

/**
 * Sets the damage to 0 on the very object that feature.boss() returns, not on a copy, so nothing
 * noted there in an earlier fight is counted again.
 */
function freshBoss(feature: SharedBossFeature): SharedBoss {
  return Object.assign(feature.boss(), { attBossNum: 0 });
}

/** Notes the damage to a boss who stands. That to a fallen one is booked already; one that never came has taken none. */
function noteDamage(boss: SharedBoss, { survivors }: Ending): void {
  // An enemy with a _bossCSHp above 0 is taken for the boss; the other survivors don't matter.
  const standing = survivors.find((enemy) => enemy._bossCSHp > 0);
  // A world boss is noted only while it has health left, any other kind even at 0. With a bossHp
  // of 1000 and 400 left, the damage is 600.
  if (standing && (standing._curHP > 0 || boss.kind !== 'world'))
    boss.attBossNum = boss.bossHp - standing._curHP;
}

function showEnd(feature: SharedBossFeature, ending: Ending): void {
  ending.hold();
  feature.showEnd();
}

export const invasion: Mode = {
  open() {
    const feature = modeFeatures.invasion;
    if (!feature) return undefined;
    const level = feature.level();
    const sharedBoss = freshBoss(feature);
    sharedBoss.icon = `image/yjrq/${sharedBoss.kind === 'world' ? 'sjboss' : 'boss'}_${level.id}`;
    return { level, sharedBoss, background: `image/yjrq/${level.map}` };
  },

  clock: 'boss',
  reportsLoss: true,
  report(ending, failed) {
    const feature = modeFeatures.invasion;
    const boss = ending.setting.sharedBoss;
    if (!feature || !boss) return ending.giveUp();
    noteDamage(boss, ending);
    // The kills go out as 0 in a copy, which leaves ending.result as it was.
    feature.report({ ...ending.result, killNum: 0 }, () => {
      // Only the world boss ends on the feature's own panel. After any other, the buttons come
      // back and the idle battle takes over.
      if (boss.kind === 'world') return showEnd(feature, ending);
      controllers.g_UIControl?.showBtn();
      ending.toIdle();
    }, failed);
  },
};

export const allianceBoss: Mode = {
  open({ levelData: level, curLevel }) {
    const feature = modeFeatures.allianceBoss;
    return feature && level && { level, curLevel, sharedBoss: freshBoss(feature), background: mapNamed(14) };
  },

  clock: 'boss',
  reportsLoss: true,
  report(ending, failed) {
    const feature = modeFeatures.allianceBoss;
    const boss = ending.setting.sharedBoss;
    if (!feature || !boss) return ending.giveUp();
    noteDamage(boss, ending);
    feature.report(ending.result, () => showEnd(feature, ending), failed);
  },
};
