import { type Answer, replyFrame, type ReplyOf } from '#protocol/calls';
import type { CommonAward } from '#protocol/messages/common';
import { signResult } from '#protocol/signature';
import type { Chance } from '#rules/chance';
import type { CounterKey } from '#rules/items';
import type { Account, Action } from './account.ts';
import { type Items, itemType, listCounter, totals } from './awards.ts';
import type { Calendar } from './calendar.ts';
import type { Database } from './database.ts';
import { itemName } from './itemName.ts';
import { refuse } from './refusal.ts';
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
  /** Hands over what was paid for, and returns what the feature's listener reads. */
  deliver(context: Context, goodsId: number): Partial<Receipt>;
}

export interface Letter {
  title: string;
  content: string;
  items?: Items;
}

/** The part of a feature that serves the other features, through the context. */
export interface Provider {
  /** Hears every `bump`. */
  onAction?(context: Context, action: Action, times: number): void;
  /** Delivers every `sendMail`. */
  onMail?(context: Context, letter: Letter): void;
  itemKinds?: readonly ItemKind[];
  /** What it sells, by goods type. */
  sells?: Readonly<Record<number, Seller>>;
}

export interface Surroundings {
  readonly database: Database;
  readonly features: readonly Provider[];
  readonly chance: Chance;
  readonly signWord: string;
}

/** One account during one transaction, with what every feature needs to change it. */
export class Context {
  /** Frames that go out after the reply. */
  readonly pushes: Uint8Array[] = [];
  /** Set it, and the account is deleted instead of saved. */
  erased = false;

  constructor(
    private readonly surroundings: Surroundings,
    readonly account: Account,
    readonly calendar: Calendar,
  ) {}

  /** Seconds since 1970 on this account's clock. */
  get now(): number {
    return this.calendar.now;
  }

  get chance(): Chance {
    return this.surroundings.chance;
  }

  /** For a feature's own tables; what it writes belongs to the transaction. */
  get database(): Database {
    return this.surroundings.database;
  }

  sellerOf(goodsType: number): Seller | undefined {
    return this.surroundings.features.find((feature) => feature.sells?.[goodsType])?.sells?.[goodsType];
  }

  /** How many of a counted item the player holds. */
  count(type: number): number {
    return this.account.items[type] ?? 0;
  }

  /** Counters under their names, as replies carry them: `counters('coin', 'yxCoin')`. */
  counters<Key extends CounterKey>(...keys: Key[]): Record<Key, number> {
    return Object.fromEntries(keys.map((key) => [key, this.count(itemType[key])])) as Record<Key, number>;
  }

  /** Gives items of any kind, and returns the award for the reply. */
  grant(items: Items): CommonAward {
    const kinds = this.surroundings.features.flatMap((feature) => feature.itemKinds ?? []);
    const award: CommonAward = {};
    for (const [type, count] of totals(items)) {
      const kind = kinds.find((candidate) => candidate.matches(type));
      if (kind) kind.grant(this, type, count, award);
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
    for (const feature of this.surroundings.features) feature.onAction?.(this, action, times);
  }

  push<A extends Answer>(answer: A, body: ReplyOf<A>): void {
    this.pushes.push(replyFrame(answer, body));
  }

  sendMail(letter: Letter): void {
    for (const feature of this.surroundings.features) feature.onMail?.(this, letter);
  }

  /** Refuses the request unless `check` is the result signature of these numbers. */
  checkSignature(check: string, ...numbers: number[]): void {
    if (check !== signResult(numbers, this.surroundings.signWord)) refuse('战斗结果校验失败');
  }
}
