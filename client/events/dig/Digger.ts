import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { type Node, type Point, Puppet, tween } from '#engine';
import { pickaxes } from './record.ts';

const SCALE = 0.8;
const SPEED = 300;
/** How far beside a tile the lord stands, and how far above or below it he still needs no walk. */
const REACH = 150;
const NEAR_ROW = 100;
const EMPTY_HANDS = 't00';
const tools = ['t0', 't01', 't02'];

/** The lord's figure on the floor: he walks, holds a pickaxe and swings it. */
export class Digger {
  isWalking = false;
  private readonly puppet: Puppet;

  constructor(private readonly node: Node) {
    this.puppet = node.require(Puppet);
    node.scale = SCALE;
    this.hold(undefined);
    this.rest();
  }

  hold(pickaxe: number | undefined): void {
    const tool = pickaxe === undefined ? EMPTY_HANDS : tools[pickaxes.indexOf(pickaxe)];
    Tool.dressLord(this.puppet, g_DataMgr.zhugData.skinID, tool);
  }

  rest(): void {
    this.puppet.setAnimation(0, 'idle', true);
  }

  /** Puts the lord beside a tile at once, without a walk. */
  standAt(tile: Point): void {
    Object.assign(this.node, this.turnTo(tile));
  }

  approach(tile: Point, arrived: () => void): void {
    const { x, y } = this.node;
    const distance = Math.hypot(tile.x - x, tile.y - y);
    if (distance > REACH || Math.abs(tile.y - y) >= NEAR_ROW)
      return this.walk(this.turnTo(tile), distance, arrived);
    this.standAt(tile);
    this.rest();
    arrived();
  }

  walkTo(goal: Point, arrived: () => void): void {
    this.turnTo(goal);
    this.walk(goal, Math.hypot(goal.x - this.node.x, goal.y - this.node.y), arrived);
  }

  /**
   * Plays the clip "dig", one blow at the ground, or "dig2", a flurry at a box. The next clip drops both callbacks.
   */
  swing(clip: 'dig' | 'dig2', landed: () => void, done: () => void): void {
    const entry = this.puppet.setAnimation(0, clip);
    if (!entry) return;
    entry.onComplete = done;
    entry.onEvent = (_entry, name) => name === 'hit' ? landed() : Tool.playEffectWithTrackEvent(name);
  }

  /** Faces a place, and tells where he would stand beside it. */
  private turnTo({ x, y }: Point): Point {
    const side = Math.sign(x - this.node.x);
    if (side) this.node.scaleX = side * SCALE;
    return { x: x - side * REACH, y };
  }

  private walk({ x, y }: Point, distance: number, arrived: () => void): void {
    this.isWalking = true;
    this.node.stopAllActions();
    this.puppet.setAnimation(0, 'move', true);
    tween(this.node).to(distance / SPEED, { x, y }).call(() => {
      this.isWalking = false;
      this.rest();
      arrived();
    }).start();
  }
}
