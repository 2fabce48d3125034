/*
 * Builds the main screen around the battlefield and carries control between the battle, the
 * player's data and the smaller pieces of the display. `onLoad` attaches the prefab, wires taps
 * and events, and lets the tutorial begin a stage or the idle battle. `showGameUI` lays the screen
 * out for the battle's current mode, after which single calls and events redraw the clocks, the
 * boss's health, the progress and the red dots. Offers pass through `setTc`, which holds them back
 * until the greeting is settled, and while the tutorial is busy or the battle has an outcome.
 */
import { STEP_OF_FREEDOM } from '#core/guide';
import { GameMode } from '#core/battleModes';
import { controllers, type MainScreen } from '#core/controllers';
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { isButtonAllowed, mainEntries } from '#core/mainEntries';
import { isRed } from '#core/redDots';
import { g_prefabPath } from '#core/resPath';
import { openWindows } from '#core/screens/openWindows';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { JADE_SHOP } from '#core/navigation/jumpTable';
import { Component, type Node, tween } from '#engine';
import { setCount } from '#kit';
import { addOnsOf } from '../../units/enemies/index.ts';
import { LordSlots } from '../controls/LordSlots.tsx';
import type { game } from '../game.ts';
import { tryChapter } from '../modes/stage.ts';
import { Tutorial } from '../tutorial/Tutorial.ts';
import { BossBars } from './BossBars.tsx';
import { View_MainButtons } from './buttons/View_MainButtons.ts';
import { modeLayouts } from './modeLayouts.ts';
import { Notices } from './Notices.tsx';
import { PopupChain } from './PopupChain.ts';
import { prefetchResult } from './result/gameOver.prefab.tsx';
import { TaskBar } from './TaskBar.tsx';
import { mainScreenPrefab } from './UIcontrol.prefab.tsx';
import { checkSZWJ } from './upgradeMarks.ts';
import { drawWarFacts } from './warFacts.tsx';

declare module '#core/events' {
  interface GameEvents {
    /** Every red dot is to be looked at again. */
    updataAllRed: void;
    SanguoKillMonster: void;
    /**
     * Carries whether it is open; false ends a war battle that is running.
     */
    SanguoOpenStateChange: boolean;
  }
}

/** The tutorial's step after which the lord's skills are there. */
const STEP_OF_SKILLS = 11;
/** The bar of the stage's progress is drawn a few times a second, not at every step. */
const ADVANCE_SECONDS = 0.25;

/** So many characters fit on one line of the stage's board. */
const LONGEST_LINE = 10;

/** The main screen, known as `g_UIControl`: all that stands around the field. */
export class UIcontrol extends Component implements MainScreen {
  readonly slots: LordSlots;
  /**
   * Stays undefined until the view reports that it has opened, so its users must cope without it.
   */
  buttonView: View_MainButtons | undefined = undefined;
  readonly tutorial: Tutorial;
  /**
   * Fields are initialised from top to bottom: the root must exist before it is bound, and the
   * bound nodes before the helpers below that take their pieces from them.
   */
  private readonly root = mainScreenPrefab.instantiate();
  private readonly nodes = mainScreenPrefab.bind(this.root);
  private readonly bossBars = new BossBars(this.nodes.bossHp);
  private readonly notices = this.nodes.bobao.addComponent(new Notices());
  /** The next popup comes a step later, since the last one may have closed because all windows do. */
  private readonly popups = new PopupChain(() => this.scheduleOnce(this.setTc));
  private readonly taskBar = new TaskBar(this.nodes.btnxsTask, {
    tapped: () => this.setSkillOff(),
    answered: (claimed) => this.tutorial.taskTapped(claimed),
  });
  /**
   * True while a stage has been asked for and not answered, so that a second tap doesn't ask
   * again.
   */
  private starting = false;
  /** True until it is known whether there is an announcement, which comes before the offers. */
  private greeting = true;

  constructor(private readonly battle: game) {
    super();
    this.tutorial = new Tutorial(battle, this);
    // The callbacks look up `this.tutorial` only when they run.
    this.slots = new LordSlots(battle, {
      choose: () => mainEntries.get('btn_zg')?.open(),
      chosen: () => this.tutorial.skillChosen(),
      aimed: () => this.tutorial.skillAimed(),
    });
  }

  override onLoad(): void {
    const { nodes, battle } = this;
    controllers.g_UIControl = this;
    this.node.addChild(this.root);
    nodes.skillPlace.addChild(this.slots.node);
    // Both stay hidden until `showGameUI` knows the mode.
    nodes.btn_levelStart.active = nodes.gkshow.active = false;
    Tool.setHeadIcon(nodes.head, g_DataMgr.pinfo.headIcon);
    UIManager.showView(
      View_MainButtons,
      { parent: nodes.panel_button, opened: (view) => this.buttonView = view },
      { behindFighters: battle.nodes.behindNode },
    );
    this.bindButtons();
    this.listen();
    this.showBtn();
    prefetchResult();

    this.node.addComponent(this.tutorial).begin({
      stage: () => this.startStage(),
      idle: () => battle.startGJGame(),
    });
    if (g_DataMgr.pinfo.zhengtIndex) mainEntries.get('btn_zt')?.open();
    // Until this runs, `greeting` keeps `setTc` from opening an offer, even if the battle is laid
    // out earlier.
    this.scheduleOnce(this.GGtanchang, 0.3);
    this.schedule(this.drawAdvance, ADVANCE_SECONDS);
  }

  override onDestroy(): void {
    // Clears the entry only if it is still this screen, so that one registered since then isn't
    // wiped out.
    if (controllers.g_UIControl === this) controllers.g_UIControl = undefined;
    G.event.offOwner(this);
    // A notice bar that was never shown isn't told of its end, and would go on listening.
    G.event.offOwner(this.notices);
  }

  private bindButtons(): void {
    const handlers = {
      btn_levelStart: () => this.startStage(() => this.tutorial.levelStarted()),
      btn_add: () => mainEntries.get('btn_add')?.open(),
      btn_addyx: () => Tool.jumpTo(JADE_SHOP),
      btn_tuichu: () => this.askToLeave(),
    };
    for (const [name, handler] of Object.entries(handlers)) {
      Tool.setClickEvent(this.root.nameMap()[name], () => {
        // A tap on any of these buttons first drops the skill selection, then does its own work.
        this.setSkillOff();
        handler();
      });
    }
  }

  private listen(): void {
    G.event.on('PinfoChange', this.updataRed, this);
    G.event.on('NoviceTaskChange', () => this.taskBar.onSetXsTask(false), this);
    G.event.on('lordSpeaks', (seconds) => this.taskBar.hideWordsFor(seconds), this);
    G.event.on('loggedIn', this.updataRed, this);
    G.event.on('loggedIn', this.setSkillBtn, this);
    G.event.on('SanguoKillMonster', this.updateSanguoUI, this);
    G.event.on('SanguoOpenStateChange', (open) => {
      if (!open && this.battle.mode === GameMode.war) this.battle.setGameOver(false);
    }, this);
  }

  // ---- Starting and leaving

  /** Starts the next stage. If the server doesn't answer, the idle battle runs and the player can try again. */
  private startStage(answered?: () => void): void {
    const { battle } = this;
    if (this.starting) return;
    this.starting = true;
    tryChapter(() => {
      this.starting = false;
      // The screen may have been destroyed while the answer was on its way; the battle must not
      // start then.
      if (this.node.isDestroyed) return;
      answered?.();
      battle.startGame();
    }, () => {
      this.starting = false;
      // Falls back to the idle battle only when the mode is already a stage but no level data has
      // come. In any other case the present battle goes on.
      if (!this.node.isDestroyed && battle.mode === GameMode.stage && !battle._levelData)
        battle.startGJGame();
    });
  }

  private askToLeave(): void {
    const loss = this.battle.mode === GameMode.campGate ? '将无法获得奖励' : '当前未完成的波次将无法算入积分';
    UI_Alert.show({
      title: '提示',
      content: `<b>${loss}，是否确认退出？</b>`,
      showCancel: true,
      cbClick: (yes) => yes && this.battle.setGameOver(false),
    });
  }

  // ---- Layout

  showGameUI(): void {
    const { nodes, battle } = this;
    const { shows, title } = modeLayouts[battle.mode];
    for (const piece of ['top', 'time', 'bosstime', 'bossHp', 'sanguoUI', 'btn_tuichu'] as const) {
      nodes[piece].active = shows.includes(piece);
    }
    // Besides showing or hiding the bar, this closes an open task description.
    this.taskBar.allow(shows.includes('btnxsTask'));
    this.showStartButton(battle.mode === GameMode.idle);
    nodes.gkshow.active = title !== undefined;
    const name = title?.(battle) ?? '';
    // The number of a far stage or floor takes a line of its own. Two blanks are as wide as one character.
    const isLong = name.replace('  ', ' ').length > LONGEST_LINE;
    // Eleven characters that include a pair of blanks count as 10 and stay on one line. One more
    // makes 11, and the name breaks after its first colon and at its first pair of blanks.
    nodes.stageName.setString(isLong ? name.replace(':', ':\n').replace('  ', '\n') : name);
    // A battle without waves counts as 0 of 1, which keeps the total above zero.
    setCount(nodes.advance, 0, battle.waves.total || 1);

    const { critResistance, reduction } = addOnsOf(battle.mode, battle.progress);
    nodes.kangbao.active = critResistance > 0;
    nodes.kangbao.setString(`怪物抗暴：${critResistance}%`);
    nodes.subAttack.active = reduction > 0;
    nodes.subAttack.setString(`怪物减伤：${reduction}%`);
    // Must come after the clocks and both notes have been switched on or off: the plate is hidden
    // when nothing on it shows.
    nodes.modeFacts.active = nodes.modeFacts.children.some(({ active }) => active);

    this.updateInfo();
    nodes.bossClock.setString(battle._playWodrBossTime);
    if (battle.sharedBoss) this.bossBars.show(battle.sharedBoss);
    this.updateSanguoUI();
    this.updataRed();
    this.tutorial.laidOut();
    // Comes last, so that the tutorial has seen the new layout before an offer may open.
    this.setTc();
  }

  private showStartButton(shown: boolean): void {
    const { btn_levelStart, nextStage } = this.nodes;
    btn_levelStart.active = shown;
    // Runs before the early return, so a hidden button stops pulsing and a repeated call doesn't
    // stack a second pulse on the first.
    btn_levelStart.stopAllActions();
    if (!shown) return;
    // `gkNum` is one less than the stage on offer: 7 reads as stage 8.
    nextStage.setString(`第${g_DataMgr.pinfo.gkNum + 1}关`);
    btn_levelStart.scale = 0.8;
    tween(btn_levelStart).to(1.2, { scale: 0.9 }, 'sineInOut').to(1.2, { scale: 0.8 }, 'sineInOut')
      .repeatForever()
      .start();
  }

  showBtn(): void {
    this.updataRed();
  }

  /** Redraws the red dots, shows the buttons that have come due, and hides those whose time is over. */
  updataRed(): void {
    const { btn_add, getcion, btn_addyx } = this.nodes;
    const goldExchange = mainEntries.get('btn_add');
    btn_add.active = goldExchange !== undefined && isButtonAllowed('btn_add');
    // The dot belongs to the plus button and must not show without it.
    getcion.active = btn_add.active && isRed(goldExchange ?? {});
    btn_addyx.active = mainEntries.has('btn_shops') && !!g_DataMgr.pinfo.offBuy;
    // The skills appear from step 12 on, since step 11 itself doesn't pass.
    this.slots.node.active = g_DataMgr.pinfo.guideNum > STEP_OF_SKILLS;
    this.updatacamp();
    // Without an argument the description stays open or closed as it was.
    this.taskBar.onSetXsTask();
    checkSZWJ(this.battle._szwjArr);
    G.event.emit('updataAllRed');
  }

  updatacamp(): void {
    this.nodes.power.setString(g_DataMgr.pinfo.power);
    this.nodes.lordLevel.setString(g_DataMgr.zhugData.level);
  }

  retraction(): void {
    this.buttonView?.closeTrays(0);
  }

  get waiting(): MainScreen['waiting'] {
    const { taskBar, buttonView, nodes: { getcion } } = this;
    return { task: taskBar.isCalling, tray: buttonView?.isTrayCalling ?? false, gold: getcion.active };
  }

  getNodeByName(name: string): Node | undefined {
    // The screen's own nodes win over nodes of the same name among the main buttons.
    return this.root.nameMap()[name] ?? this.buttonView?.getNodeByName(name);
  }

  // ---- While a battle runs

  private drawAdvance(): void {
    const { waves: { spawned, total }, _monsterArr, outcome } = this.battle;
    // Beaten are those that have spawned and no longer stand on the field: 12 spawned with 5 left
    // gives 7. A victory fills the bar whatever the counts say, and after a defeat the bar keeps
    // its last state.
    const beaten = outcome?.win ? total : Math.max(0, spawned - _monsterArr.length);
    if (total > 0 && (!outcome || outcome.win)) setCount(this.nodes.advance, beaten, total);
  }

  updateInfo(): void {
    this.nodes.trialClock.setString(this.battle._playTime);
  }

  upbossTime(): void {
    const seconds = this.battle._playWodrBossTime;
    this.nodes.bossClock.setString(`${Math.floor(seconds / 60)}:${seconds % 60}`);
  }

  updataBossHp(health: number, atStart: number): void {
    const boss = this.battle.sharedBoss;
    // For a daily boss the damage is counted from the health in its own record, for other kinds
    // from the value the caller passes.
    if (boss) this.bossBars.draw(health, boss.kind === 'daily' ? boss.bossHp : atStart);
  }

  private updateSanguoUI(): void {
    // Kills are reported whether or not this panel shows, so a hidden one is skipped. `showGameUI`
    // draws it again after switching it on.
    if (this.nodes.sanguoUI.active) drawWarFacts(this.nodes.sanguoUI);
  }

  setSkillBtn(): void {
    this.slots.setSkillBtn();
    this.updatacamp();
  }

  setSkillOff(): void {
    this.slots.setSkillOff();
  }

  // ---- What opens by itself

  setTc(): void {
    if (this.greeting || openWindows.popups.has(g_prefabPath.gameGG)) return;
    // The tutorial is asked first and goes before the offers; if it returns true, nothing else
    // opens.
    if (!this.tutorial.setTcReturn() && !this._guideObj && !this.battle.outcome) this.popups.offerNext();
  }

  /** Shows the first announcement if it is unread. */
  private GGtanchang(): void {
    const { noticeData: [first], noticeDataRead, pinfo } = g_DataMgr;
    // Must be cleared before either way out below, since `setTc` returns at once while it is true.
    this.greeting = false;
    if (!first || noticeDataRead.includes(first.id) || pinfo.guideNum < STEP_OF_FREEDOM || this._guideObj)
      return this.setTc();
    // The offers wait until the announcement is closed; its callback then starts them.
    UIManager.showPrefab(g_prefabPath.gameGG, (notice) => notice.closeCallback = () => this.setTc());
  }

  // ---- The tutorial

  get _guideObj(): Node | undefined {
    return this.tutorial._guideObj;
  }

  showGuide(show: boolean, focus?: Node): void {
    this.tutorial.showGuide(show, focus);
  }

  generalReleased(moved: boolean): boolean {
    return this.tutorial.generalReleased(moved);
  }
}
