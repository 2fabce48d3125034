/** The small windows with which every feature asks, explains and describes. */
import { registerPopup } from '../screens/popups.ts';
import { UIManager } from '../screens/UIManager.ts';
import { services } from '../services.ts';
import { Alert } from './Alert.ts';
import { TCwf } from './TCwf.ts';
import './tips.prefab.tsx';
import { UIItemTips } from './UIItemTips.ts';
import { UIjfpro } from './UIjfpro.ts';

declare module '../screens/popups.ts' {
  interface Popups {
    'prefab/hall/alert': Alert;
    'prefab/hall/TCwf': TCwf;
    'prefab/uipre/UIItemTips': UIItemTips;
    'prefab/uipre/UIjfpro': UIjfpro;
  }
}

registerPopup('prefab/hall/alert', Alert);
registerPopup('prefab/hall/TCwf', TCwf);
registerPopup('prefab/uipre/UIItemTips', UIItemTips);
registerPopup('prefab/uipre/UIjfpro', UIjfpro);

services.showItemTips = (tip) => UIManager.showPrefab('prefab/uipre/UIItemTips', undefined, tip);
