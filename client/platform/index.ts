/** Gives `net`, the loading scene and core what they ask of the platform. */
import { perRun, stage } from '#engine';
import { services } from '#core/services';
import { session } from '#core/session';
import { type HostGlue, hostGlue } from '#net/hostGlue';
import { G_WXADMgr } from './ads.ts';
import { BigDataSDK, G_ymsdkMgr, report } from './analytics.ts';
import { current } from './Build.ts';
import { initHttpPath } from './builds/publisher.ts';
import { hasConsented } from './consent.ts';
import { detectBuild } from './detect.ts';
import { g_platformConfig } from './glue.ts';
import { orders } from './pay/orders.ts';
import { countVideo } from './videoReports.ts';

/** Whether the platform has been detected. That happens once, though the loading scene comes again after a log-out. */
const run = perRun(() => ({ hasStarted: false }));

function start(): void {
  run.hasStarted = true;
  detectBuild();
  stage.on('hide', () => g_platformConfig.onGameHide());
  stage.on('show', () => {
    g_platformConfig.onGameShow();
    orders.catchUp();
  });
}

const glue: HostGlue = {
  detectPlatform() {
    if (!run.hasStarted) start();
    return current.build.name;
  },
  system: () => current.runtime.system === 'windows' ? 'other' : current.runtime.system,
  prepareLoading: (ready, silent) =>
    current.build.prepareLoading ? current.build.prepareLoading(ready, silent) : ready(),
  canLogIn: () => current.build.canLogIn?.() ?? true,

  TestLogin: (failed) => current.build.login?.(failed),
  sdkLogout: () => current.build.logout?.(),
  loggedIn(login) {
    current.build.loggedIn?.(login);
    BigDataSDK.init();
  },

  launchSource: () => String(BigDataSDK.getSource()),
  startSharing() {
    const { wx, tt } = current.runtime;
    g_platformConfig.passiveShare();
    return (wx ?? tt)?.launchOptions().query ?? {};
  },

  beforeGame(done) {
    const login = session.gameLoadData;
    done(!hasConsented() && !!login && !!current.build.asksConsent?.(login));
  },
  gameOpened() {
    current.build.gameOpened?.();
    orders.catchUp();
  },
  openRegistrationPage: initHttpPath,
  leaveGame: (refusedPrivacy = false) =>
    current.build.leave ? current.build.leave(refusedPrivacy) : g_platformConfig.doClose(),

  report,
  reportLordLevel: (level) => current.build.lordLevelled?.(level),
  markTestServer: () => BigDataSDK.isTestServer = true,
};

Object.assign(hostGlue, glue);
services.createVideo = (name, callback) => G_WXADMgr.createVideo(name, callback);
services.countVideo = countVideo;
services.gameVideo = G_ymsdkMgr.gameVideo;
