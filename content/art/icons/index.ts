/**
 * Icons, each in a box of 100 × 100 around 0, 0: `icons.coin()` is an art. The drawers lie beside this file, one a subject.
 * `signs` are the flat ones for keys and tabs.
 */
import { arms } from './arms.ts';
import { boxes } from './boxes.ts';
import { fittedSet } from './fit.ts';
import { materials } from './materials.ts';
import { money } from './money.ts';
import { papers } from './papers.ts';
import { provisions } from './provisions.ts';
import { signs } from './signs.ts';
import { stones } from './stones.ts';
import { tokens } from './tokens.ts';
import { tools } from './tools.ts';

export { type MotifName, printed, raised } from './motifs/index.ts';
export { greyed } from './pieces.ts';
export { signs };

export const icons = fittedSet({
  ...money,
  ...tokens,
  ...papers,
  ...boxes,
  ...stones,
  ...materials,
  ...provisions,
  ...tools,
  ...arms,
});

export type DrawerName = keyof typeof icons;

/** What a table may name as a row's emblem: an icon, or else a sign. */
export const emblems = { ...signs, ...icons };
export type EmblemName = keyof typeof emblems;
