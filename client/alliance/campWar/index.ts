/** The war of the Three Kingdoms. */
import { refresh } from '#net/request';
import { defineExpedition } from '#shared/expedition/index';
import { featureServices } from '#shared/featureServices';
import { war } from './record.ts';
import { UI_Sanguo } from './UI_Sanguo.ts';

defineExpedition('campWar', {
  // The window draws its camps and limits from the overview, so it is shown in the callback of the
  // fetch and not before.
  open: (whileOpen) => refresh('CampWar', {}, whileOpen(() => UI_Sanguo.show())),
  isRunning: () => war.isOpen,
  opensAt: () => war.getFirstOpenTime(),
  events: ['campWar_change', 'SanguoOpenStateChange'],
});

featureServices.isWarOpen = () => war.isOpen;
