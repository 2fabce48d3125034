/*
 * Drives the task window: a tab asks the server for its data, and the answer shows the tab's panel
 * and draws it. All state of the goals lives in `tasks`; the window keeps only which panel was
 * chosen last. Claims change `tasks` through its message handlers, whose events redraw the panel
 * if it is the active one. Each page is prepared once, as a list and a function that draws it
 * anew.
 */
import type { DailyTaskRow, TaskRow } from '#content/tables/shop/tasks';
import { guideSteps } from '#core/guide';
import { type CellNodes, TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { type PlatformName, session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { setBoard, setButtonColour, setCell, setCount, setTone } from '#kit';
import { g_platformConfig } from '#platform/glue';
import { SHARE_TASK } from '#rules/tasks';
import { Chests } from './ChestTrack.tsx';
import { type Goal, statuses, tasks } from './Task.ts';
import { achievementRow, dailyRow, type goalNames, taskPrefab } from './UI_Task.prefab.tsx';

/**
 * Passed to `UI_Task.show` to open on the achievements. Any other value, or none, opens the daily
 * tasks.
 */
export const ACHIEVEMENT_PAGE = 1;
/**
 * `claim` is offered when the achievements are drawn, `leave` when an award has arrived, and
 * `leave` is done when the window goes.
 */
const lesson = guideSteps({ claim: 14, leave: 15 });

const withoutSharing: readonly PlatformName[] = ['x7', 'HUAWEI_Runtime', 'OPPO', 'Brind'];
const boards = { claimable: 'chosen', open: 'plain', claimed: 'done' } as const;

/**
 * Leaves out the sharing task on the platforms named above; every other task is listed everywhere.
 */
const isListed = ({ id }: DailyTaskRow) =>
  id !== SHARE_TASK || !withoutSharing.includes(session.platformName);

/**
 * Claimable has index 0, open 1 and claimed 2, so claimable against claimed gives -2 and comes
 * first. Goals of equal status give 0 and keep the order of their table, since sorting is stable.
 */
const readyFirst = (one: Goal<TaskRow>, other: Goal<TaskRow>) =>
  statuses.indexOf(one.status) - statuses.indexOf(other.status);

/**
 * Draws what daily tasks and achievements have in common. The buttons are left to the callers,
 * whose rules for them differ.
 */
function drawGoal(
  nodes: CellNodes<typeof goalNames[number]>,
  { row, progress, status }: Goal<TaskRow>,
): void {
  setBoard(nodes.cell, boards[status]);
  nodes.ms.setString(row.Content);
  setTone(nodes.ms, status === 'claimed' ? 'soft' : 'ink');
  setCount(nodes.jdt, progress, row.jdNum);
  nodes.ylq.active = status === 'claimed';
}

/** Daily tasks with their chests, and achievements. Its data is the page on which it opens. */
export class UI_Task extends UIController<number | undefined> {
  readonly prefab = taskPrefab;
  protected override readonly pausesBattle = true;
  /** The panel of the chosen tab. It is shown when the server has answered. */
  private chosen: Node | undefined = undefined;

  protected override onCreated(): void {
    const { nodes } = this;
    const { panel_dailyTask, panel_achievementTask } = nodes;
    const drawDaily = this.dailyPage();
    const drawAchievements = this.achievementPage();
    // Transparent until the first answer, so that no empty window flashes up. The tab chosen below
    // makes it visible through `turnTo`.
    this.setVisible(false);
    this.onRedEvent(nodes.dailyRed, () => tasks.checkTaskRed(), ['DailyTaskChange']);
    this.onRedEvent(nodes.achievementRed, () => tasks.checkAchievementRed(), ['AchievementChange']);
    // Only the active panel is redrawn. The other one is drawn in any case when its tab is chosen,
    // and before the first answer neither is active.
    this.on('DailyTaskChange', () => panel_dailyTask.active && drawDaily());
    this.on('AchievementChange', () => panel_achievementTask.active && drawAchievements());
    this.onTabs({
      btn_dailyTask: () => tasks.getCurTaskData(this.turnTo(panel_dailyTask, drawDaily)),
      btn_achievementTask: () =>
        tasks.getAchievementData(this.turnTo(panel_achievementTask, drawAchievements)),
    }, this.data === ACHIEVEMENT_PAGE ? 'btn_achievementTask' : 'btn_dailyTask');
  }

  protected override onDispose(): void {
    lesson.leave.done();
  }

  private setVisible(visible: boolean): void {
    if (this.node) this.node.opacity = visible ? 255 : 0;
  }

  /** Returns the function that shows the panel, unless another has been chosen by then. */
  private turnTo(panel: Node, draw: () => void): () => void {
    this.chosen = panel;
    // If the player taps the achievements while the daily tasks are still on their way, `chosen`
    // has moved on and the late answer changes nothing here. The fetch calls back even without an
    // answer, so the window also appears then, with the data held.
    return this.whileOpen(() => {
      if (this.chosen !== panel) return;
      this.setVisible(true);
      for (const one of [this.nodes.panel_dailyTask, this.nodes.panel_achievementTask])
        one.active = one === panel;
      draw();
    });
  }

  /** Prepares the page of daily tasks. Like `achievementPage`, it returns the function that draws the page. */
  private dailyPage(): () => void {
    const { contentTask, todayChests, weekChests } = this.nodes;
    const list = new TableView(contentTask, {
      cellPrefab: dailyRow,
      setItemFun: (nodes, task: Goal<DailyTaskRow>) => {
        const { row, status } = task;
        drawGoal(nodes, task);
        nodes.emblem.setSpriteFrame(`tasks/daily_${row.id}`);
        nodes.points.setString(`+${row.Number}`);
        nodes.btn_qw.active = status === 'open';
        nodes.btn_lq.active = status === 'claimable';
        this.onButtonEvent(nodes.btn_qw, () => this.goTo(row));
        this.onButtonEvent(nodes.btn_lq, () => tasks.toGetDailyTaskAward(row.id));
      },
    });
    return () => {
      for (const track of [todayChests, weekChests]) track.require(Chests).draw();
      list.show(tasks.dailyTasks().filter(({ row }) => isListed(row)).sort(readyFirst));
    };
  }

  private goTo({ id, UIForm }: DailyTaskRow): void {
    // The progress may have grown on the other screen, so it is fetched again on the way back; the
    // reply's event then redraws the page.
    if (UIForm) Tool.jumpTo(UIForm, { from: this, closeback: this.whileOpen(() => tasks.getCurTaskData()) });
    else if (id === SHARE_TASK) g_platformConfig.activeShare(1);
  }

  private achievementPage(): () => void {
    const list = new TableView(this.nodes.contentAch, {
      cellPrefab: achievementRow,
      setItemFun: (nodes, achievement: ReturnType<typeof tasks.achievements>[number]) => {
        const { kind, row, status } = achievement;
        drawGoal(nodes, achievement);
        nodes.emblem.setSpriteFrame(`tasks/feat_${kind.id}`);
        setCell(nodes.reward, row.Reward);
        // Unlike a daily task, an open achievement keeps this button, in grey, and a tap on it
        // explains why nothing is given.
        nodes.btn_lq.active = status !== 'claimed';
        setButtonColour(nodes.btn_lq, status === 'claimable' ? 'jade' : 'grey');
        this.onButtonEvent(nodes.btn_lq, () => {
          if (status === 'claimable') this.claimAchievement(kind.id);
          else vv.configMgr.addTips('成就未完成');
        });
      },
    });
    return () => {
      list.show(tasks.achievements().sort(readyFirst));
      // Offered after the list is shown, since it points into the first row. Sorting has put a
      // claimable achievement there if there is one; an empty list has no cell.
      lesson.claim.offer(() => list.cellAt(0)?.btn_lq);
    };
  }

  /**
   * Takes the id of the kind, not that of the level.
   */
  private claimAchievement(id: number): void {
    // Not bound to the open window: the award is shown even if the player has closed it meanwhile.
    // Only the guide needs the window, because it points at its back button.
    tasks.toGetAchievementAward(id, ({ award }) => {
      if (this.isOpen) lesson.leave.offer(this.nodes.btn_back);
      Tool.showAwardTips(award);
    });
  }
}
