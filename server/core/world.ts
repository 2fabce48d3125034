import { randomBytes } from 'node:crypto';
import type { Call } from '#protocol/calls';
import { PushDailyUpdate, ReplyLogin } from '#protocol/messages/login';
import type { Chance } from '#rules/chance';
import { type Account, fillMissing } from './account.ts';
import { Calendar, dayOf, startOfDay, weekOf } from './calendar.ts';
import { Context, type Surroundings } from './context.ts';
import type { AccountKey, Database } from './database.ts';
import type { Feature, Handler, Handlers } from './feature.ts';
import { serverOf, type ServerRow } from './servers.ts';
import { Tokens } from './tokens.ts';

export interface Outcome<T> {
  result: T;
  pushes: Uint8Array[];
}

/** All accounts of all servers, with the clock and the features that work on them. It knows no connections. */
export class World implements Surroundings {
  readonly tokens: Tokens;
  private readonly handlers: Handlers = {};
  private readonly firstDay: number;
  private clockOffset: number;

  constructor(
    readonly database: Database,
    readonly features: readonly Feature[],
    readonly chance: Chance,
    readonly signWord: string,
    readonly analyticsSecret: string,
    private readonly milliseconds: () => number,
  ) {
    this.clockOffset = Number(database.fact('clockOffset', '0'));
    this.firstDay = Number(database.fact('firstDay', String(dayOf(this.now))));
    this.tokens = new Tokens(database.fact('tokenSecret', randomBytes(32).toString('hex')));
    for (const { handlers = {}, tables } of features) {
      if (tables) database.makeTables(tables);
      const taken = Object.keys(handlers).find((call) => call in this.handlers);
      if (taken) throw new Error(`Two features handle ${taken}`);
      Object.assign(this.handlers, handlers);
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
    if (server.state === 'opensTomorrow') return startOfDay(dayOf(this.now) + 1) + 10 * 3600;
    return startOfDay(this.firstDay - server.age);
  }

  handlerOf<C extends Call>(call: C): Handler<C> | undefined {
    return this.handlers[call];
  }

  /** Lets `work` change an account in one transaction; the account is made if it is new. */
  change<T>(key: AccountKey, work: (context: Context) => T): Outcome<T> {
    return this.database.transaction(() => {
      const context = this.open(key);
      this.resetDay(context);
      const result = work(context);
      if (this.sumPower(context.account)) {
        context.push('PowerChange', { power: context.account.power, zgPower: context.account.zgPower });
      }
      for (const feature of this.features) feature.settle?.(context);
      if (context.erased) this.database.erase(key);
      else this.database.save(context.account);
      return { result, pushes: context.pushes };
    });
  }

  loginRecord(context: Context): ReplyLogin {
    this.sumPower(context.account);
    return ReplyLogin.create(this.gather((feature) => feature.login?.(context)));
  }

  dailyRecord(context: Context): PushDailyUpdate {
    return PushDailyUpdate.create({
      ...this.gather((feature) => feature.dailyPush?.(context)),
      timeNow: context.now,
    });
  }

  private open(key: AccountKey): Context {
    const server = serverOf(key.serverIndex);
    if (!server) throw new RangeError(`There is no server ${key.serverIndex}`);
    const stored = this.database.account(key);
    const account = stored ?? this.blankAccount(key, server);
    for (const feature of this.features) fillMissing(account, feature.start?.() ?? {});
    const context = new Context(
      this,
      account,
      new Calendar(this.now + account.clockOffset, this.openingTime(server)),
    );
    if (!stored) {
      for (const feature of this.features) feature.prepare?.(context, server.stage);
      this.sumPower(account);
      context.pushes.length = 0;
    }
    return context;
  }

  /** The features' slices are still missing. */
  private blankAccount({ login, serverIndex }: AccountKey, server: ServerRow): Account {
    const blank: Partial<Account> = {
      id: this.database.nextId(serverIndex),
      serverIndex,
      login,
      createTime: server.stage > 0 ? this.openingTime(server) : this.now,
      loginTime: 0,
      clockOffset: 0,
      day: dayOf(this.now),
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

  /** Tells whether it changed. */
  private sumPower(account: Account): boolean {
    const sum = (share: 'power' | 'lordPower') =>
      Math.floor(this.features.reduce((total, feature) => total + (feature[share]?.(account) ?? 0), 0));
    const { power, zgPower } = account;
    account.power = sum('power');
    account.zgPower = sum('lordPower');
    return account.power !== power || account.zgPower !== zgPower;
  }

  private gather(partOf: (feature: Feature) => object | undefined): object {
    const whole = {};
    for (const feature of this.features) fillMissing(whole, structuredClone(partOf(feature) ?? {}));
    return whole;
  }
}
