import type { AcquisitionSdk } from './AcquisitionSdk.ts';
import type { ByteDanceHost } from './ByteDanceHost.ts';
import type { NativeBridge, TapTapPayment } from './NativeBridge.ts';
import type { HuaweiHost, OppoHost, VivoHost } from './quickGames.ts';
import type { WeChatHost } from './WeChatHost.ts';

export type System = 'android' | 'ios' | 'windows' | 'other';

/** Where the client runs. A browser has none of the hosts. */
export interface Runtime {
  system: System;
  wx?: WeChatHost;
  tt?: ByteDanceHost;
  vivo?: VivoHost;
  oppo?: OppoHost;
  huawei?: HuaweiHost;
  native?: NativeBridge;
  tapTap?: TapTapPayment;
  acquisition?: AcquisitionSdk;
}

declare module '#engine/host' {
  interface Host {
    runtime?: Runtime;
  }
}
