import { QuantityDialog, quantityNames } from '#core/dialogs/index';
import { definePrefab } from '#engine';
import { Button, Buttons, Note } from '#kit';
import { itemType } from '#rules/items';

export const buyPrefab = definePrefab(
  'prefab/global/buy',
  [...quantityNames, 'buyLb', 'buyRestrict'],
  () => (
    <QuantityDialog title="" titleName="buyLb">
      <Note name="buyRestrict" align="center" />
      <Buttons>
        <Button name="btn_true" size="large" price={[itemType.yxCoin, 0]}>购买</Button>
      </Buttons>
    </QuantityDialog>
  ),
);
