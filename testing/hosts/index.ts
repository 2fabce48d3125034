/** A scripted double for every host: `startGame({ host: new WeChatDouble('ios').script('pay', 'fails') })`. */
export { ByteDanceDouble, WeChatDouble } from './apps.ts';
export type { HostDouble } from './HostDouble.ts';
export type { MiniGameDouble } from './MiniGameDouble.ts';
export { client, PublisherDouble, TapTapDouble, X7Double } from './native.ts';
export { HuaweiDouble, OppoDouble, VivoDouble } from './quickGames.ts';
export { type DoubleName, doubles, openIn, startIn, stayAway } from './doubles.ts';
