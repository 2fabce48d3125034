/** The lord: level, skills, skins, divine weapons, assist generals and mounts. */
import { bool, int, json, list, map, message, type Value } from '../../schema.ts';
import { CommonAward, CommonData, Knapsack, Weaponry } from '../common.ts';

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

export const ApplyResetSkill = message({});
export const ReplyResetSkill = message({ skillLvMap: list(CommonData), talent: int });

export const ApplyPutOnSkin = message({ id: int, isPutOn: bool });
export const ReplyPutOnSkin = message({ id: int, isPutOn: bool });

export const ApplyExchangeSkin = message({ id: int });
export const ReplyExchangeSkin = message({ skinCoin: int, award: CommonAward });

export const ApplyUpSkin = message({ id: int });
export const ReplyUpSkin = message({ skinCoin: int, knapsack: Knapsack });

export const ApplyResolveSkin = message({});
export const ReplyResolveSkin = message({});

export const ApplyPutOnWeaponry = message({ id: int, isPutOn: bool });
export const ReplyPutOnWeaponry = message({ id: int, isPutOn: bool });

export const ApplyUpWeaponry = message({ id: int, lv: int });
export const ReplyUpWeaponry = message({ weaponry: Weaponry, relicCoin: int, adamaCoin: int });

export const ApplyJjWeaponry = message({ id: int });
export const ReplyJjWWeaponry = message({ weaponry: Weaponry });

export const ApplyResetWeaponry = message({ id: int });
export const ReplyResetWeaponry = message({ weaponry: Weaponry, relicCoin: int, adamaCoin: int });

export const ApplyResolveWeaponry = message({ weaponry: list(CommonData) });
export const ReplyResolveWeaponry = message({ award: CommonAward });

export const ApplyGeneralCheer = message({ id: int, generalId: int });
export const ReplyGeneralCheer = message({ generalCheer: list(int) });

export const ApplyDownGeneralCheer = message({ id: int, generalId: int });
export const ReplyDownGeneralCheer = message({ generalCheer: list(int) });

export const RacecourseTaskData = message({ id: int, num: int, finish: bool });
export type RacecourseTaskData = Value<typeof RacecourseTaskData>;

export const SaddleHorseData = message({
  equipHorse: int,
  ropeNum: int,
  leatherRopeNum: int,
  goldRopeNum: int,
  copperHorseBrand: int,
  silverHorseBrand: int,
  goldHorseBrand: int,
  horseSoul: int,
  racecourseUpdateNum: int,
  horseShopUpdateNum: int,
  horseTask: list(RacecourseTaskData),
});
export type SaddleHorseData = Value<typeof SaddleHorseData>;

export const HeroToken = json(101401, { reply: { heroTokenMap: map(message({ id: int })), stone: int } });
export const FiveElements = json(102301, { reply: { typeIdMap: map(int), stone: int } });
export const Wings = json(102601, {
  reply: { WingMap: map(message({ id: int })), expBook: int, inUse: int },
});
