/** The player's generals: their records, and the windows in which they are raised. */
import { type ByPath, registerPopups } from '#core/screens/popups';
import { featureServices } from '#shared/featureServices';
import './record.ts';
import { TCyjfj } from './decompose/TCyjfj.ts';
import { UIgeneral } from './detail/UIgeneral.tsx';
import { FROM_SEAT, openGeneral } from './open.ts';
import { UI_GeneralInfo } from './preview/UI_GeneralInfo.ts';
import './replies.ts';
import './team.ts';

/**
 * Adds both windows to the known popups, so that opening them by path gives callers their type.
 */
declare module '#core/screens/popups' {
  interface Popups extends ByPath<UIgeneral | TCyjfj> {}
}

registerPopups(UIgeneral, TCyjfj);

// Filled in on import, which lets other features open these windows without importing them.
// Generals opened this way count as tapped on their seat.
featureServices.openGeneral = (id) => openGeneral(id, FROM_SEAT);
featureServices.previewGeneral = (wjId) => UI_GeneralInfo.show({ wjId });
