import { UIController } from '#core/screens/UIController';
import type { Award } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import type { Node } from '#engine';
import { tones } from '#kit';
import type { Activity } from './Activity.ts';

const DAY = 86_400;

/** The main screen of a timed event. It holds the battle, has its own music, and closes when the event ends. */
export abstract class EventScreen extends UIController {
  protected override readonly pausesBattle = true;
  protected abstract readonly event: Activity;
  /** A track such as "sound/newyear". */
  protected readonly music: string | undefined = undefined;
  private formerMusic: string | undefined = undefined;

  protected override setup(root: Node): void {
    if (this.music) {
      this.formerMusic = vv.gameMgr._curMusicPath;
      vv.gameMgr.playBGMusic(this.music);
    }
    super.setup(root);
    this.follow([this.event.change], () => this.event.isRunning || this.hide());
  }

  protected override onDispose(): void {
    if (this.formerMusic) vv.gameMgr.playBGMusic(this.formerMusic);
  }

  /** Counts down to the event's end on a label with markup. */
  protected countDown(label: Node): void {
    X.timeout(label, this.event.record.endTime, () => this.hide(), undefined, {
      showStr: `活动倒计时：<color=${tones.gold}>{1}</color>`,
      fmtStrFun: (left) => left >= DAY ? 'd天h时' : 'h小时mm分',
    });
  }

  /** Leaves out the animation where the player has asked for that. */
  protected override reveal(award: Award, play: (done: () => void) => void, accepted?: () => void): void {
    super.reveal(award, this.event.isjump ? (done) => done() : play, accepted);
  }
}
