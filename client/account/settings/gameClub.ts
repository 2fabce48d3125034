import { G } from '#core/G';
import { clientOnly, defineFeature } from '#core/PDA';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { answer } from '#platform/answer';
import { current } from '#platform/Build';
import type { WeChatHost } from '#platform/hosts/WeChatHost';
import { clubDataTypes, readClubData } from '#rules/perks';
import { review } from './review.ts';

declare module '#core/PDA' {
  interface Features {
    Setting: GameClub;
  }
}

declare module '#core/events' {
  interface GameEvents {
    /** Something about a host's perks has changed: club, review or side bar. */
    perks_change: void;
  }
}

const permission = 'scope.gameClubData';

/** The task of joining the club, whose reward is its gift. */
export const JOIN_TASK = 1;

/** WeChat's game club. */
class GameClub {
  /** The tasks whose reward is taken. */
  gameHubAward: number[] = [];
  /** Progress by task. */
  taskCompl: Record<number, number | undefined> = {};
  /** Whether the club's data may be read; `undefined` until the host was asked. */
  private isAuth: boolean | undefined = undefined;
  private isRefuse = false;

  isTaken(id: number): boolean {
    return this.gameHubAward.includes(id);
  }

  isDue(id: number): boolean {
    return !this.isTaken(id) && (this.taskCompl[id] ?? 0) >= G.gc.gameCircle[id].jdNum;
  }

  /** Calls back with the progress read, or without the permission for it; not when host or server fail. */
  getGameHubData(done: () => void): void {
    const { wx } = current.runtime;
    if (!wx) return done();
    if (this.isRefuse) {
      done();
      return vv.configMgr.addTips('未授权不可领取奖励');
    }
    if (this.isAuth) return this.readProgress(wx, done);
    const goOn = (granted: boolean) => {
      this.isAuth = granted;
      this.getGameHubData(done);
    };
    if (this.isAuth === undefined) return wx.isGranted(permission, answer('reading its settings', goOn));
    wx.authorize(
      permission,
      answer('asking for the club data', () => goOn(true), () => {
        this.isRefuse = true;
        done();
      }),
    );
  }

  gameHubAwardReq(id: number): void {
    request('ClubAward', { id }, ({ award }) => {
      this.gameHubAward.push(id);
      if (id === JOIN_TASK) review.miniGameGift = true;
      Tool.showAward(award);
      G.event.emit('perks_change');
    });
  }

  private readProgress(wx: WeChatHost, done: () => void): void {
    wx.getGameClubData(
      clubDataTypes,
      answer('reading the club data', ({ encryptedData, iv, signature }) => {
        request('ClubData', { data: encryptedData, iv, signature }, ({ code, data }) => {
          if (code !== 0) return;
          Object.assign(this.taskCompl, readClubData(data));
          G.event.emit('perks_change');
          done();
        });
      }),
    );
  }
}

export const gameClub = defineFeature('Setting', () => new GameClub());
// The host tells these when the club's window opens.
clientOnly(gameClub, 'taskCompl', 'isAuth', 'isRefuse');

onLogin((login) => gameClub.gameHubAward = [...login.gameHubAward]);
