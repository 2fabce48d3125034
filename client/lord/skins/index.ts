/** Not built yet: only the replies of the lord's skins are stored. */
import { G_gameEvent } from '#core/G_gameEvent';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';
import type { ReplyOf } from '#protocol/calls';

declare module '#core/events' {
  interface SceneEvents {
    /** A lord skin was put on, or taken off. */
    PutOnSkincd: ReplyOf<'PutOnSkin'>;
    PutOnSkinxx: ReplyOf<'PutOnSkin'>;
  }
}

G_onMessage.on(
  'PutOnSkin',
  (reply) => G_gameEvent.emit(reply.isPutOn ? 'PutOnSkincd' : 'PutOnSkinxx', reply),
);

G_onMessage.on('ExchangeSkin', ({ skinCoin, award }) => {
  const { pinfo, zhugData } = g_DataMgr;
  pinfo.skinCoin -= skinCoin;
  pinfo.knapsack.push(...award.knapsack?.slice(0, 1) ?? []);
  for (const { gID, glv } of pinfo.knapsack) zhugData.skinHasMap[gID] = glv;
});

G_onMessage.on('UpSkin', ({ skinCoin, knapsack: skin }) => {
  const { pinfo } = g_DataMgr;
  pinfo.knapsack = pinfo.knapsack.map((held) => held.gID === skin.gID ? skin : held);
  pinfo.skinCoin -= skinCoin;
});
