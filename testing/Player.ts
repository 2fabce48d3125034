import {
  centreOf,
  contains,
  Label,
  lerp,
  type Node,
  type Point,
  RecycledList,
  ScrollView,
  settleLayout,
  stage,
  STEP,
  touch,
} from '#engine';
import type { Device } from './Device.ts';
import type { Network } from './Network.ts';

/** A node, or names with "/" between them, each anywhere below the one before: "UIEmail/btn_back". */
export type Target = Node | string;

/** A point where no window has a button. A tap there closes what has no button for that. */
export const OUTSIDE_WINDOWS: Point = { x: 370, y: 100 };

/** Seconds after a tap, longer than the debounce of clicks. */
const AFTER_TAP = 0.25;

export const lineageOf = (node: Node | undefined): Node[] => node ? [node, ...lineageOf(node.parent)] : [];

export const pathOf = (node: Node | undefined) =>
  lineageOf(node).map(({ name }) => name).filter(Boolean).reverse().slice(2).join('/') || 'nothing';

/** All that is drawn below a node, back to front. */
export function shownBelow(root: Node, found: Node[] = []): Node[] {
  if (!root.activeInHierarchy || root.opacity <= 0) return found;
  found.push(root);
  for (const child of root.children) shownBelow(child, found);
  return found;
}

/** Like `shownBelow`, but makes no list of the whole tree: the robot searches it many times a second. */
function collectNamed(node: Node, name: string, found: Set<Node>): void {
  if (!node.activeInHierarchy || node.opacity <= 0) return;
  if (node.name === name) found.add(node);
  const { children } = node;
  for (let index = 0; index < children.length; index++) collectNamed(children[index], name, found);
}

export const textOf = (node: Node) => node.view instanceof Label ? node.view.plainText : undefined;

/** Someone at a headless game: waits, looks and taps as a person would. */
export class Player {
  constructor(readonly device: Device, readonly network: Network) {}

  step(steps = 1): this {
    for (let i = 0; i < steps; i++) {
      this.device.clock.step();
      stage.frame();
    }
    return this;
  }

  wait(seconds: number): this {
    return this.step(Math.round(seconds / STEP));
  }

  /** Waits until something holds; throws when it doesn't within `seconds`. */
  until(holds: () => unknown, seconds = 10): this {
    for (let left = seconds / STEP; !holds(); left--) {
      if (left <= 0)
        throw new Error(
          `Waited ${seconds} s in vain for ${holds}. Shown: ${this.texts().slice(-40).join(' | ')}`,
        );
      this.step();
    }
    return this;
  }

  /** The shown nodes of that name, back to front. */
  findAll(path: string): Node[] {
    settleLayout();
    return path.split('/').reduce((roots, name) => {
      const found = new Set<Node>();
      for (const root of roots) collectNamed(root, name, found);
      return [...found];
    }, [stage.scene]);
  }

  /** The front-most shown node of that name. */
  find(path: string): Node | undefined {
    return this.findAll(path).at(-1);
  }

  /** Taps one of a list's like buttons by its place in reading order, which is not the order of the cells' nodes. */
  tapNth(path: string, index: number): this {
    const places = this.findAll(path).map((node) => ({ node, at: node.toWorld() }));
    const nth = places.sort((one, other) => other.at.y - one.at.y || one.at.x - other.at.x)[index];
    if (!nth) throw new Error(`Of "${path}" ${places.length} are shown, and none has the index ${index}.`);
    return this.tap(nth.node);
  }

  get(target: Target): Node {
    const node = typeof target === 'string' ? this.find(target) : target;
    if (!node) throw new Error(`"${target}" is not shown. Shown: ${this.texts().slice(-40).join(' | ')}`);
    return node;
  }

  /** The texts that are shown, back to front. */
  texts(within: Target = stage.scene): string[] {
    return shownBelow(this.get(within)).flatMap((node) => textOf(node) || []);
  }

  sees(text: string, within?: Target): boolean {
    return this.texts(within).some((shown) => shown.includes(text));
  }

  /** Whether a tap on a node's middle would reach the node, or the button that it is part of. */
  canTap(node: Node): boolean {
    const reached = touch.targetAt(centreOf(node.getWorldBox()));
    return reached === node
      || (!!reached?.hasListener('touchend')
        && (lineageOf(node).includes(reached) || lineageOf(reached).includes(node)));
  }

  /**
   * Taps a node. Waits a little for it to appear and come to rest, scrolls to it, and throws when it can't be reached.
   */
  tap(target: Target): this {
    // Tests often look a node up in a list, whose types promise that it is there.
    if (!target) throw new Error('There is no node to tap.');
    const reachable = () => {
      const nodes = typeof target === 'string' ? this.findAll(target) : [target];
      return nodes.findLast((node) => this.canTap(node))
        ?? nodes.slice(-1).find((node) => this.scrollTo(node));
    };
    for (let left = 2 / STEP; left > 0 && !reachable(); left--) this.step();
    const node = reachable() ?? this.get(target);
    const point = centreOf(node.getWorldBox());
    if (!this.canTap(node))
      throw new Error(`A tap on ${pathOf(node)} reaches ${pathOf(touch.targetAt(point))}.`);
    return this.tapAt(point);
  }

  /** Taps the front-most label that reads exactly so. */
  tapText(text: string, within: Target = stage.scene): this {
    const label = () => shownBelow(this.get(within)).findLast((node) => textOf(node) === text);
    this.until(label, 2);
    return this.tap(label() ?? text);
  }

  /** Waits for the reward popup to let itself be closed, and closes it. */
  acceptReward(): this {
    return this.until(() => this.find('getAward/djdestroy')).tap('getAward/btn_true');
  }

  tapAt(point: Point): this {
    touch.down(point);
    this.step();
    touch.up(point);
    return this.wait(AFTER_TAP);
  }

  tapOutside(): this {
    return this.tapAt(OUTSIDE_WINDOWS);
  }

  /** Drags a finger between points of the world, or the middles of nodes. */
  drag(from: Target | Point, to: Target | Point, seconds = 0.4): this {
    const start = this.pointOf(from);
    const end = this.pointOf(to);
    const steps = Math.ceil(seconds / STEP);
    touch.down(start);
    for (let i = 1; i <= steps; i++) {
      this.step();
      touch.move({ x: lerp(start.x, end.x, i / steps), y: lerp(start.y, end.y, i / steps) });
    }
    touch.up(end);
    return this.wait(AFTER_TAP);
  }

  /** Taps an edit box, replaces its text and leaves it. */
  type(target: Target, text: string): this {
    const { editing } = this.tap(target).device;
    if (!editing) throw new Error(`${pathOf(this.get(target))} takes no text.`);
    this.device.editing = undefined;
    editing.onChange(text);
    editing.onEnd();
    return this.step();
  }

  private pointOf(place: Target | Point): Point {
    return typeof place === 'string' || 'name' in place ? centreOf(this.get(place).getWorldBox()) : place;
  }

  /** Brings a node that a scroll view hides into its middle; tells whether it can be tapped then. */
  private scrollTo(node: Node): boolean {
    const scroller = lineageOf(node.parent).map((above) => above.getComponent(ScrollView)).find(Boolean);
    const middle = centreOf(node.getWorldBox());
    if (!scroller || contains(scroller.node.getWorldBox(), middle)) return false;
    const view = centreOf(scroller.node.getWorldBox());
    // A list would recycle a cell that is scrolled far, so it is moved no further than needed.
    const share = scroller instanceof RecycledList ? 0.7 : 1;
    scroller.scrollTo(
      scroller.offset + share * (scroller.axis === 'vertical' ? view.y - middle.y : middle.x - view.x),
    );
    return this.canTap(node);
  }
}
