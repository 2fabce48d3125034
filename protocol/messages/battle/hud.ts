/** The main screen's notices and novice tasks. */
import { int, json, text } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** `notice` is markup. `scene`: 0 everywhere, 1 in the war, 2 in the main stages and the idle battle. */
export const GameTopNotice = json(100009, { push: { notice: text, scene: int } });

const progress = { xsTaskNum: int, xsTaskCount: int };

export const NoviceTaskChange = json(100011, { push: progress });
export const NoviceTaskAward = json(100012, { reply: { ...progress, award: CommonAward } });
