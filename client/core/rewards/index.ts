/** The windows that show what the player has received. */
import { registerPopup } from '../screens/popups.ts';
import { services } from '../services.ts';
import { awardTip } from './awardTip.tsx';
import { getAward } from './getAward.tsx';
import { getBuy } from './getBuy.tsx';
import { getBuyAward } from './getBuyAward.tsx';
import { openItem } from './openItem.tsx';
import { showReward } from './showReward.ts';

declare module '../screens/popups.ts' {
  interface Popups {
    'prefab/hall/awardTip': awardTip;
    'prefab/hall/getAward': getAward;
    'prefab/hall/getBuy': getBuy;
    'prefab/hall/getBuyAward': getBuyAward;
    'prefab/pk/openItem': openItem;
  }
}

registerPopup('prefab/hall/awardTip', awardTip);
registerPopup('prefab/hall/getAward', getAward);
registerPopup('prefab/hall/getBuy', getBuy);
registerPopup('prefab/hall/getBuyAward', getBuyAward);
registerPopup('prefab/pk/openItem', openItem);

services.showReward = showReward;
