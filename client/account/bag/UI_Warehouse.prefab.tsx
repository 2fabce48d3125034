import { definePrefab, Prefab } from '#engine';
import { Board, Button, Centre, Column, ItemCell, Line, List, Note, Page, Prose, Row, Tab, Tabs } from '#kit';
import { itemType } from '#rules/items';

export const bagPrefab = definePrefab(
  'prefab/ui/warehouse/UIWarehouse',
  [
    'btn_type1',
    'btn_type4',
    'list',
    'shelf',
    'panel_info',
    'item_info',
    'name_info',
    'describe',
    'btn_use',
    'btn_open',
  ],
  () => (
    <Page title="背包" purse={[itemType.coin, itemType.yxCoin]} height={1240}>
      <Tabs>
        <Tab name="btn_type1">道具</Tab>
        <Tab name="btn_type4">礼包</Tab>
      </Tabs>
      <List
        name="list"
        across={4}
        empty={{ title: '袋子比脸还干净', words: '多打几关，妖鸡身上总能掉点什么。' }}
      />
      <node name="shelf" height={160}>
        <Board kind="deep" justify="center" stretch>
          <Note size="body">点一件东西，看看它有什么用</Note>
        </Board>
        <Board name="panel_info" kind="deep" gap="medium" stretch blocks>
          <ItemCell name="item_info" />
          <Column gap="hair" grow={1}>
            <Row>
              <Line name="name_info" />
            </Row>
            <Prose name="describe" size="note" lines={3} />
          </Column>
          <Button name="btn_use" size="small" colour="blue" width={124}>使用</Button>
          <Button name="btn_open" size="small" colour="jade" width={124}>打开</Button>
        </Board>
      </node>
    </Page>
  ),
);

export const bagCell = new Prefab(['item', 'name'], () => (
  <Column name="btn_info" width={142} gap="hair" button>
    <Centre>
      <ItemCell name="item" />
    </Centre>
    <Line name="name" size="note" align="center" />
  </Column>
));
