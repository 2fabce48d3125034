/*
 * Lays out the purchase dialog: the item's icon beside its name and description, then a stepper, a
 * note and a single buy key.
 */
import { definePrefab } from '#engine';
import { Centre, Column, Dialog, ItemCell, Key, Keys, Line, Note, Prose, Row, Stepper } from '#kit';

/**
 * Some of the listed names reach the tree through other props than name: buyLb through titleName,
 * btn_cancel through close, input through field.
 */
export const buyPrefab = definePrefab(
  'prefab/global/buy',
  [
    'buyLb',
    'wpIcon',
    'name',
    'describe',
    'input',
    'buyRestrict',
    'btn_sub',
    'btn_add',
    'btn_true',
    'btn_cancel',
  ],
  () => (
    <Dialog title="" titleName="buyLb" close="btn_cancel">
      <Row gap="medium">
        <ItemCell name="wpIcon" size="large" />
        <Column gap="hair" grow={1}>
          <Line name="name" tone="strong" />
          <Prose name="describe" />
        </Column>
      </Row>
      <Centre>
        <Stepper field="input" />
      </Centre>
      <Note name="buyRestrict" align="center" />
      <Keys>
        <Key name="btn_true" size="large" price={[2, 0]}>购买</Key>
      </Keys>
    </Dialog>
  ),
);
