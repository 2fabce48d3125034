/*
 * Puts a price board and the confirming button into the frame of `QuantityDialog`. The frame
 * brings the nodes of `quantityNames` except `btn_true`, which has to stand here among the
 * children.
 */
import { definePrefab } from '#engine';
import { Board, Button, Buttons, Line, Note } from '#kit';
import { QuantityDialog, quantityNames } from './QuantityDialog.tsx';

export const buyAlertPrefab = definePrefab(
  'prefab/ui/zhaomu/UIBuyAlert',
  [...quantityNames, 'icon', 'price', 'held'],
  () => (
    <QuantityDialog title="购买">
      <Board kind="deep" gap="hair">
        <Note>合计</Note>
        <sprite name="icon" width={44} height={44} sizing="contain" />
        <Line name="price" size="headline" />
        <Note name="held" align="right" grow={1} />
      </Board>
      <Buttons>
        <Button name="btn_true" size="large">购买</Button>
      </Buttons>
    </QuantityDialog>
  ),
);
