/*
 * Adapts the OPPO quick-game host to the game's build interface. The login's token is exchanged
 * with the server and also kept on the connection, where the payment reads it, so a payment needs
 * a login before it. Progress and monitor events go to the host from the start of loading until
 * the game has opened.
 */
import { host } from '#engine';
import { connection } from '#net/connection';
import { exchange } from '#net/login';
import { answer } from '../answer.ts';
import type { Build } from '../Build.ts';
import { g_platformConfig } from '../glue.ts';
import type { OppoHost } from '../hosts/quickGames.ts';
import { orders } from '../pay/orders.ts';
import { setting } from '../settings.ts';
import { loadSources, payBySystem } from './miniGames.ts';

export const oppoBuild = (oppo: OppoHost): Build => ({
  name: 'OPPO',
  miniGame: oppo,
  video: { unitId: setting('videoId_OPPO'), trustsSilence: true },
  prepareLoading(ready, silent) {
    loadSources(oppo, ready, silent);
    oppo.setLoadingProgress(0);
    oppo.reportMonitor('load_res_begin');
  },
  login: (failed) => oppo.login(answer('the login', ({ token }) => {
    exchange(token);
    connection.xiaoqiTokenId = token;
  }, () => failed())),
  gameOpened() {
    oppo.reportMonitor('begin_click_btn');
    oppo.setLoadingProgress(100);
    oppo.reportMonitor('load_res_complete');
    // The last event waits for the host to confirm that its loading screen has ended; if that
    // fails, it isn't reported.
    oppo.loadingComplete(answer('ending its loading screen', () => oppo.reportMonitor('game_scene')));
  },
  leave: (refusedPrivacy) => refusedPrivacy ? host.exit() : g_platformConfig.doClose(),
  pay: payBySystem({
    android(order) {
      const { timestamp, paySign, orderStr: orderNo } = order;
      const token = connection.xiaoqiTokenId;
      oppo.pay(
        { appId: setting('oppoAppId'), token, timestamp: Number(timestamp), paySign, orderNo },
        orders.outcomeOf(order),
      );
    },
  }),
});
