import { host } from '#engine';
import type { PlatformName } from '#core/session';
import type { ReplyLogin } from '#protocol/messages/login';
import type { HostLogin } from './connection.ts';

/** All that `net` and the loading scene need of a mini-game host, a native SDK or the analytics service. */
export interface HostGlue {
  detectPlatform(): PlatformName;
  system(): 'android' | 'ios' | 'other';
  /**
   * Calls `ready` when loading may begin: after a host's sub-package, or an SDK's login. When a host doesn't answer for
   * long, `silent` gets the function that asks it again.
   */
  prepareLoading(ready: () => void, silent: (askAgain: () => void) => void): void;
  /** Whether the host or SDK can be asked for a login. */
  canLogIn(): boolean;
  /** The login at the host or SDK, which ends in `exchange` or in `failed`, or is never answered. */
  TestLogin(failed: HostLogin['failed']): void;
  sdkLogout(): void;
  /** Runs after every login, when the features have their data. */
  loggedIn(login: ReplyLogin): void;
  /** Where the player came from. */
  launchSource(): string;
  /** Turns on the host's share menu, and gives the query with which the game was launched. */
  startSharing(): Readonly<Record<string, string | undefined>>;
  /** Runs when everything is loaded, and answers whether the player must still accept the privacy terms. */
  beforeGame(done: (needsConsent: boolean) => void): void;
  gameOpened(): void;
  openRegistrationPage(): void;
  leaveGame(refusedPrivacy?: boolean): void;
  /** Sends an analytics event. */
  report(event: string, fields?: Record<string, string | number>): void;
  reportLordLevel(level: number): void;
  /** Notes that the list service named a server directly, as only a test service does. */
  markTestServer(): void;
}

const nothing = () => {};

/** The browser's behaviour; a platform replaces what it does otherwise, as it loads. */
export const hostGlue: HostGlue = {
  detectPlatform: () => '',
  system: () => 'other',
  prepareLoading: (ready) => ready(),
  canLogIn: () => true,
  TestLogin: nothing,
  sdkLogout: nothing,
  loggedIn: nothing,
  launchSource: () => 'web',
  startSharing: () => ({}),
  beforeGame: (done) => done(false),
  gameOpened: nothing,
  openRegistrationPage: nothing,
  leaveGame: () => host.exit(),
  report: nothing,
  reportLordLevel: nothing,
  markTestServer: nothing,
};

const nativeBuilds: readonly PlatformName[] = ['Brind', 'x7', 'tapTap'];

export const isNative = (platform: PlatformName): boolean => nativeBuilds.includes(platform);
export const isMiniGame = (platform: PlatformName): boolean => platform !== '' && !isNative(platform);
