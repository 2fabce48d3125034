/** Errors, the clock, the new day, and the pushes that end a login. */
import { perRun } from '#engine';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { catchUpTime, correctTime } from '#core/util/clock';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { MsgType } from '#protocol/MsgType';
import { book } from './books.ts';
import { G_onMessage } from './G_onMessage.ts';
import { connection, giveUp } from './connection.ts';
import { onLogin } from './login.ts';
import { overlays } from './overlays.ts';
import { refresh } from './request.ts';

/**
 * Lasts for one run of the game: just the first heartbeat with a timestamp sets the clock here.
 * Later corrections come with each login.
 */
const clock = perRun(() => ({ isInitTime: false }));

G_onMessage.on('None', ({ msgId, error }) => {
  // All refusals arrive under one code, so `msgId` has to tell which request was refused.
  const refused = connection.settle(msgId);
  if (error && !refused?.isQuiet) vv.configMgr.addTips(X.escape(error));
  // Runs even when the refusal has no text or the request is quiet: only the tip depends on those.
  if (refused) giveUp(refused, 'refused');
});

G_onMessage.on('Heartbeat', ({ timestamp }) => {
  // A timestamp of 0 leaves the flag unset, so the next heartbeat can still set the clock.
  if (clock.isInitTime || !timestamp) return;
  clock.isInitTime = true;
  correctTime(timestamp);
});

G_onMessage.on('Crowded', () => overlays.creatblocking('账号异常', '您的账号在其他地方重复登入，点击退出'));
G_onMessage.on('UserAbnormal', () => overlays.creatblocking('账号异常', '账号异常'));
G_onMessage.on('UserBan', ({ id, banDay }) => {
  // Pads short ids only: 42 becomes 00042, while 1234567 stays as it is.
  const account = String(id).padStart(5, '0');
  const until = X.timeToStr(banDay);
  overlays.creatblocking('账号封禁', `你的账号id:${account}数据异常,暂时封禁至${until}\n如有异议请联系客服`);
});

G_onMessage.on('GameErrInfo', ({ msg }) => {
  // The message takes the place of the login's reply. A login left pending would count as overdue
  // after `OVERDUE` seconds.
  connection.settle(MsgType.Login);
  // Until a reconnect has logged in, its overlay would hide an alert.
  if (!controllers._UIloadIng && !connection.loadOpen) return overlays.creatLoad(msg);
  // Both buttons lead back to the choice of server; within the game there is no loading scene, and
  // they do nothing more.
  const back = () => controllers._UIloadIng?.resetServer();
  UIManager.alert({ text: msg, okcall: back, cancelcall: back });
});

G_onMessage.on('DailyUpdate', (push) => {
  // The event comes last, so its listeners find the store already brought to the new day.
  catchUpTime();
  g_DataMgr.updataTimeData(push);
  G.event.emit('PushDailyUpdate', push);
});

G_onMessage.on('PowerChange', ({ power, zgPower }) => {
  g_DataMgr.pinfo.power = power;
  g_DataMgr.zhugData.jjcData.zgPower = zgPower;
  controllers.g_UIControl?.updatacamp();
});

book('GetCoin', (balance) => ({ balance }));
// The login tells only the older counters.
onLogin(() => refresh('GetCoin'));
