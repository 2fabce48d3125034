/*
 * Shows one general, whose id arrives as the window's data, with a flash over the whole view. The
 * full-size `hbg` is itself the button, so a tap closes it, and the reveal goes on from its close
 * callback.
 */
import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import { Line, Veil } from '#kit';
import { flash } from '../Deck.tsx';
import { Newcomer } from './Newcomer.tsx';

const introPrefab = definePrefab('prefab/hall/getNCard', ['hbg'], () => (
  <Veil shade={1} clips>
    <node name="hbg" stretch button={1}>
      <Line size="body" tone="cream" y={-620} zIndex={1}>点击任意地方关闭</Line>
    </node>
  </Veil>
));

/** Introduces the general with that id, over the whole view. */
export class getNCard extends BaseUI<number> {
  readonly prefab = introPrefab;

  protected override onCreated(): void {
    const { hbg } = this.nodes;
    hbg.addChild(<Newcomer id={this.data} />);
    flash(hbg);
    this.onButtons({ hbg: this.hide });
  }
}
