/** What players do, told to the operator's services. Nothing ever waits for them. */
import { host, log, perRun, timers } from '#engine';
import { session } from '#core/session';
import { type ReportFields, signReport } from '#protocol/analytics';
import { answer } from './answer.ts';
import { current } from './Build.ts';
import type { AcquisitionTracker } from './hosts/AcquisitionSdk.ts';
import { setting } from './settings.ts';

export { G_ymsdkMgr } from './ymsdk.ts';

const ONLINE_PERIOD = 30;
const TIME_LIMIT = 5;
/** WeChat's entries that are advertisements. */
const advertisementScenes = [1045, 1046, 1067, 1084, 1095, 1144, 1184, 1200, 1201, 1228];

/** Values travel as they are, but for the three characters that a form would misread. */
const formValue = (value: string | number) => String(value).replace(/[%&+]/g, encodeURIComponent);

function readAnswer(status: number, body: string): { code?: number; msg?: string } {
  try {
    return status >= 200 && status < 400 && JSON.parse(body) || {};
  } catch {
    return {};
  }
}

/** The game's own reporter. */
class Reporter {
  /** Turns reporting off. */
  isTestServer = false;
  userId: string | number | undefined = undefined;
  /** The index of the game server. */
  private node = 0;

  /** Begins to report the time online. Runs after every login. */
  init(): void {
    this.node ||= session.gameServerId;
    this.userId ??= session.gameLoadData?.id;
    if (this.node > 0 && !timers.isScheduled(this, this.sendOnlineTime))
      timers.schedule(this, this.sendOnlineTime, ONLINE_PERIOD);
  }

  /** 3 for a player who came from an advertisement, else 1. */
  getSource(): number {
    return advertisementScenes.includes(current.runtime.wx?.launchOptions().scene ?? 0) ? 3 : 1;
  }

  send(event: string, fields: ReportFields = {}, accepted?: (answer: object) => void): void {
    const address = setting('analyticsUrl');
    if (this.isTestServer || !address) return;
    const record = this.initData(fields);
    const sign = signReport(record, setting('analyticsSecret'));
    host.http({
      method: 'POST',
      url: `${address}v1/${event}`,
      body: Object.entries({ ...record, sign }).map(([name, value]) => `${name}=${formValue(value)}`).join(
        '&',
      ),
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      timeoutSeconds: TIME_LIMIT,
    }, ({ status, body }) => {
      const reply = readAnswer(status, body);
      if (reply.code === 200) accepted?.(reply);
      else log.warn(`The report "${event}" was lost`, reply.msg ?? status);
    });
  }

  private initData(fields: ReportFields): ReportFields {
    return {
      appid: setting('analyticsAppId'),
      userId: this.userId ?? '',
      platform: { android: 1, ios: 2, windows: 3, other: 3 }[current.runtime.system],
      source: Number(session.gameLoadData?.source) || this.getSource(),
      node: this.node,
      timestamp: Math.round(host.now() / 1000),
      ...fields,
    };
  }

  private sendOnlineTime(): void {
    this.send('online_time', { len: ONLINE_PERIOD });
  }
}

export const BigDataSDK = perRun(() => new Reporter());

export const report = (event: string, fields?: ReportFields): void => BigDataSDK.send(event, fields);

/** `type`: 1 a tutorial step begins, 2 it is done. */
export const reportGuide = (step: number, type: 1 | 2): void =>
  report('guide', { cid: `guide_${step}`, type });

/** `type`: 1 a video is offered, 2 its button was pressed, 3 the host has loaded it, 4 it was watched. */
export function reportVideo(name: string, type: 1 | 2 | 3 | 4): void {
  report('video', { name, type, unitId: current.build.video?.unitId || 'video' });
}

/** Feeds the user-acquisition SDK, where there is one. */
class Acquisition {
  private ge: AcquisitionTracker | undefined = undefined;

  init(clientId: string, name: string): void {
    const autoTrack = { appLaunch: true, appShow: true, appHide: true };
    this.ge = current.runtime.acquisition?.start({
      accessToken: setting('acquisitionToken'),
      clientId,
      autoTrack,
      name: 'ge',
    });
    this.ge?.register(
      { name: name || clientId, version: 1114, wx_openid: clientId },
      answer('registering the player'),
    );
  }

  adShowEvent(unitId: string): void {
    this.ge?.adShown('reward', unitId);
  }
}

export const G_gravity = perRun(() => new Acquisition());
