/** The frame of the windows that ask how many of an item the player buys. */
import type { Node } from '#engine';
import {
  Centre,
  Column,
  Dialog,
  type FrameProps,
  ItemCell,
  Line,
  nameOfItem,
  Prose,
  Row,
  setCell,
  Stepper,
} from '#kit';
import { G } from '../G.ts';

/** The nodes that such a window's prefab must bind: the goods, and what changes or confirms their quantity. */
export const quantityNames = [
  'propIcon',
  'name',
  'describe',
  'Putnum',
  'btn_sub',
  'btn_add',
  'btn_true',
  'btn_cancel',
] as const;

/** A dialog with the goods and a stepper. Its children state the price and have the button "btn_true". */
export const QuantityDialog = ({ children, ...frame }: FrameProps) => (
  <Dialog close="btn_cancel" {...frame}>
    <Row gap="medium">
      <ItemCell name="propIcon" size="large" />
      <Column gap="hair" grow={1}>
        <Line name="name" tone="strong" />
        <Prose name="describe" />
      </Column>
    </Row>
    <Centre>
      <Stepper field="Putnum" placeholder="请输入数量" />
    </Centre>
    {children}
  </Dialog>
);

export function setGoods(
  { propIcon, name, describe }: Record<'propIcon' | 'name' | 'describe', Node>,
  itemType: number,
): void {
  setCell(propIcon, [itemType, 0]);
  name.setString(nameOfItem(itemType));
  describe.setString(G.gc.Item[itemType]?.Introduce ?? '');
}
