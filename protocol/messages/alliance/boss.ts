/** The boss whom an alliance's members wound together. */
import { bool, int, json, list, message, ours, text, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

const boss = { bossId: int, bossHp: int, bossMaxHp: int };

/** A member in the ranking. `worldBossAllHarm` is the damage of his first fight against the present boss. */
export const LeagueBossRank = message({ id: int, name: text, headIcon: text, worldBossAllHarm: int });
export type LeagueBossRank = Value<typeof LeagueBossRank>;

export const LeagueBossCombatStart = json(100094, { reply: { ...boss, bossFreeNum: int, bossNum: int } });

/** Reports a fight, won or lost. `check` signs `bossId`, `killNum` and `maxHarm`; `allHarm` is the whole damage. */
export const LeagueBossCombatVictory = json(100095, {
  request: { bossId: int, killNum: int, maxHarm: int, check: text, allHarm: int },
  reply: { ...boss, allHarm: int, award: CommonAward, repeat: ours(bool) },
});

export const GetLeagueRanking = json(100102, { reply: { Ranking: list(LeagueBossRank) } });
export const LeagueBossKilled = json(100120, { push: { nextBossId: int } });
