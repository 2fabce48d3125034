/** Not built yet: only the replies of the caverns are stored. */
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';

G_onMessage.on('GetCavernData', (caverns) => Object.assign(g_DataMgr.starSaverData, caverns));
