import type { Node } from '#engine';
import { getLayerNode, openWindows } from './openWindows.ts';
import { Screen } from './Screen.ts';
import { type OpeningAnimation, UINodeAni } from './UINodeAni.ts';

export interface ScreenClass<S extends UIController<unknown>> {
  new(): S;
  isCanRepeatShow: boolean;
  getServerData?(done: () => void): void;
}

/** The data argument of a window: required when it can't do without. */
export type DataOf<S extends Screen<unknown>> = undefined extends S['data'] ? [data?: S['data']]
  : [data: S['data']];

/** A window that is opened by its class. Opening it again closes the open one first. */
export abstract class UIController<Data = void> extends Screen<Data> {
  /** Whether several screens of the class may be open at once. */
  static isCanRepeatShow = false;
  /** Fetches what the screen needs; the screen is made when it calls `done`. */
  static getServerData?(done: () => void): void;

  /** A view lies within another screen's node instead of being a window; see `UIManager.showView`. */
  readonly isView: boolean = false;
  /** The screen that a view belongs to. */
  ui: Screen<unknown> | undefined = undefined;
  /** The child of "Canvas" that receives the screen. */
  readonly layer: string = 'layerNode';
  /** The animation that the screen's node "bg" plays as it opens. The kit's frames pop in by themselves. */
  protected readonly actionType: OpeningAnimation | undefined = undefined;

  static show<S extends UIController<unknown>>(this: ScreenClass<S>, ...[data]: DataOf<S>): void {
    openScreen(this, data);
  }

  /** Closes all screens but those that are inactive or still loading. */
  static hideAll(): void {
    for (const screen of Array.from(openWindows.screens)) if (screen.node?.active) screen.hide();
  }

  protected override setup(root: Node): void {
    if (this.actionType) root.nameMap().bg?.addComponent(new UINodeAni()).play(this.actionType);
    super.setup(root);
  }

  protected unregister(): void {
    openWindows.screens.delete(this);
  }
}

export function findScreen<S extends UIController<unknown>>(type: abstract new() => S): S | undefined {
  for (const screen of openWindows.screens) if (screen instanceof type) return screen;
  return undefined;
}

export function openScreen<S extends UIController<unknown>>(
  type: ScreenClass<S>,
  data: S['data'],
  opened?: (screen: S) => void,
  made?: (screen: S) => void,
): void {
  const closeFormer = () => type.isCanRepeatShow || findScreen(type)?.hide();
  const create = () => {
    // Another screen of the class may have opened while the server was being asked.
    closeFormer();
    const screen = new type();
    screen.data = data;
    if (!screen.isView) openWindows.screens.add(screen);
    made?.(screen);
    screen.open(() => screen.isView ? undefined : getLayerNode(screen.layer), () => opened?.(screen));
  };
  closeFormer();
  if (type.getServerData) type.getServerData(create);
  else create();
}
