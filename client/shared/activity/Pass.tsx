/** A pass: a ladder of grades, each with a free and a senior reward. */
import { Tool } from '#core/Tool';
import { type Node, type NodeProps, Prefab } from '#engine';
import {
  Art,
  Awards,
  Bar,
  Board,
  Button,
  Buttons,
  Column,
  Line,
  Row,
  setAwards,
  setBoard,
  setCount,
  setTone,
  Tag,
} from '#kit';
import { gradeAt, type PassClaims, type PassLane, unclaimed } from '#rules/activities';
import type { AwardPair } from '#rules/items';
import { factList } from '../factList.tsx';

export interface PassProgress {
  grade: number;
  /** The bar shows `points` of `goal`. */
  points: number;
  goal: number;
  /** The points at which the present grade began; 0 where they start anew with each grade. */
  from: number;
}

export interface PassFacts extends PassProgress {
  /** From grade 1 on. */
  rewards: readonly Record<PassLane, readonly AwardPair[]>[];
  claims: PassClaims;
  /** Of the senior rewards, as it stands on the button. */
  price: string;
  buy(): void;
  /** A tap on a waiting reward. */
  claim(grade: number, lane: PassLane): void;
  /** Where one request claims everything; it gets a button of its own. */
  claimAll?(): void;
}

/** For points that add up over all grades. */
export function passProgress(thresholds: readonly number[], points: number): PassProgress {
  const grade = gradeAt(thresholds, points), from = thresholds[grade - 1] ?? 0;
  return { grade, points, from, goal: thresholds[grade] ?? from };
}

const FREE_WIDTH = 150, LADDER_WIDTH = 84, ROW_HEIGHT = 124;

const Lane = (props: NodeProps) => (
  <Board justify="center" height={ROW_HEIGHT} padding={0} {...props}>
    <Awards name="reward" most={3} />
    <Art name="padlock" of="lock" size={40} stretch={{ right: 0, top: 0 }} />
    <node name="btn_get" stretch button={1}>
      <Tag stretch={{ right: -4, top: -6 }}>领取</Tag>
    </node>
  </Board>
);

/** The line reaches over the gap to the next row. */
const rung = { width: 18, height: ROW_HEIGHT + 12 };

const row = new Prefab(['simpleReward', 'seniorReward', 'line', 'canGet', 'seal', 'grade'], () => (
  <Row name="step">
    <Lane name="simpleReward" width={FREE_WIDTH} />
    <node width={LADDER_WIDTH} height={ROW_HEIGHT}>
      <Art of="blank" color="#cdb088" {...rung} />
      <Art name="line" of="blank" color="#f6a92c" fill="top" {...rung} />
      <Art name="canGet" of="glow" size={150} color="#ff8a2e" />
      <sprite name="seal" />
      <Line name="grade" align="center" />
    </node>
    <Lane name="seniorReward" grow={1} />
  </Row>
));

function drawLane(board: Node, pass: PassFacts, grade: number, lane: PassLane): void {
  const { reward, padlock, btn_get } = board.nameMap(), senior = lane === 'seniorReward';
  const taken = pass.claims[lane].includes(grade),
    open = pass.grade >= grade && (!senior || pass.claims.seniorBuy);
  padlock.active = !open;
  btn_get.active = open && !taken;
  setBoard(board, taken ? 'done' : open ? 'chosen' : senior ? 'deep' : 'plain');
  setAwards(reward, pass.rewards[grade - 1][lane], { state: taken ? 'taken' : undefined });
  Tool.setClickEvent(btn_get, () => pass.claim(grade, lane));
}

const list = factList(row, (nodes, pass: PassFacts, index) => {
  const grade = index + 1, reached = pass.grade >= grade;
  const towardsNext = pass.goal > pass.from ? (pass.points - pass.from) / (pass.goal - pass.from) : 1;
  // A grade's seal stands in the middle of its stretch of the line.
  nodes.line.setProgress(Math.min(1, Math.max(0, pass.grade + towardsNext - grade + 0.5)));
  nodes.canGet.active = grade === pass.grade;
  nodes.seal.setSpriteFrame(reached ? 'activity/sealReached' : 'activity/sealAhead');
  nodes.grade.setString(grade);
  setTone(nodes.grade, reached ? 'strong' : 'soft');
  drawLane(nodes.simpleReward, pass, grade, 'simpleReward');
  drawLane(nodes.seniorReward, pass, grade, 'seniorReward');
});

export const Pass = (props: Omit<NodeProps, 'children'>) => (
  <Column gap="small" grow={1} {...props}>
    <Row>
      <Line name="passGrade" size="headline" tone="strong" width={120} />
      <Bar name="passPoints" colour="amber" height={36} grow={1} />
    </Row>
    <Row>
      <Line tone="good" align="center" width={FREE_WIDTH}>普通奖励</Line>
      <Line tone="soft" align="center" width={LADDER_WIDTH}>等级</Line>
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
  const waiting = unclaimed(pass.claims, pass.grade), isFirstDrawing = passGrade.getString() === '';
  passGrade.setString(`Lv: ${pass.grade}`);
  setCount(passPoints, pass.points, pass.goal);
  list.fill(passGrades, pass.rewards.map(() => pass));
  if (isFirstDrawing) list.scrollTo(passGrades, (waiting[0]?.grade ?? pass.grade) - 1);
  btn_getAll.active = pass.claimAll !== undefined;
  btn_getAll.setInteractable(waiting.length > 0);
  Tool.setClickEvent(btn_getAll, () => pass.claimAll?.());
  btn_buy.active = !pass.claims.seniorBuy;
  btn_buy.setString(`${pass.price} 解锁`);
  Tool.setClickEvent(btn_buy, () => pass.buy());
}
