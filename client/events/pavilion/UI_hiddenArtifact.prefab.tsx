/*
 * Lays out the pavilion screen: the hall with its cabinet behind, then the timer, the boards for
 * the grand prize and the ruler, the side buttons and the automatic switch. Nothing here reads the
 * record; the screen fills in the nodes it finds by the listed names.
 */
import { definePrefab } from '#engine';
import {
  Art,
  Bar,
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  ItemCell,
  Line,
  Note,
  RedDot,
  Row,
  ScenePage,
  SideButton,
  Spring,
  Timer,
} from '#kit';
import { Cabinet } from './Cabinet.tsx';
import { KEY, TOKEN } from './record.ts';

const Hall = () => (
  <sprite frame="image/pavilion/hall">
    <Cabinet name="cabinet" y={-100} />
  </sprite>
);

/**
 * The plus sign and the prize cell share one frame, and the screen shows exactly one of them,
 * depending on whether a prize is chosen.
 */
const UltimateBoard = () => (
  <Board name="btn_choose" button={0.97} grow={1}>
    <Art of="board_deep" width={96} height={96}>
      <Art name="add" of="round_jade" scale={0.8}>
        <Art of="sign_plus" y={2} />
      </Art>
      <ItemCell name="ultimate" size="small" />
    </Art>
    <Column gap="hair" grow={1}>
      <Line tone="strong">本层终极大奖</Line>
      <Note name="choiceHint" />
    </Column>
  </Board>
);

/**
 * The number is how many rulers the player has; the bar shows the points gathered towards
 * RULER_POINTS.
 */
const RulerBoard = () => (
  <Board name="btn_ruler" button={0.97} width={316}>
    <sprite frame="pavilion/ruler" />
    <Column gap="hair" grow={1}>
      <Row gap="hair">
        <Line grow={1}>寻龙尺</Line>
        <Line name="rulers" tone="strong" />
      </Row>
      <Bar name="gauge" />
    </Column>
    <RedDot name="rulerRed" quiet />
  </Board>
);

/**
 * The cells aren't listed, because all 25 share the name btn_cell. The screen reaches them by
 * position through the cabinet. The stop button starts hidden and trades places with the automatic
 * one.
 */
export const pavilionPrefab = definePrefab(
  'prefab/ui/hiddenArtifact/UIhiddenArtifact',
  [
    'title',
    'timeLb',
    'cabinet',
    'ultimate',
    'add',
    'choiceHint',
    'rulers',
    'gauge',
    'rulerRed',
    'taskRed',
    'btn_back',
    'btn_wanfa',
    'btn_choose',
    'btn_ruler',
    'btn_task',
    'btn_buy',
    'btn_shop',
    'btn_auto',
    'btn_stop',
  ],
  () => (
    <ScenePage
      title="藏宝阁"
      titleName="title"
      scene={<Hall />}
      purse={[KEY, TOKEN]}
      help="btn_wanfa"
      gap="small"
    >
      <Centre padding={[0, 0, 16, 0]}>
        <Timer name="timeLb" />
      </Centre>
      <Row>
        <UltimateBoard />
        <RulerBoard />
      </Row>
      <Spring />
      <Note tone="cream" align="center">每开启1个格子消耗1个玄黄密钥</Note>
      <Centre gap="huge" padding={[8, 0]}>
        <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
        <SideButton name="btn_buy" icon="gift">礼包</SideButton>
        <SideButton name="btn_shop" icon="shop">商店</SideButton>
      </Centre>
      <Buttons>
        <Button name="btn_auto" size="large">一键开启</Button>
        <Button name="btn_stop" size="large" colour="red" active={false}>关闭自动</Button>
      </Buttons>
    </ScenePage>
  ),
);
