import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { G_httpMsg } from '#net/G_httpMsg';
import { notify } from '#net/request';
import type { ReplyCreateOrder } from '#protocol/messages/pay';
import { isNamed, longestName } from '#rules/names';
import { answer } from '../answer.ts';
import type { Build } from '../Build.ts';
import { g_platformConfig } from '../glue.ts';
import type { WeChatHost } from '../hosts/WeChatHost.ts';
import { orders } from '../pay/orders.ts';
import { setting } from '../settings.ts';
import { appBuild, gamePayments, loadSources, payBySystem } from './miniGames.ts';

function wxupdateManager(wx: WeChatHost): void {
  wx.watchForUpdate((apply) => {
    wx.showDialog(
      '更新提示',
      '新版本已经准备好，是否重启应用？',
      answer('a dialog', (confirmed) => confirmed && apply()),
    );
  });
}

/** The server list needs the user's id to show his roles. Only the list service holds the secret that gets it. */
function openIDLogin(wx: WeChatHost): void {
  wx.login(answer('the login', ({ code }) => {
    if (!code) return;
    G_httpMsg.sendRequest(
      'get_wx_openid',
      { code },
      ({ data }) => data?.openid && X.setToken('openid', data.openid),
    );
  }));
}

/** On iOS the player pays inside a conversation with the customer service; the server hears of it by itself. */
function onBridgeReady(wx: WeChatHost, { amount, billNo }: ReplyCreateOrder): void {
  wx.openCustomerService(
    {
      sessionFrom: billNo,
      showMessageCard: true,
      sendMessageTitle: `充值金额${amount / 100}元`,
      sendMessagePath: setting('payCardPath'),
      sendMessageImg: setting('payCardImage'),
    },
    answer('opening the customer service', undefined, () => {
      orders.free();
      vv.configMgr.addTips('取消支付');
    }),
  );
}

/** A player who has no name yet takes the one that he has on WeChat. */
function adoptProfile(): void {
  g_platformConfig.wxLogin((_ok, info) => {
    if (!info || isNamed(g_DataMgr.pinfo.nickname)) return;
    const fields = { Name: [...info.nickName].slice(0, longestName).join(''), HeadIcon: info.avatarUrl };
    notify('SetUserInfo', fields);
  });
}

export const weChatBuild = (wx: WeChatHost): Build => ({
  ...appBuild(wx, 'wx'),
  prepareLoading(ready, silent) {
    wxupdateManager(wx);
    loadSources(wx, ready, silent);
    if (!X.getToken('openid')) openIDLogin(wx);
  },
  gameOpened: adoptProfile,
  pay: payBySystem({ ...gamePayments(wx), ios: (order) => onBridgeReady(wx, order) }),
});
