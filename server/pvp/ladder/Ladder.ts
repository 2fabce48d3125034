/** Who holds which rank. A group of servers has one ladder a season, which stays on show through the truce. */
import { globalIdOf, localIdOf } from '#rules/globalIds';
import { generalHead, lastPortrait } from '#rules/heads';
import { mayChallengePodium, PODIUM_PLACES, TRUCE_SECONDS } from '#rules/ladder';
import { type Schedule, secondsADay, type ServerContext, SharedTable, weekly } from '../../core/index.ts';
import { type Contender, madeUpLord } from '../../shared/duels/index.ts';
import { playerOf, playersOf } from '../../shared/index.ts';

/** From Wednesday to Sunday. */
export const seasons: Schedule = (time, openingTime) => {
  const week = weekly(time, openingTime);
  return { ...week, start: week.start + TRUCE_SECONDS };
};

/** The season that began last. */
export const latestSeason = ({ now, calendar }: ServerContext) =>
  seasons(now - TRUCE_SECONDS, calendar.openingTime);

const RANKS = 500;
/** A defender's id is this plus his rank: above the accounts' ids and below the computer players'. */
const DEFENDER_IDS = 80_000;
/** The first defender's power, as a share of the strongest computer player's. */
const TOP_DEFENDER_SHARE = 0.8;
/** The last one's, as a share of the first one's. */
const LAST_DEFENDER_SHARE = 0.02;
const DEFENDER_SKINS = [602, 601, 509, 508, 507, 506, 505, 504, 503, 502];
/** The ranks on offer, as shares of the own. Nobody reaches further than the first. */
const REACH = [0.5, 0.65, 0.8, 0.92];
/** The computer players climb this often. */
const SITTING_SECONDS = secondsADay / 8;

interface State {
  season: number;
  /** The global id at each rank from the first; 0 where a defender stands. */
  holders: number[];
  topPower: number;
  sittings: number;
  /** Given by accounts, by global id. */
  likes: Record<number, number>;
}

const states = new SharedTable<State>('ladder', 'group');

/** The accounts that hold a rank in the running season. It starts no ladder, so that an idle season costs nothing. */
export function rankedAccounts(server: ServerContext): { rank: number; globalId: number }[] {
  const state = states.get(server, 0);
  if (!state || state.season !== server.calendar.running(seasons)?.index) return [];
  return state.holders.flatMap((globalId, index) =>
    globalId && server.accountWithId(globalId) ? { rank: index + 1, globalId } : []
  );
}

const computersOf = (context: ServerContext) =>
  playersOf(context, 'group').filter(({ computer }) => computer);

export class Ladder {
  private readonly state: State;

  constructor(private readonly context: ServerContext) {
    const { index, start, end } = latestSeason(context);
    if (states.get(context, 0)?.season !== index) states.delete(context, 0);
    this.state = states.open(context, 0, () => ({
      season: index,
      holders: Array.from({ length: RANKS }, () => 0),
      topPower: TOP_DEFENDER_SHARE * Math.max(...computersOf(context).map(({ lordPower }) => lordPower)),
      sittings: 0,
      likes: {},
    }));
    this.letComputersClimb(Math.floor((Math.min(context.now, end) - start) / SITTING_SECONDS));
  }

  /** Of a player or a defender; 0 for none. */
  rankOf(globalId: number): number {
    const { holders } = this.state, defended = localIdOf(globalId) - DEFENDER_IDS;
    if (holders[defended - 1] === 0) return defended;
    return globalId > 0 ? holders.indexOf(globalId) + 1 : 0;
  }

  holderOf(rank: number): Contender {
    return playerOf(this.context, this.state.holders[rank - 1]) ?? this.defenderOf(rank);
  }

  /** The ranks below the podium that are offered to a player, the best first, with his own. */
  ranksAround(own: number): number[] {
    const from = own || RANKS + 1;
    const ranks = [...REACH.map((share) => Math.floor(share * from)), from - 1, from, from + 1, from + 2];
    const offered = own > PODIUM_PLACES + REACH.length ? ranks.slice(0, -2) : ranks;
    return [...new Set(offered)].filter((rank) => rank > PODIUM_PLACES && rank <= RANKS);
  }

  isWithinReach(own: number, rank: number): boolean {
    return rank <= PODIUM_PLACES
      ? mayChallengePodium(own)
      : rank >= Math.floor(REACH[0] * (own || RANKS + 1));
  }

  /** The winner swaps with the holder of a better rank. Without a rank of his own he puts the loser off the ladder. */
  climb(globalId: number, rank: number): void {
    const { holders } = this.state, own = this.rankOf(globalId);
    if (own && own < rank) return;
    if (own) holders[own - 1] = holders[rank - 1];
    holders[rank - 1] = globalId;
  }

  likesOf(rank: number): number {
    return this.state.likes[this.state.holders[rank - 1] || rank] ?? 0;
  }

  like(rank: number): void {
    this.state.likes[this.state.holders[rank - 1] || rank] = this.likesOf(rank) + 1;
  }

  private defenderPower(rank: number): number {
    return this.state.topPower * (LAST_DEFENDER_SHARE + (1 - LAST_DEFENDER_SHARE) * (1 - rank / RANKS) ** 4);
  }

  private defenderOf(rank: number): Contender {
    const skinId = DEFENDER_SKINS[Math.floor(7 * rank / RANKS) + rank % 3];
    const globalId = globalIdOf({ id: DEFENDER_IDS + rank, serverIndex: this.context.serverIndex });
    const lord = madeUpLord({ globalId, name: '', power: this.defenderPower(rank), look: { skinId } });
    return { ...lord, headIcon: generalHead(1 + rank % lastPortrait) };
  }

  /** At a sitting, each who feels like it takes the best rank in reach from somebody weaker, but never from an account. */
  private letComputersClimb(sittings: number): void {
    const { state } = this;
    if (state.sittings >= sittings) return;
    const computers = computersOf(this.context);
    const powers = new Map(computers.map(({ globalId, lordPower }) => [globalId, lordPower]));
    const powerOf = (globalId: number) => powers.get(globalId) ?? Infinity;
    const powerAt = (rank: number) =>
      state.holders[rank - 1] ? powerOf(state.holders[rank - 1]) : this.defenderPower(rank);
    for (; state.sittings < sittings; state.sittings++) {
      for (const { globalId, computer } of computers) {
        if (!computer?.chance('ladder', state.season, state.sittings).percent(100 * computer.keenness ** 2))
          continue;
        const own = this.rankOf(globalId) || RANKS + 1;
        let rank = Math.ceil(own / 8);
        while (rank < own && powerAt(rank) >= powerOf(globalId)) rank++;
        if (rank < own) this.climb(globalId, rank);
      }
    }
  }
}
