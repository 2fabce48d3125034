import { Node, perRun, type Point, Puppet, tween, VIEW } from '#engine';
import type { LevelData } from '#content/tables/battle/types';
import type { BossRow } from '#rules/bossChallenge';
import type { ManagerLists } from '../config/documents.ts';
import { AudioMgr, audioMgr, switches } from './audio.ts';
import { G } from '../G.ts';

const silence = () => {};

class GameMgr {
  /** The battle mode; see `GameMode`. */
  gameModel = 1;
  /** The boss that was chosen in the boss challenge. */
  curBoss: BossRow | undefined = undefined;
  /** The floor of the trial to fight. */
  curSLid = 1;
  /** The chapter that is shown first. */
  curChapeterId = 1;
  /** The next main stage. */
  levelList: LevelData[] = [];
  /** The trial floors that the server has sent. */
  slLevelList: LevelData[] = [];
  /** The music that was asked for last, whether it plays or not. */
  _curMusicPath: string | undefined = undefined;

  setGameModel(mode: number): void {
    if (mode === this.gameModel) return;
    this.gameModel = mode;
    G.event.emit('gameModel_change');
  }

  // ---- Sound

  get musicValue(): boolean {
    return switches.musicValue;
  }

  get soundValue(): boolean {
    return switches.soundValue;
  }

  /** The volume of the music. */
  get volumeValue(): number {
    return Number(switches.musicValue);
  }

  /** The volume of the effects. */
  get yxValua(): number {
    return Number(switches.soundValue);
  }

  /** Plays a track such as "sound/hallBg"; 1 plays the current one again. */
  playBGMusic(path: string | 1): void {
    if (path !== 1) this._curMusicPath = path;
    this.playPassingMusic(this._curMusicPath);
  }

  /** Music that isn't remembered: `playBGMusic(1)` returns to the one before. */
  playPassingMusic(path: string | undefined): void {
    if (this.musicValue && path) audioMgr.playBGMusic(path, true, this.volumeValue);
  }

  /** Returns what stops the effect, which a looping one needs. */
  playEffect(path: string, loop = false): () => void {
    return this.soundValue ? audioMgr.playEffect(path, this.yxValua, loop) : silence;
  }

  /** Switches the music for this run. The settings panel stores both switches on the device. */
  setMusic(on: boolean): void {
    switches.musicValue = on;
    if (on) this.playBGMusic(1);
    else AudioMgr.stop();
  }

  setSound(on: boolean): void {
    switches.soundValue = on;
  }

  // ---- Motions and figures

  /** Slides a panel in from the right. No screen uses it. */
  onPopUp(node: Node): void {
    node.setPosition(VIEW.width / 2, 0);
    tween(node).to(0.16, { x: 0 }, 'quadOut').start();
  }

  /** Lets a popup grow to its size. No screen uses it. */
  showLayerAni(node: Node, _seconds?: number, scale = 1): void {
    node.scale = 0.5;
    tween(node).to(0.2, { scale }, 'backOut').start();
  }

  /** The points of a throw from `start` to `end`, for `bezierTo`. No screen uses it. */
  createBezier(_seconds: number, start: Point, end: Point, height: number): [Point, Point, Point] {
    const above = (share: number) => ({ x: start.x + (end.x - start.x) * share, y: start.y + height });
    return [above(1 / 4), above(1 / 2), end];
  }

  /**
   * Gives a slot of a figure the piece that another skin has there. A skin without that piece changes nothing. No
   * screen uses it.
   */
  changePartialCloth(figure: Puppet | Node, slot: string, skinName: string): void {
    (figure instanceof Node ? figure.require(Puppet) : figure).setAttachment(slot, skinName);
  }
}

/** Known as `vv.gameMgr`. The lists of the game documents join it after the first login. */
export const gameMgr = perRun(() => new GameMgr()) as GameMgr & ManagerLists;
