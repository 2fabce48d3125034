import type { Node, NodeProps } from '#engine';
import { partsOfFlag } from '#rules/alliance/membership';

export const flagPictures = {
  background: (id: number) => `image/lianmeng/qizi_${id}`,
  emblem: (id: number) => `image/lianmeng/huawen_${id}`,
};

/** An alliance's banner, 7 wide to 9 high. */
export const AllianceFlag = ({ height = 90, ...props }: Omit<NodeProps, 'children' | 'width'>) => (
  <sprite width={height * 7 / 9} height={height} {...props} />
);

/** Shows a flag on any sprite; `flag` is the alliance's `headIcon`. */
export function setAllianceFlag(sprite: Node, flag: string): void {
  const [background, emblem] = partsOfFlag(flag);
  const side = sprite.height * 0.46;
  sprite.setSpriteFrame(flagPictures.background(background));
  const sign = sprite.getChildByName('emblem')
    ?? sprite.addChild(<sprite name="emblem" width={side} height={side} />);
  sign.setSpriteFrame(flagPictures.emblem(emblem));
}
