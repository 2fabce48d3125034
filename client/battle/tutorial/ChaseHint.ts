/*
 * Puts up a guide overlay of its own, apart from the step machine's, and shares only the reports
 * with it. A slipping enemy calls interpGuide(true); a moved general or a newly laid out battle
 * calls interpGuide(false), which destroys the overlay. The state then stays spent until arm() is
 * called again.
 */
import { GameMode } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { reportGuide } from '#platform/analytics';
import type { game } from '../game.ts';
import { guide } from './guide.ts';
import type { StepReports } from './StepReports.ts';
import { seatButton } from './targets.ts';

const words = { strMs: '怪物脱离了攻击范围，移动武将追击', isRich: false, y: -310 };
const HintState = { idle: 0, armed: 1, spent: 2 };
const REPORTED_AS = 24;
const goal = { row: 7, column: 3 };

/** Shows how to move the archer after a chicken that slips past everybody in the third stage, once for each try. */
export class ChaseHint {
  private _interpGuideObj: guide | undefined = undefined;
  private _interpGuideNum = HintState.idle;

  constructor(private readonly battle: game, private readonly reports: StepReports) {}

  get isShown(): boolean {
    return this._interpGuideObj !== undefined;
  }

  arm(): void {
    this._interpGuideNum = HintState.armed;
  }

  interpGuide(show: boolean): void {
    if (show) return this.show();
    this._interpGuideObj?.node.destroy();
    this._interpGuideObj = undefined;
  }

  /**
   * The try is spent before the third general is looked up, so an empty third place uses it up
   * without a hint. With holdsAfter at 0, initGuide() pauses the battle at once.
   */
  private show(): void {
    const { battle } = this;
    const { curSZArr, guideNum } = g_DataMgr.pinfo;
    if (this._interpGuideNum === HintState.spent || !battle.running || battle.mode !== GameMode.stage) return;
    this._interpGuideNum = HintState.spent;
    const third = battle.seats.find(curSZArr.at(2)?.id ?? 0);
    if (!third) return;
    reportGuide(REPORTED_AS, 1);
    this.reports.send(guideNum);
    this._interpGuideObj = new guide(battle);
    this._interpGuideObj.initGuide({
      target: third.node,
      goal: seatButton(battle.grid.cells[goal.row][goal.column]),
      words,
      holdsAfter: 0,
    });
  }
}
