import type { Node } from '#engine';
import { gameMgr } from '../managers/GameMgr.ts';
import { Util } from '../Util.ts';
import { openWindows } from './openWindows.ts';
import { Screen } from './Screen.ts';

declare module '#engine/tree/Node' {
  interface NodeEvents {
    /** The popup whose root this is has opened, or was shown again. */
    open: void;
  }
}

/**
 * A popup: a window that is opened by the path of its prefab, so that whoever opens it needn't import it.
 * While it is there, it is not opened a second time. See `registerPopup`.
 */
export abstract class BaseUI<Data = void> extends Screen<Data> {
  /** The buttons of `onButtons` share one debounce with those of all other popups. */
  protected override bindButton(node: Node, handler: () => void): void {
    node.off('click');
    node.on('click', () => {
      if (Util.isRunFast()) return;
      gameMgr.playEffect('sound/click');
      handler.call(this);
    });
  }

  protected unregister(): void {
    const { popups } = openWindows;
    for (const [path, popup] of popups) if (popup === this) popups.delete(path);
  }
}
