/*
 * Shows how a battle ended and leads on from there. openGameOver turns the reply's award into
 * prize entries and opens the view; onCreated then sets up the ways on and, for a won stage with a
 * box, the box, because the choice of buttons depends on both. Drawing comes next, then the
 * buttons, then the animation that reveals them. Taps go to WaysOn or to the box; in an automatic
 * battle a timer acts instead of the player. Disposing of the screen emits battleResultClosed.
 */
import { STEP_OF_FREEDOM } from '#core/guide';
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { mainEntries } from '#core/mainEntries';
import { g_audios } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { type AwardEntry, Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { tween } from '#engine';
import { setButtonColour } from '#kit';
import { G_ymsdkMgr } from '#platform/analytics';
import { hasBox } from '#rules/stages';
import type { RunningBattle } from '../../RunningBattle.ts';
import type { ResultReply } from '../../modes/Mode.ts';
import { BANNER, gameOverPrefab, type ResultNodes } from './gameOver.prefab.tsx';
import { drawReport, showPropAward } from './report.tsx';
import { appear, type BoxHolder, opensWithoutVideo, StageBox } from './StageBox.ts';
import { WaysOn } from './waysOn.ts';

declare module '#core/events' {
  interface GameEvents {
    battleResultClosed: void;
  }
}

type ButtonName = keyof ResultNodes;

/** The buttons at the foot, where they differ from "确定" after a win and "返回" after a loss. */
const buttonsOfMode: Record<number, { won: ButtonName[]; lost?: ButtonName[] } | undefined> = {
  [GameMode.stage]: { won: ['btn_next'] },
  [GameMode.bossChallenge]: { won: ['btn_true', 'btn_tzagain'] },
  [GameMode.trial]: { won: ['btn_true', 'btn_slvideo'], lost: ['btn_true', 'btn_retry'] },
};

/** The three hints after a defeat, and the features to which they lead. */
const advice = [['btn_wj', 'btn_tj'], ['btn_zg', 'btn_zg'], ['btn_zm', 'btn_zm']] as const;

/** How long the screen stays when the battles follow each other by themselves. */
const AUTO_SECONDS = 2;
/**
 * Replaces AUTO_SECONDS when a box can be opened without a video: after this time the box opens by
 * itself and autoCut is not scheduled here.
 */
const AUTO_BOX_SECONDS = 1.6;

interface Result {
  battle: RunningBattle;
  win: boolean;
  /** What the battle has brought. The store has it already. */
  prizes: readonly AwardEntry[];
}

/** The end of a battle: victory or defeat, the loot, and the ways on. */
class gameOver extends UIController<Result> implements BoxHolder {
  readonly prefab = gameOverPrefab;
  override readonly isView = true;
  private ways!: WaysOn;
  /**
   * Stays undefined except after a won stage whose number has a box. While it is set, btn_box
   * stands in place of the mode's usual buttons.
   */
  private box: StageBox | undefined = undefined;

  protected override onCreated(): void {
    const { nodes, data: { battle, win, prizes } } = this;
    const { gkNum } = g_DataMgr.pinfo;
    // Must be made while the battle still holds this outcome, as WaysOn remembers it to notice
    // later that another battle has begun.
    this.ways = new WaysOn(battle, () => this.hide());
    if (win && battle.mode === GameMode.stage && hasBox(gkNum)) {
      this.box = new StageBox(this, nodes, gkNum, battle.isAutoSkill);
    }
    vv.gameMgr.playEffect(win ? g_audios.win : g_audios.lose);
    this.report('gk_result');
    this.report(win ? 'gk_win' : 'gk_fail');

    nodes.guang.active = win;
    nodes.gloom.active = !win;
    drawReport(nodes, battle, win);
    nodes.loot.active = prizes.length > 0;
    showPropAward(nodes.awardNode, prizes, 'soft');
    this.drawAdvice();
    // Comes after the drawing steps, since they switch nodes on and off: a sheet without one
    // active child is hidden whole.
    nodes.sheet.active = nodes.sheet.children.some(({ active }) => active);
    this.bindButtons();
    this.showAni();
    // Without automatic play no timer is set, and the screen waits for a tap.
    if (!battle.isAutoSkill) return;
    if (this.box && opensWithoutVideo()) this.scheduleOnce(this.setBossBox, AUTO_BOX_SECONDS);
    else this.continueByItself(true);
  }

  protected override onDispose(): void {
    G.event.emit('battleResultClosed');
  }

  nextStage(): void {
    this.ways.onward();
  }

  continueByItself(on: boolean): void {
    // The method itself is passed, not a new arrow function, so that unschedule can name the same
    // callback.
    if (on) this.scheduleOnce(this.autoCut, AUTO_SECONDS);
    else this.unschedule(this.autoCut);
  }

  /**
   * A stage goes on after a loss as well as after a win. A trial or camp gate goes on only after a
   * win; every other result stays until the player taps.
   */
  private autoCut(): void {
    const { battle: { mode }, win } = this.data;
    if (mode === GameMode.stage) this.ways.onward();
    else if (win && mode === GameMode.trial) this.ways.nextFloor();
    else if (win && mode === GameMode.campGate) this.ways.nextGate();
  }

  private setBossBox(): void {
    this.box?.setBossBox(this.data.prizes);
  }

  private report(moment: 'gk_result' | 'gk_win' | 'gk_fail' | 'gk_awardGet'): void {
    const { mode, _curLevel } = this.data.battle;
    if (mode === GameMode.stage) G_ymsdkMgr.gameGK(moment, _curLevel);
  }

  private drawAdvice(): void {
    const { nodes } = this;
    for (const [name, feature] of advice) {
      const button = nodes[name];
      // A hint needs a defeat and an entry for its feature in mainEntries; btn_wj, for example,
      // appears only if btn_tj is registered there.
      button.active = !this.data.win && mainEntries.has(feature);
      // Before the guide reaches this step the hint may be visible, but it does not respond, so
      // the player cannot wander off.
      button.setInteractable(g_DataMgr.pinfo.guideNum >= STEP_OF_FREEDOM);
      this.onButtonEvent(button, () => this.ways.toFeature(feature));
      if (button.active)
        tween(button.children[0]).to(1, { scale: 1.1 }).to(1, { scale: 1 }).repeatForever().start();
    }
    // The node goes with the hints: after a win, or with none of the three features present, it is
    // hidden.
    nodes.zi.active = advice.some(([name]) => nodes[name].active);
  }

  private bindButtons(): void {
    const { nodes, ways, data: { battle, win } } = this;
    // A lost trial gives btn_true and btn_retry. A lost stage has an entry but no list for losses,
    // so it falls back to btn_back; a win in a mode without an entry falls back to btn_true.
    const usual = buttonsOfMode[battle.mode]?.[win ? 'won' : 'lost'] ?? [win ? 'btn_true' : 'btn_back'];
    const shown: string[] = this.box ? ['btn_box'] : usual;
    // Buttons are matched by node name, and those not listed are switched off, whatever state the
    // prefab left them in.
    for (const button of nodes.buttons.children) button.active = shown.includes(button.name);
    // Grey is only a colour here. The button still takes taps, and bossAgain answers with a tip
    // when no try is left.
    if (!ways.hasBossTry) setButtonColour(nodes.btn_tzagain, 'grey');
    if (!ways.hasTrialTry) setButtonColour(nodes.btn_slvideo, 'grey');
    if (shown.length === 1) setButtonColour(nodes.btn_true, 'amber');
    this.onButtons({
      btn_next: () => {
        // The report reads the level from the battle, so it goes out before onward starts the next
        // one on the same object.
        this.report('gk_awardGet');
        ways.onward();
      },
      btn_box: this.setBossBox,
      btn_video: () => this.box?.openForVideo(),
      btn_xyc: () => ways.onward(),
      btn_retry: () => ways.onward(),
      btn_tzagain: () => ways.bossAgain(),
      btn_slvideo: () => ways.nextFloor(),
      btn_true: () => ways.toIdle(),
      // A loss leaves by retreat rather than toIdle, because retreat also counts the day's defeats
      // and may open an offer.
      btn_back: () => ways.retreat(),
    });
  }

  private showAni(): void {
    const { ani, sheet, buttons } = this.nodes;
    const { battle: { mode }, win } = this.data;
    sheet.scale = 0.7;
    tween(sheet).to(0.3, { scale: 1 }, 'backOut').start();
    // The war has one banner for both results. The buttons become active only in the callback,
    // where they rise from -120 to their place, faster after a stage (0.2 s) than in other modes
    // (0.5 s).
    appear(ani, BANNER, mode === GameMode.war ? 't12' : win ? 't1' : 't2', 'loop', () => {
      buttons.active = true;
      buttons.y = -120;
      tween(buttons).to(mode === GameMode.stage ? 0.2 : 0.5, { y: 0 }, 'backOut').start();
    });
  }
}

/** Opens the end screen. The controller takes it away at its next start. */
export function openGameOver(battle: RunningBattle, win: boolean, reply?: ResultReply): void {
  // Without a reply or an award the list is empty, and onCreated then hides the loot.
  const prizes = reply?.award ? Tool.fmtAwardData(reply.award) : [];
  controllers.g_UIControl?.showBtn();
  // A tray that was pulled out while the result was on its way would swallow the next battle's first tap.
  controllers.g_UIControl?.retraction();
  controllers.g_UIControl?.tutorial.resultOpened();
  UIManager.showView(gameOver, { parent: battle.nodes.resultNode }, { battle, win, prizes });
}
