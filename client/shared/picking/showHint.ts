import { type Node, tween } from '#engine';

/** Shows what an empty tray says, but not before what was picked has left it, which takes so many seconds. */
export function showHint(hint: Node, isEmpty: boolean, seconds: number): void {
  if (isEmpty && !hint.active) {
    hint.stopAllActions();
    hint.opacity = 0;
    tween(hint).delay(seconds).to(0.2, { opacity: 255 }).start();
  }
  hint.active = isEmpty;
}
