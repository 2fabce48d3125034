import type { Node, NodeProps } from '#engine';
import { Centre, NamedCell, setChildren } from '#kit';
import type { AwardPair } from '#rules/items';

/** The few things that an offer holds, large and with their names. */
export const Prizes = (props: NodeProps) => <Centre gap="small" height={178} {...props} />;

export function setPrizes(prizes: Node, items: readonly AwardPair[]): void {
  setChildren(prizes, items.map((item) => <NamedCell size="large" width={170} item={item} />));
}
