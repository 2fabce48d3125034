/** The wings behind a lord's figure. */
import { G } from '#core/G';
import { g_prefabPath } from '#core/resPath';
import type { WingPlacing } from '#core/services';
import { definePrefab, type Node, Puppet } from '#engine';

export const WINGS = 'textrue/heropkSkin/wings';

/** How far the wings hang above the lord's feet: in battle, in his window, in any window, in the list, in a duel. */
const heights: Record<number, number | undefined> = { 1: 50, 2: 80, 3: 80, 4: 100, 5: 40 };
const OTHERWISE = 100;
const SADDLE = 30;

definePrefab(g_prefabPath.wingItem, ['wing'], () => (
  <node>
    <puppet name="wing" />
  </node>
));

export function showWings(figure: Node, id: number): void {
  figure.require(Puppet).load(WINGS, (puppet) => {
    puppet.setSkin(G.gc.wingCodex[id].skin);
    puppet.setAnimation(0, 'idle', true);
  });
}

export function initWing(item: Node, { lord, wingId, scale, mounted, kind }: WingPlacing): void {
  lord.zIndex = 2;
  item.zIndex = 1;
  item.scale = 0.7 * Math.abs(scale);
  item.setPosition(lord.x, lord.y + (heights[kind] ?? OTHERWISE) + (mounted ? SADDLE : 0));
  showWings(item.children[0], wingId);
}
