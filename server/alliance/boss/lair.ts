/** The boss that an alliance faces, its wounds, and the ranking that is paid when it dies. */
import { unionboss, unionking } from '#content/tables/alliance/boss';
import { type ServerContext, SharedTable } from '../../core/index.ts';
import { type Player, rewardFor } from '../../shared/index.ts';
import { type Alliance, chronicle, membersOf, nameOf, pushToMembers } from '../membership/index.ts';
import { healthOf, usualHarm } from './strength.ts';

export interface Lair {
  /** Bosses killed. This number tells one boss from the next, also where the last one comes again. */
  kills: number;
  hp: number;
  /** Each member's first fight against this boss, the greatest harm first. */
  ranking: { globalId: number; harm: number }[];
  /** The global ids of those who were paid for the boss before, by rank. */
  paid: number[];
}

export const lairs = new SharedTable<Lair>('allianceBoss', 'server');

const MOST_WOUNDED_AT_FIRST = 0.5;

const byHarm = (one: { harm: number }, other: { harm: number }) => other.harm - one.harm;

export const bossAfter = (kills: number) => unionboss[Math.min(kills, unionboss.length - 1)];

/**
 * An alliance that is as old as its server has killed a boss a day, and its computer members have begun on the next: each
 * with a whole fight, the strongest first, as far as that leaves the boss for the others.
 */
function firstLair(server: ServerContext, alliance: Alliance): Lair {
  const { openingTime, serverDay } = server.calendar;
  const isOld = alliance.foundedAt === openingTime;
  const kills = isOld ? serverDay - 1 : 0;
  const { id } = bossAfter(kills);
  const health = healthOf(id);
  const fighters = isOld ? membersOf(server, alliance).filter(({ computer }) => computer) : [];
  const fights = fighters.map(({ globalId, stage }) => ({ globalId, harm: Math.ceil(usualHarm(stage, id)) }));
  let hp = health;
  const ranking = fights.sort(byHarm).filter(({ harm }) => {
    const isLeft = hp - harm >= health * (1 - MOST_WOUNDED_AT_FIRST);
    if (isLeft) hp -= harm;
    return isLeft;
  });
  return { kills, hp, ranking, paid: [] };
}

export function lairOf(server: ServerContext, alliance: Alliance): Lair {
  const lair = lairs.open(server, alliance.id, () => firstLair(server, alliance));
  // The database may be older than the boss's present health, and hold more.
  lair.hp = Math.min(lair.hp, healthOf(bossAfter(lair.kills).id));
  return lair;
}

export function stateOf({ kills, hp }: Lair) {
  const { id } = bossAfter(kills);
  return { bossId: id, bossHp: hp, bossMaxHp: healthOf(id) };
}

/** Gives a member the next place in the ranking of the boss that died last, and mails what it pays. */
export function payNextPlace(server: ServerContext, lair: Lair, globalId: number): void {
  if (lair.paid.includes(globalId)) return;
  const rank = lair.paid.push(globalId);
  const items = rewardFor(unionking, rank)?.reward;
  if (!items) return;
  const content = `${bossAfter(lair.kills - 1).name}已被联盟击杀，主公的伤害排名第${rank}，奖励请收好。`;
  server.other(globalId)?.sendMail({ title: '联盟BOSS排名奖励', content, items });
}

function finishBoss(server: ServerContext, alliance: Alliance, lair: Lair, killer: Player): void {
  const { ranking } = lair;
  const next = bossAfter(lair.kills + 1);
  chronicle(server, alliance, `${nameOf(killer)}击杀了${bossAfter(lair.kills).name}`);
  Object.assign(lair, { kills: lair.kills + 1, hp: healthOf(next.id), ranking: [], paid: [] });
  for (const { globalId } of ranking) payNextPlace(server, lair, globalId);
  pushToMembers(server, alliance, 'LeagueBossKilled', { nextBossId: next.id });
}

/** Takes a member's damage from the boss, and returns the harm that counted: no more than the boss had left. */
export function wound(server: ServerContext, alliance: Alliance, member: Player, dealt: number): number {
  const lair = lairOf(server, alliance);
  const harm = Math.min(dealt, lair.hp);
  const { globalId } = member;
  if (harm > 0 && !lair.ranking.some((entry) => entry.globalId === globalId))
    lair.ranking = [...lair.ranking, { globalId, harm }].sort(byHarm);
  lair.hp -= harm;
  if (lair.hp === 0) finishBoss(server, alliance, lair, member);
  return harm;
}
