import { definePrefab, Prefab } from '#engine';
import {
  Awards,
  Board,
  Button,
  Buttons,
  Column,
  Icon,
  Keeper,
  Line,
  List,
  Note,
  Page,
  Poster,
  RedDot,
  Tab,
  Tabs,
} from '#kit';
import { itemType } from '#rules/items';

export const mailPrefab = definePrefab(
  'prefab/uipre/UIEmail',
  [
    'btn_xtyj',
    'btn_yxgg',
    'mailRed',
    'noticeRed',
    'xtyj',
    'yxgg',
    'mails',
    'buttons',
    'btn_delAll',
    'btn_getAll',
  ],
  () => (
    <Page title="邮件" purse={[itemType.coin, itemType.yxCoin]} height={1380} gap="small">
      <Poster colour="blue" title="飞鸡传书" words={'从来不丢信。\n丢过的，都是别人写的。'}>
        <Keeper frame="mail/courier" y={-96} />
      </Poster>
      <Tabs>
        <Tab name="btn_xtyj" red="mailRed">系统邮件</Tab>
        <Tab name="btn_yxgg" dot="noticeRed">游戏公告</Tab>
      </Tabs>
      <Column name="xtyj" grow={1}>
        <List
          name="mails"
          empty={{ title: '暂时没有邮件', words: '连鸡都懒得写信。去打两关，自然有人惦记。' }}
        />
        <Note align="center">邮件最多保存30天，过期系统会自动删除</Note>
        <Buttons name="buttons">
          <Button name="btn_delAll" colour="red">删除已领</Button>
          <Button name="btn_getAll" colour="jade">一键领取</Button>
        </Buttons>
      </Column>
      <List name="yxgg" empty={{ title: '暂时没有公告', words: '天下太平，连鸡都在打盹。' }} />
    </Page>
  ),
);

export const letterRow = new Prefab(['sealed', 'sealedRed', 'opened', 'title', 'age', 'items'], () => (
  <Board name="letter" height={104} gap="medium" button={0.98}>
    <Icon name="sealed" of="mail" size={60} color="#ffd98a">
      <RedDot name="sealedRed" active />
    </Icon>
    <Icon name="opened" of="mailOpen" size={60} opacity={140} />
    <Column gap="none" grow={1}>
      <Line name="title" mayCut />
      <Note name="age" />
    </Column>
    <Awards name="items" size="tiny" most={3} />
  </Board>
));
