/** Not built yet: only the replies of the assisting generals are stored. */
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';

for (const name of ['GeneralCheer', 'DownGeneralCheer'] as const) {
  G_onMessage.on(name, ({ generalCheer }) => g_DataMgr.zhugData.generalCheer = generalCheer);
}
