/*
 * Stands in for the native side of an app and plays both directions of its bridge. The client's
 * requests enter through `call`, which notes them and looks up a handler in the subclass's
 * `methods` table; results go back through the global functions in `client`. A login runs from
 * `logIn` to the subclass's `handOver`, which delivers the credential in the form its channel
 * expects. Payments go through `takePayment`, and TapTap's are answered directly, without global
 * callbacks.
 */
import { exposeNativeCallbacks, type NativeCallbacks } from '#platform/builds/nativeCallbacks';
import type { Answer } from '#platform/hosts/common';
import type { NativeBridge, TapTapPayment } from '#platform/hosts/NativeBridge';
import { HostDouble } from './HostDouble.ts';

/** The client's functions as native code finds them: by their names on the global object. */
export const client = globalThis as typeof globalThis & NativeCallbacks;

/** A native app. Its calls are noted as "Class.method", with records read back from their JSON. */
abstract class NativeDouble extends HostDouble implements NativeBridge {
  pressBackKey: (() => void) | undefined = undefined;

  /**
   * Only an argument that starts with "{" is parsed; other strings reach the note and the handler
   * unchanged. A name without a handler is still noted but does nothing.
   */
  call(className: string, method: string, argument?: string): void {
    const name = `${className}.${method}`;
    const detail = argument?.startsWith('{') ? JSON.parse(argument) : argument;
    this.note(name, detail);
    this.methods()[name]?.(detail);
  }

  onBackKey(pressed: () => void): void {
    this.pressBackKey = pressed;
  }

  /** On Android the SDK logs in by itself as the app starts. */
  protected hosts() {
    // Has to precede the login, because `handOver` finds its callbacks on the global object.
    exposeNativeCallbacks();
    if (this.system === 'android') this.logIn();
    return { native: this };
  }

  /**
   * Keys must match "Class.method" exactly, including a trailing colon where the client's method
   * name has one.
   */
  protected abstract methods(): Record<string, ((detail: { billNo: string }) => void) | undefined>;

  protected abstract handOver(): void;

  /** Most SDKs don't tell of a login that failed. */
  protected refuseLogin(): void {}

  /**
   * A handler can pass its own `handOver` to answer one login differently, as X7's `anewLoading`
   * does.
   */
  protected logIn(handOver = () => this.handOver()): void {
    this.confirm('login', undefined, { ok: handOver, failed: () => this.refuseLogin() });
  }
}

export class PublisherDouble extends NativeDouble {
  protected methods() {
    const pay = (record: object) =>
      this.takePayment(record, { ok: () => client.paySDKSuccess(), failed: () => client.paySDKFailed() });
    return {
      'SdkAndroid.initLoading': () => this.logIn(),
      'SdkAndroid.gamePay': pay,
      'BrindBridge.Init:': () => this.later(() => client.Brind_OnInit(true, '%E6%88%90%E5%8A%9F')),
      'BrindBridge.Login': () => this.logIn(),
      'BrindBridge.Pay:': pay,
    };
  }

  protected handOver(): void {
    client.Brind_OnLogin(true, this.credential);
    client.loadIngSDK(`token for ${this.credential}`, this.credential);
  }
}

export class X7Double extends NativeDouble {
  override readonly settings = { nativeChannel: 'x7' };

  protected methods() {
    return {
      'showJsbAndroid.anewLoading': () => this.logIn(() => client.anewLoading(this.credential)),
      'showJsbAndroid.showRewardVideo': (record: { billNo: string }) =>
        this.takePayment(record, {
          // The bill number from the request goes back with the result, while the `X7Bridge`
          // callbacks below carry none.
          ok: () => client.paySuccess(record.billNo),
          failed: () => client.payFailed(record.billNo),
        }),
      'X7Bridge.Init:': () => this.later(() => client.XiaoQi_OnInit(true)),
      'X7Bridge.Login': () => this.logIn(),
      'X7Bridge.Logout': () => this.later(() => client.XiaoQi_OnLogout(this.credential)),
      'X7Bridge.Pay:': (record: object) =>
        this.takePayment(record, {
          ok: () => client.XiaoQi_OnPaySuccess(),
          failed: () => client.XiaoQi_OnPayCancel(),
        }),
    };
  }

  protected handOver(): void {
    if (this.system === 'ios') client.XiaoQi_OnLogin(true, this.credential);
    else client.setLoadIng(this.credential);
  }

  protected override refuseLogin(): void {
    if (this.system === 'ios') client.XiaoQi_OnLogin(false, '');
  }
}

export class TapTapDouble extends NativeDouble implements TapTapPayment {
  override readonly settings = { nativeChannel: 'tapTap' };

  pay(order: object, answer: Answer): void {
    this.takePayment(order, answer);
  }

  /**
   * Keeps the call to `super.hosts()`, which also exposes the callbacks and starts the Android
   * login.
   */
  protected override hosts() {
    return { ...super.hosts(), tapTap: this };
  }

  protected methods() {
    return {};
  }

  protected handOver(): void {
    client.setLoadIng(this.credential);
  }
}
