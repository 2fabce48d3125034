import type { Point } from '../geometry.ts';
import { NOTHING, plus, resort, takeOut } from '../lists.ts';
import type { Run } from '../time/actions.ts';
import type { View } from '../views/View.ts';
import type { Component, ComponentClass } from './Component.ts';
import { Placed } from './Placed.ts';
import { type Arranger, queues } from './queues.ts';

/** A finger or the mouse, in world space. */
export interface Touch extends Point {
  readonly start: Point;
  /** The way since the last event. */
  readonly delta: Point;
  /** The node on which the touch came down. */
  readonly target: Node;
}

/** Node events don't bubble. Add your own by declaration merging into '#engine/tree/Node'. */
export interface NodeEvents {
  /** A node that listens to one of these four takes the touches on its box from all that lies below. */
  touchstart: Touch;
  touchmove: Touch;
  /** The finger was let go within the node's box. */
  touchend: Touch;
  /** The finger was let go outside, or a scroll view took over the touch. */
  touchcancel: Touch;
  /** The node was tapped. Only a `Clickable` raises this. */
  click: Node;
}

let arrivals = 0;

/** The list of children that all nodes share until their first child comes. */
const CHILDLESS: Node[] = [];

const byOrder = (a: Node, b: Node) => a.zIndex - b.zIndex || a.arrival - b.arrival;

export class Node extends Placed<NodeEvents> {
  /** The opacity from 0 to 255, which multiplies into that of the children. */
  opacity = 255;
  /** A colour that multiplies into what the node itself draws. */
  color = '#ffffff';
  /** The node is drawn without colours, with its children. */
  gray = false;
  /** A mask: its children are drawn and touched only within its box. */
  clips = false;
  /** In a row or column: the node's share of the spare room. */
  grow = 0;
  /** In a row, column or grid: the node keeps its own place and takes no room. */
  floating = false;
  /** The node is not drawn yet, and swallows all touches; see `awaitPictures`. */
  awaitsPictures = false;
  /** The component that draws the node. */
  view: View | undefined = undefined;
  /** @internal Places the node's children. */
  layout: Arranger | undefined = undefined;
  /** @internal Fits the node to its parent. */
  stretch: Arranger | undefined = undefined;
  /** @internal */
  runs: readonly Run[] = NOTHING;
  /** @internal Orders nodes of the same `zIndex`. */
  arrival = 0;
  components: readonly Component[] = NOTHING;
  private above: Node | undefined = undefined;
  private below: Node[] = CHILDLESS;
  private unsorted = false;
  private shown: Node[] | undefined = undefined;
  private order = 0;
  private switchedOn = true;
  private live = false;
  private state: 'alive' | 'destroyed' | 'removed' = 'alive';

  constructor(public name = '') {
    super();
  }

  // ---- The tree

  get parent(): Node | undefined {
    return this.above;
  }

  set parent(parent: Node | undefined) {
    if (parent === this.above) return;
    const former = this.above;
    if (former) {
      takeOut(former.below, this);
      former.reshow();
    }
    this.above = parent;
    if (parent) {
      parent.reshow();
      const { below } = parent;
      if (below.length && below[below.length - 1].order > this.order) parent.unsorted = true;
      if (below === CHILDLESS) parent.below = plus(below, this);
      else below.push(this);
      this.arrival = ++arrivals;
      queues.unsettle(this.stretch);
      if (parent.state === 'removed') this.destroy();
    }
    queues.unsettle(former?.layout);
    queues.unsettle(parent?.layout);
    this.followParent();
  }

  /** The children in drawing order. This is the live list: copy it before you add or remove children in a loop. */
  get children(): readonly Node[] {
    if (this.unsorted) resort(this.below, byOrder);
    this.unsorted = false;
    return this.below;
  }

  /** @internal The active children that may draw something, in order. Most nodes are hidden or empty at any time. */
  get shownChildren(): readonly Node[] {
    return this.shown ??= this.children.filter((child) =>
      child.live && (child.view || child.shownChildren.length)
    );
  }

  /**
   * @internal Notes that what the node or its children draw has changed; that can make the nodes above it empty, or no
   * longer so.
   */
  reshow(): void {
    // A node without a list was not asked when those above it made theirs, or has told them already.
    if (!this.shown) return;
    this.shown = undefined;
    if (!this.view) this.above?.reshow();
  }

  /** A node with a higher one lies on top; among equals, the one added later. */
  get zIndex(): number {
    return this.order;
  }

  set zIndex(order: number) {
    if (order === this.order) return;
    this.order = order;
    if (this.above) {
      this.above.unsorted = true;
      this.above.reshow();
    }
    queues.unsettle(this.above?.layout);
  }

  addChild(child: Node): Node {
    child.parent = this;
    return child;
  }

  /**
   * Detaches the node for later use: its timers and actions go on. A node that nobody needs any more is destroyed
   * instead.
   */
  removeFromParent(): void {
    this.parent = undefined;
  }

  /** Detaches all children at once and destroys them. */
  destroyAllChildren(): void {
    for (const child of this.below.slice()) {
      child.destroy();
      child.removeFromParent();
    }
  }

  getChildByName(name: string): Node | undefined {
    return this.children.find((child) => child.name === name);
  }

  /** The node at a path of names such as "bg/list". */
  find(path: string): Node | undefined {
    return path.split('/').reduce<Node | undefined>((node, name) => node?.getChildByName(name), this);
  }

  /** Visits the node and all below it, parents before their children. */
  walk(visit: (node: Node) => void): void {
    visit(this);
    for (const child of this.children) child.walk(visit);
  }

  /** This node and its descendants by name; of two with one name, the later. */
  nameMap(): Record<string, Node> {
    const nodes: Record<string, Node> = {};
    this.walk((node) => {
      if (node.name) nodes[node.name] = node;
    });
    return nodes;
  }

  // ---- Components

  addComponent<T extends Component>(component: T): T {
    component.node = this;
    this.components = plus(this.components, component);
    component.onAttach?.();
    component.loadOnce();
    component.followNode();
    return component;
  }

  getComponent<T extends Component>(type: ComponentClass<T>): T | undefined {
    for (const component of this.components) if (component instanceof type) return component;
    return undefined;
  }

  /** Like `getComponent`, for a component that the prefab is known to carry. */
  require<T extends Component>(type: ComponentClass<T>): T {
    const component = this.getComponent(type);
    if (!component) throw new Error(`The node "${this.name}" has no ${type.name}.`);
    return component;
  }

  // ---- Actions

  /** Pauses the actions that run now; those that start later run. */
  pauseAllActions(): void {
    for (const run of this.runs) run.paused = true;
  }

  resumeAllActions(): void {
    for (const run of this.runs) run.paused = false;
  }

  stopAllActions(): void {
    while (this.runs.length) this.runs[this.runs.length - 1].stop();
  }

  // ---- Life

  get active(): boolean {
    return this.switchedOn;
  }

  set active(active: boolean) {
    if (active === this.switchedOn) return;
    this.switchedOn = active;
    queues.unsettle(this.above?.layout);
    this.followParent();
  }

  /** Whether the node is active, under active parents, in the running scene. */
  get activeInHierarchy(): boolean {
    return this.live;
  }

  /** False from the end of the step in which the node was destroyed. */
  get isValid(): boolean {
    return this.state !== 'removed';
  }

  /** True from the call of `destroy` on. */
  get isDestroyed(): boolean {
    return this.state !== 'alive';
  }

  /** The node stops being updated, drawn and touched at once, and leaves its parent at the end of the step. */
  destroy(): void {
    if (this.state !== 'alive') return;
    this.state = 'destroyed';
    queues.addDestroyed(this);
    this.followParent();
  }

  /** @internal */
  finishDestroying(): void {
    if (this.state === 'removed') return;
    this.state = 'destroyed';
    // The components are destroyed first, while they can still reach the node's children.
    for (const component of this.components) component.finishDestroying();
    this.state = 'removed';
    while (this.below.length) this.below[this.below.length - 1].finishDestroying();
    this.stopAllActions();
    this.offAll();
    this.removeFromParent();
  }

  protected get isRoot(): boolean {
    return false;
  }

  protected followParent(): void {
    if (this.live === this.mayLive) return;
    // A leaf, such as an effect or a shot, needs no list of its own.
    const gathered = this.below.length ? [] : undefined;
    this.spreadLife(gathered);
    const woken = gathered ?? this.components;
    // All load before any is enabled, so that each finds the others ready.
    for (const component of woken) component.loadOnce();
    for (const component of woken) component.followNode();
  }

  protected resized(): void {
    this.view?.resized?.();
    queues.unsettle(this.layout);
    queues.unsettle(this.stretch);
    queues.unsettle(this.above?.layout);
    for (const child of this.below) queues.unsettle(child.stretch);
  }

  private get mayLive(): boolean {
    return this.switchedOn && this.state === 'alive' && (this.above?.live ?? this.isRoot);
  }

  private spreadLife(changed: Component[] | undefined): void {
    const live = this.mayLive;
    if (live === this.live) return;
    this.live = live;
    if (this.above) this.above.reshow();
    if (!changed) return;
    for (const component of this.components) changed.push(component);
    for (const child of this.below) child.spreadLife(changed);
  }
}

/** The root of all that runs. */
export class Scene extends Node {
  constructor(name: string) {
    super(name);
    this.followParent();
  }

  protected override get isRoot(): boolean {
    return true;
  }
}
