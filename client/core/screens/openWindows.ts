import { type Node, perRun, stage } from '#engine';
import type { Screen } from './Screen.ts';

/** The windows that are open or loading, in the order in which they were asked for. */
export const openWindows = perRun(() => ({
  screens: new Set<Screen<unknown>>(),
  popups: new Map<string, Screen<unknown>>(),
}));

/** The child of "Canvas" that holds the windows. */
export const getLayerNode = (name = 'layerNode'): Node | undefined => stage.canvas?.getChildByName(name);
