/*
 * Stands in for the vivo, OPPO and Huawei quick-game platforms, each answering the client through
 * the `Answer` it passes in. Logins return the double's credential under the field name that the
 * platform uses. Huawei's double also keeps state between calls: purchases stay in `owned` until
 * they are consumed, and installing a shortcut changes what `hasShortcut` reports.
 */
import type { Answer, HostButton, ScreenBox } from '#platform/hosts/common';
import type { HuaweiHost, OppoHost, OppoPayment, PurchaseRecord, VivoHost } from '#platform/hosts/quickGames';
import { WeChatDouble } from './apps.ts';
import { MiniGameDouble } from './MiniGameDouble.ts';

export class VivoDouble extends MiniGameDouble implements VivoHost {
  protected override readonly videoLoadsByItself = true;

  /** vivo poses as WeChat too. A call of that second double throws, since it is plugged into no game. */
  protected hosts() {
    return { vivo: this, wx: new WeChatDouble() };
  }

  login(answer: Answer<{ token?: string }>): void {
    this.respond('login', undefined, answer, () => ({ token: this.credential }));
  }

  showShortcutButton(box: ScreenBox, tapped: () => void): HostButton {
    return this.showButton('shortcut', box, tapped);
  }
}

export class OppoDouble extends MiniGameDouble implements OppoHost {
  protected hosts() {
    return { oppo: this };
  }

  login(answer: Answer<{ token: string }>): void {
    this.respond('login', undefined, answer, () => ({ token: this.credential }));
  }

  pay(payment: OppoPayment, answer: Answer): void {
    this.takePayment(payment, answer);
  }

  setLoadingProgress(progress: number): void {
    // Shares its note name with `reportMonitor`, so numbers and events land under "progress"
    // together.
    this.note('progress', progress);
  }

  loadingComplete(answer: Answer): void {
    this.confirm('loadingComplete', undefined, answer);
  }

  reportMonitor(event: string): void {
    this.note('progress', event);
  }
}

const PAGE = 2;

export class HuaweiDouble extends MiniGameDouble implements HuaweiHost {
  /** The products that were bought and not consumed. */
  owned: PurchaseRecord[] = [];
  private isOnDesktop = false;

  protected hosts() {
    return { huawei: this };
  }

  login(request: object, answer: Answer<{ playerId: string }>): void {
    this.respond('login', request, answer, () => ({ playerId: this.credential }));
  }

  isEnvReady(applicationID: string, answer: Answer): void {
    this.confirm('isEnvReady', applicationID, answer);
  }

  createPurchaseIntent(request: { developerPayload: string }, answer: Answer<PurchaseRecord>): void {
    // The purchase is recorded inside the callback, so nothing is owned unless `respond` runs it.
    this.respond('pay', request, answer, () => this.own(request.developerPayload));
  }

  /**
   * Also lets a test plant an unconsumed purchase. The token derives from the bill number, so a
   * repeated number gives two records that one consumption removes together.
   */
  own(billNo: string, purchaseState = 0): PurchaseRecord {
    const record = { purchaseToken: `token of ${billNo}`, purchaseState, developerPayload: billNo };
    this.owned.push(record);
    return record;
  }

  obtainOwnedPurchases(...[request, answer]: Parameters<HuaweiHost['obtainOwnedPurchases']>): void {
    // A missing or unknown token gives -1 from `findIndex`, which becomes 0, the first page. With
    // five records the pages start at 0, 2 and 4, and the last has no continuation token because
    // index 6 is past the end.
    const start = Math.max(
      0,
      this.owned.findIndex(({ purchaseToken }) => purchaseToken === request.continuationToken),
    );
    const page = {
      inAppPurchaseDataList: this.owned.slice(start, start + PAGE),
      continuationToken: this.owned.at(start + PAGE)?.purchaseToken,
    };
    this.respond('obtainOwnedPurchases', request, answer, () => page);
  }

  consumeOwnedPurchase(request: { purchaseToken: string }, answer: Answer): void {
    this.respond('consume', request, answer, () => {
      this.owned = this.owned.filter(({ purchaseToken }) => purchaseToken !== request.purchaseToken);
    });
  }

  hasShortcut(answer: Answer<boolean>): void {
    this.respond('hasShortcut', undefined, answer, () => this.isOnDesktop);
  }

  installShortcut(message: string, answer: Answer): void {
    // `void` drops the assigned `true`, so the answer carries no value.
    this.respond('installShortcut', message, answer, () => void (this.isOnDesktop = true));
  }
}
