/*
 * Lays out the window for players without an alliance, with a page to find one and a page to found
 * one. Both pages are built at once, and the controller shows one of them by switching `joinPage`
 * and `createPage`. The rows of the search result come from a prefab of their own, which the
 * controller's table fills.
 */
import { definePrefab, Prefab } from '#engine';
import {
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  Field,
  Heading,
  Line,
  List,
  Note,
  Page,
  Poster,
  Prose,
  RoundButton,
  Row,
  Showcase,
  Spring,
  Tab,
  Tabs,
} from '#kit';
import { FOUNDING_PRICE, LONGEST_NAME, LONGEST_NOTICE } from '#rules/alliance/membership';
import { itemType } from '#rules/items';
import { AllianceFlag } from '#shared/alliance/index';
import { CountedField } from './CountedField.tsx';

/**
 * The poster takes its general by number.
 */
const LIU_BEI = 8;

// dprint-ignore
const names = [
  'title', 'tab_join', 'tab_create', 'joinPage', 'createPage', 'search', 'matches', 'btn_clear', 'btn_search',
  'btn_refresh', 'flag', 'nameBox', 'noticeBox', 'btn_create',
] as const;

/**
 * `CountedField` passes its `name` on to the field inside, so `nameBox` and `noticeBox` are the
 * inputs themselves and can be read directly. The price on the button is the same `FOUNDING_PRICE`
 * that the controller checks before it sends the request. The limits on length come from the rules
 * as well, and the counters below the boxes show them.
 */
export const joinPrefab = definePrefab(
  'prefab/ui/lianmeng/UILianmengJoin',
  names,
  () => (
    <Page title="加入联盟" titleName="title" purse={[itemType.yxCoin]} gap="small">
      <Poster colour="rose" general={LIU_BEI} title="桃园招贤" words="一个人打鸡是打鸡，一群人打鸡是事业。" />
      <Tabs>
        <Tab name="tab_join">加入联盟</Tab>
        <Tab name="tab_create">创建联盟</Tab>
      </Tabs>
      <Column name="joinPage" grow={1}>
        <Row>
          <Field name="search" placeholder="输入联盟名称或ID" maxLength={12} grow={1} />
          <RoundButton name="btn_clear" sign="cross" />
          <Button name="btn_search" size="small" colour="blue">搜索</Button>
        </Row>
        <List
          name="matches"
          empty={{ title: '没有找到联盟', words: '换个名字再找找，或者自己扯一面大旗。' }}
        />
        <Buttons>
          <Button name="btn_refresh" colour="blue">刷新</Button>
        </Buttons>
      </Column>
      <Column name="createPage" gap="small" grow={1}>
        <Showcase colour="blue" height={300}>
          <AllianceFlag name="flag" height={234} y={4} />
        </Showcase>
        <Prose rich align="center">
          {'竖起大旗，你就是*盟主*。\n签到、打BOSS、升科技，军旗以后随时可以换。'}
        </Prose>
        <Heading>联盟名称</Heading>
        <CountedField name="nameBox" placeholder="汉字、字母或数字" maxLength={LONGEST_NAME} />
        <Heading>联盟公告</Heading>
        <CountedField
          name="noticeBox"
          kind="lines"
          height={190}
          placeholder="请输入联盟公告/规定/联系方式等"
          maxLength={LONGEST_NOTICE}
        />
        <Spring />
        <Centre>
          <Button
            name="btn_create"
            size="large"
            price={{ of: itemType.yxCoin, amount: FOUNDING_PRICE, text: `×${FOUNDING_PRICE}` }}
          >
            创建
          </Button>
        </Centre>
      </Column>
    </Page>
  ),
);

/**
 * The table's `setItemFun` writes to each of the five named nodes. The button's text here is just
 * the start; it becomes "已申请" and can't be pressed once the player has applied.
 */
export const matchRow = new Prefab(['flag', 'leagueName', 'people', 'number', 'btn_apply'], () => (
  <Board name="match" gap="medium">
    <AllianceFlag name="flag" height={108} />
    <Column gap="hair" grow={1}>
      <Line name="leagueName" size="headline" />
      <Row>
        <Note>成员</Note>
        <Line name="people" tone="strong" grow={1} />
        <Note name="number" />
      </Row>
    </Column>
    <Button name="btn_apply" size="small" colour="jade">申请</Button>
  </Board>
));
