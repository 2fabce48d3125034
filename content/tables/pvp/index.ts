/** Hands the tables of this group to the files in which they ship. */
import { xslAward } from '../modes/invasion.ts';
import { grading, pkaward } from './arena.ts';
import { kingBattle } from './kingRoad.ts';
import { kfdaily, kfrankin, kfshop, spshop } from './ladder.ts';

export const pvpTables = { kfdaily, kfrankin, kfshop, spshop };

export const pvpLists = { kingBattle };

export const pvpDocuments = { grading, pkaward: { ...pkaward, xslAward } };
