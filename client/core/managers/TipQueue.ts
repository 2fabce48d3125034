import { findPrefab, type Node, perRun, stage, timers, tween, VIEW } from '#engine';
import { ZINDEX } from '../util/constants.ts';
import { gameMgr } from './GameMgr.ts';

const FADE_IN = 0.1;
const REST = 0.7;
const RISE = 0.5;
const FIRST_HEIGHT = VIEW.height / 2 + 200;
const SPACING = 60;
const LAST_HEIGHT = 0.84 * VIEW.height;
const ABOVE_REWARDS = 0.9 * VIEW.height;

/** The floating tips. A burst comes up one after another, each pushing the earlier ones up. */
class TipQueue {
  /** Texts that wait, oldest first. */
  readonly tipsArray: string[] = [];
  /** Tips that have appeared and not yet begun to rise, newest first. */
  tipsNodeArray: Node[] = [];
  isPlaying = false;

  /** The text is rich text: what a player wrote goes through `X.escape` first. */
  addTips(text: string): void {
    this.tipsArray.push(text);
    if (!this.isPlaying) this.next();
  }

  /** Moves the tips that are up to the top of the view, where they cover nothing of a reward that opens now. */
  giveWay(): void {
    const tips = this.tipsNodeArray.filter((tip) => !tip.isDestroyed);
    this.tipsNodeArray = [];
    tips.forEach((tip, n) => {
      tip.stopAllActions();
      tween(tip).to(FADE_IN, { y: ABOVE_REWARDS + SPACING * n, opacity: 255 }).delay(2 * REST)
        .to(RISE, { opacity: 0 }).destroyNode().start();
    });
  }

  private next(): void {
    const text = this.tipsArray.shift();
    this.isPlaying = text !== undefined;
    if (text === undefined) return;
    // The next tip is timed by the queue and not by this tip, which a change of scene would take with it.
    timers.scheduleOnce(this, this.next, FADE_IN);
    gameMgr.playEffect('sound/click0');
    const tip = findPrefab('prefab/global/tips')?.instantiate();
    if (tip) this.show(tip, text);
  }

  private show(tip: Node, text: string): void {
    tip.nameMap().txt.setString(text);
    tip.opacity = 0;
    tip.zIndex = ZINDEX.UPEST;
    this.tipsNodeArray = [tip, ...this.tipsNodeArray.filter((other) => !other.isDestroyed)];
    this.tipsNodeArray.forEach((other, n) => other.setPosition(VIEW.width / 2, FIRST_HEIGHT + SPACING * n));
    stage.scene.addChild(tip);
    tween(tip)
      .to(FADE_IN, { opacity: 255 })
      .delay(REST)
      .call(() => this.tipsNodeArray = this.tipsNodeArray.filter((other) => other !== tip))
      .to(RISE, { y: LAST_HEIGHT, opacity: 0 })
      .destroyNode()
      .start();
  }
}

export const tipQueue = perRun(() => new TipQueue());
