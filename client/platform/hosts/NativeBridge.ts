import type { Answer } from './common.ts';

/** The way into a native app. The way back is the global functions of `builds/nativeCallbacks.ts`. */
export interface NativeBridge {
  /** Calls a static method. A record crosses as JSON text. */
  call(className: string, method: string, argument?: string): void;
  /** Calls back at each press of Android's back key. */
  onBackKey?(pressed: () => void): void;
}

/** The payment service of the TapTap channel. */
export interface TapTapPayment {
  /** `amount` is in fen; `payType` 1 is WeChat Pay, 2 Alipay. */
  pay(order: { billNo: string; amount: number; remark: string; payType: number }, answer: Answer): void;
}
