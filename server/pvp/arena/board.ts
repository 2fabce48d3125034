/** The season's points: they rank within a tier, decide who meets whom, and pay each night and at the season's end. */
import { grading, pkaward } from '#content/tables/pvp/arena';
import { gradeOf, rewardOfTier } from '#rules/arena';
import { type Context, daily } from '../../core/index.ts';
import { Board, ownPlayer, type Player, rewardFor, type Standing } from '../../shared/index.ts';
import { seasons } from './slice.ts';

const START_POINTS = 100, KEENEST_POINTS = 3100;
/** The opponent is one of so many whose lords are nearest in power. */
const CANDIDATES = 4;

export const gradeAt = (points: number) => gradeOf(grading.pkGrading, points);

const prize = (rows: typeof pkaward.everydayAward, when: string) => ({
  reward({ rank, score }: Standing) {
    const row = rewardFor(rows, rank), items = row && rewardOfTier(row, gradeAt(score).beas);
    return items?.length ? items : undefined;
  },
  letter: ({ rank, score }: Standing) => ({
    title: `竞技场${when}奖励`,
    content: `${when}结算时，主公以${score}胜点位列${
      gradeOf(grading.gradeList, score).name
    }场第${rank}名，请查收奖励。`,
  }),
});

export const board = new Board({
  name: 'arena',
  scope: 'server',
  schedule: seasons,
  least: 0,
  most: 99_999,
  startScore: START_POINTS,
  // Points come quickly in the low tiers, and slowly in the high ones.
  computerScore: (computer, { name, period, progress }) =>
    START_POINTS + KEENEST_POINTS * computer.effort(name, period.index) * Math.sqrt(progress),
  admits: ({ account }, { period }) =>
    !account || (account.arena.season.hasEntered && account.arena.season.index === period.index),
  divisionOf: (score) => gradeAt(score).beas,
  prizes: [{ schedule: daily, ...prize(pkaward.everydayAward, '每日') }, prize(pkaward.seasonAward, '赛季')],
});

/** Somebody of the player's tier; for one who is alone in it, of the nearest. */
export function opponentFor(context: Context): Player {
  const own = ownPlayer(context), tier = gradeAt(board.scoreOf(context, own)).beas;
  const others = board.standings(context).filter(({ player }) => player.globalId !== own.globalId);
  const tiersAway = ({ score }: Standing) => Math.abs(gradeAt(score).beas - tier);
  const nearest = Math.min(...others.map(tiersAway));
  const candidates = others.filter((standing) => tiersAway(standing) === nearest)
    .map(({ player }) => ({ player, gap: Math.abs(Math.log(player.lordPower / own.lordPower)) }))
    .sort((one, other) => one.gap - other.gap);
  return context.chance.pick(candidates.slice(0, CANDIDATES)).player;
}
