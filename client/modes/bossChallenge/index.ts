/** The boss challenge and its sweeps. */
import { guideSteps } from '#core/guide';
import { refresh } from '#net/request';
import { g_BOSSArr } from '#rules/bossChallenge';
import { defineExpedition } from '#shared/expedition/index';
import { canFight, isUnlocked } from './record.ts';
import { UIboss } from './UIboss.ts';

/**
 * Beaten bosses count too, as long as they have tries left.
 */
const hasBossToFight = () => g_BOSSArr.some(canFight);

defineExpedition('bossChallenge', {
  // The record is asked for first, and the list is shown from the callback.
  open: (whileOpen) => refresh('GetBossData', {}, whileOpen(() => UIboss.show())),
  red: hasBossToFight,
  mainRed: hasBossToFight,
  waits: false,
  // Counts the bosses whose stage has been passed, not those beaten.
  progress: () => `当前进度：${g_BOSSArr.filter(isUnlocked).length}/${g_BOSSArr.length}`,
  events: ['bossChallenge_change'],
  lesson: guideSteps({ enter: 45 }).enter,
});
