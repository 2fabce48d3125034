import type { Failed, FightResult } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { connection } from '#net/connection';
import type { Enemy } from '../units/unit.ts';
import type { RunningBattle } from './RunningBattle.ts';
import { openGameOver } from './hud/result/gameOver.ts';
import type { Ending, Mode, ResultReply, Setting } from './modes/Mode.ts';

/** A decided battle, from its end until the next start. The first outcome stands, so there is one a battle. */
export class Outcome implements Ending {
  readonly result: FightResult;
  readonly survivors: readonly Enemy[];
  left = false;
  /** The step of the report, or towards the next battle, that was lost with the connection and waits for a login. */
  private unsent: ((failed: Failed) => void) | undefined = undefined;

  constructor(
    private readonly battle: RunningBattle,
    private readonly mode: Mode,
    readonly setting: Setting,
    readonly win: boolean,
  ) {
    this.result = { killNum: battle.g_skillNum, maxHarm: connection.DamageMax };
    this.survivors = battle._monsterArr.slice();
  }

  /** Whether this outcome still matters: a reply may come when the player has long started something else. */
  private get isCurrent(): boolean {
    return this.battle.outcome === this && !this.battle.node.isDestroyed;
  }

  settle(): void {
    controllers.g_UIControl?.setSkillOff();
    controllers.g_UIControl?.retraction();
    UIManager.hideAll();
    if (!this.win) this.hold();
    else controllers.g_UIControl?.tutorial.stageWon();
    if (this.win || this.mode.reportsLoss) this.attempt((failed) => this.mode.report(this, failed));
    else this.showResult(false);
  }

  repeatIfLost(): void {
    const step = this.unsent;
    if (!step) return;
    this.unsent = undefined;
    this.result.isAgain = true;
    this.attempt(step);
  }

  attempt(step: (failed: Failed) => void): void {
    step((why) => {
      if (why === 'lost') this.unsent = step;
      // The server may refuse a repeated report that it has counted already: the login has then brought what it gave.
      else if (this.result.isAgain) this.toIdle();
      else this.giveUp();
    });
  }

  hold(): void {
    if (!this.isCurrent) return;
    this.battle._isOver = true;
    this.battle.waves.stop();
    this.battle.clearAllMonster();
  }

  showResult(win: boolean, reply?: ResultReply): void {
    if (!this.isCurrent) return reply?.award && Tool.showAwardTips(reply.award);
    this.hold();
    this.battle.setRoad();
    openGameOver(this.battle, win, reply);
  }

  toIdle(): void {
    if (this.isCurrent) this.battle.startGJGame();
  }

  goOn(maptype: number): void {
    if (this.isCurrent) this.battle.data({ gameModel: this.battle.mode, maptype }).startGameBy();
  }

  giveUp(): void {
    if (this.isCurrent) vv.configMgr.addTips('战斗结算失败，请稍后再试');
    this.toIdle();
  }
}
