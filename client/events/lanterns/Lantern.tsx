/** One of the fifteen lanterns. Its clips: a1 dark, a2 catching light, a3 lit, a4 going out. */
import { G } from '#core/G';
import { type Node, Puppet, tween } from '#engine';
import { ItemCell, popIn, setCell } from '#kit';
import { playToy } from '#shared/activity/index';

export const LANTERN_PUPPET = 'skeleton_data/denglong';
export const ACROSS = 5;
const LIT_SCALE = 1.2;

export const Lantern = ({ index }: { index: number }) => (
  <node name="lantern" x={(index % ACROSS - 2) * 140} y={(1 - Math.floor(index / ACROSS)) * 196}>
    <puppet name="paper" path={LANTERN_PUPPET} />
    <ItemCell name="prize" size="tiny" active={false} />
  </node>
);

export const isLit = (lantern: Node): boolean => lantern.nameMap().prize.active;

/** Lights or darkens a lantern. `prizeId` is a row of `gdactivity`, or 0 for a dark one. */
export function setLantern(lantern: Node, prizeId: number): void {
  const { paper, prize } = lantern.nameMap();
  const row = G.gc.gdactivity[prizeId];
  const puppet = paper.require(Puppet);
  const clip = prizeId ? 'a3' : 'a1';
  if (prizeId) setCell(prize, [row.goodsId, row.goodsNum]);
  if (!puppet.getCurrent() || prize.active !== prizeId > 0) puppet.setAnimation(0, clip, true);
  prize.active = prizeId > 0;
  lantern.scale = prizeId ? LIT_SCALE : 1;
}

export function kindle(lantern: Node, prizeId: number): void {
  setLantern(lantern, prizeId);
  playToy(lantern.nameMap().paper, 'a2', 'a3');
  popIn(lantern.nameMap().prize);
  lantern.scale = 1;
  tween(lantern).to(0.7, { scale: LIT_SCALE }, 'elasticOut').start();
}

export function putOut(lantern: Node): void {
  setLantern(lantern, 0);
  playToy(lantern.nameMap().paper, 'a4', 'a1');
}
