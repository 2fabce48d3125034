/** How members come, go and change posts, with the pushes and the lines of the history that belong to each. */
import type { LeagueApplicant, LeagueMember } from '#protocol/messages/alliance/membership';
import { isOfficer, joinRule, post } from '#rules/alliance/membership';
import { type Context, refuse, type ServerContext } from '../../core/index.ts';
import type { Player } from '../../shared/index.ts';
import { type Alliance, chronicle, holdersOf, memberIdsOf, nameOf, presidentOf } from './alliance.ts';
import { allianceWithId, knownAlliances, strikeOff } from './register.ts';
import { presenceOf } from './shifts.ts';

export const allianceOf = (context: Context): Alliance | undefined =>
  context.account.alliance.id ? allianceWithId(context, context.account.alliance.id) : undefined;

const rights = {
  member: () => true,
  officer: isOfficer,
  president: (position: number) => position === post.president,
};

/** The player's alliance. Refuses a player who has none, or whose post is too low. */
export function ownAlliance(context: Context, least: keyof typeof rights = 'member'): Alliance {
  const alliance = allianceOf(context) ?? refuse('您还没有加入联盟');
  return rights[least](alliance.posts[context.globalId]) ? alliance : refuse('您没有权限');
}

export const applicantEntry = ({ id, name, headIcon, power }: Player): LeagueApplicant => ({
  id,
  nikeName: name,
  headIcon,
  power,
});

export function presence(server: ServerContext, { computer, account, globalId }: Player) {
  if (computer) return presenceOf(computer, server.now);
  const leaveTime = Math.max(account?.loginTime ?? 0, account?.alliance.seenAt ?? 0);
  return { isOnline: server.isOnline(globalId), leaveTime };
}

export const memberEntry = (server: ServerContext, alliance: Alliance, player: Player): LeagueMember => ({
  ...applicantEntry(player),
  ...presence(server, player),
  position: alliance.posts[player.globalId],
});

/** Makes the officers fetch the join requests again; the one who changed them has them in his reply. */
export function tellOfficers(server: ServerContext, alliance: Alliance, except?: number): void {
  for (const id of memberIdsOf(alliance)) {
    if (id !== except && isOfficer(alliance.posts[id])) server.pushTo(id, 'UserApplyLeague', {});
  }
}

export function withdrawRequests(server: ServerContext, globalId: number): void {
  for (const alliance of knownAlliances(server).filter(({ applicants }) => applicants.includes(globalId))) {
    alliance.applicants = alliance.applicants.filter((id) => id !== globalId);
    tellOfficers(server, alliance);
  }
}

/** Writes the alliance into the account of a player who has just got a post in it. */
export function enrol(server: ServerContext, alliance: Alliance, globalId: number): void {
  withdrawRequests(server, globalId);
  const slice = server.other(globalId)?.account.alliance;
  if (slice) Object.assign(slice, { id: alliance.id, seenAt: server.now });
}

export function admit(server: ServerContext, alliance: Alliance, player: Player): void {
  alliance.posts[player.globalId] = post.member;
  enrol(server, alliance, player.globalId);
  chronicle(server, alliance, `${nameOf(player)}加入了联盟`);
  server.pushTo(player.globalId, 'UserEnterLeague', { isConsent: true });
}

/** Lets a player apply whom nothing bars. An open alliance takes him at once, and so does a computer president. */
export function apply(server: ServerContext, alliance: Alliance, player: Player): void {
  if (alliance.joinRule === joinRule.open || presidentOf(server, alliance)?.computer)
    return admit(server, alliance, player);
  if (alliance.applicants.includes(player.globalId)) return;
  alliance.applicants.push(player.globalId);
  tellOfficers(server, alliance);
}

/** Takes a member out of the alliance, which ends with its last one. */
export function release(server: ServerContext, alliance: Alliance, player: Player, how: string): void {
  delete alliance.posts[player.globalId];
  const slice = server.other(player.globalId)?.account.alliance;
  if (slice) Object.assign(slice, { id: 0, leftAt: server.now });
  chronicle(server, alliance, nameOf(player) + how);
  for (const feature of server.features) feature.onAllianceLeft?.(server, alliance, player.globalId);
  if (memberIdsOf(alliance).length === 0) strikeOff(server, alliance);
}

const postNames: Record<number, string> = {
  [post.president]: '盟主',
  [post.vice]: '副盟主',
  [post.member]: '成员',
};

/** Gives a member a post. A new president makes the old one a plain member. */
export function appoint(server: ServerContext, alliance: Alliance, player: Player, position: number): void {
  const former = position === post.president ? holdersOf(alliance, post.president) : [];
  for (const id of former) alliance.posts[id] = post.member;
  alliance.posts[player.globalId] = position;
  chronicle(server, alliance, `${nameOf(player)}成为了${postNames[position]}`);
  server.pushTo(player.globalId, 'AppointLeagueUser', { position });
}
