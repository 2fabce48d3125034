/** The functions that native code calls by name; nothing else of the client is global. */
import { host, log } from '#engine';
import { connection } from '#net/connection';
import { nativeSdk } from './native.ts';
import { iosLoadIng } from './publisher.ts';
import { loggedOut, x7Login } from './x7.ts';

/** Across the bridge, a flag may come as a text or a number. */
type Flag = boolean | number | string;
const isSet = (flag: Flag) => !['false', '0', ''].includes(String(flag));

/** Logs a callback without its result text, which may hold the player's token. */
const noted = (name: string) => (..._result: Flag[]) => log.info(name);

const finish = () => nativeSdk.endPayment('finish');
const cancel = (_error?: string) => nativeSdk.endPayment('cancel');

const callbacks = {
  // The publisher's SDK
  loadIngSDK: (token: string, userId: string) => nativeSdk.handOver(token, userId),
  paySDKSuccess: finish,
  paySDKFailed: cancel,
  Brind_OnInit: (_success: Flag, _result?: string) => iosLoadIng(),
  Brind_OnLogin: noted('Brind_OnLogin'),
  Brind_OnLogout: noted('Brind_OnLogout'),
  Brind_OnPaySuccess: noted('Brind_OnPaySuccess'),
  Brind_OnPayError: noted('Brind_OnPayError'),
  Brind_OnSwitchLogout: noted('Brind_OnSwitchLogout'),

  // x7 on iOS
  XiaoQi_OnInit: (_success: Flag) => x7Login(),
  XiaoQi_OnLogin: (success: Flag, token: string) =>
    isSet(success) ? nativeSdk.handOver(token) : connection.hostLogin?.failed(),
  XiaoQi_OnLogout: (_userId?: string) => loggedOut(),
  XiaoQi_OnPaySuccess: finish,
  XiaoQi_OnPayCancel: cancel,
  XiaoQi_OnPayError: cancel,

  // x7 on Android
  setLoadIng: (token: string) => nativeSdk.handOver(token),
  anewLoading: (token: string) => nativeSdk.handOver(token),
  paySuccess: (billNo: string) => nativeSdk.endPayment('finish', billNo),
  payFailed: (billNo: string) => nativeSdk.endPayment('cancel', billNo),
  xiaoQigameOver: () => host.exit(),
  xiqoQiReturn: loggedOut,
};

export type NativeCallbacks = typeof callbacks;

/** Makes the callbacks global. Call this before the engine starts: an SDK may hand over its token at any time. */
export function exposeNativeCallbacks(): void {
  Object.assign(globalThis, callbacks);
}
