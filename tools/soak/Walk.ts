import { stage, touch } from '#engine';
import { UIManager } from '#core/screens/UIManager';
import type { Chance } from '#rules/chance';
import type { Game } from '#testing';
import { trayHandleOf, trayOver } from '#testing/mainScreen';
import { placeToTap } from '#testing/tour/inPage';
import { type Stop, stops, tapsOf } from '#testing/tour/stops';
import { type AccountName, accountNames } from './accounts.ts';
import type { Journal } from './Journal.ts';
import { Turns } from './Turns.ts';

/** Seconds for a button to appear, and to be sure that an optional one doesn't. */
const PATIENCE = 3;
const GLANCE = 0.4;

const tours: Partial<Record<AccountName, Stop[]>> = stops;

const GENERAL = 'btn_tj UItujian/cards/card';

/** The ways to windows that lie so far in that chance seldom leads there. */
const deepWays: Partial<Record<AccountName, string[]>> = {
  stage30: ['btn_sevenRank btn_wanfa'],
  stage600: ['btn_lianmeng btn_war btn_signUp? btn_camp'],
  stage2000: [
    `${GENERAL} btn_mingwen btn_mwTujian btn_fenjie`,
    `${GENERAL} btn_token tokenCell btn_xilian`,
    'btn_zm btn_xinghun btn_glv',
    'btn_zm btn_xinghun btn_duihuan',
    'btn_zt btn_wzzl btn_task',
    'btn_zt btn_wzzl btn_pass',
    'btn_zt btn_ctg btn_tgbz',
    'btn_zt btn_yjrq btn_rankAward',
    'btn_zt btn_yjrq btn_shop',
    'btn_zt btn_three btn_start btnOK btn_inspire',
  ],
};

/** What an account that is prepared like this one can reach: the stops of its own tour and of all earlier ones. */
function waysFor(account: AccountName): string[] {
  return accountNames.slice(0, accountNames.indexOf(account) + 1).flatMap((name) => [
    ...tours[name]?.map(([, opens, uses]) => `${opens} ${uses}`) ?? [],
    ...deepWays[name] ?? [],
  ]);
}

/**
 * Walks the stops of the browser's tour. The monkey would seldom make the deeds that need several taps in order, such
 * as a raid or a wave of the camps' war, and from there it finds what lies behind them.
 */
export class Walk {
  private readonly turns: Turns<string>;
  private readonly ways: string[];

  constructor(
    private readonly game: Game,
    account: AccountName,
    chance: Chance,
    private readonly journal: Journal,
    private readonly afterTap: () => void,
  ) {
    this.turns = new Turns(chance);
    this.ways = waysFor(account);
  }

  visitOne(): void {
    if (this.ways.length) this.follow(this.turns.next(this.ways));
  }

  /**
   * Taps along a way. It ends early where the account has no such feature, or a fault is in the way, and returns what
   * it can't reach.
   */
  follow(way: string): string | undefined {
    this.journal.note(`walks ${way}`);
    for (const { target, text, isOptional } of tapsOf(way)) {
      const cover = trayOver(target);
      if (cover && this.game.find(cover.plate)) this.press(cover.handle, GLANCE);
      const handle = trayHandleOf(target);
      if (handle && !this.placeOf(target, 0)) this.press(handle, GLANCE);
      const isPressed = this.press(target, isOptional ? GLANCE : PATIENCE);
      if (isPressed && text) this.game.type(target, text);
      if (isPressed || isOptional) continue;
      this.journal.note(`can't reach ${target}`);
      return target;
    }
    return undefined;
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
