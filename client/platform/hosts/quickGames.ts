/** The phone makers' hosts. */
import type { Answer, GamePayer, HostButton, MiniGameHost, ScreenBox, SubpackageLoader } from './common.ts';

/** vivo's host, whose rewarded video loads by itself as it is created. */
export interface VivoHost extends MiniGameHost, GamePayer {
  login(answer: Answer<{ token?: string }>): void;
  keepScreenOn(): void;
  /** Shows a picture, whose tap puts the game on the desktop. */
  showShortcutButton(box: ScreenBox, tapped: () => void): HostButton;
}

export interface OppoPayment {
  appId: string;
  token: string;
  timestamp: number;
  paySign: string;
  orderNo: string;
}

export interface OppoHost extends MiniGameHost, SubpackageLoader {
  login(answer: Answer<{ token: string }>): void;
  pay(payment: OppoPayment, answer: Answer): void;
  /** Moves the host's own loading bar, from 0 to 100. */
  setLoadingProgress(progress: number): void;
  loadingComplete(answer: Answer): void;
  reportMonitor(event: string): void;
}

/** Huawei's proof of a purchase. The game passes it on whole, with whatever else the host has put in. */
export interface PurchaseRecord {
  purchaseToken: string;
  /** 0 is purchased. */
  purchaseState: number;
  developerPayload: string;
}

interface Signed {
  applicationID: string;
  publicKey: string;
}

export interface HuaweiHost extends MiniGameHost {
  /** Logs the player in, and checks that he has given his real name. */
  login(request: { forceLogin: 1; appid: string }, answer: Answer<{ playerId: string }>): void;

  isEnvReady(applicationID: string, answer: Answer): void;
  createPurchaseIntent(
    request: Signed & { productId?: string; priceType: number; developerPayload: string },
    answer: Answer<PurchaseRecord>,
  ): void;
  obtainOwnedPurchases(
    request: Signed & { priceType: number; continuationToken?: string },
    answer: Answer<{ inAppPurchaseDataList?: PurchaseRecord[]; continuationToken?: string }>,
  ): void;
  consumeOwnedPurchase(request: Signed & { purchaseToken: string }, answer: Answer): void;

  hasShortcut(answer: Answer<boolean>): void;
  installShortcut(message: string, answer: Answer): void;
}
