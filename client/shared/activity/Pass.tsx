/** A pass: a ladder of grades, each with a free and a senior reward. */
import { g_DataMgr } from '#core/g_DataMgr';
import type { CellNodes } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Label, type Node, type NodeProps, Prefab } from '#engine';
import {
  Art,
  Awards,
  Bar,
  Board,
  Button,
  Buttons,
  Column,
  Line,
  type PosterProps,
  Row,
  setAwards,
  setBoard,
  setCount,
  setTone,
  Tag,
  typeSizes,
} from '#kit';
import { gradeAt, type PassClaims, type PassLane, unclaimed } from '#rules/activities';
import { claimState, takenRows } from '#rules/claims';
import type { AwardPair } from '#rules/items';
import { isGoldChest } from '#rules/road';
import { factList } from '../factList.tsx';

export interface PassProgress {
  grade: number;
  /** The bar shows `points` of `goal`. */
  points: number;
  goal: number;
  /** The points at which the present grade began; 0 where they start anew with each grade. */
  from: number;
}

/** Makes a pass a road: its steps are named by what they ask, and its senior rewards lie in chests. */
export interface PassRoad {
  /** Shown in place of the grade that has been reached. */
  progressText: string;
  /** Shown in place of each step's grade. */
  stepText(grade: number): string;
}

export interface PassFacts extends PassProgress {
  /** The rewards of each grade, from 1 on. */
  rewards: readonly Record<PassLane, readonly AwardPair[]>[];
  claims: PassClaims;
  /** The `claimState` of each reward, where the server states it; otherwise the grade opens them. */
  states?: Record<PassLane, readonly number[]>;
  /** The price of the senior rewards, as it stands on the button. */
  price: string;
  buy(): void;
  /** Called when the player taps a waiting reward. */
  claim(grade: number, lane: PassLane): void;
  /** Claims everything, where one request can; it gets a button of its own. */
  claimAll?(): void;
  /** The grade at which the list opens; otherwise the first with a reward waiting, or the present one. */
  opensAt?: number;
  road?: PassRoad;
  /** The ladder's colour, which is its poster's. */
  colour?: PosterProps['colour'];
}

/** The progress on a pass whose points add up over all grades. */
export function passProgress(thresholds: readonly number[], points: number): PassProgress {
  const grade = gradeAt(thresholds, points);
  const from = thresholds[grade - 1] ?? 0;
  return { grade, points, from, goal: thresholds[grade] ?? from };
}

/** The facts of a pass whose server states each reward, and the senior ones only once they are bought. */
export const statedClaims = (
  simpleReward: readonly number[],
  seniorReward: readonly number[],
): Pick<PassFacts, 'claims' | 'states'> => ({
  states: { simpleReward, seniorReward },
  claims: {
    simpleReward: takenRows(simpleReward),
    seniorReward: takenRows(seniorReward),
    seniorBuy: seniorReward.length > 0,
  },
});

const FREE_WIDTH = 150;
const LADDER_WIDTH = 84;
const ROW_HEIGHT = 124;
/** A road's steps need more room for their words. */
const ROAD_FREE_WIDTH = 124;
const ROAD_LADDER_WIDTH = 124;

const Lane = ({ children, ...props }: NodeProps) => (
  <Board justify="center" height={ROW_HEIGHT} padding={0} {...props}>
    {children}
    <Awards name="reward" most={3} />
    <Art name="padlock" of="lock" size={40} stretch={{ right: 0, top: 0 }} />
    <node name="btn_get" stretch button={1}>
      <Tag stretch={{ right: -4, top: -6 }}>领取</Tag>
    </node>
  </Board>
);

/**
 * The colours of the part of the ladder that the player has reached, by the colour of the poster. Its seals are
 * lighter.
 */
const ladderColours = {
  red: '#e8604a',
  rose: '#e0568a',
  plum: '#a070d8',
  blue: '#4f94d8',
  jade: '#3fae7f',
  amber: '#f6a92c',
};

/** A row's piece of the ladder's line, which reaches over the gap to the next row. */
const rung = { width: 18, height: ROW_HEIGHT + 12 };

const rowNames = [
  'simpleReward',
  'seniorReward',
  'ladder',
  'line',
  'canGet',
  'seal',
  'grade',
  'chest',
  'box',
  'nameR',
] as const;

const row = new Prefab(rowNames, () => (
  <Row name="step">
    <Lane name="simpleReward" width={FREE_WIDTH} />
    <node name="ladder" width={LADDER_WIDTH} height={ROW_HEIGHT}>
      <Art of="blank" color="#cdb088" {...rung} />
      <Art name="line" of="blank" fill="top" {...rung} />
      <Art name="canGet" of="glow" size={150} color="#ff8a2e" />
      <sprite name="seal" />
      <Line name="grade" align="center" />
    </node>
    <Lane name="seniorReward" grow={1}>
      <node name="chest" width={100} height={ROW_HEIGHT} active={false}>
        <sprite name="box" y={16} />
        <Line name="nameR" size="note" align="center" y={-38} />
      </node>
    </Lane>
  </Row>
));

function isOpen({ states, claims, grade: reached }: PassFacts, grade: number, lane: PassLane): boolean {
  if (states) return (states[lane][grade - 1] ?? claimState.locked) !== claimState.locked;
  return reached >= grade && (lane === 'simpleReward' || claims.seniorBuy);
}

function drawLane(board: Node, pass: PassFacts, grade: number, lane: PassLane): void {
  const { reward, padlock, btn_get } = board.nameMap();
  const taken = pass.claims[lane].includes(grade);
  const open = isOpen(pass, grade, lane);
  padlock.active = !open;
  btn_get.active = open && !taken;
  setBoard(board, taken ? 'done' : open ? 'chosen' : lane === 'seniorReward' ? 'deep' : 'plain');
  setAwards(reward, pass.rewards[grade - 1][lane], { state: taken ? 'taken' : undefined });
  Tool.setClickEvent(btn_get, () => pass.claim(grade, lane));
}

/**
 * Draws what is special to a road's step. Its free side always answers, if only to say why there is nothing to take.
 */
function drawRoadStep(
  nodes: CellNodes<typeof rowNames[number]>,
  pass: PassFacts,
  road: PassRoad,
  grade: number,
): void {
  const free = nodes.simpleReward.nameMap();
  const isGold = isGoldChest(grade);
  nodes.simpleReward.width = ROAD_FREE_WIDTH;
  nodes.ladder.width = ROAD_LADDER_WIDTH;
  nodes.seal.setSpriteFrame(
    `yaojiRoad/tongguan_${grade <= pass.grade ? 2 : grade === pass.grade + 1 ? 1 : 0}`,
  );
  nodes.grade.require(Label).restyle({ size: typeSizes.note });
  nodes.grade.setString(road.stepText(grade));
  setTone(nodes.grade, 'ink');
  nodes.chest.active = true;
  nodes.box.setSpriteFrame(`yaojiRoad/box_${Number(isGold)}`);
  nodes.nameR.setString(isGold ? '黄金宝箱' : '白银宝箱');

  const [claimTag] = free.btn_get.children;
  const isTaken = pass.claims.simpleReward.includes(grade);
  claimTag.active = free.btn_get.active;
  if (claimTag.active) return;
  free.btn_get.active = true;
  Tool.setClickEvent(free.btn_get, () => vv.configMgr.addTips(isTaken ? '已领取奖励' : '未达到通关条件'));
}

const list = factList(row, (nodes, pass: PassFacts, index) => {
  const grade = index + 1;
  const reached = isOpen(pass, grade, 'simpleReward');
  // A road's signposts are gold, and so is its line, whatever colour the poster has.
  const { road, colour = 'amber' } = pass;
  const towardsNext = pass.goal > pass.from ? (pass.points - pass.from) / (pass.goal - pass.from) : 1;
  // A grade's seal stands in the middle of its stretch of the line.
  nodes.line.setProgress(Math.min(1, Math.max(0, pass.grade + towardsNext - grade + 0.5)));
  nodes.line.color = ladderColours[road ? 'amber' : colour];
  // Where the points go on over all grades, the glow leaves the present one half-way to the next.
  nodes.canGet.active = grade === pass.grade && (pass.from === 0 || towardsNext < 0.5);
  nodes.seal.setSpriteFrame(reached ? `activity/seal_${colour}` : 'activity/sealAhead');
  nodes.grade.setString(grade);
  setTone(nodes.grade, reached ? 'strong' : 'soft');
  drawLane(nodes.simpleReward, pass, grade, 'simpleReward');
  drawLane(nodes.seniorReward, pass, grade, 'seniorReward');
  if (road) drawRoadStep(nodes, pass, road, grade);
});

export const Pass = (props: Omit<NodeProps, 'children'>) => (
  <Column gap="small" grow={1} {...props}>
    <Row>
      <Line name="passGrade" size="headline" tone="strong" width={120} />
      <Bar name="passPoints" colour="amber" height={36} grow={1} />
    </Row>
    <Row>
      <Line name="freeHead" tone="good" align="center" width={FREE_WIDTH}>普通奖励</Line>
      <Line name="gradeHead" tone="soft" align="center" width={LADDER_WIDTH}>等级</Line>
      <Line tone="strong" align="center" grow={1}>高级奖励</Line>
    </Row>
    <list.Piece name="passGrades" />
    <Buttons>
      <Button name="btn_getAll" colour="jade">一键领取</Button>
      <Button name="btn_buy" width={320} />
    </Buttons>
  </Column>
);

export function setPass(node: Node, pass: PassFacts): void {
  const { passGrade, passPoints, passGrades, btn_getAll, btn_buy } = node.nameMap();
  const waiting = unclaimed(pass.claims, pass.grade);
  const isFirstDrawing = passGrade.getString() === '';
  passGrade.setString(pass.road?.progressText ?? `Lv: ${pass.grade}`);
  // What a road counts, such as stages, goes on beyond its end.
  setCount(passPoints, pass.road ? Math.min(pass.points, pass.goal) : pass.points, pass.goal);
  list.fill(passGrades, pass.rewards.map(() => pass));
  if (isFirstDrawing) list.scrollTo(passGrades, (pass.opensAt ?? waiting[0]?.grade ?? pass.grade) - 1);
  btn_getAll.active = pass.claimAll !== undefined;
  btn_getAll.setInteractable(waiting.length > 0);
  Tool.setClickEvent(btn_getAll, () => pass.claimAll?.());
  btn_buy.active = !pass.claims.seniorBuy;
  btn_buy.setString(pass.price);
  Tool.setClickEvent(btn_buy, () => pass.buy());
  if (pass.road) drawRoadFrame(node, pass);
}

/** An arrow that breathes beside the button that buys a road's chests. */
function Pointer(): Node {
  const arrow = <Art name="pointing" of="arrow" size={52} x={-200} y={4} />;
  Tool.setBreathingAnim(arrow);
  return arrow;
}

function drawRoadFrame(node: Node, { claims: { seniorBuy } }: PassFacts): void {
  const { passGrade, freeHead, gradeHead, btn_buy } = node.nameMap();
  passGrade.width = 240;
  freeHead.width = ROAD_FREE_WIDTH;
  gradeHead.width = ROAD_LADDER_WIDTH;
  gradeHead.setString('进度');
  btn_buy.active = Boolean(g_DataMgr.pinfo.offBuy);
  btn_buy.setInteractable(!seniorBuy);
  if (seniorBuy) btn_buy.setString('已购买');
  const pointing = btn_buy.getChildByName('pointing') ?? btn_buy.addChild(<Pointer />);
  pointing.active = !seniorBuy;
}
