import type { Call, ReplyOf, RequestOf } from '#protocol/calls';
import type { PushDailyUpdate, ReplyLogin } from '#protocol/messages/login';
import type { Draft } from '#protocol/schema';
import type { Account } from './account.ts';
import type { Period, Schedule } from './calendar.ts';
import type { Context, Provider, ServerContext } from './context.ts';
import type { Database } from './database.ts';
import type { Scope } from './servers.ts';

/** Returns the reply, or nothing where the protocol answers with a push alone. */
export type Handler<C extends Call> = (context: Context, request: RequestOf<C>) => ReplyOf<C> | undefined;
export type Handlers = { [C in Call]?: Handler<C> };

/** What a feature's HTTP endpoint can work with. It has no `Context`, since no account is open. */
export interface EndpointContext {
  readonly database: Database;
  readonly analyticsSecret: string;
}

/** Answers an HTTP request with JSON. */
export type Endpoint<With = EndpointContext> = (
  context: With,
  fields: URLSearchParams,
  socketUrl: string,
) => object;

/** Work that is due once for each finished period, on every server or group that has an account. */
export interface PeriodEnd {
  schedule: Schedule;
  scope: Scope;
  /** `server` shows the period's last second, however late this runs. No account has had a later daily reset. */
  finish(server: ServerContext, period: Period): void;
}

/** All that a feature brings to the server. Every member is optional; `server/features.ts` lists the features. */
export interface Feature extends Provider {
  /** The feature's slice of a new account. An older one gets the slices, and the fields of a slice, that it lacks. */
  start?(): Partial<Account>;
  /** Runs once on a new account: gives what a diligent player owns after `stage` stages, 0 for a beginner. */
  prepare?(context: Context, stage: number): void;
  /** Runs once on a new account when all features have prepared it and its power is summed. */
  prepared?(context: Context): void;
  /**
   * Runs at each login, before the login record is made. `lastHeard` is when the player's previous connection last sent
   * something.
   */
  comeBack?(context: Context, lastHeard: number): void;
  /** The feature's part of the login record. Several may fill one sub-record; what nobody fills is sent as 0. */
  login?(context: Context): Draft<ReplyLogin>;
  /** Runs once the login's reply has gone out, for a record that comes as a push. */
  loggedIn?(context: Context): void;
  /** The daily reset, run once however many `days` have passed. */
  newDay?(context: Context, passed: { days: number; newWeek: boolean }): void;
  /** The feature's part of the push that follows the daily reset, as things stand now: the push may come late. */
  dailyPush?(context: Context): Draft<PushDailyUpdate>;
  /** What the feature does when its days, seasons or windows end. A board has this work ready: `board.payouts`. */
  periods?: readonly PeriodEnd[];
  /** Runs at the end of every transaction, when the power has been summed. */
  settle?(context: Context): void;
  /**
   * The feature's share of the player's power, and in `lordPower` of the lord's. The sums are pushed whenever a request
   * changed them.
   */
  power?(account: Account): number;
  lordPower?(account: Account): number;
  /** The SQL that makes the feature's own tables, where they are missing. */
  tables?: string;
  /** The feature's HTTP endpoints, by method and path: "GET /analytics". */
  endpoints?: Readonly<Record<string, Endpoint>>;
  handlers?: Handlers;
}
