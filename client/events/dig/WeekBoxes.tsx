/** The week's floor tasks: five boxes above one bar. */
import { Tool } from '#core/Tool';
import { type Node, tween } from '#engine';
import { Bar, Board, Column, Note, Row, setChildren } from '#kit';
import { isTaskReady, type TaskFacts } from '#shared/activity/index';
import { boxPicture } from './tiles.tsx';

const states = {
  taken: { words: '已领取', colour: '#22e019' },
  ready: { words: '可领取', colour: '#fdff7f' },
  open: { words: '未完成', colour: '#ff0000' },
};

export const WeekBoxes = () => (
  <Board kind="deep" column gap="none" padding={[14, 16, 16, 16]}>
    <Note name="weektime" align="center" />
    <Row name="weekBox" gap="none" />
    <Bar name="proBg" colour="amber" height={20} />
  </Board>
);

/** Draws the week's boxes. `explain` shows what a box holds that can't be claimed. */
export function setWeekBoxes(
  { weekBox, proBg }: Record<'weekBox' | 'proBg', Node>,
  tasks: readonly TaskFacts[],
  explain: (task: TaskFacts, box: Node) => void,
): void {
  // Tasks have to come in the order of their targets, since place in the list decides the picture:
  // the first task shows box 1, the fifth box 5.
  const boxes = tasks.map((task, index) => {
    const isReady = isTaskReady(task);
    // A claimed task counts as taken whatever `isTaskReady` says of it, so the words never offer
    // it again.
    const { words, colour } = states[task.taken ? 'taken' : isReady ? 'ready' : 'open'];
    const chest = (
      <sprite frame={boxPicture(index + 1, task.taken)} width={76} height={76} sizing="contain" y={16} />
    );
    const box = (
      <Column name={isReady ? 'btn_weekReady' : 'btn_week'} gap="none" grow={1} button>
        <node height={118}>
          {chest}
          <Note colour={colour} y={-40} align="center">{words}</Note>
        </node>
        <Note tone="ink" align="center">{`挖掘${task.target}层`}</Note>
      </Column>
    );
    // The swing runs from 8 to -8 degrees and ends upright, so that the next round starts without
    // a jump. The pause of 0.6 sets the rounds apart.
    if (isReady)
      tween(chest).to(0.12, { angle: 8 }).to(0.24, { angle: -8 }).to(0.12, { angle: 0 }).delay(0.6)
        .repeatForever().start();
    // Boxes already taken are explained too, not only those still open.
    Tool.setClickEvent(box, () => isReady ? task.claim() : explain(task, box));
    return box;
  });
  setChildren(weekBox, boxes);
  // The list must not be empty, because the last task is read for its target. With a best progress
  // of 20 and a last target of 50 the bar stands at 0.4.
  proBg.setProgress(Math.max(...tasks.map(({ progress }) => progress)) / tasks[tasks.length - 1].target);
}
