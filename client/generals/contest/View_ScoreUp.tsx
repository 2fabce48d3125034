import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { countDown } from '#core/util/countdown';
import { definePrefab } from '#engine';
import { Board, Centre, Line, Note, SideButton } from '#kit';
import { openBoards, UI_ZhaomuAward, UI_ZhaomuRanking } from './boards.tsx';
import { Zhaomu } from './record.ts';
import { DAYS_HOURS_MINUTES, UI_ZhaomuGift, UI_ZhaomuTask } from './sideWindows.ts';

const names = [
  'score',
  'time',
  'btn_rank',
  'btn_award',
  'btn_task',
  'btn_gift',
  'awardRed',
  'taskRed',
] as const;

const panelPrefab = definePrefab('prefab/ui/zhaomu/ViewScoreUp', names, () => (
  <Centre y={506} gap="hair">
    <SideButton name="btn_rank" icon="rank">排行</SideButton>
    <SideButton name="btn_award" icon="chest" red="awardRed">奖励</SideButton>
    <Board kind="glass" column gap="none" width={320} padding={[12, 8]}>
      <Line name="score" size="headline" tone="gold" align="center" />
      <Note name="time" tone="cream" align="center" />
    </Board>
    <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
    <SideButton name="btn_gift" icon="gift">礼包</SideButton>
  </Centre>
));

/** The contest's panel on the recruit page. It goes when the contest ends. */
export class View_ScoreUp extends UIController {
  readonly prefab = panelPrefab;
  override readonly isView = true;

  protected override onCreated(): void {
    const { nodes } = this;
    nodes.btn_gift.active = Boolean(g_DataMgr.pinfo.offBuy);
    this.onButtons({
      btn_rank: () => openBoards(this, UI_ZhaomuRanking),
      btn_award: () => openBoards(this, UI_ZhaomuAward),
      btn_task: () => UI_ZhaomuTask.show(),
      btn_gift: () => UI_ZhaomuGift.show(),
    });
    this.follow(['score_change'], () => nodes.score.setString(`招募积分: ${Zhaomu.record.score}`));
    this.onRedEvent(nodes.taskRed, () => Zhaomu.checkTaskRed(), ['taskProcesses_change']);
    this.onRedEvent(nodes.awardRed, () => Zhaomu.checkDailyRed(), ['hasReceiveToday_change']);
    countDown(nodes.time, {
      until: Zhaomu.record.endTime,
      text: '活动倒计时: {1}',
      format: DAYS_HOURS_MINUTES,
      ended: () => this.hide(),
    });
  }
}
