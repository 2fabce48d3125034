/** What rises and flies above the field. */
import { g_audios, g_skinAtlas } from '#core/resPath';
import { vv } from '#core/vv';
import { type Node, type Point, tween } from '#engine';
import { Line } from '#kit';
import { playOnce } from '#shared/effects/Effect';

/**
 * The scene lists these paths among its resources, so an effect added here is loaded along with
 * the others.
 */
export const effectPaths = {
  arrival: 'skeleton_data/comeon',
  capture: 'skeleton_data/capture',
  counted: 'skeleton_data/cd_ok',
};

/** A word or number that rises a little, and goes. */
export function floatUp(layer: Node, { x, y }: Point, words: string | number, colour?: string): void {
  // Without a colour the property is left out altogether, so the tone decides.
  const line = (
    <Line size="title" tone="cream" align="center" x={x} y={y} {...colour && { colour }}>{words}</Line>
  );
  tween(layer.addChild(line)).by(0.5, { y: 20 }).to(0.25, { opacity: 0 }).destroyNode().start();
}

// dprint-ignore
const tokenStarts = [[50, 0], [-50, 0], [0, 50], [0, -50], [100, 0], [-100, 0], [0, 100], [0, -100], [0, 0], [0, 0]];

/** Lets tokens of a brand fly from a point of `layer` into its purse. */
export function flyBrands(
  layer: Node,
  from: Point,
  [type, count]: readonly [number, number],
  purse: Node,
): void {
  // The number of tokens only hints at the amount: 3 brands fly as 5 tokens, 8 as 7, and anything
  // above 10 as 10.
  const tokens = count <= 5 ? 5 : count <= 10 ? 7 : 10;
  // Relies on the icon being the second child of a purse.
  const icon = purse.children[1];
  // The icon lives under another parent, so its place is converted by way of world coordinates
  // into those of the layer in which the tokens fly.
  const goal = layer.toLocal(icon.toWorld({ x: 0, y: 0 }));
  const arrive = () => {
    playOnce(icon, effectPaths.counted);
    vv.gameMgr.playEffect(g_audios.levelup);
    tween(purse).to(0.05, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
  };
  tokenStarts.slice(0, tokens).forEach(([x, y], index) => {
    const token = (
      <sprite frame={`${g_skinAtlas.prop}/prop_${type}`} x={from.x + x} y={from.y + y} scale={0} />
    );
    // Tokens wait at scale 0 and set off 0.07 seconds apart; the tenth starts after 0.63 and
    // arrives at about 1.33. Each one plays the sound and bounces the purse on arrival.
    tween(layer.addChild(token)).delay(0.07 * index).set({ scale: 0.5 }).to(0.7, goal, 'sineIn').call(arrive)
      .destroyNode().start();
  });
}
