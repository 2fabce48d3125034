import type { LordPicture } from '#content/art/lord/window';
import type { Node, NodeProps } from '#engine';
import { Button, type ButtonProps } from '#kit';

export const lordArt = (name: LordPicture) => `lord/${name}`;

export const LordIcon = ({ of, size, ...props }: NodeProps & { of: LordPicture; size: number }) => (
  <sprite frame={lordArt(of)} width={size} height={size} {...props} />
);

/** A key with a price in skill points, which are no item. The amount is the node "cost". */
export function PointKey(props: Omit<ButtonProps, 'price'>): Node {
  const key = <Button price={[1, 1]} {...props} />, { prop, num } = key.nameMap();
  prop.setSpriteFrame(lordArt('point'));
  num.name = 'cost';
  return key;
}
