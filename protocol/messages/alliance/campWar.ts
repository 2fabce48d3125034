/** The war of the Three Kingdoms. */
import { bool, int, json, list, message, pair, text, type Value } from '../../schema.ts';
import { LevelConfig } from '../battle/stages.ts';

/** `combatHistory` is the last wave cleared, and `combatNum` the challenges that are left today. */
const warrior = {
  combatNum: int,
  combatHistory: int,
  score: int,
  nation: int,
  goldInspireNum: int,
  diamondInspireNum: int,
};

export const ThreeKingdomsData = message({ ...warrior, isOpen: bool });
export type ThreeKingdomsData = Value<typeof ThreeKingdomsData>;

/** One of the three camps. `ranking` is its place among them, and `attack` the percent that inspiring has earned. */
export const HegemonyCamp = message({
  id: int,
  name: text,
  peopleNum: int,
  score: int,
  ranking: int,
  goldInspireNum: int,
  diamondInspireNum: int,
  attack: int,
});
export type HegemonyCamp = Value<typeof HegemonyCamp>;

const ranked = { id: int, name: text, headIcon: text, score: int, nation: int };

/**
 * What has changed after a wave. `selfRanking` is the player's place in his camp, and `SelfAllRanking` that among all.
 */
const progress = { combatHistory: int, combatNum: int, score: int, selfRanking: int, SelfAllRanking: int };

export const CampWar = json(100001, {
  reply: {
    hegemonyCampList: list(HegemonyCamp),
    hegemonyUserData: message({ ...warrior, maxCombatNum: int }),
    hegemonyGoldInspireMax: int,
    hegemonyDiamondInspireMax: int,
    topStarUser: message({ ...ranked, reward: list(pair) }),
    isOpen: bool,
  },
});

/** `id` is a camp, or 4 for all three. */
export const CampWarRanking = json(100002, {
  request: { id: int },
  reply: { rankList: list(message({ ...ranked, serverIndex: int })), selfRank: int },
});

/** `type` is 1 for gold and 2 for jade. */
export const InspireCamp = json(100003, {
  request: { type: int },
  reply: { hegemonyGoldInspireNum: int, hegemonyDiamondInspireNum: int, attack: int, coin: int, yxCoin: int },
});

export const JoinCamp = json(100004, { request: { id: int }, reply: { id: int } });

/** `monsterKillData` counts the minions, elites and bosses that were killed in this wave. */
export const StartWarWave = json(100005, {
  request: { combatHistory: int },
  reply: { hegemonyLevel: LevelConfig, monsterKillData: list(int), attack: int, score: int },
});

/** `combatHistory` is the wave that was won, and `finish` ends the run. */
export const WarWaveWon = json(100006, {
  request: { combatHistory: int, killNum: int, maxHarm: int, check: text, monsterKillData: list(int) },
  reply: { ...progress, finish: bool },
});

export const EndWarRun = json(100007, { reply: progress });
export const CampWarCamps = json(100008, { reply: { hegemonyCampList: list(HegemonyCamp) } });
