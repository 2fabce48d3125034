/** Who holds which rank. A group of servers has one ladder a season, which stays on show through the truce. */
import { numbered } from '#content/tables/rows';
import { globalIdOf, localIdOf } from '#rules/globalIds';
import { mayChallengePodium, PODIUM_PLACES, TRUCE_SECONDS } from '#rules/ladder';
import { type Schedule, secondsADay, type ServerContext, SharedTable, weekly } from '../../core/index.ts';
import type { Contender } from '../../shared/duels/index.ts';
import { Player, playerOf, playersOf, unlistedComputer } from '../../shared/index.ts';

/** The seasons, which last from Wednesday to Sunday. */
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
/** The first defender's keenness: he is a little behind the keenest computer player. */
const TOP_KEENNESS = 0.95;
/** The power of the rivals on offer, as shares of the player's own. */
const RIVAL_SHARES = [0.85, 0.95, 1, 1.07, 1.15];
/** A player may pass by all defenders up to this share of his power, and then look for rivals among so many ranks. */
const REACH = { power: 1.25, ranks: 80 };
/** Once in this time the computer players climb, which is called a sitting. */
const SITTING_SECONDS = secondsADay / 8;
/** In one sitting, nobody gets beyond this part of his rank: from 80 to 10 at best. */
const FARTHEST_CLIMB = 1 / 8;

interface State {
  season: number;
  /** The global id at each rank from the first; 0 where a defender stands. */
  holders: number[];
  sittings: number;
  /** The likes that accounts gave, by the holder's global id, or by the rank of a defender. */
  likes: Record<number, number>;
}

const states = new SharedTable<State>('ladder', 'group');

/**
 * The accounts that hold a rank in the running season. Asking starts no ladder, so that an idle season costs nothing.
 */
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
  private readonly defenders = new Map<number, Contender>();

  constructor(private readonly context: ServerContext) {
    const { index, start, end } = latestSeason(context);
    if (states.get(context, 0)?.season !== index) states.delete(context, 0);
    this.state = states.open(context, 0, () => ({
      season: index,
      holders: Array.from({ length: RANKS }, () => 0),
      sittings: 0,
      likes: {},
    }));
    this.letComputersClimb(Math.floor((Math.min(context.now, end) - start) / SITTING_SECONDS));
  }

  /** The rank of a player or a defender; 0 for one who has none. */
  rankOf(globalId: number): number {
    const { holders } = this.state;
    const defended = localIdOf(globalId) - DEFENDER_IDS;
    if (defended >= 1 && defended <= RANKS && !this.playerAt(defended)) return defended;
    return globalId > 0 ? holders.indexOf(globalId) + 1 : 0;
  }

  /**
   * Who stands at a rank. Where no player does, it is a defender: at first, and after a player has deleted his account.
   */
  holderOf(rank: number): Contender {
    return this.playerAt(rank) ?? this.defenderOf(rank);
  }

  private playerAt(rank: number): Player | undefined {
    return playerOf(this.context, this.state.holders[rank - 1]);
  }

  /**
   * The ranks below the podium that are offered to a player, the best first, with his own: better ones whose holders are
   * about as strong as he is. Near the top, the ranks after his own fill the list up.
   */
  ranksAround(player: Contender): number[] {
    const own = this.rankOf(player.globalId);
    const first = this.bestInReach(player);
    const count = Math.min(REACH.ranks, (own || RANKS + 1) - first);
    const choice = numbered(count, (place) => first + place - 1)
      .map((rank) => ({ rank, share: this.holderOf(rank).lordPower / player.lordPower }));
    const rivals = RIVAL_SHARES.slice(0, choice.length).map((wanted) => {
      const distance = ({ share }: { share: number }) => Math.abs(Math.log(share / wanted));
      const nearest = choice.reduce((best, other) => distance(other) < distance(best) ? other : best);
      choice.splice(choice.indexOf(nearest), 1);
      return nearest.rank;
    });
    if (own > PODIUM_PLACES) rivals.push(own);
    const after = Math.max(own, PODIUM_PLACES);
    const fill = own ? numbered(RIVAL_SHARES.length - rivals.length, (place) => after + place) : [];
    return [...rivals, ...fill].sort((one, other) => one - other);
  }

  isWithinReach(player: Contender, rank: number): boolean {
    return rank <= PODIUM_PLACES
      ? mayChallengePodium(this.rankOf(player.globalId))
      : rank >= this.bestInReach(player);
  }

  /** The first rank whose defender is no stronger than `REACH` allows, or a few ranks above the player's own. */
  private bestInReach({ globalId, lordPower }: Contender): number {
    let [better, worse] = [PODIUM_PLACES, (this.rankOf(globalId) || RANKS + 1) - REACH.ranks];
    while (worse - better > 1) {
      const rank = Math.floor((better + worse) / 2);
      if (this.defenderOf(rank).lordPower > REACH.power * lordPower) better = rank;
      else worse = rank;
    }
    return better + 1;
  }

  /**
   * Gives a rank to whoever has won it. He swaps with the holder, if that rank is the better one. Without a rank of his
   * own he puts the loser off the ladder.
   */
  climb(globalId: number, rank: number): void {
    const { holders } = this.state;
    const own = this.rankOf(globalId);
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

  /** The defenders are spread like the players: the first keeps up with the keenest, the last are beginners. */
  private defenderOf(rank: number): Contender {
    const known = this.defenders.get(rank);
    if (known) return known;
    const { context } = this;
    const id = DEFENDER_IDS + rank;
    const keenness = TOP_KEENNESS * (1 - (rank - 1) / RANKS);
    const { headIcon, lord, sheet, lordPower } = new Player(context, unlistedComputer(context, id, keenness));
    const globalId = globalIdOf({ id, serverIndex: context.serverIndex });
    const defender = { globalId, name: '', headIcon, lord, sheet, lordPower };
    this.defenders.set(rank, defender);
    return defender;
  }

  /**
   * Holds the sittings that are due. At each, whoever feels like it takes the best rank in reach from somebody weaker,
   * but never from an account.
   */
  private letComputersClimb(sittings: number): void {
    const { state } = this;
    if (state.sittings >= sittings) return;
    const computers = computersOf(this.context);
    const powers = new Map(computers.map(({ globalId, lordPower }) => [globalId, lordPower]));
    const powerOf = (globalId: number) => powers.get(globalId) ?? Infinity;
    const powerAt = (rank: number) =>
      state.holders[rank - 1] ? powerOf(state.holders[rank - 1]) : this.defenderOf(rank).lordPower;
    for (; state.sittings < sittings; state.sittings++) {
      for (const { globalId, computer } of computers) {
        if (!computer?.chance('ladder', state.season, state.sittings).percent(100 * computer.keenness ** 2))
          continue;
        const own = this.rankOf(globalId) || RANKS + 1;
        let rank = Math.ceil(own * FARTHEST_CLIMB);
        while (rank < own && powerAt(rank) >= powerOf(globalId)) rank++;
        if (rank < own) this.climb(globalId, rank);
      }
    }
  }
}
