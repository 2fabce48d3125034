import { vv } from '#core/vv';
import { answer } from '../answer.ts';
import type { Build } from '../Build.ts';
import type { VivoHost } from '../hosts/quickGames.ts';
import { setting } from '../settings.ts';
import { exchange, gamePayments, payBySystem } from './miniGames.ts';

/** The first version that can log a player in. */
const LEAST_VERSION = 1063;

export const vivoBuild = (vivo: VivoHost): Build => ({
  name: 'qg',
  miniGame: vivo,
  video: { unitId: setting('videoId_qg'), isKept: true, loadsByItself: true },
  login() {
    if ((vivo.systemInfo().platformVersionCode ?? 0) < LEAST_VERSION)
      return vv.configMgr.addTips('平台版本过低，请升级后再试');
    vivo.login(answer('the login', ({ token }) => {
      if (!token) return;
      exchange(token);
      vivo.keepScreenOn();
    }));
  },
  asksConsent: ({ serverType }) => serverType === 1,
  pay: payBySystem(gamePayments(vivo)),
});
