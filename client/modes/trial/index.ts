/** The trial tower. */
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { X } from '#core/X';
import { refresh } from '#net/request';
import { defineExpedition } from '#shared/expedition/index';
import './record.ts';
import { UIyjsl } from './UIyjsl.ts';

const hasFreeTry = () => g_DataMgr.starSaverData.slFreeCount > 0;

defineExpedition('trial', {
  // The reply's handler stores the floors before this callback runs, so the tower finds them at
  // its first drawing.
  open: (whileOpen) => refresh('GetTrialData', {}, whileOpen(() => UIyjsl.show())),
  red: hasFreeTry,
  waits: false,
  mainRed: () => hasFreeTry() && X.isUnlockModel('GoExpedition'),
  // `slID` is the floor to play, so one less has been reached: 11 gives 10.
  progress: () => `当前到达层数:${g_DataMgr.starSaverData.slID - 1}`,
  events: ['trial_change'],
  lesson: guideSteps({ enter: 41 }).enter,
});
