/** What happens on Sunday evening: letters go to all who scored, and the week's star player is chosen. */
import { sanguoTables } from '#content/tables/alliance/campWar';
import { type PeriodEnd, type ServerContext, SharedTable } from '../../core/index.ts';
import { reportToTitles } from '../../lord/titles/index.ts';
import { rewardFor } from '../../shared/index.ts';
import { campsOf, membersOf, ranked, untilSettlement, warriorRow, warWeek } from './camps.ts';

const { rewarddA, rewarddB, rewarddC, overlord: [{ reward: starReward }] } = sanguoTables;
/**
 * The camp's place less one is the index, so the camp with `ranking` 1 draws from `rewarddA`.
 */
const rewardsByPlace = [rewarddA, rewarddB, rewarddC];

const stars = new SharedTable<{ war: number; star: ReturnType<typeof warriorRow> }>('campWarStar', 'group');
const LATEST = 'latest';
const nobody = { id: 0, serverIndex: 0, name: '', headIcon: '', score: 0, nation: 0 };

export function starOf(server: ServerContext) {
  const latest = stars.get(server, LATEST);
  // A star kept from an earlier war fails this comparison, as does a missing entry, and `nobody`
  // is shown until the current war is settled.
  const isOfThisWar = latest?.war === server.calendar.period(warWeek).index;
  return { ...isOfThisWar ? latest.star : nobody, reward: starReward };
}

export const settlement: PeriodEnd = {
  schedule: untilSettlement,
  scope: 'group',
  finish(server, { index: war }) {
    const members = membersOf(server);
    const camps = campsOf(server, members);
    const [best] = members;
    // One camp without points ends the settlement here, before any letter goes out and before the
    // stored star changes.
    if (camps.some(({ score }) => score === 0)) return;
    // `index` restarts in each camp, so the third player of the second camp gets the entry of
    // `rewarddB` for place 3. A player for whom `server.other` finds nothing gets no letter but
    // still takes up his place.
    for (const { id, name, ranking } of camps) {
      ranked(members, id).forEach(({ player }, index) =>
        server.other(player.globalId)?.sendMail({
          title: '三国争霸奖励',
          content: `${name}在本期争霸中名列第${ranking}，主公在阵营中名列第${index + 1}，奖励请收好。`,
          items: rewardFor(rewardsByPlace[ranking - 1], index + 1)?.reward,
        })
      );
    }

    // Stored before the lookup below, so that the star is shown even when there is nobody to
    // receive the letter and the title.
    stars.set(server, LATEST, { war, star: warriorRow(best) });
    const star = server.other(best.player.globalId);
    if (!star) return;
    star.sendMail({
      title: '明星玩家奖励',
      content: '主公的积分冠绝三国，当选本周的明星玩家。',
      items: starReward,
    });
    reportToTitles(star, 'warFirst');
  },
};
