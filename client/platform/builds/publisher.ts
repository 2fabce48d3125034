/** The native apps with the publisher's SDK. */
import { host } from '#engine';
import { g_DataMgr } from '#core/g_DataMgr';
import { session } from '#core/session';
import { vv } from '#core/vv';
import { serverList } from '#net/serverList';
import type { ReplyCreateOrder } from '#protocol/messages/pay';
import { type Build, current } from '../Build.ts';
import { setting } from '../settings.ts';
import { nativeClass, nativeSdk } from './native.ts';

const android = nativeClass('android', 'SdkAndroid');
const ios = nativeClass('ios', 'BrindBridge');

/** The channels count the servers from the third. */
export const zoneId = (): number => (session.gameLoadData?.serverIndex ?? 0) - 2;

/**
 * Reads the player's data anew at each call, so payments and reports carry his present level and
 * balance. The data must have been loaded before.
 */
function role() {
  const { pinfo, zhugData, buyData } = g_DataMgr;
  return {
    roleId: pinfo.playerId,
    roleName: pinfo.nickname,
    zoneId: zoneId(),
    zoneName: serverList.serverName,
    partyName: '无',
    roleLevel: zhugData.level,
    roleVipLevel: buyData.vipLv,
    balance: pinfo.voucher,
  };
}

/**
 * The bill number is stored first, because paySDKSuccess and paySDKFailed come without one and
 * endPayment falls back on it. An amount of 600 is sold as 600 vouchers at a price of 6; if the
 * shop has no such entry, the product id stays empty. Both systems are called, and nativeClass
 * lets through the one that is running.
 */
function paySdk({ amount, billNo, remark }: ReplyCreateOrder): void {
  nativeSdk.billNo = billNo;
  const record = {
    productId: vv.gameMgr.vouchersShop.find(({ getNum }) => getNum === amount)?.id ?? '',
    productName: `${amount}代金券`,
    productDesc: remark,
    productPrice: amount / 100,
    productCount: '1',
    productType: '0',
    coinName: '代金券',
    coinRate: '100',
    extendInfo: billNo,
    ...role(),
  };
  android('gamePay', record);
  ios('Pay:', record);
}

function iosInitSdk(): void {
  const names = { name: setting('publisherGameName'), shortName: setting('publisherShortName') };
  ios('Init:', { ...names, direction: '1', marketingArea: '0', language: '0' });
}

export const iosLoadIng = (): void => ios('Login');

/** Opens the public look-up of website registrations. */
export const initHttpPath = (): void =>
  nativeClass('android', 'AppActivity')('goToWebPage', setting('registrationUrl'));

/** Opens the SDK's page of rebates. */
export const doShowDiscount = (): void => android('doShowDiscount');

export const publisherBuild: Build = {
  name: 'Brind',
  prepareLoading(ready) {
    // The wait is registered before the SDK is initialised, so that a token arriving early finds
    // the loading callback in place.
    nativeSdk.awaitToken(ready);
    iosInitSdk();
  },
  // Takes no failure callback: the SDK answers later through loadIngSDK, which hands the token to
  // nativeSdk.
  login() {
    android('initLoading');
    iosLoadIng();
  },
  gameOpened: () => android('setRole', { ...role(), isNewRole: '0' }),
  lordLevelled: (level) => android('roleLeve', String(level)),
  leave(refusedPrivacy) {
    if (current.runtime.system === 'ios') host.exit();
    else android(refusedPrivacy ? 'destroyGame' : 'gameEnd');
  },
  pay: paySdk,
};
