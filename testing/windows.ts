/*
 * Walks the nodes shown below each window of the layer and keeps a line for those that are buttons
 * or hold text.
 */
import { getLayerNode } from '#core/screens/openWindows';
import type { Node } from '#engine';
import { Clickable } from '#engine/widgets/Clickable';
import { pathOf, shownBelow, textOf } from './Player.ts';

function describe(node: Node): string | [] {
  const button = node.getComponent(Clickable);
  if (button) return `${pathOf(node)} ${button.interactable ? 'answers' : 'is grey'}`;
  const text = textOf(node);
  // An empty array makes `flatMap` drop a node without text.
  return text === undefined ? [] : `${pathOf(node)}: ${text}`;
}

/** The texts and buttons of each open window, by the window's name. */
export const openWindowTexts = (): Map<string, string[]> =>
  new Map(getLayerNode()?.children.map((window) => [window.name, shownBelow(window).flatMap(describe)]));
