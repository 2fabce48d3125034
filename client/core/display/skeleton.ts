import { log, Node, Puppet, stage, type TrackEntry } from '#engine';
import { ResourceMgr } from '../ResourceMgr.ts';

export interface SkeletonOptions {
  /** The puppet's path in "resources". */
  json: string;
  skin?: string;
  /** The parent of the new node; the running scene by default. */
  addTo?: Node;
  x?: number;
  y?: number;
  z?: number;
  /** The node is removed after its first completed clip, unless this is false. */
  autoRemove?: boolean;
  /** Nothing plays until this starts a clip. */
  onload?: (player: SkeletonPlayer) => void;
  onend?: (player: SkeletonPlayer) => void;
  onkey?: (player: SkeletonPlayer, name: string, entry: TrackEntry) => void;
}

class SkeletonPlayer extends Puppet {
  runAni(track: number, name: string, loop = false): void {
    if (this.node.isDestroyed) log.info('动画节点已被删除');
    else this.setAnimation(track, name, loop);
  }

  /** Plays a clip after the one that runs. No screen uses it. */
  addAni(track: number, name: string, loop = false, delay = 0): void {
    this.addAnimation(track, name, loop, delay);
  }

  /** Stops one track's clip. No screen uses it. */
  stopAni(track: number): void {
    this.clearTrack(track);
  }

  /** Stops all clips, and the call at their end. No screen uses it. */
  stopAllAni(): void {
    this.clearTracks();
    this.onComplete = undefined;
  }
}

/** Shows a puppet on a node of its own, as a flash over a window needs it. */
function show(
  { json, skin = 'default', addTo, x = 0, y = 0, z = 100, autoRemove = true, ...calls }: SkeletonOptions,
) {
  ResourceMgr.loadRes(json, 'puppet', (data) => {
    if (addTo?.isDestroyed) return;
    const node = new Node('skeleton');
    const player = node.addComponent(new SkeletonPlayer(data));
    node.setPosition(x, y);
    node.zIndex = z;
    player.setSkin(skin);
    player.onComplete = () => {
      calls.onend?.(player);
      if (autoRemove) node.destroy();
    };
    player.onEvent = (entry, name) => calls.onkey?.(player, name, entry);
    node.parent = addTo ?? stage.scene;
    calls.onload?.(player);
  });
}

export const skeleton = { show };
