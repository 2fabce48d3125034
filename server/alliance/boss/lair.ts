/** The boss that an alliance faces, its wounds, and the ranking that is paid when it dies. */
import { unionboss, unionking } from '#content/tables/alliance/boss';
import { secondsADay, type ServerContext, SharedTable } from '../../core/index.ts';
import { type Player, rewardFor } from '../../shared/index.ts';
import { type Alliance, chronicle, nameOf, pushToMembers } from '../membership/index.ts';
import { healthOf } from './strength.ts';

export interface Lair {
  /** Bosses killed. It tells one boss from the next, also where the last one comes again. */
  kills: number;
  hp: number;
  /** Each member's first fight against this boss, the greatest harm first. */
  ranking: { globalId: number; harm: number }[];
  /** Who was ranked against the boss before. */
  paid: number[];
}

export const lairs = new SharedTable<Lair>('allianceBoss', 'server');

export const bossAfter = (kills: number) => unionboss[Math.min(kills, unionboss.length - 1)];

/** An alliance that is older than its lair has killed a boss every other day. */
export const lairOf = (server: ServerContext, alliance: Alliance): Lair =>
  lairs.open(server, alliance.id, () => {
    const kills = Math.floor((server.now - alliance.foundedAt) / (2 * secondsADay));
    return { kills, hp: healthOf(bossAfter(kills).id), ranking: [], paid: [] };
  });

export function stateOf({ kills, hp }: Lair) {
  const { id } = bossAfter(kills);
  return { bossId: id, bossHp: hp, bossMaxHp: healthOf(id) };
}

/** Gives a member the next place in the ranking of the boss that died last, and mails what it pays. */
export function payNextPlace(server: ServerContext, lair: Lair, globalId: number): void {
  if (lair.paid.includes(globalId)) return;
  const rank = lair.paid.push(globalId), items = rewardFor(unionking, rank)?.reward;
  if (!items) return;
  const content = `${bossAfter(lair.kills - 1).name}已被联盟击杀，主公的伤害排名第${rank}，奖励请收好。`;
  server.other(globalId)?.sendMail({ title: '联盟BOSS排名奖励', content, items });
}

function bury(server: ServerContext, alliance: Alliance, lair: Lair, killer: Player): void {
  const { ranking } = lair, next = bossAfter(lair.kills + 1);
  chronicle(server, alliance, `${nameOf(killer)}击杀了${bossAfter(lair.kills).name}`);
  Object.assign(lair, { kills: lair.kills + 1, hp: healthOf(next.id), ranking: [], paid: [] });
  for (const { globalId } of ranking) payNextPlace(server, lair, globalId);
  pushToMembers(server, alliance, 'LeagueBossKilled', { nextBossId: next.id });
}

/** Returns the harm that counted: no more than the boss had left. */
export function wound(server: ServerContext, alliance: Alliance, member: Player, dealt: number): number {
  const lair = lairOf(server, alliance), harm = Math.min(dealt, lair.hp), { globalId } = member;
  if (harm > 0 && !lair.ranking.some((entry) => entry.globalId === globalId))
    lair.ranking = [...lair.ranking, { globalId, harm }].sort((one, other) => other.harm - one.harm);
  lair.hp -= harm;
  if (lair.hp === 0) bury(server, alliance, lair, member);
  return harm;
}
