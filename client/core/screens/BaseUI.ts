import type { Node } from '#engine';
import { Util } from '../Util.ts';
import { openWindows } from './openWindows.ts';
import { openPopup } from './popups.ts';
import { Screen } from './Screen.ts';
import type { DataOf } from './UIController.ts';
import { vv } from '../vv.ts';

declare module '#engine/tree/Node' {
  interface NodeEvents {
    /** The popup whose root this is has opened, or was shown again. */
    open: void;
  }
}

/**
 * A popup: a window that can also be opened by the path of its prefab, by those who may not import it.
 * While it is there, it is not opened a second time. See `registerPopups`.
 */
export abstract class BaseUI<Data = void> extends Screen<Data> {
  static show<S extends BaseUI<unknown>>(this: new() => S, ...[data]: DataOf<S>): void {
    openPopup(new this(), data);
  }

  /** The buttons of `onButtons` share one debounce with those of all other popups. */
  protected override bindButton(node: Node, handler: () => void): void {
    node.off('click');
    node.on('click', () => {
      if (Util.isRunFast()) return;
      vv.gameMgr.playEffect('sound/click');
      handler.call(this);
    });
  }

  protected unregister(): void {
    const { popups } = openWindows;
    for (const [path, popup] of popups) if (popup === this) popups.delete(path);
  }
}
