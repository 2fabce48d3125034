/** What the native builds share: the bridge, the token that an SDK hands over, and the one open payment. */
import { perRun } from '#engine';
import { g_WebSocket } from '#net/g_WebSocket';
import { connection } from '#net/connection';
import { awaitHost, GetToken } from '#net/login';
import { MsgType } from '#protocol/MsgType';
import { current } from '../Build.ts';
import { orders } from '../pay/orders.ts';

function callOn(
  system: 'android' | 'ios',
  className: string,
  method: string,
  argument?: string | object,
): void {
  const { runtime } = current;
  if (runtime.system !== system) return;
  runtime.native?.call(className, method, typeof argument === 'object' ? JSON.stringify(argument) : argument);
}

/** Calls methods of a native class. On the other system, where there is no such class, it does nothing. */
export const nativeClass =
  (system: 'android' | 'ios', className: string) => (method: string, argument?: string | object) =>
    callOn(system, className, method, argument);

class NativeSdk {
  /** The bill number of the payment that is open in the SDK. */
  billNo: string | undefined = undefined;
  private startLoading: (() => void) | undefined = undefined;

  /** Calls back when the SDK has logged the player in, which may happen before the loading scene or after it. */
  awaitToken(ready: () => void): void {
    if (connection.xiaoqiTokenId) ready();
    else {
      this.startLoading = ready;
      awaitHost();
    }
  }

  /** Takes the SDK's token. A connection that is not open yet exchanges it as it opens. */
  handOver(token: string, userId?: string): void {
    // Told twice, the same token would count as a second exchange without an answer.
    if (token === connection.xiaoqiTokenId && connection.isWaitingFor(MsgType.GetToken)) return;
    connection.xiaoqiTokenId = token;
    connection.sdkCode = userId;
    connection.hostLogin = undefined;
    const { startLoading } = this;
    this.startLoading = undefined;
    if (startLoading) startLoading();
    else if (!g_WebSocket.isDisconnect()) GetToken(token, userId);
  }

  /** Ends the open payment. A report that comes twice, or without a payment, names no order and is dropped. */
  endPayment(outcome: 'finish' | 'cancel', billNo = this.billNo): void {
    if (billNo === this.billNo) this.billNo = undefined;
    if (billNo) orders[outcome](billNo);
  }
}

export const nativeSdk = perRun(() => new NativeSdk());
