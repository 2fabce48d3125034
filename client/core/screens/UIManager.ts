import { findPrefab, log, type Node } from '#engine';
import { controllers } from '../controllers.ts';
import type { AlertOptions } from '../dialogs/Alert.ts';
import { loadAssets } from './loadAssets.ts';
import { getLayerNode, openWindows } from './openWindows.ts';
import { openPopupAt, type PopupAt } from './popups.ts';
import type { Screen } from './Screen.ts';
import { type DataOf, findScreen, openScreen, type ScreenClass, UIController } from './UIController.ts';

/** The callback and the data of an opening; the callback runs after set-up. */
type Opening<S extends Screen<unknown>> = undefined extends S['data']
  ? [opened?: (screen: S) => void, data?: S['data']]
  : [opened: ((screen: S) => void) | undefined, data: S['data']];

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

function forgetPauses(): void {
  if (controllers.g_gameContol) controllers.g_gameContol._pauseCount = 0;
}

/** Opens, finds and closes windows. They lie in the layer node, the latest on top. */
export const UIManager = {
  getLayerNode,

  // ---- Screens, by their class

  showUI<S extends UIController<unknown>>(type: ScreenClass<S>, ...[opened, data]: Opening<S>): void {
    openScreen(type, data, opened);
  },

  /**
   * Opens a view under a node. With an `owner`, the view closes with that screen, and replaces the owner's view of the
   * same `key`.
   */
  showView<S extends UIController<unknown>>(
    type: ScreenClass<S>,
    place: { parent?: Node; owner?: Screen<unknown>; key?: string | number; opened?: (view: S) => void },
    ...[data]: DataOf<S>
  ): void {
    const { parent, owner, key = parent?.name ?? '', opened } = place;
    const attach = (view: S) => {
      if (view.node && view.isView) parent?.addChild(view.node);
      opened?.(view);
    };
    openScreen(type, data, attach, (view) => {
      view.ui = owner;
      owner?.viewPanel.get(key)?.hide();
      owner?.viewPanel.set(key, view);
      if (owner && !owner.isOpen) view.hide();
    });
  },

  /** The first screen of a class or of one derived from it, even while it is loading. */
  getUI: findScreen,

  isShowing: (type: abstract new() => UIController<unknown>) => findScreen(type) !== undefined,

  // ---- Popups, by their path

  showPrefab<Path extends string>(path: Path, ...[opened, data]: Opening<PopupAt<Path>>): void {
    openPopupAt(path, data, (popup) => opened?.(popup as PopupAt<Path>));
  },

  /** The popup with this path, once it is set up. */
  getPopup<Path extends string>(path: Path): PopupAt<Path> | undefined {
    const popup = openWindows.popups.get(path);
    return popup?.isOpen ? popup as PopupAt<Path> : undefined;
  },

  getUINode: (path: string): Node | undefined =>
    getLayerNode()?.children.find((child) => child.name === nameOf(path) && !child.isDestroyed),

  closeUI(path: string): void {
    openWindows.popups.get(path)?.hide();
    UIManager.getUINode(path)?.destroy();
  },

  /** Builds a prefab without adding it anywhere. No screen uses it. */
  createUINode(path: string, built: (node: Node) => void): void {
    const prefab = findPrefab(path);
    if (prefab) loadAssets([], () => built(prefab.instantiate()));
    else log.error(`There is no prefab "${path}".`);
  },

  /** Shows the plain alert. One that is open takes the new options. */
  alert(options: AlertOptions): void {
    const path = 'prefab/hall/alert';
    const present = openWindows.popups.get(path);
    if (!present) return UIManager.showPrefab(path, undefined, options);
    present.data = options;
    UIManager.getPopup(path)?.init(options);
  },

  /** Closes all active windows and leaves the battle's pause count at 0. */
  hideAll(): void {
    UIController.hideAll();
    // The count is cleared before the popups close, so that one that lets go of its hold resumes the battle whoever
    // else had raised the count.
    forgetPauses();
    for (const child of getLayerNode()?.children.slice() ?? []) if (child.active) child.destroy();
    forgetPauses();
  },
};
