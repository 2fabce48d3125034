import type { RowOf } from '#content/tables/index';
import { G } from '#core/G';
import { g_heroRes } from '#core/resPath';
import { chance, clamp, Component, type Node, type Point, Puppet, tween, VIEW } from '#engine';
import { Art, backing, Centre, Line, Note, tones } from '#kit';
import type { RanchHorse } from '#protocol/messages/lord/ranch';
import { playOnce } from '#shared/effects/Effect';
import { effectPaths } from './effects.tsx';

/** A horse turns about this far from the middle. */
const TURNING_POINT = 400;
/** A rope that lands this close to a horse has met it. */
const REACH = { x: 100, y: 75 };
const SCALE = 0.8;
/**
 * The node is the neck, around which a rope pulls tight; the hoofs, the plate on the flank and the crest lie this far
 * from it. The lanes are so narrow that the ranges of neighbours overlap, and then the upper horse is met. Low bodies
 * make up for that: a rope that lands on a body meets that body.
 */
const HOOFS = -88;
const PLATE = -62;
export const CREST = 48;
/** The least room between a horse's plate and the edge of the view, which ends before the turning points. */
const MARGIN = 6;
/** A caught horse stumbles this share of its way to the lord. */
const TUG = 0.25;

const nameColours = ['#00FF2A', '#00FCFF', '#FF00EA', '#FFF000', '#FF0000'];

/** `pace` multiplies the horse's speed; `ticks` are the least and the most seconds that it keeps to it. */
const behaviours = [
  { percent: 40, clip: 'walk', pace: 1, ticks: [1, 3] },
  { percent: 10, clip: 'run', pace: 2, ticks: [1, 1] },
  { percent: 20, clip: 'idle3', pace: 0, ticks: [1, 1] },
  { percent: 20, clip: 'idle', pace: 0, ticks: [3, 5] },
  { percent: 10, clip: 'idle2', pace: 0, ticks: [1, 1] },
];

/** A wild horse on the field. */
export class house extends Component {
  readonly breed: RowOf<'lassohorse'>;
  hp: number;
  /** 1 walks to the left, -1 to the right. */
  private facing = chance.pick([1, -1]);
  private pace = 0;
  private ticksLeft = 1;
  private isHit = false;
  private readonly body = <puppet y={HOOFS} scale={SCALE} />;
  private readonly health = <Note name="hp" tone="cream" />;
  private readonly gauge = (
    <Art of="blank" color="#f0705c" fill="left" height={4} stretch={{ left: 10, right: 10, bottom: 2 }} />
  );
  private readonly plate: Node;

  /** `place` is the horse's index in the field's list. While `isHeld`, it stands still for the tutorial. */
  constructor({ id, num }: RanchHorse, readonly place: number, private readonly isHeld: () => boolean) {
    super();
    this.breed = G.gc.lassohorse[id];
    this.hp = num;
    this.plate = (
      <Centre
        gap="hair"
        y={PLATE}
        height={32}
        padding={[0, 10, 4, 10]}
        color={tones.ink}
        use={backing('rounded')}
      >
        <Line size="note" tone="cream" colour={nameColours[this.breed.quality - 1]}>{this.breed.name}</Line>
        {this.health}
        {this.gauge}
      </Centre>
    );
  }

  putOn(field: Node, { x, y }: Point, arrives: boolean): this {
    const node = field.addChild(
      <node name="horse" x={x} y={y} width={170} height={130} use={this}>
        {this.body}
        {this.plate}
      </node>,
    );
    if (arrives) playOnce(node, effectPaths.arrival, { y: HOOFS / 2 });
    this.puppet.load(g_heroRes[0].spinePath, (puppet) => {
      puppet.setSkin(G.gc.mount[this.breed.id].skinID);
      this.roll();
    });
    this.drawHealth();
    this.update(0);
    return this;
  }

  private get puppet(): Puppet {
    return this.body.require(Puppet);
  }

  isMetAt({ x, y }: Point): boolean {
    return this.hp > 0 && Math.abs(x - this.node.x) <= REACH.x && Math.abs(y - this.node.y) <= REACH.y;
  }

  /** Marks the horse that a throw would meet now, and lets the plates of the others step back. */
  setAimedAt(target: house | undefined): void {
    this.plate.scale = target === this ? 1.2 : 1;
    this.body.color = target === this ? '#ffe27a' : '#ffffff';
    this.plate.opacity = target && target !== this ? 90 : 255;
  }

  /** Called once a second. When the horse's time is up, it begins to do something else. */
  tick(): void {
    if (--this.ticksLeft <= 0 && !this.isHit) this.roll();
  }

  override update(seconds: number): void {
    const { node } = this;
    if (this.isHeld() && this.pace > 0) this.roll();
    node.x -= this.facing * this.pace * this.breed.movespeed * seconds;
    if (node.x * this.facing <= -TURNING_POINT) this.facing = -this.facing;
    this.body.scaleX = -this.facing * SCALE;
    const room = (VIEW.width - this.plate.width) / 2 - MARGIN;
    this.plate.x = clamp(node.x, -room, room) - node.x;
  }

  /** Takes over the health that a rope has left the horse, which then bolts, or is pulled towards the lord. */
  takeHit(hp: number, lord: Point): void {
    this.hp = Math.max(0, hp);
    this.isHit = true;
    this.pace = 0;
    this.ticksLeft = 2;
    this.drawHealth();
    if (this.hp === 0) {
      const { node } = this;
      const way = { x: TUG * (lord.x - node.x), y: TUG * (lord.y - node.y) };
      playOnce(node, effectPaths.capture);
      tween(node).jumpBy(0.45, way, 40).start();
    }
    const entry = this.puppet.setAnimation(0, this.hp > 0 ? 'behit' : 'die');
    if (entry) entry.onComplete = () => this.hp > 0 ? this.bolt() : this.node.destroy();
  }

  private bolt(): void {
    this.isHit = false;
    this.act('run', 2);
  }

  private roll(): void {
    if (this.isHeld()) return this.act('idle', 0);
    const { clip, pace, ticks: [least, most] } = chance.weighted(behaviours, ({ percent }) => percent);
    this.ticksLeft = chance.int(least, most);
    this.act(clip, pace);
  }

  private act(clip: string, pace: number): void {
    this.pace = pace;
    if (this.puppet.getCurrent()?.name !== clip) this.puppet.setAnimation(0, clip, true);
  }

  private drawHealth(): void {
    this.gauge.setProgress(this.hp / this.breed.hp);
    this.health.setString(`HP:${this.hp}`);
  }
}
