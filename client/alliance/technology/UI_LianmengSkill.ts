/*
 * Lists the technologies of one job, and asks the server to raise or reset them. The tabs set
 * `job`, which drawing, raising and resetting all read. Keys, levels and rows are matched by
 * position, so their order must agree. Nothing here writes a level: the replies are stored by the
 * record, whose `technology_change` redraws the list.
 */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { G, L } from '#core/G';
import { prefetchBanners } from '#core/growth/jjcg';
import { UI_UpdateSuccess } from '#core/growth/UI_UpdateSuccess';
import { type CellNodes, TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { CheckBox } from '#engine';
import { setBoard, setCount, setPrice } from '#kit';
import { refresh, request } from '#net/request';
import {
  isLocked,
  jobs,
  keysOf,
  OPENING_LEVEL,
  resetPrice,
  type TechnologyKey,
} from '#rules/alliance/technology';
import { itemType } from '#rules/items';
import { showReplyAward } from '#shared/activity/index';
import { alliance } from '#shared/alliance/index';
import { bonusAt, checkSkillRedByJob, costAfter, levelsOf, redEvents } from './record.ts';
import { skillPrefab, technologyRow } from './UI_LianmengSkill.prefab.tsx';

type Row = CellNodes<keyof ReturnType<typeof technologyRow.bind>>;

/**
 * `range` is a plain amount, while the other bonuses are percentages. The same format serves the
 * rows and the window after a raise.
 */
const formatOf = (key: TechnologyKey) => key === 'range' ? '+{1}' : '+{1}%';

/** Raises and resets the technologies of one job at a time. */
export class UI_LianmengSkill extends UIController {
  readonly prefab = skillPrefab;
  /**
   * Counts from 1, like the keys of `lmskill`. Lists held per job count from 0 and are read at
   * `job - 1`.
   */
  private job = 1;

  protected override onCreated(): void {
    const { nodes } = this;
    const rows = new TableView(nodes.technologies, {
      cellPrefab: technologyRow,
      setItemFun: (row, key: TechnologyKey, index) => this.drawRow(row, key, index),
    });
    const draw = () => rows.show(keysOf(G.gc.lmskill[this.job]));
    const turnTo = (job: number) => () => {
      this.job = job;
      draw();
      // Scrolling belongs to turning a tab and not to `draw`, so a raise redraws the rows without
      // moving the player away from the one he tapped.
      rows.ScrollToCell(0, 0.1);
    };
    prefetchBanners();
    this.onTabs({ tab_1: turnTo(1), tab_2: turnTo(2), tab_3: turnTo(3) });
    this.follow(['technology_change'], draw);
    // The count of resets, and so their price, doesn't come with a login.
    this.on('loggedIn', () => refresh('GetLeagueTechnologyData'));
    for (const job of jobs) this.onRedEvent(nodes[`red_${job}`], () => checkSkillRedByJob(job), redEvents);
    this.onButtons({ btn_reset: this.reset });
  }

  private drawRow(row: Row, key: TechnologyKey, index: number): void {
    const { job } = this;
    const levels = levelsOf(job);
    const level = levels[index];
    const locked = isLocked(levels, index);
    // Undefined at the top level, which is how the lines below recognise it.
    const cost = costAfter(level);
    // The table holds hundredths: a value of 80 at level 3 gives 80 * 3 / 100 = 2.4.
    const bonusText = (at: number) => X.STR(formatOf(key), X.toFixed(bonusAt(job, key, at), 2));
    setBoard(row.cell, locked ? 'done' : 'plain');
    row.picture.setSpriteFrame(`image/lianmeng/skill_${key}${job}`);
    row.level.setString(`lv:${level}`);
    row.title.setString(`${G.gc.lmskill[job].jobname}${L[key]}`);
    row.stat.setString(L[key] ?? '');
    row.bonus.setString(bonusText(level));
    row.nextBonus.setString(bonusText(level + 1));
    setCount(row.progress, level, Object.keys(G.gc.lmlv).length);
    row.locked.active = locked;
    // A row has three states. Locked, it shows neither costs nor button; open, it shows both; at
    // the top, it keeps a disabled button without costs.
    row.costs.active = !locked && cost !== undefined;
    setPrice(row.gold, cost?.[0]);
    setPrice(row.medals, cost?.[1]);
    row.btn_raise.active = !locked;
    row.btn_raise.setString(cost ? '升级' : '已满级');
    row.btn_raise.setInteractable(cost !== undefined);
    // The last row has nothing below it to point at.
    row.next.active = index < levels.length - 1;
    // The arrow changes its picture once this level reaches `OPENING_LEVEL`, the level at which
    // the next technology opens.
    row.next.setSpriteFrame(`image/lianmeng/next_${level < OPENING_LEVEL ? 0 : 1}`);
    Tool.setClickEvent(row.btn_raise, () => this.raise(key, index));
  }

  private raise(key: TechnologyKey, index: number): void {
    // Kept for the callback, since the player may turn to another tab before the reply comes.
    const { job } = this;
    // Read before the request, because the reply replaces the levels.
    const before = levelsOf(job)[index];
    // Stops at the top level, where there is no cost, and at the first resource that falls short.
    if (!costAfter(before)?.every((cost) => Tool.isEnough(cost, true))) return;
    const isMax = this.nodes.oneClick.require(CheckBox).checked;
    // The server counts technologies from 1, so the row at index 0 sends id 1. With `isMax` one
    // request may raise several levels, which is why the callback reads the new level instead of
    // adding one.
    request('UpTechnologyData', { type: job, id: index + 1, isMax }, () => {
      const after = levelsOf(job)[index];
      UI_UpdateSuccess.show({
        type: 1,
        deltaArr: [
          { key: 'lv', old: before, new: after },
          { key, old: bonusAt(job, key, before), new: bonusAt(job, key, after), showStr: formatOf(key) },
        ],
      });
    });
  }

  private reset(): void {
    const { job } = this;
    if (!levelsOf(job).some((level) => level > 0)) return vv.configMgr.addTips('技能均为最低等级，无法重置');
    // The price follows from how often this job was reset before: nothing for the first time in
    // the tests, 50 for the second. Declining sends no request.
    UI_Alert.show({
      title: '提示',
      content: '<b>资源100%返还，该职业所有科技等级重置为0级</b>',
      cost: [itemType.yxCoin, resetPrice(alliance.techResetNum[job - 1])],
      cbClick: (ok) => ok && request('ResetTechnologyData', { type: job }, showReplyAward),
    });
  }
}
