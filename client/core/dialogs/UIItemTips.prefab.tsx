/*
 * Lays out a bubble over a stretched `block`, which comes first so that it lies behind the bubble
 * and takes the taps beside it. `UIItemTips` moves `bg_tip` once the layout has given it a height.
 */
import { definePrefab } from '#engine';
import { backing, Column, gaps, ItemCell, Line, Prose, Row, Veil } from '#kit';

export const itemTipsPrefab = definePrefab(
  'prefab/uipre/UIItemTips',
  ['block', 'bg_tip', 'prop', 'name', 'tips'],
  () => (
    <Veil shade={0}>
      <node name="block" stretch button={1} />
      <Column name="bg_tip" width={400} gap="small" padding={gaps.medium + 4} use={backing('glass')}>
        <Row gap="medium">
          <ItemCell name="prop" size="small" />
          <Line name="name" size="headline" tone="cream" grow={1} lines={2} />
        </Row>
        <Prose name="tips" tone="cream" />
      </Column>
    </Veil>
  ),
);
