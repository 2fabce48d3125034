import type { Account } from './account.ts';
import { Context, type Environment, type UnitOfWork } from './context.ts';
import { Documents } from './sharedTable.ts';

/** What the world does to every account that a transaction touches. */
export interface AccountHooks {
  /** Gives a stored account the slices that it lacks. */
  complete(account: Account): void;
  opened(context: Context): void;
  closing(context: Context): void;
}

/** Frames by the global id of their receiver. */
export type Outbox = Map<number, Uint8Array[]>;

/** The accounts, shared documents and pushes of one transaction. Each account is read once, and written once. */
export class Transaction implements UnitOfWork {
  readonly documents: Documents;
  /** The frames that go out after the commit. */
  readonly outbox: Outbox = new Map();
  private readonly accounts = new Map<number, Account | undefined>();
  private readonly contexts = new Map<number, Context>();

  constructor(readonly world: Environment, readonly now: number, private readonly hooks: AccountHooks) {
    this.documents = new Documents(world.database);
  }

  read(globalId: number): Account | undefined {
    if (!this.accounts.has(globalId)) {
      const account = this.world.database.accountWithId(globalId);
      if (account) this.hooks.complete(account);
      this.accounts.set(globalId, account);
    }
    return this.accounts.get(globalId);
  }

  open(globalId: number): Context | undefined {
    const account = this.read(globalId);
    if (!account) return undefined;
    let context = this.contexts.get(globalId);
    if (!context) {
      this.contexts.set(globalId, context = new Context(this, account));
      this.hooks.opened(context);
    }
    return context;
  }

  push(globalId: number, frame: Uint8Array): void {
    this.outbox.set(globalId, [...this.outbox.get(globalId) ?? [], frame]);
  }

  save(): void {
    // Closing one account may open another, which the loop then reaches too.
    for (const context of this.contexts.values()) this.hooks.closing(context);
    for (const { account, erased } of this.contexts.values()) {
      if (erased) this.world.database.erase(account);
      else this.world.database.save(account);
    }
    this.documents.save();
  }
}
