/** The two event buses. A feature adds its events by merging into `GameEvents` or `SceneEvents` of this module. */
import { Emitter, type Listener, type Node, type Payload, perRun, stage } from '#engine';
import type { PushDailyUpdate } from '#protocol/messages/login';
import { hooks } from './services.ts';
import type { PinfoChange, PinfoNumberKey } from './store/pinfo.ts';

/** The moments before (`o`) and after (`n`) a tick of the clock. */
export interface ClockChange {
  o: Date;
  n: Date;
}

/** What `G.event` carries. The event of a counter carries the amount that was added. */
export interface GameEvents extends Record<`${PinfoNumberKey}_change`, number> {
  PinfoChange: PinfoChange;
  /** Gold or jade changed. */
  NeedRefreshAttr: PinfoChange;
  hourChange: ClockChange;
  dayChange: ClockChange;
  /** A general's attributes or cards have changed. */
  updatesx: void;
  /** The lord's level, skills, slots or skill points changed. */
  lord_change: void;
  /** `vv.gameMgr.gameModel`, the battle's mode, changed. */
  gameModel_change: void;
  PushDailyUpdate: PushDailyUpdate;
  /** A login has brought the store and the features' records to the server's values. */
  loggedIn: void;
}

/** The events that carry nothing. */
export type Signal = {
  [Name in keyof GameEvents]: GameEvents[Name] extends void ? Name : never;
}[keyof GameEvents];

/** What `G_gameEvent` carries: replies under their names, purchase results and the client's own signals. */
export interface SceneEvents {}

class GameBus extends Emitter<GameEvents> {
  private readonly releases = new Map<object, Map<string, () => void>>();

  /** Like `on`, but in place of what the owner held for that name: safe in an `init` that every login runs. */
  hold<Name extends keyof GameEvents>(name: Name, listener: Listener<GameEvents[Name]>, owner: object): void {
    const releases = this.releases.get(owner) ?? new Map<string, () => void>();
    this.releases.set(owner, releases);
    releases.get(String(name))?.();
    releases.set(String(name), () => this.off(name, listener, owner));
    this.on(name, listener, owner);
  }
}

/** The bus of the whole run, with any number of listeners a name. Known as `G.event`. */
export const gameBus = perRun(() => new GameBus());

/** The bus of the scene. A name has one listener: registering replaces the earlier one without a word. */
class SceneBus {
  readonly webSocketEvent = 'webSocketEvent';

  /** The scene's root. When it is destroyed, the present listeners are dropped. */
  private scriptObj: Node | undefined = undefined;
  private emitter: Emitter<SceneEvents> | undefined = undefined;

  /** Binds the bus to the running scene. Until the first call it carries nothing. */
  init(): void {
    const root = stage.canvas ?? stage.scene;
    if (root === this.scriptObj) return;
    this.bind(root);
    hooks.emit('sceneBusBound');
  }

  on<Name extends keyof SceneEvents>(
    name: Name,
    listener: Listener<SceneEvents[Name]>,
    owner?: unknown,
  ): void {
    this.off(name);
    this.listeners()?.on(name, listener, owner);
  }

  once<Name extends keyof SceneEvents>(
    name: Name,
    listener: Listener<SceneEvents[Name]>,
    owner?: unknown,
  ): void {
    this.off(name);
    this.listeners()?.once(name, listener, owner);
  }

  off<Name extends keyof SceneEvents>(
    name: Name,
    listener?: Listener<SceneEvents[Name]>,
    owner?: unknown,
  ): void {
    this.listeners()?.off(name, listener, owner);
  }

  offOwner(owner: unknown): void {
    this.listeners()?.offOwner(owner);
  }

  emit<Name extends keyof SceneEvents>(name: Name, ...value: Payload<SceneEvents[Name]>): void {
    this.listeners()?.emit(name, ...value);
  }

  hasListener(name: keyof SceneEvents): boolean {
    return this.listeners()?.hasListener(name) ?? false;
  }

  private bind(root: Node | undefined): void {
    this.scriptObj = root;
    this.emitter = new Emitter();
  }

  /** The listeners of the running scene. Those of a scene that has gone are dropped, even before the next one binds. */
  private listeners(): Emitter<SceneEvents> | undefined {
    if (this.scriptObj && !this.scriptObj.isValid) this.bind(undefined);
    return this.emitter;
  }
}

export const sceneBus = perRun(() => new SceneBus());
