/** What the features may ask of a mini-game host. Where the host is missing, nothing happens unless it says so here. */
import { host, perRun } from '#engine';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { session } from '#core/session';
import { vv } from '#core/vv';
import { request } from '#net/request';
import { answer } from './answer.ts';
import { current } from './Build.ts';
import type { ScreenBox, SystemInfo } from './hosts/common.ts';
import type { Share, UserInfo, WeChatHost } from './hosts/WeChatHost.ts';
import { setting } from './settings.ts';

declare module '#core/events' {
  interface SceneEvents {
    /** The server has counted a share. */
    ShareSuccess: void;
    /** The player is back from a share of kind 1 on WeChat. */
    shareOver: void;
  }
}

const SHARE_TITLE = '够胆，就来推我的塔';
/** WeChat doesn't tell whether anything was shared: a player who stays away this many milliseconds has. */
const LEAST_SHARE_TIME = 2000;

const shareWith = (query: string): Share => ({ title: SHARE_TITLE, imageUrl: setting('shareImage'), query });

function reportShare(): void {
  request('VideoCommonData', { share: true }, () => G_gameEvent.emit('ShareSuccess'));
}

type ProfileCallback = (ok: boolean, info?: UserInfo) => void;

class PlatformConfig {
  /** The kind of the share in progress, 0 for none. */
  private isShare = 0;
  private startShareTime = 0;
  private uInfo: UserInfo | undefined = undefined;
  private wasAsked = false;
  private readonly awaitingProfile: ProfileCallback[] = [];

  // ---- Sharing

  /** Ends in "ShareSuccess" on `G_gameEvent`: on WeChat when the player has shared, elsewhere right away. */
  activeShare(isShare = 0): void {
    const { wx } = current.runtime;
    if (!wx) return reportShare();
    this.isShare = isShare;
    this.startShareTime = 0;
    wx.share(shareWith(`serverID=${session.gameServerId}&userID=${g_DataMgr.pinfo.playerId}`));
  }

  /** Shares the game to invite somebody. Where the host has no share sheet, a tip says so. */
  inviteFriends(): void {
    if (!current.runtime.wx) vv.configMgr.addTips('当前平台暂不能邀请好友');
    this.activeShare(1);
  }

  passiveShare(): void {
    current.runtime.wx?.showShareMenu(
      ['shareAppMessage', 'shareTimeline'],
      () => shareWith(`userID=${g_DataMgr.pinfo.playerId}`),
    );
  }

  onGameHide(): void {
    if (this.isShare) this.startShareTime = host.now();
  }

  onGameShow(): void {
    const { isShare, startShareTime } = this;
    this.isShare = this.startShareTime = 0;
    if (!startShareTime || host.now() - startShareTime < LEAST_SHARE_TIME) return;
    reportShare();
    if (isShare === 1) G_gameEvent.emit('shareOver');
  }

  // ---- WeChat

  /** Calls back once, with the player's WeChat profile or without. He is asked for it once a run. */
  wxLogin(callback: ProfileCallback): void {
    const { wx } = current.runtime;
    if (!wx || this.uInfo || this.wasAsked) return callback(!!this.uInfo, this.uInfo);
    if (this.awaitingProfile.push(callback) > 1) return;
    const tell = (info?: UserInfo) => {
      this.uInfo ??= info;
      for (const waiting of this.awaitingProfile.splice(0)) waiting(!!info, info);
    };
    const fetch = (granted: boolean) =>
      granted
        ? wx.getUserInfo(answer('reading the profile', tell, () => tell()))
        : this.askForProfile(wx, tell);
    wx.isGranted('scope.userInfo', answer('reading its settings', fetch, () => tell()));
  }

  /** Opens the rating page, and calls back when the player has been there. */
  wxReview(reviewed: () => void): void {
    current.runtime.wx?.openBusinessView?.('servicecommentpage', answer('opening the rating page', reviewed));
  }

  /** Whether the player has saved the game in his list of mini-games. */
  wxAddMyMini(callback: (added: boolean) => void): void {
    current.runtime.wx?.isAddedToMyGames(
      answer('looking at the list of games', callback, () => callback(false)),
    );
  }

  // ---- ByteDance

  ttcheckScene(callback: (hasSideBar: boolean) => void): void {
    current.runtime.tt?.hasSideBar(answer('looking for the side bar', callback, () => callback(false)));
  }

  /** Opens the side bar. */
  ToScene(): void {
    current.runtime.tt?.openSideBar(answer('opening the side bar'));
  }

  conversation(): void {
    current.runtime.tt?.openCustomerService(answer('opening the customer service'));
  }

  saveImage(url: string, saved?: () => void): void {
    current.runtime.tt?.saveImage(url, answer('saving a picture', saved));
  }

  // ---- All hosts

  windowResize(): SystemInfo | undefined {
    return current.build.miniGame?.systemInfo();
  }

  /** A place for a host's button, whose corner is given in shares of the screen. */
  placeButton(left: number, top: number, width: number, height: number): ScreenBox {
    const { screenWidth = 0, screenHeight = 0 } = this.windowResize() ?? {};
    return { left: left * screenWidth, top: top * screenHeight, width, height };
  }

  /** Closes the mini-game, or else ends the game in its page. */
  doClose(): void {
    const { miniGame } = current.build;
    if (miniGame) miniGame.close(answer('closing the game'));
    else host.exit();
  }

  /** WeChat asks only after a tap on its own button, so that one covers the screen. */
  private askForProfile(wx: WeChatHost, tell: (info?: UserInfo) => void): void {
    const { screenWidth: width, screenHeight: height } = wx.systemInfo();
    const button = wx.showUserInfoButton({ left: 0, top: 0, width, height }, (info) => {
      if (this.wasAsked) return;
      this.wasAsked = true;
      button.destroy();
      tell(info);
    });
  }
}

export const g_platformConfig = perRun(() => new PlatformConfig());
