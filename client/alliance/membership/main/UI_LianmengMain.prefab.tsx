/*
 * Lays out the alliance's main window and the rows of its lists. The four tabs belong to the
 * overview, the management, the applications and the history, which all stand in one tree, so the
 * code that drives the window must show one and hide the others. The page classes get the bound
 * nodes and fill them by name. Rows are separate prefabs, and those for people share `MemberLine`,
 * which `setMemberLine` fills.
 */
import { definePrefab, Prefab } from '#engine';
import {
  Art,
  Bar,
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
  Prose,
  RoundButton,
  Row,
  Segment,
  Segments,
  Showcase,
  Tab,
  Tabs,
  Tag,
} from '#kit';
import { THRESHOLD_DIGITS } from '#rules/alliance/membership';
import { AllianceFlag } from '#shared/alliance/index';
import { MemberLine } from './MemberLine.tsx';

/**
 * Leaving, dissolving and signing in stand side by side here, with no regard to who may do what;
 * that is for the code behind the buttons. The dot of the sign-in button gets its node name
 * through `red`. A long notice is held to three lines.
 */
const Overview = () => (
  <Column name="overview" gap="small" grow={1}>
    <Art of="plate_blue" width={608} height={200}>
      <Row gap="medium" padding={[12, 24]} stretch>
        <AllianceFlag name="flag" height={168} />
        <Column gap="hair" grow={1}>
          <Row>
            <Line name="leagueName" size="title" tone="gold" grow={1} />
            <Button name="btn_rename" size="small" width={110} colour="jade">改名</Button>
          </Row>
          <Row>
            <Tag name="level" colour="jade" />
            <Note name="number" tone="cream" grow={1} />
            <Note tone="cream">成员</Note>
            <Line name="people" tone="cream" />
          </Row>
          <Bar name="exp" colour="amber" />
        </Column>
      </Row>
    </Art>
    <Board kind="deep" height={132}>
      <Prose name="notice" tone="ink" lines={3} grow={1} mayCut />
      <Button name="btn_notice" size="small" width={110} colour="blue">公告</Button>
    </Board>
    <List name="members" gap="hair" />
    <Buttons>
      <Button name="btn_exit" colour="red">退出</Button>
      <Button name="btn_dissolve" colour="red">解散</Button>
      <Button name="btn_signIn" colour="jade" red="red_signIn">签到</Button>
    </Buttons>
  </Column>
);

/**
 * `PostsPage` drives these nodes. It shows the `threshold` row under the approval rule alone, and
 * disables the arrows at the first and last rule. The length of the number is limited by the same
 * rules module that holds the join rules.
 */
const Posts = () => (
  <Column name="posts" gap="small" grow={1}>
    <List name="managed" gap="hair" />
    <Board kind="deep" column>
      <Row>
        <RoundButton name="btn_left" sign="back" />
        <Line name="rule" size="headline" align="center" grow={1} />
        <RoundButton name="btn_right" sign="next" />
      </Row>
      <Row name="threshold">
        <Note>战力限制</Note>
        <Field name="minPower" maxLength={THRESHOLD_DIGITS} grow={1} />
        <Button name="btn_threshold" size="small" colour="blue">修改</Button>
      </Row>
    </Board>
    <Buttons>
      <Button name="btn_kick" colour="red">请离</Button>
      <Button name="btn_appoint">任命</Button>
    </Buttons>
  </Column>
);

/**
 * One page for backgrounds and emblems. The showcase itself bears the name `partName`, and
 * `FlagPage` writes the caption and the part's name to it. Twelve parts at four across make three
 * rows.
 */
const Flags = () => (
  <Column name="flags" gap="small" grow={1}>
    <Showcase name="partName" colour="blue" height={330} caption="">
      <AllianceFlag name="preview" height={234} y={28} />
    </Showcase>
    <List name="parts" across={4} />
    <Buttons>
      <Button name="btn_flag">修改</Button>
    </Buttons>
  </Column>
);

/**
 * Three segments but two pages: background and emblem both use `Flags`, with `FlagPage.show` given
 * the kind.
 */
const Management = () => (
  <Column name="management" gap="small" grow={1}>
    <Segments>
      <Segment name="tab_posts">成员管理</Segment>
      <Segment name="tab_background">军旗背景</Segment>
      <Segment name="tab_emblem">军旗纹饰</Segment>
    </Segments>
    <Posts />
    <Flags />
  </Column>
);

/**
 * The heading has no text of its own and must be filled along with the list. The two buttons at
 * the bottom concern the whole list, those in a row a single applicant.
 */
const Applications = () => (
  <Column name="applications" grow={1}>
    <Heading name="requestCount" />
    <List name="requests" empty={{ title: '暂无申请', words: '门口很安静。酒香不怕巷子深，再等等。' }} />
    <Buttons>
      <Button name="btn_refuseAll" colour="red">删除所有</Button>
      <Button name="btn_acceptAll" colour="jade">一键通过</Button>
    </Buttons>
  </Column>
);

// dprint-ignore
export const mainPrefab = definePrefab(
  'prefab/ui/lianmeng/UILianmengMain',
  [
    'sm', 'tab_overview', 'tab_management', 'tab_applications', 'tab_history', 'red_applications',
    'overview', 'flag', 'leagueName', 'level', 'number', 'people', 'exp', 'notice', 'members',
    'btn_rename', 'btn_notice', 'btn_exit', 'btn_dissolve', 'btn_signIn', 'red_signIn',
    'management', 'tab_posts', 'tab_background', 'tab_emblem',
    'posts', 'managed', 'btn_left', 'rule', 'btn_right', 'threshold', 'minPower', 'btn_threshold',
    'btn_kick', 'btn_appoint', 'flags', 'partName', 'preview', 'parts', 'btn_flag',
    'applications', 'requestCount', 'requests', 'btn_refuseAll', 'btn_acceptAll', 'history',
  ],
  () => (
    <Page title="聚义厅" help="sm" gap="small">
      <Tabs>
        <Tab name="tab_overview">总览</Tab>
        <Tab name="tab_management">管理</Tab>
        <Tab name="tab_applications" dot="red_applications">申请</Tab>
        <Tab name="tab_history">记录</Tab>
      </Tabs>
      <Overview />
      <Management />
      <Applications />
      <List name="history" gap="hair" />
    </Page>
  ),
);

/**
 * Derived from the prefab's list of names, so a node added there becomes known to the pages, and a
 * name removed there fails to compile where it is still used.
 */
export type MainNodes = ReturnType<typeof mainPrefab.bind>;

/**
 * Naming `line` is enough, as `setMemberLine` finds the nodes inside it by itself.
 */
export const memberRow = new Prefab(['line'], () => (
  <Board name="member">
    <MemberLine />
  </Board>
));

/**
 * `PostsPage` builds the toggles' names from "post_" and the keys `president`, `vice` and
 * `member`, so these must agree. The whole board can be tapped to select the member, and the tick
 * stands at the right end of his line.
 */
export const managedRow = new Prefab(['line', 'chosen', 'post_president', 'post_vice', 'post_member'], () => (
  <Board name="managedMember" column gap="none" padding={[12, 20, 4, 20]} button={1}>
    <Row>
      <MemberLine>
        <Art name="chosen" of="tick" size={44} />
      </MemberLine>
    </Row>
    <Segments>
      <Segment name="post_president">盟主</Segment>
      <Segment name="post_vice">副盟主</Segment>
      <Segment name="post_member">成员</Segment>
    </Segments>
  </Board>
));

/**
 * The buttons are passed as children of the line, which puts them at its right end.
 */
export const requestRow = new Prefab(['line', 'btn_refuse', 'btn_accept'], () => (
  <Board name="request" padding={12}>
    <MemberLine>
      <Button name="btn_refuse" size="small" width={100} colour="red">拒绝</Button>
      <Button name="btn_accept" size="small" width={100} colour="jade">同意</Button>
    </MemberLine>
  </Board>
));

/**
 * The tick is anchored to the top right corner by `stretch`. `FlagPage` switches it on for the
 * part on the present flag, while the board's look shows the one being tried.
 */
export const partCell = new Prefab(['picture', 'title', 'current'], () => (
  <Board name="part" column gap="hair" width={142} padding={[12, 6]} button={0.95}>
    <Centre>
      <sprite name="picture" width={110} height={128} sizing="contain" />
    </Centre>
    <Line name="title" align="center" />
    <Art name="current" of="tick" size={40} stretch={{ right: 2, top: 2 }} />
  </Board>
));

/**
 * A deed too long for the line may be cut; the time stands above it in a label of its own.
 */
export const historyRow = new Prefab(['time', 'deed'], () => (
  <Board name="historyLine" gap="medium">
    <Art of="diamond" />
    <Column gap="none" grow={1}>
      <Note name="time" />
      <Line name="deed" size="body" mayCut />
    </Column>
  </Board>
));
