/** Keeps the wheel's two fields of the store's `signData`: the draws left, and the row in its centre. */
import type { FeaturedRow } from '#content/tables/shop/wheel';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { session } from '#core/session';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { videoCost } from '#rules/videos';
import { prizeAt } from '#rules/wheel';
import { onVipUp } from '#shared/privileges';

declare module '#core/events' {
  interface GameEvents {
    wheel_change: void;
  }
}

export function featuredRow(): FeaturedRow {
  const rows = vv.gameMgr.xyzpGeneral;
  return rows.find(({ id }) => id === g_DataMgr.signData.xycjId) ?? rows[0];
}

function take({ xycjId, xycjNum }: { xycjId: number; xycjNum: number }): void {
  Object.assign(g_DataMgr.signData, { xycjId, xycjNum });
  G.event.emit('wheel_change');
}

// A reply is booked before its handler runs, so the centre still holds the row that was won.
book('LuckyDraw', ({ id }) => ({
  gain: [prizeAt(id, vv.gameMgr.xyzpList, featuredRow())],
  cost: videoCost(session.platformName),
}));
G_onMessage.on('LuckyDraw', ({ xycjId }) => take({ xycjId, xycjNum: g_DataMgr.signData.xycjNum - 1 }));
G_onMessage.on('GetLuckyDrawCount', take);
onVipUp(({ wheelDraws }) => {
  const { xycjId, xycjNum } = g_DataMgr.signData;
  take({ xycjId, xycjNum: xycjNum + wheelDraws });
});
