import { guarded } from '../host.ts';
import { type TimerCallback, timers } from '../time/timers.ts';
import type { Node } from './Node.ts';
import { queues, type UpdateEntry } from './queues.ts';

export type ComponentClass<T extends Component> = abstract new(...args: never[]) => T;

/** Behaviour on a node: `node.addComponent(new Walker(speed))`. */
export class Component {
  node!: Node;
  /** Whether the component is enabled, and on a node that is active in the running scene. */
  running = false;
  /** @internal */
  started = false;
  /** @internal */
  updateEntry: UpdateEntry | undefined = undefined;
  private loaded = false;
  private gone = false;
  private switchedOn = true;

  /** Runs at once when the component is added to a node, in or out of a scene. */
  onAttach?(): void;
  /** Runs once, when the node is first active in the scene: at once on `addChild`, parents before children. */
  onLoad?(): void;
  onEnable?(): void;
  /** Runs once, before the first `update`. */
  start?(): void;
  update?(seconds: number): void;
  onDisable?(): void;
  /** Runs at the end of the step in which the node was destroyed, if `onLoad` had its turn. */
  onDestroy?(): void;

  get isValid(): boolean {
    return !this.gone;
  }

  get enabled(): boolean {
    return this.switchedOn;
  }

  set enabled(enabled: boolean) {
    this.switchedOn = enabled;
    this.followNode();
  }

  getComponent<T extends Component>(type: ComponentClass<T>): T | undefined {
    return this.node.getComponent(type);
  }

  /** See `timers.schedule`. A component's timers end with it, and run on while it is hidden. */
  schedule(callback: TimerCallback, interval?: number, repeat?: number, delay?: number): void {
    if (!this.gone) timers.schedule(this, callback, interval, repeat, delay);
  }

  scheduleOnce(callback: TimerCallback, delay?: number): void {
    if (!this.gone) timers.scheduleOnce(this, callback, delay);
  }

  unschedule(callback: TimerCallback): void {
    timers.unschedule(this, callback);
  }

  unscheduleAllCallbacks(): void {
    timers.unscheduleAll(this);
  }

  /** @internal */
  loadOnce(): void {
    if (this.loaded || !this.node.activeInHierarchy) return;
    this.loaded = true;
    if (this.onLoad) guarded(this.onLoad, this);
  }

  /** @internal Starts or stops running, as the component's own switch and its node say. */
  followNode(): void {
    const running = this.loaded && this.switchedOn && !this.gone && this.node.activeInHierarchy;
    if (running === this.running) return;
    this.running = running;
    if (running) queues.enlist(this);
    else if (this.updateEntry) queues.dismiss(this.updateEntry);
    const hook = running ? this.onEnable : this.onDisable;
    if (hook) guarded(hook, this);
  }

  /** @internal */
  finishDestroying(): void {
    if (this.gone) return;
    if (this.loaded && this.onDestroy) guarded(this.onDestroy, this);
    this.gone = true;
    this.followNode();
    timers.unscheduleAll(this);
  }
}
