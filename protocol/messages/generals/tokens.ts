/** The tokens that generals carry. */
import { int, json, list, map, message, optional, row, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** A token: `cfgId` is its kind, `generalId` its wearer or 0, and `skillGroup` lists its refined skills. */
export const TokenEntry = message({ id: int, cfgId: int, generalId: int, skillGroup: list(int) });
export type TokenEntry = Value<typeof TokenEntry>;

/**
 * The player's tokens and refining stones. The server also pushes the tokens when some were worn, taken off or merged,
 * and then leaves out the stones.
 */
export const HeroToken = json(101401, { reply: { heroTokenMap: map(TokenEntry), stone: optional(int) } });

export const MergeTokens = json(101402, { request: { ids: list(row(int)) }, reply: { award: CommonAward } });

/** A `generalId` of 0 takes the token off. */
export const WearToken = json(101403, { request: { id: int, generalId: int } });

/** `lockSkill` is asked as the positions that stay, and answered as the token's new skills. */
export const RefineToken = json(101404, {
  request: { id: int, lockSkill: list(int) },
  reply: { lockSkill: list(int), stoneNeed: int },
});
