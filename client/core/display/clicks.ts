import { Clickable, host, type Node } from '#engine';
import { controllers } from '../controllers.ts';
import { DEBOUNCE_MS } from '../Util.ts';
import { vv } from '../vv.ts';

const lastClicks = new WeakMap<Node, number>();

const eventOf = (node: Node) => node.getComponent(Clickable) ? 'click' : 'touchend';

export const clearClickEvent = (node: Node): void => node.off(eventOf(node));

/** Gives a node its one tap handler, with a debounce of its own. Only buttons make the click's sound. */
export function setClickEvent(node: Node, clicked: (node: Node) => void): void {
  const event = eventOf(node);
  node.off(event);
  node.on(event, () => {
    const passed = host.now() - (lastClicks.get(node) ?? -Infinity);
    if (passed >= 0 && passed < DEBOUNCE_MS) return;
    if (event === 'click') vv.gameMgr.playEffect('sound/click');
    lastClicks.set(node, host.now());
    clicked(node);
    controllers.g_UIControl?.updataRed();
  });
}
