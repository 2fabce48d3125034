/*
 * Adapts the vivo quick-game host to the game's build interface, with a login by token and the
 * shared game payment.
 */
import { exchange } from '#net/login';
import { answer } from '../answer.ts';
import type { Build } from '../Build.ts';
import type { VivoHost } from '../hosts/quickGames.ts';
import { setting } from '../settings.ts';
import { gamePayments, payBySystem } from './miniGames.ts';

/** The first version that can log a player in. */
const LEAST_VERSION = 1063;

export const vivoBuild = (vivo: VivoHost): Build => ({
  name: 'qg',
  miniGame: vivo,
  video: { unitId: setting('videoId_qg'), isKept: true, loadsByItself: true },
  login(failed) {
    // A host that tells no version counts as 0 and is refused too, while 1063 itself passes. The
    // check comes before the host's login is tried.
    if ((vivo.systemInfo().platformVersionCode ?? 0) < LEAST_VERSION)
      return failed('平台版本过低，请升级后再试');
    vivo.login(answer('the login', ({ token }) => {
      if (!token) return failed();
      exchange(token);
      vivo.keepScreenOn();
    }, () => failed()));
  },
  asksConsent: ({ serverType }) => serverType === 1,
  pay: payBySystem(gamePayments(vivo)),
});
