/** The camp gates and their pass. */
import { gateNames } from '#rules/gates';
import { defineExpedition } from '#shared/expedition/index';
import { gates } from './record.ts';
import { UI_ctg } from './UI_ctg.ts';

defineExpedition('gates', {
  open: () => UI_ctg.show(),
  red: () => gates.getRed(),
  waits: true,
  mainRed: () => gates.getRed(),
  // `gateNames` counts from 0 and `type` from 1. Without a running window the text says that the
  // gates are shut.
  progress() {
    const { openGate } = gates;
    return openGate ? `${gateNames[openGate.type - 1]}：已过${openGate.level}关` : '天门已关';
  },
  events: ['updateTglbRed'],
});
