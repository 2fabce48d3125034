/** Every opening of the socket logs in; every login hands the features their data. */
import { Emitter, perRun } from '#engine';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { session } from '#core/session';
import { correctTime } from '#core/util/clock';
import { vv } from '#core/vv';
import { X } from '#core/X';
import type { ReplyLogin } from '#protocol/messages/login';
import { book, nothing } from './books.ts';
import { G_onMessage } from './G_onMessage.ts';
import { g_WebSocket, socketEvents } from './g_WebSocket.ts';
import { hostGlue, isNative } from './hostGlue.ts';
import { connection, type Failure } from './connection.ts';
import { request, requestPatiently } from './request.ts';
import { autoLoginId } from './settings.ts';

declare module '#core/events' {
  interface SceneEvents {
    /** A login from the loading scene was answered. */
    webSocketEvent: ReplyLogin;
  }
}

const features = new Emitter<{ login: [login: ReplyLogin, isReconnect: boolean] }>();

/**
 * Has `init` run after every login, when the store is filled. It brings the feature's records to the server's
 * values, from the login or by a request. A feature calls this once, as it loads.
 */
export function onLogin(init: (login: ReplyLogin, isReconnect: boolean) => void): void {
  features.on('login', ([login, isReconnect]) => init(login, isReconnect));
}

/** Token exchanges since the last answer to one. */
const exchanges = perRun(() => ({ loadingNum: 0 }));

/** An open connection without a login is of no use: back to the start panel, or on to a new one. */
function startOver(why: Failure): void {
  // After a loss the transport reconnects by itself.
  if (why !== 'refused') return;
  if (controllers._UIloadIng) controllers._UIloadIng.resetServer();
  else g_WebSocket.closeWeb();
}

export function Login(token: string): void {
  request(
    'Login',
    {
      token: session.platformName === '' ? token : `Bearer:${token}`,
      dev: hostGlue.system() === 'ios' ? 2 : 1,
      serverIndex: session.gameServerId,
      build: session.platformName || undefined,
    },
    undefined,
    startOver,
  );
}

/** Exchanges the credential of a host or SDK for a login token. */
export function GetToken(code: string, openId?: string): void {
  if (exchanges.loadingNum >= 2) {
    exchanges.loadingNum = 0;
    if (session.platformName === 'x7') hostGlue.sdkLogout();
    return vv.configMgr.addTips('登入超时，请重新登入');
  }
  exchanges.loadingNum++;
  const dev = { android: 1, ios: 2, other: 3 }[hostGlue.system()];
  const fields = {
    code,
    name: '',
    headIcon: '',
    channel: 'wx',
    dev,
    serverIndex: session.gameServerId,
    openId,
  };
  request('GetToken', fields, undefined, startOver);
}

socketEvents.on('open', () => {
  const { platformName } = session;
  if (platformName === '') return Login(autoLoginId());
  if (isNative(platformName))
    return GetToken(connection.xiaoqiTokenId, platformName === 'Brind' ? connection.sdkCode : undefined);
  const token = X.getToken('token'),
    keepsTokens = platformName !== 'OPPO' && platformName !== 'HUAWEI_Runtime';
  if (keepsTokens && token && X.getToken('openid')) return Login(token);
  connection.tokenFailure = true;
  hostGlue.TestLogin();
});

G_onMessage.on('GetToken', ({ openId, token }) => {
  X.setToken('openid', openId);
  X.setToken('token', token);
  exchanges.loadingNum = 0;
  // OPPO's payment goes on using it.
  if (session.platformName !== 'OPPO') connection.xiaoqiTokenId = '';
  Login(token);
});

G_onMessage.on('LoginErrCode', ({ msgId }) => {
  connection.settle(msgId);
  connection.tokenFailure = true;
  if (isNative(session.platformName)) return hostGlue.sdkLoginAgain();
  if (session.platformName !== '') return hostGlue.TestLogin();
  vv.configMgr.addTips('登入失败，请重新登入');
  startOver('refused');
});

book('Login', nothing);
G_onMessage.on('Login', (login) => {
  session.gameLoadData = login;
  correctTime(login.timeNow);
  connection.tokenFailure = false;
  // Not through the reply's event, whose one listener a settling battle may take.
  request('GetGkConfig', { gkNum: login.gkNum + 1 }, (reply) => {
    vv.gameMgr.levelList = X.getLeveData(reply);
  }, (why) => controllers._UIloadIng && startOver(why));

  const isReconnect = !controllers._UIloadIng;
  if (isReconnect) g_DataMgr.refreshSaveData(login);
  else {
    // First, because a table that is already loaded is filed at once, and meets the store there.
    g_DataMgr.initSaveData();
    G_gameEvent.emit('webSocketEvent', login);
  }
  features.emit('login', [login, isReconnect]);
  controllers.g_gameContol?.anew();
  G.event.emit('loggedIn');
  if (!login.source || login.source === '0')
    requestPatiently('SetSource', { source: hostGlue.launchSource() });
  hostGlue.loggedIn(login);
  hostGlue.report('login');
});
