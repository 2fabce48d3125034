/*
 * Writes the server's answers about generals into the player's data. The handlers register
 * themselves when the module is loaded. Amounts spent arrive as positive numbers and are passed on
 * negated to `setPinfoBy`, while changes to a single general go through `changeGeneral`.
 */
import { controllers } from '#core/controllers';
import { g_DataMgr, type GeneralRecord } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import type { ReplyOf } from '#protocol/calls';
import { generalOfSkin } from '#rules/items';
import { G_onMessage } from '../G_onMessage.ts';

declare module '#core/events' {
  interface SceneEvents {
    RecruitOnce: ReplyOf<'Recruit'>;
    RecruitTen: ReplyOf<'Recruit'>;
  }
}

function changeGeneral(
  id: number,
  change: (general: Readonly<GeneralRecord>) => Partial<GeneralRecord>,
): void {
  const general = g_DataMgr.generalRecord(id);
  // An id without a record is passed over. Fields that `change` leaves out keep their values.
  if (general) g_DataMgr.saveGeneralData({ ...general, ...change(general) });
}

G_onMessage.on('Recruit', (reply) => {
  const drawn = reply.generalList.length;
  if (drawn > 0) G_gameEvent.emit(drawn > 1 ? 'RecruitTen' : 'RecruitOnce', reply);
});

G_onMessage.on('GeneralIntoBattle', ({ curSZArr }) => {
  // A general from the bench sends whoever sat there off the field.
  for (const { id } of [...g_DataMgr.pinfo.curSZArr, ...curSZArr]) {
    changeGeneral(id, () => ({ szState: Number(curSZArr.some((seat) => seat.id === id)) }));
  }
  g_DataMgr.pinfo.curSZArr = curSZArr;
  controllers.g_gameContol?.updataWJJban();
});

G_onMessage.on('UpLevel', ({ coin, jjCoin }) => g_DataMgr.setPinfoBy({ coin: -coin, jjCoin: -jjCoin }));

for (const name of ['UpGeneralEquip', 'AllUpGeneralEquip'] as const) {
  G_onMessage.on(name, ({ zbCoin, jjCoin }) => g_DataMgr.setPinfoBy({ zbCoin: -zbCoin, jjCoin: -jjCoin }));
}

G_onMessage.on(
  'UseGeneralSkin',
  ({ generalId, skinId }) => changeGeneral(generalId, () => ({ curSkinId: skinId })),
);

G_onMessage.on('BuyGeneralSkin', ({ id, yxCoin, award }) => {
  g_DataMgr.setPinfoBy({ yxCoin: -yxCoin });
  // Offers count from 1, the array from 0.
  g_DataMgr.signData.skinBuyStata[id - 1] = 0;
  for (const skin of award.SkinList ?? []) {
    changeGeneral(generalOfSkin(skin), ({ skinList }) => ({ skinList: [...skinList, skin] }));
  }
});
