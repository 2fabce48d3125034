/** WeChat's ways to other mini-games and to the ranking of friends. No screen uses them. @public */
import { host, log, type Node } from '#engine';
import { loadHttpSp } from '#core/display/remotePictures';
import { g_DataMgr } from '#core/g_DataMgr';
import { answer } from './answer.ts';
import { current } from './Build.ts';
import type { LaunchOptions } from './hosts/common.ts';
import { setting } from './settings.ts';

/** Cuts an address after its first ".jpg", or else after its first ".png". */
export const format_remote_texture_url = (url: string): string =>
  (/^.*?\.jpg/.exec(url) ?? /^.*?\.png/.exec(url))?.[0] ?? url;

export function setDownloadIcon(url: string, node: Node): void {
  if (current.runtime.wx) loadHttpSp(format_remote_texture_url(url), node);
}

export function setHeadIcon(url: string, node: Node): void {
  if (current.runtime.wx) loadHttpSp(`${url}?file=a.png`, node);
}

/** The device's local time, as "2024-01-03 09:05:00". */
export function formatDateTime(): string {
  const now = host.now();
  const zone = new Date(now).getTimezoneOffset() * 60_000;
  return new Date(now - zone).toISOString().slice(0, 19).replace('T', ' ');
}

/** Tries whether the advertising back-end can be reached, and gives the host's launch options. */
export function getLaunchInfo(): LaunchOptions | undefined {
  const { wx } = current.runtime;
  const address = setting('advertisingUrl');
  if (wx && address) host.http({ method: 'GET', url: `${address}api/adv/wx_back` }, () => {});
  return wx?.launchOptions();
}

/** Tries whether the operator's remote document can be loaded. */
export function loadJson(): void {
  const address = setting('remoteJsonUrl');
  if (!current.runtime.wx || !address) return;
  host.http(
    { method: 'GET', url: `${address}?${host.now()}` },
    ({ status }) => log.info('The remote document', status),
  );
}

export function wxSdkToMinProgram(
  { adv_id, appid, path }: Record<'adv_id' | 'appid' | 'path', string>,
): void {
  current.runtime.wx?.openMiniGame({ adv_id, appId: appid, path });
}

export function jumpToGame(
  target: Record<'appId' | 'toApppath' | 'toappname' | 'gameCode' | 'address', string> & { sort: number },
): void {
  const { appId, toApppath: path, ...rest } = target;
  const { wx, system } = current.runtime;
  const platform = { ios: 1, android: 2, windows: 3, other: 3 }[system];
  wx?.openMiniGame({ appId, path, extraData: { ...rest, appid: appId, toapppath: path, platform } });
}

/** The messages that the open-data context understands. */
export type RankMessage =
  | 'loadRankData'
  | 'gkRank'
  | 'wjRank'
  | 'zlRank'
  | 'Scrolling'
  | 'SumbitScore'
  | 'ShowRank';

export function postMessage(message: RankMessage, data: unknown = null): void {
  current.runtime.wx?.postMessage({ message, data });
}

/** Stores the player's standing where his friends' games can read it. `completion` is that of his latest stage. */
export function sumbitRank(completion: number): void {
  const { pinfo, generalSaveArr } = g_DataMgr;
  const standing = {
    gkNum: `${pinfo.gkNum}-${completion}`,
    wjNum: generalSaveArr.length,
    zlNum: pinfo.power,
  };
  const pairs = Object.entries(standing).map(([key, value]) => ({ key, value: String(value) }));
  current.runtime.wx?.setUserCloudStorage(
    pairs,
    answer('storing the ranking', () => postMessage('SumbitScore')),
  );
}
