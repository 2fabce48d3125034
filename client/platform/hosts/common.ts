/** What all mini-game hosts have in common. The files of this folder are all that an operator has to fill. */

/** How a host ends what it was asked for. Only the first call counts, and it may never come. */
export interface Answer<Value = void> {
  ok(value: Value): void;
  failed(code?: number): void;
}

export interface SystemInfo {
  /** The device's system, as the host names it: "ios", "android", "windows", "devtools". */
  platform: string;
  /** The screen's size in the host's own pixels, in which its buttons are placed. */
  screenWidth: number;
  screenHeight: number;
  /** The version of a quick-game host. */
  platformVersionCode?: number;
}

export interface ScreenBox {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** A button that the host draws over the game. */
export interface HostButton {
  destroy(): void;
}

export interface VideoEvents {
  loaded(): void;
  failed(): void;
  /** The video was closed. Older hosts give no record. */
  closed(record?: { isEnded: boolean }): void;
}

export interface RewardedVideo {
  load(answer: Answer): void;
  /** Succeeds when the video is on the screen. */
  show(answer: Answer): void;
}

export interface MiniGameHost {
  systemInfo(): SystemInfo;
  createRewardedVideo(unitId: string, events: VideoEvents): RewardedVideo;
  /** Closes the mini-game. */
  close(answer: Answer): void;
}

export interface SubpackageLoader {
  loadSubpackage(name: string, answer: Answer): void;
}

export interface GamePayment {
  mode: 'game';
  env: number;
  offerId: string;
  currencyType: 'CNY';
  platform: 'android' | 'windows';
  buyQuantity: number;
  zoneId: string;
}

/** A host that sells the game's currency itself. */
export interface GamePayer {
  requestPayment(payment: GamePayment, answer: Answer): void;
}

export interface LaunchOptions {
  /** The number of the entry through which the player came. */
  scene: number;
  query: Readonly<Record<string, string | undefined>>;
}

/** What WeChat and ByteDance share. */
export interface AppHost extends MiniGameHost, SubpackageLoader, GamePayer {
  launchOptions(): LaunchOptions;
  /** The code is good for one exchange at the game's server. */
  login(answer: Answer<{ code?: string }>): void;
  keepScreenOn(): void;
  /** Gives the game's canvas an antialiased WebGL context, and starts a worker with the experimental option. */
  tuneForIos(worker: string): void;
}
