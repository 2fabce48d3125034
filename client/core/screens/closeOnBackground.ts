import { InputBlocker, type Node } from '#engine';
import type { Screen } from './Screen.ts';

/** Lets a tap beside a window's frame close it. */
export function closeOnBackground(screen: Screen<unknown>, frame: Node): void {
  frame.addComponent(new InputBlocker());
  screen.node?.on('touchend', () => screen.hide());
}
