/*
 * Opens the cells of a pavilion floor, one by one by hand or on a timer. Both ways send the same
 * call and pull the drawer on its reply, while the cabinet, counts and floor are redrawn from the
 * record whenever it changes. A floor higher than the one last seen counts as an arrival. While
 * the timer runs, the cells and the buttons that open other business are barred, save for the
 * rules and the stop button.
 */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { g_prefabPath } from '#core/resPath';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { setCell, setCount } from '#kit';
import { request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { cellStatus, isTenthFloor, RULER_POINTS, shownFloor } from '#rules/pavilion';
import { EventScreen } from '#shared/activity/index';
import { cellsOf, pullDrawer, rippleDrawers, setCells } from './Cabinet.tsx';
import { KEY, pavilion } from './record.ts';
import { UI_hiddenBuy, UI_hiddenShop, UI_UIhiddenTask } from './sideWindows.ts';
import { pavilionPrefab } from './UI_hiddenArtifact.prefab.tsx';
import { UltimateChooser } from './UltimateChooser.tsx';

const RULES_PAGE = 15;
const TICK_SECONDS = 0.5;
const POPUP_DELAY = 0.15;

const tip = (text: string) => vv.configMgr.addTips(text);

/**
 * With statuses opened, marked, closed, marked, a test for marked gives [1, 3].
 */
const positionsWith = (holds: (status: number) => boolean) =>
  pavilion.record.treasure.flatMap(({ status }, position) => holds(status) ? [position] : []);

/** Whether the player has a key. If not, he is told so and offered the packs. */
function hasKey(): boolean {
  const isEnough = Tool.isEnough([KEY, 1], true);
  if (!isEnough) UI_hiddenBuy.show();
  return isEnough;
}

/** A floor of the pavilion. */
export class UI_hiddenArtifact extends EventScreen {
  readonly prefab = pavilionPrefab;
  protected readonly event = pavilion;
  protected readonly coin = KEY;
  /**
   * Starts at the present floor, so the first drawing isn't taken for an arrival.
   */
  private seenFloor = pavilion.record.floor;
  private isAutomatic = false;

  protected override onCreated(): void {
    const { cabinet, timeLb } = this.nodes;
    this.follow([pavilion.change], this.draw);
    cellsOf(cabinet).forEach((cell, position) => this.onButtonEvent(cell, () => this.touch(position)));
    this.onButtons({
      btn_back: this.byHand(() => this.hide()),
      btn_task: this.byHand(() => UI_UIhiddenTask.show()),
      btn_buy: this.byHand(() => UI_hiddenBuy.show()),
      btn_shop: this.byHand(() => UI_hiddenShop.show()),
      btn_choose: this.byHand(() => UltimateChooser.show()),
      btn_ruler: this.byHand(() => this.askForRuler()),
      btn_auto: this.askForAutomatic,
      btn_stop: () => this.setAutomatic(false),
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
    });
    this.countDown(timeLb);
  }

  private byHand(act: () => void): () => void {
    return () => this.isAutomatic ? tip('请先关闭自动') : act();
  }

  private draw(): void {
    const { nodes } = this;
    const { floor, treasure, finalTreasure, ruler, rulerProcess } = pavilion.record;
    const chosen = pavilion.ultimates().find(({ item }) => item[0] === finalTreasure);
    nodes.title.setString(`藏宝阁${shownFloor(floor)}层`);
    setCells(nodes.cabinet, treasure);
    nodes.add.active = !chosen;
    nodes.ultimate.active = !!chosen;
    if (chosen) setCell(nodes.ultimate, chosen.item, { clickable: false });
    nodes.choiceHint.setString(chosen ? '点击更换' : '点击选择');
    nodes.rulers.setString(`x${ruler}`);
    setCount(nodes.gauge, rulerProcess, RULER_POINTS);
    nodes.rulerRed.active = pavilion.hasRulerReady();
    nodes.taskRed.active = pavilion.hasTaskReady();
    // Comes after setCells, so that the drawers which spring out are those of the new floor.
    if (floor > this.seenFloor) this.arrive(floor);
    this.seenFloor = floor;
  }

  private arrive(floor: number): void {
    tip('恭喜获得当前层数大奖，进入下一层！');
    // With 25 cells the last drawer starts after 24 × 0.015 = 0.36 seconds.
    rippleDrawers(this.nodes.cabinet, positionsWith(() => true), 0.015);
    if (isTenthFloor(floor)) this.setAutomatic(false);
  }

  private touch(position: number): void {
    // The key is tested last, because a lack of keys opens the pack window, which a tap on an
    // opened cell mustn't do.
    if (this.isAutomatic || !pavilion.closedCells().includes(position) || !hasKey()) return;
    // By then the drawer has swelled for 0.1 seconds and begun to fall, so the popup doesn't hide
    // the pull.
    this.openCell(position, ({ award }) => this.scheduleOnce(() => Tool.showAward(award), POPUP_DELAY));
  }

  private openCell(position: number, then: (reply: ReplyOf<'OpenPavilionCell'>) => void): void {
    request('OpenPavilionCell', { position }, (reply) => {
      Tool.showAwardTips(reply.award);
      // The award tips are shown even if the screen has closed meanwhile; the rest needs its
      // nodes.
      if (!this.isOpen) return;
      // A reply with a finalTreasure other than 0 means that this cell held the grand prize.
      const isUltimate = reply.finalTreasure !== 0;
      pullDrawer(this.nodes.cabinet, position, isUltimate);
      vv.gameMgr.playEffect(isUltimate ? 'sound/pavilionGong' : 'sound/drawerPull');
      then(reply);
    });
  }

  private confirm(content: string, act: () => void): void {
    UI_Alert.show({ title: '提示', content, showCancel: true, cbClick: this.whileOpen((ok) => ok && act()) });
  }

  private askForRuler(): void {
    const { finalTreasure, rulerUsed, ruler } = pavilion.record;
    if (!finalTreasure) return tip('请先选择奖励');
    if (rulerUsed) return tip('本层已使用寻龙尺');
    if (ruler < 1) return tip('寻龙尺不足');
    this.confirm('是否消耗次寻龙尺标注可能出现的终极宝藏的四个位置', () =>
      request(
        'UseRuler',
        {},
        this.whileOpen(() => {
          vv.gameMgr.playEffect('sound/rulerHum');
          // The marked positions are read only when the reply is in, not when the player confirms.
          rippleDrawers(this.nodes.cabinet, positionsWith((status) => status === cellStatus.marked), 0.15);
        }),
      ));
  }

  private askForAutomatic(): void {
    const { finalTreasure, rulerUsed } = pavilion.record;
    if (!hasKey()) return;
    if (!finalTreasure) tip('请先选择大奖');
    else if (rulerUsed)
      this.confirm(' 有标记中的宝藏未开启，该操作会清除标记，是否继续', () => this.setAutomatic(true));
    else this.setAutomatic(true);
  }

  /** Switches automatic opening on or off. Switching it on again starts a fresh period. */
  private setAutomatic(isOn: boolean): void {
    this.isAutomatic = this.nodes.btn_stop.active = isOn;
    this.nodes.btn_auto.active = !isOn;
    // Removed before it is added again, so that there is never more than one timer.
    this.unschedule(this.tick);
    if (isOn) this.schedule(this.tick, TICK_SECONDS);
  }

  private tick(): void {
    const isChosen = pavilion.record.finalTreasure !== 0;
    if (!isChosen) tip('请先选择奖励');
    if (!isChosen || !hasKey()) return this.setAutomatic(false);
    const lowest = pavilion.closedCells().at(0);
    // Without a closed cell the timer keeps running and tries again at the next tick.
    if (lowest === undefined) return;
    this.openCell(lowest, ({ award, finalTreasure }) => {
      if (!finalTreasure) return;
      UIManager.showPrefab(g_prefabPath.getBuy, (splash) => splash.initGetAward(Tool.fmtAwardData(award)));
      // Passes on the present state: a mode that was stopped meanwhile stays off, and a running
      // one waits a full 0.5 seconds before the next cell.
      this.setAutomatic(this.isAutomatic);
    });
  }
}
