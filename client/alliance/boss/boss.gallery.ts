/*
 * Shows the boss window, its side windows and the end of a fight, either on the alliance as it
 * starts or on one that `lateBoss` has prepared.
 */
import { lairOf, wound } from '#server/alliance/boss/lair';
import { membersOf, ownAlliance } from '#server/alliance/membership/index';
import type { Context } from '#server/core/index';
import { controller, type Gallery } from '#testing';
import { challengeBoss, openHall } from '#testing/alliance';

function lateBoss(context: Context): void {
  const alliance = ownAlliance(context);
  Object.assign(lairOf(context, alliance), { kills: 179, hp: 2e10, ranking: [] });
  // The ranking was emptied above, so it comes from these wounds alone. They run from 1.23e8 to
  // 6.15e8 and repeat after five members.
  membersOf(context, alliance).forEach((member, place) =>
    wound(context, alliance, member, 1.23e8 * (1 + place % 5))
  );
  context.account.allianceBoss.tries = { bossFreeNum: 0, bossNum: 2 };
}

const open = (prepare?: (context: Context) => void) => openHall({ prepare }).tap('btn_boss');

export const gallery: Gallery = {
  'alliance-boss': () => open(),
  'alliance-boss-late': () => open(lateBoss),
  'alliance-boss-rewards': () => open(lateBoss).tap('btn_rewards'),
  'alliance-boss-codex': () => open().tap('btn_codex'),
  'alliance-boss-end': () => {
    const game = challengeBoss(open()).wait(6);
    // Ends the fight by hand; the second that follows brings up the end screen.
    controller().setGameOver(false);
    return game.wait(1);
  },
};
