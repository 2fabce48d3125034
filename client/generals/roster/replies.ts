/** What the replies about generals cost and give, and the changes of seats and skins. */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr, type GeneralRecord } from '#core/g_DataMgr';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { generalType } from '#rules/items';

book('UpLevel', ({ coin, jjCoin }) => ({ cost: { coin, jjCoin } }));
book(['UpGeneralEquip', 'AllUpGeneralEquip'], ({ zbCoin, jjCoin }) => ({ cost: { zbCoin, jjCoin } }));
book('ForgeEquip', ({ cost }) => ({ cost: { goods: cost } }));
book('ResolveGeneral', ({ generalList, jjCoin }) => ({
  gain: { jjCoin },
  cost: generalList.map(({ id, num }) => [generalType(id), num]),
}));
// The cards of a reset (`wjNum`) are not booked: they come with the general's record.
book(['ResetGeneral', 'ResetGeneralEquip', 'AllResetGeneralEquip'], (refund) => ({ gain: refund }));

function changeGeneral(
  id: number,
  change: (general: Readonly<GeneralRecord>) => Partial<GeneralRecord>,
): void {
  const general = g_DataMgr.generalRecord(id);
  if (general) g_DataMgr.saveGeneralData({ ...general, ...change(general) });
}

G_onMessage.on('GetGeneral', ({ general }) => {
  g_DataMgr.saveGeneralData(general);
  G.event.emit('updatesx');
});

G_onMessage.on('GeneralIntoBattle', ({ curSZArr }) => {
  // A general from the bench sends whoever held his seat off the field.
  for (const { id } of [...g_DataMgr.pinfo.curSZArr, ...curSZArr]) {
    changeGeneral(id, () => ({ szState: Number(curSZArr.some((seat) => seat.id === id)) }));
  }
  g_DataMgr.pinfo.curSZArr = curSZArr;
  controllers.g_gameContol?.updataWJJban();
});

G_onMessage.on(
  'UseGeneralSkin',
  ({ generalId, skinId }) => changeGeneral(generalId, () => ({ curSkinId: skinId })),
);
