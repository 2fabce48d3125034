import { definePrefab } from '#engine';
import { Art, Button, Column, Keeper, Note, Page, Poster, Purse, Row, Spring, Tab, Tabs, Timer } from '#kit';
import { Goods } from './Goods.tsx';
import { stalls } from './stalls.ts';

/** `huobi` is the purse of the page's currency. */
export const marketPrefab = definePrefab(
  'prefab/ui/heishi/UIheis',
  [
    ...stalls.map(({ tab }) => tab),
    'poster',
    'keeper',
    'weaponsLock',
    'goods',
    'huobi',
    'btn_add',
    'time_refresh',
    'promise',
    'refreshing',
    'num_refresh',
    'btn_refresh',
    'btn_back',
  ],
  () => (
    <Page title="黑市" ribbon="plum" gap="small">
      <Poster name="poster" colour="plum" picture="market/alley" title="鸡鸣狗盗">
        <Keeper name="keeper" y={-88} />
      </Poster>
      <node height={84}>
        <Tabs name="pageBtns" stretch>{stalls.map(({ tab, label }) => <Tab name={tab}>{label}</Tab>)}</Tabs>
        <Art name="weaponsLock" of="lock" size={40} stretch={{ right: -12, top: -14 }} />
      </node>
      <Goods name="goods" empty={{ title: '货还在路上', words: '掌柜说，马上就到。' }} />
      <Row height={132} align="end">
        <Column gap="large" width={220}>
          <Purse name="huobi" plus="btn_add" />
          <Timer name="time_refresh" />
        </Column>
        <Spring />
        <Note name="promise" align="right" lines={2}>{'一件只卖一回，\n穿上就舍不得脱。'}</Note>
        <Column name="refreshing" gap="none" width={256}>
          <Note name="num_refresh" align="center" />
          <Button name="btn_refresh" colour="blue" height={92} price="video">刷新</Button>
        </Column>
      </Row>
    </Page>
  ),
);
