/** An alliance as it is stored, and what can be read off it. */
import { unionlv } from '#content/tables/alliance/membership';
import type { Answer, PushOf } from '#protocol/calls';
import type { LeagueHistoryLine } from '#protocol/messages/alliance/membership';
import { joinRule, post } from '#rules/alliance/membership';
import { globalIdOf } from '#rules/globalIds';
import type { ServerContext } from '../../core/index.ts';
import { type Player, playerOf } from '../../shared/index.ts';

export interface Alliance {
  /** The alliance's id on its own server; `globalIdOf(alliance)` names it in the group. */
  id: number;
  serverIndex: number;
  name: string;
  notice: string;
  /** The flag's background and emblem: "3-11". */
  flag: string;
  level: number;
  /** The experience gathered towards the next level. */
  exp: number;
  joinRule: number;
  minPower: number;
  /** Each member's post, by his global id. */
  posts: Record<number, number>;
  /** The global ids of those who wait for an answer. */
  applicants: number[];
  founder: string;
  foundedAt: number;
  history: LeagueHistoryLine[];
}

declare module '../../core/account.ts' {
  interface Account {
    alliance: {
      /** The id of the player's alliance; 0 outside one. */
      id: number;
      /** When the player last left an alliance, and in `seenAt` when he was last online as a member of one. */
      leftAt: number;
      seenAt: number;
      signedToday: boolean;
      /** How often he has bought each item of the alliance shop this week, by the row's id. */
      bought: Record<number, number | undefined>;
    };
  }
}

declare module '../../core/context.ts' {
  interface Provider {
    /**
     * Called when a member has left, was removed or has deleted his account. An alliance without members is dissolved.
     */
    onAllianceLeft?(server: ServerContext, alliance: Alliance, globalId: number): void;
    /** Called when a computer member has come by on this day, and has signed in. */
    onAllianceVisit?(server: ServerContext, alliance: Alliance, member: Player, day: number): void;
  }
}

const KEPT_HISTORY = 50;

export const nameOf = (player: Pick<Player, 'name' | 'id'>): string => player.name || `主公${player.id}`;

export const memberIdsOf = (alliance: Alliance): number[] => Object.keys(alliance.posts).map(Number);

export const membersOf = (server: ServerContext, alliance: Alliance): Player[] =>
  memberIdsOf(alliance).flatMap((id) => playerOf(server, id) ?? []);

export const holdersOf = (alliance: Alliance, position: number): number[] =>
  memberIdsOf(alliance).filter((id) => alliance.posts[id] === position);

export const presidentOf = (server: ServerContext, alliance: Alliance): Player | undefined =>
  playerOf(server, holdersOf(alliance, post.president)[0]);

export const powerOf = (server: ServerContext, alliance: Alliance): number =>
  membersOf(server, alliance).reduce((sum, { power }) => sum + power, 0);

export const capacityOf = (alliance: Alliance): number => unionlv[alliance.level - 1].people;

export const freeSeatsOf = (alliance: Alliance): number =>
  capacityOf(alliance) - memberIdsOf(alliance).length;

/** The global id of the player of that number on the alliance's server; 0 for a number that is none. */
export const globalIdIn = ({ serverIndex }: Alliance, id: number): number =>
  id > 0 ? globalIdOf({ id, serverIndex }) : 0;

/** Why a player of this power can't apply, if that is so. */
export function barrierOf(alliance: Alliance, power: number): string | undefined {
  if (alliance.joinRule === joinRule.closed) return '该联盟禁止任何人加入';
  if (freeSeatsOf(alliance) <= 0) return '联盟人数已满';
  const isTooWeak = alliance.joinRule === joinRule.approval && power < alliance.minPower;
  return isTooWeak ? `战力达到${alliance.minPower}才能申请该联盟` : undefined;
}

export function pushToMembers<A extends Answer>(
  server: ServerContext,
  alliance: Alliance,
  answer: A,
  body: PushOf<A>,
): void {
  for (const id of memberIdsOf(alliance)) server.pushTo(id, answer, body);
}

/** Writes a line into the alliance's history. */
export function chronicle({ now }: ServerContext, alliance: Alliance, text: string): void {
  alliance.history = [...alliance.history, { CreateTime: now, HistoryData: text }].slice(-KEPT_HISTORY);
}

export function gainExp(server: ServerContext, alliance: Alliance, exp: number): void {
  const needed = () => unionlv[alliance.level - 1].exp;
  const { level } = alliance;
  alliance.exp += exp;
  while (needed() > 0 && alliance.exp >= needed()) {
    alliance.exp -= needed();
    alliance.level++;
  }
  if (needed() === 0) alliance.exp = 0;
  if (alliance.level > level) chronicle(server, alliance, `联盟升到了${alliance.level}级`);
}
