import { type Node, perRun, stage } from '#engine';
import type { BaseUI } from './BaseUI.ts';
import type { UIController } from './UIController.ts';

/** The windows that are open or loading, in the order in which they were asked for. */
export const openWindows = perRun(() => ({
  screens: new Set<UIController<unknown>>(),
  popups: new Map<string, BaseUI<unknown>>(),
}));

/** The child of "Canvas" that holds the windows. */
export const getLayerNode = (name = 'layerNode'): Node | undefined => stage.canvas?.getChildByName(name);
