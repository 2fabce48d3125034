import { stage } from '#engine';
import { Game, type GameOptions } from '../game.ts';
import { ByteDanceDouble, WeChatDouble } from './apps.ts';
import type { HostDouble } from './HostDouble.ts';
import { PublisherDouble, TapTapDouble, X7Double } from './native.ts';
import { HuaweiDouble, OppoDouble, VivoDouble } from './quickGames.ts';

/** Every build, on each system on which it differs. */
export const doubles = {
  'WeChat': () => new WeChatDouble(),
  'WeChat on iOS': () => new WeChatDouble('ios'),
  'ByteDance': () => new ByteDanceDouble(),
  'ByteDance on iOS': () => new ByteDanceDouble('ios'),
  'vivo': () => new VivoDouble(),
  'OPPO': () => new OppoDouble(),
  'Huawei': () => new HuaweiDouble(),
  'publisher': () => new PublisherDouble(),
  'publisher on iOS': () => new PublisherDouble('ios'),
  'x7': () => new X7Double(),
  'x7 on iOS': () => new X7Double('ios'),
  'TapTap': () => new TapTapDouble(),
};
export type DoubleName = keyof typeof doubles;

/** A page just opened in a host, on a device whose player has accepted the privacy terms. */
export const openIn = (host: HostDouble, options: GameOptions = {}): Game =>
  new Game({ host, storage: { TTgame: '2' }, ...options }).openPage();

export const startIn = (host: HostDouble, options?: GameOptions): Game => openIn(host, options).enter();

/** The player leaves for another app, and comes back. */
export function stayAway(game: Game, seconds: number): Game {
  stage.emit('hide');
  game.wait(seconds);
  stage.emit('show');
  return game.wait(0.2);
}
