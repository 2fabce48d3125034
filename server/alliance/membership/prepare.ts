import { unionlv } from '#content/tables/alliance/membership';
import { post } from '#rules/alliance/membership';
import { unlocks } from '#rules/unlocks';
import { type Context, itemType } from '../../core/index.ts';
import { ownPlayer } from '../../shared/index.ts';
import { freeSeatsOf, gainExp } from './alliance.ts';
import { admit, apply, appoint, enrol } from './members.ts';
import { alliancesOf, foundAlliance, freeComputers } from './register.ts';

/** The first account of this stage leads an alliance; a second one there is free to apply to it. */
const PRESIDENT_STAGE = 600;
/** From this stage on, an account is a member of a computer player's alliance. */
const MEMBER_STAGE = 2000;

/**
 * What the first account's alliance has come to: its members beside him, the applicants, its level, and its experience.
 */
const progress = { members: 13, applicants: 2, level: 5, exp: 1800 };

const charter = { name: '桃园结义', notice: '欢迎新朋友加入，记得签到打BOSS，提升联盟科技！', flag: '1-11' };

function lead(context: Context): void {
  const alliance = foundAlliance(context, ownPlayer(context), {
    ...charter,
    foundedAt: context.calendar.openingTime,
  });
  enrol(context, alliance, context.globalId);
  const free = freeComputers(context);
  const members = free.splice(0, progress.members);
  for (const member of members) admit(context, alliance, member);
  appoint(context, alliance, members[0], post.vice);
  gainExp(
    context,
    alliance,
    unionlv.slice(0, progress.level - 1).reduce((sum, { exp }) => sum + exp, progress.exp),
  );
  // The lines of the history are spread over the days since the founding, as if all had happened little by little.
  const step = (context.now - alliance.foundedAt) / (alliance.history.length + 1);
  alliance.history.forEach((line, index) =>
    line.CreateTime = Math.floor(alliance.foundedAt + step * (index + 1))
  );
  for (const applicant of free.slice(0, progress.applicants)) apply(context, alliance, applicant);
}

/** The medals that an account has saved, for each stage. */
const MEDALS_A_STAGE = 5;

export function prepareAlliance(context: Context, stage: number): void {
  if (stage < unlocks.Alliance.gkNum) return;
  if (stage === PRESIDENT_STAGE && context.account.id === 1) lead(context);
  if (stage >= MEMBER_STAGE) {
    const alliance = alliancesOf(context, 'server').find((candidate) => freeSeatsOf(candidate) > 0);
    if (alliance) admit(context, alliance, ownPlayer(context));
  }
  if (context.account.alliance.id) context.grant([[itemType.leagueCoin, MEDALS_A_STAGE * stage]]);
}
