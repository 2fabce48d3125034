/** Every opening of the socket logs in; every login hands the features their data. */
import { Emitter, perRun, timers } from '#engine';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { forgetPlayer } from '#core/PDA';
import { session } from '#core/session';
import { correctTime } from '#core/util/clock';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { MsgType } from '#protocol/MsgType';
import type { ReplyLogin } from '#protocol/messages/login';
import { book, nothing } from './books.ts';
import { G_onMessage } from './G_onMessage.ts';
import { g_WebSocket, socketEvents } from './g_WebSocket.ts';
import { hostGlue, isNative } from './hostGlue.ts';
import { connection, type Failure, type HostLogin } from './connection.ts';
import { notify, request } from './request.ts';
import { autoLoginId } from './settings.ts';

declare module '#core/events' {
  interface SceneEvents {
    /** A login from the loading scene was answered. */
    webSocketEvent: ReplyLogin;
  }
}

/** `isReconnect` tells of a login from within the game. Even there, an SDK may have switched to another player. */
type LoginHandler = (login: ReplyLogin, isReconnect: boolean, isSamePlayer: boolean) => void;

const features = new Emitter<{ login: Parameters<LoginHandler> }>();

/**
 * Has `init` run after every login, when the store is filled. `init` brings the feature's records to the server's
 * values, from the login or by a request. A feature calls this once, as it loads.
 */
export function onLogin(init: LoginHandler): void {
  features.on('login', (facts) => init(...facts));
}

const exchanges = perRun(() => ({
  /** Exchanges of a credential for a token, in a row, that had no answer. */
  loadingNum: 0,
  /** The host or SDK has been asked for a credential since the connection opened. */
  hasAskedHost: false,
}));

/** An open connection without a login is of no use: back to the start panel, or on to a new connection. */
function giveUp(why?: string): void {
  connection.hostLogin = undefined;
  const { _UIloadIng } = controllers;
  if (_UIloadIng) return _UIloadIng.loginFailed(why ?? '登录失败，请重新登录');
  // Where no reason is given, the reconnect overlay says enough: it goes on trying.
  if (why) vv.configMgr.addTips(why);
  g_WebSocket.closeWeb();
}

// Only a refusal needs this: after a loss the transport reconnects by itself.
const startOver = (why: Failure) => why === 'refused' && giveUp();

/** Notes that a host or SDK is expected to hand over a credential. Returns the function to call when it won't. */
export function awaitHost(): HostLogin['failed'] {
  const login: HostLogin = {
    since: timers.now,
    failed: (why) => connection.hostLogin === login && giveUp(why),
  };
  connection.hostLogin = login;
  return login.failed;
}

/** Has the host or SDK log the player in. */
export function loginAtHost(): void {
  exchanges.hasAskedHost = connection.tokenFailure = true;
  hostGlue.TestLogin(awaitHost());
}

/**
 * Takes the credential with which a host or SDK has logged the player in. One that isn't needed now is dropped: each
 * connection asks anew.
 */
export function exchange(credential: string, openId?: string): void {
  connection.hostLogin = undefined;
  const isUnderWay = [MsgType.GetToken, MsgType.Login].some((code) => connection.isWaitingFor(code));
  if (connection.tokenFailure && !isUnderWay && !g_WebSocket.isDisconnect()) GetToken(credential, openId);
}

export function Login(token: string): void {
  connection.hostLogin = undefined;
  controllers._UIloadIng?.loadingOpen();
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
    return giveUp('登入超时，请重新登入');
  }
  controllers._UIloadIng?.loadingOpen();
  // An empty credential only asks the server to have the SDK log in.
  if (code) exchanges.loadingNum++;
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
  exchanges.hasAskedHost = false;
  const { platformName } = session;
  if (platformName === '') return Login(autoLoginId());
  if (isNative(platformName))
    return GetToken(connection.xiaoqiTokenId, platformName === 'Brind' ? connection.sdkCode : undefined);
  const token = X.getToken('token');
  const keepsTokens = platformName !== 'OPPO' && platformName !== 'HUAWEI_Runtime';
  if (keepsTokens && token && X.getToken('openid')) Login(token);
  else if (!connection.hostLogin) loginAtHost();
});

G_onMessage.on('GetToken', ({ openId, token }) => {
  X.setToken('openid', openId);
  X.setToken('token', token);
  exchanges.loadingNum = 0;
  // A credential is spent now, but OPPO's payment goes on using it.
  if (session.platformName !== 'OPPO') connection.xiaoqiTokenId = '';
  Login(token);
});

G_onMessage.on('LoginErrCode', ({ msgId }) => {
  connection.settle(msgId);
  exchanges.loadingNum = 0;
  connection.tokenFailure = true;
  if (connection.loadOpen) g_WebSocket.closeWeb();
  else if (session.platformName === '' || exchanges.hasAskedHost) giveUp();
  else if (!connection.hostLogin) loginAtHost();
});

book('Login', nothing);
G_onMessage.on('Login', (login) => {
  session.gameLoadData = login;
  correctTime(login.timeNow);
  connection.tokenFailure = false;
  connection.loadOpen = true;
  connection.loadNum = 0;
  // The stage is taken by a callback and not by the reply's event, whose one listener may belong to a settling battle.
  request('GetGkConfig', { gkNum: login.gkNum + 1 }, (reply) => {
    vv.gameMgr.levelList = X.getLeveData(reply);
  }, (why) => controllers._UIloadIng && startOver(why));

  const isReconnect = !controllers._UIloadIng;
  // An SDK may have switched to another player's account, in the game as well.
  const isSamePlayer = isReconnect && login.id === g_DataMgr.pinfo.playerId;
  if (!isSamePlayer) forgetPlayer();
  if (isReconnect) g_DataMgr.refreshSaveData(login);
  else {
    // The store comes before the event, which at once files the tables that are loaded already: these need the store.
    g_DataMgr.initSaveData();
    G_gameEvent.emit('webSocketEvent', login);
  }
  features.emit('login', [login, isReconnect, isSamePlayer]);
  controllers.g_gameContol?.anew();
  G.event.emit('loggedIn');
  if (!login.source || login.source === '0')
    notify('SetSource', { source: hostGlue.launchSource() });
  hostGlue.loggedIn(login);
  hostGlue.report('login');
});
