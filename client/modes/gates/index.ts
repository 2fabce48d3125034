/** The camp gates and their pass. */
import { defineExpedition } from '#shared/expedition/index';
import { gates } from './Data_ctg.ts';
import { UI_ctg } from './UI_ctg.ts';

defineExpedition('gates', {
  open: () => UI_ctg.show(),
  red: () => gates.getRed(),
  mainRed: () => gates.getRed(),
  events: ['updateTglbRed'],
});
