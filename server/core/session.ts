import {
  type Answer,
  type Call,
  callOf,
  decodeRequest,
  replyFrame,
  type ReplyOf,
  type RequestOf,
} from '#protocol/calls';
import { decodeFrame } from '#protocol/frame';
import { MsgType } from '#protocol/MsgType';
import { MalformedError } from '#protocol/wire';
import { dayOf } from './calendar.ts';
import type { Context } from './context.ts';
import type { AccountKey } from './database.ts';
import { Refusal, refuse } from './refusal.ts';
import { noticeOf, serverOf } from './servers.ts';
import type { World } from './world.ts';

/** The transport's side of a connection. */
export interface Transport {
  send(frame: Uint8Array): void;
  close(): void;
}

export const sameAccount = (one: AccountKey | undefined, other: AccountKey): boolean =>
  one?.login === other.login && one.serverIndex === other.serverIndex;

const unknownRequest = '未知的请求';

/** One connection: logs in, and then turns each request into one transaction. */
export class Session {
  /** The account whose connection this is, once its login was accepted. */
  key?: AccountKey;
  private globalId = 0;
  private day = 0;
  private heardAt = 0;

  constructor(
    private readonly world: World,
    private readonly sessions: Set<Session>,
    private readonly transport: Transport,
    private readonly log: (line: string) => void,
  ) {
    sessions.add(this);
  }

  receive(bytes: Uint8Array): void {
    if (!this.sessions.has(this)) return;
    this.heardAt = this.world.now;
    let code = 0;
    try {
      const frame = decodeFrame(bytes);
      code = frame.code;
      if (code === MsgType.None) this.log('Ignored a request without a code');
      else this.answer(callOf(code) ?? this.refuseUnknown(code), frame.payload);
    } catch (error) {
      const text = this.explain(error, code);
      if (code !== MsgType.None) this.say('None', { msgId: code, error: text });
    }
  }

  /** Called when the connection is gone. */
  drop(): void {
    this.sessions.delete(this);
    this.logOut();
  }

  end(): void {
    this.drop();
    this.transport.close();
  }

  /** Changes the account without a request of the player's, and sends him the pushes. */
  change<T>(key: AccountKey, work: (context: Context) => T): T {
    const { result, pushes } = this.transact(key, work);
    this.sendAll(pushes);
    return result;
  }

  /** Runs the daily reset for a player who is online at midnight. */
  tick(): void {
    const today = dayOf(this.world.now);
    if (!this.key || today <= this.day) return;
    // Noted before the reset runs, so that one that fails is tried again with the next request, and not every second.
    this.day = today;
    this.change(this.key, countVisit);
  }

  private answer<C extends Call>(call: C, payload: Uint8Array): void {
    if (call === 'Login') return this.login(decodeRequest('Login', payload));
    if (call === 'GetToken') return this.exchangeToken(decodeRequest('GetToken', payload));
    if (call === 'Heartbeat') return this.say('Heartbeat', { timestamp: this.world.now });

    const key = this.key ?? refuse('请先登录游戏');
    const handler = this.world.handlerOf(call) ?? refuse(unknownRequest);
    const request = decodeRequest(call, payload);
    // A new day's push goes out before the request is handled, or it would undo what the request does on the client.
    this.tick();
    const { result, pushes } = this.transact(key, (context) => {
      const reply = handler(context, request);
      return reply ? [replyFrame(call, reply)] : [];
    });
    this.sendAll([...result, ...pushes]);
  }

  private exchangeToken({ code, openId: sdkUser }: RequestOf<'GetToken'>): void {
    if (!code) return this.say('LoginErrCode', { msgId: MsgType.GetToken });
    const openId = this.world.tokens.openIdOf(sdkUser || code);
    this.say('GetToken', { openId, token: this.world.tokens.issue(openId) });
  }

  private login({ token, serverIndex, build }: RequestOf<'Login'>): void {
    const login = this.world.tokens.loginOf(token);
    if (!login) return this.say('LoginErrCode', { msgId: MsgType.Login });
    const server = serverOf(serverIndex);
    const notice = server ? noticeOf(server) : '服务器不存在，请重新选择';
    if (notice) return this.say('GameErrInfo', { msg: notice });

    const key = { login, serverIndex };
    const stored = this.world.database.account(key);
    if (stored && stored.bannedUntil > this.world.now) {
      this.say('UserBan', { id: stored.id, banDay: stored.bannedUntil });
      return this.end();
    }
    this.enter(key, build);
  }

  /** Makes this the account's only connection, and tells the player all about the account. */
  private enter(key: AccountKey, build: string | undefined): void {
    for (const other of this.sessions) {
      if (other === this || !sameAccount(other.key, key)) continue;
      other.say('Crowded', {});
      other.end();
    }
    this.logOut();
    // The login record is made only after the features have settled this visit. So it tells all that the visit's pushes
    // would, and those are dropped.
    this.transact(key, (context) => {
      const lastHeard = this.world.lastHeard.get(context.globalId) ?? this.world.upSince;
      for (const feature of this.world.features) feature.comeBack?.(context, lastHeard);
      context.account.build = build?.slice(0, 32);
      countVisit(context);
    });
    const { result: { record, globalId } } = this.transact(key, (context) => ({
      globalId: context.globalId,
      record: this.world.loginRecord(context),
    }));
    this.key = key;
    this.globalId = globalId;
    this.world.online.set(globalId, this.transport);
    this.say('Login', record);
    const { pushes } = this.transact(key, (context) => {
      for (const feature of this.world.features) feature.loggedIn?.(context);
    });
    this.sendAll(pushes);
  }

  private logOut(): void {
    if (this.key) this.world.lastHeard.set(this.globalId, this.heardAt);
    if (this.world.online.get(this.globalId) === this.transport) this.world.online.delete(this.globalId);
    this.key = undefined;
  }

  private transact<T>(key: AccountKey, work: (context: Context) => T) {
    return this.world.change(key, (context) => {
      const result = work(context);
      this.day = context.account.day;
      // The player is logged out of a deleted account, since his next request would make it anew.
      if (context.erased) this.logOut();
      return result;
    });
  }

  private refuseUnknown(code: number): never {
    this.log(`Refused the unknown code ${code}`);
    refuse(unknownRequest);
  }

  private explain(error: unknown, code: number): string {
    if (error instanceof Refusal) return error.message;
    if (error instanceof MalformedError) {
      this.log(`Refused a malformed frame with the code ${code}: ${error.message}`);
      return '请求有误，请重试';
    }
    this.log(`The request ${code} failed: ${error instanceof Error ? error.stack : String(error)}`);
    return '服务器开小差了，请稍后再试';
  }

  private say<A extends Answer>(answer: A, body: ReplyOf<A>): void {
    this.transport.send(replyFrame(answer, body));
  }

  private sendAll(frames: Uint8Array[]): void {
    for (const frame of frames) this.transport.send(frame);
  }
}

function countVisit(context: Context): void {
  if (dayOf(context.account.loginTime) < context.calendar.day) context.bump('login');
  context.account.loginTime = context.now;
}
