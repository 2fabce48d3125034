import type { GeneralRow } from '#content/tables/generals/types';
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import { type Node, Puppet, tween } from '#engine';
import { Art, Flag, GeneralCard } from '#kit';
import { lightOf } from '../Deck.tsx';
import { lightPaths } from './prefetch.ts';

const HALF_A_TURN = 0.1;
/** The width of the card for which the lights are drawn. */
const LIT_WIDTH = 142;
const LEGEND = 5;

/** One card of a draw. It lies face down until it is turned. */
export class DrawnCard {
  readonly node: Node;
  private readonly back: Node;
  private readonly face: Node;
  private readonly body: Node;
  private readonly omen: Node;

  /** `lights` is a layer beneath all cards, for the lights that last. */
  constructor(
    readonly general: GeneralRow,
    isNew: boolean,
    size: 'large' | 'huge',
    private readonly lights: Node,
  ) {
    const { id, quality } = general;
    this.face = <GeneralCard size={size} of={{ id, stars: quality, nation: true }} active={false} />;
    if (isNew) this.face.addChild(<Flag name="new" scale={size === 'huge' ? 1.8 : 1.2}>新</Flag>);
    const { width, height } = this.face;
    this.back = <sprite frame="image/recruit/cardBack" width={width} height={height} />;
    this.omen = <Art of="glow" size={2.1 * height} color={lightOf(quality)} opacity={0} />;
    this.body = <node>{this.back}{this.face}</node>;
    this.node = <node name="card">{this.omen}{this.body}</node>;
  }

  /** A great general cannot lie still: light leaks from under his card, and it rattles. */
  stir(): void {
    if (this.general.quality < LEGEND) return;
    const swing = this.general.quality - 3;
    tween(this.omen).to(0.25, { opacity: 255 }).start();
    tween(this.body).to(0.05, { angle: swing }).to(0.05, { angle: -swing }).repeatForever().start();
  }

  /** Turns the card over after `delay`; `shown` runs at the moment when its face comes up. */
  turn(delay: number, shown: () => void): void {
    const { body, back, face } = this;
    const leap = this.general.quality < LEGEND ? 1.08 : 1.3;
    tween(this.node).delay(delay).call(() => {
      vv.gameMgr.playEffect(g_audios.fanka);
      body.stopAllActions();
      body.angle = 0;
      tween(body).to(HALF_A_TURN, { scaleX: 0, scaleY: leap }, 'quadIn').call(() => {
        back.active = this.omen.active = false;
        face.active = true;
        this.shine();
        shown();
      }).to(HALF_A_TURN, { scaleX: leap }, 'quadOut').to(0.3, { scaleX: 1, scaleY: 1 }, 'backInOut').start();
    }).start();
  }

  private shine(): void {
    const { node, general: { quality } } = this;
    const look = `t${quality - 2}`;
    const scale = this.face.width / LIT_WIDTH;
    node.zIndex = quality;
    if (quality > 3) {
      this.lights.addChild(
        <puppet
          name="pzEffect"
          path={lightPaths.glow}
          skin={look}
          clip="animation"
          {...node.position}
          scale={scale}
        />,
      );
    }
    const burst = node.addChild(<puppet name="fankaEffect" scale={scale} />);
    burst.require(Puppet).load(lightPaths.turning, (puppet) => {
      puppet.onComplete = () => burst.destroy();
      puppet.setAnimation(0, look);
    });
    if (quality >= LEGEND) vv.gameMgr.playEffect(quality > LEGEND ? g_audios.mythicCard : g_audios.levelup);
  }
}
