/** The camp gates and their pass. */
import { defineExpedition } from '#shared/expedition/index';
import { gateNames } from '#rules/gates';
import { gates } from './Data_ctg.ts';
import { UI_ctg } from './UI_ctg.ts';

defineExpedition('gates', {
  open: () => UI_ctg.show(),
  red: () => gates.getRed(),
  mainRed: () => gates.getRed(),
  progress: () => gates.open ? `${gateNames[gates.open.type - 1]}：已过${gates.open.level}关` : '天门已关',
  events: ['updateTglbRed'],
});
