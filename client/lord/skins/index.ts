/** Not built yet: only the replies of the lord's skins are stored. */
import { G_gameEvent } from '#core/G_gameEvent';
import { g_DataMgr } from '#core/g_DataMgr';
import { book } from '#net/books';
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

book(['ExchangeSkin', 'UpSkin'], ({ skinCoin }) => ({ cost: { skinCoin } }));

G_onMessage.on('UpSkin', ({ knapsack: skin }) => {
  const { pinfo } = g_DataMgr;
  pinfo.knapsack = pinfo.knapsack.map((held) => held.gID === skin.gID ? skin : held);
  g_DataMgr.zhugData.skinHasMap[skin.gID] = skin.glv;
});
