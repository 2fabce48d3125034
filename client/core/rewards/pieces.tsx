/** What the reward windows have in common. */
import { type Node, type NodeProps, type Point, Puppet } from '#engine';
import { Art, ItemCell, Line, nameOfItem, Rays } from '#kit';
import type { AwardPair } from '#rules/items';

export const BANNER = 'skeleton_data/effect';

/** The distance from one prize to the next, across and down. */
export const PITCH = 131;

/** The ribbon over a reward; `playBanner` starts it. */
export const Banner = ({ name }: { name: string }) => (
  <node height={110}>
    <Rays size={2200} />
    <puppet name={name} path={BANNER} />
  </node>
);

export function playBanner(banner: Node, skin?: string): void {
  const puppet = banner.require(Puppet);
  if (skin) puppet.setSkin(skin);
  puppet.setAnimation(0, 'appear');
  puppet.addAnimation(0, 'loop', true);
}

/** An item with its name below. Where it lies in a view that scrolls, its glow must stay within its pitch. */
export const Prize = (
  { item, clickable = false, glow = 170, ...props }: NodeProps & {
    item: AwardPair;
    clickable?: boolean;
    glow?: number;
  },
) => (
  <node width={PITCH} height={PITCH} {...props}>
    <Art name="eff" of="glow" size={glow} color="#ffe27a" opacity={170} y={15} />
    <ItemCell size="small" item={item} clickable={clickable} y={15} />
    <Line size="note" tone="cream" align="center" width={PITCH - 3} y={-49}>{nameOfItem(item[0])}</Line>
  </node>
);

/**
 * The place of a prize in a block around 0, 0. A single row stands in the middle; of several, the last begins at the
 * left.
 */
export function gridPlace(index: number, count: number, across: number): Point {
  const rows = Math.ceil(count / across);
  const columns = Math.min(count, across);
  return {
    x: PITCH * (index % across - (columns - 1) / 2),
    y: PITCH * ((rows - 1) / 2 - Math.floor(index / across)),
  };
}
