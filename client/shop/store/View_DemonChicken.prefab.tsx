import { definePrefab, Prefab } from '#engine';
import { Art, Board, Button, Centre, Column, Flag, Line, List, Note, Speech, Tab, Tabs } from '#kit';

export const topUpPrefab = definePrefab('prefab/ui/shop/ViewDemonChicken', [
  'tab_jade',
  'tab_voucher',
  'words',
  'list',
], () => (
  <Column width={608} stretch>
    <Tabs name="changebtn">
      <Tab name="tab_jade">妖鸡玉</Tab>
      <Tab name="tab_voucher">代金券</Tab>
    </Tabs>
    <Speech name="words" general={15} />
    <List name="list" across={3} />
  </Column>
));

export const buyitem = new Prefab(['title', 'picture', 'amount', 'bonus', 'btn_buy', 'terms'], () => (
  <Board column width={194} gap="hair" padding={[16, 12]}>
    <Line name="title" size="body" align="center" />
    <Centre height={220} padding={[44, 0, 0, 0]}>
      <Art of="glow" size={170} color="#fff6df" floating />
      <sprite name="picture" width={166} height={150} sizing="contain" />
    </Centre>
    <Line name="amount" size="headline" tone="strong" align="center" />
    <Button name="btn_buy" size="small" />
    <Note name="terms" align="center" />
    <Flag name="bonus" stretch={{ left: -8, top: 58 }} />
  </Board>
));
