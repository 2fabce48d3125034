import { X } from '#core/X';
import { Login } from '#net/login';
import { type Build, current } from '../Build.ts';
import { orders } from '../pay/orders.ts';
import { nativeSdk } from './native.ts';

/** The native apps of the TapTap channel, whose token arrives as that of x7 on Android does. */
export function tapTapBuild(): Build {
  let lastGoodToken: string | undefined;
  return {
    name: 'tapTap',
    prepareLoading: (ready) => nativeSdk.awaitToken(ready),
    canLogIn: () => lastGoodToken !== undefined,
    loggedIn: () => lastGoodToken = X.getToken('token'),
    // This channel can't be asked for a new credential, so a reconnect tries the last login's token.
    login(failed) {
      if (lastGoodToken) Login(lastGoodToken);
      else failed();
    },
    pay(order) {
      const { billNo, amount, remark } = order;
      current.runtime.tapTap?.pay(
        { billNo, amount, remark, payType: orders.g_payType },
        orders.outcomeOf(order),
      );
    },
  };
}
