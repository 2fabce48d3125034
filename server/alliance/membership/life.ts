/** What happens in an alliance while its players do nothing: computer members come by, and others ask to join. */
import { post } from '#rules/alliance/membership';
import { secondsADay, type ServerContext } from '../../core/index.ts';
import { type Player, playerOf } from '../../shared/index.ts';
import { type Alliance, barrierOf, freeSeatsOf, gainExp, membersOf, presidentOf } from './alliance.ts';
import { admit, apply, appoint, presence } from './members.ts';
import { freeComputers, knownAlliances } from './register.ts';
import { comesIn, dayOfShift, shiftOf } from './shifts.ts';

export const SIGN_IN_EXP = 50;
const LONGEST_ABSENCE = 7 * secondsADay;
/** Computer players leave so many seats to people, and apply only while fewer than `LONGEST_QUEUE` others wait. */
const SEATS_KEPT_FREE = 2;
const LONGEST_QUEUE = 5;

/** Lets up to `count` computer players apply. */
export function attractApplicants(server: ServerContext, alliance: Alliance, count: number): void {
  for (let left = count; left > 0; left--) {
    if (freeSeatsOf(alliance) <= SEATS_KEPT_FREE || alliance.applicants.length >= LONGEST_QUEUE) return;
    const willing = freeComputers(server).filter(({ globalId, power }) =>
      !alliance.applicants.includes(globalId) && !barrierOf(alliance, power)
    );
    if (willing.length > 0) apply(server, alliance, server.chance.pick(willing));
  }
}

const isAbsent = (server: ServerContext, player: Player): boolean => {
  const { isOnline, leaveTime } = presence(server, player);
  return !player.computer && !isOnline && server.now - leaveTime >= LONGEST_ABSENCE;
};

/** Who follows a president: one who still plays, a person before a computer, then by post and by power. */
export function heirOf(server: ServerContext, alliance: Alliance): Player | undefined {
  const claimOf = (player: Player) => [
    Number(isAbsent(server, player)),
    Number(player.computer !== undefined),
    alliance.posts[player.globalId],
    -player.power,
  ];
  // Two claims are compared part by part. The first difference decides, for the lesser number.
  const byClaim = (one: Player, other: Player) => {
    const rival = claimOf(other);
    return claimOf(one).map((part, index) => part - rival[index]).find(Boolean) ?? 0;
  };
  return membersOf(server, alliance).filter(({ globalId }) => alliance.posts[globalId] !== post.president)
    .sort(byClaim)[0];
}

function govern(server: ServerContext, alliance: Alliance): void {
  const president = presidentOf(server, alliance);
  if (president?.computer) {
    // A computer president lets in all for whom there is a seat. They were left waiting when the post came to him.
    for (const id of alliance.applicants.slice(0, freeSeatsOf(alliance))) {
      const applicant = playerOf(server, id);
      if (applicant) admit(server, alliance, applicant);
    }
  } else if (president && isAbsent(server, president)) {
    const heir = heirOf(server, alliance);
    if (heir && !isAbsent(server, heir)) appoint(server, alliance, heir, post.president);
  } else attractApplicants(server, alliance, 1);
}

/** What happens to the alliances of a server in one shift of the day. Runs at the shift's last second. */
export function liveShift(server: ServerContext): void {
  const shift = shiftOf(server.now);
  for (const alliance of knownAlliances(server)) {
    for (const member of membersOf(server, alliance)) {
      if (!member.computer || !comesIn(member.computer, shift)) continue;
      gainExp(server, alliance, SIGN_IN_EXP);
      for (const feature of server.features)
        feature.onAllianceVisit?.(server, alliance, member, dayOfShift(shift));
    }
    govern(server, alliance);
  }
}
