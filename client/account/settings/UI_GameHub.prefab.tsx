/*
 * Lays out one window that serves both the game club and the desktop shortcut, and apart from it
 * the row for a single club task. The speech bubble, gift, steps and task list are left empty
 * here, and UI_GameHub fills them by name. Its task rows are made from the second prefab and put
 * into "tasks".
 */
import { definePrefab, Prefab } from '#engine';
import {
  Awards,
  Bar,
  Board,
  Bubble,
  Button,
  Buttons,
  Centre,
  Column,
  Figure,
  ItemCell,
  Line,
  Page,
  Showcase,
  Speech,
  Spring,
  Stamp,
  Tab,
  Tabs,
} from '#kit';

/** The host lays its own button over "btn_gameClub", three quarters down the screen. */
const HEIGHT = 1040;

/**
 * The height is fixed and either panel grows to fill it, so btn_gameClub keeps its place under the
 * host's button when the tab changes. btn_gift and the stamp "yl" share one spot, because at most
 * one of them shows at a time.
 */
export const gameHubPrefab = definePrefab('prefab/ui/setting/UIGameHub', [
  'title',
  'changebtn',
  'tab_home',
  'tab_task',
  'red',
  'taskRed',
  'panel_home',
  'words',
  'gift',
  'giftTitle',
  'layout',
  'btn_gift',
  'yl',
  'steps',
  'panel_task',
  'tasks',
  'btn_gameClub',
  'btn_back',
], () => (
  <Page title="游戏圈" titleName="title" height={HEIGHT}>
    <Tabs name="changebtn">
      <Tab name="tab_home" red="red">入圈有礼</Tab>
      <Tab name="tab_task" red="taskRed">圈内任务</Tab>
    </Tabs>
    <Column name="panel_home" grow={1} justify="center">
      <Showcase colour="jade" height={220}>
        <Figure general={3} x={-190} y={-4} width={200} height={190} />
        <Bubble name="words" width={340} x={100} />
      </Showcase>
      <Board name="gift" kind="deep" column gap="medium" padding={20}>
        <Line name="giftTitle" size="headline" tone="strong" align="center" />
        <Awards name="layout" size="large" />
        <Centre>
          <Button name="btn_gift" colour="jade">领取</Button>
          <Stamp name="yl">已领取</Stamp>
        </Centre>
      </Board>
      <Column name="steps" />
    </Column>
    <Column name="panel_task" grow={1}>
      <Column name="tasks" gap="small" />
      <Spring />
      <Speech general={3}>去圈里聊几句吧。鸡不识字，放心说。</Speech>
    </Column>
    <Buttons>
      <Button name="btn_gameClub" size="large">前往游戏圈</Button>
    </Buttons>
  </Page>
));

/**
 * Has no path of its own, since it is a part and not a screen: UI_GameHub instantiates and binds
 * one for each task. The button and the stamp share one spot here too, and the class shows one or
 * the other.
 */
export const clubTaskPrefab = new Prefab(['award', 'content', 'pro', 'btn_get', 'mr_3'], () => (
  <Board gap="medium" padding={20}>
    <ItemCell name="award" />
    <Column gap="small" grow={1}>
      <Line name="content" />
      <Bar name="pro" />
    </Column>
    <Centre width={150}>
      <Button name="btn_get" size="small" colour="jade">领取</Button>
      <Stamp name="mr_3">已领取</Stamp>
    </Centre>
  </Board>
));
