/** Stores what the server says about VIP levels, funds and the rewards for paying. */
import { G_gameEvent } from '#core/G_gameEvent';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';

declare module '#core/events' {
  interface SceneEvents {
    PushDailyPay: void;
  }
}

G_onMessage.on('PushVipUp', (vip) => Object.assign(g_DataMgr.buyData, vip));

G_onMessage.on('GetValueFundList', (funds) => Object.assign(g_DataMgr.buyData, funds));

G_onMessage.on('DailyPay', () => G_gameEvent.emit('PushDailyPay'));
