/** The finger that counts, tested against the node tree, top-most first. */
import { centreOf, contains, distance, Matrix, type Point, type Rect } from './geometry.ts';
import { perRun } from './perRun.ts';
import { stage } from './stage.ts';
import type { Node, Touch } from './tree/Node.ts';
import { queues } from './tree/queues.ts';
import { Clickable } from './widgets/Clickable.ts';

declare module './tree/Node.ts' {
  interface NodeEvents {
    /** The touches on a node and all below it, for scroll views; see `touch.claim`. */
    dragstart: Touch;
    dragmove: Touch;
    dragend: Touch;
    /** The mouse wheel over a node or one below it, in view units. */
    wheel: number;
    /** A touch came down on the node and went through it to what lies below. */
    touchthrough: void;
  }
}

const touchEvents = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;

/** A finger that is let go this close to where it came down has tapped, even if the node has shrunk away. */
const TAP_REACH = 24;

export const takesTouches = (node: Node) => touchEvents.some((name) => node.hasListener(name));

/** The least width and height of a button's touch area; a smaller button reaches beyond its box. */
export const FINGER = 88;

/** Buttons that a touch has only just missed, with how far their middles are from it. */
type NearMisses = { node: Node; away: number }[];

function isWithinReach(box: Rect, point: Point): boolean {
  const middle = centreOf(box);
  return Math.abs(point.x - middle.x) <= Math.max(box.width, FINGER) / 2
    && Math.abs(point.y - middle.y) <= Math.max(box.height, FINGER) / 2;
}

function topMost(
  node: Node,
  outer: Matrix,
  point: Point,
  missed: NearMisses,
  crossed: Node[],
): Node | undefined {
  if (!node.activeInHierarchy) return undefined;
  if (node.awaitsPictures) return node;
  const matrix = node.placeWithin(outer, new Matrix());
  const inside = () => contains(node.box, matrix.applyInverse(point));
  if (node.clips && !inside()) return undefined;
  const { children } = node;
  for (let i = children.length - 1; i >= 0; i--) {
    const found = topMost(children[i], matrix, point, missed, crossed);
    if (found) return found;
  }
  if (node.hasListener('touchthrough') && inside()) crossed.push(node);
  if (!takesTouches(node)) return undefined;
  if (inside()) return node;
  const box = matrix.around(node.box);
  if (node.getComponent(Clickable) && box.width > 0 && isWithinReach(box, point))
    missed.push({ node, away: distance(point, centreOf(box)) });
  return undefined;
}

function lineage(node: Node | undefined): Node[] {
  return node ? [node, ...lineage(node.parent)] : [];
}

class Finger {
  /** Whether the player has set off what runs now. */
  isAtWork = false;
  private touch: Touch | undefined = undefined;
  private watchers: Node[] = [];
  private claimed = false;
  private lifted = false;

  /** The node that a touch at this point of the world would reach. Those that it goes through are put into `crossed`. */
  targetAt(point: Point, crossed: Node[] = []): Node | undefined {
    queues.settle();
    const missed: NearMisses = [];
    const hit = topMost(stage.scene, new Matrix(), point, missed, crossed);
    // A button's reach takes touches from what it lies on, never from its neighbours.
    const liesOnHit = (node: Node) => !hit || contains(hit.getWorldBox(), centreOf(node.getWorldBox()));
    return missed.sort((a, b) => a.away - b.away).find(({ node }) => liesOnHit(node))?.node ?? hit;
  }

  /** Whether a list, a general or the like follows the finger. */
  get isDragging(): boolean {
    const { touch, claimed, lifted } = this;
    return !!touch && (lifted || distance(touch, touch.start) > 0)
      && (claimed || touch.target.hasListener('touchmove'));
  }

  down(point: Point): void {
    this.cancel();
    const crossed: Node[] = [];
    const target = this.targetAt(point, crossed);
    for (const node of crossed) node.emit('touchthrough');
    if (!target || target.awaitsPictures) return;
    this.touch = { ...point, start: point, delta: { x: 0, y: 0 }, target };
    this.claimed = this.lifted = false;
    this.watchers = lineage(target).filter((node) => node.hasListener('dragmove'));
    this.deliver(this.touch, 'dragstart', 'touchstart');
  }

  move(point: Point): void {
    if (!this.touch) return;
    this.touch = { ...this.touch, ...point, delta: { x: point.x - this.touch.x, y: point.y - this.touch.y } };
    this.deliver(this.touch, 'dragmove', 'touchmove');
  }

  up(point: Point): void {
    if (!this.touch) return;
    const touch = { ...this.touch, ...point };
    const { target } = touch;
    this.touch = undefined;
    const within = distance(point, touch.start) < TAP_REACH || contains(target.box, target.toLocal(point));
    this.deliver(touch, 'dragend', within && target.activeInHierarchy ? 'touchend' : 'touchcancel');
  }

  cancel(): void {
    const { touch } = this;
    this.touch = undefined;
    if (touch) this.deliver(touch, 'dragend', 'touchcancel');
  }

  /** Lets a node that watches the touch have it for itself; the node on which it came down gets "touchcancel". */
  claim(watcher: Node): void {
    if (!this.touch || this.claimed) return;
    this.claimed = true;
    for (const other of this.watchers) if (other !== watcher) other.emit('dragend', this.touch);
    this.watchers = [watcher];
    this.touch.target.emit('touchcancel', this.touch);
  }

  /** Has the pressed node count as dragged before it moves, so that a second finger does not end its touch. */
  lift(): void {
    this.lifted = true;
  }

  wheel(point: Point, amount: number): void {
    lineage(this.targetAt(point)).find((node) => node.hasListener('wheel'))?.emit('wheel', amount);
  }

  /** Has a callback that runs later count as the player's doing too, if what runs now does. */
  carry<Args extends unknown[]>(callback: (...args: Args) => void): (...args: Args) => void {
    const { isAtWork } = this;
    return (...args) => this.work(isAtWork, () => callback(...args));
  }

  private work(isAtWork: boolean, callback: () => void): void {
    const before = this.isAtWork;
    this.isAtWork = isAtWork;
    try {
      callback();
    } finally {
      this.isAtWork = before;
    }
  }

  private deliver(
    touch: Touch,
    toWatchers: `drag${'start' | 'move' | 'end'}`,
    toTarget: typeof touchEvents[number],
  ) {
    this.work(true, () => {
      for (const watcher of this.watchers)
        if (this.watchers.includes(watcher)) watcher.emit(toWatchers, touch);
      if (!this.claimed) touch.target.emit(toTarget, touch);
    });
  }
}

export const touch = perRun(() => new Finger());
