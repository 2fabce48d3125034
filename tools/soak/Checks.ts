/** What must hold during a round: after each of the monkey's deeds, and on the way back to the calm field. */
import { controllers } from '#core/controllers';
import { stage } from '#engine';
import { controller, type Game, takeErrors } from '#testing';
import type { Journal } from './Journal.ts';
import { type Monkey, openWindowNames, seesField } from './Monkey.ts';
import { purseDifferences } from './records.ts';
import type { Saboteur } from './Saboteur.ts';

/** Seconds of calm after which the connection counts as settled. */
const CALM = 1.5;
/** Seconds after which the connection should have settled. */
export const PATIENCE = 60;
const MOST_RETREATS = 200;

/** The round can't go on; the next begins with a fresh page. */
export class RoundOver extends Error {}

export class Checks {
  constructor(
    private readonly game: Game,
    private readonly saboteur: Saboteur,
    private readonly monkey: Monkey,
    private readonly journal: Journal,
  ) {}

  afterDeed(): void {
    const { saboteur, journal, game } = this;
    journal.report('An error was logged', takeErrors());
    // A game that stops for good shows a window, which counts as reached.
    if (stage.paused) this.monkey.look();
    // The player has left the game, or an outage has outlasted the client's patience.
    if (saboteur.wantsReload || stage.paused || game.device.exited || stage.scene.name === 'Loading')
      throw new RoundOver();
    const account = saboteur.isCalm ? saboteur.account : undefined;
    if (account) this.require("The purse differs from the server's", purseDifferences(account));
  }

  /** Waits until the connection is calm. */
  settle(): void {
    for (let calm = 0, waited = 0; calm < CALM; waited += 0.1) {
      if (waited > PATIENCE)
        this.require('The connection does not settle', [
          this.saboteur.unrest ?? 'Requests go on',
          this.shown,
        ]);
      calm = this.saboteur.isCalm ? calm + 0.1 : 0;
      this.game.wait(0.1);
      if (this.saboteur.isCalm) continue;
      if (this.monkey.automaticSwitch) this.monkey.retreat();
      this.afterDeed();
    }
    this.afterDeed();
  }

  closeWindows(): void {
    for (let tries = 0; !seesField(); tries++) {
      if (tries > MOST_RETREATS) {
        this.require("A window can't be closed", [
          [stage.scene.name, ...openWindowNames()].join(' > '),
          this.shown,
        ]);
      }
      this.monkey.retreat();
      this.afterDeed();
    }
  }

  /**
   * Reports a battle that is left paused. Only the tutorial's finger, a decided battle and a window that is about to
   * open may hold the field.
   */
  pause(): void {
    const isHeld = () =>
      seesField() && !controllers.g_UIControl?._guideObj
      && (controller()._pauseCount > 0 || (controller()._isGamePause && !controller().outcome));
    if (isHeld() && this.game.wait(3) && isHeld()) {
      this.require('The battle is left paused', [`${controller()._pauseCount} holds on it`]);
    }
  }

  get shown(): string {
    return `Shown: ${this.game.texts().slice(-20).join(' | ')}`;
  }

  /** Like `report`, for the rules after whose breach all else would be wrong too: it ends the round. */
  private require(rule: string, breaches: string[]): void {
    this.journal.report(rule, breaches);
    if (breaches.length) throw new RoundOver();
  }
}
