/** The production bonus of the floors. */
import { int, json, list, text } from '../../schema.ts';

/** A push: the level of the blessing, and the pictures of those invited since the last collection. */
export const ProductionBonus = json(100051, { push: { yieldIndex: int, inviteList: list(text) } });
