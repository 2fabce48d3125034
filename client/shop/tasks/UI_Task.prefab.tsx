/*
 * Lays out the task window and the two kinds of rows that its lists repeat. Both panels start
 * inactive, and the controller activates one of them when its data has been asked for. Daily and
 * achievement rows share one frame, `GoalRow`, and differ in what they place between the words and
 * the buttons. The nodes' names are the contract with the controller, which fills them in by name.
 */
import { definePrefab, type NodeProps, Prefab } from '#engine';
import { Bar, Board, Button, Column, ItemCell, Line, List, Page, Prose, Stamp, Tab, Tabs } from '#kit';
import { itemType } from '#rules/items';
import { ChestTrack } from './ChestTrack.tsx';

/**
 * The weekly track stands above today's, and each gets the name by which the controller finds its
 * `Chests` component.
 */
export const taskPrefab = definePrefab(
  'prefab/uipre/UItask',
  [
    'btn_back',
    'btn_dailyTask',
    'btn_achievementTask',
    'dailyRed',
    'achievementRed',
    'panel_dailyTask',
    'panel_achievementTask',
    'todayChests',
    'weekChests',
    'contentTask',
    'contentAch',
  ],
  () => (
    <Page title="任务" purse={[itemType.coin, itemType.yxCoin, itemType.zmCoin]} height={1260}>
      <Tabs name="changebtn">
        <Tab name="btn_dailyTask" red="dailyRed">每日任务</Tab>
        <Tab name="btn_achievementTask" red="achievementRed">成就</Tab>
      </Tabs>
      <Column name="panel_dailyTask" grow={1} active={false}>
        <Column gap="small">
          <ChestTrack name="weekChests" period="week" />
          <ChestTrack name="todayChests" period="today" />
        </Column>
        <List name="contentTask" />
        <Prose rich size="note" align="center">{'本周活跃值*每周一0点*刷新\n今日活跃值*每日0点*刷新'}</Prose>
      </Column>
      <Column name="panel_achievementTask" grow={1} active={false}>
        <List name="contentAch" />
      </Column>
    </Page>
  ),
);

/**
 * A row of a list: a picture, the words `ms` and the bar `jdt`, then what the row gives, then its buttons. `btn_qw`
 * leads to where the goal is reached.
 */
const GoalRow = ({ children, ...props }: NodeProps) => (
  <Board height={108} padding={[12, 14]} {...props}>
    <sprite name="emblem" width={60} height={60} />
    <Column gap="hair" grow={1}>
      <Line name="ms" />
      <Bar name="jdt" />
    </Column>
    {children}
    <node width={124} height={72}>
      <Button name="btn_qw" size="small" colour="blue" width={124} active={false}>前往</Button>
      <Button name="btn_lq" size="small" colour="jade" width={124}>领取</Button>
      <Stamp name="ylq">已领</Stamp>
    </node>
  </Board>
);

/**
 * The nodes that `GoalRow` gives to every row. The controller derives the type of its shared
 * drawing function from this list, so a node renamed in `GoalRow` must be renamed here too.
 */
export const goalNames = ['emblem', 'ms', 'jdt', 'btn_qw', 'btn_lq', 'ylq'] as const;

/**
 * Adds to the shared names `points`, the activity points that the task gives.
 */
export const dailyRow = new Prefab([...goalNames, 'points'], () => (
  <GoalRow name="mrtaskItem">
    <Column gap="none" width={60} align="center">
      <sprite frame="tasks/points_today" width={46} height={46} />
      <Line name="points" size="body" tone="strong" align="center" />
    </Column>
  </GoalRow>
));

/**
 * Adds `reward`, the cell of the item that the level gives. Its `btn_qw` stays inactive, as
 * `GoalRow` creates it.
 */
export const achievementRow = new Prefab([...goalNames, 'reward'], () => (
  <GoalRow name="itemAch">
    <ItemCell name="reward" size="tiny" />
  </GoalRow>
));
