import { UIController } from '#core/screens/UIController';
import { type Award, Tool } from '#core/Tool';
import { countDown, type CountdownWords } from '#core/util/countdown';
import { vv } from '#core/vv';
import { type Node, Puppet } from '#engine';
import { setChecked, tones } from '#kit';
import { secondsADay } from '#rules/time';
import type { Activity } from './Activity.ts';
import { GiftLetter, isInMailbox, openMailbox } from './GiftLetter.tsx';

/** How most events word the time that is left, for a label with markup. */
export const roughly: CountdownWords = {
  text: `活动倒计时：<color=${tones.gold}>{1}</color>`,
  format: (left) => left >= secondsADay ? 'd天h时' : 'h小时mm分',
};

export const toTheSecond: CountdownWords = { text: '活动倒计时: {1}' };

export function countDownEvent(label: Node, until: number, ended: () => void, words = roughly): void {
  countDown(label, { until, ...words, ended });
}

/** Plays one clip of a toy's puppet with its sounds; then the toy goes back to its clip at `rest`. */
export function playToy(node: Node, clip: string, rest: string | undefined, done?: () => void): void {
  const toy = node.require(Puppet);
  const entry = toy.setAnimation(0, clip);
  if (entry) entry.onComplete = done;
  toy.onEvent = (_entry, name) => Tool.playEffectWithTrackEvent(name);
  if (rest) toy.addAnimation(0, rest, true);
}

/** The main screen of a timed event. It holds the battle, has its own music, and closes when the event ends. */
export abstract class EventScreen extends UIController {
  protected override readonly pausesBattle = true;
  protected abstract readonly event: Activity;
  /** The item type that pays for a draw. */
  protected abstract readonly coin: number;
  /** The screen's own music, such as "sound/newyear". */
  protected readonly music: string | undefined = undefined;
  private formerMusic: string | undefined = undefined;

  protected override setup(root: Node): void {
    if (this.music) {
      this.formerMusic = vv.gameMgr._curMusicPath;
      vv.gameMgr.playBGMusic(this.music);
    }
    super.setup(root);
    this.follow([this.event.change], () => this.event.isRunning || this.hide());
    if (this.isOpen) this.hangLetter(root);
  }

  private hangLetter(root: Node): void {
    const letter = root.addChild(GiftLetter());
    this.onButtonEvent(letter, openMailbox);
    this.follow(['mail_change'], () => letter.active = isInMailbox(this.coin));
  }

  protected override onDispose(): void {
    if (this.formerMusic) vv.gameMgr.playBGMusic(this.formerMusic);
  }

  protected countDown(label: Node, words?: CountdownWords): void {
    countDownEvent(label, this.event.endOfWindow(), () => this.hide(), words);
  }

  /** Ties the tick that skips the animation to the event's `isjump`. */
  protected bindSkip(check: Node): void {
    this.follow([], () => setChecked(check, this.event.isjump));
    check.on('toggle', (checked) => this.event.isjump = checked);
  }

  /** Leaves out the animation where the player has asked for that. */
  protected override reveal(award: Award, play: (done: () => void) => void, accepted?: () => void): void {
    super.reveal(award, this.event.isjump ? (done) => done() : play, accepted);
  }
}
