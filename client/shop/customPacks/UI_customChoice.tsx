import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Button, Buttons, Centre, Drawer, NamedCell, Prose, setNamedCell } from '#kit';
import type { AwardPair } from '#rules/items';

/** `btn_xz` ticks an offer, `awardmslb` describes it, and `btnms` is the blank area that closes the drawer. */
const prefab = definePrefab('prefab/ui/customBox/UIcustomChoice', [
  'offers',
  'awardmslb',
  'btn_lingqu',
  'btnms',
], () => {
  const drawer = (
    <Drawer title="客官，来点什么？">
      <Centre name="offers" gap="huge">
        {[0, 1].map(() => <NamedCell name="btn_xz" size="large" width={190} button />)}
      </Centre>
      <Prose name="awardmslb" align="center" height={72} lines={2} />
      <Buttons>
        <Button name="btn_lingqu" size="large">确定</Button>
      </Buttons>
    </Drawer>
  );
  drawer.addChild(<node name="btnms" height={1000} stretch={{ left: 0, right: 0, top: 0 }} button={1} />);
  return drawer;
});

/** Lets the player tick one of a slot's two offers. Only the button confirms it. */
export class UI_customChoice
  extends UIController<{ offers: readonly AwardPair[]; confirm(position: number): void }>
{
  readonly prefab = prefab;
  private ticked: number | undefined = undefined;

  protected override onCreated(): void {
    this.nodes.offers.children.forEach((offer, position) =>
      this.onButtonEvent(offer, () => this.tick(position === this.ticked ? undefined : position))
    );
    this.onButtons({
      btnms: this.hide,
      btn_lingqu: () => {
        if (this.ticked !== undefined) this.data.confirm(this.ticked);
        this.hide();
      },
    });
    this.tick(undefined);
  }

  private tick(ticked: number | undefined): void {
    const { nodes, data: { offers } } = this;
    this.ticked = ticked;
    offers.forEach((offer, position) =>
      setNamedCell(nodes.offers.children[position], offer, {
        clickable: false,
        state: position === ticked ? 'chosen' : undefined,
      })
    );
    nodes.awardmslb.setString(ticked === undefined ? '请选择奖励' : G.gc.tips[offers[ticked][0]].describe);
  }
}
