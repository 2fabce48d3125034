/**
 * The store keeps its values over a reconnect, and most replies about generals only say what has changed. So once
 * such a reply is lost, the next login's word on the generals is taken, or all later steps would be one behind.
 */
import { perRun } from '#engine';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { onLogin } from './login.ts';
import { request } from './request.ts';

const doubt = perRun(() => ({ replyLost: false }));

/** A `request` that pays or spends, or may change generals, their stars or their draws. */
export const requestChange: typeof request = (call, fields, replied, failed) =>
  request(call, fields, replied, (why) => {
    doubt.replyLost ||= why === 'lost';
    failed?.(why);
  });

onLogin(({ generalList, starData: { starNum, sAwardID }, signData: { dailyFree }, power }) => {
  if (!doubt.replyLost) return;
  doubt.replyLost = false;
  for (const general of generalList) g_DataMgr.saveGeneralData(general);
  for (const { id } of g_DataMgr.pinfo.curSZArr) controllers.g_gameContol?.updateSZwj(id);
  Object.assign(g_DataMgr.starSaverData, { starNum, sAwardID });
  g_DataMgr.signData.dailyFree = dailyFree;
  g_DataMgr.pinfo.power = power;
  G.event.emit('updatesx');
  controllers.g_UIControl?.updatacamp();
  // Not the login's purse: that lacks the forging materials, and may hold a battle's award that is still to be shown.
  requestChange('GetCoin', {});
});
