import { stage } from '#engine';
import type { Answer } from '#platform/hosts/common';
import type { Runtime, System } from '#platform/hosts/Runtime';
import type { GameServer } from '#server/game';
import type { Player } from '../Player.ts';

/** The game that runs in a host. */
type Guest = Player & { readonly server: GameServer };

/**
 * How a call ends. A number fails with that code; "held" gives no answer until `release`; "twice" succeeds twice;
 * "muddled" fails and then succeeds after all; "untold" succeeds without a word; "at once" succeeds within the call.
 */
export type Outcome = 'ok' | 'fails' | number | 'held' | 'twice' | 'muddled' | 'untold' | 'at once';

/** A scripted stand-in for a host or SDK. Whatever isn't scripted succeeds a step later. */
export abstract class HostDouble {
  /** Stands for the player in every login. */
  readonly credential = 'secret-credential';
  /** The settings of the build for this host. */
  readonly settings: Record<string, string> = {};
  private readonly calls: [name: string, detail: unknown][] = [];
  private readonly scripts = new Map<string, Outcome[]>();
  private readonly held: (() => void)[] = [];
  protected game!: Guest;

  constructor(readonly system: System = 'android') {}

  /** Gives a game whose page is being opened the hosts in which it runs. */
  plugInto(game: Guest): Runtime {
    this.game = game;
    return { system: this.system, ...this.hosts() };
  }

  /** Has the next calls of that name end in these ways. */
  script(name: string, ...outcomes: Outcome[]): this {
    this.scripts.set(name, outcomes);
    return this;
  }

  /** Lets the held calls succeed, the latest first; or only so many of them, and the others are never answered. */
  release(most = Infinity): void {
    for (const succeed of this.held.splice(0).reverse().slice(0, most)) succeed();
  }

  /** What the calls of that name were given. */
  asked(name: string): unknown[] {
    return this.calls.filter((call) => call[0] === name).map((call) => call[1]);
  }

  /** Takes the money for an order, and tells the game's server so. */
  charge(billNo = this.latestBillNo()): void {
    this.game.server.http('POST', '/pay/notify', `billNo=${billNo}`);
  }

  protected abstract hosts(): Omit<Runtime, 'system'>;

  protected note(name: string, detail?: unknown): void {
    this.calls.push([name, detail]);
  }

  /** `result` is worked out once, when the call succeeds. */
  protected respond<Value>(name: string, detail: unknown, answer: Answer<Value>, result: () => Value): void {
    this.note(name, detail);
    const outcome = this.scripts.get(name)?.shift() ?? 'ok';
    const succeed = () => {
      const value = result();
      answer.ok(value);
      if (outcome === 'twice') answer.ok(value);
    };
    if (outcome === 'held') return void this.held.push(succeed);
    if (outcome === 'at once') return succeed();
    this.later(() => {
      if (outcome === 'untold') return void result();
      if (typeof outcome === 'number') return answer.failed(outcome);
      if (outcome === 'fails' || outcome === 'muddled') answer.failed();
      if (outcome !== 'fails') succeed();
    });
  }

  protected confirm(name: string, detail: unknown, answer: Answer): void {
    this.respond(name, detail, answer, () => {});
  }

  /**
   * Opens a payment, which is scripted as "pay" on every host. Its sheet covers the game until the player is done with
   * it.
   */
  protected takePayment(detail: unknown, answer: Answer): void {
    const billNo = this.latestBillNo();
    stage.emit('hide');
    this.later(() => stage.emit('show'));
    this.respond('pay', detail, answer, () => this.charge(billNo));
  }

  protected later(callback: () => void): void {
    const { device } = this.game;
    device.clock.after(0, device.onThisPage(callback));
  }

  private latestBillNo(): string {
    return JSON.parse(this.game.server.http('GET', '/pay/orders').body).data[0].billNo;
  }
}
