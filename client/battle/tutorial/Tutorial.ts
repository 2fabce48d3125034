import type { GuidedScreen } from './targets.ts';
import { GameMode } from '#core/battleModes';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideHook, guideSteps } from '#core/guide';
import { assets, Component, type Node } from '#engine';
import { reportGuide } from '#platform/analytics';
import { boxesMeet } from '../../units/geometry.ts';
import type { game } from '../game.ts';
import { ChaseHint } from './ChaseHint.ts';
import { FINGER, SPEAKER } from './guide.prefab.tsx';
import { StepMachine } from './StepMachine.ts';
import { steps } from './steps.ts';

const DRAGGING = 24;
const lesson = guideSteps({ start: 10, aim: 12, drag: DRAGGING });
const TASK_BAR = 29;

/** At these steps the game opens with a stage, not with the idle battle; at some, with the finger too. */
const opensWithStage = [0, 13, 16, 24, 25, 29, 33];
const opensWithFinger = [0, 16, 24, 33];
/** The lord's skill is taught when the swarm of the second stage reaches this cell. */
const swarm = { step: 11, gkNum: 1, row: 2, column: 1 };
/** The steps that a won stage completes, by the stages cleared before it. */
const stepsWon = [2, 13, 18];
const STAGES_BEFORE_THE_CHASE = 2;
/** The lessons from this step on open the later features, a moment after the battle has begun. */
const LATER = { step: 40, delay: 0.15 };

/** The tutorial as the main screen knows it: it hears the moments of the battle, and begins the lessons. */
export class Tutorial extends Component {
  private readonly machine: StepMachine;
  private readonly chase: ChaseHint;

  constructor(private readonly battle: game, private readonly screen: GuidedScreen) {
    super();
    this.machine = new StepMachine(battle, screen);
    this.chase = new ChaseHint(battle, this.machine.reports);
  }

  get _guideObj(): Node | undefined {
    return this.machine._guideObj;
  }

  override onLoad(): void {
    guideHook.listener = this.machine;
    G.event.on('enemySlipsThrough', () => this._guideObj || this.chase.interpGuide(true), this);
    G.event.on('loggedIn', this.resume, this);
    if (this.machine.isLessonDue()) {
      for (const [bundle, path] of [['roleBundle', SPEAKER], ['resources', FINGER]] as const)
        assets.load('puppet', bundle, path, (puppet) => assets.prefetchPuppet(puppet));
    }
  }

  override onDestroy(): void {
    if (guideHook.listener === this.machine) guideHook.listener = undefined;
    G.event.offOwner(this);
  }

  override update(): void {
    this.machine.watch();
    if (g_DataMgr.pinfo.guideNum === swarm.step && !this._guideObj && this.isSwarmThere())
      this.machine.lead();
  }

  /** Shows or hides the finger. Without a target, it begins the lesson. */
  showGuide(show: boolean, target?: Node): void {
    if (!show) this.machine.close();
    else if (target) this.machine.offer(g_DataMgr.pinfo.guideNum, target);
    else this.machine.lead();
  }

  /** True when a lesson is about to begin, so that the popup chain must wait. */
  setTcReturn(): boolean {
    return g_DataMgr.pinfo.guideNum >= LATER.step && this.machine.isLessonDue();
  }

  // ---- The moments of the main screen

  /** Starts the first battle when the main screen has loaded: by the tutorial's step, a stage or the idle one. */
  begin(start: { stage(): void; idle(): void }): void {
    const { guideNum } = g_DataMgr.pinfo;
    if (opensWithStage.includes(guideNum)) start.stage();
    else start.idle();
    if (opensWithFinger.includes(guideNum)) this.setGuide();
  }

  /** Looks for a lesson when a battle has begun, the idle one included. */
  laidOut(): void {
    this.chase.interpGuide(false);
    if (g_DataMgr.pinfo.guideNum < LATER.step) this.setGuide();
    else this.scheduleOnce(this.setGuide, LATER.delay);
  }

  levelStarted(): void {
    lesson.start.done();
  }

  /** Points at a chicken when a slot's skill waits for its place on the field. */
  skillChosen(): void {
    const living = this.battle._monsterArr.filter(({ _curHP }) => _curHP > 0);
    const enemy = living.at(3) ?? living.at(0);
    if (enemy) lesson.aim.offer(enemy.node);
    else lesson.aim.giveUp();
  }

  skillAimed(): void {
    lesson.aim.done();
  }

  /** Ends the step of the task bar. The reward of a claimed task stays open, and the finger waits behind it. */
  taskTapped(claimed: boolean): void {
    if (this.machine.shown === TASK_BAR)
      this.machine.advance(steps[TASK_BAR]?.done, { keepsWindows: claimed });
  }

  stageWon(): void {
    const { guideNum, gkNum } = g_DataMgr.pinfo;
    if (stepsWon[gkNum] === guideNum) this.machine.reports.send(guideNum);
  }

  resultOpened(): void {
    if (g_DataMgr.pinfo.gkNum === STAGES_BEFORE_THE_CHASE) this.chase.arm();
  }

  /** Ends the step that teaches dragging if the general has moved; true when the tutorial was waiting for that. */
  generalReleased(moved: boolean): boolean {
    const isTaught = lesson.drag.isShown;
    const guided = isTaught || this.chase.isShown;
    if (moved) {
      lesson.drag.done();
      this.chase.interpGuide(false);
    } else if (isTaught) reportGuide(DRAGGING, 2);
    return guided;
  }

  private setGuide(): void {
    if (!this._guideObj && this.machine.isLessonDue() && g_DataMgr.pinfo.guideNum !== swarm.step)
      this.machine.lead();
  }

  private isSwarmThere(): boolean {
    const { mode, grid, _monsterArr, running } = this.battle;
    const { node } = grid.cells[swarm.row][swarm.column];
    return running && mode === GameMode.stage && g_DataMgr.pinfo.gkNum === swarm.gkNum
      && this.screen.slots.slots[0].isReady && _monsterArr.some((enemy) => boxesMeet(node, enemy.node));
  }

  /** The reply to a lesson's deed may have been lost, so a running lesson starts again from what the login shows. */
  private resume(): void {
    this.machine.reports.flush();
    if (this._guideObj) this.machine.restart();
  }
}
