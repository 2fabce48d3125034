/** The windows that show what the player has received. */
import { type ByPath, registerPopups } from '../screens/popups.ts';
import { services } from '../services.ts';
import { awardTip } from './awardTip.tsx';
import { getAward } from './getAward.tsx';
import { getBuy } from './getBuy.tsx';
import { getBuyAward } from './getBuyAward.tsx';
import { openItem } from './openItem.tsx';
import { showReward } from './showReward.ts';

/**
 * Tells the type checker of the same five windows that `registerPopups` receives below. Keep the
 * two lists alike when a window is added or removed.
 */
declare module '../screens/popups.ts' {
  interface Popups extends ByPath<awardTip | getAward | getBuy | getBuyAward | openItem> {}
}

registerPopups(awardTip, getAward, getBuy, getBuyAward, openItem);

// Hands `showReward` to `services`, so that code can call it there without importing this folder.
services.showReward = showReward;
export { type Haul, UI_obtained } from './UI_obtained.tsx';
