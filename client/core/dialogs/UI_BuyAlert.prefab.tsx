import { definePrefab } from '#engine';
import {
  backing,
  Button,
  Buttons,
  Centre,
  Column,
  Dialog,
  ItemCell,
  Line,
  night,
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
      <Row gap="hair" padding={[12, 20]} color={night} use={backing('rounded')}>
        <Note size="body" tone="cream">合计</Note>
        <sprite name="icon" width={44} height={44} sizing="contain" />
        <Line name="price" size="headline" tone="cream" />
        <Note name="held" tone="cream" align="right" grow={1} />
      </Row>
      <Buttons>
        <Button name="btn_true" size="large">购买</Button>
      </Buttons>
    </Dialog>
  ),
);
