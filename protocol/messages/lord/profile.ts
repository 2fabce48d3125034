/** The lord's level and skills. */
import { bool, int, list, message, type Value } from '../../schema.ts';
import { CommonData } from '../common.ts';

/**
 * The login's `zgData`. Level, experience and talent are not in it, since `ReplyLogin` has them at
 * its top level. The daily push renews `playCount` and `dailyAward` by the same names.
 */
export const ZgData = message({
  skinID: int,
  szSkill: list(int),
  skillLvMap: list(CommonData),
  relicId: int,
  generalCheer: list(int),
  battlePassOne: list(int),
  battlePassTwo: list(int),
  dailyAward: list(int),
  playCount: int,
  rankAward: list(int),
});
export type ZgData = Value<typeof ZgData>;

/** `level` and `talent` are what was gained. */
export const ReplyPlayerUpgrade = message({
  level: int,
  talent: int,
  szSkill: list(int),
  skillLvMap: list(CommonData),
});

export const ApplyGetZgData = message({});
/**
 * Joins what the login keeps apart: `level`, `expNum`, `talent` and `zgPower` from its top level,
 * the rest from `zgData`.
 */
export const ReplyGetZgData = message({
  level: int,
  expNum: int,
  talent: int,
  szSkill: list(int),
  skillLvMap: list(CommonData),
  generalCheer: list(int),
  zgPower: int,
});

export const ApplyUpSkill = message({ id: int });
export const ReplyUpSkill = message({ skillLvMap: list(CommonData), talent: int });

export const ApplyPutOnSkill = message({ id: int, isPutOn: bool });
export const ReplyPutOnSkill = message({ szSkill: list(int) });

/**
 * The request names no skill, so the reply brings the list of levels and not one entry.
 */
export const ApplyResetSkill = message({});
export const ReplyResetSkill = message({ skillLvMap: list(CommonData), talent: int });
