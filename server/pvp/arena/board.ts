/** The season's points: they rank within a tier, decide who meets whom, and pay each night and at the season's end. */
import { grading, pkaward } from '#content/tables/pvp/arena';
import { gradeOf, rewardOfTier } from '#rules/arena';
import { type Context, daily } from '../../core/index.ts';
import {
  Board,
  type ComputerPlayer,
  ownPlayer,
  type Player,
  rewardFor,
  type Standing,
} from '../../shared/index.ts';
import { seasons } from './slice.ts';

const START_POINTS = 100;
const KEENEST_POINTS = 3100;
/** An opponent is drawn from this many who are nearest in power, without those whom the player met last. */
const CANDIDATES = 4;
const REMEMBERED = 8;

export const gradeAt = (points: number) => gradeOf(grading.pkGrading, points);

const prize = (rows: typeof pkaward.everydayAward, when: string) => ({
  reward({ rank, score }: Standing) {
    const row = rewardFor(rows, rank);
    const items = row && rewardOfTier(row, gradeAt(score).beas);
    return items?.length ? items : undefined;
  },
  letter: ({ rank, score }: Standing) => ({
    title: `竞技场${when}奖励`,
    content: `${when}结算时，主公以${score}胜点位列${
      gradeOf(grading.gradeList, score).name
    }场第${rank}名，请查收奖励。`,
  }),
});

/** Steps of this size, wrapped at 1, fall evenly between 0 and 1 for any run of neighbours. */
const GOLDEN_STEP = 0.618;

/** Below this keenness, a player may be one who never fights. */
const ALWAYS_FIGHTS_A_LITTLE = 0.85;

/**
 * A computer player's share of the keenest's points. Only the strong can come far. The strongest do, so that the first
 * lords are the ones to fear; but the next hardly fight in some seasons, and so every tier has rivals for a strong lord
 * who is still climbing.
 */
function reachOf({ keenness, globalId }: ComputerPlayer, season: number): number {
  const idleness = Math.min(1, (1 - keenness) / (1 - ALWAYS_FIGHTS_A_LITTLE));
  const zeal = 1 - idleness * ((globalId + 3 * season) * GOLDEN_STEP % 1);
  return keenness ** 1.5 * zeal;
}

export const board = new Board({
  name: 'arena',
  scope: 'server',
  schedule: seasons,
  least: 0,
  most: 99_999,
  startScore: START_POINTS,
  // Points come quickly in the low tiers, and slowly in the high ones.
  computerScore: (computer, { period, progress }) =>
    START_POINTS + KEENEST_POINTS * reachOf(computer, period.index) * Math.sqrt(progress),
  admits: ({ account }, { period }) =>
    !account || (account.arena.season.hasEntered && account.arena.season.index === period.index),
  divisionOf: (score) => gradeAt(score).beas,
  prizes: [{ schedule: daily, ...prize(pkaward.everydayAward, '每日') }, prize(pkaward.seasonAward, '赛季')],
});

/**
 * Draws an opponent from the player's tier, or from the nearest one if he is alone in his. `met` has the ids of those
 * whom he fought last.
 */
export function opponentFor(context: Context, met: readonly number[] = []): Player {
  const own = ownPlayer(context);
  const tier = gradeAt(board.scoreOf(context, own)).beas;
  const others = board.standings(context).filter(({ player }) => player.globalId !== own.globalId);
  const tiersAway = ({ score }: Standing) => Math.abs(gradeAt(score).beas - tier);
  const nearest = Math.min(...others.map(tiersAway));
  const rivals = others.filter((standing) => tiersAway(standing) === nearest).map(({ player }) => player);
  const known = met.slice(0, Math.min(REMEMBERED, Math.floor(rivals.length / 2)));
  const gap = ({ lordPower }: Player) => Math.abs(Math.log(lordPower / own.lordPower));
  const fresh = rivals.filter(({ id }) => !known.includes(id))
    .sort((one, other) => gap(one) - gap(other));
  return context.chance.pick(fresh.slice(0, CANDIDATES));
}
