/** Rewarded videos, one at a time. */
import { log, perRun, timers } from '#engine';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { claim } from '#net/claims';
import { connection } from '#net/connection';
import { codeOf } from '#protocol/calls';
import { G_gravity, reportVideo } from './analytics.ts';
import { answer } from './answer.ts';
import { current, type VideoHabits } from './Build.ts';
import type { MiniGameHost, RewardedVideo } from './hosts/common.ts';

export type VideoCallback = (result: { completed: boolean }) => void;

interface Wish {
  name: string;
  callback: VideoCallback;
  /** How often the host was asked to show the video. */
  attempts: number;
  /** When the host was last asked, in the engine's seconds. */
  askedAt: number;
  isShown?: boolean;
}

const MOST_ATTEMPTS = 4;
/** Seconds after which a host that neither loads nor shows a video no longer holds up the next request. */
const PATIENCE = 15;

class AdManager {
  private rewardedAd: RewardedVideo | undefined = undefined;
  private wish: Wish | undefined = undefined;

  /**
   * Plays a video, or spends a skip. Calls back at most once: not at all while another video is being served,
   * without a host or a unit id, or when WeChat, ByteDance or vivo have no video to load.
   */
  createVideo(name: string, callback: VideoCallback): void {
    if (g_DataMgr.buyData.jumpAdNum === 0) return this.webcreateVideo(name, callback);
    this.spendSkip((spent) => {
      if (!spent) return this.webcreateVideo(name, callback);
      // In place of a video, a skip counts as one that was watched.
      g_DataMgr.starSaverData.videoCount++;
      callback({ completed: true });
    });
  }

  spendSkip(done: (spent: boolean) => void, failed?: () => void): void {
    // On a silent line a second skip would be asked for, and after the reconnect the one that was spent would pay for both.
    if (connection.isWaitingFor(codeOf('TryJumpAd'))) return failed?.();
    const { buyData } = g_DataMgr;
    const skips = buyData.jumpAdNum;
    const isSpent = () => buyData.jumpAdNum < skips;
    claim('TryJumpAd', {}, isSpent, ({ result }) => {
      if (!result) return done(false);
      if (buyData.jumpAdNum !== -1) {
        buyData.jumpAdNum = Math.max(0, buyData.jumpAdNum - 1);
        vv.configMgr.addTips(`剩余广告跳过次数：${buyData.jumpAdNum}`);
      }
      done(true);
    }, (why) => why === 'lost' && isSpent() ? done(true) : failed?.());
  }

  /** Plays a video without looking for a skip. */
  webcreateVideo(name: string, callback: VideoCallback): void {
    const { miniGame, video: habits } = current.build;
    if (!miniGame || !habits?.unitId) return;
    if (this.wish && !this.isForgotten(this.wish)) return log.info('A video is being served already');
    this.showVideoResult(false);
    const wish = this.wish = { name, callback, attempts: 0, askedAt: timers.now };
    if (habits.isKept && this.rewardedAd) return this.showdVideo(wish, habits);
    timers.scheduleOnce(this, this.showVideoResult, PATIENCE);
    const ad = this.createAd(miniGame, habits);
    if (!habits.loadsByItself)
      ad.load(answer('loading a video', () => this.showFirst(habits), () => this.loadFailed(ad, habits)));
  }

  /**
   * Whether the host has forgotten the video, though it was asked to show it. A player who can ask for another isn't
   * looking at one.
   */
  private isForgotten({ attempts, askedAt, isShown }: Wish): boolean {
    return attempts > 0 && !isShown && timers.now - askedAt >= PATIENCE;
  }

  private createAd(miniGame: MiniGameHost, habits: VideoHabits): RewardedVideo {
    let ad: RewardedVideo | undefined = undefined;
    // A host may tell of the video before it has handed it over.
    const early: (() => void)[] = [];
    const heed = (callback: () => void) => ad ? ad === this.rewardedAd && callback() : early.push(callback);
    const made = miniGame.createRewardedVideo(habits.unitId, {
      // A kept video loads the next one unasked, which must not start playing.
      loaded: () =>
        heed(() => {
          if (!this.wish) return;
          if (habits.isKept) reportVideo(this.wish.name, 3);
          this.showFirst(habits);
        }),
      failed: () => heed(() => this.loadFailed(made, habits)),
      closed: (record) =>
        heed(() => this.wish?.attempts && this.showVideoResult(record?.isEnded ?? !!habits.trustsSilence)),
    });
    this.rewardedAd = ad = made;
    for (const callback of early) callback();
    return made;
  }

  /** Shows the video that has loaded, but once: a host tells of a load twice, by its event and by its answer. */
  private showFirst(habits: VideoHabits): void {
    if (this.wish?.attempts === 0) this.showdVideo(this.wish, habits);
  }

  private loadFailed(ad: RewardedVideo, habits: VideoHabits): void {
    if (ad !== this.rewardedAd) return;
    // Once showing has begun, the show's answer or the close event ends the request.
    if (this.wish?.attempts) return;
    if (habits.loadsByItself) this.rewardedAd = undefined;
    if (!this.wish) return;
    if (habits.excuse) vv.configMgr.addTips(habits.excuse);
    if (habits.isKept) this.wish = undefined;
    else this.showVideoResult(false);
  }

  private showdVideo(wish: Wish, habits: VideoHabits): void {
    const ad = this.rewardedAd;
    const ifServed = (callback: () => void) => () => wish === this.wish && callback();
    const giveUp = ifServed(() => this.showVideoResult(false));
    const again = ifServed(() => wish.attempts < MOST_ATTEMPTS ? this.showdVideo(wish, habits) : giveUp());
    const shown = ifServed(() => {
      wish.isShown = true;
      G_gravity.adShowEvent(habits.unitId);
    });
    // From here on, only the host ends the request, and no timer.
    timers.unschedule(this, this.showVideoResult);
    wish.attempts++;
    wish.askedAt = timers.now;
    ad?.show(
      answer(
        'showing a video',
        shown,
        habits.retries ? () => ad.load(answer('loading a video', again, giveUp)) : giveUp,
      ),
    );
  }

  private showVideoResult(completed = false): void {
    const { wish } = this;
    if (!wish) return;
    this.wish = undefined;
    timers.unschedule(this, this.showVideoResult);
    if (completed) g_DataMgr.starSaverData.videoCount++;
    wish.callback({ completed });
  }
}

export const G_WXADMgr = perRun(() => new AdManager());
