/*
 * Lists the daily tasks of one place in the manor and counts those that are done. The place hands
 * in its tasks and the events that change them, and one callback, tied to those events, refills
 * both the count and the list.
 */
import type { GameEvents } from '#core/events';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Fact, Page, Poster } from '#kit';
import { setTasksWithReadyInView, type TaskFacts, TaskList } from '../activity/index.ts';

export interface DailyTasks {
  /** Whose tasks these are: 1 for the ranch's, 2 for the relic dig's. */
  type: 1 | 2;
  /**
   * Called anew at each refresh, so it has to answer from the current state.
   */
  tasks(): TaskFacts[];
  /** The events after which the tasks may have changed. */
  events: readonly (keyof GameEvents)[];
}

const MA_CHAO = 37;
const CAO_CAO = 23;

const prefab = definePrefab(
  'prefab/ui/zuoqi/UIhouseTask',
  ['btn_close', 'ranch', 'dig', 'done', 'list'],
  () => (
    <Page title="每日任务" close="btn_close" gap="small">
      <Poster
        name="ranch"
        colour="amber"
        general={MA_CHAO}
        title="马倌的差事"
        words={'马不会自己进圈，\n赏钱也不会。'}
      />
      <Poster
        name="dig"
        colour="plum"
        general={CAO_CAO}
        title="摸金的差事"
        words={'孤只是路过，\n铲子是捡的。'}
      />
      <Fact name="done" of="今日完成" />
      <TaskList name="list" />
    </Page>
  ),
);

/** The daily tasks of a place in the manor. */
export class View_houseTask extends UIController<DailyTasks> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes, data } = this;
    // The prefab builds both posters, and the type leaves just one of them visible.
    nodes.ranch.active = data.type === 1;
    nodes.dig.active = data.type === 2;
    // Outlives the single refresh: what `setTasksWithReadyInView` returns is handed back to it the
    // next time.
    let claimed: number | undefined;
    this.follow(data.events, () => {
      const tasks = data.tasks();
      // Reaching the target is enough: with progress 5 of 5 and 2 of 3 the line reads "1/2".
      const done = tasks.filter(({ progress, target }) => progress >= target);
      nodes.done.setString(`${done.length}/${tasks.length}`);
      claimed = setTasksWithReadyInView(nodes.list, tasks, claimed);
    });
    this.onButtons({ btn_close: this.hide });
  }
}
