/** Boards rank accounts and computer players together, and pay by mail when a period ends. */
import type { Places } from '#content/tables/rows';
import { globalIdOf } from '#rules/globalIds';
import {
  type Account,
  type Context,
  type Items,
  type Letter,
  type Period,
  type PeriodEnd,
  type Schedule,
  type Scope,
  secondsADay,
  type ServerContext,
  SharedTable,
} from '../core/index.ts';
import type { ComputerPlayer } from './computerPlayers.ts';
import { type Player, playerOf, playersOf } from './players.ts';

export interface Standing {
  /** The player's place, from 1; within his division, if the board has divisions. */
  rank: number;
  score: number;
  player: Player;
}

/** One board's run through one period. */
export interface Round {
  name: string;
  period: Period;
  /** The share of the period that has passed, from 0 to 1. */
  progress: number;
}

export interface Prize {
  /** When the prize is paid, if not at the end of the board's own period: a season's board may also pay daily. */
  schedule?: Schedule;
  /** What a standing earns; without a reward nothing is mailed. `rewardFor` finds the reward in a table of places. */
  reward(standing: Standing): Items | undefined;
  letter(standing: Standing): Omit<Letter, 'items'>;
}

interface CommonRules {
  /** The name under which the board is stored, unique among the boards. */
  name: string;
  scope: Scope;
  /** The periods of the board, each of which starts from nothing. Without a schedule it runs for ever. */
  schedule?: Schedule;
  /** The score from which a player is listed and paid; 1 by default. */
  least?: number;
  /** Who is listed and paid at all; everybody by default. */
  admits?(player: Player, round: Round): boolean;
  /** Players are ranked among those of their own division: a tier, a camp. */
  divisionOf?(score: number, player: Player): number;
  prizes?: readonly Prize[];
}

/** A board that keeps the scores which `add` and `raise` report. */
interface CountingRules extends CommonRules {
  /** The highest score that the board keeps: a higher one counts as this. */
  most: number;
  /** An account's score as a period begins; 0 by default. */
  startScore?: number;
  computerScore(computer: ComputerPlayer, round: Round): number;
}

/** A board that reads its scores off the players: their power, their stage. */
interface MeasuringRules extends CommonRules {
  scoreOf(player: Player, round: Round): number;
}

export type BoardRules = CountingRules | MeasuringRules;

/**
 * What is added to each player's score, by global id: to an account's `startScore` what it has earned, and to a
 * computer player's `computerScore` what accounts did to it.
 */
type Entries = Record<number, { score: number; since: number } | undefined>;

/** An account that had been away for longer than this when a period began, and reported no score, is not paid. */
const longestAbsence = 7 * secondsADay;

const forEver: Schedule = () => ({ index: 0, start: 0, end: Infinity });

/** A number from a client as a whole one from 0 to `most`. */
export const bounded = (value: number, most: number): number =>
  Math.min(Math.max(Math.floor(value) || 0, 0), most);

/** A curve for `computerScore`: each computer player gathers steadily, and the keenest end a period near `top`. */
export const effortUpTo =
  (top: number) => (computer: ComputerPlayer, { name, period, progress }: Round): number =>
    top * computer.effort(name, period.index) * progress;

/** The first row of a table of rewards whose places hold the rank. */
export const rewardFor = <Row extends { ranking: Places }>(
  rows: readonly Row[],
  rank: number,
): Row | undefined => rows.find(({ ranking: [first, last = first] }) => first <= rank && rank <= last);

/** A standing as the events' and most other rank lists send it. */
export function rankRow({ score, player }: Standing) {
  const { globalId: id, serverIndex, name: nikeName, headIcon } = player;
  const { skinId, weaponryId, horseId, wing } = player.lord.look;
  return { id, serverIndex, nikeName, headIcon, score, skinId, weaponryId, horseId, wing };
}

export class Board {
  /** The payment of all prizes, for the feature's `periods`. */
  readonly payouts: readonly PeriodEnd[];
  private readonly schedule: Schedule;
  private readonly entries: SharedTable<Entries>;

  constructor(private readonly rules: BoardRules) {
    this.schedule = rules.schedule ?? forEver;
    this.entries = new SharedTable(`board ${rules.name}`, rules.scope);
    this.payouts = (rules.prizes ?? []).map((prize) => ({
      schedule: prize.schedule ?? this.schedule,
      scope: rules.scope,
      finish: (server, period) => this.pay(server, prize, period),
    }));
  }

  /**
   * Adds points to the score of the asking player or of `globalId`; negative ones are taken away. Between the periods
   * nothing counts.
   */
  add(context: Context, points: number, globalId = context.globalId): void {
    this.change(context, globalId, (score) => score + (points || 0));
  }

  /** Keeps the better of this score and the earlier one. */
  raise(context: Context, score: number): void {
    this.change(context, context.globalId, (earlier) => Math.max(earlier, score || 0));
  }

  /** The player's score in the running period, listed or not. */
  scoreOf(context: ServerContext, player: Player): number {
    const round = this.round(context);
    return this.score(player, round, this.entries.get(context, round.period.index));
  }

  /** All who are listed, the best first; of equals, who had the score first. Empty between the periods. */
  standings(context: ServerContext, division?: number): Standing[] {
    if (!context.calendar.running(this.schedule)) return [];
    const { scope, least = 1, admits, divisionOf } = this.rules;
    const round = this.round(context);
    const entries = this.entries.get(context, round.period.index);
    const since = ({ account, globalId }: Player) => (account && entries?.[globalId]?.since) ?? context.now;
    const listed = playersOf(context, scope)
      .filter((player) => admits?.(player, round) ?? true)
      .map((player) => ({ player, score: this.score(player, round, entries) }))
      .filter(({ score }) => score >= least)
      .sort((one, other) => other.score - one.score || since(one.player) - since(other.player));
    const sizes = new Map<number, number>();
    return listed.flatMap(({ player, score }) => {
      const own = divisionOf?.(score, player) ?? 0;
      const rank = (sizes.get(own) ?? 0) + 1;
      sizes.set(own, rank);
      return division === undefined || division === own ? { rank, score, player } : [];
    });
  }

  /** The asking player's standing, if he is listed. */
  standingOf(context: Context): Standing | undefined {
    return this.standings(context).find(({ player }) => player.globalId === context.globalId);
  }

  private round({ calendar, now }: ServerContext): Round {
    const period = calendar.period(this.schedule);
    const progress = Math.min(Math.max((now + 1 - period.start) / (period.end - period.start), 0), 1);
    return { name: this.rules.name, period, progress };
  }

  private score(player: Player, round: Round, entries?: Entries): number {
    if ('scoreOf' in this.rules) return Math.floor(this.rules.scoreOf(player, round));
    const base = player.computer
      ? this.rules.computerScore(player.computer, round)
      : this.rules.startScore ?? 0;
    return bounded(base + (entries?.[player.globalId]?.score ?? 0), this.rules.most);
  }

  private change(context: Context, globalId: number, next: (score: number) => number): void {
    if ('scoreOf' in this.rules) throw new TypeError(`The board ${this.rules.name} keeps no scores`);
    const period = context.calendar.running(this.schedule);
    const player = playerOf(context, globalId);
    if (!period || !player) return;
    const before = this.scoreOf(context, player);
    const gain = bounded(next(before), this.rules.most) - before;
    if (gain === 0) return;
    const entries = this.entries.open(context, period.index, () => ({}));
    entries[globalId] = { score: (entries[globalId]?.score ?? 0) + gain, since: context.now };
  }

  private pay(server: ServerContext, prize: Prize, period: Period): void {
    const entries = this.entries.get(server, this.round(server).period.index);
    const takesPart = (account?: Readonly<Account>) =>
      account && (entries?.[globalIdOf(account)] || account.loginTime >= period.start - longestAbsence);
    // After a long leap of the clock most periods had no player, and are not worth ranking.
    if (!server.accounts(this.rules.scope).some(takesPart)) return;
    for (const standing of this.standings(server)) {
      const items = takesPart(standing.player.account) && prize.reward(standing);
      if (items) server.other(standing.player.globalId)?.sendMail({ ...prize.letter(standing), items });
    }
  }
}
