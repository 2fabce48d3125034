/*
 * Derives the ByteDance build from the one shared with WeChat, adding consent on servers of type 1
 * and an iOS payment view, shown just for orders with an image address.
 */
import type { Build } from '../Build.ts';
import type { ByteDanceHost } from '../hosts/ByteDanceHost.ts';
import { View_iosPay } from '../pay/View_iosPay.ts';
import { appBuild, gamePayments, payBySystem } from './miniGames.ts';

export const byteDanceBuild = (tt: ByteDanceHost): Build => ({
  ...appBuild(tt, 'tt'),
  asksConsent: ({ serverType }) => serverType === 1,
  pay: payBySystem({ ...gamePayments(tt), ios: (order) => order.imgUrl && View_iosPay.show(order) }),
});
