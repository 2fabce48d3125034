import { assets, Component, host, type NodesOf, Puppet, stage } from '#engine';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { G_gameEvent } from '#core/G_gameEvent';
import { ResourceMgr } from '#core/ResourceMgr';
import { UIManager } from '#core/screens/UIManager';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { serverList } from '#net/serverList';
import { g_WebSocket } from '#net/g_WebSocket';
import { hostGlue, isMiniGame, isNative } from '#net/hostGlue';
import { connection } from '#net/connection';
import { loginAtHost } from '#net/login';
import { isHostSilent } from '#net/overlays';
import { notify } from '#net/request';
import { hasConsented } from '#platform/consent';
import type { ReplyLogin } from '#protocol/messages/login';
import { rolePath } from '#rules/roles';
import { AgeNotice } from './AgeNotice.tsx';
import { watchFailedLoads } from './failedLoads.tsx';
import { keepFetchingAhead } from './fetchAhead.ts';
import { BAR_WIDTH, type loadingPrefab } from './Loading.prefab.tsx';
import { battleLoads, configurationLoads, firstPictures, loadSounds, picturesFor, Round } from './loads.ts';
import { StartPanel } from './StartPanel.ts';
import { loadingTips } from './tips.ts';
import { UI_Privacy } from './UI_Privacy.ts';

const SECONDS_A_TIP = 2;
/** Of these, one is shown at a time. */
const panels = ['panel_loading', 'panel_starting', 'btn_loadGame', 'btn_again'] as const;
const OWN_PICTURES = ['bg', 'zi', 'txtBg', 'btn_start'];
const RUNNING_CHICK = 2001;
/** Between two packs of files the bar creeps on over this share of what is left, so that it never seems stuck. */
const CREEP = 0.3;
const CREEP_A_STEP = 0.012;

/** Drives the first scene: loads, offers the start panel, logs in, and opens "Game" when all is there. */
export class Loading extends Component {
  private readonly startPanel: StartPanel;
  private readonly battleRound = new Round(battleLoads);
  /** The first pictures of the game, which the first press of the start button begins to load. */
  private pictureRound = new Round([]);
  /** The tables and the player's own pictures, which each start that logs in begins anew. */
  private configurationRound = new Round(configurationLoads);
  private isCounting = false;
  /** How far the bar is filled. */
  private shownRatio = 0;
  private listIsSilent = false;
  private tipsShown = 0;
  /** Set only on the first run of this device, whose loading is reported. */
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
    // Only Android apps have a way to open the page.
    nodes.btn_xiufu.active = isNative(session.platformName) && hostGlue.system() === 'android';
    Tool.setClickEvent(nodes.btn_xiufu, () => hostGlue.openRegistrationPage());
    // A browser has no host, and begins with the list of servers.
    Tool.setClickEvent(nodes.btn_loadGame, () => session.platformName ? loginAtHost() : this.resetServer());
    Tool.setClickEvent(nodes.btn_age, () => AgeNotice.show());
    hostGlue.prepareLoading(() => this.loadScene(), (askAgain) => {
      Tool.setClickEvent(nodes.btn_again, () => {
        this.loadingOpen();
        askAgain();
      });
      this.showPanel('btn_again');
    });
  }

  override update(): void {
    if (isHostSilent() && this.nodes.panel_loading.active) this.setAnewLoading();
    if (!this.isCounting) return;
    const rounds = [this.battleRound, this.pictureRound, this.configurationRound];
    // Beside the files, the first stage has to come from the server.
    const total = rounds.reduce((sum, { loads }) => sum + loads.length, 1);
    const count = rounds.reduce((sum, round) => sum + round.count, vv.gameMgr.levelList.length);
    const ratio = Math.min(1, count / total);
    this.showProgress(ratio);
    if (ratio === 1 && connection.loadOpen) this.loadEndCb();
  }

  private showProgress(ratio: number): void {
    const { loadBar, Handle, loadLb } = this.nodes;
    const goal = ratio + CREEP * (1 - ratio);
    this.shownRatio = Math.max(ratio, this.shownRatio + CREEP_A_STEP * Math.max(0, goal - this.shownRatio));
    loadBar.setProgress(this.shownRatio);
    Handle.x = (this.shownRatio - 0.5) * BAR_WIDTH;
    loadLb.setString(
      this.listIsSilent ? '连不上服务器，正在重试……' : `${Math.floor(100 * this.shownRatio)}%`,
    );
  }

  override onDestroy(): void {
    if (controllers._UIloadIng === this) controllers._UIloadIng = undefined;
  }

  /** Goes back to the start panel, and gives up what the start had begun. */
  resetServer(): void {
    g_WebSocket.returnLoadIng();
    this.configurationRound = new Round(configurationLoads);
    this.shownRatio = 0;
    vv.gameMgr.levelList = [];
    if (!serverList.regionData) return this.askForRegions();
    this.showPanel('panel_starting');
    this.startPanel.open();
  }

  loginFailed(why: string): void {
    if (this.startPanel.hasServer) {
      this.resetServer();
      UIManager.alert({ text: why, okcall: () => this.startPanel.start(), cancelcall() {} });
    } else {
      vv.configMgr.addTips(why);
      this.setAnewLoading();
    }
  }

  /** Called when a host's login has succeeded. */
  loadingOpen(): void {
    this.showPanel('panel_loading');
  }

  /** Called when a host's login was cancelled or gives no answer. The player gets a button that asks again. */
  setAnewLoading(): void {
    if (hostGlue.canLogIn()) this.showPanel('btn_loadGame');
    else this.nodes.loadLb.setString('登录失败，请重新打开游戏');
  }

  private showPanel(shown?: typeof panels[number]): void {
    for (const name of panels) this.nodes[name].active = name === shown;
  }

  private loadScene(): void {
    if (this.isCounting) return;
    this.isCounting = true;
    this.loadingOpen();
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
      loadSounds();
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
    const troubled = () => this.listIsSilent = true;
    serverList.getRegions(() => {
      this.listIsSilent = false;
      if (!serverList.regionData) return this.awaitLogin();
      const asksFirst = (session.platformName === 'OPPO' || session.platformName === 'x7') && !hasConsented();
      this.startPanel.offerLastServer(() => {
        this.listIsSilent = false;
        if (!asksFirst) return this.resetServer();
        this.showPanel();
        UI_Privacy.show({ accepted: () => this.resetServer() });
      }, troubled);
    }, troubled);
  }

  /** Called while the connection is being opened. */
  private awaitLogin(): void {
    this.showPanel('panel_loading');
    if (!this.pictureRound.loads.length) {
      this.pictureRound = new Round(firstPictures());
      this.pictureRound.start();
    }
    G_gameEvent.once('webSocketEvent', (login) => {
      if (!login.msg) return this.loadwebs(login);
      vv.configMgr.addTips(X.escape(login.msg));
      // Not at once: the login's handler, which is still running, has yet to use the connection.
      if (serverList.regionData) this.scheduleOnce(this.resetServer);
    });
  }

  private loadwebs(login: ReplyLogin): void {
    this.configurationRound = new Round([...configurationLoads, ...picturesFor(login)]);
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

/** Tells the connection whether the game is shown: for the whole run, not only in this scene. */
function followVisibility(): void {
  stage.on('hide', () => connection.gameHide = false);
  stage.on('show', () => connection.gameHide = true);
}

/** Tells the server whose share brought this player. */
function reportShareLaunch(): void {
  session.G_isMobile = true;
  const query = hostGlue.startSharing();
  const server = Number(query.serverID);
  const player = Number(query.userID);
  if (![server, player].every((number) => Number.isSafeInteger(number) && number > 0)) return;
  notify('ShareLaunch', { region: server, id: player });
  notify('InviteLaunch', { serverIndex: server, userId: player });
}
