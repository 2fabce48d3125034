import { Tool } from '#core/Tool';
import { type Node, Prefab } from '#engine';
import {
  Awards,
  Bar,
  Board,
  Button,
  Column,
  Line,
  Note,
  Row,
  setAwards,
  setBoard,
  setCount,
  setTone,
  Stamp,
} from '#kit';
import type { AwardPair } from '#rules/items';
import { factList } from '../factList.tsx';

export interface TaskFacts {
  text: string;
  progress: number;
  /** 0 where the server states no progress: such a task has no bar. */
  target: number;
  taken: boolean;
  reward: readonly AwardPair[];
  /** A short text that stands beside the reward. */
  caption?: string;
  claim(): void;
  /** Leads to where the task is done. Without it, an unfinished task shows a grey claim button. */
  go?(): void;
  /** Whether the reward can't be claimed however far the task has come, as in a fund that is not bought. */
  locked?: boolean;
  /** The words on the grey button of an unfinished task, in place of "领取". */
  waiting?: string;
  /** Words that stand above the button of a task that is ready. */
  cheer?: string;
  /** Called at a tap anywhere on the task's row, in whatever state. All tasks of a list have this, or none. */
  tapped?(): void;
  /** Whether the task wears a red dot when it is ready. */
  dotted?: boolean;
}

export const isTaskReady = ({ progress, target, taken, locked }: TaskFacts): boolean =>
  !taken && !locked && progress >= target;

/** How far the button moves down to make room for the words of `cheer`. */
const ROOM_FOR_CHEER = 14;

/**
 * The cell of a task. `btn_lq` claims, `btn_qw` leads to where the task is done, and `ylq` says that the reward is
 * taken.
 */
const row = new Prefab(
  ['text', 'progress', 'reward', 'caption', 'btn_lq', 'btn_qw', 'ylq', 'red', 'cheer', 'actions'],
  () => (
    <Board name="task">
      <Column gap="hair" grow={1}>
        <Line name="text" />
        <Row>
          <Awards name="reward" size="tiny" most={3} justify="start" height={72} />
          <Note name="caption" />
          <Bar name="progress" width={120} grow={1} />
        </Row>
      </Column>
      <node width={150} height={88}>
        <node name="actions">
          <Button name="btn_lq" size="small" colour="jade" red="red">领取</Button>
          <Button name="btn_qw" size="small" colour="blue">前往</Button>
          <Stamp name="ylq">已领取</Stamp>
        </node>
      </node>
      <Note name="cheer" tone="strong" stretch={{ right: 22, top: 10 }} />
    </Board>
  ),
);

const list = factList(row, (nodes, task: TaskFacts) => {
  const { taken, target } = task;
  const ready = isTaskReady(task);
  setBoard(nodes.cell, taken ? 'done' : ready ? 'chosen' : 'plain');
  nodes.text.setString(task.text);
  setTone(nodes.text, taken ? 'soft' : 'ink');
  nodes.progress.active = target > 0;
  setCount(nodes.progress, Math.min(task.progress, target), target);
  setAwards(nodes.reward, task.reward, { state: taken ? 'taken' : undefined });
  nodes.caption.active = Boolean(task.caption);
  nodes.caption.setString(task.caption ?? '');
  nodes.ylq.active = taken;
  nodes.btn_qw.active = !taken && !ready && task.go !== undefined;
  nodes.btn_lq.active = !taken && !nodes.btn_qw.active;
  nodes.btn_lq.setInteractable(ready);
  nodes.btn_lq.setString((!ready && task.waiting) || '领取');
  nodes.red.active = ready && task.dotted === true;
  nodes.cheer.active = ready && task.cheer !== undefined;
  nodes.actions.y = nodes.cheer.active ? -ROOM_FOR_CHEER : 0;
  nodes.cheer.setString(task.cheer ?? '');
  Tool.setClickEvent(nodes.btn_lq, () => task.claim());
  if (task.tapped) Tool.setClickEvent(nodes.cell, () => task.tapped?.());
  Tool.setClickEvent(nodes.btn_qw, () => task.go?.());
});

export const { Piece: TaskList, fill: setTasksInOrder, scrollTo: scrollToTask } = list;

/**
 * Fills a list whose order stays, and brings the first task that is ready into view: at the first drawing, and again
 * whenever one has been claimed, since the next may lie out of sight. Returns how many are claimed, for the next
 * drawing: fewer than before mean a new list, such as an event's next round, which is shown as at the first drawing.
 */
export function setTasksWithReadyInView(
  taskList: Node,
  tasks: readonly TaskFacts[],
  claimedBefore = Infinity,
): number {
  setTasksInOrder(taskList, tasks);
  const claimed = tasks.filter(({ taken }) => taken).length;
  const ready = tasks.findIndex(isTaskReady);
  if (claimed < claimedBefore) scrollToTask(taskList, Math.max(0, ready));
  else if (claimed > claimedBefore && ready >= 0) scrollToTask(taskList, ready);
  return claimed;
}

const urgency = (task: TaskFacts) => isTaskReady(task) ? 0 : task.taken ? 2 : 1;

/** Fills a list with ready tasks first and claimed ones last; otherwise their order stays. */
export function setTasks(taskList: Node, tasks: readonly TaskFacts[]): void {
  list.fill(taskList, tasks.toSorted((one, other) => urgency(one) - urgency(other)));
}
