/*
 * Lays out the dialog that asks whether to build a floor, with a view of the workshop, its hourly
 * yield, the stone held and the price on the button. Amounts and names are blank or 0 here;
 * TCkuoj.ts fills them in by the listed names.
 */
import { g_prefabPath } from '#core/resPath';
import { definePrefab } from '#engine';
import { Amount, Board, Button, Buttons, Dialog, Fact, Heading, Note, Row, Spring } from '#kit';
import { AttrMap } from '#rules/items';
import { Workshop } from './Workshop.tsx';

export const expandPrefab = definePrefab(
  g_prefabPath.TCkuoj,
  ['floorName', 'workshop', 'hourly', 'rule', 'held', 'btn_kuoj', 'btn_back'],
  () => (
    <Dialog title="扩建">
      <Heading name="floorName" />
      <Workshop name="workshop" clips />
      <Board kind="deep" column gap="hair">
        <Row>
          <Note size="body">每小时产出</Note>
          <Spring />
          <Amount name="hourly" tone="strong" />
        </Row>
        <Fact name="held" of="现有石材" />
        <Note name="rule" />
      </Board>
      <Buttons>
        <Button name="btn_kuoj" size="large" price={[AttrMap.ztCoin.ptype, 0]}>扩建</Button>
      </Buttons>
    </Dialog>
  ),
);
