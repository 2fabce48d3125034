/** The caverns. */
import { guideSteps } from '#core/guide';
import { vv } from '#core/vv';
import { refresh } from '#net/request';
import { defineExpedition } from '#shared/expedition/index';
import { hasTryAtStage, isOpen, triesLeft } from './record.ts';
import { UIfbtz } from './UIfbtz.ts';

/**
 * `hasTryAtStage` doesn't look at the difficulty below, so `isOpen` must be asked as well.
 */
const hasCavernToFight = () => vv.gameMgr.fbleve.some((row) => isOpen(row) && hasTryAtStage(row));

defineExpedition('caverns', {
  open: (whileOpen) => refresh('GetCavernData', {}, whileOpen(() => UIfbtz.show())),
  red: hasCavernToFight,
  mainRed: hasCavernToFight,
  waits: false,
  // Unlike the red dot, this leaves out the stage: an open difficulty with tries left is enough.
  isRunning: () => vv.gameMgr.fbleve.some((row) => isOpen(row) && triesLeft(row) > 0),
  events: ['caverns_change'],
  lesson: guideSteps({ enter: 48 }).enter,
});
