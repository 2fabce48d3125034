/*
 * Answers the game's calls to a mini-game host from the test process. Almost every call goes
 * through `respond` or `confirm` of the base class, which record it under its name and let a
 * script decide its outcome. A rewarded video takes two halves: `show` puts its events into
 * `playing` and hides the game, and a test then calls `endVideo`, which brings the game back and
 * reports the end.
 */
import { stage } from '#engine';
import type { AcquisitionConfig, AcquisitionSdk } from '#platform/hosts/AcquisitionSdk';
import type {
  Answer,
  AppHost,
  GamePayment,
  HostButton,
  LaunchOptions,
  MiniGameHost,
  RewardedVideo,
  ScreenBox,
  SystemInfo,
  VideoEvents,
} from '#platform/hosts/common';
import { HostDouble } from './HostDouble.ts';

/** What the doubles of all mini-game hosts can do. Each host's interface takes its share of it. */
export abstract class MiniGameDouble extends HostDouble implements MiniGameHost {
  platformVersionCode = 1100;
  /** The host's buttons that are on the screen. */
  readonly buttons = new Map<string, { box: ScreenBox; tap(): void }>();
  /** The events of the video that is on the screen. */
  playing: VideoEvents | undefined = undefined;
  /**
   * When true, `createRewardedVideo` starts the first load itself; otherwise nothing loads until
   * the game calls `load`.
   */
  protected readonly videoLoadsByItself: boolean = false;

  /** The player closes the video. The host then loads the next one, unasked. */
  endVideo(record?: { isEnded: boolean }): void {
    const { playing } = this;
    if (!playing) throw new Error('No video is playing.');
    // Cleared before `closed` runs, so that a video which the game shows from that callback isn't
    // wiped out. A second `endVideo` without a new `show` throws.
    this.playing = undefined;
    stage.emit('show');
    playing.closed(record);
    this.later(() => playing.loaded());
  }

  systemInfo(): SystemInfo {
    return {
      platform: this.system,
      screenWidth: 375,
      screenHeight: 812,
      platformVersionCode: this.platformVersionCode,
    };
  }

  createRewardedVideo(unitId: string, events: VideoEvents): RewardedVideo {
    this.note('createRewardedVideo', unitId);
    const load = (answer?: Answer) =>
      this.confirm('loadVideo', unitId, {
        // The video's own events come before the answer to the call, and a load that nobody asked
        // for has no answer to give.
        ok: () => [events.loaded(), answer?.ok()],
        failed: () => [events.failed(), answer?.failed()],
      });
    if (this.videoLoadsByItself) load();
    return {
      load,
      show: (answer) =>
        this.respond('showVideo', unitId, answer, () => {
          this.playing = events;
          stage.emit('hide');
        }),
    };
  }

  close(answer: Answer): void {
    this.confirm('close', undefined, answer);
  }

  loadSubpackage(name: string, answer: Answer): void {
    this.confirm('loadSubpackage', name, answer);
  }

  requestPayment(payment: GamePayment, answer: Answer): void {
    this.takePayment(payment, answer);
  }

  keepScreenOn(): void {
    this.note('keepScreenOn');
  }

  protected showButton(name: string, box: ScreenBox, tap: () => void): HostButton {
    this.buttons.set(name, { box, tap });
    return { destroy: () => void this.buttons.delete(name) };
  }
}

/** WeChat and ByteDance, with the user-acquisition SDK. */
export abstract class AppDouble extends MiniGameDouble implements AppHost, AcquisitionSdk {
  launch: LaunchOptions = { scene: 1001, query: {} };

  launchOptions(): LaunchOptions {
    return this.launch;
  }

  login(answer: Answer<{ code?: string }>): void {
    // `Game` looks up its account with the same credential, so a test's edits reach the player who
    // logs in here.
    this.respond('login', undefined, answer, () => ({ code: this.credential }));
  }

  tuneForIos(worker: string): void {
    this.note('tuneForIos', worker);
  }

  start(config: AcquisitionConfig) {
    this.note('startAcquisition', config);
    return {
      register: (user: object, answer: Answer) => this.confirm('register', user, answer),
      // Only the unit's id is recorded; the kind is dropped.
      adShown: (_kind: string, unitId: string) => this.note('adShown', unitId),
    };
  }
}
