/** The small windows with which every feature asks, explains and describes. */
import { type ByPath, registerPopups } from '../screens/popups.ts';
import { services } from '../services.ts';
import { Alert } from './Alert.ts';
import { TCwf } from './TCwf.ts';
import './tips.prefab.tsx';
import { UIItemTips } from './UIItemTips.ts';
import { UIjfpro } from './UIjfpro.ts';

declare module '../screens/popups.ts' {
  interface Popups extends ByPath<Alert | TCwf | UIItemTips | UIjfpro> {}
}

registerPopups(Alert, TCwf, UIItemTips, UIjfpro);

// Item icons call this service with `?.`, so without this assignment a tap on one opens nothing.
// It also spares the display code an import of the dialogs.
services.showItemTips = (tip) => UIItemTips.show(tip);
export { QuantityDialog, quantityNames, setGoods } from './QuantityDialog.tsx';
