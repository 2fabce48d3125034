/** What others may ask of the root component of each scene. Extend an interface when you need more of it. */
import { type Node, perRun } from '#engine';
import type { ReplyOf } from '#protocol/calls';

export interface LoadingScene {
  resetServer(): void;
  /** A host's login succeeded, or was cancelled. */
  loadingOpen(): void;
  setAnewLoading(): void;
}

export interface BattleController {
  /** The counted pause: a window that halts the battle raises it as it opens and lowers it as it closes. */
  setPauseByui(on: boolean): void;
  _pauseCount: number;
  /** The lord on the field. `resetHP` also takes the levels that his experience allows. */
  readonly _zgHero?: { resetHP(): void };
  /** The seats. */
  readonly _ztArr: readonly { getSz(): void }[];
  /** The tutorial's layer. */
  readonly guide?: Node;
  /** Settles the battle that a lost line interrupted. */
  anew(): void;
  /** Computes the stats of all seated generals again. */
  updataWJJban(): void;
}

export interface MainScreen {
  /** Looks at every red dot again. */
  updataRed(): void;
  /** Shows the player's power. */
  updatacamp(): void;
  showGuide(show: boolean, focus?: Node): void;
  /** The player let go of a general, on another seat or not. True when the tutorial was waiting for that. */
  generalReleased?(dropped: boolean): boolean;
  /** The tutorial's overlay, while a step is on screen. */
  readonly _guideObj?: object;
}

export interface ArenaScene {
  init(arena: ReplyOf<'GetZgPkData'>): void;
  setTzlRed(): void;
  /** Challenge tokens bought today, their limit, and today's wins. */
  _buyPlayNum: number;
  _maxBuyNum: number;
  _dailyWinNum: number;
}

class Controllers {
  _UIloadIng: LoadingScene | undefined = undefined;
  g_gameContol: BattleController | undefined = undefined;
  g_UIControl: MainScreen | undefined = undefined;
  g_pk: ArenaScene | undefined = undefined;
}

/** A scene fills its slot as it loads and empties it as it goes. */
export const controllers = perRun(() => new Controllers());
