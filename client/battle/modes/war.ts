/*
 * Runs the war as a chain of levels: a reported win asks for the next start, and its answer moves
 * the battle on. A loss, or a player who has left, leads to the end of the run instead.
 */
import { modeFeatures } from '#core/battleModes';
import { g_audios } from '#core/resPath';
import type { Mode } from './Mode.ts';
import { mapNamed } from './stage.ts';

/** Level follows level until one is lost. However the run ends, it ends on the victory panel with its score. */
export const war: Mode = {
  open() {
    const level = modeFeatures.war?.level();
    return level && { level, curLevel: level.id, background: mapNamed('sg') };
  },

  music: g_audios.jjc,
  reportsLoss: true,
  report(ending, failed) {
    const feature = modeFeatures.war;
    if (!feature) return ending.giveUp();
    const { result } = ending;
    const endRun = () =>
      ending.attempt((lost) => feature.combatEnd(result, () => ending.showResult(true), lost));
    // Asked twice, after the win's answer and after the start's, because the player may leave
    // during either wait.
    const unlessLeft = (next: () => void) => ending.left ? endRun() : next();
    const startNext = () => unlessLeft(() => ending.goOn(feature.level().maptype || 1));
    if (!ending.win) return endRun();
    feature.combatVictory(result, ({ finish }) => {
      if (finish) ending.showResult(true);
      else unlessLeft(() => ending.attempt((lost) => feature.combatStart(startNext, lost)));
    }, failed);
  },
};
