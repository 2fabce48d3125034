import { int, json } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** Opens one gift pack of an item type. */
export const OpenGiftPack = json(100135, { request: { id: int }, reply: { award: CommonAward } });
