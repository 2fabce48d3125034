/** The two popups of a connection in trouble. They lie over whichever scene is there, and go with it. */
import { Component, type Node, type NodesOf, stage, timers } from '#engine';
import { controllers } from '#core/controllers';
import { setClickEvent } from '#core/display/clicks';
import { hostGlue } from './hostGlue.ts';
import { connection } from './connection.ts';
import { crowdedPrefab, loadagainPrefab } from './overlays.prefab.tsx';

export const MOST_RECONNECTS = 10;
/** Seconds of silence after which the wait is over. */
const PATIENCE = 11;
/** Seconds for which a host is left alone with its login, or with loading a sub-package. */
export const HOST_PATIENCE = 10;
/** The overlays' `zIndex`: above every layer of a scene. */
const OVER_ALL = 100_000;

/**
 * Whether the host or SDK has been silent for so long that it may have forgotten the login. Then the player can ask
 * for it again.
 */
export const isHostSilent = (): boolean =>
  !!connection.hostLogin && timers.now - connection.hostLogin.since >= HOST_PATIENCE;

/** Stops the game; all that is left is to leave it. */
function endGame(nodes: Record<'btn_back', Node>): void {
  setClickEvent(nodes.btn_back, () => hostGlue.leaveGame());
  stage.paused = true;
}

/** Holds the battle until the player is logged in again, and turns into the end panel when that takes too long. */
class loadagain extends Component {
  private _time = 0;
  private heardAt = connection.heardAt;
  private battle = controllers.g_gameContol;

  constructor(private readonly nodes: NodesOf<typeof loadagainPrefab>) {
    super();
  }

  override onLoad(): void {
    this.battle?.setPauseByui(true);
    setClickEvent(this.nodes.btn_again, () => connection.hostLogin?.failed());
  }

  override update(seconds: number): void {
    const { heardAt, hostLogin, loadNum, loadOpen } = connection;
    if (loadOpen) return this.destroyFun();
    this._time = hostLogin || heardAt !== this.heardAt ? 0 : this._time + seconds;
    this.heardAt = heardAt;
    this.nodes.btn_again.active = isHostSilent();
    if (loadNum >= MOST_RECONNECTS || this._time >= PATIENCE) this.initEnd();
  }

  initTxt(text: string): void {
    this.nodes.title.setString('提示');
    this.nodes.lb.setString(text);
    this.initEnd();
  }

  private initEnd(): void {
    endGame(this.nodes);
    this.nodes.load.active = false;
    this.nodes.end.active = true;
  }

  destroyFun(): void {
    this.battle?.setPauseByui(false);
    this.node.destroy();
  }
}

function present(name: string): Node | undefined {
  return stage.canvas?.children.find((child) => child.name === name && !child.isDestroyed);
}

function cover(root: Node): void {
  root.zIndex = OVER_ALL;
  stage.canvas?.addChild(root);
}

export const overlays = {
  /** Shows the reconnect overlay; with a text, its end panel at once. */
  creatLoad(text?: string): void {
    let root = present(loadagainPrefab.name);
    if (!root) {
      root = loadagainPrefab.instantiate();
      root.addComponent(new loadagain(loadagainPrefab.bind(root)));
      cover(root);
    }
    if (text !== undefined) root.require(loadagain).initTxt(text);
  },

  /** Takes the reconnect overlay away, since nothing reconnects any more. Over a game that has ended it stays. */
  endWait(): void {
    if (!stage.paused) present(loadagainPrefab.name)?.require(loadagain).destroyFun();
  },

  /** Notes that the login has been ended, and shows the popup that says why. */
  creatblocking(title: string, text: string): void {
    connection.crowdedId = true;
    for (const { name } of [loadagainPrefab, crowdedPrefab]) present(name)?.destroy();
    const root = crowdedPrefab.instantiate();
    const nodes = crowdedPrefab.bind(root);
    nodes.title.setString(title);
    nodes.lb.setString(text);
    endGame(nodes);
    cover(root);
  },
};
