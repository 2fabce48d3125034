import { definePrefab } from '#engine';
import { Button, Buttons, Centre, Column, Dialog, ItemCell, Line, Note, Prose, Row, Stepper } from '#kit';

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
      <Buttons>
        <Button name="btn_true" size="large" price={[2, 0]}>购买</Button>
      </Buttons>
    </Dialog>
  ),
);
