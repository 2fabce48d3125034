/** An effect is one node with one puppet: it plays once and goes, or stands until its owner removes it. */
import { Node, type Painter, Puppet, type PuppetData, type TrackEntry, tween, View } from '#engine';

export interface EffectOptions {
  /** The clip that plays first: by default "animation", or the puppet's first clip when it has none of that name. */
  clip?: string;
  /** The clip that plays after `clip`. */
  next?: string;
  skin?: string;
  x?: number;
  y?: number;
  scale?: number;
  /** The effect is removed after so many real seconds at the latest. */
  seconds?: number;
  /** Whether the effect's parent is a unit: then the pieces that lie on the ground are drawn beneath that unit. */
  around?: boolean;
}

const ABOVE_BODY = 100;
const BELOW_BODY = -1;

export class Effect extends Puppet {
  private underlay: Node | undefined = undefined;
  private fading = false;

  constructor(private readonly options: EffectOptions, private readonly stands: boolean) {
    super();
  }

  get isGone(): boolean {
    return this.node.isDestroyed;
  }

  putOn(parent: Node, path: string): this {
    const { x = 0, y = 0, scale = 1, seconds } = this.options;
    const node = new Node('effect');
    node.setPosition(x, y);
    node.scale = scale;
    node.zIndex = ABOVE_BODY;
    node.addComponent(this);
    parent.addChild(node);
    this.onComplete = this.goOn;
    this.load(path, () => this.play());
    if (seconds !== undefined) this.scheduleOnce(this.remove, seconds);
    return this;
  }

  remove(): void {
    this.node.destroy();
    this.underlay?.destroy();
  }

  /** Removes the effect after its clip "disappear", or at once if it has none. */
  fadeOut(): void {
    if (!this.hasClip('disappear')) return this.remove();
    this.fading = true;
    this.setAnimation(0, 'disappear');
  }

  private play(): void {
    const { data, options: { clip, next, skin, around } } = this;
    if (!data || this.isGone) return;
    if (skin) this.setSkin(skin);
    const first = clip ?? (this.hasClip('animation') ? 'animation' : Object.keys(data.clips)[0]);
    this.setAnimation(0, first, this.stands && !next);
    if (around && this.node.parent) this.underlay = layUnder(this, this.node.parent);
  }

  private goOn({ name }: TrackEntry): void {
    const { next } = this.options;
    if (this.fading) this.remove();
    else if (next && name !== next) this.setAnimation(0, next, this.stands);
    else if (!this.stands) this.remove();
  }
}

/**
 * Draws the puppet's ground pieces, if it has any, through a new node at the bottom of `layer`, which must have the
 * origin of the puppet's parent. The caller destroys that node.
 */
export function layUnder(puppet: Puppet, layer: Node): Node | undefined {
  if (!puppet.data || !touchesGround(puppet.data)) return undefined;
  puppet.layer = 'above';
  const underlay = new Node('underlay');
  underlay.zIndex = BELOW_BODY;
  underlay.addComponent(new Underlay(puppet));
  return layer.addChild(underlay);
}

/** Draws the ground pieces of an effect from a second place in the drawing order. */
class Underlay extends View {
  constructor(private readonly effect: Puppet) {
    super();
  }

  paint(painter: Painter): void {
    const { effect } = this;
    if (!effect.running) return;
    effect.node.placeWithin(painter.matrix, painter.matrix);
    effect.layer = 'below';
    effect.paint(painter);
    effect.layer = 'above';
  }
}

const grounded = new WeakMap<PuppetData, boolean>();

function touchesGround(data: PuppetData): boolean {
  let touches = grounded.get(data);
  if (touches === undefined) {
    touches = Object.values(data.skins).some((skin) => skin.pieces.some((piece) => piece.below));
    grounded.set(data, touches);
  }
  return touches;
}

/** Plays an effect's `clip`, then its `next`, and removes the effect. */
export const playOnce = (parent: Node, path: string, options: EffectOptions = {}) =>
  new Effect(options, false).putOn(parent, path);

/** Loops an effect's `clip` until its owner removes it. With `next`, `clip` plays once and `next` is looped. */
export const playStanding = (parent: Node, path: string, options: EffectOptions = {}) =>
  new Effect(options, true).putOn(parent, path);

const FADE_SECONDS = 0.3;

/** Fades out a node that has no clip "disappear", so that it is invisible when `seconds` real seconds are over. */
export function fadeBy(node: Node, seconds: number): void {
  tween(node).delay(Math.max(0, seconds - FADE_SECONDS)).to(FADE_SECONDS, { opacity: 0 }).start();
}

/** The usual clips of a standing effect: it appears once, then loops. */
export const appearing = { clip: 'appear', next: 'loop' } as const;
