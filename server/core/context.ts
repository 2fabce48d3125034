import { type Answer, pushFrame, type PushOf } from '#protocol/calls';
import type { CommonAward } from '#protocol/messages/common';
import { signResult } from '#protocol/signature';
import type { Chance } from '#rules/chance';
import { globalIdOf, serverOfId } from '#rules/globalIds';
import { type CounterKey, counterOf } from '#rules/items';
import type { Account, Action } from './account.ts';
import { type Items, itemType, listCounter, totals } from './awards.ts';
import type { Calendar } from './calendar.ts';
import type { Database } from './database.ts';
import { itemName } from '#content/tables/items/index';
import { refuse } from './refusal.ts';
import { type Scope, serversIn } from './servers.ts';
import type { Documents } from './sharedTable.ts';
import type { Receipt } from '#protocol/messages/pay';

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
  /** Hands over what was paid for, and returns what the client reads from the receipt of these goods. */
  deliver(context: Context, goodsId: number): Partial<Receipt>;
}

export interface Letter {
  title: string;
  content: string;
  items?: Items;
}

/** The part of a feature that serves the other features, through the context. */
export interface Provider {
  /** Called with every action that `bump` counts. */
  onAction?(context: Context, action: Action, times: number): void;
  /** Delivers every letter that `sendMail` sends. */
  onMail?(context: Context, letter: Letter): void;
  itemKinds?: readonly ItemKind[];
  /** The feature's sellers, by the goods type that they sell. */
  sells?: Readonly<Record<number, Seller>>;
}

/** What transactions need of the world. */
export interface Environment {
  readonly database: Database;
  readonly features: readonly Provider[];
  readonly chance: Chance;
  readonly signWord: string;
  /** The connections of those who are logged in, by their global ids. */
  readonly online: ReadonlyMap<number, unknown>;
  calendarOf(serverIndex: number, time: number): Calendar;
}

/** What a context needs of its transaction. */
export interface UnitOfWork {
  readonly world: Environment;
  readonly now: number;
  readonly documents: Documents;
  read(globalId: number): Account | undefined;
  open(globalId: number): Context | undefined;
  push(globalId: number, frame: Uint8Array): void;
}

/** One server during one transaction: its calendar, its shared tables, and the way to all accounts. */
export class ServerContext {
  readonly calendar: Calendar;

  constructor(protected readonly work: UnitOfWork, readonly serverIndex: number, time = work.now) {
    this.calendar = work.world.calendarOf(serverIndex, time);
  }

  /** Seconds since 1970. */
  get now(): number {
    return this.calendar.now;
  }

  get chance(): Chance {
    return this.work.world.chance;
  }

  get features(): readonly Provider[] {
    return this.work.world.features;
  }

  /** The database, for a feature's own SQL tables. What the feature writes there belongs to the transaction. */
  get database(): Database {
    return this.work.world.database;
  }

  /** The shared documents, which a `SharedTable` reads and writes. */
  get documents(): Documents {
    return this.work.documents;
  }

  /** Another server at the same moment, for its shared tables and boards. */
  onServer(serverIndex: number): ServerContext {
    return new ServerContext(this.work, serverIndex, this.now);
  }

  /** The same server at an earlier moment, for a board's final standings. Accounts are as they are now. */
  at(time: number): ServerContext {
    return new ServerContext(this.work, this.serverIndex, time);
  }

  /** Opens an account to be changed, mailed and pushed to. A computer player has none. */
  other(globalId: number): Context | undefined {
    return this.work.open(globalId);
  }

  /** An account only to be read. Its daily reset may be outstanding. */
  accountWithId(globalId: number): Readonly<Account> | undefined {
    return this.work.read(globalId);
  }

  accounts(scope: Scope): Readonly<Account>[] {
    const ids = serversIn(scope, this.serverIndex).flatMap((server) => this.database.accountIds(server));
    return ids.flatMap((id) => this.work.read(id) ?? []);
  }

  isOnline(globalId: number): boolean {
    return this.work.world.online.has(globalId);
  }

  /** Sends a push to that player, if he is online, once the transaction has succeeded. */
  pushTo<A extends Answer>(globalId: number, answer: A, body: PushOf<A>): void {
    this.work.push(globalId, pushFrame(answer, body));
  }

  /** Pushes to everybody in the scope who is online, the asking player too. */
  broadcast<A extends Answer>(scope: Scope, answer: A, body: PushOf<A>): void {
    const servers = serversIn(scope, this.serverIndex);
    for (const id of this.work.world.online.keys()) {
      if (servers.includes(serverOfId(id))) this.pushTo(id, answer, body);
    }
  }
}

/** One account during one transaction, with what every feature needs to change it. */
export class Context extends ServerContext {
  /** When a feature sets this, the account is deleted at the end of the transaction instead of saved. */
  erased = false;

  constructor(work: UnitOfWork, readonly account: Account) {
    super(work, account.serverIndex);
  }

  get globalId(): number {
    return globalIdOf(this.account);
  }

  sellerOf(goodsType: number): Seller | undefined {
    return this.features.find((feature) => feature.sells?.[goodsType])?.sells?.[goodsType];
  }

  /** How many of a counted item the player holds. */
  count(type: number): number {
    return this.account.items[type] ?? 0;
  }

  /** Counters under their names, as replies carry them: `counters('coin', 'yxCoin')`. */
  counters<Key extends CounterKey>(...keys: Key[]): Record<Key, number> {
    return Object.fromEntries(keys.map((key) => [key, this.count(itemType[key])])) as Record<Key, number>;
  }

  /** Gives items of any kind, and returns the award for the reply, which may be one that lists others already. */
  grant(items: Items, award: CommonAward = {}): CommonAward {
    const kinds = this.features.flatMap((feature) => feature.itemKinds ?? []);
    for (const [type, count] of totals(items)) {
      const kind = kinds.find((candidate) => candidate.matches(type));
      if (kind) kind.grant(this, type, count, award);
      else if (!counterOf(type))
        throw new RangeError(`The item ${type} has neither a counter nor an ItemKind`);
      else {
        this.account.items[type] = this.count(type) + count;
        listCounter(award, type, count);
      }
    }
    return award;
  }

  /** Takes counted items, or refuses the request with the name of the one that is short. */
  spend(items: Items): void {
    // A price times a quantity from the client may leave the safe integers; nobody holds that much.
    for (const [type, count] of items) if (count > Number.MAX_SAFE_INTEGER) refuse(`${itemName(type)}不足`);
    for (const [type, count] of totals(items)) {
      if (this.count(type) < count) refuse(`${itemName(type)}不足`);
      this.account.items[type] -= count;
    }
  }

  /** Counts something that the player did, for tasks, achievements and events. */
  bump(action: Action, times = 1): void {
    if (times <= 0) return;
    this.account.actions[action] = (this.account.actions[action] ?? 0) + times;
    for (const feature of this.features) feature.onAction?.(this, action, times);
  }

  push<A extends Answer>(answer: A, body: PushOf<A>): void {
    this.pushTo(this.globalId, answer, body);
  }

  sendMail(letter: Letter): void {
    for (const feature of this.features) feature.onMail?.(this, letter);
  }

  /** Refuses the request unless `check` is the result signature of these numbers. */
  checkSignature(check: string, ...numbers: number[]): void {
    if (check !== signResult(numbers, this.work.world.signWord)) refuse('战斗结果校验失败');
  }
}
