/** Sends hostile requests to a server of its own, which it puts back after each of them. */
import { type Call, codeOf, encodeRequest, requestFields } from '#protocol/calls';
import { encodeFrame } from '#protocol/frame';
import { Chance } from '#rules/chance';
import type { Context } from '#server/core/context';
import type { Database } from '#server/core/database';
import type { Feature } from '#server/core/feature';
import { features } from '#server/features';
import type { GameServer } from '#server/game';
import { TestPlayer, testServer } from '#server/testPlayer';
import { type Body, doubledBodies, hostileBodies, likelyBody } from './hostileValues.ts';
import type { Journal } from './Journal.ts';
import type { Opening } from './openings/index.ts';
import {
  differingLeaves,
  isItem,
  isSameState,
  readState,
  type ServerState,
  stateLeaves,
  unsoundValues,
  writeState,
} from './serverState.ts';
import { changedPaths, type Leaves, print } from './values.ts';

/** A server's data at a moment, in milliseconds since 1970. */
export interface Situation {
  state: ServerState;
  now: number;
}

/** A request, and the situation in which the server took it. */
export interface Specimen extends Situation {
  call: Call;
  body: Body;
}

interface Effect {
  accepted: boolean;
  /** The items that the account has more of, in all. */
  gained: number;
  /** Something that the account had has become less or gone. */
  paid: boolean;
}

/** Tries at finding a request of a call that the server takes. */
const GUESSES = 40;
/** The repeats after which a gift counts as endless: no allowance of a day is larger. */
const ENDLESS = 120;

type AnyHandler = (context: Context, request: never) => unknown;

/** The word that signs results ships with the client, so a cheater can sign whatever he likes. */
function trustingSignatures(feature: Feature): Feature {
  const handlers = Object.entries<AnyHandler>(feature.handlers ?? {}).map(([call, handler]) => [
    call,
    (context: Context, request: never) => handler(Object.assign(context, { checkSignature() {} }), request),
  ]);
  return { ...feature, handlers: Object.fromEntries(handlers) };
}

function gainAndCost(before: Leaves, after: Leaves): Omit<Effect, 'accepted'> {
  const paths = changedPaths(before, after);
  const rise = (path: string) => Number(after.get(path) ?? 0) - Number(before.get(path) ?? 0);
  return {
    gained: paths.filter(isItem).reduce((sum, path) => sum + Math.max(0, rise(path)), 0),
    paid: paths.some((path) => !after.has(path) || rise(path) < 0),
  };
}

/** The numbers under which a server's data file something, and those in fields that are named like an id. */
function idsIn(state: ServerState): number[] {
  const ids = [...stateLeaves(state)].flatMap((
    [path, value],
  ) => [...path.split(/\.#?/), /id$/i.test(path) ? value : 0]);
  return [...new Set(ids.map(Number))].filter((id) => Number.isInteger(id) && id > 0);
}

export class Cheater {
  private readonly server: GameServer;
  private readonly database: Database;
  private readonly serverChance: Chance;
  private readonly chance: Chance;
  private readonly log: string[] = [];
  private player!: TestPlayer;
  /** The situation to which the cheater returns, and the server's data as they are. */
  private start!: Situation;
  private state: ServerState = {};

  /** `now` is when the server that the specimens come from was first started. */
  constructor(
    private readonly journal: Journal,
    private readonly serverIndex: number,
    private now: number,
    seed: number,
    serverFeatures: readonly Feature[] = features,
  ) {
    this.chance = new Chance(seed);
    this.server = testServer(
      { now: () => this.now, features: serverFeatures.map(trustingSignatures) },
      this.log,
    );
    ({ database: this.database, chance: this.serverChance } = this.edit((context) => context));
  }

  edit<T>(work: (context: Context) => T): T {
    return this.server.edit(work, { serverIndex: this.serverIndex });
  }

  get situation(): Situation {
    return { state: readState(this.database), now: this.now };
  }

  /** Guesses at a request that the server takes, at best one that changes something, and attacks with that. */
  attackBlindly(call: Call, situation: Situation): void {
    this.enter(situation);
    const fields = requestFields(call);
    const ids = idsIn(situation.state);
    let best = likelyBody(fields, this.chance);
    for (let left = Object.keys(fields).length && GUESSES; left > 0; left--) {
      const body = likelyBody(fields, this.chance, ids);
      if (this.sendFirst(call, body).accepted) best = body;
      if (this.state !== this.start.state) break;
    }
    this.attack({ ...situation, call, body: best });
  }

  attackFrom(opening: Opening, call: Call, situation: Situation): void {
    this.enter(situation);
    const body = this.edit(opening);
    this.attack({ ...this.situation, call, body });
  }

  attack({ call, body, ...situation }: Specimen): void {
    this.enter(situation);
    const honest = this.sendFirst(call, body);
    if (honest.accepted) this.journal.findings.accepted.add(call);
    if (honest.gained) this.replay(call, body);
    for (const doubled of doubledBodies(body)) {
      const { gained, paid } = this.sendFirst(call, doubled);
      if (gained > honest.gained && !paid)
        this.report('What a list names twice is paid twice', call, doubled);
    }
    for (const hostile of hostileBodies(requestFields(call), body, this.chance)) {
      this.sendFirst(call, hostile);
      if (this.state !== this.start.state && !this.logIn())
        this.report('No login after a request', call, hostile);
    }
  }

  close(): void {
    this.server.close();
  }

  /** A request may pay again while it costs something or an allowance lasts; a battle's result never does. */
  private replay(call: Call, body: Body): void {
    const isResult = 'check' in body;
    for (let times = isResult ? 1 : ENDLESS; times > 0; times--) {
      const { gained, paid } = this.send(call, body);
      if (!gained || paid) return;
    }
    this.report('A replayed request pays again, and costs nothing', call, body);
  }

  private enter(situation: Situation): void {
    this.start = situation;
    this.goBack();
    this.start = this.situation;
    this.state = this.start.state;
  }

  private goBack(): void {
    this.now = this.start.now;
    writeState(this.database, this.state = this.start.state);
    this.logIn();
  }

  private logIn(): boolean {
    this.player?.connection.close();
    this.player = new TestPlayer(this.server, { serverIndex: this.serverIndex });
    this.player.send('Login', { token: '1', serverIndex: this.serverIndex });
    return this.player.heard('Login').length > 0;
  }

  /** Sends a request as the first after the start, and with the same luck as all others. */
  private sendFirst(call: Call, body: Body): Effect {
    if (this.state !== this.start.state || call === 'Login') this.goBack();
    this.journal.forgetTrail();
    this.log.length = 0;
    this.serverChance.seed(1);
    return this.send(call, body);
  }

  private send(call: Call, body: Body): Effect {
    const { player, journal, state: before } = this;
    const payload = encoded(call, body);
    if (!payload) return { accepted: false, gained: 0, paid: false };
    journal.note(`hostile ${call} ${print(body)}`);
    journal.findings.hostileRequests++;
    player.frames = [];
    player.connection.receive(encodeFrame(codeOf(call), payload));

    const accepted = player.heard('None').length === 0;
    const after = readState(this.database);
    if (this.log.some(isFailure)) this.report('The server threw', call, body);
    if (!player.frames.length) this.report('A request got no answer', call, body);
    if (isSameState(before, after)) return { accepted, gained: 0, paid: false };
    this.state = after;
    if (!accepted) this.report('A refusal changed something', call, body);
    const [from, to] = differingLeaves(before, after);
    const unsound = unsoundValues(from, to);
    if (unsound.length) this.report('The server stored an unsound value', call, body, unsound);
    return { accepted, ...gainAndCost(from, to) };
  }

  private report(rule: string, call: Call, body: Body, details = this.log.filter(isFailure)): void {
    this.journal.report(rule, [[`${call} ${print(body)}`, ...details].join('\n')]);
  }
}

const isFailure = (line: string) => /^The request \d+ failed/.test(line);

/** A request as it is sent; nothing for what the wire can't carry, such as a fraction in a protobuf integer. */
function encoded(call: Call, body: Body): Uint8Array | undefined {
  try {
    return encodeRequest(call, body);
  } catch {
    return undefined;
  }
}
