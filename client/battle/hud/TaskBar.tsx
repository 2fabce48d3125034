import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { type Node, type NodeProps, tween } from '#engine';
import {
  Art,
  backing,
  Bar,
  Column,
  ItemCell,
  Line,
  nameOfItem,
  Note,
  RedDot,
  Row,
  setBoard,
  setCell,
  setCount,
} from '#kit';
import { G_onMessage } from '#net/G_onMessage';
import { request } from '#net/request';

const SHOWN_FROM_STAGE = 3;

/** The task's words, above the lord's skills, which stand between them and the board. */
const Description = () => (
  <Column
    name="ms"
    anchor={[0, 0]}
    x={-118}
    y={158}
    width={330}
    gap="hair"
    padding={[16, 20]}
    use={backing('bubble_plain')}
    active={false}
  >
    <Line name="task" tone="strong" />
    <Row gap="hair">
      <Note>奖励</Note>
      <sprite name="rewardIcon" width={40} height={40} sizing="contain" />
      <Line name="propName" size="body" />
      <Line name="rewardNum" size="body" tone="good" />
    </Row>
    <node name="xsTaskTips" stretch button={1} />
  </Column>
);

export const TaskBoard = ({ width, height, ...props }: NodeProps) => (
  <node name="btnxsTask" width={width} height={height} active={false} {...props}>
    <Art name="xsTask" of="woodPlate" width={width} height={height} button={0.96}>
      <Row
        name="paper"
        gap="hair"
        padding={[0, 4, 0, 3]}
        stretch={{ left: 6, right: 6, top: 7, bottom: 7 }}
        use={backing('board_plain')}
      >
        <ItemCell name="prop" size="tiny" />
        <Column gap="hair" grow={1}>
          <Note name="content" tone="ink" align="center" lines={2} lineHeight={1} />
          <Bar name="pro" height={26} />
        </Column>
      </Row>
      <RedDot name="red" />
    </Art>
    <node name="words">
      <Description />
    </node>
  </node>
);

for (const name of ['NoviceTaskChange', 'NoviceTaskAward'] as const)
  G_onMessage.on(name, ({ xsTaskNum, xsTaskCount }) => g_DataMgr.setPinfoTo({ xsTaskNum, xsTaskCount }));

export interface TaskBarListener {
  tapped(): void;
  /** Runs after a tap. `claimed` is false for a task that isn't done yet: its description opens or closes. */
  answered(claimed: boolean): void;
}

/** The novice tasks, one at a time. */
export class TaskBar {
  private readonly nodes: Record<string, Node>;
  private allowed = true;
  private claiming = false;

  constructor(private readonly node: Node, private readonly listener: TaskBarListener) {
    this.nodes = node.nameMap();
    Tool.setClickEvent(this.nodes.xsTask, () => this.onTap());
    Tool.setClickEvent(this.nodes.xsTaskTips, () => this.onSetXsTask(false));
  }

  /** Whether a reward waits. */
  get isCalling(): boolean {
    return this.node.active && this.nodes.red.active;
  }

  /** Shows or hides the bar: some modes need its place. */
  allow(allowed: boolean): void {
    this.allowed = allowed;
    this.onSetXsTask(false);
  }

  /** Hides an open description while the lord speaks, whose bubble lies under it. */
  hideWordsFor(seconds: number): void {
    const { words } = this.nodes;
    words.active = false;
    words.stopAllActions();
    tween(words).delay(seconds).call(() => words.active = true).start();
  }

  /** Draws the bar, with its description open or closed. */
  onSetXsTask(open = this.nodes.ms.active): void {
    const { gkNum, xsTaskNum, xsTaskCount } = g_DataMgr.pinfo;
    const row = G.gc.xsTask[xsTaskNum];
    this.node.active = this.allowed && gkNum >= SHOWN_FROM_STAGE && row !== undefined;
    if (!this.node.active) return;
    const { ms, prop, content, pro, paper, task, rewardIcon, propName, rewardNum } = this.nodes;
    const [type, count] = row.reward;
    const done = xsTaskCount >= row.jdNum;
    setCell(prop, row.reward, { clickable: false });
    content.setString(row.content);
    setCount(pro, Math.min(xsTaskCount, row.jdNum), row.jdNum);
    setBoard(paper, done ? 'chosen' : 'plain');
    this.beckon(done);

    ms.active = open;
    task.setString(row.content);
    Tool.setItemIcon(rewardIcon, type, false);
    propName.setString(nameOfItem(type));
    rewardNum.setString(`x${count}`);
  }

  /** Lets a reward that waits wiggle, with a red dot. */
  private beckon(on: boolean): void {
    const { red, prop } = this.nodes;
    if (on === red.active) return;
    red.active = on;
    prop.stopAllActions();
    prop.angle = 0;
    if (!on) return;
    tween(prop).to(0.08, { angle: 7 }).to(0.16, { angle: -7 }).to(0.08, { angle: 0 }).delay(1.6)
      .repeatForever()
      .start();
  }

  private onTap(): void {
    this.listener.tapped();
    if (this.nodes.red.active) return this.claim();
    this.listener.answered(false);
    const { words, ms } = this.nodes;
    const opens = !ms.activeInHierarchy;
    // Whoever asks for the words sees them at once, even while the lord speaks.
    words.active = true;
    this.onSetXsTask(opens);
  }

  private claim(): void {
    if (this.claiming) return;
    this.claiming = true;
    request('NoviceTaskAward', {}, ({ award }) => {
      this.claiming = false;
      Tool.showAward(award);
      this.onSetXsTask(false);
      this.listener.answered(true);
    }, () => this.claiming = false);
  }
}
