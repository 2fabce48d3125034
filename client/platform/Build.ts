import { perRun } from '#engine';
import type { PlatformName } from '#core/session';
import type { HostLogin } from '#net/connection';
import type { HostGlue } from '#net/hostGlue';
import type { ReplyLogin } from '#protocol/messages/login';
import type { ReplyCreateOrder } from '#protocol/messages/pay';
import type { MiniGameHost } from './hosts/common.ts';
import type { Runtime } from './hosts/Runtime.ts';

/** How the rewarded videos of a host behave. */
export interface VideoHabits {
  unitId: string;
  /** One video object serves the whole run; the other hosts want a new one for each request. */
  isKept?: boolean;
  loadsByItself?: boolean;
  /** A show that failed is tried again after a new load. */
  retries?: boolean;
  /** A close without a record counts as watched. */
  trustsSilence?: boolean;
  /** What the player is told when no video can be loaded. */
  excuse?: string;
}

/** What one build does otherwise than the browser's; the files of `builds/` each make one. */
export interface Build {
  name: PlatformName;
  miniGame?: MiniGameHost;
  video?: VideoHabits;

  /** Prepares the host or SDK. See `HostGlue`. */
  prepareLoading?: HostGlue['prepareLoading'];
  /** Whether `login` can get a credential. By default it can. */
  canLogIn?(): boolean;
  /** Gets a new credential from the host or SDK, and ends in `exchange`; or in `failed`, where it tells so. */
  login?(failed: HostLogin['failed']): void;
  logout?(): void;
  loggedIn?(login: ReplyLogin): void;
  /** Whether the privacy terms come before the game, for a player who has not accepted them. */
  asksConsent?(login: ReplyLogin): boolean;
  gameOpened?(): void;
  lordLevelled?(level: number): void;
  /** Ends the game, in place of closing the mini-game or the page. */
  leave?(refusedPrivacy: boolean): void;

  /** Takes the money, and ends in `orders.finish` or `orders.cancel` where the host tells the outcome. */
  pay?(order: ReplyCreateOrder): void;
  /** The server has confirmed this purchase record. */
  consume?(record: string): void;
}

/** The build and the hosts of this run. They are the browser's until the loading scene has detected others. */
export const current = perRun((): { build: Build; runtime: Runtime } => ({
  build: { name: '' },
  runtime: { system: 'other' },
}));
