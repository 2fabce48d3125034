/*
 * Lays out the chest page: the cave with its chests, the preview strips, the cost of the next box
 * and the buttons. It sets up names and places only; the screen class fills in prizes, prices and
 * red dots through the listed nodes.
 */
import { definePrefab } from '#engine';
import {
  Button,
  Buttons,
  Centre,
  Grid,
  Line,
  Note,
  Price,
  Row,
  ScenePage,
  SideButton,
  Spring,
  Timer,
} from '#kit';
import { BOXES } from '#rules/treasureBoxes';
import { GOLD_KEY, JADE } from './record.ts';
import { Chest, Strip } from './pieces.tsx';

/**
 * A chest's place among the children of `chests` is its box number in `openList` and in requests,
 * so their order matters. `chests` sits inside `ledges` so that it can be hidden while the
 * porters, who are added to `ledges`, still run.
 */
const Cave = () => (
  <sprite frame="image/precious/cave">
    <node name="ledges" y={-90}>
      <node name="chests">{Array.from({ length: BOXES }, (_, index) => <Chest index={index} />)}</node>
    </node>
  </sprite>
);

/**
 * The prices of 1 given below are only a start: `draw` replaces them with the real ones.
 */
export const preciousPrefab = definePrefab(
  'prefab/ui/preciousDeposits/UIPreciousDeposits',
  [
    'ledges',
    'chests',
    'preview',
    'cost',
    'timeLb',
    'signRed',
    'taskRed',
    'btn_wanfa',
    'btn_daily',
    'btn_task',
    'btn_buy',
    'btn_highest',
    'btn_refresh',
    'btn_all',
  ],
  () => (
    <ScenePage
      title="妖鸡宝藏"
      ribbon="gold"
      scene={<Cave />}
      purse={[GOLD_KEY, JADE]}
      help="btn_wanfa"
      gap="small"
    >
      <Centre padding={[0, 0, 8, 0]}>
        <Timer name="timeLb" />
      </Centre>
      <Grid name="preview" across={2} gap="hair" justify="center">
        {Array.from({ length: BOXES }, Strip)}
      </Grid>
      <Spring />
      <Centre height={44}>
        <Line tone="cream">下次开启消耗</Line>
        <Price name="cost" of={[GOLD_KEY, 1]} tone="cream" />
      </Centre>
      <Centre gap="huge" padding={[8, 0]}>
        <SideButton name="btn_daily" icon="calendar" red="signRed">签到</SideButton>
        <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
        <SideButton name="btn_buy" icon="key">礼包</SideButton>
        <SideButton name="btn_highest" icon="crown">大奖</SideButton>
      </Centre>
      <Row justify="end">
        <Note tone="cream">开启全部宝藏 获得所有预览奖励</Note>
      </Row>
      <Buttons>
        <Button name="btn_refresh" size="large" colour="blue" price={[JADE, 1]}>刷新</Button>
        <Button name="btn_all" size="large" price={[GOLD_KEY, 1]}>一键全开</Button>
      </Buttons>
    </ScenePage>
  ),
);
