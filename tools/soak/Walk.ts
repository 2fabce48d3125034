import { stage, touch } from '#engine';
import { UIManager } from '#core/screens/UIManager';
import type { Chance } from '#rules/chance';
import type { Game } from '#testing';
import { trayHandleOf } from '#testing/mainScreen';
import { placeToTap } from '#testing/tour/inPage';
import { type Stop, stops, tapsOf } from '#testing/tour/stops';
import type { Journal } from './Journal.ts';
import { Turns } from './Turns.ts';

/** Seconds for a button to appear, and to be sure that an optional one doesn't. */
const PATIENCE = 3, GLANCE = 0.4;

const allStops = Object.values<Stop[]>(stops).flat();

/**
 * Walks the stops of the browser's tour. The monkey would seldom make the deeds that need several taps in order, such
 * as a raid or a wave of the camps' war, and from there it finds what lies behind them.
 */
export class Walk {
  private readonly turns: Turns<Stop>;

  constructor(
    private readonly game: Game,
    chance: Chance,
    private readonly journal: Journal,
    private readonly afterTap: () => void,
  ) {
    this.turns = new Turns(chance);
  }

  /** Ends early where the account has no such feature, or a fault is in the way. */
  visitOne(): void {
    const [feature, opens, uses] = this.turns.next(allStops);
    this.journal.note(`walks to ${feature}`);
    for (const { target, text, isOptional } of tapsOf(`${opens} ${uses}`)) {
      const handle = trayHandleOf(target);
      if (handle && !this.placeOf(target, 0)) this.press(handle, GLANCE);
      const isPressed = this.press(target, isOptional ? GLANCE : PATIENCE);
      if (!isPressed && !isOptional) return this.journal.note(`can't reach ${target}`);
      if (isPressed && text) this.game.type(target, text);
    }
  }

  private press(target: string, seconds: number): boolean {
    const place = this.placeOf(target, seconds);
    if (!place) return false;
    this.journal.note(`taps ${target}`);
    this.game.tapAt(place).wait(GLANCE);
    this.afterTap();
    return true;
  }

  private placeOf(target: string, seconds: number) {
    // What runs inside a browser's page finds the game by this name.
    Object.assign(globalThis, { inspected: { stage, touch, windows: UIManager } });
    for (let left = seconds; left >= 0; left -= 0.1) {
      const place = placeToTap(target);
      if (place) return place;
      this.game.wait(0.1);
    }
    return undefined;
  }
}
