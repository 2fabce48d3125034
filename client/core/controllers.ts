/** What others may ask of the root component of each scene. Extend an interface when you need more of it. */
import { type Node, perRun } from '#engine';
import type { ReplyOf } from '#protocol/calls';
import type { BattleSettings } from './battleModes.ts';

export interface LoadingScene {
  resetServer(): void;
  /** Tells the player why the login failed, and offers to try again. */
  loginFailed(why: string): void;
  /** A host's login succeeded. */
  loadingOpen(): void;
  /** A host's login was cancelled or gave no answer: shows a button that asks again. */
  setAnewLoading(): void;
}

export interface BattleController {
  /** The counted pause: a window that halts the battle raises it as it opens and lowers it as it closes. */
  setPauseByui(on: boolean): void;
  _pauseCount: number;
  /** The lord on the field, once he stands there. */
  readonly _zgHero?: object;
  /** The seats. */
  readonly _ztArr: readonly { getSz(): void }[];
  /** The tutorial's layer. */
  readonly guide?: Node;
  /** After a reconnect: makes the field agree with the store, and settles the battle that was interrupted. */
  anew(): void;
  /** Computes the stats of all seated generals again. */
  updataWJJban(): void;
  /**
   * Computes one general's stats again and shows his skin, after his record has changed. Without an id, computes all.
   */
  updateSZwj(id?: number): void;
  /** After the seat list has changed: seats, moves and removes generals, and shows the range of the one named. */
  setWjPos(id?: number): void;
  /** Chooses a challenge, which `startGameBy` then starts. */
  data(settings: BattleSettings): { startGameBy(): void };
  /** Ends the running battle; without an outcome, as lost. */
  setGameOver(win?: boolean): void;
  /** Leaves an end screen: for the next stage, or for the same challenge once more. With 0, for the idle battle. */
  setNextLevel(go?: number): void;
  /** Clears the field and lays the ground of what comes next. */
  setRoad(): void;
  /** Returns to the idle battle, unless an end screen is open. */
  setGameChongzhi(): void;
  /** Shuts the gates on screen, before the arena's scene opens. */
  setJumpPk(): void;
  /** Shuts the gates, calls `behindGates` while they hide the screen, and opens them again. */
  setJumpCrossPk(behindGates: () => void): void;
  /** The hall that is open, whose music plays when the page comes back. */
  _isScene: 'lianmeng' | 'machang' | undefined;
}

export interface MainScreen {
  /** Looks at every red dot again. */
  updataRed(): void;
  /** Shows the buttons that the player's progress has opened. */
  showBtn(): void;
  /** Offers the next of the popups that open by themselves. */
  setTc(): void;
  /** One of the main screen's nodes, shown or not: a feature's button, "btn_levelStart", "skill_0", "btnxsTask". */
  getNodeByName(name: string): Node | undefined;
  /** Shows the player's power. */
  updatacamp(): void;
  /** Draws the lord's skill slots anew. */
  setSkillBtn(): void;
  showGuide(show: boolean, focus?: Node): void;
  /**
   * The player let go of a general. `moved` says that the general has another seat now, or that none can be dragged.
   * True when the tutorial was waiting for that.
   */
  generalReleased(moved: boolean): boolean;
  /** The tutorial's overlay, while a step is on screen. */
  readonly _guideObj?: object;
}

export interface ArenaScene {
  init(arena: ReplyOf<'GetZgPkData'>): void;
  /**
   * Returns to the main screen and calls `arrived`, which opens what the player wants there. Without it, the expedition
   * hub opens if he came from there.
   */
  leave(arrived?: () => void): void;
  /** The tickets that were bought today. */
  _buyPlayNum: number;
}

class Controllers {
  _UIloadIng: LoadingScene | undefined = undefined;
  g_gameContol: BattleController | undefined = undefined;
  g_UIControl: MainScreen | undefined = undefined;
  g_pk: ArenaScene | undefined = undefined;
}

/** A scene fills its slot as it loads and empties it as it goes. */
export const controllers = perRun(() => new Controllers());
