import { randomBytes } from 'node:crypto';
import type { Call } from '#protocol/calls';
import { PushDailyUpdate, ReplyLogin } from '#protocol/messages/login';
import type { Chance } from '#rules/chance';
import { globalIdOf } from '#rules/globalIds';
import { type Account, fillMissing } from './account.ts';
import { Calendar, dayOf, periodsEnded, secondsAnHour, startOfDay, weekOf } from './calendar.ts';
import { type Context, type Environment, ServerContext } from './context.ts';
import type { AccountKey, Database } from './database.ts';
import type { Feature, Handler, Handlers } from './feature.ts';
import { joinParts } from './joinParts.ts';
import { serverOf, type ServerRow, servers, serversIn } from './servers.ts';
import { Tokens } from './tokens.ts';
import { type Outbox, Transaction } from './transaction.ts';

export interface Outcome<T> {
  result: T;
  /** The account's own pushes, which its connection sends after the reply. */
  pushes: Uint8Array[];
}

const wholeMinute = (time: number) => time - time % 60;

function knownServer(serverIndex: number): ServerRow {
  const server = serverOf(serverIndex);
  if (!server) throw new RangeError(`There is no server ${serverIndex}`);
  return server;
}

/** All accounts of all servers, with the clock and the features that work on them. */
export class World implements Environment {
  readonly tokens: Tokens;
  readonly online = new Map<number, { send(frame: Uint8Array): void }>();
  /** When each player who has left was last heard of, by his global id. */
  readonly lastHeard = new Map<number, number>();
  private readonly handlers: Handlers = {};
  /**
   * The day on which each group of servers opened. The database keeps it, so that no later change of an age moves the
   * accounts.
   */
  private readonly openingDays: ReadonlyMap<number, number>;
  readonly upSince: number;
  private clockOffset: number;
  /** All periods that ended by this time have been finished. */
  private finishedUntil: number;

  constructor(
    readonly database: Database,
    readonly features: readonly Feature[],
    readonly chance: Chance,
    readonly signWord: string,
    readonly analyticsSecret: string,
    private readonly milliseconds: () => number,
    private readonly log: (line: string) => void,
  ) {
    this.clockOffset = Number(database.fact('clockOffset', '0'));
    this.upSince = this.now;
    const firstDay = Number(database.fact('firstDay', String(dayOf(this.now))));
    this.openingDays = new Map(
      servers.map(({ group, age }) => [
        group,
        Number(database.fact(`openingDay${group}`, String(firstDay - age))),
      ]),
    );
    this.finishedUntil = Number(database.fact('finishedUntil', String(wholeMinute(this.now))));
    this.tokens = new Tokens(database.fact('tokenSecret', randomBytes(32).toString('hex')));
    const soldTypes = new Set<string>();
    for (const { handlers = {}, sells = {}, tables } of features) {
      if (tables) database.makeTables(tables);
      const taken = Object.keys(handlers).find((call) => call in this.handlers);
      if (taken) throw new Error(`Two features handle ${taken}`);
      Object.assign(this.handlers, handlers);
      for (const goodsType of Object.keys(sells)) {
        if (soldTypes.has(goodsType)) throw new Error(`Two features sell the goods type ${goodsType}`);
        soldTypes.add(goodsType);
      }
    }
  }

  /** Seconds since 1970 on the server's clock. */
  get now(): number {
    return Math.floor(this.milliseconds() / 1000) + this.clockOffset;
  }

  moveClock(seconds: number): void {
    this.clockOffset += seconds;
    this.database.setFact('clockOffset', String(this.clockOffset));
  }

  openingTime(server: ServerRow): number {
    if (server.state === 'opensTomorrow') return startOfDay(dayOf(this.now) + 1) + 10 * secondsAnHour;
    return startOfDay(this.openingDays.get(server.group)!);
  }

  calendarOf(serverIndex: number, time: number): Calendar {
    return new Calendar(time, this.openingTime(knownServer(serverIndex)));
  }

  handlerOf<C extends Call>(call: C): Handler<C> | undefined {
    return this.handlers[call];
  }

  /** Lets `work` change an account in one transaction; the account is made if it is new. */
  change<T>(key: AccountKey, work: (context: Context) => T): Outcome<T> {
    const { now } = this;
    this.finishPeriods(now);
    const transaction = this.begin(now, (context) => this.resetDay(context));
    const outcome = this.database.transaction(() => {
      const context = this.open(transaction, key);
      const result = work(context);
      transaction.save();
      const pushes = transaction.outbox.get(context.globalId) ?? [];
      transaction.outbox.delete(context.globalId);
      return { result, pushes };
    });
    this.deliver(transaction.outbox);
    return outcome;
  }

  /** Runs the features' work for every period that has ended since the last call, in the order of their ends. */
  finishPeriods(now = this.now): void {
    const until = wholeMinute(now);
    if (until <= this.finishedUntil) return;
    // When the clock has leapt by a year, thousands of periods are due. Only their pushes are kept until the end, since
    // all that they have read would fill the memory.
    const outboxes: Outbox[] = [];
    this.database.transaction(() => {
      for (const { hook, serverIndex, period } of this.periodsDue(until)) {
        // The accounts that this opens get no daily reset, which would clear what the next hook has yet to read.
        const transaction = this.begin(now, () => {});
        try {
          this.database.transaction(() => {
            hook.finish(new ServerContext(transaction, serverIndex, period.end - 1), period);
            transaction.save();
          });
          if (transaction.outbox.size > 0) outboxes.push(transaction.outbox);
        } catch (error) {
          // Every request waits until the periods are finished, so one feature's fault must not stop the clock.
          this.log(`The end of a period failed: ${error instanceof Error ? error.stack : String(error)}`);
        }
      }
      this.database.setFact('finishedUntil', String(until));
    });
    this.finishedUntil = until;
    for (const outbox of outboxes) this.deliver(outbox);
  }

  loginRecord(context: Context): ReplyLogin {
    this.sumPower(context.account);
    return ReplyLogin.create(this.gather((feature) => feature.login?.(context)));
  }

  dailyRecord(context: Context): PushDailyUpdate {
    return PushDailyUpdate.create(this.gather((feature) => feature.dailyPush?.(context)));
  }

  private periodsDue(until: number) {
    const inhabited = this.database.serversWithAccounts();
    return this.features.flatMap(({ periods = [] }) => periods).flatMap((hook) =>
      [...new Set(inhabited.map((server) => serversIn(hook.scope, server)[0]))].flatMap((serverIndex) => {
        const openingTime = this.openingTime(knownServer(serverIndex));
        const ended = periodsEnded(hook.schedule, openingTime, this.finishedUntil, until);
        return ended.map((period) => ({ hook, serverIndex, period }));
      })
    ).sort((one, other) => one.period.end - other.period.end);
  }

  private begin(now: number, opened: (context: Context) => void): Transaction {
    return new Transaction(this, now, {
      complete: (account) => {
        for (const feature of this.features) fillMissing(account, feature.start?.() ?? {});
      },
      opened,
      closing: (context) => {
        const { account } = context;
        if (this.sumPower(account))
          context.push('PowerChange', { power: account.power, zgPower: account.zgPower });
        for (const feature of this.features) feature.settle?.(context);
      },
    });
  }

  private deliver(outbox: Outbox): void {
    for (const [globalId, frames] of outbox) {
      for (const frame of frames) this.online.get(globalId)?.send(frame);
    }
  }

  private open(transaction: Transaction, key: AccountKey): Context {
    const stored = this.database.globalIdOf(key);
    if (stored) return transaction.open(stored)!;

    const server = knownServer(key.serverIndex);
    const blank = this.blankAccount(key, server, transaction.now);
    this.database.save(blank);
    const context = transaction.open(globalIdOf(blank))!;
    for (const feature of this.features) feature.prepare?.(context, server.stage);
    this.sumPower(context.account);
    for (const feature of this.features) feature.prepared?.(context);
    transaction.outbox.delete(context.globalId);
    return context;
  }

  /** A new account, in which the features' slices are still missing. */
  private blankAccount({ login, serverIndex }: AccountKey, server: ServerRow, now: number): Account {
    const blank: Partial<Account> = {
      id: this.database.nextId(serverIndex),
      serverIndex,
      login,
      createTime: server.stage > 0 ? this.openingTime(server) : now,
      loginTime: 0,
      day: dayOf(now),
      bannedUntil: 0,
      name: '',
      headIcon: '',
      source: '',
      guideNum: 0,
      gkNum: server.stage,
      power: 0,
      zgPower: 0,
      items: {},
      actions: {},
    };
    return blank as Account;
  }

  private resetDay(context: Context): void {
    const { account, calendar: { day } } = context;
    if (day <= account.day) return;
    const passed = { days: day - account.day, newWeek: weekOf(day) > weekOf(account.day) };
    account.day = day;
    for (const feature of this.features) feature.newDay?.(context, passed);
    context.push('DailyUpdate', this.dailyRecord(context));
  }

  /** Sums up the account's two powers, and returns whether either has changed. */
  private sumPower(account: Account): boolean {
    const sum = (share: 'power' | 'lordPower') =>
      Math.floor(this.features.reduce((total, feature) => total + (feature[share]?.(account) ?? 0), 0));
    const { power, zgPower } = account;
    account.power = sum('power');
    account.zgPower = sum('lordPower');
    return account.power !== power || account.zgPower !== zgPower;
  }

  private gather(partOf: (feature: Feature) => object | undefined): object {
    return joinParts(this.features.map((feature) => partOf(feature) ?? {}));
  }
}
