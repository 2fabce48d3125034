/** The native apps of the x7 channel. */
import { host, stage, timers } from '#engine';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { serverList } from '#net/serverList';
import { g_WebSocket } from '#net/g_WebSocket';
import { connection } from '#net/connection';
import type { ReplyCreateOrder } from '#protocol/messages/pay';
import { BigDataSDK } from '../analytics.ts';
import { type Build, current } from '../Build.ts';
import { setting } from '../settings.ts';
import { nativeClass, nativeSdk } from './native.ts';
import { zoneId } from './publisher.ts';

const android = nativeClass('android', 'showJsbAndroid');
const ios = nativeClass('ios', 'X7Bridge');

const ROLE_REPORT_PERIOD = 60;

/** The SDK on iOS takes texts only. */
const asTexts = (record: object) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, String(value)]));

/**
 * An empty openid is passed over like a missing one, so the fallback is used for both.
 */
const guid = () => X.getToken('openid') || setting('x7FallbackGuid');

/**
 * The flag that picks the test ids is the same one that turns the analytics off, so changing it
 * affects both.
 */
const notifyId = (system: 'ios' | 'android') =>
  setting(BigDataSDK.isTestServer ? `x7TestNotifyId_${system}` : `x7NotifyId_${system}`);

/**
 * The bill number is stored first, because the payment callbacks on iOS don't name the order. Each
 * system gets the price in its own form: 600 fen become the text "6.00" on iOS and the number 6 on
 * Android.
 */
function pay({ billNo, amount, remark, gameSign }: ReplyCreateOrder): void {
  const { level, playerId, nickname } = g_DataMgr.pinfo;
  const { serverName } = serverList;
  nativeSdk.billNo = billNo;
  ios(
    'Pay:',
    asTexts({
      game_orderid: billNo,
      game_level: level,
      game_area: serverName,
      game_price: (amount / 100).toFixed(2),
      game_role_id: playerId,
      game_role_name: nickname,
      subject: remark,
      notify_id: notifyId('ios'),
      extends_info_data: '',
      game_access_version: '',
      game_guid: guid(),
      game_sign: gameSign,
    }),
  );
  // Despite its name, this is the channel's pay call.
  android('showRewardVideo', {
    area: zoneId(),
    level,
    role_id: playerId,
    role_name: nickname,
    guid: guid(),
    notifyId: notifyId('android'),
    billNo,
    amount: amount / 100,
    remark,
    gameSign,
    serverName,
  });
}

function reportRole(): void {
  // The timer may fire while no game is open, for instance after loggedOut has cleared this
  // controller; such a turn is skipped.
  if (!controllers.g_gameContol) return;
  const { level, playerId, nickname, power, gkNum } = g_DataMgr.pinfo;
  const { serverName } = serverList;
  const role = {
    game_guid: guid(),
    game_area: serverName,
    game_area_id: zoneId(),
    game_role_id: playerId,
    game_role_name: nickname,
    roleLevel: level,
    roleCE: power,
    roleStage: gkNum,
  };
  ios('AfterChooseRoleSendInfo:', asTexts({ ...role, roleRechargeAmount: -1 }));
  android('roleInfo', { game_serverName: serverName, ...role });
}

export const x7Login = (): void => ios('Login');

/** The player has left his account in the SDK: back to the loading scene, until the SDK hands over another. */
export function loggedOut(): void {
  // Read before returnLoadIng, so that it tells the state at the moment of the logout, whatever
  // that call does to the connection.
  const wasConnected = !g_WebSocket.isDisconnect();
  // With an empty token, awaitToken waits for the next account instead of starting at once with
  // the old one.
  connection.xiaoqiTokenId = '';
  connection.sdkCode = undefined;
  connection.crowdedId = true;
  g_WebSocket.returnLoadIng();
  // If the loading view is already there, no scene has to be opened, and the SDK's login can be
  // shown right away.
  if (controllers._UIloadIng) {
    if (wasConnected) controllers._UIloadIng.resetServer();
    return x7Login();
  }
  stage.paused = false;
  vv.sceneMgr.openScene('Loading', () => {
    // Cleared once the loading scene opens. From then on the role reports and the back key do
    // nothing until a game controller is set again.
    controllers.g_gameContol = controllers.g_UIControl = undefined;
    x7Login();
  });
}

/**
 * Creating this build has effects of its own: it registers the back key and, on iOS, initialises
 * the SDK, whose XiaoQi_OnInit callback then asks for the login. A second call would repeat both.
 */
export function x7Build(): Build {
  current.runtime.native?.onBackKey?.(() => controllers.g_gameContol && android('destroyGame'));
  ios('Init:', setting('x7AppKey'));
  return {
    name: 'x7',
    prepareLoading: (ready) => nativeSdk.awaitToken(ready),
    // The new token comes back through the native callbacks, which pass it to nativeSdk.handOver.
    login() {
      android('anewLoading');
      x7Login();
    },
    logout: () => ios('Logout'),
    // Here nativeSdk serves just as the owner under which the timer is kept; reportRole doesn't
    // use it.
    gameOpened: () => timers.schedule(nativeSdk, reportRole, ROLE_REPORT_PERIOD),
    leave: () => current.runtime.system === 'ios' ? host.exit() : android('destroyGame'),
    pay,
  };
}
