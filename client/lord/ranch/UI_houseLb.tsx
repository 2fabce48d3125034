/*
 * Shows the ranch pack that is next in line and sells it. `ranch.nextPack`, an index from 0,
 * drives everything: the table row, the title and the goods number of the purchase. Each
 * `studfarm_red` draws the window again, so it moves on to the following pack, or closes when none
 * is left.
 */
import { G } from '#core/G';
import { g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Awards, Button, Buttons, Dialog, Note, setAwards, setPrice, Showcase } from '#kit';
import { purchase } from '#platform/purchase';
import { itemType } from '#rules/items';
import { FIRST_RANCH_PACK, RANCH_PACK_GOODS } from '#rules/lord/ranch';
import { showReplyAward } from '#shared/activity/index';
import { ranch } from './record.ts';

const prefab = definePrefab(
  'prefab/ui/zuoqi/UIhouseLb',
  ['btn_back', 'show', 'rope', 'reward', 'btn_buy'],
  () => (
    <Dialog title="马场礼包">
      <Showcase name="show" colour="jade" width={536} height={320} caption="">
        <sprite
          frame={`${g_skinAtlas.prop}/prop_${itemType.yxCoin}`}
          width={130}
          height={130}
          x={100}
          y={20}
        />
        <sprite name="rope" width={160} height={160} sizing="contain" x={-80} y={30} angle={12} />
      </Showcase>
      <Awards name="reward" size="medium" />
      <Note align="center">绳子管够，准头自备。</Note>
      <Buttons>
        <Button name="btn_buy" size="large" price="free" />
      </Buttons>
    </Dialog>
  ),
);

/** The three packs of ropes, one after the other. */
export class UI_houseLb extends UIController {
  readonly prefab = prefab;

  protected override onCreated(): void {
    // The index is read at the press, not when the window opens, so a second purchase asks for the
    // following pack. Goods count from 1: index 0 buys number 1.
    this.onButtons({ btn_buy: () => purchase(RANCH_PACK_GOODS, ranch.nextPack + 1, showReplyAward) });
    this.follow(['studfarm_red'], this.draw);
  }

  private draw(): void {
    const { nextPack, horseBox } = ranch;
    const { nodes } = this;
    // A negative index means that no pack is left; leaving here also avoids reading a table row
    // that does not belong to the packs.
    if (nextPack < 0) return this.hide();
    const { reward, PriceShows } = G.gc.MountLB[FIRST_RANCH_PACK + nextPack];
    // The first reward must be a rope, for its type is looked up in `lassorope` and gives the
    // window its title and picture.
    const [[rope]] = reward;
    nodes.show.setString(`${G.gc.lassorope[rope].name}礼包 ${nextPack + 1}/${horseBox.length}`);
    nodes.rope.setSpriteFrame(g_skinAtlas.prop, `prop_${rope}`);
    setAwards(nodes.reward, reward);
    setPrice(nodes.btn_buy, { money: PriceShows });
  }
}
