import type { Call, ReplyOf, RequestOf } from '#protocol/calls';
import type { CommonAward } from '#protocol/messages/common';
import type { PushDailyUpdate, ReplyLogin } from '#protocol/messages/login';
import type { Receipt } from '#protocol/messages/pay';
import type { Draft } from '#protocol/schema';
import type { Account, Action } from './account.ts';
import type { Items } from './awards.ts';
import type { Context } from './context.ts';
import type { World } from './world.ts';

export type Handler<C extends Call> = (context: Context, request: RequestOf<C>) => ReplyOf<C>;
export type Handlers = { [C in Call]?: Handler<C> };

/** Items that are more than a counter: generals, skins, weapons. */
export interface ItemKind {
  matches(type: number): boolean;
  /** Gives the items to the account, and lists them in `award` as the client expects them. */
  grant(context: Context, type: number, count: number, award: CommonAward): void;
}

/** Sells one goods type, for money or vouchers alike. */
export interface Seller {
  /** What the goods cost in fen. Refuses what this player can't buy now, and changes nothing. */
  offer(context: Context, goodsId: number): { price: number; name: string };
  /** Hands over what was paid for, and returns what the feature's listener reads. */
  deliver(context: Context, goodsId: number): Partial<Receipt>;
}

/** Answers an HTTP request with JSON. */
export type Endpoint = (world: World, fields: URLSearchParams, lineUrl: string) => object;

export interface Letter {
  title: string;
  content: string;
  items?: Items;
}

/** All that a feature brings to the server. Every member is optional; `server/rooms.ts` lists the rooms. */
export interface Room {
  /** Its slice of a new account. An older account gets the slices, and the fields of a slice, that it lacks. */
  start?(): Partial<Account>;
  /** Runs once on a new account: gives what a diligent player owns after `stage` stages, 0 for a beginner. */
  prepare?(context: Context, stage: number): void;
  /** Its part of the login record. Several rooms may fill one sub-record; what nobody fills is sent as 0. */
  login?(context: Context): Draft<ReplyLogin>;
  /** The daily reset, run once however many `days` have passed. */
  newDay?(context: Context, passed: { days: number; newWeek: boolean }): void;
  /** Its part of the push that follows the daily reset, as things stand now: the push may come late. */
  dailyPush?(context: Context): Draft<PushDailyUpdate>;
  /** Hears every `bump`. */
  onAction?(context: Context, action: Action, times: number): void;
  /** Runs at the end of every transaction, when the power has been summed. */
  settle?(context: Context): void;
  /** Delivers every `sendMail`. */
  onMail?(context: Context, letter: Letter): void;
  /** Its share of the player's power, and of the lord's. The sums are pushed whenever a request changed them. */
  power?(account: Account): number;
  lordPower?(account: Account): number;
  itemKinds?: readonly ItemKind[];
  /** What it sells, by goods type. */
  sells?: Readonly<Record<number, Seller>>;
  /** The SQL that makes its own tables, where they are missing. */
  tables?: string;
  /** By method and path: "GET /analytics". */
  endpoints?: Readonly<Record<string, Endpoint>>;
  handlers?: Handlers;
}
