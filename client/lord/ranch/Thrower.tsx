import { g_DataMgr } from '#core/g_DataMgr';
import { g_heroRes } from '#core/resPath';
import { Tool } from '#core/Tool';
import { Component, distance, lerp, type Node, type Point, Puppet, RADIANS, tween } from '#engine';
import type { Rope } from '#rules/lord/ranch';
import { ropeLooks } from './ropes.ts';

/** The rope's speed, in points a second. */
const ROPE_SPEED = 1500;
const PULL_SECONDS = 0.22;
/** Seen from the middle of the thrower's button: his hand, and the point around which the loop circles. */
const HAND = { x: 40, y: -30 };
const OVERHEAD = { x: 16, y: 112 };
/** How high the loop rises above a straight way, for each point that it flies. */
const ARC = 0.1;
/** The height of the loop, as a share of its width: it lies flat, and is seen from the side. */
const FLAT = 0.5;
/** The skin that empties the lord's hand. */
const NO_WEAPON = 't00';

/** The lord with his lasso: he swings it above his head, faster while he aims, and throws it. */
export class Thrower extends Component {
  isAiming = false;
  /** Whether the rope can't be thrown yet, and hangs pale. */
  isResting = false;
  private rope: Rope | undefined = undefined;
  private isFlying = false;
  private swing = 0;
  private readonly loop = <sprite frame="ranch/loop" />;
  private readonly noose = <node scaleY={FLAT}>{this.loop}</node>;
  private readonly cord = <sprite frame="ranch/cord" width={10} height={12} anchor={[0, 0.5]} />;
  private readonly figure: Puppet;

  /** The component's own node is the layer in which the rope flies, and has the origin of the button's parent. */
  constructor(private readonly button: Node) {
    super();
    this.figure = button.children[0].require(Puppet);
  }

  override onAttach(): void {
    this.node.addChild(this.cord);
    this.node.addChild(this.noose);
    this.figure.load(
      g_heroRes[0].spinePath,
      (lord) => Tool.dressLord(lord, g_DataMgr.zhugData.skinID, NO_WEAPON),
    );
    this.hold(undefined);
  }

  hold(rope: Rope | undefined): void {
    this.rope = rope;
    if (!this.isFlying) this.stand();
  }

  /**
   * Throws the rope at a point. There, `landed` says whether it has met something, around which it then pulls tight.
   */
  throwAt(goal: Point, landed: () => Point | undefined): void {
    const start = this.noose.position;
    const way = distance(this.at(HAND), goal);
    const rise = (share: number) => ARC * way * Math.sin(Math.PI * share);
    this.isFlying = true;
    this.figure.setAnimation(0, 'attack');
    tween(this.node).during(
      way / ROPE_SPEED,
      (share) => this.lay(start, goal, share, lerp(0.8, 1.4, share), rise(share)),
    )
      .call(() => this.pullBack(goal, landed())).start();
  }

  override update(seconds: number): void {
    if (this.isFlying || !this.rope) return;
    this.swing += seconds * (this.isAiming ? 16 : this.isResting ? 3 : 7);
    const { x, y } = this.at(OVERHEAD);
    const point = { x: x + 30 * Math.cos(this.swing), y: y + 10 * Math.sin(this.swing) };
    this.node.opacity = this.isResting ? 130 : 255;
    this.lay(point, point, 0, 0.8);
  }

  private pullBack(landing: Point, neck: Point | undefined): void {
    const from = neck ?? landing;
    const size = neck ? 0.6 : 1.2;
    tween(this.node).during(0.1, (share) => this.lay(landing, from, share, lerp(1.4, size, share))).delay(
      0.12,
    )
      .during(
        PULL_SECONDS,
        (share) => this.lay(from, this.at(OVERHEAD), share, lerp(size, 0.8, share)),
        'sineIn',
      )
      .call(() => this.stand()).start();
  }

  private stand(): void {
    const { rope } = this;
    this.isFlying = false;
    this.cord.active = this.noose.active = rope !== undefined;
    if (rope) this.cord.color = this.loop.color = ropeLooks[rope].tint;
    this.figure.setAnimation(0, rope ? 'idle' : 'idle2', true);
    this.update(0);
  }

  private at(offset: Point): Point {
    return { x: this.button.x + offset.x, y: this.button.y + offset.y };
  }

  /** Puts the loop at a share of a way, or above it, with its knot towards the hand and the cord between them. */
  private lay(from: Point, to: Point, share: number, size: number, height = 0): void {
    const { cord, noose, loop } = this;
    const hand = this.at(HAND);
    noose.setPosition(lerp(from.x, to.x, share), lerp(from.y, to.y, share) + height);
    const heading = Math.atan2((noose.y - hand.y) / FLAT, noose.x - hand.x);
    const radius = 54 * size;
    const knot = { x: noose.x - radius * Math.cos(heading), y: noose.y - radius * FLAT * Math.sin(heading) };
    loop.scale = size;
    loop.angle = heading / RADIANS;
    cord.position = hand;
    cord.width = distance(hand, knot);
    cord.angle = Math.atan2(knot.y - hand.y, knot.x - hand.x) / RADIANS;
  }
}
