/** Steps that several mini-game builds take alike. */
import { timers } from '#engine';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { exchange } from '#net/login';
import { HOST_PATIENCE } from '#net/overlays';
import type { ReplyLogin } from '#protocol/messages/login';
import type { ReplyCreateOrder } from '#protocol/messages/pay';
import { BigDataSDK, G_gravity } from '../analytics.ts';
import { answer } from '../answer.ts';
import { type Build, current, type VideoHabits } from '../Build.ts';
import type { AppHost, GamePayer, SubpackageLoader } from '../hosts/common.ts';
import { orders } from '../pay/orders.ts';
import { setting } from '../settings.ts';

const RETRY_DELAY = 2;

/** Loads the host's sub-package. A failure is made good without a word; after a silence, the player decides. */
export function loadSources(
  host: SubpackageLoader,
  ready: () => void,
  silent: (askAgain: () => void) => void,
): void {
  // Of several requests, the first that succeeds counts.
  let isLoaded = false;
  const offer = () => silent(load);
  function loaded(): void {
    if (isLoaded) return;
    isLoaded = true;
    timers.unschedule(host, offer);
    timers.unschedule(host, load);
    ready();
  }
  function failed(): void {
    if (!isLoaded) timers.scheduleOnce(host, load, RETRY_DELAY);
  }
  function load(): void {
    timers.scheduleOnce(host, offer, HOST_PATIENCE);
    host.loadSubpackage('src', answer('loading its sub-package', loaded, failed));
  }
  load();
}

type Payment = (order: ReplyCreateOrder) => void;

/** A build's `pay`, from what it does on each system. */
export const payBySystem =
  (ways: { ios?: Payment; android?: Payment; windows?: Payment }): Payment => (order) => {
    const { system } = current.runtime;
    if (system === 'other') vv.configMgr.addTips('未检测到设备');
    else ways[system]?.(order);
  };

/** The host's own game payment, whose unit is ten fen. */
export function gamePayments(host: GamePayer): Record<'android' | 'windows', Payment> {
  const on = (platform: 'android' | 'windows'): Payment => (order) => {
    const terms = {
      mode: 'game',
      env: 0,
      offerId: setting('offerId'),
      currencyType: 'CNY',
      zoneId: '1',
    } as const;
    host.requestPayment({ ...terms, platform, buyQuantity: order.amount / 10 }, orders.outcomeOf(order));
  };
  return { android: on('android'), windows: on('windows') };
}

function startTracking({ id, nikeName, gravityIdType }: ReplyLogin): void {
  const openid = X.getToken('openid');
  const clientId = [String(id), openid][gravityIdType];
  if (clientId) G_gravity.init(clientId, nikeName);
  BigDataSDK.userId = openid;
}

/** What the builds of WeChat and ByteDance share. */
export function appBuild(host: AppHost, name: 'wx' | 'tt'): Build {
  const video: VideoHabits = {
    unitId: setting(`videoId_${name}`),
    isKept: true,
    retries: true,
    trustsSilence: true,
  };
  return {
    name,
    miniGame: host,
    video,
    prepareLoading: (ready, silent) => loadSources(host, ready, silent),
    login: (failed) => host.login(answer('the login', ({ code }) => {
      if (!code) return failed();
      exchange(code);
      host.keepScreenOn();
      if (host.systemInfo().platform === 'ios') host.tuneForIos('workers/index');
    }, () => failed())),
    loggedIn: startTracking,
  };
}
