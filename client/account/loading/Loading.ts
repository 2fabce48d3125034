import { assets, Component, host, type NodesOf, Puppet, stage } from '#engine';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { G_gameEvent } from '#core/G_gameEvent';
import { ResourceMgr } from '#core/ResourceMgr';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { serverList } from '#net/Data_Server';
import { g_WebSocket } from '#net/g_WebSocket';
import { hostGlue, isMiniGame, isNative } from '#net/hostGlue';
import { connection } from '#net/connection';
import { request } from '#net/request';
import { rolePath } from '#rules/roles';
import { hasConsented } from './consent.ts';
import { watchFailedLoads } from './failedLoads.tsx';
import { keepFetchingAhead } from './fetchAhead.ts';
import { BAR_WIDTH, type loadingPrefab } from './Loading.prefab.tsx';
import { battleLoads, configurationLoads, loadSoundEffects, Round } from './loads.ts';
import { StartPanel } from './StartPanel.ts';
import { loadingTips } from './tips.ts';
import { UI_Privacy } from './UI_Privacy.ts';

const SECONDS_A_TIP = 2;
const OWN_PICTURES = ['bg', 'zi', 'txtBg', 'btn_start'];
const RUNNING_CHICK = 2001;
/** Beside the files, the first stage has to come from the server. */
const TOTAL = battleLoads.length + configurationLoads.length + 1;

/** Drives the first scene: loads, offers the start panel, logs in, and opens "Game" when all is there. */
export class Loading extends Component {
  private readonly startPanel: StartPanel;
  private readonly battleRound = new Round(battleLoads);
  /** Begun anew by each start that logs in. */
  private configurationRound: Round | undefined = undefined;
  private isCounting = false;
  private listIsSilent = false;
  private tipsShown = 0;
  /** Only on the first run of this device, whose loading is reported. */
  private firstRun: { userId: string; since: number } | undefined = undefined;

  constructor(private readonly nodes: NodesOf<typeof loadingPrefab>) {
    super();
    this.startPanel = new StartPanel(nodes, () => this.awaitLogin());
  }

  override onLoad(): void {
    const { nodes } = this;
    controllers._UIloadIng = this;
    session.platformName = hostGlue.detectPlatform();
    if (session.platformName === 'OPPO') nodes.zi.setSpriteFrame('image/loading/OPPO_zi');
    nodes.btn_cxdz.setString(host.settings.registrationLine ?? '');
    nodes.btn_xiufu.active = isNative(session.platformName);
    Tool.setClickEvent(nodes.btn_xiufu, () => hostGlue.openRegistrationPage());
    Tool.setClickEvent(nodes.btn_loadGame, () => hostGlue.TestLogin());
    Tool.setClickEvent(nodes.btn_age, () => nodes.age.active = true);
    Tool.setClickEvent(nodes.btn_closeage, () => nodes.age.active = false);
    hostGlue.prepareLoading(() => this.loadScene());
  }

  override update(): void {
    if (!this.isCounting) return;
    const count = this.battleRound.count + (this.configurationRound?.count ?? 0)
      + vv.gameMgr.levelList.length;
    const ratio = Math.min(1, count / TOTAL);
    this.nodes.loadBar.setProgress(ratio);
    this.nodes.Handle.x = (ratio - 0.5) * BAR_WIDTH;
    this.nodes.loadLb.setString(
      this.listIsSilent ? '连不上服务器，正在重试……' : `${Math.floor(100 * ratio)}%`,
    );
    if (ratio === 1 && connection.loadOpen) this.loadEndCb();
  }

  override onDestroy(): void {
    if (controllers._UIloadIng === this) controllers._UIloadIng = undefined;
  }

  /** Back to the start panel; what the start had begun is given up. */
  resetServer(): void {
    g_WebSocket.returnLoadIng();
    this.configurationRound = undefined;
    vv.gameMgr.levelList = [];
    if (!serverList.regionData) return this.askForRegions();
    this.showPanel('panel_starting');
    this.startPanel.open();
  }

  /** A host's login has succeeded. */
  loadingOpen(): void {
    this.showPanel('panel_loading');
  }

  /** The player has cancelled a host's login, and gets a button that asks again. */
  setAnewLoading(): void {
    this.showPanel('btn_loadGame');
  }

  private showPanel(shown?: 'panel_loading' | 'panel_starting' | 'btn_loadGame'): void {
    for (const name of ['panel_loading', 'panel_starting', 'btn_loadGame'] as const)
      this.nodes[name].active = name === shown;
  }

  private loadScene(): void {
    if (this.isCounting) return;
    this.isCounting = true;
    X.timeTongbu();
    vv.audioMgr.init();
    G.gc.setLocalConfigToRemote();
    followVisibility();
    watchFailedLoads();
    this.noteFirstRun();
    this.schedule(this.nextTip, SECONDS_A_TIP, loadingTips.length - 1);
    this.askForRegions();
    // What the player looks at goes first.
    this.loadOwnPictures(() => {
      this.addChick();
      this.battleRound.start();
      ResourceMgr.getBundle('preBundle', () => assets.fetchAhead('battle'));
      loadSoundEffects();
    });
  }

  private nextTip(): void {
    this.nodes.lbstr.setString(loadingTips[this.tipsShown++]);
  }

  private noteFirstRun(): void {
    if (host.storage.get('UIDClient')) return;
    this.firstRun = { userId: X.UUID(4), since: host.now() };
    host.storage.set('UIDClient', this.firstRun.userId);
    hostGlue.report('load', { type: 1, len: 0, userId: this.firstRun.userId, node: 1 });
  }

  private loadOwnPictures(done: () => void): void {
    const frames = OWN_PICTURES.flatMap((name) => assets.frame(`image/loading/${name}`) ?? []);
    this.nodes.logo.addComponent(new Puppet()).load('skeleton_data/loading', (logo) => {
      logo.setAnimation(1, 'a1', false);
      logo.addAnimation(1, 'a2', true);
      assets.prefetch(frames, () => logo.data && assets.prefetchPuppet(logo.data, '', done));
    });
  }

  private addChick(): void {
    const chick = this.nodes.Handle.addComponent(new Puppet());
    ResourceMgr.getBundle(
      'roleBundle',
      () => chick.load(rolePath(RUNNING_CHICK), () => chick.setAnimation(0, 'run', true)),
    );
  }

  private askForRegions(): void {
    serverList.getRegions(() => {
      this.listIsSilent = false;
      if (!serverList.regionData) return this.awaitLogin();
      const asksFirst = (session.platformName === 'OPPO' || session.platformName === 'x7') && !hasConsented();
      this.startPanel.offerLastServer(() => {
        if (!asksFirst) return this.resetServer();
        this.showPanel();
        UI_Privacy.show({ accepted: () => this.resetServer() });
      });
    }, () => this.listIsSilent = true);
  }

  /** The connection is being opened. */
  private awaitLogin(): void {
    this.showPanel('panel_loading');
    G_gameEvent.once('webSocketEvent', ({ msg }) => {
      if (!msg) return this.loadwebs();
      vv.configMgr.addTips(X.escape(msg));
      // After the login's handler, which still has the connection.
      if (serverList.regionData) this.scheduleOnce(this.resetServer);
    });
  }

  private loadwebs(): void {
    this.configurationRound = new Round(configurationLoads);
    this.configurationRound.start();
    if (isMiniGame(session.platformName)) reportShareLaunch();
  }

  private loadEndCb(): void {
    this.isCounting = false;
    if (this.firstRun) {
      const { userId, since } = this.firstRun;
      hostGlue.report('load', { type: 2, len: host.now() - since, userId, node: 1 });
    }
    hostGlue.beforeGame((needsConsent) =>
      needsConsent ? UI_Privacy.show({ accepted: jumpScene }) : jumpScene()
    );
  }
}

function jumpScene(): void {
  vv.sceneMgr.openScene('Game', () => {
    hostGlue.gameOpened();
    keepFetchingAhead();
  });
}

/** For the whole run, not only this scene. */
function followVisibility(): void {
  stage.on('hide', () => connection.gameHide = false);
  stage.on('show', () => connection.gameHide = true);
}

/** Tells the server whose share brought this player. */
function reportShareLaunch(): void {
  session.G_isMobile = true;
  const query = hostGlue.startSharing(), server = Number(query.serverID), player = Number(query.userID);
  if (![server, player].every((number) => Number.isSafeInteger(number) && number > 0)) return;
  request('ShareLaunch', { region: server, id: player });
  request('InviteLaunch', { serverIndex: server, userId: player });
}
