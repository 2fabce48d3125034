import {
  awaitPictures,
  Component,
  guarded,
  type Listener,
  log,
  Node,
  type Prefab,
  stage,
  type TimerCallback,
  timers,
  touch,
} from '#engine';
import type { Award } from '../awards/format.ts';
import { conceal } from '../awards/concealed.ts';
import { showAward, showAwardTips } from '../awards/show.ts';
import { controllers } from '../controllers.ts';
import { setClickEvent } from '../display/clicks.ts';
import { G, type GameEvents } from '../G.ts';
import { setQuiet } from '../kit/buttons.tsx';
import { chooseTab } from '../kit/tabs.tsx';
import { loadAssets } from './loadAssets.ts';
import { showWaiting } from './showWaiting.tsx';

/** The nodes that a screen's prefab declares. */
type Nodes<S extends Screen<unknown>> = ReturnType<S['prefab']['bind']>;

/** A window waits at most so many seconds for its pictures, and then shows what it has. */
const PICTURE_WAIT_SECONDS = 3;

/** Tells when its node goes away by a road that the screen doesn't know of, such as a change of scene. */
class Farewell extends Component {
  constructor(private readonly tell: () => void) {
    super();
  }

  override onDisable(): void {
    if (this.node.isDestroyed) this.tell();
  }

  override onDestroy(): void {
    this.tell();
  }
}

/**
 * What all windows share. A screen owns its listeners, timers, views and its hold on the battle, and lets go of
 * them once, by whatever road it closes. Derive from `UIController` or `BaseUI`.
 */
export abstract class Screen<Data = void> {
  abstract readonly prefab: Prefab<string>;
  /** Whether the battle stands still while this window is open. */
  protected readonly pausesBattle: boolean = false;
  /** What the screen was opened with. */
  data!: Data;
  /** The screen's root, from set-up until it is closed. */
  node: Node | undefined = undefined;
  /** The views within this screen, by their key. They are closed with it. */
  readonly viewPanel = new Map<string | number, Screen<unknown>>();
  closeCallback: (() => void) | undefined = undefined;
  private bound: Record<string, Node> = {};
  private closed = false;
  /** The award that an animation has yet to show, and what lets the purses show it. */
  private unrevealed: { award: Award; uncover(): void } | undefined = undefined;
  private paused: typeof controllers.g_gameContol;
  private readonly drawings: (() => void)[] = [];

  get nodes(): Nodes<this> {
    if (!this.node) log.warn('ui不存在时调用了nodes');
    return this.bound as Nodes<this>;
  }

  get isOpen(): boolean {
    return this.node !== undefined;
  }

  /** Sets the screen up: its nodes are bound and its data is there. */
  protected onCreated(): void {}

  /** Runs when the screen has closed. Not called for a screen that was closed while it was still loading. */
  protected onDispose(): void {}

  /** The paths of puppets and documents that must be loaded before the screen opens. */
  protected getRes(): string[] {
    return [];
  }

  hide(): void {
    if (this.closed) return;
    this.closed = true;
    const { node } = this;
    this.node = undefined;
    node?.destroy();
    node?.removeFromParent();
    this.unregister();
    for (const view of this.viewPanel.values()) view.hide();
    this.dispose();
    this.releaseBattle();
    if (node) this.onDispose();
    if (this.unrevealed) {
      this.unrevealed.uncover();
      showAwardTips(this.unrevealed.award);
    }
    node?.emit('close');
    this.closeCallback?.();
  }

  /**
   * Hides the window without closing it, and lets the battle run. An inactive window outlasts the closing of all
   * windows.
   */
  stepAside(): void {
    if (!this.node?.active) return;
    this.node.active = false;
    this.releaseBattle();
  }

  /** Shows the window again after `stepAside`, and runs every drawing of `follow` anew. */
  comeBack(): void {
    if (!this.node || this.node.active) return;
    this.node.active = true;
    this.holdBattle();
    for (const draw of this.drawings) draw.call(this);
  }

  private holdBattle(): void {
    if (!this.pausesBattle) return;
    this.paused = controllers.g_gameContol;
    this.paused?.setPauseByui(true);
  }

  private releaseBattle(): void {
    if (this.paused === controllers.g_gameContol) this.paused?.setPauseByui(false);
    this.paused = undefined;
  }

  // ---- Buttons and red dots

  /**
   * Binds a button, with sound and debounce. A name finds it anywhere in the window. Binding a node again replaces its
   * handler.
   */
  onButtonEvent(button: Node | string | undefined, handler: () => void): void {
    const node = typeof button === 'string' ? this.node?.nameMap()[button] : button;
    if (node) setClickEvent(node, () => handler.call(this));
    else log.error(`"${this.prefab.path}" has no such button: ${button}.`);
  }

  /** Binds buttons by their names. One named "btn_back" closes the window unless it is bound here. */
  onButtons(handlers: { [Name in keyof Nodes<this>]?: () => void }): void {
    for (const [name, handler] of Object.entries<(() => void) | undefined>(handlers)) {
      if (handler) this.bindButton(this.bound[name], handler);
    }
  }

  /**
   * Binds tabs or segments by their names, each to its page's node or to a function that draws its page. One of them
   * is chosen at once; a tap on the chosen one does nothing.
   */
  onTabs(pages: { [Name in keyof Nodes<this>]?: Node | (() => void) }, first?: keyof Nodes<this>): void {
    const tabs = Object.entries<Node | (() => void) | undefined>(pages);
    let chosen: unknown;
    const choose = (name: unknown) => {
      if (name === chosen) return;
      chosen = name;
      for (const [tab, page] of tabs) {
        if (tab === name) chooseTab(this.bound[tab]);
        if (page instanceof Node) page.active = tab === name;
        else if (tab === name) page?.call(this);
      }
    };
    for (const [tab] of tabs) this.bindButton(this.bound[tab], () => choose(tab));
    choose(first ?? tabs[0][0]);
  }

  /**
   * Shows a node while `shines` holds, asking now and on each of the events. With `waits`, the red dot is a "!" or a
   * small one by whether something waits to be taken.
   */
  onRedEvent(
    red: Node | undefined,
    shines: (red: Node) => boolean,
    events: readonly (keyof GameEvents)[],
    waits?: () => boolean,
  ): void {
    if (!red?.isValid) return;
    // Many a dot asks another feature, whose fault mustn't keep the window from opening.
    this.follow(events, () =>
      guarded(() => {
        red.active = shines.call(this, red);
        if (waits) setQuiet(red, !waits());
      }));
  }

  // ---- Awards after an animation

  /** Whether an animation has yet to show an award. Meanwhile a window starts no further draw. */
  protected get isPlaying(): boolean {
    return this.unrevealed !== undefined;
  }

  /**
   * Keeps an award out of the purses until the returned function is called. If the window closes first, floating tips
   * show it.
   */
  protected withhold(award: Award): () => void {
    const uncover = conceal(award);
    this.unrevealed = { award, uncover };
    return () => {
      this.unrevealed = undefined;
      uncover();
    };
  }

  /**
   * Lets `play` animate, and shows the award, withheld until then, when that calls `done`. If the window has closed
   * already, or still plays, the award is shown at once. `accepted` follows the popup of an animated award.
   */
  protected reveal(award: Award, play: (done: () => void) => void, accepted?: () => void): void {
    if (!this.isOpen || this.isPlaying) return showAward(award);
    const release = this.withhold(award);
    play(this.whileOpen(() => {
      release();
      showAward(award, undefined, undefined, accepted && this.whileOpen(accepted));
    }));
  }

  // ---- Events of `G.event`, and timers

  on<Name extends keyof GameEvents>(name: Name, listener: Listener<GameEvents[Name]>): void {
    if (!this.closed) G.event.on(name, listener, this);
  }

  once<Name extends keyof GameEvents>(name: Name, listener: Listener<GameEvents[Name]>): void {
    if (!this.closed) G.event.once(name, listener, this);
  }

  off<Name extends keyof GameEvents>(name: Name, listener: Listener<GameEvents[Name]>): void {
    G.event.off(name, listener, this);
  }

  /** Calls `draw` now, and again on each of the events and after each reconnect, which may have changed any record. */
  follow(events: readonly (keyof GameEvents)[], draw: () => void): void {
    for (const name of [...events, 'loggedIn'] as const) this.on(name, draw);
    this.drawings.push(draw);
    draw.call(this);
  }

  schedule(callback: TimerCallback, interval?: number, repeat?: number, delay?: number): void {
    if (!this.closed) timers.schedule(this, callback, interval, repeat, delay);
  }

  scheduleOnce(callback: TimerCallback, delay?: number): void {
    this.schedule(callback, delay, 0);
  }

  unschedule(callback: TimerCallback): void {
    timers.unschedule(this, callback);
  }

  /** Wraps the callback of a request, so that a reply that comes after the window has closed draws nothing. */
  whileOpen<Args extends unknown[]>(callback: (...args: Args) => void): (...args: Args) => void {
    return (...args) => {
      if (this.isOpen) callback(...args);
    };
  }

  /** Ends the screen's listeners and timers. */
  dispose(): void {
    G.event.offOwner(this);
    timers.unscheduleAll(this);
  }

  // ---- For the framework

  /** @internal Loads what the screen needs, then sets it up under `parent`, unless it was closed meanwhile. */
  open(parent: () => Node | undefined, opened: () => void): void {
    log.info(`打开弹窗:${this.prefab.path}`);
    loadAssets(
      this.getRes(),
      touch.carry(() => {
        if (this.closed) return;
        // A screen that is opened while its scene is being destroyed belongs in the next scene.
        if (stage.scene.isDestroyed) return this.scheduleOnce(() => this.open(parent, opened));
        const root = this.prefab.instantiate();
        const layer = parent();
        layer?.addChild(root);
        this.setup(root);
        if (this.isOpen) opened();
        if (!this.isOpen || !layer) return;
        awaitPictures(root, PICTURE_WAIT_SECONDS);
        showWaiting(root);
      }),
    );
  }

  protected setup(root: Node): void {
    this.node = root;
    this.bound = this.prefab.bind(root);
    root.addComponent(new Farewell(() => this.hide()));
    this.holdBattle();
    if (this.bound.btn_back) this.bindButton(this.bound.btn_back, () => this.hide());
    this.onCreated();
  }

  protected bindButton(node: Node, handler: () => void): void {
    this.onButtonEvent(node, handler);
  }

  protected abstract unregister(): void;
}

declare module '#engine/tree/Node' {
  interface NodeEvents {
    /** The window whose root this is has closed. */
    close: void;
  }
}
