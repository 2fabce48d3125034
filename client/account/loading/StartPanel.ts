import type { NodesOf } from '#engine';
import { UIManager } from '#core/screens/UIManager';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { setChecked } from '#kit';
import { type Entry, serverList } from '#net/serverList';
import { overlays } from '#net/overlays';
import { hasConsented, noteConsent } from '#platform/consent';
import type { ServerRecord } from '#protocol/serverList';
import type { loadingPrefab } from './Loading.prefab.tsx';
import { lastServer, rememberServer } from './recentServers.ts';
import { stateLampOf, UIPreferredServer } from './UIPreferredServer.ts';

const links = { btn_yh: 'inityh', btn_ys: 'initys', btn_rt: 'initrt', btn_dsf: 'initdsf' } as const;

/** The chosen server, the agreement and the start button. */
export class StartPanel {
  private serverData: ServerRecord | undefined = undefined;

  /** `started` is called when the connection to the chosen server is being opened. */
  constructor(private readonly nodes: NodesOf<typeof loadingPrefab>, private readonly started: () => void) {
    Tool.setClickEvent(nodes.btn_start, () => this.start());
    Tool.setClickEvent(
      nodes.btn_selectServer,
      () => UIPreferredServer.show({ current: this.serverData, chosen: (server) => this.setServer(server) }),
    );
    for (const name of ['btn_yh', 'btn_ys', 'btn_rt', 'btn_dsf'] as const) {
      Tool.setClickEvent(
        nodes[name],
        () => UIManager.showPrefab('prefab/hall/xyTxt', (viewer) => viewer[links[name]]()),
      );
    }
    Tool.setBreathingAnim(nodes.full);
  }

  /** Whether there is a server to enter. While an SDK's login is still to come, there is none. */
  get hasServer(): boolean {
    return this.serverData !== undefined;
  }

  /** Called when the panel comes into view. */
  open(): void {
    // The builds for OPPO and x7 have asked with a dialog.
    this.nodes.agreement.active = session.platformName !== 'OPPO' && session.platformName !== 'x7';
    if (hasConsented()) setChecked(this.nodes.btn_true, true);
  }

  /** Shows the server of the last start, or the newest one. The last one is open, whatever the device's clock says. */
  offerLastServer(done: () => void, troubled: () => void): void {
    const last = lastServer();
    const newest = serverList.regionData?.newServer;
    const offer = (server: ServerRecord | undefined) => {
      if (server) this.setServer(server);
      done();
    };
    if (!last) return offer(newest);
    serverList.getServerDataByRegionAndId(last.region, last.id, offer, troubled);
  }

  private setServer(server: ServerRecord): void {
    const { nodes } = this;
    this.serverData = server;
    nodes.full.active = server.id !== serverList.regionData?.newServer.id;
    nodes.state.setSpriteFrame(stateLampOf(server));
    nodes.name.setString(server.name);
  }

  start(): void {
    if (this.nodes.agreement.active && !this.nodes.Oncliktrue.active) {
      return vv.configMgr.addTips('请先阅读并同意下方用户协议和隐私协议');
    }
    if (!this.serverData) return;
    noteConsent();
    this.setWaiting(true);
    serverList.getServer(this.serverData, (entry) => {
      this.setWaiting(false);
      this.enter(entry);
    });
  }

  /** While the list service is asked for the chosen server, which may take long, no other one can be chosen. */
  private setWaiting(isWaiting: boolean): void {
    const { btn_start, waiting, btn_selectServer } = this.nodes;
    for (const button of [btn_start, btn_selectServer]) button.setInteractable(!isWaiting);
    btn_start.setGray(isWaiting);
    btn_selectServer.opacity = isWaiting ? 100 : 255;
    waiting.active = isWaiting;
  }

  private enter(entry: Entry): void {
    if (entry.is === 'open') {
      this.setServer(entry.server);
      rememberServer(entry.server);
      this.started();
    } else if (entry.is === 'closed') UIManager.alert({ text: entry.notice, okcall() {}, cancelcall() {} });
    else if (entry.is === 'broken') overlays.creatLoad(entry.message);
    else vv.configMgr.addTips('连不上服务器，请稍后再试');
  }
}
