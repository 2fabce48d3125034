/*
 * Draws a general's attributes page and carries out its three kinds of growth. `stepAt` decides
 * what the next level needs, and both the look of the buttons and the handlers go by it. A handler
 * checks what it can, sends the request, and shows the result in a callback that runs only while
 * the window is open. The numbers come from the window's `record` and sheet, so they are read anew
 * at each draw.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { tables } from '#shared/generals/generalRoster';
import { UI_UpdateSuccess } from '#core/growth/UI_UpdateSuccess';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import {
  chooseTab,
  emphasised,
  rankText,
  setButtonColour,
  setCell,
  setCount,
  setLocked,
  setPrice,
} from '#kit';
import { climb, COIN, levelStep, rankCost, type Step } from '#rules/generals/growth';
import { baseAttack } from '#rules/generals/roster';
import { generalType } from '#rules/items';
import { setStats } from '../pieces.tsx';
import { statRowOf } from '../facts.ts';
import { breakThrough, levelUp, rankUp } from '../requests.ts';
import { skillsOf } from '../skills.ts';
import { lesson } from './tutorial.ts';
import type { DetailTab, DetailWindow } from './DetailTab.ts';

/** The sheet, and the buttons for level, breakthrough and rank. */
export class AttributesTab implements DetailTab {
  readonly page: Node;
  /** The levels that the quick-raise button asks for. */
  private _yjsjLv = 5;

  constructor(private readonly ui: DetailWindow) {
    const { nodes } = ui;
    // Makes the handler for one choice of levels. It redraws because the price on the quick-raise
    // button depends on the number chosen.
    const choose = (button: Node, levels: number) => () => {
      this._yjsjLv = levels;
      chooseTab(button);
      this.draw();
    };
    this.page = nodes.attributesPage;
    ui.onButtons({
      btn_sj: () => this.levelUp(),
      btn_yysj: () => this.levelUpSeveral(),
      btn_tp: () => this.breakThrough(),
      btn_jj: () => this.rankUp(),
      btn_yj_5: choose(nodes.btn_yj_5, 5),
      btn_yj_10: choose(nodes.btn_yj_10, 10),
      btn_yj_50: choose(nodes.btn_yj_50, 50),
    });
  }

  draw(): void {
    const { nodes, record, heroSxData: sheet } = this.ui;
    const { floor } = Math;
    // Without a sheet the whole page stays as it was, buttons included.
    if (!sheet) return;
    setStats(nodes.stats, {
      base: g_getBigNumAbb(sheet.baseAttack),
      bonus: `${floor(sheet.atkB)}%`,
      added: g_getBigNumAbb(sheet.addedAttack),
      penetrate: `${sheet._equipBuff}%`,
      critdmg: `${floor(sheet.critdmg)}%`,
      crit: `${floor(sheet.crit)}%`,
      aspd: (sheet.aspd / 100).toFixed(2),
      range: `${floor(sheet.range)}码`,
    });
    nodes.growth.active = record.getType === 1;
    nodes.notOwned.active = record.getType !== 1;
    this.drawLevelButtons();
    this.drawRank();
  }

  /**
   * `climb` passes levels that the general has not reached yet, while the rank stays the present
   * one.
   */
  private stepAt(level = this.ui.record.level): Step {
    return levelStep(tables, level, this.ui.record.jjLevel);
  }

  private drawLevelButtons(): void {
    const { nodes: { btn_sj, btn_tp, btn_yysj }, record } = this.ui;
    const step = this.stepAt();
    const cost = step.kind === 'top' ? undefined : step.cost;
    btn_tp.active = step.kind === 'break';
    btn_sj.active = step.kind !== 'break';
    // A locked button can still be tapped, since `levelUp` then tells which rank is needed. Only
    // the top level switches it off.
    btn_sj.setInteractable(step.kind !== 'top');
    btn_sj.setString(step.kind === 'top' ? '已满级' : '升级');
    setPrice(btn_tp.active ? btn_tp : btn_sj, cost);
    setLocked(btn_sj, step.kind === 'locked');

    // The price of as many levels as the coins reach: what the server will take.
    const { price } = climb((level) => this.stepAt(level), record.level, this._yjsjLv, g_DataMgr.pinfo.coin);
    setButtonColour(btn_yysj, step.kind === 'level' ? 'jade' : 'grey');
    // When the coins do not reach even one level, `price` is 0 and the cost of the next level is
    // shown instead: with 50 coins and a next level at 80, the button says 80.
    setPrice(btn_yysj, step.kind === 'level' ? [COIN, price || step.cost[1]] : undefined);
  }

  private drawRank(): void {
    const { nodes, record: { jjLevel, chipNum }, _wjID: id } = this.ui;
    // The cost is 0 once no higher rank is left, and the rest of the method takes that as the sign
    // of the top rank.
    const cards = rankCost(tables, id, jjLevel);
    // Takes the first match, so the skills must be listed by rising rank for this to be the
    // nearest one.
    const next = skillsOf(id).find(({ rank }) => rank > jjLevel);
    setCell(nodes.rankCard, [generalType(id), 0], { clickable: false });
    nodes.rankTitle.setString(cards ? `升至${rankText(jjLevel + 1)}` : '已满阶');
    nodes.rankBar.active = cards > 0;
    if (cards) setCount(nodes.rankBar, chipNum, cards);
    const gift = next ? `*第${next.rank}阶解锁* ${next.isOwn ? next.kind : next.text}` : '';
    // The `trim` removes the line break when no further skill is left to unlock.
    nodes.rankGift.setString(
      emphasised(cards ? `升阶提高攻击力，等级上限*+100*\n${gift}`.trim() : '这位武将已经登峰造极。'),
    );
    nodes.btn_jj.setInteractable(cards > 0);
    // The first condition matters at the top rank, where any number of cards would cover a cost of
    // 0.
    nodes.rankRed.active = cards > 0 && chipNum >= cards;
    setPrice(
      nodes.btn_jj,
      cards ? { of: generalType(id), amount: cards, held: chipNum, text: `x${cards}` } : undefined,
    );
    setLocked(nodes.btn_jj, cards === 0);
  }

  private levelUp(): void {
    const { ui } = this;
    const { level, limitLv } = ui.record;
    const step = this.stepAt();
    // Comes before the checks, so the lesson moves on to the back button even if the general
    // cannot rise.
    lesson.back.offer(ui.nodes.btn_back);
    if (step.kind === 'locked') {
      // Levels are stored from 0 and shown from 1. A stored 99 is shown as 100, and the row read
      // is 10101, that of the next shown level.
      const needed = G.gc.levelLimit[10_000 + level + 2].class;
      return vv.configMgr.addTips(`突破等级上限${limitLv}级，需要武将达到${needed}阶`);
    }
    if (step.kind === 'top' || !Tool.isEnough(step.cost, true)) return;
    levelUp(ui._wjID, 1, ui.whileOpen(() => this.showRise(level)));
  }

  /**
   * `from` was taken before the request, while the record is read after it. A rise from stored 9
   * to 10 is therefore shown as 10 to 11.
   */
  private showRise(from: number): void {
    const { ui } = this;
    const { level } = ui.record;
    const row = statRowOf(ui._wjID);
    ui.cheer();
    UI_UpdateSuccess.show({
      type: 1,
      deltaArr: [
        { key: 'lv', old: from + 1, new: level + 1 },
        { key: 'atk', old: baseAttack(row, from), new: baseAttack(row, level) },
      ],
    });
  }

  private levelUpSeveral(): void {
    const { ui } = this;
    levelUp(ui._wjID, this._yjsjLv, ui.whileOpen(() => ui.showLvup(0)));
  }

  private breakThrough(): void {
    const { ui } = this;
    const step = this.stepAt();
    if (step.kind !== 'break' || !Tool.isEnough(step.cost, true)) return;
    breakThrough(ui._wjID, ui.whileOpen(() => ui.showLvup(0)));
  }

  private rankUp(): void {
    const { ui } = this;
    const { chipNum, jjLevel } = ui.record;
    // At the top rank the cost is 0 and this check passes; it is `drawRank` that disables the
    // button there.
    if (chipNum < rankCost(tables, ui._wjID, jjLevel)) return vv.configMgr.addTips('当前拥有武将卡片不足');
    rankUp(ui._wjID, ui.whileOpen(() => ui.showLvup(1)));
  }
}
