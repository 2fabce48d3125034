import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { onLogin } from '#net/login';
import { request } from '#net/request';
import { answer } from '#platform/answer';
import { current } from '#platform/Build';
import { g_platformConfig } from '#platform/glue';

declare module '#core/PDA' {
  interface Features {
    byte: SideBar;
  }
}

/** The one reward for ByteDance's side bar, or for a desktop shortcut on vivo and Huawei. */
class SideBar {
  /** 1 once the reward is taken. */
  ttSideBar = 0;
  /** Whether this version of ByteDance has the side bar. */
  isOffered = false;

  /** Whether the player has come through the side bar. */
  get isTrue(): boolean {
    return current.runtime.tt?.cameFromSideBar() ?? false;
  }

  init(ttSideBar: number): void {
    this.ttSideBar = ttSideBar;
    g_platformConfig.ttcheckScene((offered) => {
      this.isOffered = offered;
      G.event.emit('perks_change');
    });
  }

  getSideAward(taken: () => void): void {
    if (this.ttSideBar === 1) return vv.configMgr.addTips('已领取奖励');
    request('SideAward', {}, ({ award }) => {
      this.ttSideBar = 1;
      taken();
      Tool.showAward(award);
      G.event.emit('perks_change');
    });
  }

  /** Claims Huawei's reward for a shortcut that is there, or that the player now adds. */
  getShort(taken: () => void): void {
    const { huawei } = current.runtime;
    const claim = () => this.getSideAward(taken);
    huawei?.hasShortcut(answer('looking for the shortcut', (installed) => {
      if (installed) claim();
      else huawei.installShortcut('是否创建桌面图标', answer('adding the shortcut', claim));
    }));
  }
}

export const sideBar = defineFeature('byte', () => new SideBar());

onLogin((login) => sideBar.init(login.ttSideBar));
