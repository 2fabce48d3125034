import { type AwardPair, itemType } from '#rules/items';
import { showAward } from './awards/show.ts';
import { controllers } from './controllers.ts';
import { services } from './services.ts';

/** For the developer's console: shows a full reward popup, ends the tutorial's overlay, or sends any request. */
export function bingo(name: string): void {
  if (name === 'AlertGetAward') showAward(Array.from({ length: 20 }, (): AwardPair => [itemType.yxCoin, 1]));
  else if (name === 'CloseGuide') controllers.g_gameContol?.guide?.destroyAllChildren();
  else services.sendRequest?.(name);
}
