/** The scene "pk". It has no battle and no main screen: only the arena's panel, the windows over it, and the gates. */
import { type ArenaScene, controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { vv } from '#core/vv';
import { UIManager } from '#core/screens/UIManager';
import { Component, type Node, Puppet, stage, tween, VIEW } from '#engine';
import { Veil } from '#kit';
import { pk } from './pk.ts';
import type { ArenaData } from './record.ts';

const GATES_SECONDS = 1;

/** Keeps all taps away while the gates shut. */
export function behindGates(done: () => void): void {
  const blocker = stage.canvas?.addChild(<Veil name="gatesShutting" shade={0} />);
  tween(blocker).delay(GATES_SECONDS).call(done).start();
}

class Arena extends Component implements ArenaScene {
  _buyPlayNum = 0;

  override onLoad(): void {
    G_gameEvent.init();
    controllers.g_pk = this;
    this.moveGates('open');
  }

  override onDestroy(): void {
    if (controllers.g_pk === this) controllers.g_pk = undefined;
  }

  init(arena: ArenaData): void {
    UIManager.showView(pk, { parent: this.node.nameMap().panel }, { arena, leave: () => this.leave() });
  }

  leave(arrived?: () => void): void {
    if (arrived) g_DataMgr.pinfo.zhengtIndex = 0;
    this.moveGates('close');
    behindGates(() => vv.sceneMgr.openScene('Game', arrived));
  }

  private moveGates(clip: 'open' | 'close'): void {
    const { jumpSkin } = this.node.nameMap();
    jumpSkin.active = true;
    jumpSkin.require(Puppet).load('skeleton_data/jumpSkin', (gates) => {
      gates.onComplete = () => jumpSkin.active = clip === 'close';
      gates.setAnimation(0, clip);
    });
  }
}

export const buildArenaScene = (): Node => (
  <node {...VIEW} use={new Arena()}>
    <node name="panel" {...VIEW} />
    <node name="layerNode" {...VIEW} />
    <puppet name="jumpSkin" />
  </node>
);
