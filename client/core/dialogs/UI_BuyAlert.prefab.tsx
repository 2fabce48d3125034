import { definePrefab } from '#engine';
import {
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  Dialog,
  ItemCell,
  Line,
  Note,
  Prose,
  Row,
  Stepper,
} from '#kit';

export const buyAlertPrefab = definePrefab(
  'prefab/ui/zhaomu/UIBuyAlert',
  [
    'propIcon',
    'name',
    'describe',
    'Putnum',
    'btn_sub',
    'btn_add',
    'icon',
    'price',
    'held',
    'btn_true',
    'btn_cancel',
  ],
  () => (
    <Dialog title="购买" close="btn_cancel">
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
      <Board kind="deep" gap="hair">
        <Note>合计</Note>
        <sprite name="icon" width={44} height={44} sizing="contain" />
        <Line name="price" size="headline" />
        <Note name="held" align="right" grow={1} />
      </Board>
      <Buttons>
        <Button name="btn_true" size="large">购买</Button>
      </Buttons>
    </Dialog>
  ),
);
