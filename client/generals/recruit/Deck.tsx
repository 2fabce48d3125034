/** The deck from which cards are drawn, and the light that gathers in it. */
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import { type Node, type NodeProps, Puppet, tween } from '#engine';
import { Art, night } from '#kit';

export const DECK = 'skeleton_data/kaAni';
export const DRAW_SECONDS = 1.5;

const LEAST_QUALITY = 3;
const lights = ['#6db8ff', '#c07bff', '#ffa03c', '#ff4a3a', '#ffd84a'];

export const lightOf = (quality: number): string => lights[quality - LEAST_QUALITY];

export function Deck(props: NodeProps): Node {
  const cards = <puppet name="fan" />;
  cards.require(Puppet).load(DECK, (puppet) => {
    puppet.setAnimation(0, 'appear');
    puppet.addAnimation(0, 'loop', true);
  });
  return <node {...props}>{cards}</node>;
}

/** A spark that is sucked into the middle, again and again. */
function mote(_: unknown, i: number): Node {
  const angle = i * 2.4;
  const reach = 330 + (i * 53) % 170;
  const spark = <Art of="spark" opacity={0} />;
  tween(spark).delay(i * 0.02).append(
    tween().during(0.45, (share) => {
      spark.setPosition(Math.cos(angle) * reach * (1 - share), Math.sin(angle) * reach * (1 - share));
      spark.opacity = 255 * Math.min(1, 4 * share);
      spark.scale = 1.8 - share;
    }, 'quadIn').repeat(3),
  ).start();
  return spark;
}

/** The deck shakes, and its light climbs through the colours as far as the best card of the draw. */
export function playDraw(deck: Node, best: number): void {
  const puppet = deck.getChildByName('fan')?.require(Puppet);
  if (puppet?.hasClip('click')) {
    puppet.setAnimation(0, 'click');
    puppet.addAnimation(0, 'loop', true);
  }
  vv.gameMgr.playEffect(g_audios.chouka);
  vv.gameMgr.playEffect(g_audios.drumroll);

  const rays = <Art of="rays" size={1500} opacity={150} />;
  const pieces = [rays, <Art of="glow" size={900} opacity={220} />, ...Array.from({ length: 22 }, mote)];
  const light = deck.addChild(
    <node zIndex={-1} scale={0.3}>
      {pieces}
      <Art of="glow" size={520} color="#fff6df" />
    </node>,
  );
  const dusk = deck.addChild(
    <Art of="blank" color={night} opacity={0} width={800} height={2400} zIndex={-2} />,
  );
  tween(dusk).to(0.3, { opacity: 215 }).delay(DRAW_SECONDS - 0.3).to(0.2, { opacity: 0 }).destroyNode()
    .start();
  tween(rays).by(DRAW_SECONDS, { angle: -200 }, 'quadIn').start();
  const climb = tween(light);
  for (let quality = LEAST_QUALITY; quality <= best; quality++) {
    climb.call(() => {
      for (const piece of pieces) piece.color = lightOf(quality);
      if (quality > LEAST_QUALITY) vv.gameMgr.playEffect(g_audios.daojishi);
    }).to(0.32, { scale: 0.7 + 0.22 * (quality - LEAST_QUALITY) }, 'backOut');
  }
  climb.start();
  tween(light).delay(DRAW_SECONDS).to(0.2, { opacity: 0 }).destroyNode().start();
}

/** Lights up the whole view. The sheet is gone at once, since half of it looks grey; the glare lingers. */
export function flash(over: Node, colour = '#fff6df', opacity = 255): void {
  const sheet = over.addChild(<Art of="blank" color={colour} opacity={opacity} stretch zIndex={10} />);
  tween(sheet).delay(0.04).to(0.1, { opacity: 0 }).destroyNode().start();
  const glare = over.addChild(
    <Art of="glow" size={2400} y={120} color={colour} opacity={opacity} zIndex={10} />,
  );
  tween(glare).to(0.4, { scale: 0.2, opacity: 0 }, 'quadIn').destroyNode().start();
}
