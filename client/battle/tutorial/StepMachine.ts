import { GameMode } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import type { GuideListener, GuideTarget } from '#core/guide';
import { UIManager } from '#core/screens/UIManager';
import { session } from '#core/session';
import { stepAfterDeeds } from '#core/store/tutorialStep';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { connection } from '#net/connection';
import { reportGuide } from '#platform/analytics';
import type { game } from '../game.ts';
import { guide, type Pointing } from './guide.ts';
import { isDue, restartOf, skipOf } from './lessons.ts';
import { StepReports } from './StepReports.ts';
import { nextOf, type Step, steps, type Transition } from './steps.ts';
import { findTarget, type GuidedScreen, seatButton } from './targets.ts';

const HOLDS_AFTER = 0.2;
/** Seconds without a target after which a lesson counts as broken off. */
const PATIENCE = 2;
/** Between the relic dig and astrology the tutorial rests at a step of its own. */
const AFTER_THE_DIG = { step: 327, gkNum: 1000, next: 400 };

const guideNum = () => g_DataMgr.pinfo.guideNum;
const setStep = (step: number) => g_DataMgr.setPinfoTo({ guideNum: step });

function wordsOf({ says }: Step): Pointing['words'] {
  if (!says) return undefined;
  const [words, y] = says;
  const row = typeof words === 'string'
    ? { strMs: words, isRich: false }
    : vv.gameMgr.stringList.guideStr[words];
  return row && { ...row, y };
}

/** Walks through the table of steps. A lesson runs for as long as its overlay exists. */
export class StepMachine implements GuideListener {
  readonly reports = new StepReports();
  private overlay: guide | undefined = undefined;
  /** The step that was shown last. */
  private latest = 0;

  constructor(private readonly battle: game, private readonly screen: GuidedScreen) {}

  get _guideObj(): Node | undefined {
    return this.overlay?.node.isDestroyed ? undefined : this.overlay?.node;
  }

  get shown(): number | undefined {
    return this._guideObj && !this.overlay?.isWaiting ? this.latest : undefined;
  }

  // ---- What windows say

  offer(step: number, target: GuideTarget): void {
    if (this._guideObj && step === guideNum()) this.show(step, target);
    // A window that was closed and opened again has new nodes.
    else if (step === this.shown) this.point(step, target);
  }

  done(step: number): void {
    // A window may close while the overlay waits, after a step that was given up.
    if (this._guideObj && (step === this.latest || nextOf(step) === guideNum()))
      this.advance(steps[step]?.done);
  }

  giveUp(step: number): void {
    if (this._guideObj && (step === this.latest || step === guideNum())) this.advance(steps[step]?.otherwise);
  }

  // ---- Lessons

  /** Whether the next lesson could begin. First passes the steps that the player has done on his own. */
  isLessonDue(): boolean {
    const { gkNum, curSZArr } = g_DataMgr.pinfo;
    const login = session.gameLoadData;
    if (guideNum() === AFTER_THE_DIG.step && gkNum >= AFTER_THE_DIG.gkNum) setStep(AFTER_THE_DIG.next);
    if (login && !this._guideObj) setStep(stepAfterDeeds(guideNum(), { ...login, gkNum, curSZArr }));
    return isDue(guideNum(), gkNum);
  }

  /** Begins the next lesson if it is due and its target is on screen; ends the running one in any case. */
  lead({ keepsWindows = false } = {}): void {
    this.overlay?.wait();
    // The running lesson counts as over while the next one is looked for.
    const running = this.overlay;
    this.overlay = undefined;
    const due = this.isLessonDue();
    const step = guideNum();
    const row = steps[step];
    this.overlay = running;
    this.screen.showBtn();
    const target = due && row?.at ? findTarget(row.at, this.battle, this.screen) : undefined;
    if (!row || !target?.activeInHierarchy) return this.close();
    this.show(step, target);
    // The windows close only now, so that what they say at their end finds the lesson moved on.
    if (!keepsWindows && !row.keepsWindows) UIManager.hideAll();
  }

  close(): void {
    this.overlay?.node.destroy();
    this.overlay = undefined;
    this.screen.showBtn();
  }

  /** Restarts a lesson that was broken off: from its beginning, or from what the server knows to be done. */
  restart(): void {
    if (!this._guideObj) return;
    this.close();
    this.screen.setSkillOff();
    UIManager.hideAll();
    setStep(restartOf(this.latest));
    this.lead();
  }

  /** Breaks a step off whose target does not come, so that the finger never waits in vain. */
  watch(): void {
    if (!this._guideObj || !this.overlay || this.overlay.lostFor < PATIENCE || !connection.loadOpen) return;
    const otherwise = this.overlay.isWaiting ? undefined : steps[this.latest]?.otherwise;
    if (otherwise) this.advance(otherwise);
    else this.restart();
  }

  private onClickJump(): void {
    const skip = skipOf(guideNum());
    if (skip) this.advance({ to: skip.to, reports: skip.to, overlay: skip.leads ? 'lead' : 'close' });
    this.screen.setTc();
  }

  // ---- Steps

  private show(step: number, target: GuideTarget): void {
    const row = steps[step];
    if (!row) return;
    const { ends, starts = step, reports } = row;
    this.latest = step;
    if (ends !== undefined) reportGuide(ends, 2);
    if (starts !== false) reportGuide(starts, 1);
    if (reports !== undefined) this.reports.send(reports);
    setStep(nextOf(step));
    this.point(step, target);
  }

  private point(step: number, target: GuideTarget): void {
    const { battle } = this;
    const row = steps[step] ?? {};
    if (!this.overlay || !this._guideObj) {
      this.overlay = new guide(battle);
      // The finger may point at any button: the columns come forwards, and no open tray lies over them.
      this.screen.retraction();
      this.screen.showBtn();
    }
    this.overlay.initGuide({
      target,
      words: wordsOf(row),
      light: row.light,
      goal: row.dragsTo && seatButton(battle.grid.cells[row.dragsTo[0]][row.dragsTo[1]]),
      // A running battle is held, since its end in the middle of a lesson would close the lesson's windows.
      holdsAfter: row.stops || battle.mode !== GameMode.idle ? HOLDS_AFTER : undefined,
      skip: skipOf(guideNum()) && (() => this.onClickJump()),
    });
  }

  advance(transition: Transition | undefined, options?: { keepsWindows: boolean }): void {
    if (!transition) return;
    const { ends, to, reports, overlay } = transition;
    if (ends !== undefined) reportGuide(ends, 2);
    if (to !== undefined) setStep(to);
    if (reports !== undefined) this.reports.send(reports);
    if (overlay === 'wait') this.overlay?.wait();
    else if (overlay === 'lead') this.lead(options);
    else this.close();
    if (transition.offers) this.screen.setTc();
  }
}
