/** Not built yet: only the replies of the boss challenge are stored. */
import { transformation } from '#core/GameConst';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';

G_onMessage.on('GetBossData', ({ bossTZNum }) => g_DataMgr.signData.bossTZNum = transformation(bossTZNum));
