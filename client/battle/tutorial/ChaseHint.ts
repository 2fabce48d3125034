import { GameMode } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { reportGuide } from '#platform/analytics';
import type { game } from '../game.ts';
import { guide } from './guide.ts';
import type { StepReports } from './StepReports.ts';
import { seatKey } from './targets.ts';

const words = { strMs: '怪物脱离了攻击范围，移动武将追击', isRich: false, y: -310 };
const REPORTED_AS = 24;
const goal = { row: 7, column: 3 };

/** When a chicken slips past everybody in the third stage: move the archer after it. Once for each try. */
export class ChaseHint {
  private _interpGuideObj: guide | undefined = undefined;
  private spent = false;

  constructor(private readonly battle: game, private readonly reports: StepReports) {}

  get isShown(): boolean {
    return this._interpGuideObj !== undefined;
  }

  arm(): void {
    this.spent = false;
  }

  interpGuide(show: boolean): void {
    if (show) return this.show();
    this._interpGuideObj?.node.destroy();
    this._interpGuideObj = undefined;
  }

  private show(): void {
    const { battle } = this, { curSZArr, guideNum } = g_DataMgr.pinfo;
    if (this.spent || !battle.running || battle.mode !== GameMode.stage) return;
    this.spent = true;
    const third = battle.seats.find(curSZArr.at(2)?.id ?? 0);
    if (!third) return;
    reportGuide(REPORTED_AS, 1);
    this.reports.send(guideNum);
    this._interpGuideObj = new guide(battle);
    this._interpGuideObj.initGuide({
      target: third.node,
      goal: seatKey(battle.grid.cells[goal.row][goal.column]),
      words,
      holdsAfter: 0,
    });
  }
}
